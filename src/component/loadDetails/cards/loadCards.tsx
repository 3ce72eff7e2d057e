/*
 * Holds the ordered list of cards for a load's page and selects those that a given page should
 * draw. Each entry pairs a type with a component that accepts the common card props, so the page
 * can render them all alike. Moving an entry changes both the order on screen and, near the top,
 * what neighbouring pages show.
 */
import type { ComponentType } from 'react';
import { LoadDocumentsAccordionCard } from '@/component/loadDetails/documents/LoadDocumentsCard';
import { type LoadCardProps, LoadInfoCardType, LoadSearchDetailsType } from '@/component/loadDetails/types';
import { ProfitCalculatorAccordionCard } from '@/component/profit/ProfitCalculatorAccordionCard';
import { RateCheckAccordionCard } from '@/component/rateCheck/RateCheckAccordionCard';
import { convertLoadToCompanySearchRequest } from '@/store/companySearch/requests';
import { BackhaulsAccordionCard } from './BackhaulsCard';
import { CompanyAccordionCard } from './CompanyCard';
import { CompanySearchAccordionCard } from './CompanySearchCard';
import { CreditRatingAccordionCard } from './CreditRatingCard';
import { LoadDetailsGeneralInfoCard } from './GeneralInfoCard';
import { LoadDetailsMoreInfoCard } from './MoreInfoCard';
import { NoteCard } from './NoteCard';
import { MapsRouteAccordionCard } from './RouteMapCard';
import { DocumentStepperAccordionCard } from './StatusCard';

type LoadCard = {
  type: LoadInfoCardType;
  Card: ComponentType<LoadCardProps>;
  /**
   * Left out, the card appears on every screen type.
   */
  isHiddenOn?: readonly LoadSearchDetailsType[];
};

const { Backhaul, CompanySearch } = LoadSearchDetailsType;

/**
 * Adapts the company search card to the common props: it wants a search request, which is derived
 * here from the load.
 */
const CompanyLoadsCard = ({ load, onCollapse }: LoadCardProps) => (
  <CompanySearchAccordionCard
    onCollapse={onCollapse}
    searchRequest={convertLoadToCompanySearchRequest(load)}
  />
);

/** The cards of a load's page from top to bottom, one line each; every feature draws its own. */
const loadCards: readonly LoadCard[] = [
  { type: LoadInfoCardType.MAIN_CARD, Card: LoadDetailsGeneralInfoCard },
  { type: LoadInfoCardType.MORE_INFO, Card: LoadDetailsMoreInfoCard },
  { type: LoadInfoCardType.DOCUMENT_STEPPER, Card: DocumentStepperAccordionCard },
  { type: LoadInfoCardType.DOCUMENTS, Card: LoadDocumentsAccordionCard },
  { type: LoadInfoCardType.PROFIT_CALCULATOR, Card: ProfitCalculatorAccordionCard },
  { type: LoadInfoCardType.RATE_CHECK, Card: RateCheckAccordionCard },
  { type: LoadInfoCardType.BACKHAULS, Card: BackhaulsAccordionCard, isHiddenOn: [Backhaul] },
  { type: LoadInfoCardType.COMPANY, Card: CompanyAccordionCard },
  { type: LoadInfoCardType.CREDIT_RATING, Card: CreditRatingAccordionCard },
  { type: LoadInfoCardType.COMPANY_SEARCH, Card: CompanyLoadsCard, isHiddenOn: [Backhaul, CompanySearch] },
  { type: LoadInfoCardType.MAP, Card: MapsRouteAccordionCard },
  { type: LoadInfoCardType.NOTE, Card: NoteCard },
];

/** Pages beside the one in view show only what a swipe uncovers at first. */
const CARDS_ON_NEIGHBOURS = 2;

/**
 * The cut comes before the filter, so a neighbour gets at most the first two entries, and a hidden
 * one among them would not be replaced by the next. Neither has isHiddenOn now, so both appear.
 * For the page in view, Backhaul drops two of the twelve cards and leaves ten; CompanySearch drops
 * one.
 */
export const cardsOf = (screenType: LoadSearchDetailsType, isCurrentlyDisplaying: boolean) =>
  (isCurrentlyDisplaying ? loadCards : loadCards.slice(0, CARDS_ON_NEIGHBOURS)).filter(
    ({ isHiddenOn }) => !isHiddenOn?.includes(screenType),
  );

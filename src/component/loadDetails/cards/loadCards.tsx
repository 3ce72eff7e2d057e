import type { ComponentType } from 'react';
import { type LoadCardProps, LoadInfoCardType, LoadSearchDetailsType } from '@/component/loadDetails/types';

export type LoadCard = {
  type: LoadInfoCardType;
  Card: ComponentType<LoadCardProps>;
  /** Also drawn on the pages beside the one in view. */
  isOnNeighbours?: boolean;
  isHiddenOn?: readonly LoadSearchDetailsType[];
};

/** The cards of a load's page from top to bottom, one line each; every feature draws its own. */
export const loadCards: readonly LoadCard[] = [
  // MAIN_CARD, MORE_INFO, DOCUMENT_STEPPER, DOCUMENTS, PROFIT_CALCULATOR, RATE_CHECK,
  // BACKHAULS, COMPANY, CREDIT_RATING, COMPANY_SEARCH, MAP, NOTE
];

/*
 * Defines the messages about companies: changes of tags, totals for each list, and facts about one
 * company. A change of tags is reduced to one shape, a list of ids with a boolean, so that
 * reducers and effects can treat favorite, onboarded and hidden alike. Its answer repeats the tag
 * and the companies that were asked for, because the store changes only then and needs to know
 * what to change. Questions about one company carry its id, which comes back with the answer.
 */
import { action, type ActionResponse, apiAction } from '@/store/core/actions';
import { outcomeOf } from '@/store/core/outcome';
import type { Company, CompanyMarks } from '@/util/domain/company';
import type {
  CompanyAuthorityInfo,
  CompanyAuthorityLicensing,
  CompanyCreditInfo,
} from '@/util/domain/companyFacts';
import { BrokerActionType, CompaniesFilter } from './types';

// --- tags ---
export type CompanyTag = { id: string; value: boolean };

/** Which tag of the company changes. */
export type TagName = keyof Pick<CompanyMarks, 'favoriteBroker' | 'onboarded' | 'hiddenBroker'>;

/**
 * Shared by the three requests and their answers. The answers pass on tag, updated and
 * isFromBackhauls, but not archivingFlowID.
 */
type Tagging = {
  tag: TagName;
  updated: CompanyTag[];
  archivingFlowID?: string;
  isFromBackhauls?: boolean;
};

/** `archivingFlowID` is that of the load from which the user changes the tag. */
export const favoriteBrokers = action(
  'FAVORITE_BROKER',
  (brokers: readonly { id: string; favorite: boolean }[], archivingFlowID?: string): Tagging => ({
    tag: 'favoriteBroker',
    updated: brokers.map(({ id, favorite }) => ({ id, value: favorite })),
    archivingFlowID,
  }),
);

/**
 * The field onboarded becomes value: an entry with id A and onboarded true turns into id A and
 * value true.
 */
export const onboardBrokers = action(
  'ONBOARD_BROKER',
  (brokers: readonly { id: string; onboarded: boolean }[], archivingFlowID?: string): Tagging => ({
    tag: 'onboarded',
    updated: brokers.map(({ id, onboarded }) => ({ id, value: onboarded })),
    archivingFlowID,
  }),
);

/** Hidden companies are the blocked ones: the user's searches leave out their loads. */
export const hideBrokers = action(
  'HIDE_BROKER',
  (
    brokers: readonly { id: string; hide: boolean }[],
    isFromBackhauls?: boolean,
    archivingFlowID?: string,
  ): Tagging => ({
    tag: 'hiddenBroker',
    updated: brokers.map(({ id, hide }) => ({ id, value: hide })),
    archivingFlowID,
    isFromBackhauls,
  }),
);

/** The service has answered to a change of tags. */
const tagsAnswered = (type: string, given: BrokerActionType, taken: BrokerActionType) =>
  action(type, (response: ActionResponse, { tag, updated, isFromBackhauls }: Tagging) => ({
    response,
    tag,
    updated,
    isFromBackhauls,
    outcome: {
      ...outcomeOf(response, updated[0]?.id),
      updateType: updated[0]?.value ? given : taken,
    },
  }));

/**
 * The first company speaks for the whole batch: its value true gives Favorite, false gives
 * Unfavorite. An empty batch gives Unfavorite and an outcome without an id.
 */
export const brokersFavorited = tagsAnswered(
  'BROKER_FAVORITED',
  BrokerActionType.Favorite,
  BrokerActionType.Unfavorite,
);
export const brokersOnboarded = tagsAnswered(
  'BROKER_ONBOARDED',
  BrokerActionType.Onboard,
  BrokerActionType.Unonboarded,
);
export const brokersHidden = tagsAnswered('BROKER_HIDDEN', BrokerActionType.Block, BrokerActionType.Unblock);

// --- how many ---
export const fetchBrokersCount = action('FETCH_BROKERS_COUNT', (filter: CompaniesFilter) => ({ filter }));
/**
 * The payload may be undefined even on success. The filter comes along so that the reducer knows
 * which total to set.
 */
export const brokersCountFetched = action(
  'BROKERS_COUNT_FETCHED',
  (response: ActionResponse<number | undefined>, { filter }: { filter: CompaniesFilter }) => ({
    response,
    filter,
  }),
);

export const fetchFavoriteBrokersCount = () => fetchBrokersCount(CompaniesFilter.FAVORITES);
export const fetchBlockedBrokersCount = () => fetchBrokersCount(CompaniesFilter.BLOCKED);
export const fetchOnboardedBrokersCount = () => fetchBrokersCount(CompaniesFilter.ONBOARDED);

// --- one company, by its id ---
export const getCompanyDetails = apiAction<Company, string>('FETCH_COMPANY');
export const getCompanyAuthority = apiAction<CompanyAuthorityInfo, string>('FETCH_COMPANY_AUTHORITY');
/**
 * One answer brings both licensing and authority facts, and companiesReducer files them apart.
 */
export const getCompanyAuthorityLicensing = apiAction<CompanyAuthorityLicensing, string>(
  'FETCH_COMPANY_AUTHORITY_LICENSING',
);
export const getCompanyInsurance = apiAction<unknown, string>('FETCH_COMPANY_INSURANCE');
export const getCreditInfo = apiAction<CompanyCreditInfo, string>('FETCH_CREDIT_INFO');

// --- tags that brokers give to carriers ---
const carrierTagging =
  <Name extends string>(name: Name) =>
  (carriers: readonly ({ id: string } & Record<Name, boolean>)[]) => ({
    updated: carriers.map((carrier): CompanyTag => ({ id: carrier.id, value: carrier[name] })),
  });

/**
 * The argument names the field to read from each carrier, so the three requests end in the same
 * shape and share one answer.
 */
export const favoriteCarriers = action('FAVORITE_CARRIER', carrierTagging('favorite'));
export const hideCarriers = action('HIDE_CARRIER', carrierTagging('hide'));
export const onboardCarriers = action('ONBOARD_CARRIER', carrierTagging('onboard'));
/**
 * Tells only how the change went and for which first carrier; neither the tag nor the values are
 * passed on.
 */
export const carriersTagged = action(
  'CARRIERS_TAGGED',
  (response: ActionResponse, { updated }: { updated: CompanyTag[] }) => ({
    outcome: outcomeOf(response, updated[0]?.id),
  }),
);

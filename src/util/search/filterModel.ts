/*
 * Keeps the search filters that a user is editing as a partial request, and lays that draft over
 * the real request when it is time to search. Switching a filter writes its fields, the range and
 * list screens then fill in values, and the final merge drops filters that are on but have no
 * value yet. Throughout, a field present as undefined differs from an absent one: the first clears
 * the request's value, the second leaves it. Drafts are copied rather than changed in place.
 */
import { LoadSize } from '@/util/domain/load';
import {
  CompanyFilterType,
  createDefaultLoadSearchMetadata,
  type LoadSearchRequest,
} from '@/util/domain/searchRequest';
import {
  codeStringsToEquipmentSpecifications,
  equipmentSpecificationsToString,
} from '@/util/equipment/specifications';
import {
  CREDIT_RATING_ANY,
  CREDIT_RATING_DAYS_TO_PAY_ANY,
  creditRatingDaysToPayRangesFromStrings,
  creditRatingRangesFromStrings,
  type FilterRange,
  isCreditRatingAny,
  isCreditRatingDaysToPayAny,
  isPostedDateAny,
  POSTED_AGE_MINUTES,
  postedAgeRangesFromStrings,
} from './filterRanges';

/** What the user may filter by. */
export enum FilterType {
  OnboardedCompanies = 'onboarded_companies',
  FavoriteCompanies = 'favorite_companies',
  CreditRating = 'credit_rating',
  DaysToPay = 'days_to_pay',
  Shipper = 'shipper',
  TrailerSpecifications = 'trailer_specifications',
  PostedAge = 'posted_age',
  WithMessaging = 'with_messaging',
  WithBidding = 'with_bidding',
  Commodity = 'commodity',
  PostedRate = 'posted_rate',
  TeamDrivers = 'team_drivers',
  Tl = 'tl',
  Ltl = 'ltl',
  WithWeight = 'with_weight',
  WithLength = 'with_length',
}

/**
 * The filters while the user changes them, in the shape of a request. A field that is there without a value
 * takes that filter off the request which the draft is laid over.
 */
export type SearchFilterDraft = Partial<LoadSearchRequest>;

/** Other clients write the same filters in other ways. */
const normalized = <Request extends SearchFilterDraft>(request: Request): Request => {
  // Case is evened out before the comparison with the two known sizes; any other size becomes
  // undefined.
  const size = request.loadSize?.toUpperCase();
  // The size is written only if the field was there. Adding it as undefined to a draft that lacks
  // it would wipe the size of the request underneath.
  return {
    ...request,
    ...('loadSize' in request && {
      loadSize: [LoadSize.TL, LoadSize.LTL].find(known => known === size),
    }),
    ...(request.equipmentSpecifications === 'None' && { equipmentSpecifications: undefined }),
  };
};

/**
 * The record type asks for an entry for every filter, so a new one can't be added without saying
 * when it is on.
 */
const isOnIn: Record<FilterType, (draft: SearchFilterDraft) => boolean> = {
  [FilterType.OnboardedCompanies]: ({ company }) => company?.isOnboarded === true,
  [FilterType.FavoriteCompanies]: ({ isFavoriteBroker }) => isFavoriteBroker === true,
  // Zeros count as on here: that is the state of a filter switched on before a range is chosen.
  // Both bounds are needed.
  [FilterType.CreditRating]: ({ minTransCreditRating, maxTransCreditRating }) =>
    minTransCreditRating !== undefined && maxTransCreditRating !== undefined,
  // The minimum alone decides, since the top row of this table has no maximum.
  [FilterType.DaysToPay]: ({ minTransCreditDaysToPay }) => minTransCreditDaysToPay !== undefined,
  [FilterType.Shipper]: ({ company }) => company?.types === CompanyFilterType.Shipper,
  // An empty text is on as well: the filter is switched on, but nothing is picked from its list
  // yet.
  [FilterType.TrailerSpecifications]: ({ equipmentSpecifications }) => equipmentSpecifications !== undefined,
  [FilterType.PostedAge]: ({ minAge }) => minAge !== undefined,
  [FilterType.WithMessaging]: ({ hasMessaging }) => hasMessaging === true,
  [FilterType.WithBidding]: ({ hasBidding }) => hasBidding === true,
  [FilterType.Commodity]: ({ hasCommodity }) => hasCommodity === true,
  [FilterType.PostedRate]: ({ hasRate }) => hasRate === true,
  [FilterType.TeamDrivers]: ({ hasTeam }) => hasTeam === true,
  [FilterType.Tl]: ({ loadSize }) => loadSize === LoadSize.TL,
  [FilterType.Ltl]: ({ loadSize }) => loadSize === LoadSize.LTL,
  // These two are worded the other way round: the filter is on when loads without the figure are
  // expressly left out. A missing field means off.
  [FilterType.WithWeight]: ({ includeLoadsWithoutWeight }) => includeLoadsWithoutWeight === false,
  [FilterType.WithLength]: ({ includeLoadsWithoutLength }) => includeLoadsWithoutLength === false,
};

export const isFilterOn = (draft: SearchFilterDraft, type: FilterType): boolean =>
  isOnIn[type](normalized(draft));

/**
 * The keys must be present with undefined, as an empty object would leave the old bounds in place
 * when spread.
 */
const noCreditRating = { minTransCreditRating: undefined, maxTransCreditRating: undefined };
const noDaysToPay = { minTransCreditDaysToPay: undefined, maxTransCreditDaysToPay: undefined };
const noPostedAge = { minAge: undefined, maxAge: undefined };

const changeFor = (type: FilterType, isOn: boolean, { company }: SearchFilterDraft): SearchFilterDraft => {
  // Off is written as undefined rather than false, so that a flag switched off equals one never
  // set when requests are compared.
  const flag = isOn || undefined;
  const { All, Shipper } = CompanyFilterType;
  switch (type) {
    case FilterType.OnboardedCompanies:
      // The flag is kept in two places: the company's copy decides whether the filter is on, the
      // outer one is used to compare requests. The company type goes back to all, which also
      // switches the shipper filter off.
      return { isOnboarded: flag, company: { ...company, isOnboarded: flag, types: All } };
    case FilterType.FavoriteCompanies:
      return { isFavoriteBroker: flag };
    case FilterType.CreditRating:
      return isOn ? CREDIT_RATING_ANY : noCreditRating;
    case FilterType.DaysToPay:
      return isOn ? CREDIT_RATING_DAYS_TO_PAY_ANY : noDaysToPay;
    case FilterType.Shipper:
      return { company: { ...company, types: isOn ? Shipper : All } };
    case FilterType.TrailerSpecifications:
      return { equipmentSpecifications: isOn ? '' : undefined };
    case FilterType.PostedAge:
      return isOn ? POSTED_AGE_MINUTES : noPostedAge;
    case FilterType.WithMessaging:
      return { hasMessaging: flag };
    case FilterType.WithBidding:
      return { hasBidding: flag };
    case FilterType.Commodity:
      return { hasCommodity: flag };
    case FilterType.PostedRate:
      return { hasRate: flag };
    case FilterType.TeamDrivers:
      return { hasTeam: flag };
    case FilterType.Tl:
      // Both sizes share one field, so switching one on replaces the other.
      return { loadSize: isOn ? LoadSize.TL : undefined };
    case FilterType.Ltl:
      return { loadSize: isOn ? LoadSize.LTL : undefined };
    case FilterType.WithWeight:
      return { includeLoadsWithoutWeight: !isOn };
    case FilterType.WithLength:
      return { includeLoadsWithoutLength: !isOn };
  }
};

/** Switches one filter on or off. One that is on already keeps its range or list. */
export const searchRequestForSelection = <Request extends SearchFilterDraft>(
  request: Request,
  type: FilterType,
  isOn: boolean,
): Request => {
  // Normalized first, so that a size in another spelling or a "None" list is judged correctly, and
  // the result carries the evened-out values.
  const draft = normalized(request);
  // Without the check, switching on a posted age already set to 300–600 would reset it to 0–0.
  // Switching off always writes the change.
  return isOn && isOnIn[type](draft) ? draft : { ...draft, ...changeFor(type, isOn, draft) };
};

/**
 * The same pair of zeros that marks a filter as on without a range, so an empty choice leaves the
 * filter on.
 */
const NO_RANGE: FilterRange = { min: 0, max: 0 };

/** Neighbouring rows are one span. */
const spanOf = (ranges: readonly FilterRange[]): FilterRange => {
  // Takes the minimum of the first row and the maximum of the last, so the rows must be in
  // ascending order without gaps: 300–600 and 600–1800 become 300–1800. An open last row leaves
  // the maximum undefined.
  const { min } = ranges[0] ?? NO_RANGE;
  return { min, max: (ranges.at(-1) ?? NO_RANGE).max };
};

/** Takes over what the user has chosen on the screen of a range or list filter. */
export const updateFilterValues = (
  draft: SearchFilterDraft,
  type: FilterType,
  texts: readonly string[],
): SearchFilterDraft => {
  switch (type) {
    case FilterType.TrailerSpecifications: {
      const names = equipmentSpecificationsToString(codeStringsToEquipmentSpecifications(texts));
      // Unlike the ranges below, an empty list here takes the filter off.
      return { ...draft, equipmentSpecifications: texts.length > 0 ? names : undefined };
    }
    case FilterType.CreditRating: {
      const { min, max } = spanOf(creditRatingRangesFromStrings(texts));
      return { ...draft, minTransCreditRating: min, maxTransCreditRating: max };
    }
    case FilterType.DaysToPay: {
      const { min, max } = spanOf(creditRatingDaysToPayRangesFromStrings(texts));
      return { ...draft, minTransCreditDaysToPay: min, maxTransCreditDaysToPay: max };
    }
    case FilterType.PostedAge: {
      const { min, max } = spanOf(postedAgeRangesFromStrings(texts));
      return { ...draft, minAge: min, maxAge: max };
    }
    // The other filters are plain switches with no values to take over.
    default:
      return draft;
  }
};

/** The request to search or to count. */
export const searchWithFilters = (
  request: LoadSearchRequest,
  draft: SearchFilterDraft,
): LoadSearchRequest => {
  // The draft goes last, so its undefined fields clear those of the request.
  const filtered = { ...request, ...draft };
  const { minTransCreditRating, maxTransCreditRating } = filtered;
  const { minTransCreditDaysToPay, maxTransCreditDaysToPay } = filtered;
  // Filters without a chosen value are removed here, after the merge: an empty list becomes
  // undefined, and a 0–0 range loses both bounds. Left in, they would be sent as real limits. The
  // metadata starts afresh except for the sort order, which comes from the request and not from
  // the draft.
  return {
    ...filtered,
    equipmentSpecifications: filtered.equipmentSpecifications || undefined,
    ...(isCreditRatingAny(minTransCreditRating, maxTransCreditRating) && noCreditRating),
    ...(isCreditRatingDaysToPayAny(minTransCreditDaysToPay, maxTransCreditDaysToPay) && noDaysToPay),
    ...(isPostedDateAny(filtered.minAge, filtered.maxAge) && noPostedAge),
    metadata: { ...createDefaultLoadSearchMetadata(), sortBy: request.metadata.sortBy },
    saveAsRecentSearch: false,
  };
};

/** Takes every filter off, and leaves alone whose loads are searched. */
export const emptySearchFilter = ({ company }: SearchFilterDraft): SearchFilterDraft => ({
  isFavoriteBroker: undefined,
  isOnboarded: undefined,
  equipmentSpecifications: undefined,
  hasCommodity: undefined,
  hasRate: undefined,
  hasTeam: undefined,
  loadSize: undefined,
  includeLoadsWithoutLength: undefined,
  includeLoadsWithoutWeight: undefined,
  ...noCreditRating,
  ...noDaysToPay,
  hasMessaging: undefined,
  hasBidding: undefined,
  ...noPostedAge,
  company: { ...company, types: CompanyFilterType.All, isOnboarded: undefined },
});

/**
 * Compared by strict equality, so only plain values belong here, and a missing field equals an
 * undefined one. A new filter with a field of its own must be added, or a change to it goes
 * unnoticed. The company is an object and is compared through its type instead; the two fields
 * about missing weight and length are apart because absent means true for them.
 */
const comparedFields = [
  'isOnboarded',
  'isFavoriteBroker',
  'equipmentSpecifications',
  'hasCommodity',
  'hasRate',
  'hasTeam',
  'loadSize',
  'hasMessaging',
  'hasBidding',
  'minTransCreditRating',
  'maxTransCreditRating',
  'minTransCreditDaysToPay',
  'maxTransCreditDaysToPay',
  'minAge',
  'maxAge',
] as const;

/**
 * No company at all counts the same as asking for all types.
 */
const companyTypeOf = ({ company }: SearchFilterDraft) => company?.types ?? CompanyFilterType.All;

/** Whether the filters of both find the same loads; places, dates and the rest are not looked at. */
export const isSearchRequestsEquivalent = (a: SearchFilterDraft, b: SearchFilterDraft): boolean =>
  comparedFields.every(field => a[field] === b[field]) &&
  companyTypeOf(a) === companyTypeOf(b) &&
  (a.includeLoadsWithoutLength ?? true) === (b.includeLoadsWithoutLength ?? true) &&
  (a.includeLoadsWithoutWeight ?? true) === (b.includeLoadsWithoutWeight ?? true);

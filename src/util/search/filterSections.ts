/*
 * Turns a search filter draft into three titled sections of options and reads those sections back.
 * sectionsFromSearchFilter asks isFilterOn for the state of an option and specificInputOf for what
 * was chosen in it. The selectors then work on the finished sections: filterOptionsFromSection
 * flattens them, selectedFilterOptions keeps what is on, and selectedFiltersCount and
 * filterSpecificValuesByType build on these. The two memoized selectors compare their argument by
 * reference, so a caller has to keep the same sections array to get the same result array back.
 */
import { lruMemoize } from 'reselect';
import { T, t, type TextKey } from '@/i18n/t';
import {
  equipmentSpecificationsFrom,
  equipmentSpecificationsToCodeStrings,
} from '@/util/equipment/specifications';
import { FilterType, isFilterOn, type SearchFilterDraft } from './filterModel';
import {
  creditRatingDaysToPayRangeToString,
  creditRatingDaysToPayStringValuesFromMinMax,
  creditRatingRangeToString,
  creditRatingStringValuesFromMinMax,
  postedAgeStringValuesFromMinMax,
  postedAgeToPayRangeToString,
} from './filterRanges';

export type FilterSpecificInput = {
  label: string;
  /** The chosen rows or codes; none means any. */
  values: string[];
  unit?: string;
  /** The whole span as one text. */
  range?: string;
};

export type SearchFilterOption = {
  filterType: FilterType;
  title: string;
  isSelected: boolean;
  /** Of a filter that has more to choose than on and off. */
  filterSpecificInput?: FilterSpecificInput;
};

export type SearchFilterSection = { id: string; title: string; options: SearchFilterOption[] };

const { filter } = T.common.load;

/**
 * The values stay empty while the filter is off, even if the draft still holds numbers for it.
 * When it is on, the chosen rows and the whole span come from the same min and max: a draft with
 * only minTransCreditDaysToPay 55 gives the rows 55-65 and 65+ and the span 55+.
 */
const specificInputOf = (draft: SearchFilterDraft, type: FilterType): FilterSpecificInput | undefined => {
  const isOn = isFilterOn(draft, type);
  switch (type) {
    case FilterType.CreditRating: {
      // A missing minimum counts as 0, while a missing maximum stays undefined and leaves the span
      // open at the top.
      const { minTransCreditRating: min = 0, maxTransCreditRating: max } = draft;
      return {
        label: t(filter.creditRatingShort),
        values: isOn ? creditRatingStringValuesFromMinMax(min, max) : [],
        range: isOn ? creditRatingRangeToString({ min, max }) : '',
      };
    }
    case FilterType.DaysToPay: {
      const { minTransCreditDaysToPay: min = 0, maxTransCreditDaysToPay: max } = draft;
      return {
        label: t(filter.daysToPayShort),
        values: isOn ? creditRatingDaysToPayStringValuesFromMinMax(min, max) : [],
        range: isOn ? creditRatingDaysToPayRangeToString({ min, max }) : '',
      };
    }
    case FilterType.PostedAge: {
      // The draft holds the age in a finer unit than the one shown: 300 to 1800 comes out as the
      // rows 5-10 and 10-30 and the span 5-30, in minutes.
      const { minAge: min = 0, maxAge: max } = draft;
      return {
        label: t(filter.postedAge),
        values: isOn ? postedAgeStringValuesFromMinMax(min, max) : [],
        unit: t(T.common.time.abbreviation.Minutes),
        range: isOn ? postedAgeToPayRangeToString({ min, max }) : '',
      };
    }
    case FilterType.TrailerSpecifications:
      // Specifications are a set of codes and not a span, so no range is given here.
      return {
        label: t(filter.trailerSpecs),
        values: equipmentSpecificationsToCodeStrings(
          isOn ? equipmentSpecificationsFrom(draft.equipmentSpecifications) : [],
        ),
      };
    default:
      // Filters that are just on or off carry no input, and filterSpecificValuesByType answers
      // with NO_VALUES for them.
      return undefined;
  }
};

export const sectionsFromSearchFilter = (draft: SearchFilterDraft): SearchFilterSection[] => {
  const option = (filterType: FilterType, title: TextKey): SearchFilterOption => ({
    filterType,
    title: t(title),
    isSelected: isFilterOn(draft, filterType),
    filterSpecificInput: specificInputOf(draft, filterType),
  });
  // The order here is also the order in which selected filters are listed later. A filter type
  // without an option in these lists is neither shown as selected nor counted, whatever the draft
  // says.
  return [
    {
      id: 'company_preferences',
      title: t(filter.companyPreferences),
      options: [
        option(FilterType.OnboardedCompanies, filter.onboardedCompanies),
        option(FilterType.FavoriteCompanies, filter.favoriteCompanies),
        option(FilterType.CreditRating, filter.creditRating),
        option(FilterType.DaysToPay, filter.daysToPay),
        option(FilterType.Shipper, filter.shipper),
      ],
    },
    {
      id: 'load_info',
      title: t(filter.loadInfo),
      options: [
        option(FilterType.PostedAge, filter.postedAge),
        option(FilterType.WithBidding, filter.withBidding),
        option(FilterType.TrailerSpecifications, filter.trailerSpecifications),
        option(FilterType.Commodity, filter.commodity),
        option(FilterType.PostedRate, filter.postedRate),
        option(FilterType.TeamDrivers, filter.teamDrivers),
      ],
    },
    {
      id: 'load_size',
      title: t(filter.loadSize),
      options: [
        option(FilterType.Tl, filter.tl),
        option(FilterType.Ltl, filter.ltl),
        option(FilterType.WithWeight, filter.withWeight),
        option(FilterType.WithLength, filter.withLength),
      ],
    },
  ];
};

/**
 * The result is shared between callers until another sections array comes in, so it must not be
 * changed in place.
 */
export const filterOptionsFromSection = lruMemoize((sections: readonly SearchFilterSection[]) =>
  sections.flatMap(({ options }) => options),
);

/**
 * Its cache helps because filterOptionsFromSection hands over the same array for the same
 * sections.
 */
export const selectedFilterOptions = lruMemoize((options: readonly SearchFilterOption[]) =>
  options.filter(({ isSelected }) => isSelected),
);

/**
 * Counts filters and not their values: a credit rating with two chosen rows adds one.
 */
export const selectedFiltersCount = (sections: readonly SearchFilterSection[]): number =>
  selectedFilterOptions(filterOptionsFromSection(sections)).length;

/**
 * One shared array, so that repeated lookups without a result return the same reference. Nobody
 * may add to it.
 */
const NO_VALUES: string[] = [];

export const filterSpecificValuesByType = (
  sections: readonly SearchFilterSection[],
  type?: FilterType,
): string[] =>
  filterOptionsFromSection(sections).find(({ filterType }) => filterType === type)?.filterSpecificInput
    ?.values ?? NO_VALUES;

/**
 * These are the types for which specificInputOf returns an input; a new case there needs its entry
 * here too.
 */
const typesWithValues: readonly FilterType[] = [
  FilterType.TrailerSpecifications,
  FilterType.PostedAge,
  FilterType.CreditRating,
  FilterType.DaysToPay,
];

/** Chips of these filters show what was chosen instead of the filter's title. */
export const shouldShowItems = (type: FilterType): boolean => typesWithValues.includes(type);

/*
 * Translates between the posted age strings in a filter draft and the ranges that the posted age
 * screens work with.
 */
import { FilterType, type SearchFilterDraft, updateFilterValues } from '@/util/search/filterModel';
import {
  type FilterRange,
  postedAgeRangesFromStrings,
  postedAgeToPayRangeToStrings,
} from '@/util/search/filterRanges';
import { filterSpecificValuesByType, sectionsFromSearchFilter } from '@/util/search/filterSections';

export const selectedPostedAges = (draft: SearchFilterDraft): FilterRange[] =>
  postedAgeRangesFromStrings(
    filterSpecificValuesByType(sectionsFromSearchFilter(draft), FilterType.PostedAge),
  );

export const withPostedAges = (
  draft: SearchFilterDraft,
  selected: readonly FilterRange[],
): SearchFilterDraft => {
  // Ranges must be in ascending order, as only the two ends are checked. From 0 with no upper end
  // covers every age, so no filter is stored. An empty selection fails the first check but also
  // yields an empty list.
  const isAnyAge = selected[0]?.min === 0 && selected.at(-1)?.max === undefined;
  return updateFilterValues(
    draft,
    FilterType.PostedAge,
    isAnyAge ? [] : postedAgeToPayRangeToStrings(selected),
  );
};

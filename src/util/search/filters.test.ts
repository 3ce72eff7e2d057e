/*
 * Checks how filter drafts are shown, switched, merged into a search and compared. Most tests go
 * through the local helper that builds the sections from a draft and keeps the selected options,
 * so they cover the filter model and the sections together. The last table tests the range taps on
 * their own, with credit rating rows written as text.
 */
import { LoadSize } from '@/util/domain/load';
import { CompanyFilterType, createDefaultLoadSearchRequest } from '@/util/domain/searchRequest';
import {
  emptySearchFilter,
  FilterType,
  isSearchRequestsEquivalent,
  type SearchFilterDraft,
  searchRequestForSelection,
  searchWithFilters,
  updateFilterValues,
} from './filterModel';
import {
  CreditRatingRanges,
  creditRatingRangesFromStrings,
  creditRatingRangesToStrings,
  type FilterRange,
  handleRangeChange,
} from './filterRanges';
import { filterOptionsFromSection, sectionsFromSearchFilter, selectedFilterOptions } from './filterSections';

const selected = (draft: SearchFilterDraft) =>
  selectedFilterOptions(filterOptionsFromSection(sectionsFromSearchFilter(draft)));

/**
 * Starts with the posted rate filter on, which is why that filter turns up in expectations below
 * that never switch it on.
 */
const request = { ...createDefaultLoadSearchRequest(), hasRate: true };

// Each row holds a draft, the one filter it switches on, the chosen rows and the span as text.
// Spans that match no row, such as 30-40 days, leave the values empty but still have a text.
test.each<[SearchFilterDraft, FilterType, string[], string | undefined]>([
  [{ minTransCreditDaysToPay: 55 }, FilterType.DaysToPay, ['55-65', '65+'], '55+'],
  [{ minTransCreditDaysToPay: 30, maxTransCreditDaysToPay: 40 }, FilterType.DaysToPay, [], '30-40'],
  [
    { minTransCreditRating: 25, maxTransCreditRating: 75 },
    FilterType.CreditRating,
    ['25-50', '50-75'],
    '25-75',
  ],
  [{ minAge: 300, maxAge: 1800 }, FilterType.PostedAge, ['5-10', '10-30'], '5-30'],
  [{ minAge: 90, maxAge: 120 }, FilterType.PostedAge, [], '1.5-2'],
  [{ equipmentSpecifications: 'Tarps, Chains' }, FilterType.TrailerSpecifications, ['T', 'CH'], undefined],
])('shows %j as chosen values', (draft, filterType, values, range) => {
  const [option, ...others] = selected(draft);
  // The draft must select exactly one filter, so a stray second one fails here.
  expect(others).toEqual([]);
  expect(option).toMatchObject({ filterType, filterSpecificInput: { values } });
  expect(option?.filterSpecificInput?.range).toBe(range);
  // Choosing the rows again has to rebuild the draft exactly. Drafts without matching rows are
  // left out, as an empty list of values cannot bring back 30 and 40.
  if (values.length > 0) expect(updateFilterValues({}, filterType, values)).toEqual(draft);
});

// Drafts that this model would write differently: a load size in lower case, None as a
// specification, and a credit rating of at least 50 with no maximum, which does not count as on.
test.each<[SearchFilterDraft, FilterType[]]>([
  [
    { loadSize: 'tl' as LoadSize, equipmentSpecifications: '' },
    [FilterType.TrailerSpecifications, FilterType.Tl],
  ],
  [{ loadSize: LoadSize.None, equipmentSpecifications: 'None', includeLoadsWithoutLength: true }, []],
  [{ minTransCreditRating: 50 }, []],
])('reads %j as other clients write it', (draft, types) => {
  expect(selected(draft).map(({ filterType }) => filterType)).toEqual(types);
});

// WithMessaging is left out because no section has an option for it, so it could never show up as
// selected.
test.each(Object.values(FilterType).filter(type => type !== FilterType.WithMessaging))(
  'switches %s on and off again, and off in the search too',
  type => {
    const on = searchRequestForSelection(request, type, true);
    expect(selected(on).map(({ filterType }) => filterType)).toContain(type);
    // Switching off starts from the merged search and not from the draft, so it also has to clear
    // whatever the merge added.
    const off = searchRequestForSelection(searchWithFilters(request, on), type, false);
    expect(selected(off).map(({ filterType }) => filterType)).not.toContain(type);
    // Here the earlier search still has the filter on. The merge must let the draft win and not
    // carry the old value over.
    const search = searchWithFilters(on, off);
    expect(selected(search).map(({ filterType }) => filterType)).not.toContain(type);
  },
);

test('searches for no range that is not chosen yet', () => {
  const types = [FilterType.CreditRating, FilterType.DaysToPay, FilterType.PostedAge];
  // Each type is switched on over the result of the one before, so the three end up on together.
  const draft = types.reduce((before, type) => searchRequestForSelection(before, type, true), request);
  // Four are selected: the three ranges and the posted rate from the base request. A range without
  // values shows as on in the draft but drops out of the search below.
  expect(selected(draft)).toHaveLength(4);
  expect(selected(searchWithFilters(request, draft)).map(({ filterType }) => filterType)).toEqual([
    FilterType.PostedRate,
  ]);
});

test('takes every filter off but whose loads are searched', () => {
  // The company ids say whose loads are searched and are no filter, so they outlive the reset
  // while the shipper and onboarded settings go.
  const company = { companyIds: ['7'], types: CompanyFilterType.Shipper, isOnboarded: true };
  const search = searchWithFilters(request, emptySearchFilter({ ...request, company }));
  expect(selected(search)).toEqual([]);
  expect(search.company?.companyIds).toEqual(['7']);
});

// A default that is written out makes no difference, nor does a weight on its own, but a different
// minimum age does.
test.each<[SearchFilterDraft, SearchFilterDraft, boolean]>([
  [{}, { company: { types: CompanyFilterType.All } }, true],
  [{}, { includeLoadsWithoutWeight: true }, true],
  [{}, { includeLoadsWithoutWeight: false }, false],
  [{ minAge: 300 }, { minAge: 600 }, false],
  [{ weight: 100 }, { weight: 200 }, true],
])('filters of %j and %j find the same: %s', (a, b, isSame) => {
  expect(isSearchRequestsEquivalent(a, b)).toBe(isSame);
});

const all = creditRatingRangesToStrings(CreditRatingRanges);

// A selection stays one unbroken run of rows. Tapping 90-100 with 25-50 and 50-75 chosen also
// fills the gap between them; tapping 50-75 with all rows chosen keeps just the two rows below it.
test.each([
  ['50-75', [], ['50-75']],
  ['90-100', all.slice(1, 3), all.slice(1)],
  ['0-25', all.slice(1, 3), all.slice(0, 3)],
  ['50-75', all, all.slice(0, 2)],
  ['90-100', all, all.slice(0, 4)],
  ['0-25', all, all.slice(1)],
  ['25-50', ['25-50'], []],
])('a tap on %s turns %j into %j', (tapped, before, after) => {
  const [row] = creditRatingRangesFromStrings([tapped]);
  let selection: FilterRange[] = [];
  if (row) {
    // The new selection arrives through the callback, which has to run before handleRangeChange
    // returns for the check below to see it.
    handleRangeChange(row, creditRatingRangesFromStrings(before), next => {
      selection = next;
    });
  }
  expect(creditRatingRangesToStrings(selection)).toEqual(after);
});

/*
 * Lets the user filter the loads of a state. The work is done by the shared `SearchFilters`; this
 * screen ties it to the `loadAvailability` list and search, and leaves out the section of company
 * preferences.
 */
import { SearchFilters } from '@/component/loadSearch/filters/SearchFilters';
import { useDispatch } from '@/component/ui/hooks/store';
import { loadAvailabilityInstance, searchLoads } from '@/store/loadAvailability/actions';
import { FilterType, type SearchFilterDraft } from '@/util/search/filterModel';
import { sectionsFromSearchFilter } from '@/util/search/filterSections';
import { NavigationRoutes } from '@/wiring/routes';

/**
 * The filters whose value is chosen on a screen of its own, each with its route.
 */
const valueRoutes = {
  [FilterType.TrailerSpecifications]: NavigationRoutes.TrailerSpecification,
  [FilterType.PostedAge]: NavigationRoutes.LoadSearchPostedAgeFilterScreen,
};

/** The figures of the states are about all companies. */
const sectionsOfLoads = (draft: SearchFilterDraft) =>
  sectionsFromSearchFilter(draft).filter(({ id }) => id !== 'company_preferences');

export const AvailabilityFiltersScreen = () => {
  const dispatch = useDispatch();
  return (
    <SearchFilters
      buttonTestID="result"
      list={loadAvailabilityInstance}
      search={request => dispatch(searchLoads(request))}
      sectionsOf={sectionsOfLoads}
      testID="availability_filters"
      valueRoutes={valueRoutes}
    />
  );
};

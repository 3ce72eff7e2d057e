/*
 * Configures the shared SearchFilters for a company's loads. The draft's sections are listed
 * without the company preferences, and confirming runs the search again through useSearchAgain,
 * never saved as a recent search.
 */
import { SearchFilters } from '@/component/loadSearch/filters/SearchFilters';
import { useSearchAgain } from '@/component/loadSearch/results/useSearchAgain';
import { companyLoadSearch } from '@/store/loadSearch/searches';
import { FilterType, type SearchFilterDraft } from '@/util/search/filterModel';
import { sectionsFromSearchFilter } from '@/util/search/filterSections';
import { NavigationRoutes } from '@/wiring/routes';

/**
 * These two filters are edited on screens of their own. The company routes are needed here so that
 * the edits go to the draft of companyLoadSearch.list.
 */
const valueRoutes = {
  [FilterType.TrailerSpecifications]: NavigationRoutes.CompanySearchTrailerSpecification,
  [FilterType.PostedAge]: NavigationRoutes.CompanySearchPostedAgeFilterScreen,
};

/** Which company it is has been decided. */
const sectionsOfLoads = (draft: SearchFilterDraft) =>
  sectionsFromSearchFilter(draft).filter(({ id }) => id !== 'company_preferences');

export const CompanySearchFiltersScreen = () => {
  const searchAgain = useSearchAgain(companyLoadSearch);
  return (
    <SearchFilters
      buttonTestID="result"
      list={companyLoadSearch.list}
      search={request => searchAgain({ ...request, saveAsRecentSearch: false })}
      sectionsOf={sectionsOfLoads}
      testID="company_search_filters"
      valueRoutes={valueRoutes}
    />
  );
};

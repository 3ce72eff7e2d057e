import { NavigationRoutes } from '@/wiring/routes';
import { createSearchForm } from './createSearchForm';

export const LOAD_SEARCH_FORM_REDUCER_KEY = 'loadSearchForm';
export const COMPANY_SEARCH_FORM_REDUCER_KEY = 'companySearchForm';

export const {
  actions: loadSearchFormActions,
  actionKeys: loadSearchFormActionKeys,
  reducer: loadSearchFormReducer,
  createEpic$: loadSearchFormEpicCreator$,
} = createSearchForm(LOAD_SEARCH_FORM_REDUCER_KEY, NavigationRoutes.LoadSearch);

export const {
  actions: companySearchFormActions,
  actionKeys: companySearchFormActionKeys,
  reducer: companySearchFormReducer,
  createEpic$: companySearchFormEpicCreator$,
} = createSearchForm(COMPANY_SEARCH_FORM_REDUCER_KEY, NavigationRoutes.CompanyLoadSearch);

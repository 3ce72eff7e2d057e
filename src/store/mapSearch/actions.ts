import { createMapSearch } from './createMapSearch';

export const MAP_SEARCH_REDUCER_KEY = 'mapSearch';
export const COMPANY_MAP_SEARCH_REDUCER_KEY = 'companyMapSearch';

export const mapSearchInstance = createMapSearch(MAP_SEARCH_REDUCER_KEY);
export const companyMapSearchInstance = createMapSearch(COMPANY_MAP_SEARCH_REDUCER_KEY);

export const { actions: mapSearchActions, actionKeys: mapSearchActionKeys } = mapSearchInstance;
export const { actions: companyMapSearchActions, actionKeys: companyMapSearchActionKeys } =
  companyMapSearchInstance;

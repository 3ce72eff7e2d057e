/*
 * Hands the company search's map actions, list route and state keys to the shared SearchMap
 * component.
 */
import { NavigationRoutes } from '@/wiring/routes';
import { companyMapSearchActions } from '@/store/mapSearch/actions';
import { SearchMap } from './SearchMap';

export const CompanySearchMap = () => (
  <SearchMap
    actions={companyMapSearchActions}
    listRoute={NavigationRoutes.CompanyMapSearchList}
    mapKey="companyMapSearch"
    searchKey="companySearch"
  />
);

/*
 * Creates two search forms, each with its own name and screen, and exports their actions under
 * distinct names.
 */
import { NavigationRoutes } from '@/wiring/routes';
import { createSearchForm } from './createSearchForm';

export const loadSearchForm = createSearchForm('loadSearchForm', NavigationRoutes.LoadSearch);
export const companySearchForm = createSearchForm('companySearchForm', NavigationRoutes.CompanyLoadSearch);

export const { actions: loadSearchFormActions } = loadSearchForm;
export const { actions: companySearchFormActions } = companySearchForm;

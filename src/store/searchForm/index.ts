/*
 * Joins the two search forms into one feature, with a slice for each and their effects in one
 * list.
 */
import type { Feature } from '@/store/core/feature';
import { companySearchForm, loadSearchForm } from './actions';

export const searchForm: Feature = {
  slices: { loadSearchForm: loadSearchForm.reducer, companySearchForm: companySearchForm.reducer },
  effects: services => [...loadSearchForm.effects(services), ...companySearchForm.effects(services)],
};

import type { Feature } from '@/store/core/types';
import {
  companySearchFormEpicCreator$,
  companySearchFormReducer,
  loadSearchFormEpicCreator$,
  loadSearchFormReducer,
} from './actions';

export const searchForm: Feature = {
  slices: { loadSearchForm: loadSearchFormReducer, companySearchForm: companySearchFormReducer },
  effects: ({ standardApiService }) => [
    loadSearchFormEpicCreator$(standardApiService),
    companySearchFormEpicCreator$(standardApiService),
  ],
};

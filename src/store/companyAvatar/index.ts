import { answer } from '@/store/core/effects';
import type { Feature } from '@/store/core/types';
import {
  deleteCompanyAvatar,
  fetchCompaniesAvatar,
  fetchCompanyAvatar,
  fetchSmallCompanyAvatar,
  uploadCompanyAvatar,
} from './actions';
import { companyAvatarReducer } from './reducer';

export const companyAvatar: Feature = {
  slices: { companyAvatar: companyAvatarReducer },
  effects: ({ clients: { companyAvatar: logos } }) => [
    answer(fetchCompanyAvatar, () => logos.fetchCompanyAvatar$('Full'), fetchCompanyAvatar.done),
    answer(fetchSmallCompanyAvatar, () => logos.fetchCompanyAvatar$('Small'), fetchSmallCompanyAvatar.done),
    answer(
      fetchCompaniesAvatar,
      ({ data }) => logos.fetchOtherCompanyAvatar$(data),
      fetchCompaniesAvatar.done,
    ),
    answer(uploadCompanyAvatar, ({ data }) => logos.uploadCompanyAvatar$(data), uploadCompanyAvatar.done),
    answer(deleteCompanyAvatar, () => logos.deleteCompanyAvatar$(), deleteCompanyAvatar.done),
  ],
};

/*
 * Defines the actions that fetch, upload and delete logos. Each creator starts a call, and its
 * `done` brings the response together with the input of the call, as `fetchData`.
 */
import type { PictureUpload } from '@/network/clients/companyAvatarClient';
import { apiAction } from '@/store/core/actions';

export const fetchCompanyAvatar = apiAction<string | undefined>('FETCH_COMPANY_AVATAR');
export const fetchSmallCompanyAvatar = apiAction<string | undefined>('FETCH_SMALL_COMPANY_AVATAR');
/** The logo of another company, by its id. */
export const fetchCompaniesAvatar = apiAction<string | undefined, string>('FETCH_SMALL_COMPANIES_AVATAR');
export const uploadCompanyAvatar = apiAction<unknown, PictureUpload>('UPLOAD_COMPANY_AVATAR');
export const deleteCompanyAvatar = apiAction('DELETE_COMPANY_AVATAR');

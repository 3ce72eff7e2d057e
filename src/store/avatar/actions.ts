/*
 * Defines the requests for profile pictures. Each action has a done counterpart that carries the
 * response; the first type parameter is its payload, the second what the request needs.
 */
import type { PictureUpload } from '@/network/clients/companyAvatarClient';
import { apiAction } from '@/store/core/actions';

export const fetchAvatar = apiAction<string | undefined>('FETCH_AVATAR');
export const fetchSmallAvatar = apiAction<string | undefined>('FETCH_SMALL_AVATAR');
/** The picture of another user, by his id. */
export const fetchCompaniesProfileAvatar = apiAction<string | undefined, string>(
  'FETCH_SMALL_COMPANIES_PROFILE_AVATAR',
);
export const uploadAvatar = apiAction<unknown, PictureUpload>('UPLOAD_AVATAR');
export const deleteAvatar = apiAction('DELETE_AVATAR');

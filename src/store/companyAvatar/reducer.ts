/*
 * Keeps the user's own logo in two sizes, the small logos of other companies, and the progress of
 * fetches, uploads and deletions. A request sets its flag and its `done` clears it. What an answer
 * means for a picture is left to `pictureAfter`, which needs the picture known so far to fall back
 * on.
 */
import { createReducer } from '@/store/core/reducer';
import {
  deleteCompanyAvatar,
  fetchCompaniesAvatar,
  fetchCompanyAvatar,
  fetchSmallCompanyAvatar,
  uploadCompanyAvatar,
} from './actions';
import { pictureAfter } from './pictureAfter';
import type { CompanyAvatarState } from './types';

/**
 * Both own logos are absent here, which means that they are still to be asked for.
 */
const initialState: CompanyAvatarState = {
  isFetchingForFull: false,
  isFetchingForSmall: false,
  isUploadingAvatar: false,
  isUploadError: false,
  isDeleteCompanyAvatarLoading: false,
  wasDeleteCompanyAvatarCompleted: false,
  companiesAvatarMap: {},
};

/** To be fetched again, in both sizes. */
const dropOwnLogo = (state: CompanyAvatarState) => {
  // Undefined, not null: null would say that there is no logo. It also means that a refetch which
  // fails cannot bring the old logo back.
  state.currentAvatarFull = undefined;
  state.currentAvatarSmall = undefined;
};

export const companyAvatarReducer = createReducer<CompanyAvatarState>(initialState, on => {
  on(fetchCompanyAvatar, state => {
    state.isFetchingForFull = true;
  });
  on(fetchCompanyAvatar.done, (state, { response }) => {
    state.isFetchingForFull = false;
    // A 404 gives null, while a lost connection keeps the picture that is already there.
    state.currentAvatarFull = pictureAfter(response, state.currentAvatarFull);
  });
  on(fetchSmallCompanyAvatar, state => {
    state.isFetchingForSmall = true;
  });
  on(fetchSmallCompanyAvatar.done, (state, { response }) => {
    state.isFetchingForSmall = false;
    state.currentAvatarSmall = pictureAfter(response, state.currentAvatarSmall);
  });
  on(fetchCompaniesAvatar, ({ companiesAvatarMap }, { data: id }) => {
    // The spread keeps a known logo in place while it is fetched again; for a new id it adds
    // nothing.
    companiesAvatarMap[id] = { ...companiesAvatarMap[id], isLoading: true };
  });
  on(fetchCompaniesAvatar.done, ({ companiesAvatarMap }, { response, fetchData: id }) => {
    // The id comes from the request, so answers that arrive in another order still reach their own
    // company.
    const known = companiesAvatarMap[id]?.companiesAvatar;
    companiesAvatarMap[id] = { isLoading: false, companiesAvatar: pictureAfter(response, known) };
  });
  on(uploadCompanyAvatar, state => {
    state.isUploadingAvatar = true;
    // Undefined while the upload runs; the answer makes it true or false.
    state.isUploadError = undefined;
  });
  on(uploadCompanyAvatar.done, (state, { response }) => {
    state.isUploadingAvatar = false;
    state.isUploadError = !response.success;
    // After a failed upload the old logo still holds, so it stays.
    if (response.success) dropOwnLogo(state);
  });
  on(deleteCompanyAvatar, state => {
    state.isDeleteCompanyAvatarLoading = true;
    // Reset at the start, so that an earlier success is not taken for the outcome of this
    // deletion.
    state.wasDeleteCompanyAvatarCompleted = false;
  });
  on(deleteCompanyAvatar.done, (state, { response }) => {
    state.isDeleteCompanyAvatarLoading = false;
    state.wasDeleteCompanyAvatarCompleted = response.success;
    if (response.success) dropOwnLogo(state);
  });
});

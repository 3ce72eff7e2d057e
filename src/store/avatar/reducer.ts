/*
 * Holds the user's own picture in two sizes and those of other users by id. In a picture,
 * undefined means not known and null means that there is none. Fetches pass through pictureAfter
 * together with the picture known so far, while a successful upload or delete sets both sizes
 * directly.
 */
import { pictureAfter } from '@/store/companyAvatar/pictureAfter';
import type { Picture } from '@/store/companyAvatar/types';
import { running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import {
  deleteAvatar,
  fetchAvatar,
  fetchCompaniesProfileAvatar,
  fetchSmallAvatar,
  uploadAvatar,
} from './actions';
import type { AvatarState } from './types';

const initialState: AvatarState = {
  isFetchingForFull: false,
  isFetchingForSmall: false,
  companiesProfileAvatarMap: {},
};

const setBoth = (state: AvatarState, picture: Picture) => {
  state.currentAvatarFull = picture;
  state.currentAvatarSmall = picture;
};

export const avatarReducer = createReducer<AvatarState>(initialState, on => {
  on(fetchAvatar, state => {
    state.isFetchingForFull = true;
  });
  on(fetchAvatar.done, (state, { response }) => {
    state.isFetchingForFull = false;
    state.currentAvatarFull = pictureAfter(response, state.currentAvatarFull);
  });
  on(fetchSmallAvatar, state => {
    state.isFetchingForSmall = true;
  });
  on(fetchSmallAvatar.done, (state, { response }) => {
    state.isFetchingForSmall = false;
    state.currentAvatarSmall = pictureAfter(response, state.currentAvatarSmall);
  });
  on(uploadAvatar, state => {
    state.uploaded = running();
  });
  on(uploadAvatar.done, (state, { response, outcome }) => {
    state.uploaded = outcome;
    // The old picture is out of date and the new one not fetched yet, so both sizes become
    // unknown.
    if (response.success) setBoth(state, undefined);
  });
  on(deleteAvatar, state => {
    state.deleted = running();
  });
  on(deleteAvatar.done, (state, { response, outcome }) => {
    state.deleted = outcome;
    // After a delete the answer is known without a fetch: there is no picture.
    if (response.success) setBoth(state, null);
  });
  on(fetchCompaniesProfileAvatar, ({ companiesProfileAvatarMap: pictures }, { data: id }) => {
    // Keeps a picture that is already known while it loads again; for a new id the spread adds
    // nothing.
    pictures[id] = { ...pictures[id], isLoading: true };
  });
  on(
    fetchCompaniesProfileAvatar.done,
    ({ companiesProfileAvatarMap: pictures }, { response, fetchData: id }) => {
      // fetchData is the id that the request was made with, so answers may come in any order.
      const known = pictures[id]?.companiesProfileAvatar;
      pictures[id] = { isLoading: false, companiesProfileAvatar: pictureAfter(response, known) };
    },
  );
});

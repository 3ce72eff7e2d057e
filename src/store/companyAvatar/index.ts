/*
 * Connects the logo actions to the service and decides what happens after a change. A request
 * becomes a call, its `done` action carries the answer to the reducer, and the `follow` effects
 * react to the same `done`. A successful upload or deletion empties the user's own logo in the
 * store and then asks for both sizes again. A failed one shows a toast instead, while failed
 * fetches show none here.
 */
import { switchMap } from 'rxjs';
import { T, t } from '@/i18n/t';
import { answer, follow } from '@/store/core/effects';
import type { Feature } from '@/store/core/feature';
import { displayToast } from '@/store/toast/actions';
import {
  deleteCompanyAvatar,
  fetchCompaniesAvatar,
  fetchCompanyAvatar,
  fetchSmallCompanyAvatar,
  uploadCompanyAvatar,
} from './actions';
import { companyAvatarReducer } from './reducer';

/** The newest request counts: an answer from before a change shows the old logo. */
const fetchBoth = () => [fetchCompanyAvatar(), fetchSmallCompanyAvatar()];

export const companyAvatar: Feature = {
  slices: { companyAvatar: companyAvatarReducer },
  // Only the two fetches of the user's own logo ask for `switchMap`. Logos of several other
  // companies can be wanted at once, and `switchMap` would drop the answers to all but the last.
  effects: ({ clients: { companyAvatar: logos } }) => [
    answer(fetchCompanyAvatar, () => logos.fetchCompanyAvatar$('Full'), fetchCompanyAvatar.done, switchMap),
    answer(
      fetchSmallCompanyAvatar,
      () => logos.fetchCompanyAvatar$('Small'),
      fetchSmallCompanyAvatar.done,
      switchMap,
    ),
    answer(
      fetchCompaniesAvatar,
      ({ data }) => logos.fetchOtherCompanyAvatar$(data),
      fetchCompaniesAvatar.done,
    ),
    answer(uploadCompanyAvatar, ({ data }) => logos.uploadCompanyAvatar$(data), uploadCompanyAvatar.done),
    answer(deleteCompanyAvatar, () => logos.deleteCompanyAvatar$(), deleteCompanyAvatar.done),
    follow(
      [uploadCompanyAvatar.done, deleteCompanyAvatar.done],
      ({ response }) => response.success && fetchBoth(),
    ),
    follow(
      uploadCompanyAvatar.done,
      ({ response, outcome }) =>
        !response.success && displayToast(t(T.common.myDocuments.createDocument.toast.error), outcome.time),
    ),
    follow(
      deleteCompanyAvatar.done,
      ({ response, outcome }) =>
        !response.success && displayToast(t(T.general.apiErrors.genericErrorTitle), outcome.time),
    ),
  ],
};

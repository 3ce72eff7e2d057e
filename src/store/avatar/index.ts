/*
 * Connects the picture actions to the avatar client and decides what follows a change. A
 * successful upload or delete updates the verification task and fetches both sizes again; a failed
 * one shows a toast.
 */
import { switchMap } from 'rxjs';
import { T, t } from '@/i18n/t';
import { answer, follow } from '@/store/core/effects';
import type { Feature } from '@/store/core/feature';
import { displayToast } from '@/store/toast/actions';
import { updateVerificationPointsTaskStatuses } from '@/store/verificationPoints/actions';
import { VerificationPointsTask, VerificationPointsTaskStatus } from '@/util/domain/verification';
import {
  deleteAvatar,
  fetchAvatar,
  fetchCompaniesProfileAvatar,
  fetchSmallAvatar,
  uploadAvatar,
} from './actions';
import { avatarReducer } from './reducer';

/**
 * Builds the update for the picture's task alone; no other task is named in it.
 */
const avatarTask = (status: VerificationPointsTaskStatus) =>
  updateVerificationPointsTaskStatuses({ [VerificationPointsTask.PROFILE_AVATAR]: status });

/** The newest request counts: an answer from before a change shows the old picture. */
const fetchBoth = () => [fetchAvatar(), fetchSmallAvatar()];

/**
 * Each done action of a change has two followers, one for success and one for failure. The one
 * that does not apply yields false instead of an action.
 */
export const avatar: Feature = {
  slices: { avatar: avatarReducer },
  // switchMap drops the older request of the same size when a new one starts. The fetch for other
  // users goes without it, because asking for a second user would otherwise discard the picture of
  // the first.
  effects: ({ clients: { avatar: pictures } }) => [
    answer(fetchAvatar, () => pictures.fetchAvatar$('Full'), fetchAvatar.done, switchMap),
    answer(fetchSmallAvatar, () => pictures.fetchAvatar$('Small'), fetchSmallAvatar.done, switchMap),
    answer(
      fetchCompaniesProfileAvatar,
      ({ data }) => pictures.fetchOtherUserAvatar$(data),
      fetchCompaniesProfileAvatar.done,
    ),
    answer(uploadAvatar, ({ data }) => pictures.uploadAvatar$(data), uploadAvatar.done),
    answer(deleteAvatar, () => pictures.deleteAvatar$(), deleteAvatar.done),
    follow(
      uploadAvatar.done,
      ({ response }) =>
        response.success && [avatarTask(VerificationPointsTaskStatus.COMPLETED), ...fetchBoth()],
    ),
    follow(
      deleteAvatar.done,
      ({ response }) =>
        response.success && [avatarTask(VerificationPointsTaskStatus.NOT_STARTED), ...fetchBoth()],
    ),
    follow(
      uploadAvatar.done,
      ({ response, outcome }) =>
        !response.success && displayToast(t(T.common.myDocuments.createDocument.toast.error), outcome.time),
    ),
    follow(
      deleteAvatar.done,
      ({ response, outcome }) =>
        !response.success && displayToast(t(T.general.apiErrors.genericErrorTitle), outcome.time),
    ),
  ],
};

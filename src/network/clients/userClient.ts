/*
 * Reads and changes what the service holds about the user. Most methods are a single call;
 * updating the contact takes two, because its id must be fetched first. Verifying a phone also
 * takes two steps, which the caller joins: ask for a code, then send it back with the same phone
 * id.
 */
import { of, switchMap } from 'rxjs';
import { BaseClient } from '@/network/http/apiFacade';
import { type ApiResult$, authenticationToApiOptions } from '@/network/http/types';
import { type UserProfile, USERPROFILE_FIELDS } from '@/util/domain/application';
import type {
  NumberCategory,
  PhoneVerificationMethod,
  VerificationPointsTask,
  VerificationPointsTaskStatus,
} from '@/util/domain/verification';
import { path } from './path';

export type UserAlertsAnswer = { messagesInfo?: { unreadMessagesCount?: number } };

/**
 * Any task may be absent, and keys outside the known tasks may come along with values of unknown
 * type.
 */
export type VerificationTasksAnswer = Partial<Record<VerificationPointsTask, VerificationPointsTaskStatus>> &
  Record<string, unknown>;

/** `expiresIn` in seconds; `phoneGUID` names the phone that got the code. */
export type CodeSent = { expiresIn: number; phoneGUID: string };

/** The signed-in user's profile, contact record and verification tasks. */
export class UserClient extends BaseClient {
  loadProfile$(needsAuthentication = true, forceRefreshToken = false) {
    // `forceRefreshToken` stands last, so it wins over the spread. In `get$` these options replace
    // the default ones as a whole and are not merged with them.
    const options = { ...authenticationToApiOptions(needsAuthentication), forceRefreshToken };
    return this.api.get$<UserProfile>('/profile', { fields: USERPROFILE_FIELDS }, undefined, options);
  }

  updateUserInfo$<T extends object>(contact: T): ApiResult$<T> {
    return this.api
      .get$<{ id: string }>('/contacts')
      .pipe(
        switchMap(result =>
          result.success ? this.api.put$<T>(path`/contacts/${result.data.id}`, contact) : of(result),
        ),
      );
  }

  alerts$(needsAuthentication = false) {
    const options = authenticationToApiOptions(needsAuthentication);
    return this.api.get$<UserAlertsAnswer>('/info', undefined, undefined, options);
  }

  createPhoneVerification$(phoneId: string, channel: PhoneVerificationMethod, category: NumberCategory) {
    const body = { channel, category };
    // `post$` accepts an empty success unless told otherwise. Here that would leave the caller
    // without `phoneGUID`, so it is turned into a failure.
    const options = { needsBody: true };
    return this.api.post$<CodeSent>(path`/phones/${phoneId}/requestVerificationCode`, body, {}, options);
  }

  /** A code works once. */
  verifyPhoneCode$(verificationCode: string, phoneId: string, category: NumberCategory) {
    // Sent with `create$`, so the same code sent again before an answer has come counts as a
    // repeat.
    return this.api.create$(path`/phones/${phoneId}/verifyCode`, { verificationCode, category });
  }

  fetchVerificationPointsTasksStatuses$() {
    return this.api.get$<VerificationTasksAnswer>('/contacts/verifications');
  }

  updateVerificationPointsReviewStatuses$(review: object) {
    return this.api.mergePatch$<VerificationTasksAnswer>('/contacts/verifications', review);
  }

  getMaintenanceSettings$<T = unknown>() {
    return this.api.get$<T>('/settings/self/byname/client.maintenancepopup');
  }
}

/*
 * Asks for the state of the primary phone alone, by naming that one task in `fields`.
 */
import { BaseClient } from '@/network/http/apiFacade';
import { VerificationPointsTask, type VerificationPointsTaskStatus } from '@/util/domain/verification';

export class VerifyPhoneClient extends BaseClient {
  getPhoneVerificationStatus$() {
    return this.api.get$<{ primaryPhone?: VerificationPointsTaskStatus }>('/contacts/verifications', {
      fields: VerificationPointsTask.PRIMARY_PHONE,
    });
  }
}

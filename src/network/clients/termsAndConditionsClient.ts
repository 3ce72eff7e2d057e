/*
 * Fetches the current terms of service and the current privacy policy, one GET each, and keeps no
 * copy here.
 */
import { BaseClient } from '@/network/http/apiFacade';

/** The text is markdown. */
export type LegalDocument = { text?: string };

export class TermsAndConditionsClient extends BaseClient {
  fetchTermsOfService$() {
    return this.api.get$<LegalDocument | undefined>('/legal/termsofservice/current');
  }

  fetchPrivacyPolicy$() {
    return this.api.get$<LegalDocument | undefined>('/legal/privacypolicy/current');
  }
}

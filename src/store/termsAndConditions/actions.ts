import type { LegalDocument } from '@/network/clients/termsAndConditionsClient';
import type { ActionResponse } from '@/store/core/actions';

export enum TermsAndConditionsAction {
  FetchTermsOfService = 'FETCH_TERMS_OF_SERVICE',
  TermsOfServiceFetched = 'TERMS_OF_SERVICE_FETCHED',
  FetchPrivacyPolicy = 'FETCH_PRIVACY_POLICY',
  PrivacyPolicyFetched = 'PRIVACY_POLICY_FETCHED',
}

type DocumentResponse = ActionResponse<LegalDocument | undefined>;

export const fetchTermsOfService = () => ({ type: TermsAndConditionsAction.FetchTermsOfService });

export const fetchPrivacyPolicy = () => ({ type: TermsAndConditionsAction.FetchPrivacyPolicy });

export const termsofServiceResponse = (termsandConditionsResponse: DocumentResponse) => ({
  type: TermsAndConditionsAction.TermsOfServiceFetched,
  termsandConditionsResponse,
});

export const privacyPolicyResponse = (termsandConditionsResponse: DocumentResponse) => ({
  type: TermsAndConditionsAction.PrivacyPolicyFetched,
  termsandConditionsResponse,
});

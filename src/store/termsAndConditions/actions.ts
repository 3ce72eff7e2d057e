/*
 * Defines a request and an answer action for each of the two legal documents; the answers carry
 * just the text.
 */
import type { LegalDocument } from '@/network/clients/termsAndConditionsClient';
import { action, type ActionResponse } from '@/store/core/actions';

/** An answer without a document is as good as none. */
const textOf = (response: ActionResponse<LegalDocument | undefined>) => ({
  text: response.success ? response.payload?.text : undefined,
});

export const fetchTermsOfService = action('FETCH_TERMS_OF_SERVICE');
/**
 * An undefined text is what the reducer takes for a failure.
 */
export const termsOfServiceFetched = action('TERMS_OF_SERVICE_FETCHED', textOf);

export const fetchPrivacyPolicy = action('FETCH_PRIVACY_POLICY');
export const privacyPolicyFetched = action('PRIVACY_POLICY_FETCHED', textOf);

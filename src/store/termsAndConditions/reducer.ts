/*
 * Keeps text, loading flag and error flag for the terms of service and for the privacy policy,
 * independently of each other. A fetch clears the old text and error and starts loading; its
 * answer ends the loading and sets either the text or the error.
 */
import { createReducer } from '@/store/core/reducer';
import {
  fetchPrivacyPolicy,
  fetchTermsOfService,
  privacyPolicyFetched,
  termsOfServiceFetched,
} from './actions';
import type { TermsAndConditionsState } from './types';

const initialState: TermsAndConditionsState = {
  termsOfService: '',
  isLoadingTermsOfService: false,
  hasTermsOfServiceError: false,
  privacyPolicy: '',
  isLoadingPrivacyPolicy: false,
  hasPrivacyPolicyError: false,
};

export const termsAndConditionsReducer = createReducer<TermsAndConditionsState>(initialState, on => {
  on(fetchTermsOfService, state => {
    state.termsOfService = '';
    state.isLoadingTermsOfService = true;
    state.hasTermsOfServiceError = false;
  });
  on(termsOfServiceFetched, (state, { text }) => {
    state.termsOfService = text ?? '';
    state.isLoadingTermsOfService = false;
    // Only a missing text is an error: an empty document arrives as '' and leaves the flag false,
    // though the text looks the same in both cases.
    state.hasTermsOfServiceError = text === undefined;
  });
  on(fetchPrivacyPolicy, state => {
    state.privacyPolicy = '';
    state.isLoadingPrivacyPolicy = true;
    state.hasPrivacyPolicyError = false;
  });
  on(privacyPolicyFetched, (state, { text }) => {
    state.privacyPolicy = text ?? '';
    state.isLoadingPrivacyPolicy = false;
    state.hasPrivacyPolicyError = text === undefined;
  });
});

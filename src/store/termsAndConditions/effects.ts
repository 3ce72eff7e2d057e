/*
 * Answers each request action with a call to the service and hands the result to the matching
 * fetched action. The clients come from openClients.
 */
import type { Services } from '@/network/services';
import { answer } from '@/store/core/effects';
import {
  fetchPrivacyPolicy,
  fetchTermsOfService,
  privacyPolicyFetched,
  termsOfServiceFetched,
} from './actions';

export const termsAndConditionsEffects = ({ openClients: { termsAndConditions } }: Services) => [
  answer(fetchTermsOfService, () => termsAndConditions.fetchTermsOfService$(), termsOfServiceFetched),
  answer(fetchPrivacyPolicy, () => termsAndConditions.fetchPrivacyPolicy$(), privacyPolicyFetched),
];

import type { ActionOf } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import {
  type privacyPolicyResponse,
  TermsAndConditionsAction as Action,
  type termsofServiceResponse,
} from './actions';
import type { TermsAndConditionsState } from './types';

type Answer = ActionOf<typeof termsofServiceResponse> | ActionOf<typeof privacyPolicyResponse>;

/** An answer without a document is as good as none. */
const textIn = ({ termsandConditionsResponse: response }: Answer) =>
  response.success ? response.payload?.text : undefined;

export const termsAndConditionsReducer = createReducer<TermsAndConditionsState>(
  {
    termsOfService: '',
    isLoadingTermsOfService: false,
    hasTermsOfServiceError: false,
    privacyPolicy: '',
    isLoadingPrivacyPolicy: false,
    hasPrivacyPolicyError: false,
  },
  {
    [Action.FetchTermsOfService]: state => {
      state.termsOfService = '';
      state.isLoadingTermsOfService = true;
      state.hasTermsOfServiceError = false;
    },
    [Action.TermsOfServiceFetched]: (state, action: Answer) => {
      const text = textIn(action);
      state.termsOfService = text ?? '';
      state.isLoadingTermsOfService = false;
      state.hasTermsOfServiceError = text === undefined;
    },
    [Action.FetchPrivacyPolicy]: state => {
      state.privacyPolicy = '';
      state.isLoadingPrivacyPolicy = true;
      state.hasPrivacyPolicyError = false;
    },
    [Action.PrivacyPolicyFetched]: (state, action: Answer) => {
      const text = textIn(action);
      state.privacyPolicy = text ?? '';
      state.isLoadingPrivacyPolicy = false;
      state.hasPrivacyPolicyError = text === undefined;
    },
  },
);

/** Both documents are markdown; each opening fetches its own anew. */
export type TermsAndConditionsState = {
  termsOfService: string;
  isLoadingTermsOfService: boolean;
  hasTermsOfServiceError: boolean;
  privacyPolicy: string;
  isLoadingPrivacyPolicy: boolean;
  hasPrivacyPolicyError: boolean;
};

declare module '@/store/core/types' {
  interface RootState {
    termsAndConditions: TermsAndConditionsState;
  }
}

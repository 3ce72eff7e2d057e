import type { Outcome } from '@/store/core/outcome';

export type FeedbackState = {
  feedback?: Outcome;
  ftpAccess?: Outcome;
  urlScrape?: Outcome;
  csvUpload?: Outcome;
  /** Were the uploaded loads new to the service? */
  isNewUpload?: boolean;
  brokerFeature?: Outcome;
};

declare module '@/store/core/types' {
  interface RootState {
    feedbackState: FeedbackState;
  }
}

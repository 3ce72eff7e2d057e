import type { Outcome } from '@/store/core/outcome';

export type AppReviewState = {
  /** The last rating or form. */
  sent?: Outcome;
  /** A later rating changes this review. */
  reviewId?: string;
  /** The service would like to know more. */
  shouldPromptForFeedback?: boolean;
};

declare module '@/store/core/types' {
  interface RootState {
    appReview: AppReviewState;
  }
}

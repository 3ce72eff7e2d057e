import type { AppReviewAnswer, AppReviewBody, AppReviewUpdate } from '@/network/clients/appReviewClient';
import { apiAction } from '@/store/core/actions';

/** Without a rating it says that the user does not want to be asked now. */
export const createAppReview = apiAction<AppReviewAnswer, AppReviewBody>('CREATE_APP_REVIEW');
export const updateAppReview = apiAction<AppReviewAnswer | undefined, AppReviewUpdate>('UPDATE_APP_REVIEW');

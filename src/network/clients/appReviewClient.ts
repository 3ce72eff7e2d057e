import { type ApiFacade, BaseClient } from '@/network/http/apiFacade';
import { path } from './path';

export enum AppReviewOption {
  Meh = 'Meh',
  ItsOkay = 'ItsOkay',
  LoveIt = 'LoveIt',
}

/** The rating alone, or the answers of the form, each from 1 to 5. */
export type AppReviewBody = {
  rating?: AppReviewOption;
  easyToUse?: number;
  featuresINeed?: number;
  fastAndResponsive?: number;
  reliable?: number;
  comments?: string;
};

export type AppReviewUpdate = { id: string; review: AppReviewBody; shouldSendSupportEmail: boolean };

/** `shouldPromptForFeedback`: the service would like to know more. */
export type AppReviewAnswer = { review?: { id?: string }; shouldPromptForFeedback?: boolean };

/** How the user likes the app. */
export class AppReviewClient extends BaseClient {
  constructor(
    api: ApiFacade,
    private readonly isLiveOrBeta: boolean,
  ) {
    super(api);
  }

  createAppReview$(review: AppReviewBody) {
    return this.api.create$<AppReviewAnswer>('/feedback/appReview', review, undefined, { needsBody: true });
  }

  patchAppReview$({ id, review, shouldSendSupportEmail }: AppReviewUpdate) {
    // Nobody reads the mails of a test.
    const isMailed = this.isLiveOrBeta && shouldSendSupportEmail;
    return this.api.mergePatch$<AppReviewAnswer>(
      `${path`/feedback/appReview/${id}`}?shouldSendSupportEmail=${isMailed}`,
      review,
    );
  }
}

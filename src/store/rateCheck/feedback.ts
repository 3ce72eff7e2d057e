import { PayRateUnit } from '@/util/domain/load';
import type { RateCheckResult } from '@/util/rateCheck/types';
import type { Feedback } from './actions';

/** What the service hears about a rate. */
export const createFeedback = (
  { expectedRate, isRateCheckAccurate }: Feedback,
  response: RateCheckResult,
) => ({
  amountType: expectedRate ? PayRateUnit.PerMile : undefined,
  expectedRate,
  userAccurate: isRateCheckAccurate,
  response,
});

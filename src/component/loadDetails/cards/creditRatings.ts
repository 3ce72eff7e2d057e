/*
 * Picks the credit score and days to pay out of an agency's mixed list of rating values.
 */
import type { LoadCreditRating } from '@/store/loadDetails/types';
import { RatingInfoType } from '@/util/domain/business';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';

/** What the user wants to know of an agency's rating. */
export const shownRating = ({ creditor = '', logo, ratingInfo = [] }: LoadCreditRating) => {
  // Matches by the last digit of the id, so 10 and 20 are the same type; among duplicates the last
  // entry wins.
  const valueOf = (type: RatingInfoType) =>
    ratingInfo.findLast(({ id }) => id % 10 === Number(type))?.value ?? NO_INFORMATION_SYMBOL;
  return {
    creditor,
    logo: logo?.max ?? '',
    score: valueOf(RatingInfoType.CREDIT_SCORE),
    daysToPay: valueOf(RatingInfoType.DAYS_TO_PAY),
  };
};

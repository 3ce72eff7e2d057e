/*
 * Takes ratings of the app and keeps them in memory by user. A first request creates a review
 * under a new id, and later ones add to it; both pass the same checks and end the prompt for a
 * review.
 */
import { randomUUID } from 'node:crypto';
import type { User } from '../data/accounts';
import { badRequest, notFound } from '../http/errors';
import { type Fields, flag, optionalNumber, optionalText } from '../http/fields';
import { mergePatch, post, type Route } from '../http/router';
import { dataOf } from '../world';

const reviewsOf = dataOf((_: User) => new Map<string, Fields>());

const questions = ['easyToUse', 'featuresINeed', 'fastAndResponsive', 'reliable'];

/**
 * Every field may be missing, as a review can arrive in pieces. An answer of 0 counts as given and
 * is refused.
 */
const checked = (review: Fields) => {
  const rating = optionalText(review, 'rating');
  if (rating && !['Meh', 'ItsOkay', 'LoveIt'].includes(rating)) throw badRequest('This is no rating.');
  for (const question of questions) {
    const answer = optionalNumber(review, question);
    if (answer !== undefined && (answer < 1 || answer > 5))
      throw badRequest(`"${question}" goes from 1 to 5.`);
  }
  if ((optionalText(review, 'comments')?.length ?? 0) > 500) throw badRequest('The comments are too long.');
  return review;
};

const keep = (user: User, id: string, review: Fields) => {
  // New answers replace old ones and the rest stays. The check throws before anything is stored,
  // so a bad request leaves the review as it was.
  reviewsOf(user).set(id, { ...reviewsOf(user).get(id), ...checked(review) });
  user.appReviewPromptRequired = false;
  // Whoever is happy is not asked why.
  return { review: { id }, shouldPromptForFeedback: ['Meh', 'ItsOkay'].includes(String(review.rating)) };
};

export const appReviews: Route[] = [
  post('/feedback/appReview', ({ user, body }) => keep(user, randomUUID(), body)),
  mergePatch('/feedback/appReview/:id', ({ user, params, query, body }) => {
    const id = params.id ?? '';
    if (!reviewsOf(user).has(id)) throw notFound('There is no such review.');
    flag(query, 'shouldSendSupportEmail');
    // Whether to ask for feedback depends on this request alone: a patch without a rating answers
    // false, even if the stored rating is low.
    return keep(user, id, body);
  }),
];

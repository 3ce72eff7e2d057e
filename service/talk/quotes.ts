/*
 * Keeps one list of quotes per user, seeded on first request from the samples if the user has a
 * history, else empty; ages become fixed times at that moment.
 */
import type { User } from '../data/accounts';
import { dataOf } from '../world';
import { pastQuotes } from './pastBids';

type Quote = { loadId: string; amount: number; dateTime: string };

/** Prices that the carrier named once, the newest first. */
export const quotesOf = dataOf((user: User): Quote[] =>
  (user.hasHistory ? pastQuotes : []).map(([loadId, amount, hoursAgo]) => ({
    loadId,
    amount,
    dateTime: new Date(Date.now() - hoursAgo * 3_600_000).toISOString(),
  })),
);

/**
 * Adding at the front of the kept list preserves its order. The caller gets the quote without the
 * load's id.
 */
export const addQuote = (user: User, loadId: string, amount: number) => {
  const quote = { amount, dateTime: new Date().toISOString() };
  quotesOf(user).unshift({ loadId, ...quote });
  return quote;
};

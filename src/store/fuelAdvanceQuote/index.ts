/*
 * Posts a request for a fuel advance and keeps only the latest one in the state. The request's key
 * marks the running entry, and the effect's answer is matched against that key before it is
 * stored.
 */
import { answer } from '@/store/core/effects';
import { running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import type { Feature } from '@/store/core/types';
import { fuelAdvanceQuotePosted, postFuelAdvanceQuote } from './actions';
import type { FuelAdvanceQuoteState } from './types';

/** Money for fuel before the load is paid: the partner calls the user back. */
export const fuelAdvanceQuote: Feature = {
  slices: {
    fuelAdvanceQuote: createReducer<FuelAdvanceQuoteState>({}, on => {
      on(postFuelAdvanceQuote, (state, { key }) => {
        state.posted = running(key);
      });
      on(fuelAdvanceQuotePosted, (state, { posted }) => {
        // If dialog A asks and then dialog B, the entry belongs to B, and A's late answer is
        // dropped.
        if (state.posted?.id === posted.id) state.posted = posted;
      });
    }),
  },
  effects: ({ clients: { quote } }) => [
    answer(
      postFuelAdvanceQuote,
      ({ request }) => quote.postFuelAdvanceQuote$(request, false),
      fuelAdvanceQuotePosted,
    ),
  ],
};

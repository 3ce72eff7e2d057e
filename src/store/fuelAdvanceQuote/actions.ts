/*
 * Defines the request for a quote and its answer. The dialog's key travels with both, so that the
 * reducer can tell whose answer has come.
 */
import { action, type ActionResponse } from '@/store/core/actions';
import { outcomeOf } from '@/store/core/outcome';
import type { FuelAdvanceQuoteRequest } from './types';

/** `key` names the dialog that asks. */
export const postFuelAdvanceQuote = action(
  'FuelAdvancePOST_QUOTE',
  (request: FuelAdvanceQuoteRequest, key: string) => ({ request, key }),
);

type Answer = { metadata?: { missingInfo?: string[] } };

export const fuelAdvanceQuotePosted = action(
  'FuelAdvanceQUOTE_POSTED',
  (response: ActionResponse, { key }: { key: string }) => {
    // A success without a body leaves `payload` undefined, and `isSuccess` below then becomes
    // false although `response.success` is true.
    const payload = response.success ? (response.payload as Answer | undefined) : undefined;
    const outcome = outcomeOf(response, key);
    return {
      posted: { ...outcome, isSuccess: payload !== undefined, missingInfo: payload?.metadata?.missingInfo },
    };
  },
);

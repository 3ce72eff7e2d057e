import type { Outcome } from '@/store/core/outcome';

export type FuelAdvanceQuoteRequest = {
  firstName?: string;
  lastName?: string;
  email?: string;
  companyName?: string;
  loadId?: string;
  phone?: { number: string; extension?: string };
};

export type FuelAdvanceQuoteState = {
  /** The last request; `missingInfo` names what the partner still has to know. */
  posted?: Outcome & { missingInfo?: string[] };
};

declare module '@/store/core/types' {
  interface RootState {
    fuelAdvanceQuote: FuelAdvanceQuoteState;
  }
}

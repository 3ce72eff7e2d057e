/** A bid lies between the two; neither is a bid itself. */
export const MIN_BID_AMOUNT = 20;
export const MAX_BID_AMOUNT = 100_000;

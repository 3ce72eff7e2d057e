/** A browser has no store to ask for a review. */
export const askForStoreReview = async () => undefined;

import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Lets the phone's store ask for a review; the store may decide not to. */
export const askForStoreReview = async () => {
  if (await isAvailableAsync()) await requestReview();
};

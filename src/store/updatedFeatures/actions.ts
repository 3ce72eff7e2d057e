import { action } from '@/store/core/actions';

/** Marks what has become new since the last time. */
export const addUpdatedFeatureMark = action('ADD_UPDATED_FEATURE_LABEL');

export const removeExpiredUpdatedFeatureMark = action('REMOVE_EXPIRED_UPDATED_FEATURE_LABEL');

/** The user has seen the feature. */
export const removeUpdatedFeature = action('REMOVE_UPDATED_FEATURE_LABEL', (elementName: string) => ({
  elementName,
}));

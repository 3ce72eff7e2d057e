export const ADD_UPDATED_FEATURE_LABEL = 'ADD_UPDATED_FEATURE_LABEL';
export const REMOVE_EXPIRED_UPDATED_FEATURE_LABEL = 'REMOVE_EXPIRED_UPDATED_FEATURE_LABEL';
export const REMOVE_UPDATED_FEATURE_LABEL = 'REMOVE_UPDATED_FEATURE_LABEL';

/** Marks what has become new since the last time. */
export const addUpdatedFeatureMark = () => ({ type: ADD_UPDATED_FEATURE_LABEL });

export const removeExpiredUpdatedFeatureMark = () => ({ type: REMOVE_EXPIRED_UPDATED_FEATURE_LABEL });

/** The user has seen the feature. */
export const removeUpdatedFeature = (elementName: string) => ({
  type: REMOVE_UPDATED_FEATURE_LABEL,
  elementName,
});

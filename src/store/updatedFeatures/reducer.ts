/*
 * Keeps the marks of new features: one action adds them from the configuration, one removes those
 * whose date has passed, and one records that a feature was seen. A seen mark stays in the state
 * until it expires, because that entry is what stops the next adding from marking the feature
 * again. Reducer and reconciler are built from a configuration passed in, and the app's own pair
 * at the end shares a single one.
 */
import { createReducer } from '@/store/core/reducer';
import { isDateExpired, todayInUtcIsoString } from '@/util/date/fromNow';
import { addUpdatedFeatureMark, removeExpiredUpdatedFeatureMark, removeUpdatedFeature } from './actions';
import { updatedFeaturesConfig } from './config';
import type { FeatureMark, FeatureMarks, FeatureNames, UpdatedFeaturesState } from './types';

const pick = (marks: FeatureNames, isWanted: (name: string, mark: FeatureMark) => boolean): FeatureNames =>
  Object.fromEntries(Object.entries(marks).filter(([name, mark]) => isWanted(name, mark)));

/** Not marked yet, or seen at a time when the feature was new for another reason. */
const isNewAgain = (featureNames: FeatureNames, name: string, expirationDate?: string) => {
  const known = featureNames[name];
  // Seen with "2022-03-01" and now configured with "2022-07-01" gives true; seen with the same
  // date gives false. An unseen mark gives false whatever its date, so it keeps the date it was
  // added with.
  return !known || (known.isVisited && known.expirationDate !== expirationDate);
};

export const createUpdatedFeaturesReducer = (config: FeatureMarks) =>
  createReducer<UpdatedFeaturesState>({ featureNames: {} }, on => {
    on(addUpdatedFeatureMark, state => {
      for (const [name, mark] of Object.entries(config)) {
        // Without this an expired feature that is still configured would be marked anew after its
        // removal.
        if (isDateExpired(mark.expirationDate)) continue;
        // The mark is copied into the state, so later changes there do not reach the
        // configuration.
        if (isNewAgain(state.featureNames, name, mark.expirationDate))
          state.featureNames[name] = { ...mark, isVisited: false };
      }
    });
    on(removeExpiredUpdatedFeatureMark, state => {
      state.featureNames = pick(state.featureNames, (_, mark) => !isDateExpired(mark.expirationDate));
      // The day is noted even when no mark was removed.
      state.lastCheckedOn = todayInUtcIsoString();
    });
    on(removeUpdatedFeature, (state, { elementName }) => {
      // Setting the flag instead of deleting the entry keeps the date for comparison. A name
      // without an entry gets one that holds just the flag.
      state.featureNames[elementName] = { ...state.featureNames[elementName], isVisited: true };
    });
  });

/** Forgets what is no longer marked by this version of the app. */
export const createUpdatedFeaturesStateReconciler =
  (config: FeatureMarks) =>
  (stored: Partial<UpdatedFeaturesState>): Partial<UpdatedFeaturesState> => ({
    ...stored,
    featureNames: pick(stored.featureNames ?? {}, name => name in config),
  });

export const updatedFeaturesReducer = createUpdatedFeaturesReducer(updatedFeaturesConfig);
export const updatedFeaturesStateReconciler = createUpdatedFeaturesStateReconciler(updatedFeaturesConfig);

/*
 * Decides whether a feature shows a mark, and which, from the configuration and the stored visits
 * of the feature and its sub-elements.
 */
import { updatedFeaturesConfig } from './config';
import { type FeatureNames, MarkType } from './types';

/** The mark that a feature carries now, if any. */
export const markTypeOfElement = (name: string, featureNames: FeatureNames): MarkType | undefined => {
  const mark = updatedFeaturesConfig[name];
  // The comparison with false matters: a feature without an entry counts as not marked, not as
  // unseen.
  const isUnseen = (feature: string) => featureNames[feature]?.isVisited === false;
  if (!mark || ![name, ...(mark.subElements ?? [])].some(isUnseen)) return undefined;
  return mark.markType ?? MarkType.New;
};

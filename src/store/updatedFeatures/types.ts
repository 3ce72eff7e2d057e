export enum MarkType {
  New = 'New',
  Updated = 'Updated',
  Dot = 'Dot',
}

/** How long a feature counts as new, and how it is marked. */
export type FeatureMark = {
  /** "YYYY-MM-DD". */
  expirationDate?: string;
  /** Features behind this one: it carries a mark as long as one of them does. */
  subElements?: string[];
  markType?: MarkType;
};

export type FeatureMarks = Record<string, FeatureMark>;
export type FeatureNames = Record<string, FeatureMark & { isVisited: boolean }>;

export type UpdatedFeaturesState = {
  featureNames: FeatureNames;
  /** When marks that have expired were last taken away. */
  lastCheckedOn?: string;
};

declare module '@/store/core/types' {
  interface RootState {
    updatedFeatures: UpdatedFeaturesState;
  }
}

/*
 * Wraps React Native's section list and re-exports its types, with an empty accessibility label as
 * the default.
 */
import type { Ref } from 'react';
import {
  SectionList as PlatformSectionList,
  type SectionListData,
  type SectionListProps as PlatformSectionListProps,
} from 'react-native';

export type { SectionListData };
export type SectionListRef<T, S = object> = PlatformSectionList<T, S>;
export type SectionListProps<T, S = object> = PlatformSectionListProps<T, S> & {
  ref?: Ref<SectionListRef<T, S>>;
};

/**
 * The label stands before the spread, so one from the caller replaces it.
 */
export const SectionList = <T, S = object>(props: SectionListProps<T, S>) => (
  <PlatformSectionList accessibilityLabel="" {...props} />
);

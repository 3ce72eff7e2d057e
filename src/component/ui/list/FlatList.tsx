import type { Ref } from 'react';
import { FlatList as PlatformFlatList, type FlatListProps as PlatformFlatListProps } from 'react-native';

export type FlatListRef<T> = PlatformFlatList<T>;
export type FlatListProps<T> = PlatformFlatListProps<T> & { ref?: Ref<FlatListRef<T>> };

/** Without the empty label a screen reader reads all rows as the name of the list. */
export const FlatList = <T,>(props: FlatListProps<T>) => (
  <PlatformFlatList accessibilityLabel="" {...props} />
);

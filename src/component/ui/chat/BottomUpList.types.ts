import type { ReactNode, Ref } from 'react';

export type BottomUpListRef = {
  /** Also to an item that has only just been added. */
  scrollToNewest: () => void;
};

export type BottomUpListProps<Item> = {
  ref?: Ref<BottomUpListRef>;
  /** The newest first; it stands at the bottom. */
  items: readonly Item[];
  keyOf: (item: Item) => string;
  renderItem: (item: Item) => ReactNode;
  /** The user comes near the oldest item. Left out while there is nothing older to ask for. */
  onOldestReached?: () => void;
  isLoadingOlder?: boolean;
  /** What can be seen now, the newest first. */
  onVisibleItemsChange?: (items: Item[]) => void;
  accessibilityLabel?: string;
  testID?: string;
};

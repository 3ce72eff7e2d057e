import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View, type ViewToken } from 'react-native';
import { useLatest } from '@/component/ui/hooks/rendering';
import { FlatList, type FlatListRef } from '@/component/ui/list/FlatList';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import type { BottomUpListProps } from './BottomUpList.types';

/** Whoever reads at the very bottom follows new items; whoever has scrolled up keeps his place. */
const KEEP_PLACE = { minIndexForVisible: 0, autoscrollToTopThreshold: 40 };

/** A list that begins at the bottom and grows upwards, as conversations do. */
export const BottomUpList = <Item,>({
  ref,
  items,
  keyOf,
  renderItem,
  onOldestReached,
  isLoadingOlder,
  onVisibleItemsChange,
  ...rest
}: BottomUpListProps<Item>) => {
  const list = useRef<FlatListRef<Item>>(null);
  useImperativeHandle(ref, () => ({
    scrollToNewest: () =>
      requestAnimationFrame(() => list.current?.scrollToOffset({ offset: 0, animated: true })),
  }));
  // The list refuses another handler once it stands.
  const reportVisible = useLatest(({ viewableItems }: { viewableItems: ViewToken<Item>[] }) =>
    onVisibleItemsChange?.(viewableItems.map(({ item }) => item)),
  );
  return (
    <FlatList
      {...rest}
      ListFooterComponent={
        isLoadingOlder ? (
          <View style={styles.loading}>
            <ActivityIndicator testID="loading_older" />
          </View>
        ) : null
      }
      data={items}
      inverted
      keyExtractor={keyOf}
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={KEEP_PLACE}
      onEndReached={onOldestReached}
      onEndReachedThreshold={1}
      onViewableItemsChanged={reportVisible}
      ref={list}
      renderItem={({ item }) => <>{renderItem(item)}</>}
      style={styles.list}
    />
  );
};

const styles = StyleSheet.create({ list: { flex: 1 }, loading: { padding: 16 } });

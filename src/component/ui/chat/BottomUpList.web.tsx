/*
 * Shows a conversation from the bottom up in the browser by reversing the column instead of
 * turning the list over. Scrolling and each render both check how much is still hidden above, and
 * ask for older items when that is less than one screen. Separately, an observer follows which
 * rows can be seen and reports their items.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { type NativeScrollEvent, ScrollView, StyleSheet, View } from 'react-native';
import { useLatest } from '@/component/ui/hooks/rendering';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import type { BottomUpListProps } from './BottomUpList.types';

/** Browsers lay out from the bottom up and keep the reader's place by themselves; a turned list does neither. */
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
  const scrollView = useRef<ScrollView>(null);
  const rows = useRef<View>(null);
  useImperativeHandle(ref, () => ({
    scrollToNewest: () => requestAnimationFrame(() => scrollView.current?.scrollTo({ y: 0, animated: true })),
  }));

  // The number of items at the last request. It stops a second request for the same list while the
  // answer is under way; scrolling away from the top clears it, so coming back asks again.
  const askedAt = useRef<number>(undefined);
  const askForOlder = ({ height, left }: { height: number; left: number }) => {
    const isNear = left < height;
    if (!isNear) askedAt.current = undefined;
    // A height of 0 means that the list has not been laid out, so the distance says nothing yet.
    if (!isNear || !onOldestReached || height === 0 || askedAt.current === items.length) return;
    askedAt.current = items.length;
    onOldestReached();
  };
  // Has no dependencies on purpose: a list too short to scroll sends no scroll event, and must
  // still go on asking as items arrive.
  useEffect(() => {
    const frame = scrollView.current?.getScrollableNode() as HTMLElement | undefined;
    if (!frame) return;
    const { clientHeight: height, scrollHeight, scrollTop } = frame;
    // In a reversed column scrollTop is 0 at the bottom and negative above it. With 2000 of
    // content, a height of 600 and a scrollTop of -900, 500 are left, which counts as near.
    askForOlder({ height, left: scrollHeight - height + scrollTop });
  });
  /** The offset counts down from 0 at the bottom. */
  const scroll = ({ contentOffset, contentSize, layoutMeasurement: { height } }: NativeScrollEvent) =>
    askForOlder({ height, left: contentSize.height - height + contentOffset.y });

  // Elements come in document order, which is that of the items, as the reversal affects just the
  // display. Filtering the items keeps the newest first.
  const reportVisible = useLatest((seen: Set<Element>, elements: Element[]) =>
    onVisibleItemsChange?.(items.filter((_item, index) => elements[index] && seen.has(elements[index]))),
  );
  // New items need a new observer. It reports each row once at the start, which fills the fresh
  // set.
  useEffect(() => {
    const elements = Array.from((rows.current as unknown as HTMLElement | null)?.children ?? []);
    const seen = new Set<Element>();
    const observer = new IntersectionObserver(
      changes => {
        // Only rows that have changed are listed here; the set remembers the others.
        for (const { target, isIntersecting } of changes) {
          if (isIntersecting) seen.add(target);
          else seen.delete(target);
        }
        reportVisible(seen, elements);
      },
      { threshold: 0.01 },
    );
    elements.forEach(element => observer.observe(element));
    return () => observer.disconnect();
  }, [items, reportVisible]);

  return (
    <ScrollView
      {...rest}
      onScroll={({ nativeEvent }) => scroll(nativeEvent)}
      ref={scrollView}
      scrollEventThrottle={50}
      style={styles.list}
    >
      {isLoadingOlder && (
        <View style={styles.loading}>
          <ActivityIndicator testID="loading_older" />
        </View>
      )}
      <View ref={rows} style={styles.rows}>
        {items.map(item => (
          <View key={keyOf(item)}>{renderItem(item)}</View>
        ))}
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1, flexDirection: 'column-reverse' },
  rows: { flexDirection: 'column-reverse' },
  loading: { padding: 16 },
});

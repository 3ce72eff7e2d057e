/*
 * Renders a list that is loaded page by page and picks what stands in its place while there is
 * nothing to show. The paging record and the number of items are first reduced to one status.
 * Loading, error and empty each have their own full page; otherwise the list appears with header,
 * retry footer and progress bar. It requests nothing itself: the caller's callbacks load the first
 * or the next page.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { FlatList } from '@/component/ui/list/FlatList';
import { IndeterminateProgressBar } from '@/component/ui/list/IndeterminateProgressBar';
import { renderRefreshControl } from '@/component/ui/list/renderRefreshControl';
import { RetryFooter } from '@/component/ui/list/RetryFooter';
import { ScreenStatus } from '@/component/ui/list/status';
import {
  FullScreenMaintenanceMessage,
  FullScreenMessage,
  type FullScreenMessageProps,
} from '@/component/ui/message/FullScreenMessage';
import { Color } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import type { TokenList } from '@/store/bids/types';

/**
 * The order of the tests matters. With 20 items and a next token, a running load still gives
 * DISPLAY, so the rows stay while the next page arrives. With no items and a failed load the
 * result is ERROR.
 */
const statusOf = ({ isLoading, nextToken, didFailToLoad, isLastPage }: TokenList, isEmpty: boolean) => {
  // Loading without a token means that a first page is on its way; it hides even the rows that are
  // already there.
  if (isLoading && !nextToken) return ScreenStatus.LOADING;
  // Tested before the failure, so a later page that fails leaves the loaded rows in view and only
  // brings up the footer.
  if (!isEmpty) return ScreenStatus.DISPLAY;
  if (didFailToLoad) return ScreenStatus.ERROR;
  // Nobody has asked for it yet.
  return isLastPage ? ScreenStatus.EMPTY : ScreenStatus.LOADING;
};

type Props<Item> = {
  list: TokenList;
  items: readonly Item[];
  keyExtractor: (item: Item) => string;
  renderItem: (item: Item) => ReactElement | null;
  onRefresh: () => void;
  onMore: (token: string) => void;
  /** Left out where the header says enough. */
  emptyMessage?: FullScreenMessageProps;
  header?: ReactElement;
  testID: string;
};

/** Bids that arrive page by page. */
export const BidPages = <Item,>({
  list,
  items,
  keyExtractor,
  renderItem,
  onRefresh,
  onMore,
  emptyMessage,
  header,
  testID,
}: Props<Item>) => {
  const { isLoading, didFailToLoad, isLastPage, nextToken } = list;
  const status = statusOf(list, items.length === 0);
  if (status === ScreenStatus.LOADING) return <LoadingPage style={styles.transparent} testID="loading" />;
  if (status === ScreenStatus.ERROR) return <FullScreenMaintenanceMessage onButtonPress={onRefresh} />;
  // Without an empty message the code goes on to the list, which then shows just its header.
  if (status === ScreenStatus.EMPTY && emptyMessage) return <FullScreenMessage {...emptyMessage} />;

  // The end of the list can be reached repeatedly, so a page is asked for only when none is
  // loading, more remain and a token is known.
  const more = () => {
    if (!isLoading && !isLastPage && nextToken) onMore(nextToken);
  };
  // After a failure, scrolling no longer loads anything and the footer takes over: it repeats the
  // page of the token, or starts afresh if there is none.
  return (
    <>
      <FlatList
        ListFooterComponent={
          <RetryFooter isVisible={didFailToLoad && !isLoading} onPress={nextToken ? more : onRefresh} />
        }
        ListHeaderComponent={header}
        contentContainerStyle={styles.content}
        data={items}
        keyExtractor={keyExtractor}
        onEndReached={didFailToLoad ? undefined : more}
        onEndReachedThreshold={0.75}
        refreshControl={renderRefreshControl(false, onRefresh)}
        renderItem={({ item }) => renderItem(item)}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        testID={testID}
      />
      <IndeterminateProgressBar isVisible={isLoading} />
    </>
  );
};

const styles = StyleSheet.create({
  transparent: { backgroundColor: Color.TRANSPARENT },
  list: { flex: 1, width: '100%' },
  content: { paddingBottom: Spacing.InterSection },
});

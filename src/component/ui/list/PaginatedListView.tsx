/*
 * Fetches the first page when it opens, then draws whatever the store's state amounts to: a
 * loading page, an empty message, an error message or the list itself. The status is worked out
 * anew from the state on each render and nothing is kept here. Data flows one way: the callbacks
 * ask for entries, and the results come back through paginatedListState.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { useOnOpen } from '@/component/ui/hooks/rendering';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import type { FullScreenMessageProps } from '@/component/ui/message/FullScreenMessage';
import { FullScreenMaintenanceMessage, FullScreenMessage } from '@/component/ui/message/FullScreenMessage';
import { Color } from '@/component/ui/theme/colors';
import type { PaginatedListState, PagingRequest } from '@/store/core/paginatedList';
import { FlatList, type FlatListProps } from './FlatList';
import { IndeterminateProgressBar } from './IndeterminateProgressBar';
import { renderRefreshControl } from './renderRefreshControl';
import { ScreenStatus, statusOfList } from './status';

type Props<Entry, Request extends PagingRequest> = {
  paginatedListState: PaginatedListState<Entry, Request>;
  /**
   * Sent on opening; a retry uses the request held in the state instead.
   */
  defaultFetchRequest: Request;
  /** Without a request the list is refreshed from its first page. */
  fetchEntries: (request?: Request) => void;
  fetchMoreEntries: () => void;
  renderEntry: NonNullable<FlatListProps<Entry>['renderItem']>;
  keyExtractor: (entry: Entry, index: number) => string;
  /**
   * Gets the status, so the header can look different above a message than above the entries.
   */
  renderHeader?: (status: ScreenStatus) => ReactElement | null;
  /** Also above the empty and the error message. */
  shouldAlwaysRenderHeader?: boolean;
  shouldNotAllowRefresh?: boolean;
  emptyMessageProps: FullScreenMessageProps;
  /**
   * Spread after the defaults, so it can replace any of them, onEndReached and its guards
   * included. Only a header from renderHeader comes later still.
   */
  flatListProps?: Partial<FlatListProps<Entry>>;
};

/** Shows a paged list of the store in each of its states. */
export const PaginatedListView = <Entry, Request extends PagingRequest>({
  paginatedListState,
  defaultFetchRequest,
  fetchEntries,
  fetchMoreEntries,
  renderEntry,
  keyExtractor,
  renderHeader,
  shouldAlwaysRenderHeader,
  shouldNotAllowRefresh,
  emptyMessageProps,
  flatListProps,
}: Props<Entry, Request>) => {
  const { entries, fetchRequest, isLastResult, isLoadingMore, isRefreshing } = paginatedListState;
  const status = statusOfList(paginatedListState);

  useOnOpen(() => {
    fetchEntries(defaultFetchRequest);
  });

  // Puts the header above a message when the caller wants it there; otherwise the message stands
  // alone. The growing content style lets the message fill the height left under the header.
  const withHeader = (message: ReactElement) =>
    shouldAlwaysRenderHeader && renderHeader ? (
      <ScrollableScreenView
        scrollProps={{ contentContainerStyle: styles.growing }}
        testID="scrollable_screen_view"
      >
        {renderHeader(status)}
        {message}
      </ScrollableScreenView>
    ) : (
      message
    );

  switch (status) {
    case ScreenStatus.LOADING:
      // No header here, even with shouldAlwaysRenderHeader.
      return <LoadingPage style={styles.transparent} testID="loading" />;
    case ScreenStatus.EMPTY:
      return withHeader(<FullScreenMessage {...emptyMessageProps} />);
    case ScreenStatus.ERROR:
      // Repeats the request that the state holds, so a retry asks for the same thing as the failed
      // load.
      return withHeader(<FullScreenMaintenanceMessage onButtonPress={() => fetchEntries(fetchRequest)} />);
    case ScreenStatus.DISPLAY:
      // The next page is asked for once the end is within three quarters of the list's visible
      // height. The progress bar sits below the list and shows only while a further page is
      // loading.
      return (
        <>
          <FlatList
            data={entries}
            keyExtractor={keyExtractor}
            onEndReached={() => {
              // The end can be reported repeatedly, and also before there are entries. These
              // checks keep a page from being asked for twice and stop the requests after the last
              // one.
              if (entries && !isLoadingMore && !isLastResult) fetchMoreEntries();
            }}
            onEndReachedThreshold={0.75}
            refreshControl={renderRefreshControl(isRefreshing, () => fetchEntries(), !shouldNotAllowRefresh)}
            renderItem={renderEntry}
            showsVerticalScrollIndicator={false}
            style={styles.list}
            testID="entries_list"
            windowSize={40}
            {...flatListProps}
            {...(renderHeader && { ListHeaderComponent: renderHeader(status) })}
          />
          <IndeterminateProgressBar isVisible={isLoadingMore} />
        </>
      );
  }
};

const styles = StyleSheet.create({
  growing: { flexGrow: 1 },
  transparent: { backgroundColor: Color.TRANSPARENT },
  list: { flex: 1, width: '100%' },
});

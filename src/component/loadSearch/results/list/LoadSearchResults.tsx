/*
 * Shows the outcome of a load search: an error, a loading page, a message that nothing was found,
 * or a windowed list of loads. The sections are flattened into rows, and renderRow turns each row
 * into a card, a header or a retry button. A press goes through a throttle to the details, and a
 * scroll feeds the sticky footer and the record of visible loads. That record also serves the
 * button for unseen new loads and decides whether to scroll when the user comes to another load
 * than the one opened. Searching itself is left to the callbacks.
 */
import { type ReactNode, useCallback, useMemo, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import { useDidUpdate, useLatest, usePrevious } from '@/component/ui/hooks/rendering';
import { useDispatch } from '@/component/ui/hooks/store';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { IndeterminateProgressBar } from '@/component/ui/list/IndeterminateProgressBar';
import { renderRefreshControl } from '@/component/ui/list/renderRefreshControl';
import { type ScrollHandler, WindowedList } from '@/component/ui/list/WindowedList';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import type { ApiError } from '@/network/http/types';
import type { PersistentSearch } from '@/store/loadSearch/core/types';
import { displayToast } from '@/store/toast/actions';
import type { Load } from '@/util/domain/load';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { throttledOnPress } from '@/util/misc/values';
import { IntermediarySectionHeader, NextPageError } from './furniture';
import { type ListRow, listRowsFrom, RowKind } from './listRows';
import { LoadSearchResultsListItem } from './LoadSearchResultsListItem';
import { LoadSearchErrorMessage, LoadSearchNoResultsErrorMessage } from './messages';
import { useVisibleLoads } from './newLoads';
import { getLoad, loadIDFrom, type LoadSection, type LoadsInfo, type SimilarLoadsInfo } from './sections';
import { LoadSearchStatus } from './status';
import { StickyFooter } from './StickyFooter';
import { UnseenNewLoads } from './UnseenNewLoads';
import { useDisplayLoadDetails } from './useDisplayLoadDetails';
import { type LoadListScroll, ScrollToTopPosition } from './useScroll';
import { useScrollToSimilarLoads } from './useScrollToSimilarLoads';

/** In heights of the list: how near its end the next page is asked for. */
export const END_REACHED_THRESHOLD = 0.75;
/**
 * Presses within this time after an accepted one are dropped, so a double tap opens one load.
 */
const PRESS_PAUSE_MS = 2000;
const FOOTER_OFFSET = 150;

export type LoadSearchResultsProps = {
  /**
   * Both the rows and the lookup of a pressed load come from here, so the sections have to match
   * loadsInfo and similarLoadsInfo.
   */
  sections: readonly LoadSection[];
  loadsInfo: LoadsInfo;
  similarLoadsInfo: SimilarLoadsInfo;
  newLoadIds: readonly string[];
  /** A search or a refresh is under way, an automatic one too. */
  isLoading: boolean;
  loadSearchStatus: LoadSearchStatus;
  /** The loads shown stay, and the user may ask for the next ones again. */
  didNextPageFail?: boolean;
  fetchingError?: ApiError;
  totalLoadsCount: number;
  /**
   * Sent again as it stands when the user retries after an error.
   */
  searchRequest: LoadSearchRequest;
  selectedSearch?: PersistentSearch;
  shouldShowSimilarLoads: boolean;
  /**
   * Without it no way to switch similar loads on or off is offered.
   */
  showSimilarLoads?: (show: boolean) => void;
  shouldHideSimilarButtons: boolean;
  isBackhauls: boolean;
  /** Without a request the shown list is searched again. */
  searchLoads: (request?: LoadSearchRequest) => void;
  nextSearchLoads: () => void;
  /**
   * The receiver has to call didLoad once the details show; until then no other load can be
   * opened.
   */
  onLoadPress: (load: Load, didLoad: () => void) => void;
  removeLoad: (loadID: string) => void;
  /** The load that the details showed last; the user may have gone on from the one he opened. */
  previousSelectedLoadID?: string;
  scroll: LoadListScroll;
  onScroll?: ScrollHandler;
  hasStickyFooter?: boolean;
  /** A load that is gone stays open to the user. */
  shouldIgnoreLoadAvailability?: boolean;
  testID?: string;
  /** Scrolls with the loads. */
  HeaderComponent?: ReactNode;
  /** In place of the message that nothing was found. */
  ErrorComponent?: ReactNode;
  onEditSearchPress?: () => void;
  /** Stays above whatever is shown. */
  children?: ReactNode;
};

export const LoadSearchResults = ({
  sections,
  loadsInfo,
  similarLoadsInfo,
  newLoadIds,
  isLoading,
  loadSearchStatus,
  didNextPageFail = false,
  fetchingError,
  totalLoadsCount,
  searchRequest,
  selectedSearch,
  shouldShowSimilarLoads,
  showSimilarLoads,
  shouldHideSimilarButtons,
  isBackhauls,
  searchLoads,
  nextSearchLoads,
  onLoadPress,
  removeLoad,
  previousSelectedLoadID = '',
  scroll,
  onScroll,
  hasStickyFooter = false,
  shouldIgnoreLoadAvailability = false,
  testID = 'load_list',
  HeaderComponent,
  ErrorComponent,
  onEditSearchPress,
  children,
}: LoadSearchResultsProps) => {
  const dispatch = useDispatch();
  const { loads } = loadsInfo;
  const isSearching = loadSearchStatus === LoadSearchStatus.LOADING;
  const isRefreshing = loadSearchStatus === LoadSearchStatus.REFRESHING;
  // Still true in the render right after a refresh has ended, which is when the fresh loads come
  // in.
  const wasRefreshing = usePrevious(isRefreshing);

  const isBusy = isSearching || isRefreshing;
  // Runs when isBusy changes and speaks up only when work has ended in an error while loads are
  // still on screen. A failed next page is left out because it has its own row in the list, and
  // with no loads a toast would only double the message.
  useDidUpdate(() => {
    if (isBusy || !fetchingError || didNextPageFail || loads.length === 0) return;
    dispatch(displayToast(t(T.loadSearch.errorFetchingResults.title), Date.now()));
  }, [isBusy]);

  const visibleLoads = useVisibleLoads();
  useScrollToSimilarLoads(scroll, similarLoadsInfo.loads, shouldShowSimilarLoads, isLoading);

  // Suppose load3 was opened and the details ended at load9: the list scrolls to load9, but only
  // if it is out of view. With no previous load, or the same one, the list stays where it is.
  const displayDetails = useDisplayLoadDetails(onLoadPress, openedLoadID => {
    const hasMovedOn = previousSelectedLoadID && previousSelectedLoadID !== openedLoadID;
    if (hasMovedOn && !visibleLoads.getIDs().includes(previousSelectedLoadID)) {
      scroll.scrollToLoad(previousSelectedLoadID);
    }
  });
  const press = useMemo(
    () =>
      throttledOnPress((loadID: string) => {
        // Looked up at the time of the press; an ID that is no longer in the sections is ignored.
        const load = getLoad(sections, loadID);
        if (load) displayDetails(load);
      }, PRESS_PAUSE_MS),
    [sections, displayDetails],
  );
  // The rows keep their handlers, or all of them would be drawn again with each change of one.
  const pressLoad = useLatest(press);
  const deleteLoad = useLatest(removeLoad);
  const retryNextPage = useLatest(nextSearchLoads);
  const editSearch = useLatest(() => onEditSearchPress?.());
  // Asks for the opposite of what is shown now, so one handler serves both to show and to hide.
  const toggleSimilarLoads = useLatest(() => showSimilarLoads?.(!shouldShowSimilarLoads));
  // Undefined when the caller gave no handler, which tells the header and the empty message that
  // there is nothing to toggle.
  const similarLoadsToggle = showSimilarLoads && toggleSimilarLoads;

  const rows = useMemo(
    () => listRowsFrom(sections, { didNextPageFail, shouldHideSimilarButtons }),
    [sections, didNextPageFail, shouldHideSimilarButtons],
  );
  // An empty list alone does not prove that there are none: they may still be on their way, so the
  // last result must have come in too.
  const hasNoSimilarLoadsForBackhaul =
    isBackhauls && similarLoadsInfo.isLastResult && similarLoadsInfo.loads.length === 0;
  // Taken out so that renderRow depends on this one function and not on the whole scroll object.
  const { setCurrentLoadAnimationCallback } = scroll;
  // A new identity makes the list render its rows again, so every value used inside has to be in
  // the dependencies and should change rarely. Cards are memoized as well: a change in
  // similarLoadsInfo reaches the header, while a card with equal props is left alone.
  const renderRow = useCallback(
    (row: ListRow) => {
      switch (row.kind) {
        case RowKind.SimilarLoadsButton:
          return (
            <IntermediarySectionHeader
              isBackhauls={isBackhauls}
              onEditSearchPress={editSearch}
              onToggleSimilarLoadsPress={similarLoadsToggle}
              shouldHideSimilarButtons={shouldHideSimilarButtons}
              similarLoadsInfo={similarLoadsInfo}
              shouldShowSimilarLoads={shouldShowSimilarLoads}
            />
          );
        case RowKind.NextPageError:
          return <NextPageError onRetry={retryNextPage} />;
        // The test for an empty string keeps the default previousSelectedLoadID from marking a row
        // as last shown.
        case RowKind.Load:
          return (
            <LoadSearchResultsListItem
              hasNoSimilarLoadsForBackhaul={hasNoSimilarLoadsForBackhaul}
              isLastShown={previousSelectedLoadID !== '' && loadIDFrom(row.item) === previousSelectedLoadID}
              item={row.item}
              onDeletePress={deleteLoad}
              onPress={pressLoad}
              setAnimationCallback={setCurrentLoadAnimationCallback}
              shouldIgnoreLoadAvailability={shouldIgnoreLoadAvailability}
            />
          );
      }
    },
    [
      isBackhauls,
      editSearch,
      similarLoadsToggle,
      shouldHideSimilarButtons,
      similarLoadsInfo,
      shouldShowSimilarLoads,
      retryNextPage,
      hasNoSimilarLoadsForBackhaul,
      previousSelectedLoadID,
      deleteLoad,
      pressLoad,
      setCurrentLoadAnimationCallback,
      shouldIgnoreLoadAvailability,
    ],
  );

  // Similar loads count only while they are shown: with the exact loads complete and similar ones
  // hidden, nothing is left to fetch.
  const isEverythingShown =
    loadsInfo.isLastResult && (!shouldShowSimilarLoads || similarLoadsInfo.isLastResult);
  // After a failed page scrolling must not ask again by itself, or it would repeat the failing
  // request; the retry row calls nextSearchLoads directly.
  const canAskForMore = !isSearching && !didNextPageFail && !isEverythingShown;

  const [isFooterShown, setFooterShown] = useState(false);
  // The footer appears above an offset of 150, so at 150 it is still hidden and at 151 it shows.
  // The caller's handler gets the same event afterwards.
  const takeScroll: ScrollHandler = event => {
    setFooterShown(event.nativeEvent.contentOffset.y > FOOTER_OFFSET);
    onScroll?.(event);
  };
  const scrollToStart = useCallback(() => scroll.scrollToTop(ScrollToTopPosition.Header), [scroll]);
  // A search under way is not started twice. The list goes back to the header before the search
  // begins, so that the fresh loads are seen from their start.
  const refresh = () => {
    if (isSearching) return;
    scroll.scrollToTop(ScrollToTopPosition.Header, false);
    searchLoads();
  };

  // The order of the cases matters. An error comes first and replaces even loads that were found.
  // The two cases for an empty result apply only while similar loads are hidden, since those are
  // shown in the list itself, along with the header that can hide them.
  const renderLoads = () => {
    if (loadSearchStatus === LoadSearchStatus.ERROR) {
      return <LoadSearchErrorMessage onButtonPress={() => searchLoads(searchRequest)} />;
    }
    // A refresh does not count as searching here, so it never brings up the full loading page.
    if (totalLoadsCount === 0 && isSearching && !shouldShowSimilarLoads) {
      return <LoadingPage backgroundColor={ColorGroup.TRANSPARENT} testID="loading_loads" />;
    }
    // ErrorComponent takes the place of the header as well; the default message keeps the header
    // above it.
    if (loads.length === 0 && !shouldShowSimilarLoads) {
      return (
        ErrorComponent ?? (
          <>
            {HeaderComponent}
            <LoadSearchNoResultsErrorMessage
              onButtonPress={shouldHideSimilarButtons ? undefined : similarLoadsToggle}
            />
          </>
        )
      );
    }
    // The list holds its place when rows change, except during a refresh and in the render after
    // it, where the user should stay at the top. Leaving out onEndReached is what stops the
    // paging. The progress bar lies over the list and lets touches through, so it neither moves
    // rows nor blocks them.
    return (
      <>
        <WindowedList
          endReachedThreshold={END_REACHED_THRESHOLD}
          header={HeaderComponent}
          keepsPlace={!isRefreshing && !wasRefreshing}
          onEndReached={canAskForMore ? nextSearchLoads : undefined}
          onScroll={takeScroll}
          onScrollEnd={scroll.onScrollEnd}
          onVisibleRowsChange={visibleLoads.onVisibleRowsChange}
          ref={scroll.loadListRef}
          // The browser's refresh button must not come and go above the list.
          refreshControl={renderRefreshControl(isRefreshing, refresh, Platform.OS === 'web' || !isSearching)}
          renderRow={renderRow}
          rows={rows}
          testID={testID}
        />
        {hasStickyFooter && isFooterShown && (
          <StickyFooter onTopPress={scrollToStart} request={searchRequest} search={selectedSearch} />
        )}
        <View pointerEvents="none" style={styles.progress}>
          <IndeterminateProgressBar isVisible={isSearching} />
        </View>
      </>
    );
  };

  // The children and the button for new loads stand outside renderLoads, so they stay when the
  // list gives way to a message. The button comes after the list and is therefore drawn over it.
  return (
    <ColoredView backgroundColor={ColorGroup.BACKGROUND} style={styles.filling}>
      {children}
      <View style={styles.filling}>
        {renderLoads()}
        {newLoadIds.length > 0 && (
          <UnseenNewLoads
            isLoading={isLoading}
            loads={loads}
            newLoadIds={newLoadIds}
            onPress={scroll.scrollToNewLoad}
            visibleLoads={visibleLoads}
          />
        )}
      </View>
    </ColoredView>
  );
};

const styles = StyleSheet.create({
  filling: { flex: 1 },
  progress: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});

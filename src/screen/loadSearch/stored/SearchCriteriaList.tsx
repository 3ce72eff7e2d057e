/*
 * Lists saved or recent searches, with paging, pull to refresh, and messages for an empty or
 * failed list. The parent supplies the searches and the functions that fetch them, and hears of
 * the chosen one; the only state kept here is whether the user pulled to refresh. Rows are drawn
 * from ids, and each row looks up its own alert count in the store.
 */
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NextPageError } from '@/component/loadSearch/results/list/furniture';
import { LoadSearchErrorMessage } from '@/component/loadSearch/results/list/messages';
import { PersistentSearchInfoCard } from '@/component/loadSearch/results/searchinfo/PersistentSearchInfoCard';
import { ColoredSurface } from '@/component/ui/container/containers';
import { useDidUpdate, useLatest } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { NoLoadsIcon } from '@/component/ui/icon/illustration/emptyStates';
import { FlatList } from '@/component/ui/list/FlatList';
import { IndeterminateProgressBar } from '@/component/ui/list/IndeterminateProgressBar';
import { renderRefreshControl } from '@/component/ui/list/renderRefreshControl';
import { FullScreenMessage } from '@/component/ui/message/FullScreenMessage';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { NormalizedPersistentSearches, PersistentSearch } from '@/store/loadSearch/core/types';
import { displayToast } from '@/store/toast/actions';
import { keySortByToLoadSearchSort } from '@/util/search/sortOptions';
import { AlertIcon, SavedIcon } from './marks';

export enum SearchListTypes {
  SAVED = 0,
  RECENT = 1,
}

type RowProps = { item: PersistentSearch; onPress: (item: PersistentSearch) => void };

/**
 * The memo helps only while item and onPress keep their identity, which is why the list passes
 * select itself and the arrow that binds the item is made in here.
 */
const SearchRow = memo(({ item, onPress }: RowProps) => {
  // Undefined when the search has no alert entry; the bell is then drawn without a number.
  const newLoads = useSelector(({ loadSearch }) => loadSearch.loadSearchAlerts.entities[item.id]?.count);
  const hasAlerts = useSelector(({ settings }) => settings.alertSettings?.isSearchAlertsActive);
  // The marks lie over the corner of the card and ignore touches, so a tap on them still reaches
  // the card.
  return (
    <ColoredSurface backgroundColor={ColorGroup.BLACK_WHITE} style={styles.card}>
      <PersistentSearchInfoCard item={item} onPress={() => onPress(item)} />
      <View pointerEvents="none" style={styles.marks}>
        <SavedIcon isSearchSaved={item.isSaved} />
        {hasAlerts && <AlertIcon count={newLoads} isAlertSet={item.isAlert} />}
      </View>
    </ColoredSurface>
  );
});

type Props = {
  searchType: SearchListTypes;
  /** Its tab is the selected one. */
  isActive: boolean;
  /**
   * The ids in ui give the order of the rows, and entities holds the searches by id.
   */
  searches: NormalizedPersistentSearches;
  getSearches: () => void;
  getMoreSearches: () => void;
  onSearchSelected: (search: PersistentSearch) => void;
};

export const SearchCriteriaList = ({
  searchType,
  isActive,
  searches: { entities, ui, isLoading, isLastResult, lastFetch },
  getSearches,
  getMoreSearches,
  onSearchSelected,
}: Props) => {
  const dispatch = useDispatch();
  const sortBy = useSelector(({ loadSearch }) => loadSearch.sortBy);
  // A failure counts only once loading has ended, so the error disappears while a new attempt
  // runs.
  const hasFailed = !isLoading && lastFetch === 'failed';
  const [isRefreshing, setIsRefreshing] = useState(false);

  // Fetches when the tab becomes the selected one; the change to inactive fetches nothing.
  useDidUpdate(() => {
    if (isActive) getSearches();
  }, [isActive]);
  // Ends a pull to refresh when loading is over. The flag is reset before the toast, so the next
  // run returns early and a failed refresh is reported once. Failures outside a refresh show no
  // toast.
  useEffect(() => {
    if (isLoading || !isRefreshing) return;
    setIsRefreshing(false);
    if (hasFailed) dispatch(displayToast(t(T.loadSearch.errorFetchingResults.title), Date.now()));
  }, [dispatch, hasFailed, isLoading, isRefreshing]);

  /** The results keep the order that the user reads them in, whatever the search was stored with. */
  const select = useLatest((stored: PersistentSearch) => {
    // Copies are changed instead of the stored search, because that object belongs to the store.
    const { search } = stored;
    const metadata = { ...search.metadata, sortBy: keySortByToLoadSearchSort(sortBy) };
    onSearchSelected({ ...stored, search: { ...search, metadata } });
  });

  // The error takes the whole screen only when there is nothing to show. With rows present they
  // stay, and the footer offers the retry.
  if (hasFailed && ui.length === 0) return <LoadSearchErrorMessage onButtonPress={getSearches} />;
  // Requiring lastFetch keeps the empty message away before the first fetch has finished. A failed
  // fetch has already returned above.
  if (!isLoading && lastFetch && ui.length === 0) {
    const { recent, saved } = T.general;
    const type = t(searchType === SearchListTypes.RECENT ? recent : saved).toLowerCase();
    return (
      <FullScreenMessage
        image={<NoLoadsIcon />}
        subtitle={t(T.loadSearch.noSearches.subTitle, { type })}
        title={t(T.loadSearch.noSearches.title, { type })}
      />
    );
  }
  // The effect above drops the spinner as soon as it sees isLoading false, so getSearches has to
  // report loading within the same update for the spinner to stay.
  const refresh = () => {
    setIsRefreshing(true);
    getSearches();
  };
  // The ids can stay the same while a search behind them changes, so entities goes in as extraData
  // to make the list draw its rows again.
  return (
    <View style={styles.screen}>
      <FlatList
        data={ui}
        extraData={entities}
        keyExtractor={id => `${id}_${searchType}`}
        ListFooterComponent={hasFailed && !isLastResult ? <NextPageError onRetry={getMoreSearches} /> : null}
        onEndReached={() => {
          // After a failure, reaching the end fetches nothing more. Only the retry in the footer
          // asks for the next page, which avoids repeating a failing call with every scroll.
          if (!isLoading && !isLastResult && !hasFailed) getMoreSearches();
        }}
        onEndReachedThreshold={0.75}
        refreshControl={renderRefreshControl(isRefreshing, refresh, isActive)}
        renderItem={({ item: id }) => {
          // An id without its search draws nothing instead of breaking the list.
          const item = entities[id];
          return item ? <SearchRow item={item} onPress={select} /> : null;
        }}
        windowSize={50}
      />
      {isLoading && (
        <View style={styles.progress} testID="loading_bar">
          <IndeterminateProgressBar isVisible />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  card: { width: '100%', marginBottom: Spacing.InterElementVertical, elevation: 4 },
  marks: {
    position: 'absolute',
    top: Spacing.InterElementVertical,
    right: Spacing.ScreenSide,
    flexDirection: 'row',
    gap: Spacing.InterElementHorizontalSmall,
  },
  progress: { position: 'absolute', bottom: 0, width: '100%' },
});

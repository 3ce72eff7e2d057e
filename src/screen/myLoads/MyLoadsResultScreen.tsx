/*
 * Shows one of the user's lists of loads, picked by the filter in the route, and lets him open or
 * unhide a load or clear the list. The outer component reads the filter and the inner one does the
 * work. The inner one makes one request object per mount, and compares it by identity with the
 * store's openedWith to tell its own list from one opened otherwise. Reading and clearing go
 * through store actions, and the same request is given back to the store on leaving.
 */
import { useCallback, useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { LOAD_ID_PARAM } from '@/component/loadDetails/params';
import { CARD_GAP } from '@/component/loadSearch/results/card/look';
import { MY_LOADS_FILTER } from '@/component/myLoads/params';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useSelector } from '@/component/ui/hooks/store';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { PaginatedListView } from '@/component/ui/list/PaginatedListView';
import { useHeaderAction } from '@/component/ui/navigation/useHeaderAction';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { ElementSize } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { AppAction, RootState } from '@/store/core/types';
import { dismissDialog } from '@/store/dialog/actions';
import { loadDetailsActions } from '@/store/loadDetails/shownLoad';
import {
  clearMyLoads,
  fetchMoreMyLoads,
  fetchMyLoads,
  unhideMyLoad,
  unhideMyLoads,
  unsaveMyLoads,
} from '@/store/myLoads/actions';
import {
  showClearHiddenMyLoadsDialog,
  showClearSavedMyLoadsDialog,
  showUnhideLoadDialog,
} from '@/store/myLoads/dialogs';
import {
  Filter,
  headerNameFromFilter,
  myLoadsRequestFromFilter,
  totalCountForFilter,
} from '@/store/myLoads/filters';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { emptyMessageOf } from './emptyMessages';
import { MyLoadsResultItem } from './MyLoadsResultItem';

const ROW_HEIGHT = ElementSize.LoadSearchCardHeight + CARD_GAP;

/**
 * Gives the list each row's position without measuring it, which holds only while every row is
 * exactly ROW_HEIGHT tall. The row at index 3 starts at 3 * ROW_HEIGHT.
 */
const rowPlace = (_: unknown, index: number) => ({ length: ROW_HEIGHT, offset: index * ROW_HEIGHT, index });

/** One of the user's own lists of loads. */
export const MyLoadsResultScreen = () => {
  const { [MY_LOADS_FILTER]: filter = Filter.Viewed } = useRouteParams<NavigationRoutes.MyLoadsResult>();
  // Another list begins anew.
  return <MyLoadsResult filter={filter} key={filter} />;
};

const MyLoadsResult = ({ filter }: { filter: Filter }) => {
  const navigation = useNavigation();
  const { dispatch, getState } = useStore<RootState, AppAction>();
  const list = useSelector(state => state.myLoads);
  // Made in a lazy initialiser, so it stays the same object for the whole mount. A new object on
  // each render would make isOwn false and run the clean-up below again and again.
  const [request] = useState(() => myLoadsRequestFromFilter(filter));
  const { cleared, listTotal } = list;
  const isOwn = list.openedWith === request;
  const isClearing = cleared?.isRunning === true && cleared.id === filter;
  const total = totalCountForFilter(filter, list.totalCount);

  // Both dependencies keep their identity, so the clean-up runs on unmount, and the request tells
  // the store which opening has ended.
  useEffect(() => () => void dispatch(clearMyLoads(request)), [dispatch, request]);

  // Rows that have left the list by themselves are no reason to read it again.
  useDidUpdate(() => {
    // If the total goes from 12 to 11 and listTotal is 11 as well, nothing is fetched; if the
    // total becomes 13 while listTotal is 12, the list is read again.
    if (isOwn && list.entries && total !== undefined && total !== listTotal) dispatch(fetchMyLoads());
  }, [total]);

  const dismiss = () => dispatch(dismissDialog());
  const clear = () => {
    if (filter === Filter.Saved) {
      const onClear = () => {
        dismiss();
        dispatch(unsaveMyLoads());
      };
      dispatch(showClearSavedMyLoadsDialog({ onCancel: dismiss, onClear }));
    } else {
      const onClick = () => {
        dismiss();
        dispatch(unhideMyLoads());
      };
      dispatch(showClearHiddenMyLoadsDialog(onClick));
    }
  };
  // A total of 0 is a known total and leaves the button out. Only when the total is unknown does
  // listTotal decide, and then only if the list in the store belongs to this request.
  const canBeCleared =
    (filter === Filter.Saved || filter === Filter.Hidden) &&
    !isClearing &&
    Boolean(total ?? (isOwn ? listTotal : undefined));
  useHeaderAction(
    canBeCleared ? { title: t(T.general.clear), testID: 'clear_button', onPress: clear } : undefined,
    headerNameFromFilter(filter),
  );

  const select = useCallback(
    (loadID: string) => {
      // Reads the entries at the moment of the press instead of depending on them, so that select
      // keeps its identity when the list changes and the memoised rows need not render again. A
      // load no longer among the entries is ignored.
      const load = getState().myLoads.entries?.find(({ id }) => id === loadID);
      if (!load) return;
      if (filter === Filter.Hidden) {
        const onClick = () => {
          dispatch(dismissDialog());
          dispatch(unhideMyLoad(loadID));
        };
        dispatch(showUnhideLoadDialog(onClick));
        return;
      }
      // The whole load goes to the store before the push, as the route carries only its ID.
      dispatch(loadDetailsActions.willShowLoadDetails(load));
      navigatePush(navigation, NavigationRoutes.MyLoadsLoadDetails, { [LOAD_ID_PARAM]: loadID });
    },
    [dispatch, filter, getState, navigation],
  );

  // While the store's list belongs to another request, or this one is being cleared, the list is
  // shown as loading, so its entries don't pass for settled content of this filter.
  return (
    <ScreenView testID="my_loads_result">
      <PaginatedListView
        defaultFetchRequest={request}
        emptyMessageProps={emptyMessageOf(filter)}
        fetchEntries={again => dispatch(fetchMyLoads(again && request))}
        fetchMoreEntries={() => dispatch(fetchMoreMyLoads())}
        flatListProps={{ getItemLayout: rowPlace }}
        keyExtractor={({ id }) => id}
        paginatedListState={isOwn && !isClearing ? list : { ...list, isLoading: true, isRefreshing: false }}
        renderEntry={({ item }) => <MyLoadsResultItem load={item} onSelect={select} />}
      />
    </ScreenView>
  );
};

/*
 * Keeps track of which load a details screen shows and drives the requests for it. The id lives
 * twice: `loadID` is state and causes drawing, while the ref `wanted` changes at once and is what
 * retry and clean-up go by. Opening and swiping both set the two and then fetch everything in
 * `needsOf`. After that, a return of focus, a new count of unread talks and the auto refresh renew
 * parts of it, and a load that turns out to be hidden closes the screen.
 */
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { LoadSearchDetailsType } from '@/component/loadDetails/types';
import { useDidUpdate, useLatest } from '@/component/ui/hooks/rendering';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useSelector } from '@/component/ui/hooks/store';
import { useAutoRefresh } from '@/component/ui/hooks/useAutoRefresh';
import { useKeepAsking, useTryAgain } from '@/component/ui/hooks/useNeeds';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { isMissing } from '@/store/core/missing';
import type { AppAction, RootState } from '@/store/core/types';
import {
  fetchCreditRatings,
  fetchRateCheck,
  fetchRouteInfo,
  setLoadInfoType,
} from '@/store/loadDetails/actions';
import { fetchRouteMap } from '@/store/loadDetails/routeMap';
import { LoadDetailsStatus } from '@/store/loadDetails/types';
import { countUnreadConversations } from '@/store/messages/selectors';
import { displayToast } from '@/store/toast/actions';
import { fetchLoadInfoMessages } from '@/store/truckAlerts/actions';
import type { Load } from '@/util/domain/load';
import { isLoadHidden } from '@/util/load/status';
import { navigatePop } from '@/wiring/navigateUtil';
import { type DetailsSlice, useOwnDetails } from './useOwnDetails';

/**
 * Looks through all three details slices, so a load also counts as loading when another kind of
 * details screen has asked for it.
 */
export const useIsLoadDetailsLoading = (loadID: string): boolean =>
  useSelector(({ loadDetails, loadDetailsBackhauls, loadDetailsCompanySearch }) =>
    [loadDetails, loadDetailsBackhauls, loadDetailsCompanySearch].some(({ loadingIDs }) =>
      loadingIDs.includes(loadID),
    ),
  );

/**
 * The load that a details screen shows: `openedID` at first, later the one swiped to. Fetches all that its page needs,
 * keeps it fresh, and brings it back when the screen comes out from under another one.
 */
export const useLoadInView = (details: DetailsSlice, screenType: LoadSearchDetailsType, openedID: string) => {
  // `getState` reads the store at the moment an effect or a refresh runs, without drawing the
  // screen again on each change.
  const { dispatch, getState } = useStore<RootState, AppAction>();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [loadID, setLoadID] = useState(openedID);
  const isLoading = useIsLoadDetailsLoading(loadID);
  /** Ahead of `loadID` while the screen has not been drawn with it. */
  const wanted = useRef(openedID);
  const own = useOwnDetails(details, loadID, wanted);
  const load = own?.currentLoad;
  const { actions } = details;

  const needsOf = (id: string) => [
    actions.fetchLoadDetails(id),
    fetchLoadInfoMessages(id),
    fetchCreditRatings(id),
    fetchRouteInfo(id),
    fetchRateCheck(id),
    fetchRouteMap(id, own?.archivingFlowID),
  ];
  useKeepAsking(() => needsOf(wanted.current));
  const fetchAll = useLatest((id: string) => needsOf(id).forEach(dispatch));

  const status = own?.responseState.status;
  // Unavailable is not a failure here: the service has answered, so no retry is offered for it.
  const hasFailed = status === LoadDetailsStatus.Error || status === LoadDetailsStatus.PermissionDenied;
  const tryAgain = useTryAgain(
    hasFailed ? () => dispatch(actions.fetchLoadDetails(wanted.current)) : undefined,
  );

  // `wanted` moves first, because the dispatch and the requests run before the screen is drawn
  // with the new id. Whatever reads the ref in between already gets the load swiped to.
  const showLoad = useLatest((next: Load) => {
    wanted.current = next.id;
    dispatch(actions.willShowLoadDetails(next, undefined, false));
    setLoadID(next.id);
    fetchAll(next.id);
  });

  // Clears the load last wanted, which need not be the opened one: opened with 1 and swiped to 2,
  // it clears 2.
  const leave = useLatest(() => dispatch(actions.clearCurrentLoad(wanted.current)));
  // When `openedID` changes, React runs the old clean-up before this body. `leave` therefore still
  // finds the former id in `wanted`, and only then is the ref set anew.
  useEffect(() => {
    dispatch(setLoadInfoType(screenType === LoadSearchDetailsType.Backhaul));
    wanted.current = openedID;
    setLoadID(openedID);
    fetchAll(openedID);
    return () => void leave();
  }, [dispatch, fetchAll, leave, openedID, screenType]);

  useDidUpdate(() => {
    if (!isFocused) return;
    dispatch(setLoadInfoType(screenType === LoadSearchDetailsType.Backhaul));
    // If the load is gone from the slice and not on its way, everything is fetched again.
    // Otherwise only the map is, and only when it belongs to another load.
    if (!load && !isLoading) fetchAll(loadID);
    // There is one place for a map, and a load above this one may have taken it.
    else if (getState().loadDetailsMap.loadID !== loadID)
      dispatch(fetchRouteMap(loadID, own?.archivingFlowID));
  }, [isFocused]);

  // A talk that was begun or read elsewhere shows on the load's message button.
  const unreadCount = useSelector(countUnreadConversations);
  useDidUpdate(() => {
    if (isFocused && load && !isLoading) dispatch(actions.refreshLoadDetails(loadID));
  }, [isFocused, unreadCount]);

  // After a failure only the needs that the store still lacks are asked for again. Otherwise the
  // details alone are refreshed.
  useAutoRefresh(() => {
    if (!hasFailed) dispatch(actions.refreshLoadDetails(loadID));
    else
      needsOf(loadID)
        .filter(need => isMissing(getState(), need))
        .forEach(dispatch);
  }, !isLoading);

  const isHidden = isLoadHidden(load);
  // Focus is a dependency, so a load hidden from a screen above is left once this one is in front
  // again. Popping earlier could close the wrong screen.
  useEffect(() => {
    if (!isHidden || !isFocused) return;
    dispatch(displayToast(t(T.common.load.Load_hidden), Date.now()));
    navigatePop(navigation);
  }, [dispatch, isFocused, isHidden, navigation]);

  return { loadID, details: own, load, isLoading, showLoad, tryAgain };
};

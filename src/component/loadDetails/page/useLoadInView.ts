import { useEffect, useMemo, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import {
  fetchCreditRatings,
  fetchRateCheck,
  fetchRouteInfo,
  setLoadInfoType,
} from '@/store/loadDetails/actions';
import { fetchRouteMap } from '@/store/loadDetails/routeMap';
import type { loadDetailsSlice } from '@/store/loadDetails/shownLoad';
import type { LoadDetailsState } from '@/store/loadDetails/types';
import { displayToast } from '@/store/toast/actions';
import { fetchLoadInfoMessages } from '@/store/truckAlerts/actions';
import { T, t } from '@/i18n/t';
import type { AppAction, RootState } from '@/store/core/types';
import type { Load } from '@/util/domain/load';
import { isLoadHidden } from '@/util/load/status';
import { navigatePop } from '@/wiring/navigateUtil';
import type { FoundLoads } from '@/component/loadDetails/foundLoads';
import { LoadSearchDetailsType } from '@/component/loadDetails/types';
import { useDidUpdate, useLatest } from '@/component/ui/hooks/rendering';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useAutoRefresh } from '@/component/ui/hooks/useAutoRefresh';
import { useNavigation } from '@/component/ui/navigation/useNavigation';

type Details = FoundLoads['details'] | typeof loadDetailsSlice;

/** While another screen shows its own load at the same place, this one keeps what it had. */
const createOwnDetails = (key: Details['key'], loadID: string) => {
  let own: LoadDetailsState | undefined;
  return (state: RootState) => {
    const current = state[key];
    if (current.shownID === loadID) own = current;
    return own;
  };
};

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
export const useLoadInView = (details: Details, screenType: LoadSearchDetailsType, openedID: string) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [loadID, setLoadID] = useState(openedID);
  const own = useSelector(useMemo(() => createOwnDetails(details.key, loadID), [details.key, loadID]));
  const isTaken = useSelector(state => state[details.key].shownID !== loadID);
  const isLoading = useIsLoadDetailsLoading(loadID);
  const load = own?.currentLoad;
  const { actions } = details;
  /** Ahead of `loadID` while the screen has not been drawn with it. */
  const wanted = useRef(openedID);
  const { getState } = useStore<RootState, AppAction>();

  const fetchAll = useLatest((id: string) => {
    dispatch(actions.fetchLoadDetails(id));
    dispatch(fetchLoadInfoMessages(id));
    dispatch(fetchCreditRatings(id));
    dispatch(fetchRouteInfo(id));
    dispatch(fetchRateCheck(id));
    dispatch(fetchRouteMap(id, own?.archivingFlowID));
  });

  /** Shows another load, or without one asks for this one again. */
  const updateCurrentLoad = useLatest((next?: Load) => {
    if (next) {
      wanted.current = next.id;
      dispatch(actions.willShowLoadDetails(next, undefined, false));
      setLoadID(next.id);
    }
    fetchAll(wanted.current);
  });

  const leave = useLatest(() => dispatch(actions.clearCurrentLoad(wanted.current)));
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
    dispatch(fetchRouteMap(loadID, own?.archivingFlowID));
  }, [isFocused]);
  useDidUpdate(() => {
    if (!isFocused || getState()[details.key].shownID === wanted.current) return;
    if (load) {
      dispatch(actions.willShowLoadDetails(load, own?.archivingFlowID));
      dispatch(actions.refreshLoadDetails(load.id));
    } else {
      fetchAll(loadID);
    }
  }, [isFocused, isTaken]);

  useAutoRefresh(() => dispatch(actions.refreshLoadDetails(loadID)), !isLoading);

  const isHidden = isLoadHidden(load);
  useEffect(() => {
    if (!isHidden || !isFocused) return;
    dispatch(displayToast(t(T.common.load.Load_hidden), Date.now()));
    navigatePop(navigation);
  }, [dispatch, isFocused, isHidden, navigation]);

  return { loadID, details: own, load, isLoading, updateCurrentLoad };
};

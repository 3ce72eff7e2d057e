/*
 * Shows one load out of a result list and lets the user swipe to its neighbours. The route picks
 * an entry of `foundLoads`, and that entry supplies the list, the details slice and the search the
 * screen works with. `useLoadInView` owns the id in view, `useFoundLoads` turns the list into
 * pages around that id, and a swipe feeds the next load back through `swipeTo`. The flags worked
 * out from the details then steer the header, the page in view and the choice between pager,
 * spinner and messages.
 */
import { useCallback, useDeferredValue, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { foundLoads } from '@/component/loadDetails/foundLoads';
import { LOAD_ID_PARAM, ON_DETAILS_LOAD_CALLBACK } from '@/component/loadDetails/params';
import { LoadSearchDetailsType } from '@/component/loadDetails/types';
import { useLatest, useOnOpen } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { FullScreenErrorMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { Pager } from '@/component/ui/pager/Pager';
import { T, t } from '@/i18n/t';
import { Device } from '@/platform/device';
import { BrokerActionType } from '@/store/companies/types';
import { LoadDetailsStatus } from '@/store/loadDetails/types';
import type { DetailsRoute } from '@/store/loadSearch/core/createLoadSearch';
import type { Load } from '@/util/domain/load';
import { isBrokerBlocked } from '@/util/load/status';
import { navigatePush } from '@/wiring/navigateUtil';
import { useAnswerToBrokerUpdates } from './brokerUpdates';
import { LoadNotFound } from './LoadNotFound';
import { LoadDetailsContent } from './PageContent';
import { useFoundLoads } from './useFoundLoads';
import { useHasSettled } from './useHasSettled';
import { useLoadBackhauls } from './useLoadBackhauls';
import { useLoadDetailsHeader } from './useLoadDetailsHeader';
import { useLoadInView } from './useLoadInView';
import { useLoadPageHost } from './useLoadPageHost';

const idOf = ({ id }: Load) => id;

/** A load of a blocked company is gone from the list once the user has turned away from it. */
const useDropBlockedLoads = (route: DetailsRoute, load?: Load) => {
  const dispatch = useDispatch();
  const { list, dropsBlockedLoads } = foundLoads[route];
  const drop = useLatest((left?: Load) => {
    // A missing load, a route that keeps blocked loads and a load whose company is not blocked all
    // end here without a dispatch.
    if (dropsBlockedLoads && left && isBrokerBlocked(left)) {
      dispatch(list.actions.removeBlockedLoad(left.id));
    }
  });
  const [opened] = useState(load);
  useEffect(() => () => drop(opened), [drop, opened]);
  return drop;
};

/** One load of a result list; a swipe leads to the next. */
export const PagedLoadDetails = ({ route }: { route: DetailsRoute }) => {
  const found = foundLoads[route];
  const { screenType, isForFavorites, searchID, statusRoute } = found;
  const { [LOAD_ID_PARAM]: openedID = '', [ON_DETAILS_LOAD_CALLBACK]: onShown } =
    useRouteParams<DetailsRoute>();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  useOnOpen(() => {
    onShown?.();
  });

  const inView = useLoadInView(found.details, screenType, openedID);
  const { loadID, details, showLoad, tryAgain } = inView;
  const pages = useFoundLoads(found, loadID);
  // Undefined when the list does not hold the load, for instance after it was removed there. The
  // pager then gets that load as its single page.
  const listed = pages.find(({ id }) => id === loadID);
  // The row from the list stands in until the details slice has the load, so a swipe can draw its
  // page before the fetch has answered.
  const load = inView.load ?? listed;
  const isBlocked = isBrokerBlocked(load);
  const isMarking = useSelector(({ brokers }) => brokers.brokersUpdate?.isRunning === true);
  // A blocked load also counts as loading while a mark on a company is being saved. With
  // `isBlocked` and `isMarking` both true the header shows neither its unavailable state nor a
  // menu, even if the fetch is over.
  const isLoading = inView.isLoading || (isBlocked && isMarking);
  const status = details?.responseState.status;
  const isUnavailable = status === LoadDetailsStatus.Unavailable;
  const archivingFlowID = details?.archivingFlowID;

  const { setPreviousSelectedLoadID } = found.details.actions;
  // Runs for the opened load too, not just after a swipe, so the slice follows each id that comes
  // into view.
  useEffect(() => {
    dispatch(setPreviousSelectedLoadID(loadID));
  }, [dispatch, loadID, setPreviousSelectedLoadID]);

  useLoadBackhauls(screenType, loadID, searchID);
  const isLimitedToFavorites = useSelector(isForFavorites);
  // Blocking leaves the screen whatever the search. Taking away a favorite does so only when the
  // search is limited to favorites, since otherwise the load still belongs to the results.
  useAnswerToBrokerUpdates(
    type => type === BrokerActionType.Block || (type === BrokerActionType.Unfavorite && isLimitedToFavorites),
  );

  // The menu speaks of one company; between two loads there is none.
  const [isSwiping, setSwiping] = useState(false);
  useLoadDetailsHeader({
    load,
    isLoading,
    isGone: isUnavailable,
    isBlockedLoad: isBlocked,
    isMenuEnabled: !isSwiping && !isLoading,
    archivingFlowID,
    isFromBackhauls: screenType === LoadSearchDetailsType.Backhaul,
  });

  const dropBlocked = useDropBlockedLoads(route, load);
  const swipeTo = useLatest((next: Load) => {
    showLoad(next);
    dropBlocked(next);
  });
  const host = useLoadPageHost({
    screenType,
    originUI: found.originUI,
    documents: found.documents,
    load,
    openStatus: () => navigatePush(navigation, statusRoute),
  });

  // Used below for the neighbours only. The page in view is drawn without waiting for the
  // transition.
  const hasSettled = useHasSettled();
  // The first drawing comes before the details are asked for.
  const isWaiting = useDeferredValue(!hasSettled || isLoading, true);
  // A new function is made whenever one of the listed values changes. A value used inside but left
  // out of the list would stay at its old state on the pages.
  const renderPage = useCallback(
    (page: Load, isShown: boolean) => {
      // Status, archiving flow and retry belong to the load in view, so this branch alone receives
      // them. It prefers `load`, which may hold fetched details, to the row in `page`.
      if (isShown) {
        return (
          <LoadDetailsContent
            archivingFlowID={archivingFlowID}
            host={host}
            isCurrentlyDisplaying
            isLoading={isLoading}
            isUnavailable={isUnavailable}
            load={load ?? page}
            onTryAgain={status === LoadDetailsStatus.Error ? tryAgain : undefined}
          />
        );
      }
      // A neighbour is drawn from its list row. Its loading and unavailable flags are fixed at
      // false, because the real ones describe another load.
      return (
        <LoadDetailsContent
          host={host}
          isCurrentlyDisplaying={false}
          isLoading={false}
          isUnavailable={false}
          isWaiting={isWaiting}
          load={page}
        />
      );
    },
    [archivingFlowID, host, isLoading, isUnavailable, isWaiting, load, status, tryAgain],
  );

  const draw = () => {
    // This comes before the pager but needs `load` to be absent: an unavailable load that is still
    // in the list keeps its page, which is told through `isUnavailable`.
    if (!load && isUnavailable) return <LoadNotFound />;
    if (load) {
      return (
        <Pager
          keyOf={idOf}
          onShow={swipeTo}
          onSwipeEnd={() => setSwiping(false)}
          onSwipeStart={() => setSwiping(true)}
          pages={listed ? pages : [load]}
          renderPage={renderPage}
          shownKey={loadID}
          testID="load_pager"
        />
      );
    }
    // No details entry means that nothing has answered yet, so the spinner stays. Below this line
    // the fetch is over, there is no load, and the status is not Unavailable.
    if (isLoading || !details) return <LoadingPage />;
    const { title, message, button } = T.loadDetails.error;
    return (
      <FullScreenErrorMessage
        buttonLabel={t(button)}
        onButtonPress={tryAgain}
        subtitle={t(message)}
        title={t(title)}
      />
    );
  };
  // The strip comes after the pages, so on iOS it lies over their first 20 points and takes the
  // touches there before the pager can.
  return (
    <ScreenView testID="load_details">
      {draw()}
      {Device.isiOS && <View style={styles.edge} />}
    </ScreenView>
  );
};

/** Leaves the edge of the screen to the gesture that goes back. */
const styles = StyleSheet.create({ edge: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 20 } });

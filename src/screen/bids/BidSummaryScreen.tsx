/*
 * Shows the history of offers about one load and lets the user edit an offer or bid again. The
 * route supplies the load; the screen leaves again if it has no id. Inside, one hook loads the
 * offers and keeps them fresh, and another acknowledges the newest one. The first id of the list
 * stands for the newest offer and drives both the header and the acknowledgement. The store has
 * room for the offers of one load, so each screen checks whose they are before it shows them.
 */
import { useCallback, useEffect, useMemo } from 'react';
import {
  BID_LOAD_INFO,
  BID_SUMMARY_SHOULD_SHOW_LOAD_DETAILS_BUTTON,
  createEditBidScreenNavigationParams,
  createRestartBidScreenNavigationParams,
} from '@/component/bids/params';
import { createStandaloneDetailsParams } from '@/component/loadDetails/params';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { useSocketMonitoring } from '@/component/ui/hooks/useSocketMonitoring';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { HeaderOverflowMenu } from '@/component/ui/list/OverflowMenu';
import { useNavigation, useNavigationOptions, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { ackBid, fetchLoadBids } from '@/store/bids/actions';
import { noBids } from '@/store/bids/pages';
import type { BidLoadInfo } from '@/util/bids/bid';
import { navigatePop, navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { BidListItem } from './BidListItem';
import { BidPages } from './BidPages';
import { BidSummaryHeader } from './BidSummaryHeader';
import { useBiddingSocketUpdates } from './useBiddingSocketUpdates';

/**
 * Puts the overflow menu into the navigation header. The options are memoized, so a new object is
 * made only when the load, the flag or the navigation changes, not with each render.
 */
const useLoadMenu = (loadId: string, isShown: boolean) => {
  const navigation = useNavigation();
  useNavigationOptions(
    useMemo(
      () => ({
        headerRight: () =>
          isShown && (
            <HeaderOverflowMenu
              items={[
                {
                  name: t(T.common.bids.summary.menu.viewLoadDetails),
                  onPress: () =>
                    navigatePush(
                      navigation,
                      NavigationRoutes.StandaloneLoadDetails,
                      createStandaloneDetailsParams(loadId, 'BidSummaryScreen', false, true, true),
                    ),
                },
              ]}
              testID="bid_menu"
            />
          ),
      }),
      [isShown, loadId, navigation],
    ),
  );
};

/** The load's own offers. The store holds those of one load: a screen that comes back into view asks again. */
const useHistory = (loadId: string) => {
  const dispatch = useDispatch();
  const refresh = useCallback(() => void dispatch(fetchLoadBids({ loadId })), [dispatch, loadId]);
  const isFocused = useIsFocused();
  const shown = useSelector(({ bids }) => bids.loadBids.listAll);
  // Tells whether the store now holds the offers of another load, for instance one whose screen
  // was opened on top of this one.
  const isOther = shown.loadId !== loadId;
  useNeeds(() => [fetchLoadBids({ loadId })], []);
  // Say the screen of load B lies over that of load A. B's fetch makes the list foreign to A, but
  // A is out of focus and does nothing. When A is focused again, both conditions hold and it
  // fetches its own offers. Without the focus test the two screens would keep replacing each
  // other's list.
  useDidUpdate(() => {
    if (isFocused && isOther) refresh();
  }, [isFocused, isOther]);
  useSocketMonitoring(() => dispatch(fetchLoadBids({ loadId, isSilent: true })));

  return { list: isOther ? noBids : shown, refresh };
};

/** Tells the service once for each state of the newest offer that the user has seen it. */
const useAcknowledgement = (bidId?: string) => {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  // The summary is looked up by the id of the newest offer and may be missing at first. Its status
  // then changes from undefined to a value, which runs the effect below again.
  const summary = useSelector(({ bids }) => (bidId ? bids.bidSummaries.summaries[bidId] : undefined));
  useEffect(() => {
    // Waits for focus, so an offer that arrives while the screen is covered does not count as
    // seen. Coming back into focus runs this again, and a summary that is still not viewed is then
    // sent once more.
    const acknowledge = isFocused && summary && !summary.isViewed ? ackBid(summary) : undefined;
    if (acknowledge) dispatch(acknowledge);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a refused one is not sent again and again
  }, [bidId, summary?.status, isFocused]);
};

const Negotiation = ({ bidLoadInfo }: { bidLoadInfo: BidLoadInfo }) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { id: loadId } = bidLoadInfo;
  const { list, refresh } = useHistory(loadId);
  // Undefined for an empty list, in which case there is no newest bid and nothing to acknowledge.
  const [newestId] = list.ids;
  const newest = useSelector(({ bids }) => (newestId ? bids.loadBids.entities[newestId] : undefined));
  useBiddingSocketUpdates();
  useAcknowledgement(newestId);

  // Kept stable because the rows are memoized: a new function on each render would draw all of
  // them again.
  const edit = useCallback(
    (bidId: string) =>
      void navigatePush(
        navigation,
        NavigationRoutes.EditBidStack,
        createEditBidScreenNavigationParams(bidId, loadId),
      ),
    [loadId, navigation],
  );
  // Opens a different route from editing: the ended bid is only the starting point for a new one.
  // The header is not memoized, so this needs no stable identity.
  const restart = (bidId: string) =>
    navigatePush(
      navigation,
      NavigationRoutes.RestartBidStack,
      createRestartBidScreenNavigationParams(bidId, loadId),
    );
  return (
    <BidPages
      header={<BidSummaryHeader bidLoadInfo={bidLoadInfo} newest={newest} onPlaceNewBid={restart} />}
      items={list.ids}
      keyExtractor={id => id}
      list={list}
      onMore={token => dispatch(fetchLoadBids({ loadId, token }))}
      onRefresh={refresh}
      renderItem={id => <BidListItem bidId={id} onPlaceNewBid={edit} />}
      testID="load_bids"
    />
  );
};

/** The negotiation about one load, the newest offer first. */
export const BidSummaryScreen = () => {
  const { [BID_LOAD_INFO]: bidLoadInfo, [BID_SUMMARY_SHOULD_SHOW_LOAD_DETAILS_BUTTON]: hasLoadMenu = false } =
    useRouteParams<NavigationRoutes.BidSummary>();
  const navigation = useNavigation();
  // Missing parameters become an empty id, which the effect below answers by leaving the screen,
  // while the render shows an empty view until then.
  const loadId = bidLoadInfo?.id ?? '';
  useLoadMenu(loadId, hasLoadMenu);
  useEffect(() => {
    if (!loadId) navigatePop(navigation);
  }, [loadId, navigation]);
  // The key mounts the negotiation anew for another load, so that its hooks start over; the first
  // request has no dependencies and would not follow a changed id.
  return (
    <ScreenView testID="bid_summary_screen">
      {bidLoadInfo && loadId ? <Negotiation bidLoadInfo={bidLoadInfo} key={loadId} /> : null}
    </ScreenView>
  );
};

/*
 * Shows the user's negotiations as a paged list and keeps it up to date. The store holds the ids
 * and the paging record, BidPages draws them, and each row looks up its own summary by id. The
 * same fetch action serves the first page, a refresh, the next page and the silent reload; only
 * its arguments differ. Pressing a row opens the screen of that load.
 */
import { useCallback } from 'react';
import { createBidSummaryNavigationParams } from '@/component/bids/params';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { useSocketMonitoring } from '@/component/ui/hooks/useSocketMonitoring';
import { EmptyFolderIcon } from '@/component/ui/icon/illustration/emptyStates';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { fetchBidSummaries } from '@/store/bids/actions';
import type { BidLoadInfo } from '@/util/bids/bid';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { BidPages } from './BidPages';
import { BidSummaryListItem } from './BidSummaryListItem';
import { useBiddingSocketUpdates } from './useBiddingSocketUpdates';

/** The loads about which the user and their posters talk money. */
export const BidSummariesTab = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const list = useSelector(({ bids }) => bids.bidSummaries.listAll);
  // Carries no token, so it starts again from the first page. The void drops the result of the
  // dispatch, as the callback is to return nothing.
  const refresh = useCallback(() => void dispatch(fetchBidSummaries()), [dispatch]);
  useNeeds(() => [fetchBidSummaries()], []);
  useBiddingSocketUpdates();
  // This reload is marked silent, unlike the one that the user starts by pulling the list.
  useSocketMonitoring(() => dispatch(fetchBidSummaries({ isSilent: true })));

  // The rows of the list are drawn anew when it changes.
  const open = useCallback(
    (load: BidLoadInfo) =>
      void navigatePush(
        navigation,
        NavigationRoutes.BidSummary,
        createBidSummaryNavigationParams(load, true),
      ),
    [navigation],
  );
  // One store object serves twice: its ids are the items, and its flags and token tell BidPages
  // which state to show.
  return (
    <BidPages
      emptyMessage={{
        image: <EmptyFolderIcon />,
        title: t(T.common.bids.empty.title),
        subtitle: t(T.common.bids.empty.message.carrier),
      }}
      items={list.ids}
      keyExtractor={id => id}
      list={list}
      onMore={token => dispatch(fetchBidSummaries({ token }))}
      onRefresh={refresh}
      renderItem={id => <BidSummaryListItem bidSummaryId={id} onPress={open} />}
      testID="bid_summaries"
    />
  );
};

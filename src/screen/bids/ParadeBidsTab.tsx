/*
 * Shows the bids held in the `paradeBids` slice and opens the details of a load when its bid is
 * pressed. The tab never passes fetched data on by hand: it dispatches `fetchParadeBids`, with a
 * token for a further page, and renders what the slice then holds.
 */
import { useCallback } from 'react';
import { createStandaloneDetailsParams } from '@/component/loadDetails/params';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { EmptyFolderIcon } from '@/component/ui/icon/illustration/emptyStates';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { fetchParadeBids } from '@/store/bids/actions';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { BidPages } from './BidPages';
import { ParadeBidListItem } from './ParadeBidListItem';

/** Prices that the user has named in the last two weeks. */
export const ParadeBidsTab = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // Whatever the slice holds besides the bids goes on to `BidPages` as `list`, so a field added to
  // the slice reaches that component too.
  const { bids, ...list } = useSelector(({ paradeBids }) => paradeBids);
  const refresh = useCallback(() => void dispatch(fetchParadeBids()), [dispatch]);
  useNeeds(() => [fetchParadeBids()], []);

  const open = useCallback(
    (loadId: string) =>
      void navigatePush(
        navigation,
        NavigationRoutes.StandaloneLoadDetails,
        createStandaloneDetailsParams(loadId, 'ParadeBids', false, true, true),
      ),
    [navigation],
  );
  // The key joins load and creation time because one load can carry several bids: load 17 with two
  // of them still gives two different keys.
  return (
    <BidPages
      emptyMessage={{
        image: <EmptyFolderIcon />,
        title: t(T.common.parade.empty.title),
        subtitle: t(T.common.parade.empty.message),
      }}
      items={bids}
      keyExtractor={({ loadId, createdOn }) => `${loadId}_${createdOn}`}
      list={list}
      onMore={token => dispatch(fetchParadeBids({ token }))}
      onRefresh={refresh}
      renderItem={bid => <ParadeBidListItem bid={bid} onPress={open} />}
      testID="parade_bids"
    />
  );
};

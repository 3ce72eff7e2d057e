/*
 * Asks for the backhauls of a load, and asks again when a mark on a company may have changed them.
 * Screens that show a backhaul themselves take no part: both paths stop at `isShown`.
 */
import { LoadSearchDetailsType } from '@/component/loadDetails/types';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { BrokerActionType } from '@/store/companies/types';
import type { RootState } from '@/store/core/types';
import { fetchLoadBackhauls } from '@/store/loadDetails/actions';
import { useBrokerUpdate } from './brokerUpdates';

const { Block, Unblock, Favorite, Unfavorite } = BrokerActionType;

/** Which marks on companies change what is found for the way back. */
const changesBackhauls = (type: BrokerActionType, isForFavorites: boolean) =>
  type === Block || type === Unblock || (isForFavorites && (type === Favorite || type === Unfavorite));

export const useLoadBackhauls = (
  screenType: LoadSearchDetailsType,
  loadID: string,
  searchIDOf: (state: RootState) => number | undefined,
) => {
  const dispatch = useDispatch();
  const searchID = useSelector(searchIDOf);
  const isForFavorites = useSelector(
    ({ loadSearch }) => loadSearch.lastSearchRequest.isFavoriteBroker === true,
  );
  const isShown = screenType !== LoadSearchDetailsType.Backhaul;
  // An undefined search id, or one of 0 or below, puts false in place of the request.
  useNeeds(
    () => [isShown && searchID !== undefined && searchID > 0 && fetchLoadBackhauls(loadID, searchID)],
    [isShown, loadID, searchID],
  );
  useBrokerUpdate((type, isSuccess) => {
    // A failed change asks for nothing. Neither does Favorite when the last search was not limited
    // to favorites, as `changesBackhauls` returns false for it.
    if (isShown && isSuccess && changesBackhauls(type, isForFavorites)) {
      dispatch(fetchLoadBackhauls(loadID, searchID));
    }
  });
};

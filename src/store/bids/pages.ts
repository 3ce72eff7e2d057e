import type { BidPage } from '@/network/clients/bidsClient';
import type { ActionResponse } from '@/store/core/actions';
import type { BidList, TokenList } from './types';

export type PageRequest = {
  token?: string;
  /** The app itself reads the list anew: what the user looks at stays until the answer. */
  isSilent?: boolean;
};

export const noPages: TokenList = { isLoading: false, didFailToLoad: false, isLastPage: false };

export const noBids: BidList = { ...noPages, ids: [] };

export const startPage = (list: TokenList, { token, isSilent }: PageRequest, isEmpty: boolean) => {
  const isInSight = !isSilent || isEmpty;
  list.isLoading = isInSight;
  if (isInSight) list.nextToken = token;
};

/** The entries that have arrived; none after a failure. */
export const endPage = <Entry>(
  list: TokenList,
  response: ActionResponse<BidPage<Entry> | undefined>,
  { isSilent }: PageRequest,
  isEmpty: boolean,
): Entry[] | undefined => {
  list.isLoading = false;
  if (!response.success || !response.payload) {
    if (!isSilent || isEmpty) list.didFailToLoad = true;
    return undefined;
  }
  const { bids = [], token, hasMore } = response.payload;
  list.didFailToLoad = false;
  list.isLastPage = !hasMore || bids.length === 0;
  list.nextToken = token;
  return bids;
};

import { createReducer } from '@/store/core/reducer';
import { addParadeBid, fetchParadeBids } from './actions';
import { endPage, noPages, startPage } from './pages';
import type { ParadeBidsState } from './types';

export const paradeBidsReducer = createReducer<ParadeBidsState>({ ...noPages, bids: [] }, on => {
  on(fetchParadeBids, (state, { data }) => {
    startPage(state, data ?? {}, state.bids.length === 0);
  });
  on(fetchParadeBids.done, (state, { response, fetchData }) => {
    const page = endPage(state, response, fetchData ?? {}, state.bids.length === 0);
    if (page) state.bids = fetchData?.token ? [...state.bids, ...page] : page;
  });
  on(addParadeBid, ({ bids }, { data: bid }) => {
    // An empty list may not have been loaded yet; then it will come with the rest.
    if (bids.length > 0) bids.unshift(bid);
  });
});

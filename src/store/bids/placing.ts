import { map, of, switchMap } from 'rxjs';
import type { BidsClient, ParadeBidsClient } from '@/network/clients/bidsClient';
import type { LoadsClient } from '@/network/clients/loadsClient';
import { ApiResponseSuccess, type ApiResult$, isServiceRefusal } from '@/network/http/types';
import { type BidDetails, hasBidEnded } from '@/util/bids/bid';
import { BidStatus } from '@/util/domain/business';
import type { ParadeQuote } from '@/util/domain/load';
import type { NewBid } from './actions';

// A price stands once the service has it, also when its answer was lost: nobody is to bid without knowing it. What was
// there before does not count.

/** The answer is the offer that stands: another one, when the other side has answered that already. */
export const sendOffer$ = (
  bids: BidsClient,
  { loadId, price, previousBidId }: NewBid,
): ApiResult$<BidDetails | undefined> =>
  bids.postBid$(loadId, price, previousBidId || undefined, failure =>
    bids.getBidSummary$(loadId, undefined, undefined, true).pipe(
      switchMap((history): ApiResult$<BidDetails | undefined> => {
        if (!history.success) return of(history);
        const newestFirst = history.data.bids ?? [];
        const end = newestFirst.findIndex(({ bidId }) => bidId === previousBidId);
        const offers = end === -1 ? newestFirst : newestFirst.slice(0, end);
        const own = offers.find(({ offerMadeByMe }) => offerMadeByMe);
        // An offer that has ended is not the one that was sent. One that the other side has countered may be, unless the
        // service has refused what was sent.
        const last = isServiceRefusal(failure) ? own : offers[0];
        if (last && hasBidEnded(last)) return of(new ApiResponseSuccess(200, undefined));
        const isReplaceable = own === offers[0] && own?.status === BidStatus.Pending;
        return own && own.price !== price && isReplaceable
          ? sendOffer$(bids, { loadId, price, previousBidId: own.bidId })
          : of(new ApiResponseSuccess(200, own));
      }),
    ),
  );

const timeOf = (date?: string) => Date.parse(date ?? '');

/** `previous` is the price that the user has named for this load before. */
export const sendParadeQuote$ = (
  { loads, paradeBids }: { loads: LoadsClient; paradeBids: ParadeBidsClient },
  loadId: string,
  amount: number,
  previous?: ParadeQuote,
) =>
  loads.sendParadeQuote$(loadId, amount, () =>
    paradeBids.getParadeBids$().pipe(
      map(list => {
        if (!list.success) return list;
        const newest = list.data.bids?.find(bid => bid.loadId === loadId);
        const isNew = newest && (!previous || timeOf(newest.createdOn) > timeOf(previous.dateTime));
        const isFound = isNew && newest.rate?.amount === amount;
        return new ApiResponseSuccess(200, isFound ? { amount, dateTime: newest.createdOn } : undefined);
      }),
    ),
  );

/*
 * Lists the user's offers and quotes and lets the user bid on loads, answer offers and quote
 * prices. The lists are cut by pageOf, and offers then become records for this user. Calls that
 * write check the action or amount first, so a refused request changes neither a negotiation nor a
 * quote. Offers live in the negotiations and quotes in a store of their own; nothing is kept here.
 */
import { MAX_BID_AMOUNT, MIN_BID_AMOUNT } from '../../src/util/bids/limits';
import { BidAction } from '../../src/util/domain/business';
import { LoadStatus, ParadeActions, PayRateUnit } from '../../src/util/domain/load';
import { badRequest } from '../http/errors';
import { type Fields, number, optionalNumber, optionalText, text } from '../http/fields';
import { type Call, get, post, type Route } from '../http/router';
import { changeLoadData } from '../search/userData';
import {
  answerAsCarrier,
  bidAsCarrier,
  newestOffersOf,
  type Offer,
  offerNamed,
  offersAbout,
  recordOf,
} from '../talk/negotiations';
import { addQuote, quotesOf } from '../talk/quotes';
import { postedLoad } from './loads';

const PAGE = 10;

/**
 * The token is the start of the next page, written as text. With 25 entries the first answer
 * carries "10", the second "20", and the third holds the last five with no token.
 */
const pageOf = <Entry>(entries: readonly Entry[], query: Fields) => {
  const start = optionalNumber(query, 'token') ?? 0;
  const end = start + PAGE;
  const hasMore = end < entries.length;
  return { bids: entries.slice(start, end), hasMore, ...(hasMore && { token: String(end) }) };
};

const records = ({ world, user, query }: Call, offers: readonly Offer[]) => {
  const page = pageOf(offers, query);
  return { ...page, bids: page.bids.map(offer => recordOf(world, user, offer)) };
};

const amountOf = (body: Fields, name: string) => {
  const amount = number(body, name);
  // Both limits are themselves refused. Rounding to cents must change nothing: 1200.5 passes,
  // 1200.555 does not. NaN fails the comparisons and is refused too.
  const isSound = amount > MIN_BID_AMOUNT && amount < MAX_BID_AMOUNT && Number(amount.toFixed(2)) === amount;
  if (!isSound) throw badRequest(`Nobody bids ${amount} dollars.`);
  return amount;
};

const actionOf = (body: Fields): BidAction => {
  const wanted = text(body, 'action');
  // Searching the enum's values gives a typed action without a cast.
  const action = Object.values(BidAction).find(known => known === wanted);
  if (!action) throw badRequest(`There is no action "${wanted}".`);
  return action;
};

export const bids: Route[] = [
  get('/bids/summary', ({ user }) => ({
    offerUpdatesCount: newestOffersOf(user).filter(({ isViewed }) => !isViewed).length,
  })),
  get('/bids', call => records(call, newestOffersOf(call.user))),
  get('/loads/:id/bids/history/self', call => records(call, offersAbout(call.user, call.params.id ?? ''))),
  get('/bids/:bidId', ({ world, user, params }) =>
    recordOf(world, user, offerNamed(user, params.bidId ?? '')),
  ),
  post('/bids/:bidId/updates', call => {
    const { world, user, params, body } = call;
    const offer = offerNamed(user, params.bidId ?? '');
    answerAsCarrier(world, user, offer, actionOf(body));
    return recordOf(world, user, offer);
  }),
  post('/loads/:id/bids', call => {
    const { world, user, body } = call;
    const posted = postedLoad(call);
    if (posted.load.status !== LoadStatus.Online) throw badRequest('This load takes no bids any more.');
    const price = amountOf(body, 'price');
    const previousId = optionalText(body, 'previousBidId');
    return recordOf(world, user, bidAsCarrier(world, user, posted, price, previousId));
  }),

  get('/parade/bids', ({ world, user, query }) => {
    const oldest = Date.now() - number(query, 'maxBidAgeSeconds') * 1000;
    // A quote whose date can't be parsed gives NaN, which fails the comparison, so it drops out.
    const quotes = quotesOf(user).filter(({ dateTime }) => Date.parse(dateTime) > oldest);
    const page = pageOf(quotes, query);
    return {
      ...page,
      bids: page.bids.map(({ loadId, amount, dateTime }) => {
        // A quote can outlive its load on the board. It is still listed then, with its places and
        // company name undefined.
        const { load, broker } = world.board.find(loadId) ?? {};
        return {
          loadId,
          createdOn: dateTime,
          rate: { amount, type: PayRateUnit.Flat },
          loadCompanyName: broker?.name,
          originLocation: load?.originLocation,
          destinationLocation: load?.destinationLocation,
          referenceNumber: load?.postReference,
        };
      }),
    };
  }),
  post('/loads/:id/parade-quote', call => {
    const { load } = postedLoad(call);
    // True lets the quote through: either the load offers this action, or the user has quoted on
    // it before and may quote again.
    const isTaken =
      load.parade?.actions?.includes(ParadeActions.Bid) ||
      quotesOf(call.user).some(({ loadId }) => loadId === load.id);
    if (!isTaken) throw badRequest('This load takes no such bids.');
    // The amount is checked before addQuote runs, so a refused one leaves no quote and no
    // contacted mark.
    const quote = addQuote(call.user, load.id, amountOf(call.body, 'amount'));
    changeLoadData(call.user, load.id, { isContacted: true });
    return quote;
  }),
];

/*
 * Serves a single posted load: its details, the user's own marks on it, ways home, route figures,
 * credit ratings, sharing and e-mail to its poster, and also fuel prices by state. The load routes
 * begin with postedLoad, which finds the load on the board or ends the call with an error. Marks
 * are kept per user through changeLoadData, apart from the posted load, and loadFor joins the two
 * for the answer. Changes sent by the app pass through readUserData first; changes made by the
 * routes themselves do not.
 */
import { CompanyCategory } from '../../src/util/domain/business';
import { LoadProgress, LoadStatus, type LoadUserData } from '../../src/util/domain/load';
import { LocationType } from '../../src/util/domain/region';
import { createDefaultLoadSearchMetadata } from '../../src/util/domain/searchRequest';
import { DEFAULT_LOAD_SEARCH_RADIUS } from '../../src/util/location/types';
import type { User } from '../data/accounts';
import { isoDay, serverDate } from '../data/dates';
import type { PostedLoad } from '../data/loads';
import { cityOf, isCanadian, type Place } from '../data/places';
import { sampleLoadIds } from '../data/sampleLoads';
import { badRequest, notFound, ServiceError } from '../http/errors';
import { flag, optionalText, selectFields, text } from '../http/fields';
import { type Call, get, jsonPatch, post, Reply, type Route } from '../http/router';
import { drawRouteMap } from '../images/routeMap';
import { readCriteria } from '../search/criteria';
import { matchesOf } from '../search/pages';
import { changeLoadData, companyFor, loadDataOf, loadFor } from '../search/userData';
import { talksOn } from '../talk/conversations';
import { driveSeconds, statesAlong, tollsOf } from '../travel';

/**
 * These codes travel in the error beside the HTTP status, as in 403 with PERMISSION_DENIED.
 */
const LOAD_NOT_FOUND = 9;
const NO_CREDIT_RATINGS = 10;
const PERMISSION_DENIED = 3;

/**
 * Returns a load or throws, so callers need no check of their own. It asks for just the world and
 * the path's parameters, and a missing id is looked up as empty text.
 */
export const postedLoad = ({ world, params }: Pick<Call, 'world' | 'params'>): PostedLoad => {
  const posted = world.board.find(params.id ?? '');
  if (!posted) throw notFound('This load is gone.', LOAD_NOT_FOUND);
  return posted;
};

type Check = (value: unknown) => boolean;
const isFlag: Check = value => typeof value === 'boolean';
const isText: Check = value => typeof value === 'string';
const isProgress: Check = value => Object.values<unknown>(LoadProgress).includes(value);

/**
 * Maps each field the app may change to the test its value must pass. A field without an entry,
 * such as isViewed or isContacted, is refused; those two are set by the service itself.
 */
const changeable: Record<string, Check> = {
  isSaved: isFlag,
  isHidden: isFlag,
  isCalled: isFlag,
  isEmailed: isFlag,
  isNotInterested: isFlag,
  isGone: isFlag,
  isLowPayRate: isFlag,
  isWrongInfo: isFlag,
  note: isText,
  privateLoadNote: isText,
  progress: isProgress,
};

/** Also used for changes to many loads at once. */
export const readUserData = (changes: Record<string, unknown>): LoadUserData => {
  // Finds the first field that has no check or fails it. Since this throws before anything is
  // returned, a patch with one bad field changes nothing.
  const wrong = Object.entries(changes).find(([name, value]) => !changeable[name]?.(value));
  if (wrong) throw badRequest(`"${wrong[0]}" cannot be set to ${JSON.stringify(wrong[1])}.`);
  const data: LoadUserData = changes;
  // A call or an e-mail also settles isContacted: { isEmailed: true } gains isContacted: true.
  // When neither is in the patch, the key is left out rather than set to undefined.
  const contacted = data.isCalled ?? data.isEmailed;
  return contacted === undefined ? data : { ...data, isContacted: contacted };
};

const cityLocation = ({ city, state }: Place) => ({
  type: LocationType.CITY,
  city,
  states: [state],
  radius: DEFAULT_LOAD_SEARCH_RADIUS,
});
const stateLocation = ({ state }: Place) => ({ type: LocationType.STATE, states: [state] });

/** By all stops that the load lists. */
const wayOf = ({ from, to, load }: PostedLoad): Place[] => {
  // A stop whose city is not known yields an empty list, which flatMap drops, so the way simply
  // skips it.
  const stops = (load.extraStops ?? []).flatMap(
    ({ address }) => cityOf(address?.city ?? '', address?.state ?? '') ?? [],
  );
  return [from, ...stops, to];
};

const nameOf = ({ city, state }: Place) => `${city}, ${state}`;

/** Ways home from where the load ends. */
const backhaulsOf = (world: Call['world'], user: User, { load, from, to }: PostedLoad) => {
  // Without a delivery time the pickup time stands in; without either, days stays empty.
  const arrival = load.deliveryDateTime ?? load.pickupDateTime;
  // Steps of 24 hours from the arrival: a load due on the 10th gives the 10th, 11th, 12th and
  // 13th.
  const days = arrival
    ? [0, 1, 2, 3].map(later => serverDate(new Date(Date.parse(arrival) + later * 86_400_000)))
    : [];
  // Widens the goal step by step: the city the load came from, its state, then anywhere. A load
  // from Dallas to Denver gives Denver to "Dallas, TX", to "TX" and to "Anywhere".
  const ways = [
    [nameOf(to), nameOf(from), cityLocation(to), cityLocation(from)],
    [nameOf(to), from.state, cityLocation(to), stateLocation(from)],
    [nameOf(to), 'Anywhere', cityLocation(to), { type: LocationType.ANY }],
  ] as const;
  return ways.map(([start, end, origin, destination], index) => {
    const query = {
      origin,
      destination,
      equipmentTypes: (load.equipments ?? []).flatMap(({ equipmentType }) => equipmentType ?? []),
      metadata: createDefaultLoadSearchMetadata(),
    };
    // The same days are needed in two forms: isoDay for counting here, serverDate in the query
    // that goes back to the app.
    const criteria = readCriteria({ ...query, pickupDates: days.map(isoDay) });
    return {
      id: `${load.id}-${index + 1}`,
      from: start,
      to: end,
      count: matchesOf({ world, user, criteria }).length,
      query: { ...query, pickupDates: days },
    };
  });
};

const fuelPrices: Record<string, number> = {
  CA: 5.02,
  WA: 4.71,
  NY: 4.28,
  PA: 4.33,
  TX: 3.49,
  OK: 3.52,
  AK: 4.6,
};

export const loads: Route[] = [
  get('/loads/:id', call => {
    const { user, query } = call;
    const posted = postedLoad(call);
    const { id, status } = posted.load;
    // Comes after postedLoad, so this sample has to be on the board to be answered with 403 rather
    // than as gone.
    if (id === sampleLoadIds.forbidden) {
      throw new ServiceError(403, PERMISSION_DENIED, 'You may not see the details of this load.');
    }
    // The default covers both a user with no data for this load and data without progress.
    const { progress = LoadProgress.LoadAvailable } = loadDataOf(user).get(id) ?? {};
    // Whoever hauls it still needs its addresses, contacts and papers.
    const isOwn = progress !== LoadProgress.LoadAvailable;
    if (flag(query, 'onlineOnly') && status !== LoadStatus.Online && !isOwn)
      throw notFound('This load is gone.', LOAD_NOT_FOUND);
    const fields = optionalText(query, 'fields');
    // Ends before the load is marked as viewed, so fetching a few fields does not count as opening
    // it. The id is put in front: "status" becomes "id,status".
    if (fields && fields !== 'all') return selectFields(loadFor(user, posted), `id,${fields}`);
    // Has to come before loadFor below, so that the answer is built from data that already has the
    // mark.
    changeLoadData(user, id, { isViewed: true });
    const load = { ...loadFor(user, posted), conversation: talksOn(call.world, user, posted) };
    // A list names the company only.
    return load.poster ? { ...load, poster: companyFor(user, posted.broker) } : load;
  }),
  jsonPatch('/loads/:id/userdata', call => {
    changeLoadData(call.user, postedLoad(call).load.id, readUserData(call.body));
  }),

  get('/loads/:id/backhauls', call => backhaulsOf(call.world, call.user, postedLoad(call))),
  get('/loads/:id/routeinfo', call => {
    const { from, to, load } = postedLoad(call);
    const miles = load.computedMileage ?? 0;
    return { driveTime: driveSeconds(miles), toll: tollsOf([from, to]) };
  }),
  get('/loads/:id/routestatemileage', call => {
    // The states follow the way through the extra stops too, unlike the toll above, which is asked
    // for the two ends alone.
    const mileages = statesAlong(wayOf(postedLoad(call)));
    return {
      us: { mileages: mileages.filter(({ state }) => !isCanadian(state)) },
      canada: { mileages: mileages.filter(({ state }) => isCanadian(state)) },
    };
  }),
  get('/loads/:id/routemap', call => {
    const { from, to } = postedLoad(call);
    const ratio = call.query.aspectRatio === 'Ratio3_1' ? 3 : 2;
    // The height follows from width and ratio: 1200 by 600 normally, 600 by 200 for a thumbnail
    // with Ratio3_1.
    const width = flag(call.query, 'thumbnail') ? 600 : 1200;
    return new Reply(drawRouteMap(from, to, width, width / ratio), { 'Content-Type': 'image/png' });
  }),
  get('/loads/:id/creditratings', call => {
    const { broker } = postedLoad(call);
    if (broker.category === CompanyCategory.ShipperManufacturer)
      throw notFound('There are no credit ratings.', NO_CREDIT_RATINGS);
    const { score, daysToPay } = broker.credit;
    // The shift makes the second creditor a little stricter. With a score of 95 and 30 days, shift
    // 0 gives 95 and 30 under ids 10 and 11, shift 4 gives 91 and 34 under ids 20 and 21. The
    // value never falls below 1.
    const rating = (creditor: string, id: number, shift: number) => ({
      creditor,
      logo: { max: `${call.origin}/images/${encodeURIComponent(creditor)}.png` },
      ratingInfo: [
        { id: id * 10, value: String(Math.max(score - shift, 1)) },
        { id: id * 10 + 1, value: String(daysToPay + shift) },
      ],
    });
    return { creditors: [rating('TransCredit', 1, 0), rating('Vavorav Funding', 2, 4)] };
  }),
  get('/loads/:id/share', call => {
    const { load, from, to } = postedLoad(call);
    return {
      message: `Look at this load from ${nameOf(from)} to ${nameOf(to)}`,
      url: `${call.origin}/shared/loads/${load.id}`,
    };
  }),
  get('/loads/:id/quotes/mostrecent', call => {
    // Called only for its error when the load is gone.
    postedLoad(call);
    return { quotes: [] };
  }),
  post('/loads/:id/sendEmailtoBroker', call => {
    const { load } = postedLoad(call);
    text(call.body, 'comment');
    if (!load.dispatchEmail) throw badRequest('The poster of this load takes no e-mails.');
    // Both marks are given here because this change does not pass through readUserData, which
    // would derive isContacted.
    changeLoadData(call.user, load.id, { isEmailed: true, isContacted: true });
  }),

  get('/fuelPrice', ({ query }) => {
    const state = text(query, 'state');
    // "CA" has two meanings here: as a state it is California, as a country Canada. A state
    // without a listed price, such as NV, gets 3.84.
    return { state, country: isCanadian(state) ? 'CA' : 'US', price: fuelPrices[state] ?? 3.84 };
  }),
];

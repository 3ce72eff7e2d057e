/*
 * Lets a user post trucks as available, either for given days (Static) or live from a phone
 * (Dynamic). A new post is read from the body, checked against the user's trucks, tested for a
 * clash with another phone and only then put into the list. postsOf hands out the live list, which
 * the handlers change in place. Reads go through asNow first, so that filters and counts work on
 * the status it gives.
 */
import { randomUUID } from 'node:crypto';
import type { EquipmentType } from '../../src/util/domain/equipment';
import type { LoadSize } from '../../src/util/domain/load';
import { LocationType } from '../../src/util/domain/region';
import {
  TruckAvailabilityStatus as Status,
  TruckAvailabilityType as Type,
} from '../../src/util/domain/truck';
import { VerificationPointsTask } from '../../src/util/domain/verification';
import type { ServerBaseLocation } from '../../src/util/location/types';
import type { User } from '../data/accounts';
import { dateOfIsoDay, serverDate } from '../data/dates';
import { nearestPlace } from '../data/places';
import { asNow, postsOf, removePosts, type TruckPost } from '../data/truckPosts';
import { badRequest, notFound, ServiceError } from '../http/errors';
import { type Fields, flag, isRecord, optionalNumber, optionalText, text, texts } from '../http/fields';
import { type Call, get, mergePatch, post, remove, type Route } from '../http/router';
import { setTaskDone } from '../verificationTasks';
import { trucksOf } from './trucks';

const TRUCK_IN_USE = 38;

const postNamed = (user: User, id: string | undefined) => {
  const posted = postsOf(user).find(candidate => candidate.id === id);
  if (!posted) throw notFound('No such truck post');
  return posted;
};

/** A point is told by the town around it. */
const withTown = (place: ServerBaseLocation): ServerBaseLocation => {
  // Only a point without an address gets a town. When no town is found the place stays as it is,
  // and the given object is never changed.
  const town = place.geolocation && !place.address && nearestPlace(place.geolocation);
  return town ? { ...place, address: { city: town.city, state: town.state } } : place;
};

const readDates = (body: Fields) => {
  const days = texts(body, 'dates');
  // An empty list passes, as a Dynamic post needs no days; checkPost refuses it for a Static one.
  if (!days.every(day => /^\d{4}-\d{2}-\d{2}$/.test(day))) throw badRequest('Dates are "YYYY-MM-DD".');
  return days.map(day => serverDate(dateOfIsoDay(day)));
};

const checkPost = (posted: TruckPost): TruckPost => {
  const { type, originLocation, destinationLocations: destinations, dates } = posted;
  // Destinations come from the request by a mere cast, so their shape is tested here, before
  // withTown reads their fields.
  if (!Array.isArray(destinations) || destinations.length !== 1 || !destinations.every(isRecord))
    throw badRequest('A post has one destination.');
  const isDated = type === Type.Static;
  if (isDated && (!originLocation || originLocation.type === LocationType.NONE))
    throw badRequest('A post for given days needs an origin.');
  if (isDated && dates.length === 0) throw badRequest('A post for given days needs a day.');
  // A copy is returned, so a caller can check a changed post before it touches the stored one.
  return {
    ...posted,
    originLocation: originLocation && withTown(originLocation),
    destinationLocations: destinations.map(withTown),
  };
};

/** A truck follows one phone at a time. */
const checkTruckIsFree = (user: User, wanted: TruckPost, override: boolean) => {
  if (wanted.type !== Type.Dynamic) return;
  // Posts of the same truck from the same phone are no conflict, and Static posts do not count.
  const others = postsOf(user).filter(
    other =>
      other.truckId === wanted.truckId &&
      other.type === Type.Dynamic &&
      other.trackingDeviceId !== wanted.trackingDeviceId,
  );
  if (others.length === 0) return;
  // The first try is refused with a code the app can act on; the same request with "override" then
  // removes the other posts.
  if (!override)
    throw new ServiceError(409, TRUCK_IN_USE, 'This truck is posted from another device. Post it from here?');
  // "others" is a list of its own, made by filter, so taking posts out of the stored list does not
  // upset the loop.
  for (const other of others) postsOf(user).splice(postsOf(user).indexOf(other), 1);
};

const readPost = ({ user, body, params }: Call): TruckPost => {
  // The truck is looked up among the user's own, so a post cannot name a truck the user does not
  // have.
  const truck = trucksOf(user).find(({ id }) => id === params.truckId);
  if (!truck) throw notFound('No such truck');
  const type = text(body, 'type');
  if (type !== Type.Static && type !== Type.Dynamic) throw badRequest('A post is "Static" or "Dynamic".');
  // Equipment and name are copied from the truck, not read from the body. Missing destinations
  // become an empty list, which checkPost turns into a 400. The id of the phone is required for a
  // Dynamic post and left out of a Static one.
  return checkPost({
    id: randomUUID(),
    truckId: truck.id,
    equipmentType: truck.equipmentType as EquipmentType,
    displayName: truck.displayName,
    originLocation: body.originLocation as TruckPost['originLocation'],
    destinationLocations: (body.destinationLocations ?? []) as TruckPost['destinationLocations'],
    dates: readDates(body),
    length: optionalNumber(body, 'length'),
    weight: optionalNumber(body, 'weight'),
    size: text(body, 'size') as LoadSize,
    type,
    status: Status.Active,
    trackingDeviceId: type === Type.Dynamic ? text(body, 'trackingDeviceId') : undefined,
    anonymous: flag(body, 'anonymous') ?? false,
    minRate: optionalNumber(body, 'minRate') ?? null,
  });
};

/**
 * Without the last argument only posts that have not expired are counted. The expired count is
 * asked for Static posts alone.
 */
const countIn = (posts: readonly TruckPost[], type: Type, isExpired = false) =>
  posts.filter(posted => posted.type === type && (posted.status === Status.Expired) === isExpired).length;

export const truckPosts: Route[] = [
  get('/truckavailability/counts', ({ user }) => {
    const posts = postsOf(user).map(asNow);
    return {
      realTimeCount: countIn(posts, Type.Dynamic),
      scheduledCount: countIn(posts, Type.Static),
      expiredCount: countIn(posts, Type.Static, true),
    };
  }),
  get('/truckavailability', ({ user, query }) => {
    const types = texts(query, 'types');
    const statuses = texts(query, 'statuses');
    const found = postsOf(user)
      .map(asNow)
      .filter(
        ({ type, status }) =>
          (types.length === 0 || types.includes(type)) &&
          (statuses.length === 0 || statuses.includes(status)),
      );
    // The token is the position where the next page starts. With 45 posts and pages of 20 the
    // tokens are "20" and "40"; the third page holds 5 posts and gives no token.
    const start = Number(optionalText(query, 'paginationToken') ?? 0);
    const end = start + (optionalNumber(query, 'paginationLimit') ?? 20);
    const hasMore = end < found.length;
    return { items: found.slice(start, end), hasMore, ...(hasMore && { paginationToken: String(end) }) };
  }),
  post('/trucks/:truckId/availability', call => {
    const posted = readPost(call);
    // This has to come before the post is added, or a refused post would stay in the list. New
    // posts go to the front.
    checkTruckIsFree(call.user, posted, flag(call.body, 'override') ?? false);
    postsOf(call.user).unshift(posted);
    setTaskDone(call.user, VerificationPointsTask.TRUCK);
    return posted;
  }),
  mergePatch('/truckavailability/:id', ({ user, params, body }) => {
    const known = postNamed(user, params.id);
    // "override" is no part of a post, and dates arrive as text that readDates must convert, so
    // neither may be copied over as it is.
    const { override: _, dates: __, ...changes } = body;
    const truck = trucksOf(user).find(({ id }) => id === (body.truckId ?? known.truckId));
    if (!truck) throw notFound('No such truck');
    const changed = {
      ...known,
      ...(changes as Partial<TruckPost>),
      displayName: truck.displayName,
      ...('dates' in body && { dates: readDates(body) }),
    };
    // checkPost throws before the assignment, so a refused patch leaves the post untouched.
    // Assigning onto the known object keeps its place in the list.
    return Object.assign(known, checkPost(changed));
  }),
  remove('/truckavailability/:id', ({ user, params }) => removePosts(user, [postNamed(user, params.id).id])),
  post('/truckavailability/delete', ({ user, body }) => removePosts(user, texts(body, 'availabilityIds'))),
];

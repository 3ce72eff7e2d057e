/*
 * Keeps the trucks of each user and guards two rules: a name is used once per user, and a truck
 * with posts is not removed unless the caller agrees to lose them. trucksOf hands out the live
 * list, which the truck post routes read as well. Creating and patching share readTruck, so both
 * end with the same checks.
 */
import { randomUUID } from 'node:crypto';
import { EquipmentType } from '../../src/util/domain/equipment';
import { InternalTruckStatus, MAX_TRUCK_NAME_LENGTH } from '../../src/util/domain/truck';
import type { User } from '../data/accounts';
import { postsOf } from '../data/truckPosts';
import { badRequest, notFound, ServiceError } from '../http/errors';
import { type Fields, flag, optionalNumber, text } from '../http/fields';
import { get, mergePatch, post, remove, type Route } from '../http/router';
import { dataOf } from '../world';

const NAME_IS_TAKEN = 36;

type Truck = {
  id: string;
  displayName: string;
  equipmentType: string;
  /** Absent: no limit. */
  defaultLength?: number;
  defaultWeight?: number;
  /**
   * Set without a defaultLength, this stands for "no limit".
   */
  lengthIsSet: boolean;
  weightIsSet: boolean;
  status: string;
};

/**
 * A user with a history starts with one truck, others with none.
 */
export const trucksOf = dataOf((user: User): Truck[] =>
  user.hasHistory
    ? [
        {
          id: '801',
          displayName: 'Blue Van',
          equipmentType: EquipmentType.Van,
          defaultLength: 53,
          defaultWeight: 44_000,
          lengthIsSet: true,
          weightIsSet: true,
          status: InternalTruckStatus.Online,
        },
      ]
    : [],
);

const truckOf = (user: User, id: string | undefined) => {
  const truck = trucksOf(user).find(candidate => candidate.id === id);
  if (!truck) throw notFound('No such truck');
  return truck;
};

const checkName = (user: User, name: string, self?: Truck) => {
  if (name.length > MAX_TRUCK_NAME_LENGTH) throw badRequest('The name is too long.');
  // A truck being patched is left out of the comparison, or keeping its own name would be a
  // conflict. Names must match exactly, upper and lower case included.
  const isTaken = trucksOf(user).some(truck => truck !== self && truck.displayName === name);
  if (isTaken) throw new ServiceError(409, NAME_IS_TAKEN, 'You have a truck of this name.');
};

const readTruck = (body: Fields) => {
  const equipmentType = text(body, 'equipmentType');
  // Looks at the enum's own keys, so an inherited name such as "toString" is refused.
  if (!Object.hasOwn(EquipmentType, equipmentType)) throw badRequest('This equipment type is not known.');
  return {
    displayName: text(body, 'displayName'),
    equipmentType,
    defaultLength: optionalNumber(body, 'defaultLength'),
    defaultWeight: optionalNumber(body, 'defaultWeight'),
    lengthIsSet: flag(body, 'lengthIsSet') ?? false,
    weightIsSet: flag(body, 'weightIsSet') ?? false,
    status: typeof body.status === 'string' ? body.status : InternalTruckStatus.Online,
  };
};

export const trucks: Route[] = [
  get('/trucks', ({ user }) => trucksOf(user)),
  get('/trucks/:id', ({ user, params }) => truckOf(user, params.id)),
  post('/trucks', ({ user, body }) => {
    const truck = { id: randomUUID(), ...readTruck(body) };
    checkName(user, truck.displayName);
    trucksOf(user).push(truck);
    return truck;
  }),
  mergePatch('/trucks/:id', ({ user, params, body }) => {
    // With a stored length of 53, a patch of lengthIsSet true alone clears it, one that adds
    // defaultLength 48 sets 48, and one that only changes the name keeps 53.
    const truck = truckOf(user, params.id);
    // A bound that is said to be set but missing is "no limit", not "unchanged".
    const changed = readTruck({
      ...truck,
      ...(body.lengthIsSet === true && { defaultLength: undefined }),
      ...(body.weightIsSet === true && { defaultWeight: undefined }),
      ...body,
    });
    checkName(user, changed.displayName, truck);
    // Object.assign copies undefined too, which is what clears a bound. readTruck returns no id,
    // so the truck keeps its own.
    return Object.assign(truck, changed);
  }),
  remove('/trucks/:id', ({ user, params, query }) => {
    const truck = truckOf(user, params.id);
    const posts = postsOf(user).filter(({ truckId }) => truckId === truck.id);
    // The refusal comes before the first removal, so without "override" neither posts nor truck
    // are touched.
    if (posts.length > 0 && !flag(query, 'override')) {
      throw new ServiceError(409, 37, 'This truck has posts. Delete them too?');
    }
    // The posts go with the truck, so that none is left pointing to a truck that is gone.
    for (const used of posts) postsOf(user).splice(postsOf(user).indexOf(used), 1);
    trucksOf(user).splice(trucksOf(user).indexOf(truck), 1);
  }),
];

/*
 * Keeps the alerts of each user in memory, the newest first. The list is made when it is first
 * needed: a user with history gets past alerts built from loads on the board, others start empty.
 * Reading, changing and sending all go through the same stored array, so a change made in one
 * place is seen in the others.
 */
import { randomUUID } from 'node:crypto';
import { NotificationType } from '../../src/util/domain/lists';
import { LoadStatus } from '../../src/util/domain/load';
import type { TruckAlertMessage } from '../../src/util/domain/message';
import type { User } from '../data/accounts';
import type { PostedLoad } from '../data/loads';
import { dataOf, type World } from '../world';

type Alert = TruckAlertMessage & { isDeleted?: boolean };

const kinds = [
  NotificationType.LOAD_ALERT,
  NotificationType.AUTOMATIC_LOAD_MATCH,
  NotificationType.LOAD_ALERT_EN_ROUTE,
];

/** "HopperBottom" as "Hopper bottom". */
const trailerOf = ({ equipments }: PostedLoad['load']) =>
  (equipments?.[0]?.equipmentType ?? 'Truck').replace(
    /(?<=[a-z])[A-Z]/g,
    letter => ` ${letter.toLowerCase()}`,
  );

/**
 * The index picks the kind in turn: 4 % 3 is 1, an automatic match.
 */
const alertAbout = ({ load, broker, from, to }: PostedLoad, index: number, minutesAgo = 0): Alert => ({
  id: randomUUID(),
  type: kinds[index % kinds.length] ?? NotificationType.LOAD_ALERT,
  time: new Date(Date.now() - minutesAgo * 60_000).toISOString(),
  read: false,
  text: `${trailerOf(load)} load, ${load.computedMileage ?? 0} miles. Ref. ${load.postReference ?? '-'}`,
  senderCompanyName: broker.name,
  loadId: load.id,
  loadInfo: {
    originAddress: { city: from.city, state: from.state },
    destinationAddress: { city: to.city, state: to.state },
  },
});

const byUser = dataOf((_: World) => new Map<string, Alert[]>());

const createPastAlerts = ({ board }: World) =>
  Array.from({ length: 34 }, (_, index) => {
    // Ids go up in steps of 9, so index 2 looks for 48200148. A load that is not on the board is
    // skipped, and the list gets shorter.
    const posted = board.find(String(48_200_130 + index * 9));
    // The age grows with the square of the index: 25, 32 and 53 minutes for the first three, which
    // are also the unread ones. That keeps the newest in front without sorting.
    return posted ? [{ ...alertAbout(posted, index, 25 + index * index * 7), read: index > 2 }] : [];
  }).flat();

/**
 * Hands out the stored array itself, not a copy. Storing it at once matters, since building it
 * again would give new random ids.
 */
const kept = (world: World, user: User): Alert[] => {
  const known = byUser(world).get(user.id) ?? (user.hasHistory ? createPastAlerts(world) : []);
  byUser(world).set(user.id, known);
  return known;
};

/** The newest first. The load of an old one may be gone. */
export const alertsOf = (world: World, user: User) =>
  kept(world, user)
    .filter(({ isDeleted }) => !isDeleted)
    .map(alert =>
      world.board.find(alert.loadId ?? '')?.load.status === LoadStatus.Online
        ? alert
        : { ...alert, loadInfo: undefined },
    );

export const changeAlert = (
  world: World,
  user: User,
  id: string,
  changes: Pick<Partial<Alert>, 'read' | 'isDeleted'>,
) => {
  // Deleted alerts are only marked, so they are still found here. An unknown id gives undefined.
  const alert = kept(world, user).find(candidate => candidate.id === id);
  return alert && Object.assign(alert, changes);
};

export const sendAlert = (world: World, user: User, posted: PostedLoad) => {
  const alert = alertAbout(posted, 0);
  // Stored before the push, so an app that asks on hearing it finds the alert.
  kept(world, user).unshift(alert);
  world.hub.push('TruckAlert', {}, user.id);
  return alert;
};

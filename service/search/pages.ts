/*
 * Hands out search results in pages and reports what changed since. The first call sorts the
 * fitting loads and freezes their ids in a cursor; later calls walk on from a token without
 * sorting again. Every answer stores a new cursor under a new token and leaves the old one as it
 * was. Loads themselves are fetched from the board only when their page is built, so they are
 * current even though their order is fixed. The change report works on the same cursors and moves
 * their revision forward.
 */
import { randomUUID } from 'node:crypto';
import type { Load } from '../../src/util/domain/load';
import type { User } from '../data/accounts';
import type { PostedLoad } from '../data/loads';
import { badRequest } from '../http/errors';
import { dataOf, type World } from '../world';
import { type Criteria, type Differences, differencesOf, isMatch } from './criteria';
import { type SortBy, sortLoads } from './order';
import { loadFor } from './userData';

/**
 * A place in one list as it stood when the search ran, so that loads posted or deleted meanwhile leave no gap and no
 * double between pages. A token may be used again: a lost page is simply asked for once more.
 */
type Cursor = {
  /**
   * In the order of the first search, apart from loads that findChanges puts in front.
   */
  ids: readonly string[];
  /** How many of them the app has. */
  delivered: number;
  /** The board's, up to which the app knows all changes. */
  revision: number;
};

/**
 * For one world. Past this number the oldest cursor is forgotten, and its token then gets the
 * error of cursorAt.
 */
const KEPT_CURSORS = 5000;

const cursorsOf = dataOf((_: World) => new Map<string, Cursor>());

const keep = (world: World, cursor: Cursor): string => {
  const cursors = cursorsOf(world);
  const token = randomUUID();
  cursors.set(token, cursor);
  // A map lists its keys in the order they were added, so the first is the oldest. Using a token
  // does not renew its place.
  const [oldest] = cursors.keys();
  if (cursors.size > KEPT_CURSORS && oldest) cursors.delete(oldest);
  return token;
};

const cursorAt = (world: World, token: string): Cursor => {
  const cursor = cursorsOf(world).get(token);
  if (!cursor) throw badRequest('This list is no longer known: search again.');
  return cursor;
};

export type Search = { world: World; user: User; criteria: Criteria; sortBy: SortBy };

/**
 * In the board's order; callers sort if they need to.
 */
export const matchesOf = ({ world, user, criteria }: Omit<Search, 'sortBy'>): PostedLoad[] =>
  [...world.board.all].filter(posted => isMatch(user, criteria, posted));

/**
 * Deadheads are measured from the searched points, so a search by states has none.
 */
const show = ({ user, criteria }: Search, posted: PostedLoad): Load =>
  loadFor(user, posted, { origin: criteria.origin.point, destination: criteria.destination.point });

const idsOf = (loads: PostedLoad[]) => loads.map(({ load }) => load.id);

export type Page = { posted: PostedLoad[]; loads: Load[]; nextToken: string; isLastResult: boolean };

const pageFrom = (
  search: Search,
  cursor: Cursor,
  limit: number,
  isStillWanted: (posted: PostedLoad) => boolean,
): Page => {
  const posted: PostedLoad[] = [];
  let { delivered } = cursor;
  // The position also moves past loads that are gone or no longer wanted, so the page fills up
  // from those behind them. With a limit of 2 and the ids A, B, C, D, where B is gone, the page
  // holds A and C and the position becomes 3.
  for (; delivered < cursor.ids.length && posted.length < limit; delivered++) {
    const candidate = search.world.board.find(cursor.ids[delivered] ?? '');
    if (candidate && isStillWanted(candidate)) posted.push(candidate);
  }
  // The revision is carried over unchanged, so changes made since the search are still reported
  // later. The last page is told by position alone: if the remaining loads are all gone, one more,
  // empty page follows.
  return {
    posted,
    loads: posted.map(candidate => show(search, candidate)),
    nextToken: keep(search.world, { ...cursor, delivered }),
    isLastResult: delivered >= cursor.ids.length,
  };
};

/**
 * With a token the order comes from the cursor and the sort is ignored, but the criteria still
 * filter each load. Callers should therefore repeat the criteria of the first call.
 */
export const findPage = (search: Search, limit: number, token: string | undefined): Page => {
  const cursor = token
    ? cursorAt(search.world, token)
    : {
        ids: idsOf(sortLoads(matchesOf(search), search.sortBy, search.criteria)),
        delivered: 0,
        revision: search.world.board.revision,
      };
  return pageFrom(search, cursor, limit, posted => isMatch(search.user, search.criteria, posted));
};

const isSimilar = (differences: Differences | undefined): differences is Differences => {
  // Unwanted equipment counts once, however many types the load lists: a missed length plus two
  // unwanted types makes 2, which is still similar. A count of 0 is an exact match and belongs to
  // findPage.
  const count = differences ? differences.fields.length + Math.min(differences.equipments.length, 1) : 0;
  return count === 1 || count === 2;
};

export const findSimilarPage = (search: Search, limit: number, token: string | undefined) => {
  const { world, user, criteria } = search;
  const differences = (posted: PostedLoad) => differencesOf(user, criteria, posted);
  const wanted = (posted: PostedLoad) => isSimilar(differences(posted));
  const cursor = token
    ? cursorAt(world, token)
    : {
        ids: idsOf(sortLoads([...world.board.all].filter(wanted), search.sortBy, criteria)),
        delivered: 0,
        revision: world.board.revision,
      };
  const page = pageFrom(search, cursor, limit, wanted);
  // Worked out in the order of the page, so each entry belongs to the load at the same index.
  return { ...page, nonMatchingFields: page.posted.map(differences) };
};

/** What was posted, changed or deleted since the token; loads of pages to come wait for their page. */
export const findChanges = (search: Search, token: string) => {
  const { world, user, criteria } = search;
  const cursor = cursorAt(world, token);
  // The cursor's position splits the list in two: what lies before it was dealt with, what lies
  // behind comes with a later page.
  const shown = new Set(cursor.ids.slice(0, cursor.delivered));
  const waiting = new Set(cursor.ids.slice(cursor.delivered));
  const changed = [...world.board.all].filter(({ revision }) => revision > cursor.revision);
  const added = changed.filter(
    posted => !shown.has(posted.load.id) && !waiting.has(posted.load.id) && isMatch(user, criteria, posted),
  );
  // Not checked against the criteria again, so the app also hears of a shown load that no longer
  // fits.
  const updated = changed.filter(({ load }) => shown.has(load.id));
  // New loads go to the front and the position moves by as many, so the next page starts at the
  // same load as before. With 3 of 10 delivered and 2 added, the position is 5 of 12, and index 5
  // holds what was at index 3.
  return {
    refreshedLoads: [...added, ...updated].map(posted => show(search, posted)),
    nextToken: keep(world, {
      ids: [...idsOf(added), ...cursor.ids],
      delivered: cursor.delivered + added.length,
      revision: world.board.revision,
    }),
    isLastResult: waiting.size === 0,
  };
};

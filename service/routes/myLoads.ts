/*
 * Lists, maps and changes in bulk the loads on which the user has left marks. The three routes
 * select through ownLoads, which filters the user's data with isWanted, sorts by touchedAt and
 * then looks up each load, dropping those no longer on the board. A bulk change therefore reaches
 * the same loads that a listing with the same filter shows.
 */
import { LoadProgress, type LoadUserData } from '../../src/util/domain/load';
import { createDefaultLoadSearchMetadata } from '../../src/util/domain/searchRequest';
import type { User } from '../data/accounts';
import type { PostedLoad } from '../data/loads';
import { type Fields, flag, optionalNumber, optionalText, record, selectFields, texts } from '../http/fields';
import { get, mergePatch, type Route } from '../http/router';
import { pinsOf } from '../search/answers';
import { changeLoadData, loadDataOf, loadFor } from '../search/userData';
import type { World } from '../world';
import { readUserData } from './loads';

const flags = ['isViewed', 'isSaved', 'isCalled', 'isEmailed', 'isContacted', 'isHidden'] as const;

/**
 * A flag missing from the filter is not tested, except isHidden, which then counts as false, so
 * hidden loads show up only on request. A mark missing from the data counts as false, and missing
 * progress as LoadAvailable.
 */
const isWanted = (filter: Fields, data: LoadUserData) => {
  const progress = [...texts(filter, 'progress'), ...texts(filter, 'progressList')];
  const hidden = flag(filter, 'isHidden') ?? false;
  return (
    Boolean(data.isHidden) === hidden &&
    flags.every(name => flag(filter, name) === undefined || Boolean(data[name]) === flag(filter, name)) &&
    (progress.length === 0 || progress.includes(data.progress ?? LoadProgress.LoadAvailable))
  );
};

/** The last touched first. */
const ownLoads = (world: World, user: User, filter: Fields): PostedLoad[] =>
  [...loadDataOf(user)]
    .filter(([, data]) => isWanted(filter, data))
    .sort(([, a], [, b]) => b.touchedAt - a.touchedAt)
    .flatMap(([id]) => world.board.find(id) ?? []);

export const myLoads: Route[] = [
  get('/loads/search/userdata', ({ world, user, query }) => {
    const found = ownLoads(world, user, query);
    // Without a limit the page runs to the end: 10 found with offset 4 gives slice(4, 14), which
    // is the last six.
    const offset = optionalNumber(query, 'offset') ?? 0;
    const answer = {
      loads: found
        .slice(offset, offset + (optionalNumber(query, 'limit') ?? found.length))
        .map(posted => loadFor(user, posted)),
      metadata: { totalResultCount: found.length },
    };
    return selectFields(answer, optionalText(query, 'fields'));
  }),
  get('/loads/geosearch/userdata', ({ world, user, query }) => {
    const { groups, area } = pinsOf(ownLoads(world, user, query), { radius: 0 });
    return { groups, metadata: { ...area, requestParams: { metadata: createDefaultLoadSearchMetadata() } } };
  }),
  mergePatch('/loads/userdata/filter', ({ world, user, body }) => {
    const excluded = texts(body, 'excludeIds');
    // Read before the loop, so a bad patch throws before any load has been changed.
    const changes = readUserData(record(body, 'patchDocument'));
    // ownLoads returns a finished list, so changes that alter the filter's outcome or touchedAt
    // cannot disturb the loop.
    for (const { load } of ownLoads(world, user, record(body, 'searchQuery'))) {
      if (!excluded.includes(load.id)) changeLoadData(user, load.id, changes);
    }
  }),
];

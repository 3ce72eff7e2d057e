/*
 * Runs the app's list against the local service's search in memory. For each sort option but the
 * company, in each direction, loads posted after a search must land on auto refresh where a fresh
 * search puts them. Answers come through `of`, which emits at once, and the test relies on this by
 * reading the state right after each dispatch.
 */
import { of } from 'rxjs';
import { ApiResponseSuccess } from '@/network/http/types';
import { loadSearch } from '@/store/loadSearch';
import { getNextSearchLoads, performAutoRefresh, searchLoads } from '@/store/loadSearch/actions';
import { createTestStore } from '@/store/testStore';
import { LocationType } from '@/util/domain/region';
import {
  createDefaultLoadSearchRequest,
  type LoadSearchRequest,
  LoadSortCategory,
  LoadSortDirection,
} from '@/util/domain/searchRequest';
import { keySortByToLoadSearchSort, KeysSortBy } from '@/util/search/sortOptions';
import type { Hub } from '../../../../service/hub';
import { answerSearch } from '../../../../service/search/answers';
import { createWorld, postLoad } from '../../../../service/world';

/**
 * The radius has to take in Houston and Austin, where the test posts loads that it expects to
 * find.
 */
const aroundDallas = { type: LocationType.CITY, city: 'Dallas', states: ['TX'], radius: 400 };

/** The list of the app over the search of the local service, without the network between them. */
const createSearch = () => {
  const world = createWorld('demo', {} as Hub);
  const [user] = world.users;
  // The trip through JSON gives the store copies, as a network would: undefined fields drop out
  // and the world's objects are not shared.
  const { store, requests } = createTestStore([loadSearch], ({ data }) =>
    of(
      new ApiResponseSuccess(
        200,
        JSON.parse(JSON.stringify(answerSearch(world, user!, data as Record<string, unknown>))),
      ),
    ),
  );
  const list = () => store.getState().loadSearch;
  const ids = () => list().loads.map(({ id }) => id);
  const readToTheEnd = () => {
    while (!list().isLastResult) store.dispatch(getNextSearchLoads());
    return ids();
  };
  return { world, store, requests, list, ids, readToTheEnd };
};

// Some posters hide their name, by which the service sorts all the same.
const comparable = KeysSortBy.filter(({ field }) => field !== LoadSortCategory.COMPANY);
/**
 * The direction is written over the option's own.
 */
const bothWays = comparable.flatMap(option =>
  Object.values(LoadSortDirection).map(direction => ({ ...option, direction })),
);

test.each(bothWays)('$title, $direction: a new load appears where the service puts it', option => {
  const { world, store, list, readToTheEnd } = createSearch();
  const request: LoadSearchRequest = {
    ...createDefaultLoadSearchRequest(),
    origin: aroundDallas,
    saveAsRecentSearch: false,
  };
  request.metadata.sortBy = keySortByToLoadSearchSort(option);
  store.dispatch(searchLoads(request));
  const before = readToTheEnd();
  // A repeated ID counts once in the set, so it cannot make up for a load that paging left out.
  expect(new Set(before).size).toBe(list().totalLoadsCount);

  const posted = ['Dallas, TX', 'Houston, TX', 'Austin, TX'].map(
    (from, index) => postLoad(world, { from, age: 20 * index }).load.id,
  );
  store.dispatch(performAutoRefresh());
  expect(list().newLoadIds.sort()).toEqual(posted.sort());
  expect(list().totalLoadsCount).toBe(before.length + posted.length);
  // Taken before the next search replaces the list.
  const refreshed = list().loads.map(({ id }) => id);

  store.dispatch(searchLoads(request));
  // A new search has to be paged to its end before the two orders can be compared.
  expect(refreshed).toEqual(readToTheEnd());
});

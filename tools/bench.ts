/*
 * Measures what it costs to take a search answer into the store, then starts the two browser
 * measurements. Functions in takeIn are keyed by the label that is printed for them; each gets a
 * parsed answer and runs a reducer on it. The answer is made once as text and parsed anew for each
 * run, so that a reducer is handed fresh loads. Parsing is timed alone as well, and the printed
 * figure is the quotient of the two medians.
 */
import { createBrokers } from '../service/data/companies';
import { createLoad } from '../service/data/loads';
import { createRandom } from '../service/data/random';
import { createPaginatedListReducer } from '../src/store/core/paginatedList';
import { createLoadSearchActions } from '../src/store/loadSearch/core/actions';
import { initialState } from '../src/store/loadSearch/core/initialState';
import { createLoadSearchReducer } from '../src/store/loadSearch/core/reducer';
import type { LoadSearchState } from '../src/store/loadSearch/core/types';
import type { Load } from '../src/util/domain/load';
import { LoadSortCategory, LoadSortDirection } from '../src/util/domain/searchRequest';
import { extractId } from '../src/util/misc/ids';
import { measureScrolling } from './benchScroll';
import { measureStart } from './benchStart';
import { main } from './run';
import { findBundle } from './staticServer';

const LOADS = 2000;
const ROUNDS = 60;

type Answer = { loads: Load[] };

/** Takes the parsed answer into a fresh state. */
const takeIn: Record<string, (answer: Answer) => unknown> = {};

const request = { offset: 0, limit: LOADS };
const list = createPaginatedListReducer<Load, typeof request, Answer>({
  reducerKey: 'loads',
  firstRequest: request,
  getEntriesFromResponse: ({ loads }) => loads,
  keyOf: extractId,
});
takeIn['paged list'] = payload =>
  list.reducer(list.initialState, list.actions.fetchEntriesResponse({ success: true, payload }, request));

const actions = createLoadSearchActions('loadSearch');
const reduce = createLoadSearchReducer(actions);
/**
 * isNextPage stands after the spread, so it wins over whatever the action creator puts there.
 */
const found = (isNextPage: boolean) => (payload: Answer, state: LoadSearchState) =>
  reduce(state, {
    ...actions.loadsSearchResponse({ success: true, payload }),
    isNextPage,
  });
const sortOrder = [{ field: LoadSortCategory.ORIGIN, direction: LoadSortDirection.Asc }];
const refreshing = { ...initialState, isAutoRefreshing: true };
takeIn['found loads'] = payload => found(false)(payload, initialState);
// The function reads shown only when it is called, in the loop below, by which time that constant
// is set. Called before, it would throw.
takeIn['found loads, next page'] = payload => found(true)(payload, { ...initialState, loads: shown });
takeIn['found loads, refreshed'] = ({ loads }) =>
  reduce(
    { ...refreshing, loads: shown },
    actions.autoRefreshed({ success: true, payload: { refreshedLoads: loads, metadata: { sortOrder } } }),
  );

/**
 * Ids run from "0" to "1999", so that shown can repeat half of them.
 */
const createAnswerText = () => {
  const random = createRandom(1);
  const brokers = createBrokers(random);
  const loads = Array.from({ length: LOADS }, (_, index) => createLoad(random, String(index), brokers).load);
  return JSON.stringify({ loads } satisfies Answer);
};

/**
 * Sorts the given array in place and takes the upper of two middles: of 60 values the one at index
 * 30. An empty array gives 0.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/** Both sides take turns, so that whatever else the machine does slows both. */
const ratio = (whole: () => void, part: () => void) => {
  const times = { whole: [] as number[], part: [] as number[] };
  const measure = (work: () => void) => {
    const start = performance.now();
    work();
    return performance.now() - start;
  };
  for (let round = 0; round < ROUNDS; round++) {
    times.part.push(measure(part));
    times.whole.push(measure(whole));
  }
  return median(times.whole) / median(times.part);
};

const text = createAnswerText();
const parse = () => JSON.parse(text) as Answer;
/** On screen when the answer comes: half of it, and as many others. */
const shown = parse().loads.map((load, index) => (index % 2 ? load : { ...load, id: `shown ${load.id}` }));
console.log(`An answer of ${LOADS} loads, from its text to the new state (parsing alone = 1):`);
for (const [name, reduce] of Object.entries(takeIn)) {
  // The parse is part of both sides. If it takes 4 ms alone and 5 ms together with the reducer,
  // the line shows 1.25.
  console.log(`  ${name}: ${ratio(() => reduce(parse()), parse).toFixed(2)}`);
}

main(async () => {
  const bundle = findBundle();
  await measureScrolling(bundle);
  await measureStart(bundle);
});

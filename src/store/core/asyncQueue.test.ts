/*
 * Sends rows of actions through a store with two queue groups and checks the order in which they
 * come out. A held action is missing from the outcome until its release, so a row shows both what
 * waits and what lets it go. The groups and the reset type feed the table, and one body runs all
 * its rows.
 */
import { createTestStore } from '@/store/testStore';
import { resetAppState } from './reset';
import type { QueueEntry } from './types';

/**
 * MORE stands twice, so either FETCHED or LAST ends it. URGENT waits for FETCH and URGENT alone,
 * and so passes a COUNT, whether under way or in line.
 */
const group: QueueEntry[] = [
  { initial: 'FETCH', complete: 'FETCHED' },
  { initial: 'MORE', complete: 'FETCHED', overrideExisting: true },
  { initial: 'MORE', complete: 'LAST', overrideExisting: true },
  { initial: 'COUNT', complete: 'COUNTED' },
  { initial: 'URGENT', complete: 'URGENT_DONE', waitsOnlyFor: ['FETCH', 'URGENT'] },
];
const other: QueueEntry[] = [{ initial: 'OTHER', complete: 'OTHER_DONE' }];

const reset = resetAppState().type;

// In the third row COUNT stands between MORE1 and MORE2, so MORE2 replaces nothing and joins the
// end.
test.each<[string, string[], string[]]>([
  ['a count waits for the search', ['FETCH', 'COUNT', 'FETCHED'], ['FETCH', 'FETCHED', 'COUNT']],
  [
    'of several requests for more the last is left',
    ['FETCH', 'MORE1', 'MORE2', 'FETCHED'],
    ['FETCH', 'FETCHED', 'MORE2'],
  ],
  [
    'only the last in line gives way',
    ['FETCH', 'MORE1', 'COUNT', 'MORE2', 'FETCHED', 'LAST', 'COUNTED'],
    ['FETCH', 'FETCHED', 'MORE1', 'LAST', 'COUNT', 'COUNTED', 'MORE2'],
  ],
  ['a second search follows the first', ['FETCH', 'FETCH', 'FETCHED'], ['FETCH', 'FETCHED', 'FETCH']],
  ['an answer that nobody waits for passes', ['FETCHED', 'FETCH'], ['FETCHED', 'FETCH']],
  [
    'an answer that waited passes without blocking',
    ['FETCH', 'COUNTED', 'COUNT', 'FETCHED'],
    ['FETCH', 'FETCHED', 'COUNTED', 'COUNT'],
  ],
  ['an urgent request overtakes what is under way', ['COUNT', 'URGENT', 'MORE'], ['COUNT', 'URGENT']],
  [
    'an urgent request waits for some, but not behind others that wait',
    ['FETCH', 'COUNT', 'URGENT1', 'URGENT2', 'FETCHED', 'URGENT_DONE', 'URGENT_DONE'],
    ['FETCH', 'FETCHED', 'URGENT1', 'URGENT_DONE', 'URGENT2', 'URGENT_DONE', 'COUNT'],
  ],
  ['groups and strangers never wait', ['FETCH', 'OTHER', 'STRANGER'], ['FETCH', 'OTHER', 'STRANGER']],
  [
    'a sign-out forgets all',
    ['FETCH', 'COUNT', reset, 'FETCH', 'FETCHED'],
    ['FETCH', reset, 'FETCH', 'FETCHED'],
  ],
])('%s', (_name, dispatched, expected) => {
  const { store, actions } = createTestStore([{ queueGroups: [group, other] }]);
  // A final digit tells apart actions of one type: MORE1 and MORE2 are both sent as MORE.
  for (const name of dispatched) store.dispatch({ type: name.replace(/\d$/, ''), name });
  expect(actions.map(({ name }) => name)).toEqual(expected);
});

/*
 * Checks when a call that got no answer is sent again under its old correlation id and when it
 * counts as new. A recording facade plays prepared answers and keeps the requests, whose headers
 * are then compared. Most scenarios are summed up by `sent` as a row of letters, so the expected
 * string shows both shared ids and repeats.
 */
import { firstValueFrom, of, Subject } from 'rxjs';
import { type Clients, createClients } from '@/network/clients/createClients';
import { createRecordingFacade } from '@/network/recordingFacade';
import { CORRELATION_HEADER } from './requestConfig';
import { ApiError, ApiResponseSuccess, type ApiResult, type ApiResult$ } from './types';

/**
 * Status -1 is no refusal, so the call stays unanswered; the 400 below settles it just as a
 * success does.
 */
const lost = new ApiError(-1);
const created = new ApiResponseSuccess(200, { id: 'record' });
const refused = new ApiError(400);
const gone = new ApiError(404);

/**
 * Answers are used up in the order of the requests. Past the end of the list each request gets
 * `created`.
 */
const setUp = (...answers: ApiResult[]) => {
  const { facade, requests } = createRecordingFacade((_, index) => of(answers[index] ?? created));
  /** Equal letters went out under one id; a star marks a repeat. */
  const sent = () => {
    const ids = requests.map(({ headers }) => headers?.[CORRELATION_HEADER] ?? '');
    return requests
      .map(({ headers }, index) => {
        // Counts the different ids up to the first use of this one. With ids x, x, y the third is
        // first seen at index 2, the slice holds two different ids, and the letter is b.
        const letter = 'abcdef'[new Set(ids.slice(0, ids.indexOf(ids[index] ?? '') + 1)).size - 1];
        return `${letter}${headers?.['TVX-Is-Request-Retry'] ? '*' : ''}`;
      })
      .join(' ');
  };
  const create = (name: string) => firstValueFrom(facade.create$('/folders', { name }));
  const remove = (id: string) => firstValueFrom(facade.delete$(`/folders/${id}`));
  return { facade, sent, create, remove };
};

// In the first row the 504 settles nothing, so the third call is still a repeat. Its success
// removes the entry, and the fourth call gets a new id.
test.each([
  ['no answer makes the same words a repeat', [lost, new ApiError(504), created], 'a a* a* b'],
  ['an answer ends it', [created, refused, created], 'a b c d'],
])('%s', async (_, answers, expected) => {
  const { create, sent } = setUp(...answers);
  for (let time = 0; time < 4; time++) await create('Rates');
  expect(sent()).toBe(expected);
});

test('other words, another user and another hour make a new record', async () => {
  jest.useFakeTimers();
  const { facade, create, sent } = setUp(lost, lost, lost, lost, lost);
  await create('Rates');
  await create('Bills');
  facade.forgetUnanswered();
  await create('Rates');
  // 3,500,000 ms is still below `REPEAT_MS`, so the next call is a repeat, which also restarts the
  // clock. The later step of 3,600,000 ms is counted from that repeat and is no longer below the
  // limit, hence d.
  jest.advanceTimersByTime(3_500_000);
  await create('Rates');
  jest.advanceTimersByTime(3_600_000);
  await create('Rates');
  expect(sent()).toBe('a b c c* d');
  jest.useRealTimers();
});

test('a deletion that finds nothing has worked, whoever did it', async () => {
  const { remove } = setUp(lost, gone);
  expect(await remove('1')).toBe(lost);
  expect(await remove('1')).toMatchObject({ success: true });
});

// Both calls share one entry because the second starts before any answer. Once the success has
// marked it answered, the loss that follows cannot put it back, so the third call gets a fresh id.
test('of two calls under way, one answer is enough', async () => {
  const answers = [new Subject<ApiResult>(), new Subject<ApiResult>()];
  const { facade, requests } = createRecordingFacade((_, index) => answers[index] ?? of(created));
  const create = () => facade.create$('/folders', { name: 'Rates' }).subscribe();
  create();
  create();
  answers[0]?.next(created);
  answers[1]?.next(lost);
  create();
  const [first, second, third] = requests.map(({ headers }) => headers?.[CORRELATION_HEADER]);
  expect(second).toBe(first);
  expect(third).not.toBe(first);
});

test.each<[string, (clients: Clients) => ApiResult$]>([
  ['changed', ({ postTruck }) => postTruck.updateTruckAvailability$('1', {})],
  ['deleted', ({ postTruck }) => postTruck.deleteTruckAvailability$('1')],
])('a post made without an answer and %s since is made anew by the same words', async (_, change) => {
  const { facade, requests } = createRecordingFacade(() => of(lost));
  const clients = createClients(facade, false);
  const make = () => firstValueFrom(clients.postTruck.addTruckAvailability$({ truckId: '7' } as never));
  const sendPapers = () => firstValueFrom(clients.documents.sendDocuments$({} as never));
  const isRepeat = () => requests.at(-1)?.headers?.['TVX-Is-Request-Retry'] === 'true';
  await make();
  await sendPapers();
  // Deleting a truck must leave the unanswered post alone, so the next `make` is still a repeat.
  await firstValueFrom(clients.trucks.deleteTruck$('8'));
  await make();
  expect(isRepeat()).toBe(true);
  await firstValueFrom(change(clients));
  await make();
  expect(isRepeat()).toBe(false);
  // The change to the post forgets posts only; the documents sent earlier are still waiting for an
  // answer.
  await sendPapers();
  expect(isRepeat()).toBe(true);
});

test('of prices that are looked for the last counts, so an earlier one sent again is new', async () => {
  const { facade, sent } = setUp(lost, lost, lost);
  // A success without data means that nothing was found, so the failure stands and the call stays
  // unanswered.
  const notThere = () => of(new ApiResponseSuccess(200, undefined));
  for (const price of [900, 900, 950, 900])
    await firstValueFrom(facade.create$('/bids', { price }, undefined, undefined, notThere));
  expect(sent()).toBe('a a* b c');
});

// The lookup turns the lost call into a success, which clears the entry. The same words then go
// out under a second id.
test('a record that is found after a failure counts as the answer', async () => {
  const { facade, sent } = setUp(lost);
  const create = () =>
    firstValueFrom(
      facade.create$('/bids', {}, undefined, undefined, () => of(new ApiResponseSuccess(200, 'found'))),
    );
  expect(await create()).toMatchObject({ success: true, data: 'found' });
  await create();
  expect(sent()).toBe('a b');
});

/*
 * Tests that mileage and reports stay with their own load, and that the user hears the truth about
 * an export. The file system and the handover to the phone are mocked; the service answers when
 * the test says so. Requests are numbered from 0 in the order they are made, and reply and fail
 * name them by that number.
 */
import { exportFileToOS } from '@/platform/exportFile';
import { fileCache } from '@/platform/fileCache';
import { createScriptedStore } from '@/store/scriptedStore';
import { toast } from '@/store/toast';
import { DownloadState } from '@/util/domain/document';
import { route } from '.';
import * as actions from './actions';

jest.mock('@/platform/exportFile', () => ({ exportFileToOS: jest.fn() }));
jest.mock('@/platform/fileCache', () => ({
  fileCache: { cacheFile: jest.fn(), getCachedPath: (name: string) => name },
}));
const write = jest.mocked(fileCache.cacheFile);
const hand = jest.mocked(exportFileToOS);

const request = { stops: [] };

const setUp = () => {
  // The mocks are shared by the tests, so calls and results of an earlier one are wiped here; by
  // default writing and handing over succeed.
  write.mockReset().mockResolvedValue(true);
  hand.mockReset().mockResolvedValue(DownloadState.success);
  const { store, actions: sent, reply, fail } = createScriptedStore([route, toast]);
  return {
    store,
    trip: (id: string) => store.getState().pcmiler.trips[id],
    reply,
    fail,
    // Gives the messages of all toasts since the set-up, not just the new ones, so a second call
    // repeats the first.
    toasts: async () => {
      // Saving runs through several promises; a timer fires after those that are already settled,
      // so their toasts are in by then.
      await new Promise(resolve => setTimeout(resolve));
      return sent.filter(({ type }) => type === 'DISPLAY_TOAST').map(({ message }) => message);
    },
  };
};

test('each load has its own mileage, whichever answer comes last', () => {
  const { store, trip, reply, fail } = setUp();
  const mileage = (state: string) => ({ us: { mileages: [{ state, mileage: 1 }] } });
  store.dispatch(actions.fetchStateMileage('1'));
  store.dispatch(actions.closeTrip('1'));
  store.dispatch(actions.fetchStateMileage('2'));
  // Request 1 belongs to load 2 and is answered first; request 0, for the closed load 1, comes
  // later and must neither bring back its entry nor replace TX.
  reply(1, mileage('TX'));
  reply(0, mileage('OK'));
  expect(trip('1')).toBeUndefined();
  expect(trip('2')?.stateMileage).toEqual(mileage('TX'));

  store.dispatch(actions.fetchStateMileage('2'));
  // The third request fails: the old mileage is gone and loading has ended.
  fail(2);
  expect(trip('2')).toMatchObject({ isLoadingStateMileage: false, stateMileage: undefined });
});

test('exports the report of this load and no other', async () => {
  const { store, reply, fail, toasts } = setUp();
  store.dispatch(actions.fetchExportReport('1', request));
  reply(0, 'State,Miles\nTX,1');
  store.dispatch(actions.fetchExportReport('2', request));
  fail(1);

  // Load 2 has no report since request 1 failed. The press shows an error, writes nothing,
  // although load 1 has a report, and starts request 2.
  store.dispatch(actions.exportReport('2', request));
  expect(await toasts()).toEqual(['Download document error']);
  expect(write).not.toHaveBeenCalled();

  // Asked for again: the next press waits for it.
  store.dispatch(actions.exportReport('2', request));
  reply(2, 'State,Miles\nOK,2\r\n');
  expect(await toasts()).toEqual(['Download document error', 'Download document success']);
  // One file was written, and the service's text, down to its line ending, follows the title
  // unchanged.
  expect(write.mock.calls.map(([, text, encoding]) => [text, encoding])).toEqual([
    ['IFTA report\nState,Miles\nOK,2\r\n', 'utf8'],
  ]);
  expect(hand.mock.calls[0]?.[0].fileName).toMatch(/^trip-mileage-report-\d{4}-\d\d-\d\d\.csv$/);
});

test('a file that could not be written is not called a success', async () => {
  const { store, reply, toasts } = setUp();
  // With the write refused, saveReport stops before the handover.
  write.mockResolvedValue(false);
  store.dispatch(actions.fetchExportReport('1', request));
  reply(0, 'TX,1');
  store.dispatch(actions.exportReport('1', request));
  expect(await toasts()).toEqual(['Download document error']);
  expect(hand).not.toHaveBeenCalled();
});

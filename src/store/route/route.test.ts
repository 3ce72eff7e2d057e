import { Subject } from 'rxjs';
import { ApiError, ApiResponseSuccess, type ApiResult } from '@/network/http/types';
import { exportFileToOS } from '@/platform/exportFile';
import { fileCache } from '@/platform/fileCache';
import { createTestStore } from '@/store/testStore';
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
  write.mockReset().mockResolvedValue(true);
  hand.mockReset().mockResolvedValue(DownloadState.success);
  const answers: Subject<ApiResult>[] = [];
  const { store, actions: sent } = createTestStore([route, toast], () => {
    const answer = new Subject<ApiResult>();
    answers.push(answer);
    return answer;
  });
  return {
    store,
    trip: (id: string) => store.getState().pcmiler.trips[id],
    answer: (index: number, result: unknown) => {
      answers[index]?.next(result instanceof ApiError ? result : new ApiResponseSuccess(200, result));
      answers[index]?.complete();
    },
    toasts: async () => {
      await new Promise(resolve => setTimeout(resolve));
      return sent.filter(({ type }) => type === 'DISPLAY_TOAST').map(({ message }) => message);
    },
  };
};

test('each load has its own mileage, whichever answer comes last', () => {
  const { store, trip, answer } = setUp();
  const mileage = (state: string) => ({ us: { mileages: [{ state, mileage: 1 }] } });
  store.dispatch(actions.fetchStateMileage('1'));
  store.dispatch(actions.closeTrip('1'));
  store.dispatch(actions.fetchStateMileage('2'));
  answer(1, mileage('TX'));
  answer(0, mileage('OK'));
  expect(trip('1')).toBeUndefined();
  expect(trip('2')?.stateMileage).toEqual(mileage('TX'));

  store.dispatch(actions.fetchStateMileage('2'));
  answer(2, new ApiError(500));
  expect(trip('2')).toMatchObject({ isLoadingStateMileage: false, stateMileage: undefined });
});

test('exports the report of this load and no other', async () => {
  const { store, answer, toasts } = setUp();
  store.dispatch(actions.fetchExportReport('1', request));
  answer(0, 'State,Miles\nTX,1');
  store.dispatch(actions.fetchExportReport('2', request));
  answer(1, new ApiError(500));

  store.dispatch(actions.exportReport('2', request));
  expect(await toasts()).toEqual(['Download document error']);
  expect(write).not.toHaveBeenCalled();

  // Asked for again: the next press waits for it.
  store.dispatch(actions.exportReport('2', request));
  answer(2, 'State,Miles\nOK,2\r\n');
  expect(await toasts()).toEqual(['Download document error', 'Download document success']);
  expect(write.mock.calls.map(([, text, encoding]) => [text, encoding])).toEqual([
    ['IFTA report\nState,Miles\nOK,2\r\n', 'utf8'],
  ]);
  expect(hand.mock.calls[0]?.[0].fileName).toMatch(/^trip-mileage-report-\d{4}-\d\d-\d\d\.csv$/);
});

test('a file that could not be written is not called a success', async () => {
  const { store, answer, toasts } = setUp();
  write.mockResolvedValue(false);
  store.dispatch(actions.fetchExportReport('1', request));
  answer(0, 'TX,1');
  store.dispatch(actions.exportReport('1', request));
  expect(await toasts()).toEqual(['Download document error']);
  expect(hand).not.toHaveBeenCalled();
});

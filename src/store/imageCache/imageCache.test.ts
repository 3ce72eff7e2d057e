/*
 * Checks the image epic together with its reducer. `run` sends one request for the logo through
 * the epic with a mocked API, then feeds the resulting actions to the reducer, so each test sees
 * both the call and the cache it leads to.
 */
import { lastValueFrom, of, Subject, toArray } from 'rxjs';
import { ApiError, ApiResponseSuccess, type ApiResult$ } from '@/network/http/types';
import type { AppAction, RootState, StateStream } from '@/store/core/types';
import { fetchedImage, fetchImage } from './actions';
import { createCachedImageEpic } from './effects';
import { imageCacheReducer } from './reducer';

const logo = 'https://images.example/logo.png';

const run = async (cache: Record<string, string>, answer: ApiResult$) => {
  const get$ = jest.fn(() => answer);
  // The epic only reads the current `value`, so the subject never has to emit.
  const state$ = Object.assign(new Subject<RootState>(), {
    value: { imageCache: { cache } },
  }) as unknown as StateStream;
  const actions = await lastValueFrom(
    createCachedImageEpic({ get$ } as never)(of(fetchImage(logo)), state$).pipe(toArray()),
  );
  // Starts from the same cache that the epic saw, as the store would.
  const state = actions.reduce((current, action: AppAction) => imageCacheReducer(current, action), { cache });
  return { get$, state };
};

test('keeps a fetched logo and asks for it without the user’s token', async () => {
  const { get$, state } = await run({}, of(new ApiResponseSuccess(200, 'R0lG')));
  expect(state.cache).toEqual({ [logo]: 'R0lG' });
  expect(get$).toHaveBeenCalledWith(
    logo,
    undefined,
    { responseType: 'arraybuffer' },
    expect.objectContaining({ allowUnauthenticated: true, shouldPreventLoginRedirect: true }),
  );
});

test('does not fetch a known logo again', async () => {
  // The mock would answer with `new`; the unchanged `R0lG` shows that the success without payload
  // overwrote nothing.
  const { get$, state } = await run({ [logo]: 'R0lG' }, of(new ApiResponseSuccess(200, 'new')));
  expect(get$).not.toHaveBeenCalled();
  expect(state.cache).toEqual({ [logo]: 'R0lG' });
});

test('holds nothing for a failed or empty answer, so that the next display asks again', async () => {
  expect((await run({}, of(new ApiError(404)))).state.cache).toEqual({});
  // An empty text is given straight to the reducer, which must not store it although the response
  // is a success.
  expect(imageCacheReducer({ cache: {} }, fetchedImage(logo, { success: true, payload: '' })).cache).toEqual(
    {},
  );
});

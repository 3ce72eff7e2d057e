/*
 * Drives the start-up check with fake timers and an answer given by hand, to show both the giving
 * up and the late success.
 */
import { of, Subject } from 'rxjs';
import { ApiResponseSuccess, type ApiResult } from '@/network/http/types';
import type { Services } from '@/network/services';
import { createTestStore } from '@/store/testStore';
import { authentication } from '.';
import { checkLogin } from './actions';

test('a start without an answer offers to try again, and goes on when the answer comes', () => {
  // Has to come before the dispatch, so that the time limit of the check runs on the fake clock.
  jest.useFakeTimers();
  const answer$ = new Subject<ApiResult<{ refreshToken: string }>>();
  const { store } = createTestStore([authentication], undefined, {
    authenticationStorage: { retrieveToken$: () => of({ success: true, data: 'token' }) },
    tokenRefresher: { authenticateUser$: () => answer$ },
  } as unknown as Services);
  const state = () => store.getState().authentication;
  store.dispatch(checkLogin());
  jest.advanceTimersByTime(9_000);
  expect(state()).toMatchObject({ isLoading: true, didLoginCheckFail: false });
  // Makes 11 seconds in all: the limit lies between 9 and 11.
  jest.advanceTimersByTime(2_000);
  expect(state()).toMatchObject({ isLoading: false, didLoginCheckFail: true });
  // Giving up does not end the request, so its late answer still signs the user in.
  answer$.next(new ApiResponseSuccess(200, { refreshToken: 'token' }));
  expect(state()).toMatchObject({ isLoggedIn: true, isLoginChecked: true });
  jest.useRealTimers();
});

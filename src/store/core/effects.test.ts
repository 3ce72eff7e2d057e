/*
 * Checks reducers, service calls and the running of effects, the latter two through a store that
 * records its actions. Such a test builds its own store from small features, dispatches, and
 * compares what was recorded or what the state holds. Stubbed service answers come either at once,
 * through `of`, or when the test pushes them through a Subject; fake timers move the pauses.
 */
import { ignoreElements, map, mergeMap, of, Subject, tap } from 'rxjs';
import { ApiError, ApiResponseSuccess, type ApiResult } from '@/network/http/types';
import { createTestStore } from '@/store/testStore';
import { action, apiAction } from './actions';
import { afterQuiet, answer } from './effects';
import type { Feature } from './feature';
import { createReducer } from './reducer';
import { resetAppState } from './reset';
import { ofType } from './streams';
import type { AppAction, Epic } from './types';

type Counter = { total: number };
const increment = action('INCREMENT');
const ask = action('ASK', (text = '') => ({ text }));
const breakIt = action('BREAK');
const counter = createReducer<Counter>({ total: 0 }, on => {
  on(increment, state => void (state.total += 1));
});
const counterSlice = { slices: { counter } } as unknown as Feature;
const totalOf = (state: object) => (state as { counter: Counter }).counter.total;

const types = (actions: readonly AppAction[]) => actions.map(({ type }) => type);

describe('reducers', () => {
  const initial = { total: 0 };

  test('an unchanged state stays the same object, and the first reducer that changes it wins', () => {
    const same = action('SAME');
    const reducer = createReducer<Counter>(
      initial,
      on => {
        on(same, state => void (state.total = 0));
        on(increment, state => void (state.total += 1));
      },
      state => state,
      (state, { type }) => (type === 'INIT' ? state : { total: 10 }),
      () => ({ total: 20 }),
    );
    // Without a state the initial object itself comes back, although the third reducer would
    // answer ANY with 10.
    expect(reducer(undefined, { type: 'ANY' })).toBe(initial);
    expect(reducer(initial, increment())).toEqual({ total: 1 });
    // Setting 0 to 0 changes nothing, nor does `state => state`, so the third reducer decides with
    // 10 and the 20 of the fourth does not count.
    expect(reducer(initial, same())).toEqual({ total: 10 });
    expect(counter(initial, { type: 'ANY' })).toBe(initial);
  });

  // The second case replaces the first for INCREMENT only: it gives 5, while ASK still adds 1.
  test('of two cases for one action the later one counts', () => {
    const reducer = createReducer<Counter>(initial, on => {
      on([increment, ask], state => void (state.total += 1));
      on(increment, () => ({ total: 5 }));
    });
    expect(reducer(initial, increment())).toEqual({ total: 5 });
    expect(reducer(initial, ask())).toEqual({ total: 1 });
  });
});

describe('calls', () => {
  const success = new ApiResponseSuccess(200, 'data', { 'tvx-fd': 'flow' });
  const failure = new ApiError(500);

  test('their outcome travels with flow and question', () => {
    const fetchIt = apiAction<string, string>('FETCH');
    const { store, actions } = createTestStore(
      [
        {
          effects: ({ rawApiService }) => [
            answer(fetchIt, () => rawApiService.get$<string>('/'), fetchIt.done),
          ],
        },
      ],
      (_, index) => of(index === 0 ? success : failure),
    );
    store.dispatch(fetchIt('question'));
    store.dispatch(fetchIt('again'));
    // The stub answers at once, so each question is directly followed by its answer: places 0 and
    // 2 hold the questions, 1 and 3 the answers.
    expect(actions[1]).toMatchObject({
      type: 'COMPLETE.FETCH',
      response: { success: true, payload: 'data', headers: success.headers },
      flowID: 'flow',
      fetchData: 'question',
      outcome: { isSuccess: true },
    });
    expect(actions[3]).toMatchObject({ response: { success: false, error: failure }, fetchData: 'again' });
  });

  test('a burst makes one call, for its last action', () => {
    jest.useFakeTimers();
    const call = jest.fn((_: { text: string }) => of(failure));
    const { store, actions } = createTestStore([
      { effects: () => [answer(ask, call, () => [increment(), breakIt()], afterQuiet(300))] },
    ]);
    for (const text of ['a', 'ab', 'abc']) {
      store.dispatch(ask(text));
      jest.advanceTimersByTime(100);
    }
    // The texts go out at 0, 100 and 200 ms, and the clock now stands at 300. Each text restarts
    // the pause, so the call is due at 200 + 300 = 500: at 499 nothing has been sent, one step
    // later only `abc` is.
    jest.advanceTimersByTime(199);
    expect(call).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1);
    expect(call.mock.calls.map(([{ text }]) => text)).toEqual(['abc']);
    expect(types(actions).slice(3)).toEqual(['INCREMENT', 'BREAK']);
    jest.useRealTimers();
  });

  test('an answer that comes after the next burst has begun is not told', () => {
    jest.useFakeTimers();
    const late$ = new Subject<typeof failure>();
    const { store, actions } = createTestStore([
      {
        effects: () => [
          answer(
            ask,
            () => late$,
            () => increment(),
            afterQuiet(300),
          ),
        ],
      },
    ]);
    store.dispatch(ask('a'));
    jest.advanceTimersByTime(300);
    // The outer `switchMap` drops the running call as soon as `b` arrives, not when its pause
    // ends, so nobody listens to `late$` any more.
    store.dispatch(ask('b'));
    late$.next(failure);
    expect(types(actions)).not.toContain('INCREMENT');
    jest.useRealTimers();
  });
});

describe('running effects', () => {
  test('see the state that their action produced, and speak in order', () => {
    const seen: number[] = [];
    const echo =
      (name: string): Epic =>
      (action$, state$) =>
        action$.pipe(
          ofType(increment),
          tap(() => seen.push(totalOf(state$.value))),
          mergeMap(() => [{ type: `${name}1` }, { type: `${name}2` }]),
        );
    const { store, actions } = createTestStore([counterSlice, { effects: () => [echo('A'), echo('B')] }]);
    store.dispatch(increment());
    store.dispatch(increment());
    expect(seen).toEqual([1, 1, 2, 2]);
    // What an effect emits is queued until the action has reached both effects, so B sees
    // INCREMENT before A1 is dispatched. The second round starts after the first has drained.
    const round = ['INCREMENT', 'A1', 'A2', 'B1', 'B2'];
    expect(types(actions)).toEqual([...round, ...round]);
  });

  test('one that throws begins again alone', () => {
    const fragile: Epic = action$ =>
      action$.pipe(
        ofType(ask, breakIt),
        map(({ type }) => {
          // The error ends this subscription, and the middleware subscribes the epic anew during
          // the same delivery. A Subject hands a value only to those who were subscribed when it
          // was sent, so the new run does not meet BREAK again.
          if (type === 'BREAK') throw new Error('broken');
          return { type: 'FRAGILE' };
        }),
      );
    let waiting = 0;
    const steady: Epic = action$ =>
      action$.pipe(
        ofType(ask, breakIt),
        map(() => ({ type: `STEADY${(waiting += 1)}` })),
      );
    const { store, actions } = createTestStore([{ effects: () => [fragile, steady] }]);
    ['ASK', 'BREAK', 'ASK'].forEach(type => store.dispatch({ type }));
    expect(types(actions)).toEqual([
      'ASK',
      'FRAGILE',
      'STEADY1',
      'BREAK',
      'STEADY2',
      'ASK',
      'FRAGILE',
      'STEADY3',
    ]);
  });

  test('one that cannot begin is left out', () => {
    const hopeless: Epic = () => {
      // `defer` turns the throw into an error while the effect is still starting, and then no new
      // start is tried: it would throw again without end.
      throw new Error('hopeless');
    };
    const { store } = createTestStore([counterSlice, { effects: () => [hopeless] }]);
    store.dispatch(increment());
    expect(totalOf(store.getState())).toBe(1);
  });

  test('what the old user did last sets nothing off in the fresh state', () => {
    const refused = action('REFUSED');
    const last = action('LAST');
    const signOut: Epic = action$ =>
      action$.pipe(
        ofType(refused),
        tap(() => {
          // Both go through the reducers at once, but their delivery to the effects waits until
          // that of REFUSED is finished. By then the session has moved on: LAST still reaches
          // `next`, yet HIS DATA belongs to the session before and is dropped.
          store.dispatch(last());
          store.dispatch(resetAppState());
        }),
        ignoreElements(),
      );
    const next: Epic = action$ =>
      action$.pipe(
        ofType(last),
        map(() => ({ type: 'HIS DATA' })),
      );
    const { store, actions } = createTestStore([{ effects: () => [signOut, next] }]);
    store.dispatch(refused());
    expect(types(actions)).toEqual(['REFUSED', 'LAST', resetAppState().type]);
  });

  test('an answer that was asked for before a sign-out never arrives after it', () => {
    const fetchIt = apiAction<string>('FETCH');
    const answer$ = new Subject<ApiResult<string>>();
    const { store, actions, requests } = createTestStore(
      [
        {
          effects: ({ rawApiService }) => [
            answer(fetchIt, () => rawApiService.get$<string>('/'), fetchIt.done),
          ],
        },
      ],
      (_request, index) => (index === 0 ? answer$ : of(new ApiResponseSuccess(200))),
    );
    store.dispatch(fetchIt());
    store.dispatch(resetAppState());
    // The reset unsubscribed the effect that was waiting, so this reaches nobody. The one
    // completion counted below belongs to the second question.
    answer$.next(new ApiResponseSuccess(200, 'old'));
    store.dispatch(fetchIt());
    expect(requests).toHaveLength(2);
    expect(types(actions).filter(type => type === fetchIt.done.type)).toHaveLength(1);
  });
});

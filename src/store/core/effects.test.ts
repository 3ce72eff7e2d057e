import { delay, ignoreElements, lastValueFrom, map, mergeMap, of, Subject, tap, toArray } from 'rxjs';
import { ApiError, ApiResponseSuccess, type ApiResult } from '@/network/http/types';
import { createTestStore } from '@/store/testStore';
import { createApiAction, createApiActionWithFetchData, createResponseAction } from './actions';
import { simpleApiEpicToAction, standardApiEpic } from './effects';
import { createMergedReducer, createReducer } from './reducer';
import { resetAppState } from './reset';
import { ofType } from './streams';
import type { AppAction, Epic, Feature } from './types';

type Counter = { total: number };
const increment = { INCREMENT: (state: Counter) => void (state.total += 1) };
const counterSlice = (reducer = createReducer<Counter>({ total: 0 }, increment)) =>
  ({ slices: { counter: reducer } }) as unknown as Feature;
const totalOf = (state: object) => (state as { counter: Counter }).counter.total;

const types = (actions: readonly AppAction[]) => actions.map(({ type }) => type);

describe('reducers', () => {
  const initial = { total: 0 };

  test('an unchanged state stays the same object, and the first reducer that changes it wins', () => {
    const reducer = createReducer<Counter>(
      initial,
      { SAME: state => void (state.total = 0), ...increment },
      state => state,
      (state, { type }) => (type === 'INIT' ? state : { total: 10 }),
      () => ({ total: 20 }),
    );
    expect(reducer(undefined, { type: 'ANY' })).toBe(initial);
    expect(reducer(initial, { type: 'INCREMENT' })).toEqual({ total: 1 });
    expect(reducer(initial, { type: 'SAME' })).toEqual({ total: 10 });
    expect(createReducer(initial, increment)(initial, { type: 'ANY' })).toBe(initial);
  });

  test('of two cases for one action the later one counts', () => {
    const reducer = createMergedReducer<Counter>(initial, [increment, { INCREMENT: () => ({ total: 5 }) }]);
    expect(reducer(initial, { type: 'INCREMENT' })).toEqual({ total: 5 });
  });
});

describe('calls', () => {
  const success = new ApiResponseSuccess(200, 'data', { 'tvx-fd': 'flow' });
  const failure = new ApiError(500);

  test('their outcome travels with flow and question', async () => {
    const api = createApiActionWithFetchData<string, string>('FETCH');
    const run = (result: ApiResult<string>) =>
      lastValueFrom(api.createEpic$(of(api.fetchAction('question')), () => of(result)));
    expect(await run(success)).toEqual({
      type: 'COMPLETE.FETCH',
      response: { success: true, payload: 'data', headers: success.headers },
      flowID: 'flow',
      fetchData: 'question',
    });
    expect(await run(failure)).toMatchObject({ response: { success: false, error: failure } });
  });

  test('a burst makes one call, for its last action', () => {
    jest.useFakeTimers();
    const action$ = new Subject<AppAction>();
    const call = jest.fn((_: AppAction) => of(failure));
    const emitted: AppAction[] = [];
    const onError = () => [{ type: 'A' }, { type: 'B' }];
    standardApiEpic(action$, 'ASK', call, () => [], onError, 300).subscribe(action => emitted.push(action));
    for (const text of ['a', 'ab', 'abc']) {
      action$.next({ type: 'ASK', text });
      jest.advanceTimersByTime(100);
    }
    jest.advanceTimersByTime(199);
    expect(call).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1);
    expect(call.mock.calls).toEqual([[{ type: 'ASK', text: 'abc' }]]);
    expect(types(emitted)).toEqual(['A', 'B']);
    jest.useRealTimers();
  });

  test('each answer becomes one action', async () => {
    const answered = createResponseAction<string, AppAction>('ANSWERED');
    const answers = of<ApiResult<string>[]>(success, failure);
    const actions = await lastValueFrom(
      simpleApiEpicToAction(of({ type: 'ASK' }), 'ASK', () => answers, answered).pipe(toArray()),
    );
    expect(actions.map(({ response }) => response)).toEqual([
      { success: true, payload: 'data' },
      { success: false, error: failure },
    ]);
  });
});

describe('running effects', () => {
  test('see the state that their action produced, and speak in order', () => {
    const seen: number[] = [];
    const echo =
      (name: string): Epic =>
      (action$, state$) =>
        action$.pipe(
          ofType('INCREMENT'),
          tap(() => seen.push(totalOf(state$.value))),
          mergeMap(() => [{ type: `${name}1` }, { type: `${name}2` }]),
        );
    const { store, actions } = createTestStore([counterSlice(), { effects: () => [echo('A'), echo('B')] }]);
    store.dispatch({ type: 'INCREMENT' });
    store.dispatch({ type: 'INCREMENT' });
    expect(seen).toEqual([1, 1, 2, 2]);
    const round = ['INCREMENT', 'A1', 'A2', 'B1', 'B2'];
    expect(types(actions)).toEqual([...round, ...round]);
  });

  test('one that throws begins again alone', () => {
    const fragile: Epic = action$ =>
      action$.pipe(
        ofType('ASK', 'BREAK'),
        map(({ type }) => {
          if (type === 'BREAK') throw new Error('broken');
          return { type: 'FRAGILE' };
        }),
      );
    let waiting = 0;
    const steady: Epic = action$ =>
      action$.pipe(
        ofType('ASK', 'BREAK'),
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
      throw new Error('hopeless');
    };
    const { store } = createTestStore([counterSlice(), { effects: () => [hopeless] }]);
    store.dispatch({ type: 'INCREMENT' });
    expect(totalOf(store.getState())).toBe(1);
  });

  test('what the old user did last sets nothing off in the fresh state', () => {
    const signOut: Epic = action$ =>
      action$.pipe(
        ofType('REFUSED'),
        tap(() => {
          store.dispatch({ type: 'LAST' });
          store.dispatch(resetAppState());
        }),
        ignoreElements(),
      );
    const follow: Epic = action$ =>
      action$.pipe(
        ofType('LAST'),
        map(() => ({ type: 'HIS DATA' })),
      );
    const { store, actions } = createTestStore([{ effects: () => [signOut, follow] }]);
    store.dispatch({ type: 'REFUSED' });
    expect(types(actions)).toEqual(['REFUSED', 'LAST', resetAppState().type]);
  });

  test('an answer that was asked for before a sign-out never arrives after it', async () => {
    const api = createApiAction<string>('FETCH');
    const answer$ = new Subject<ApiResult<string>>();
    const { store, actions, requests } = createTestStore(
      [
        {
          effects: ({ rawApiService }) => [
            action$ => api.createEpic$(action$, () => rawApiService.get$('/')),
          ],
        },
      ],
      (_request, index) => (index === 0 ? answer$ : of(new ApiResponseSuccess(200)).pipe(delay(0))),
    );
    store.dispatch(api.fetchAction());
    store.dispatch(resetAppState());
    answer$.next(new ApiResponseSuccess(200, 'old'));
    store.dispatch(api.fetchAction());
    await new Promise(resolve => setTimeout(resolve, 5));
    expect(requests).toHaveLength(2);
    expect(types(actions).filter(type => type === api.responseType)).toHaveLength(1);
  });
});

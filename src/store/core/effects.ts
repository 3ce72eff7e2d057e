import {
  filter,
  from,
  groupBy,
  mergeMap,
  type Observable,
  type ObservableInput,
  type OperatorFunction,
  switchMap,
  timer,
} from 'rxjs';
import type { ApiResult, ApiResult$ } from '@/network/http/types';
import { type ActionCreator, type ActionResponse, toActionResponse } from './actions';
import { withFailure } from './missing';
import { ofType } from './streams';
import type { AppAction, Epic, RootState } from './types';

type Actions = AppAction | readonly AppAction[];

const listOf = <C extends ActionCreator>(creators: C | readonly C[]): readonly C[] =>
  'type' in creators ? [creators] : creators;

const asList = (actions: Actions): readonly AppAction[] =>
  'type' in actions ? [actions as AppAction] : (actions as readonly AppAction[]);

/**
 * What happens to a request that comes while an earlier one is under way: `switchMap` the newest counts,
 * `exhaustMap` it is dropped, `concatMap` it waits, `mergeMap` both go on.
 */
export type Order = <A, B>(project: (value: A) => ObservableInput<B>) => OperatorFunction<A, B>;

/** Keeps this order among those only that agree in a member: `each('loadID', switchMap)`. */
export const each =
  (member: string, order: Order): Order =>
  project =>
  source$ =>
    source$.pipe(
      groupBy(asked => (asked as AppAction)[member]),
      mergeMap(own$ => own$.pipe(order(project))),
    );

/** Only the last of a burst is sent, once the user has paused; from its start on, an earlier answer comes too late. */
export const afterQuiet =
  (milliseconds: number): Order =>
  project =>
    switchMap(value => timer(milliseconds).pipe(switchMap(() => project(value))));

/**
 * For each `ask` call the service and tell the outcome:
 * `answer(saveTruck, ({ truck }) => clients.trucks.createTruck$(truck), truckSaved, exhaustMap)`.
 * `done` also gets the action that asked and the state of that time, so that the outcome can name what it belongs to.
 */
export const answer =
  <C extends ActionCreator, T>(
    ask: C | readonly C[],
    call: (asked: ReturnType<C>, state: RootState) => ApiResult$<T>,
    done: (
      response: ActionResponse<T>,
      asked: ReturnType<C>,
      result: ApiResult<T>,
      state: RootState,
    ) => Actions,
    order: Order = mergeMap,
  ): Epic =>
  (action$, state$) =>
    action$.pipe(
      ofType(...listOf(ask)),
      order((asked: ReturnType<C>) => {
        const state = state$.value;
        return call(asked, state).pipe(
          mergeMap(result =>
            asList(done(toActionResponse(result), asked, result, state)).map(told =>
              withFailure(asked, result, told),
            ),
          ),
        );
      }),
    );

/** Lets only some of these actions reach an effect: `onlyIf(truckSaved, ({ response }) => response.success, effect)`. */
export const onlyIf =
  <C extends ActionCreator>(
    triggers: C | readonly C[],
    isWanted: (action: ReturnType<C>, state: RootState) => boolean,
    effect: Epic,
  ): Epic =>
  (action$, state$) =>
    effect(
      action$.pipe(
        ofType(...listOf(triggers)),
        filter(action => isWanted(action, state$.value)),
      ),
      state$,
    );

/** What else happens on an action: `follow(truckSaved, ({ response }) => response.success && fetchTrucks())`. */
export const follow =
  <C extends ActionCreator>(
    trigger: C | readonly C[],
    next: (
      action: ReturnType<C>,
      state: RootState,
    ) => Actions | Observable<AppAction> | false | undefined | void,
    order: Order = mergeMap,
  ): Epic =>
  (action$, state$) =>
    action$.pipe(
      ofType(...listOf(trigger)),
      order((action: ReturnType<C>) => {
        const result = next(action, state$.value);
        if (!result) return [];
        return 'subscribe' in result ? from(result as Observable<AppAction>) : asList(result as Actions);
      }),
    );

import type { Dispatch, Middleware, MiddlewareAPI } from 'redux';
import { BehaviorSubject, defer, Subject, type Subscription } from 'rxjs';
import { ErrorReportSeverity, reportError } from '@/reporting/reportError';
import { resetAppState } from './reset';
import type { AppAction, Epic, RootState } from './types';

type Effect = { epic: Epic; action$: Subject<AppAction>; subscription?: Subscription };

/**
 * Runs the effects behind the reducers: each sees an action together with the state that it produced, and what
 * an effect emits waits its turn. A sign-out starts every effect anew, so nothing that the old user's effects
 * still wait for can reach the fresh state.
 */
export const createEpicMiddleware = () => {
  const effects: Effect[] = [];
  const jobs: (() => void)[] = [];
  let isWorking = false;
  let session = 0;
  /** Set while an action is delivered: what it sets off belongs to the user who sent it. */
  let sessionOfAction: number | undefined;
  let store: MiddlewareAPI<Dispatch<AppAction>, RootState>;
  let state$: BehaviorSubject<RootState>;

  const enqueue = (job: () => void) => {
    jobs.push(job);
    if (isWorking) return;
    isWorking = true;
    for (let next = jobs.shift(); next; next = jobs.shift()) {
      try {
        next();
      } catch (error) {
        reportError(error, {}, ErrorReportSeverity.Error);
      }
      sessionOfAction = undefined;
    }
    isWorking = false;
  };

  const emit = (action: AppAction) => {
    const emittedIn = sessionOfAction ?? session;
    enqueue(() => {
      if (emittedIn === session) store.dispatch(action);
    });
  };

  const start = (effect: Effect) => {
    let isStarting = true;
    effect.subscription = defer(() => effect.epic(effect.action$, state$)).subscribe({
      next: emit,
      error: error => {
        reportError(error, {}, ErrorReportSeverity.Error);
        // One that cannot even begin would fail for ever.
        if (!isStarting) start(effect);
      },
    });
    isStarting = false;
  };

  const deliver = (action: AppAction, state: RootState) => {
    const isSignOut = action.type === resetAppState.type;
    if (isSignOut) for (const { subscription } of effects) subscription?.unsubscribe();
    if (state !== state$.value) state$.next(state);
    // They begin with the fresh state: the old one still says that somebody is signed in.
    if (isSignOut) effects.forEach(start);
    for (const { action$ } of effects) action$.next(action);
  };

  const middleware: Middleware<object, RootState> = api => {
    store = api;
    state$ = new BehaviorSubject(api.getState());
    return next => action => {
      const result = next(action);
      const appAction = action as AppAction;
      if (appAction.type === resetAppState.type) session += 1;
      const state = api.getState();
      const sentIn = session;
      enqueue(() => {
        sessionOfAction = sentIn;
        deliver(appAction, state);
      });
      return result;
    };
  };

  const run = (epics: readonly Epic[]) => {
    for (const epic of epics) {
      const effect = { epic, action$: new Subject<AppAction>() };
      effects.push(effect);
      start(effect);
    }
  };

  return { middleware, run };
};

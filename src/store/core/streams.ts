import { filter, type Observable, type OperatorFunction } from 'rxjs';
import type { ActionCreator } from './actions';
import type { AppAction } from './types';

/** The actions that these creators make, for an effect that `answer` and `follow` cannot say. */
export const ofType = <C extends ActionCreator>(
  ...creators: readonly C[]
): OperatorFunction<AppAction, ReturnType<C>> => {
  const types = creators.map(({ type }) => type);
  const isWanted = (action: AppAction): action is ReturnType<C> => types.includes(action.type);
  return (action$: Observable<AppAction>) => action$.pipe(filter(isWanted));
};

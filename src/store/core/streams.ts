import { filter, type Observable, type OperatorFunction } from 'rxjs';
import type { AppAction } from './types';

/** The actions of these types, read as what their creator makes: `ofType<ActionOf<typeof saveLoad>>(SAVE_LOAD)`. */
export const ofType = <A extends { type: string } = AppAction>(
  ...types: readonly string[]
): OperatorFunction<AppAction, A> => {
  const isWanted = (action: AppAction): action is AppAction & A => types.includes(action.type);
  return (action$: Observable<AppAction>) => action$.pipe(filter(isWanted));
};

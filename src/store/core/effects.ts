import { debounceTime, identity, mergeMap, type Observable } from 'rxjs';
import type { ApiError, ApiResponseSuccess, ApiResult$ } from '@/network/http/types';
import { type ActionResponse, toActionResponse } from './actions';
import { ofType } from './streams';
import type { AppAction } from './types';

type OneOrMore = AppAction | readonly AppAction[];

const asList = (actions: OneOrMore): readonly AppAction[] =>
  'type' in actions ? [actions as AppAction] : (actions as readonly AppAction[]);

/** Calls the service for every action of the type. With a quiet time only the last of a burst counts. */
export const standardApiEpic = <T, A extends AppAction = AppAction>(
  action$: Observable<AppAction>,
  type: string,
  call: (action: A) => ApiResult$<T>,
  onSuccess: (response: ApiResponseSuccess<T>, action: A) => OneOrMore,
  onError: (error: ApiError, action: A) => OneOrMore,
  quietTime?: number,
): Observable<AppAction> =>
  action$.pipe(
    ofType<A>(type),
    quietTime === undefined ? identity : debounceTime(quietTime),
    mergeMap(action =>
      call(action).pipe(
        mergeMap(result => asList(result.success ? onSuccess(result, action) : onError(result, action))),
      ),
    ),
  );

/** Calls the service for every action of the type and makes exactly one action of each answer. */
export const simpleApiEpicToAction = <T, A extends AppAction = AppAction>(
  action$: Observable<AppAction>,
  type: string,
  call: (action: A) => ApiResult$<T>,
  toAction: (response: ActionResponse<T>, action: A) => AppAction,
  onSuccess?: (response: ApiResponseSuccess<T>) => void,
): Observable<AppAction> =>
  standardApiEpic<T, A>(
    action$,
    type,
    call,
    (result, action) => {
      onSuccess?.(result);
      return toAction(toActionResponse(result), action);
    },
    (error, action) => toAction(toActionResponse<T>(error), action),
  );

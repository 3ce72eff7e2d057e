import { getFlowIDFrom } from '@/network/http/requestConfig';
import { map, mergeMap, type Observable } from 'rxjs';
import type { ApiError, ApiResult, ApiResult$, Headers } from '@/network/http/types';
import { caseOf, type Case, type CaseMap } from './reducer';
import { outcomeOf } from './outcome';
import { ofType } from './streams';
import type { AppAction } from './types';

/** The outcome of a call as it travels inside an action. */
export type ActionResponse<T = unknown> =
  { success: true; payload: T; headers?: Headers } | { success: false; error: ApiError };

/** Makes one kind of action and knows its type; reducers and effects learn from it what the action carries. */
export type ActionCreator<Args extends unknown[] = never[], A extends AppAction = AppAction> = ((
  ...args: Args
) => A) & { readonly type: string };

/** What a creator makes: `ActionOf<typeof saveTruck>`. Reducers and effects need no such help. */
export type ActionOf<Creator extends (...args: never[]) => AppAction> = ReturnType<Creator>;

export const toActionResponse = <T>(result: ApiResult<T>): ActionResponse<T> =>
  result.success ? { success: true, payload: result.data } : { success: false, error: result };

/** Says how a creator looks that carries what `Carry` makes of its arguments. */
type Carrying<Carry> = Carry extends (...args: infer Args extends unknown[]) => infer Carried
  ? ActionCreator<Args, { type: string } & Carried>
  : never;

/** `const saveTruck = action('SAVE_TRUCK', (truck: Truck) => ({ truck }))` */
export const action = <Carry = () => object>(type: string, carry?: Carry): Carrying<Carry> => {
  const carried = carry as ((...args: unknown[]) => object) | undefined;
  const create = (...args: unknown[]) => ({ ...carried?.(...args), type });
  return Object.assign(create, { type }) as unknown as Carrying<Carry>;
};

/**
 * The two actions around one call of the service: the creator itself asks, its `done` brings the outcome.
 * `const fetchProfile = apiAction<UserProfile>('FETCH_PROFILE')`, with what the call needs as the second type.
 */
export const apiAction = <T = unknown, Data = void>(name: string) =>
  Object.assign(
    action(`INITIATE.${name}`, (data: Data) => ({ data })),
    {
      done: action(
        `COMPLETE.${name}`,
        (response: ActionResponse<T>, asked: { data: Data }, result?: ApiResult<T>) => ({
          response: response.success && result ? { ...response, headers: result.headers } : response,
          flowID: result && getFlowIDFrom(result),
          fetchData: asked.data,
          outcome: outcomeOf(response),
        }),
      ),
    },
  );

// --- older forms, until everything has moved over ---
export type DataAction<T = void> = { type: string; data: T };
export type CompleteAction<T = unknown> = { type: string; response: ActionResponse<T>; flowID?: string };
export type FetchDataAction<T, Fetch> = { type: string; response: ActionResponse<T>; fetchData: Fetch };

/** An action with one value: `createAction<string[]>('SELECT_STATES')`. */
export const createAction = <T = void>(type: string) => ({
  type,
  action: (data: T): DataAction<T> => ({ type, data }),
  addCase: <S>(reduce: Case<S, DataAction<T>>): CaseMap<S> => caseOf(type, reduce),
  toString: () => type,
});

export const createResponseAction =
  <T = unknown, Fetch = undefined>(type: string) =>
  (response: ActionResponse<T>, fetchData: Fetch): FetchDataAction<T, Fetch> => ({
    type,
    response,
    fetchData,
  });

const completeAction = <T>(name: string, result: ApiResult<T>): CompleteAction<T> => {
  const response = toActionResponse(result);
  return {
    type: `COMPLETE.${name}`,
    response: response.success ? { ...response, headers: result.headers } : response,
    flowID: getFlowIDFrom(result),
  };
};

const apiPair = <T, Data, Respond extends (result: ApiResult<T>, data: Data) => CompleteAction<T>>(
  name: string,
  responseAction: Respond,
) => {
  type Complete = ReturnType<Respond>;
  const fetchType = `INITIATE.${name}`;
  const responseType = `COMPLETE.${name}`;
  return {
    fetchType,
    responseType,
    responseAction,
    fetchAction: (data: Data): DataAction<Data> => ({ type: fetchType, data }),
    initiateCase: <S>(reduce: Case<S, DataAction<Data>>): CaseMap<S> => caseOf(fetchType, reduce),
    completeCase: <S>(reduce: Case<S, Complete>): CaseMap<S> => caseOf(responseType, reduce),
    createEpic$: (
      action$: Observable<AppAction>,
      call: (data: Data) => ApiResult$<T>,
    ): Observable<Complete> =>
      action$.pipe(
        ofType<DataAction<Data>>(fetchType),
        mergeMap(({ data }) => call(data).pipe(map(result => responseAction(result, data) as Complete))),
      ),
  };
};

/**
 * The two actions around one call of the service: INITIATE starts it, COMPLETE brings its outcome.
 * `createApiAction<UserProfile>('FETCH_PROFILE')`, with what the call needs as the second type.
 */
export const createApiAction = <T = unknown, Data = void>(name: string) =>
  apiPair<T, Data, (result: ApiResult<T>) => CompleteAction<T>>(name, result => completeAction(name, result));

/** The COMPLETE action also says what was asked for. */
export const createApiActionWithFetchData = <T = unknown, Data = void>(name: string) =>
  apiPair<T, Data, (result: ApiResult<T>, fetchData: Data) => CompleteAction<T> & { fetchData: Data }>(
    name,
    (result, fetchData) => ({ ...completeAction(name, result), fetchData }),
  );

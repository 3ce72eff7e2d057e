import { getFlowIDFrom } from '@/network/http/requestConfig';
import type { ApiError, ApiResult, Headers } from '@/network/http/types';
import { nextTime, outcomeOf } from './outcome';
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
    action(`INITIATE.${name}`, (data: Data) => ({ data, askedAt: nextTime() })),
    {
      done: action(
        `COMPLETE.${name}`,
        (response: ActionResponse<T>, asked: { data: Data; askedAt?: number }, result?: ApiResult<T>) => ({
          response: response.success && result ? { ...response, headers: result.headers } : response,
          flowID: result && getFlowIDFrom(result),
          fetchData: asked.data,
          /** By it an answer that was overtaken is known. */
          askedAt: asked.askedAt ?? 0,
          outcome: outcomeOf(response),
        }),
      ),
    },
  );

import { type Draft, enableMapSet, produce, setAutoFreeze } from 'immer';
import type { AppAction } from './types';

enableMapSet();
// Freezing a list of 2,000 loads takes four times as long as parsing it; the tests find who edits the state.
setAutoFreeze(process.env.NODE_ENV === 'test');

/** Edits the working copy and returns nothing, or returns a whole new state; never both. */
export type Case<S, A> = (state: Draft<S>, action: A) => S | void;

type Kind = { readonly type: string } & ((...args: never[]) => AppAction);

/** `on(saveTruck, (state, { truck }) => { ... })`; several creators may share a case. */
export type On<S> = <K extends Kind>(creators: K | readonly K[], reduce: Case<S, ReturnType<K>>) => void;

/** What a slice does on its actions. Of two cases for one action the later one counts. */
export type Cases<S> = (on: On<S>) => void;

const collect = <S>(cases: Cases<S>) => {
  const byType = new Map<string, Case<S, AppAction>>();
  cases((creators, reduce) => {
    const list = 'type' in creators ? [creators] : (creators as readonly { type: string }[]);
    for (const { type } of list) byType.set(type, reduce as Case<S, AppAction>);
  });
  return byType;
};

/**
 * The same for a part of a state that is too large for immer: each case returns the fields that it changes.
 * Belongs behind the cases of `createReducer`.
 */
export const createFieldsReducer = <S extends object>(
  cases: (
    on: <K extends Kind>(
      creators: K | readonly K[],
      change: (state: S, action: ReturnType<K>) => Partial<S> | undefined,
    ) => void,
  ) => void,
) => {
  const byType = new Map<string, (state: S, action: never) => Partial<S> | undefined>();
  cases((creators, change) => {
    for (const { type } of 'type' in creators ? [creators] : creators) byType.set(type, change);
  });
  return <State extends S>(state: State, action: AppAction): State => {
    const change = byType.get(action.type)?.(state, action as never);
    const isChanged =
      change && Object.entries(change).some(([name, value]) => state[name as keyof State] !== value);
    return isChanged ? { ...state, ...change } : state;
  };
};

export type SliceReducer<S> = (state: S | undefined, action: AppAction) => S;

// A call, not another name for `produce`: that would bring a second immer into the bundle, one that freezes.
const edit = <S>(state: S, recipe: (draft: Draft<S>) => S | void): S => produce(state, recipe as never);

/**
 * The cases go first, then the extra reducers in order. The first that changes the state wins, so an
 * action never changes a slice twice; a state that nobody changes stays the same object.
 */
export const createReducer = <S>(
  initialState: S,
  cases: Cases<NoInfer<S>>,
  ...extraReducers: readonly ((state: S, action: AppAction) => S)[]
): SliceReducer<S> => {
  const byType = collect<S>(cases);
  return (state, action) => {
    const current = state ?? initialState;
    const reduce = byType.get(action.type);
    const next = reduce ? edit(current, draft => reduce(draft, action)) : current;
    if (state === undefined || next !== state) return next;
    for (const extra of extraReducers) {
      const other = extra(state, action);
      if (other !== state) return other;
    }
    return state;
  };
};

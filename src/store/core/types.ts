import type { Reducer as ReduxReducer, UnknownAction } from 'redux';
import type { Observable } from 'rxjs';

/** What travels through the store. Creators return narrower types; whoever listens narrows by `type`. */
export type AppAction = UnknownAction;

/**
 * The whole state. Each feature adds its own slices here from its `types.ts`:
 * `declare module './types' { interface RootState { toast: ToastState } }`.
 * So a selector knows every slice, and no feature has to import the root.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- filled by the features
export interface RootState {}

export type SliceKey = keyof RootState & string;

export type Slices = { [K in SliceKey]?: ReduxReducer<RootState[K], AppAction> };

/** The state after each action; `value` is the newest. */
export type StateStream = {
  readonly value: RootState;
} & Observable<RootState>;

/**
 * Runs from start to sign-out, which ends it with everything it still waits for and starts it anew. A call that
 * was sent reaches the service all the same; only its answer has nobody left to take it.
 */
export type Epic = (action$: Observable<AppAction>, state$: StateStream) => Observable<AppAction>;

/** Which fields of a slice outlive the app, and under which name. */
export type PersistRule<K extends SliceKey> = {
  slice: K;
  /** Name in the key-value store; the slice's own name when left out. */
  storageKey?: string;
  /** Stored fields; every field when left out. */
  fields?: readonly (keyof RootState[K] & string)[];
  /** Last look at what was stored before it is laid over the initial state. */
  reconcile?: (stored: Partial<RootState[K]>) => Partial<RootState[K]>;
};

export type AnyPersistRule = { [K in SliceKey]: PersistRule<K> }[SliceKey];

/** One request of a blocking group: `initial` starts it, `complete` ends it. */
export type QueueEntry = {
  initial: string;
  complete: string;
  /** A held action of this type gives way to a newer one that arrives right behind it. */
  overrideExisting?: boolean;
  /** It overtakes all others, those under way too: nobody may wait for their answers. Without it, it waits for all. */
  waitsOnlyFor?: readonly string[];
};

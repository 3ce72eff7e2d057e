import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Store } from 'redux';
import { ErrorReportSeverity, reportError } from '@/reporting/reportError';
import { isRecord, withoutNulls } from '@/util/misc/values';
import type { AnyPersistRule, AppAction, RootState } from './types';

const FORMAT_VERSION = 0;

type Fields = Record<string, unknown>;

/** A rule of whichever slice. */
type Rule = {
  slice: string;
  storageKey?: string;
  fields?: readonly string[];
  reconcile?: (stored: never) => Fields;
};

export const STATE_RESTORED = 'STATE_RESTORED';
export type StateRestored = { type: typeof STATE_RESTORED; slices: Record<string, Fields> };

const keyOf = ({ storageKey, slice }: Rule) => storageKey ?? slice;

const storedFields = ({ fields }: Rule, slice: Fields): Fields =>
  fields ? Object.fromEntries(fields.filter(name => name in slice).map(name => [name, slice[name]])) : slice;

const haveSameFields = (a: Fields, b: Fields) => {
  const names = Object.keys(a);
  return names.length === Object.keys(b).length && names.every(name => a[name] === b[name]);
};

/**
 * What was stored as far as it has the form of the initial value: it may be from another version of the app.
 * Where nothing is there at first, and for the words of an enumeration, only `reconcile` can tell.
 */
const fitting = (initial: unknown, stored: unknown): unknown => {
  if (initial === undefined) return stored;
  if (Array.isArray(initial)) return Array.isArray(stored) ? stored : initial;
  if (!isRecord(initial)) return typeof stored === typeof initial ? stored : initial;
  if (!isRecord(stored)) return initial;
  return Object.fromEntries(
    Object.entries(stored).map(([name, member]) => [name, fitting(initial[name], member)]),
  );
};

const report = (error: unknown, rule?: Rule) =>
  reportError(error, { storageKey: rule && keyOf(rule) }, ErrorReportSeverity.Warning);

const readStored = async (rule: Rule, initial: Fields): Promise<Fields | undefined> => {
  try {
    const text = await AsyncStorage.getItem(keyOf(rule));
    const stored = withoutNulls(JSON.parse(text ?? 'null'));
    if (!isRecord(stored) || stored.version !== FORMAT_VERSION || !isRecord(stored.fields)) return undefined;
    const known = storedFields(rule, stored.fields);
    const fields = Object.fromEntries(
      Object.entries(known).map(([name, value]) => {
        const fit = fitting(initial[name], value);
        return [name, isRecord(fit) ? { ...(initial[name] as object | undefined), ...fit } : fit];
      }),
    );
    return rule.reconcile ? rule.reconcile(fields as never) : fields;
  } catch (error) {
    report(error, rule);
    return undefined;
  }
};

export type Persistor = {
  /** Settles when the stored values are in the state, or could not be read. */
  restored: Promise<void>;
  pause: () => void;
  /** Writes the state as it is now over whatever is stored; stored values are read only once, at start. */
  resume: () => void;
  /** Fails when the newest state could not be written. */
  flush: () => Promise<void>;
  purge: () => Promise<void>;
};

/** Brings the stored fields back into the state, then keeps them stored. */
export const createPersistor = (
  store: Store<RootState, AppAction>,
  persistRules: readonly AnyPersistRule[],
): Persistor => {
  const rules = persistRules as readonly Rule[];
  /** What the store holds, or is about to hold, under each rule. */
  const written = new Map<Rule, Fields>();
  let isPaused = false;
  let writing: Promise<void> | undefined;
  let lastFailure: unknown;

  const sliceOf = (rule: Rule) => (store.getState() as unknown as Record<string, Fields>)[rule.slice];
  const current = (rule: Rule) => storedFields(rule, sliceOf(rule));

  const nextChange = () => {
    if (isPaused) return undefined;
    for (const rule of rules) {
      const fields = current(rule);
      const known = written.get(rule);
      if (!known || !haveSameFields(known, fields)) return { rule, fields };
    }
    return undefined;
  };

  const writeChanges = async () => {
    lastFailure = undefined;
    for (let change = nextChange(); change; change = nextChange()) {
      const { rule, fields } = change;
      written.set(rule, fields);
      try {
        await AsyncStorage.setItem(keyOf(rule), JSON.stringify({ version: FORMAT_VERSION, fields }));
      } catch (error) {
        lastFailure = error;
        report(error, rule);
      }
    }
    writing = undefined;
  };

  const write = () => {
    writing ??= Promise.resolve().then(writeChanges);
  };

  const restore = async () => {
    const slices: StateRestored['slices'] = {};
    await Promise.all(
      rules.map(async rule => {
        const fields = await readStored(rule, sliceOf(rule));
        if (fields) slices[rule.slice] = fields;
      }),
    );
    store.dispatch({ type: STATE_RESTORED, slices } satisfies StateRestored);
    for (const rule of rules) if (slices[rule.slice]) written.set(rule, current(rule));
    store.subscribe(write);
    write();
  };

  return {
    restored: restore(),
    pause: () => {
      isPaused = true;
    },
    resume: () => {
      isPaused = false;
      written.clear();
      write();
    },
    flush: async () => {
      await writing;
      if (lastFailure) throw lastFailure;
    },
    purge: () => AsyncStorage.multiRemove(rules.map(keyOf)),
  };
};

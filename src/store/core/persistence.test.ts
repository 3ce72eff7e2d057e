/*
 * Runs the persistence, the root reducer and the sign-out together over two made-up slices.
 * `start` opens a store on whatever storage holds, so a test that calls it twice lets the second
 * run read what the first one wrote. Writes happen in the background, hence the `flush` before
 * each restart.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { createTestStore } from '@/store/testStore';
import { action } from './actions';
import type { Feature } from './feature';
import { createReducer } from './reducer';
import { resetAppState } from './reset';
import { StorePersistor } from './storePersistor';

type Picker = { isOpen: boolean; places: string[]; draft?: string };

const edit = action('EDIT', (changes: Partial<Picker>) => ({ changes }));
const darken = action('DARK');

/**
 * `picker` has its own key, a choice of fields and a `reconcile`. `device` takes the defaults, its
 * slice name as key and every field, and outlives the sign-out.
 */
const features = [
  {
    slices: {
      picker: createReducer<Picker>({ isOpen: false, places: ['home'] }, on =>
        on(edit, (state, { changes }) => ({ ...state, ...changes })),
      ),
      device: createReducer({ theme: 'light' }, on => on(darken, () => ({ theme: 'dark' }))),
    },
    persist: [
      {
        slice: 'picker',
        storageKey: 'openedPickers',
        fields: ['isOpen', 'places'],
        // Runs on reading, not on writing. Without the guard, stored fields that lack `places`
        // would make it throw, and the whole stored value would be dropped.
        reconcile: (stored: Partial<Picker>) => ({
          ...stored,
          ...(stored.places && { places: stored.places.filter(place => place !== 'gone') }),
        }),
      },
      { slice: 'device' },
    ],
    afterSignOut: { device: (current: object) => current },
  } as unknown as Feature,
];

/** Starts the app on whatever the run before left. */
const start = async () => {
  const { store, persistor, actions } = createTestStore(features);
  // Before this settles, the state may still show the initial values.
  await persistor.restored;
  const state = () => store.getState() as unknown as { picker: Picker; device: { theme: string } };
  return { store, persistor, actions, state };
};

beforeEach(() => AsyncStorage.clear());

test('what another version stored in another form is dropped, the rest is taken', async () => {
  // 'yes' is no boolean, so `isOpen` falls back to false, while the list fits and is kept.
  const fields = { isOpen: 'yes', places: ['work'] };
  await AsyncStorage.setItem('openedPickers', JSON.stringify({ version: 0, fields }));
  await AsyncStorage.setItem('device', JSON.stringify({ version: 0, fields: { theme: null } }));
  expect((await start()).state()).toEqual({
    picker: { isOpen: false, places: ['work'] },
    device: { theme: 'light' },
  });
});

test('chosen fields outlive the app, the others begin anew', async () => {
  const first = await start();
  // 'gone' is stored as well; only the second start filters it out.
  first.store.dispatch(edit({ isOpen: true, places: ['gone', 'work'], draft: 'half a word' }));
  first.store.dispatch(darken());
  await first.persistor.flush();

  const second = await start();
  expect(second.state()).toEqual({
    picker: { isOpen: true, places: ['work'] },
    device: { theme: 'dark' },
  });
  // Reading picks the chosen fields too, so the state alone would not show that the draft had been
  // written.
  expect(await AsyncStorage.getItem('openedPickers')).not.toContain('half a word');
});

// The first text fails to parse and the second has the wrong version, so both are dropped. The
// third is accepted, but lays nothing over the initial state.
test.each([
  ['unreadable text', '{"version":0,"fie'],
  ['another format', JSON.stringify({ version: 9, fields: { isOpen: true } })],
  ['a missing field', JSON.stringify({ version: 0, fields: {} })],
])('%s leaves the initial value', async (_name, stored) => {
  await AsyncStorage.setItem('openedPickers', stored);
  expect((await start()).state().picker).toEqual({ isOpen: false, places: ['home'] });
});

test('nothing of a signed-out user comes back, now or after a restart', async () => {
  const { store, persistor, actions, state } = await start();
  store.dispatch(edit({ isOpen: true, places: ['his street'] }));
  store.dispatch(darken());
  await persistor.flush();

  // Pausing comes first, as after a sign-out; the resume effect ends the pause.
  StorePersistor.pause();
  store.dispatch(resetAppState());
  // Lets the effect's flush settle, which takes several promise turns.
  await new Promise(resolve => setTimeout(resolve));
  expect(actions.at(-1)).toEqual({ type: 'RESUME_STORE_PERSISTENCE' });
  const fresh = { picker: { isOpen: false, places: ['home'] }, device: { theme: 'dark' } };
  expect(state()).toEqual(fresh);

  // The resume has only scheduled the write that replaces 'his street'.
  await persistor.flush();
  expect((await start()).state()).toEqual(fresh);
});

test('a full storage stops neither the app nor the next sign-out', async () => {
  const { store, persistor, actions } = await start();
  // Only one write fails; later ones go through again.
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('full'));
  store.dispatch(edit({ isOpen: true }));
  for (let round = 0; round < 2; round += 1) {
    StorePersistor.pause();
    store.dispatch(resetAppState());
    await new Promise(resolve => setTimeout(resolve));
  }
  expect(actions.filter(({ type }) => type === 'RESUME_STORE_PERSISTENCE')).toHaveLength(2);
  store.dispatch(edit({ isOpen: true }));
  await persistor.flush();
  expect((await start()).state().picker.isOpen).toBe(true);
});

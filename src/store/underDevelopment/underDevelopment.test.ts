/*
 * Builds a reducer from two made-up names, since the real list is empty, and follows the flags
 * from start through switching to their return from storage.
 */
import { createUnderDevelopmentReducer } from './reducer';

test('flags start off, can be switched, and follow the list of this version when they come back', () => {
  const { reducer, reconcile, updateUnderDevelopmentFlagStatuses } = createUnderDevelopmentReducer([
    'map',
    'chat',
  ]);
  const state = reducer(undefined, { type: 'START' });
  expect(state.flags).toEqual({ map: false, chat: false });
  // Updates apply in order, so the later one for `map` wins.
  const switched = reducer(
    state,
    updateUnderDevelopmentFlagStatuses([
      { flag: 'map', isEnabled: false },
      { flag: 'map', isEnabled: true },
    ]),
  );
  expect(switched.flags).toEqual({ map: true, chat: false });
  // `gone` is dropped as an unlisted name, and `chat`, absent from the stored flags, comes back as
  // false.
  expect(reconcile({ flags: { map: true, gone: true } })).toEqual({ flags: { map: true, chat: false } });
});

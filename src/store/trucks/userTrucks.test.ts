/*
 * Drives the truck actions through a scripted store and checks what goes out, what the
 * `userTrucks` state holds afterwards and what the user is told. `reply` and `fail` take the
 * position of a request in the order of sending, so a test must count the requests that the store
 * sends by itself, such as a list asked for after a refusal. The last table calls the size
 * formatter directly, without a store.
 */
import { dialog } from '@/store/dialog';
import { createScriptedStore } from '@/store/scriptedStore';
import { toast } from '@/store/toast';
import { EquipmentType } from '@/util/domain/equipment';
import type { Truck } from '@/util/domain/truck';
import { userTrucks } from '.';
import { deleteTruck, editTruck, fetchTrucks, saveTruck } from './actions';
import { formatDefaultLengthWeight } from './truckSize';

const setUp = () => {
  // Toast and dialog are loaded beside the trucks because a refused save shows up in their state.
  const { store, requests, reply, fail } = createScriptedStore([userTrucks, toast, dialog]);
  return {
    store,
    requests,
    state: () => store.getState().userTrucks,
    reply,
    fail,
  };
};

const truck = (id: string, more: Partial<Truck> = {}) => ({
  id,
  displayName: `Truck ${id}`,
  equipmentType: EquipmentType.Flatbed,
  ...more,
});

test('"more than" is the last stop of the slider in the app and no value on the way', () => {
  const { store, requests, state, reply } = setUp();
  const open = { defaultLength: 54, defaultWeight: 49_000 };
  store.dispatch(saveTruck(truck('1', open)));
  // `toEqual` passes over undefined members, so this proves that neither 54 nor 49,000 goes out as
  // a number: the two flags stand for them.
  expect(requests[0]?.data).toEqual({
    ...truck('1'),
    createAvailability: false,
    lengthIsSet: true,
    weightIsSet: true,
  });
  // The answer has no length and a weight of 0, yet the stored truck carries 54 and 49,000 again.
  reply(0, truck('1', { defaultWeight: 0 }));
  expect(state().trucks).toEqual([truck('1', open)]);
});

test('outcomes belong to their truck; a failed list keeps the trucks', () => {
  const { store, state, reply, fail } = setUp();
  store.dispatch(fetchTrucks());
  reply(0, [truck('1'), truck('2')]);
  store.dispatch(editTruck(truck('1')));
  store.dispatch(editTruck(truck('2')));
  reply(1, truck('1', { displayName: 'Old Bessie' }));
  expect(state().trucks[0]?.displayName).toBe('Old Bessie');
  // The answer for truck 1 renames it but leaves the outcome alone, which by then belongs to the
  // later edit of truck 2.
  expect(state().edited).toEqual({ isRunning: true, id: '2' });
  fail(2, 4090036);
  expect(state().edited).toMatchObject({ isRunning: false, id: '2', error: { code: 4090036 } });

  store.dispatch(deleteTruck('1'));
  // Request 4 is the deletion and 5 the list that follows it. Request 3 went out before the
  // deletion and stays unanswered.
  reply(4, {});
  fail(5);
  expect(state()).toMatchObject({ trucks: [{ id: '2' }], didTrucksLoadSuccessfully: false });
});

test.each([
  ['another truck has its name', 4090036, 'Truck name in use', ''],
  ['of another conflict', 4090001, '', 'There was an error adding your truck'],
])('a truck that is refused because %s does not get lost unheard', (_, code, title, message) => {
  const { store, fail } = setUp();
  store.dispatch(saveTruck(truck('1')));
  fail(0, code, 409);
  const { dialog: shown, toast: told } = store.getState();
  expect([shown.title, told.messageToDisplay]).toEqual([title, message]);
});

test('a truck that was not heard of is looked for, and its failure told to whoever has left the form', () => {
  const { store, state, reply, fail } = setUp();
  store.dispatch(saveTruck(truck('1')));
  fail(0);
  expect(store.getState().toast.messageToDisplay).toBe('There was an error adding your truck');
  reply(1, [truck('1')]);
  // Truck 1 is already in the list by now, so the answer to this second save must replace it and
  // not add a twin.
  store.dispatch(saveTruck(truck('1')));
  reply(2, truck('1'));
  expect(state().trucks).toHaveLength(1);
});

test.each([
  [undefined, true, 0, 0],
  [{ defaultLength: 54, defaultWeight: 49_000 }, false, 54, 49_000],
  [{ defaultLength: 54, defaultWeight: 49_000 }, true, 54, 48_001],
  [{ lengthIsSet: true, weightIsSet: true }, true, 54, 48_001],
  [{}, false, 0, 0],
])(
  '%p, for a load search: %p, gives %p ft and %p lbs',
  (size, forLoadSearch, defaultLength, defaultWeight) => {
    // With the same 49,000 lbs a load search gets 48,001 and other callers get 49,000, while the
    // length stays 54 for both.
    expect(formatDefaultLengthWeight(size, forLoadSearch)).toEqual({ defaultLength, defaultWeight });
  },
);

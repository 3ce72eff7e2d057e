/*
 * Presses save on the nearby loads settings with a draft laid over a saved request, then checks
 * the request left in the store. Both rows start from the same saved request and differ only in
 * the draft and the expected length.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/component/ui/testKit';
import { loadSearch } from '@/store/loadSearch';
import { setNearbyLoadsDraft, setNearbyLoadsRequest } from '@/store/loadSearch/actions';
import type { NearbyLoadsDraft } from '@/store/loadSearch/types';
import { EquipmentType } from '@/util/domain/equipment';
import { createDefaultLoadSearchRequest } from '@/util/domain/searchRequest';
import { NearbyLoadsSettingsScreen } from './NearbyLoadsSettingsScreen';

const { Reefer, PowerOnly } = EquipmentType;

test.each<[string, NearbyLoadsDraft, number | undefined]>([
  ['a length is a limit, the end of the scale is none', { length: 40, weight: 49_000 }, 40],
  ['a truck without trailer has no sizes', { length: 40, equipmentTypes: [PowerOnly] }, undefined],
])('nearby loads: %s', async (_name, draft, length) => {
  const { store } = await renderInApp(<NearbyLoadsSettingsScreen />, [loadSearch]);
  // Neither draft repeats these values, so a length of 20 or a weight of 9_000 in the result would
  // mean that the saved request had won over the draft.
  const saved = { ...createDefaultLoadSearchRequest(), equipmentTypes: [Reefer], length: 20, weight: 9_000 };
  act(() => {
    store.dispatch(setNearbyLoadsRequest(saved));
    store.dispatch(setNearbyLoadsDraft(draft));
  });
  fireEvent.press(screen.getByTestId('save'));

  const { searchRequest } = store.getState().loadSearch.nearbyLoads;
  // The first draft names no equipment, so the saved Reefer has to stay; the second replaces it
  // with PowerOnly.
  expect(searchRequest).toMatchObject({ equipmentTypes: draft.equipmentTypes ?? [Reefer] });
  expect([searchRequest?.length, searchRequest?.weight]).toEqual([length, undefined]);
});

/*
 * Checks that toggling states and regions keeps the selection sorted, and that the region lists
 * together cover the expected codes.
 */
import { CanadaRegionOptions, USARegionOptions } from '@/util/search/regions';
import { toggleRegion, toggleState } from './statesSelection';

const south = ['AL', 'FL', 'GA', 'MS', 'TN'];

test.each([
  ['a new state takes its place in the alphabet', toggleState(['AL', 'TX'], 'FL'), ['AL', 'FL', 'TX']],
  ['a chosen state goes', toggleState(['TX', 'AL', 'FL'], 'AL'), ['TX', 'FL']],
  ['a region is completed first', toggleRegion(['TX', 'GA'], south), [...south, 'TX'].sort()],
  ['and then given up as a whole', toggleRegion([...south, 'TX'], south), ['TX']],
])('%s', (_, states, expected) => expect(states).toEqual(expected));

test('reaches every province by the regions, and every state but the capital', () => {
  // Starts from nothing and toggles each region once. A code shared by two regions counts once,
  // but a region already covered by earlier ones would be taken out again and lower the total.
  const all = (regions: typeof USARegionOptions) =>
    regions.reduce<string[]>((chosen, { value }) => toggleRegion(chosen, value), []);
  expect(all(USARegionOptions)).toHaveLength(49);
  expect(all(CanadaRegionOptions)).toHaveLength(13);
});

/*
 * Draws result cards and checks what the user reads on them: pay, age, tags and the cover over a
 * load that is gone. The rendering tests build a load from a few fields, draw it with spies for
 * its two handlers and look its parts up by test ID. The last two tests call the footer's helpers
 * directly and compare plain arrays, so they need no screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/component/ui/testKit';
import { EquipmentType } from '@/util/domain/equipment';
import { type Load, LoadFields, LoadProgress, LoadStatus, PayRateUnit } from '@/util/domain/load';
import type { LoadMatch } from '@/util/load/match';
import { calculatePlaceableItems } from './ItemContent';
import { LoadSearchResultItem } from './LoadSearchResultItem';
import { footerChips } from './LoadSearchResultItemFooter';

const now = () => Math.floor(Date.now() / 1000);
/**
 * The given fields come last, so a test can replace the online status.
 */
const loadWith = (fields: Partial<Load>): Load => ({ id: '7', status: LoadStatus.Online, ...fields });
const { Flat, PerMile } = PayRateUnit;

const draw = async (load: Load | LoadMatch) => {
  const onSelected = jest.fn();
  const onDeleteLoad = jest.fn();
  await renderInApp(<LoadSearchResultItem load={load} onDeleteLoad={onDeleteLoad} onSelected={onSelected} />);
  return { onSelected, onDeleteLoad };
};
const tags = () => screen.queryAllByTestId(/^tag_/).map(({ props }) => props.children);

// Either form of pay yields the other: 2.5 times 400 miles gives $1,000, and $1,000 over 400 miles
// gives $2.50. Without a distance the rate per mile stays empty.
test.each([
  ['by the mile', { rate: { amount: 2.5, type: PerMile }, mileage: 400 }, '$1,000', '$2.50/mi'],
  ['flat', { rate: { amount: 1000, type: Flat }, computedMileage: 400 }, '$1,000', '$2.50/mi'],
  ['flat, nobody knows how far', { rate: { amount: 1000, type: Flat } }, '$1,000', ''],
  ['not told', {}, '', ''],
])('pay %s', async (_, fields, total, perMile) => {
  await draw(loadWith(fields));
  expect(screen.getByTestId('flat_amount')).toHaveTextContent(total);
  expect(screen.getByTestId('rate_per_mile', { includeHiddenElements: true })).toHaveTextContent(perMile);
});

// Units are cut, not rounded: 28,740 seconds are 7 hours 59 minutes and read 7h. Three days read
// 8h+.
test.each([
  [59, '59s'],
  [60, '1m'],
  [8 * 3600 - 60, '7h'],
  [3 * 86_400, '8h+'],
])('posted %d seconds ago reads %s', async (age, text) => {
  await draw(loadWith({ age, fetchedAt: now() }));
  expect(screen.getByTestId('age')).toHaveTextContent(text);
});

const offline = { status: LoadStatus.Offline };
const usedAs = (userdata: object) => ({ metadata: { userdata } });

// An offline load is covered unless the user has a stake in it: saving it or having it booked
// keeps the card open and shows that in a tag instead.
test.each([
  ['new', { isFromAutorefresh: true, age: 0, fetchedAt: now() }, ['NEW'], false],
  ['seen', { isFromAutorefresh: true, age: 9, fetchedAt: now(), ...usedAs({ isViewed: true }) }, [], false],
  ['gone', offline, [], true],
  [
    'gone, but saved',
    { ...offline, ...usedAs({ isSaved: true, progress: LoadProgress.LoadAvailable }) },
    ['SAVED', 'LOAD UNAVAILABLE'],
    false,
  ],
  [
    'gone, but booked',
    { ...offline, ...usedAs({ progress: LoadProgress.ScheduledForPickup }) },
    ['BOOKED'],
    false,
  ],
])('marks of a load that is %s', async (_, fields, expected, isCovered) => {
  await draw(loadWith(fields));
  expect(tags()).toEqual(expected);
  expect(screen.queryAllByTestId('overlay_unavailable')).toHaveLength(isCovered ? 1 : 0);
});

test('a load that is gone is removed, not opened', async () => {
  const { onSelected, onDeleteLoad } = await draw(loadWith(offline));
  fireEvent.press(screen.getByTestId('load_item_touchable'));
  fireEvent.press(screen.getByTestId('overlay_unavailable'));
  expect(onSelected).not.toHaveBeenCalled();
  expect(onDeleteLoad).toHaveBeenCalledWith('7');
});

test('the age goes on while the card is in view, and the load stops being new', async () => {
  // The fake clock must start before the card is drawn, or the card's timer would run in real
  // time. Whole seconds are cut off, so 5 seconds after 50 may read 54 or 55; 300 seconds later
  // the age is about 355, which reads 5m.
  jest.useFakeTimers({ now: Date.now() });
  await draw(loadWith({ age: 50, fetchedAt: now(), isFromAutorefresh: true }));
  act(() => void jest.advanceTimersByTime(5000));
  expect(screen.getByTestId('age')).toHaveTextContent(/^5[45]s$/);
  expect(tags()).toEqual(['NEW']);
  act(() => void jest.advanceTimersByTime(300_000));
  expect(screen.getByTestId('age')).toHaveTextContent('5m');
  expect(tags()).toEqual([]);
  jest.useRealTimers();
});

test('chips tell what a similar load misses, also when it does not tell it', () => {
  const load = loadWith({
    equipments: [{ equipmentType: EquipmentType.Van }, { equipmentType: EquipmentType.Reefer }],
    length: 48,
  });
  // Length is not among the missed fields, so 48 ft counts as matching.
  const chips = footerChips(load, { fields: [LoadFields.Weight], equipments: [EquipmentType.Reefer] });
  expect(chips.map(({ title, isMatching }) => [title, isMatching])).toEqual([
    ['V', true],
    ['R', false],
    ['48 ft', true],
    ['- lbs', false],
  ]);
});

// An item that is too wide is passed over and later ones still get their chance: in 150, 60 and 50
// fit around the 200. The room must exceed the sum, as 100 and 90 fit in 191 but not in 190.
test.each([
  [200, [60, 60, 60, 60, 60], '01'],
  [40, [60, 60], ''],
  [191, [100, 90], '01'],
  [190, [100, 90], '0'],
  [150, [60, 200, 50], '02'],
])('in a row of %d, of items as wide as %j fit: %s', (room, widths, expected) => {
  const items = widths.map((_, index) => String(index));
  expect(calculatePlaceableItems(room, items, widths).join('')).toBe(expected);
});

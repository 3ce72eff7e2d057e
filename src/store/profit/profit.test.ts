/*
 * Plays the part of a typing user and of a load that supplies figures, then checks the
 * calculator's fields and the sums made from them. Except in the last test, actions are folded
 * straight over a plain state, so a test can carry its state on from step to step. Texts go in
 * letter by letter, which also takes the reducer through half-typed numbers. The last test needs a
 * store and a fake clock, because the pause before an MPG is kept sits in an effect.
 */
import { resetAppState } from '@/store/core/reset';
import type { AppAction } from '@/store/core/types';
import { updateRoutesSettings } from '@/store/settings/actions';
import { createTestStore } from '@/store/testStore';
import {
  calculateProfitPerMile,
  calculateTotalProfit,
  canResetProfitCalculatorState,
  createInitialProfitCalculatorState,
  formatValue,
  getAdditionalCosts,
  getFuelCosts,
  getLinehaulRevenue,
  type ProfitCalculatorState,
} from '@/util/profit/calculator';
import { profit } from '.';
import * as actions from './actions';
import { profitCalculatorReducer } from './reducer';

const inputs = {
  miles: actions.changeMiles,
  perMile: actions.changeCostMile,
  rate: actions.changeRate,
  mpg: actions.changeMPG,
  gallon: actions.changeCostPerGallon,
  toll: actions.changeTollCost,
  fee: actions.changeDispatchFee,
  other: actions.changeOtherFee,
};
/**
 * The key type ties a table row to a name in `inputs`, so a misspelt field does not compile.
 */
type Typed = readonly [keyof typeof inputs, string];

/**
 * Begins with a fresh initial state unless one is handed in, so that cases do not affect each
 * other.
 */
const run = (steps: readonly AppAction[], state = createInitialProfitCalculatorState()) =>
  steps.reduce(profitCalculatorReducer, state);

/** Key by key, as a person types. */
const keysOf = ([name, text]: Typed) =>
  text === ''
    ? [inputs[name]({ value: '' })]
    : [...text].map((_, index) => inputs[name]({ value: text.slice(0, index + 1) }));
/**
 * '400' is sent as '4', '40' and '400', each a change of its own. An empty text has no letters to
 * send and becomes one change that clears the field.
 */
const type = (entries: readonly Typed[], state?: ProfitCalculatorState) =>
  run(entries.flatMap(keysOf), state);

/**
 * An absent value stays '' while a zero shows as '0.00'; the tables below rely on telling the two
 * apart.
 */
const trip = ({ miles, costPerMile, rate }: ProfitCalculatorState) =>
  [miles, costPerMile, rate].map(field => (field.value ? formatValue(field) : ''));

// Expected are miles, rate per mile and rate. With 400 miles at 2.5, emptying the rate per mile
// leaves the rate of 1,000 standing and gives it the lead, so 500 miles then make 1,000 / 500 =
// 2.00. Had the rate per mile kept the lead, the rate would have moved instead, to 2.5 × 500 =
// 1,250.
test.each<[string, Typed[], string[]]>([
  ['miles, then a rate per mile', [['miles', '400'], ['perMile', '2.5']], ['400.00', '2.50', '1,000.00']],
  ['more miles: the rate follows', [['miles', '400'], ['perMile', '2.5'], ['miles', '500']], ['500.00', '2.50', '1,250.00']],
  ['miles, then a rate', [['miles', '400'], ['rate', '1000']], ['400.00', '2.50', '1,000.00']],
  ['a rate, then miles: the rate stays', [['rate', '1000'], ['miles', '400']], ['400.00', '2.50', '1,000.00']],
  ['and stays while the miles are corrected', [['rate', '1000'], ['miles', '400'], ['miles', ''], ['miles', '500']], ['500.00', '2.00', '1,000.00']],
  ['wrong miles before the rate, corrected', [['miles', '40'], ['rate', '1000'], ['miles', '400']], ['400.00', '2.50', '1,000.00']],
  ['until a rate per mile is entered', [['rate', '1000'], ['miles', '400'], ['perMile', '3'], ['miles', '500']], ['500.00', '3.00', '1,500.00']],
  ['an emptied rate per mile', [['miles', '400'], ['perMile', '2.5'], ['perMile', ''], ['miles', '500']], ['500.00', '2.00', '1,000.00']],
  ['a rate per mile without miles', [['perMile', '2.5']], ['', '2.50', '']],
  ['an emptied rate', [['miles', '400'], ['rate', '1000'], ['rate', '']], ['400.00', '0.00', '']],
])('%s', (_, entries, expected) => {
  expect(trip(type(entries))).toEqual(expected);
}); // prettier-ignore

const example: Typed[] = [['miles', '400'], ['rate', '1000'], ['mpg', '5'], ['gallon', '4.40'], ['toll', '20'], ['fee', '10']]; // prettier-ignore
const discounted = actions.setIsFuelDiscounted(true);

// The whole trip: 400 miles / 5 MPG = 80 gallons, at 4.40 less the initial discount of 0.40 that
// is 320. Other costs are 10% of 1,000 plus the toll of 20, so 120. That leaves 560, or 1.40 for
// each of the 400 miles. A price of 0.20 under the same discount gives 80 × -0.20 = -16, which
// raises the profit to 896.
test.each<[string, Typed[], AppAction[], number[]]>([
  ['a whole trip', example, [discounted], [1000, 320, 120, 560, 1.4]],
  ['a flat fee', [...example, ['fee', '50']], [discounted, actions.changeDispatchFeeType('$')], [1000, 320, 70, 610, 1.525]],
  ['no MPG', [...example, ['mpg', '']], [], [1000, 0, 120, 880, 2.2]],
  ['a discount without a price', [...example, ['gallon', '']], [discounted], [1000, 0, 120, 880, 2.2]],
  ['a discount above the price', [...example, ['gallon', '0.2']], [discounted], [1000, -16, 120, 896, 2.24]],
  ['two points in one number', [...example, ['toll', '1.2.3']], [], [1000, 352, 100, 548, 1.37]],
  ['nothing', [], [], [0, 0, 0, 0, 0]],
])('revenue, fuel, other costs and profit of %s', (_, entries, more, expected) => {
  // The extra actions run after the typing: the flat fee is typed as a percentage of 50 first, and
  // switching the kind keeps the 50.
  const state = run(more, type(entries));
  const figures = [getLinehaulRevenue, getFuelCosts, getAdditionalCosts, calculateTotalProfit, calculateProfitPerMile];
  // A missing expectation becomes NaN, which no figure is close to, so a row that is too short
  // fails instead of passing unnoticed.
  figures.forEach((figure, index) => expect(figure(state)).toBeCloseTo(expected[index] ?? NaN, 8));
}); // prettier-ignore

test.each([
  ['%', '12.5', '$', '12.5', 99_999],
  ['$', '350', '%', '100', 100],
  ['%', '', '$', '0', 99_999],
] as const)('a fee in %s of "%s" becomes %s', (from, fee, to, value, maxValue) => {
  const typed = type([['fee', fee]], run([actions.changeDispatchFeeType(from)]));
  // 350 dollars become 100, the most a percentage can be, and an empty fee turns into the text
  // '0'. The upper limit changes along with the kind.
  expect(run([actions.changeDispatchFeeType(to)], typed).dispatchFee).toMatchObject({ value, maxValue });
});

test('what is known about a load fills its trip; the posted rate holds, and so does what was typed', () => {
  // The load gives no rate per mile, so it is worked out: 1,200 / 400 = 3.00.
  const posted = run([actions.seedTrip({ miles: 400, rate: 1200 })]);
  expect(trip(posted)).toEqual(['400.00', '3.00', '1,200.00']);
  expect(canResetProfitCalculatorState(posted)).toBe(false);

  // Typing 500 miles marks the miles as the user's own, while the rate still counts as the load's.
  const typed = type([['miles', '500'], ['toll', '35']], posted); // prettier-ignore
  const late = run([actions.seedTrip({ miles: 400, rate: 1200, tollCost: 20, costPerGallon: 3.9 })], typed);
  // The late seeds leave the 500 miles and the toll of 35 alone: 1,200 / 500 = 2.40. The fuel
  // price was not typed, so it is filled in.
  expect(trip(late)).toEqual(['500.00', '2.40', '1,200.00']);
  expect([late.tollCost.value, late.costPerGallon.value]).toEqual(['35', '3.9']);

  // Reset goes back to the seeds. The late toll of 20 was noted as the default although it was not
  // shown at the time.
  const reset = run([actions.onPressReset()], late);
  expect([...trip(reset), reset.tollCost.value]).toEqual(['400.00', '3.00', '1,200.00', '20']);
  expect(canResetProfitCalculatorState(reset)).toBe(false);
});

// Only the rate per mile is taken over here, giving 2.5 × 100 = 250, and not the 1,000 that the
// load's own 400 miles would make.
test('a market rate that comes late is that of the miles the user has typed', () => {
  const typed = type([['miles', '100']], run([actions.seedTrip({ miles: 400 })]));
  expect(trip(run([actions.seedTrip({ miles: 400, ratePerMile: 2.5 })], typed))).toEqual([
    '100.00',
    '2.50',
    '250.00',
  ]);
});

// Typing miles does not make the rate the user's own, so the new one replaces it: 1,500 / 500 =
// 3.00.
test('a rate that was raised reaches the miles the user has typed', () => {
  const typed = type([['miles', '500']], run([actions.seedTrip({ miles: 400, rate: 1200 })]));
  const raised = run([actions.seedTrip({ miles: 400, rate: 1500 })], typed);
  expect(trip(raised)).toEqual(['500.00', '3.00', '1,500.00']);
});

// Two invalid steps follow each other on purpose: the second must still remember '10', and not the
// invalid '10..' before it.
test('a slip in the fee counts only while it is typed', () => {
  const typed = run(
    [
      actions.changeDispatchFee({ value: '10' }),
      actions.changeDispatchFee({ value: '10..', isValid: false }),
      actions.changeDispatchFee({ value: '10..5', isValid: false }),
    ],
    type([['rate', '1000'], ['toll', '20']]), // prettier-ignore
  );
  // One invalid cost brings the whole sum to 0, the toll of 20 included.
  expect(getAdditionalCosts(typed)).toBe(0);
  for (const end of [actions.endUserValues(), actions.clearUnpersistedValues()])
    expect(run([end], typed).dispatchFee).toMatchObject({ value: '10', isValid: true });
  // Switching the kind reads the invalid fee as 0 and makes it valid again, so the toll of 20
  // counts once more.
  expect(getAdditionalCosts(run([actions.changeDispatchFeeType('$')], typed))).toBe(20);
});

test('clearing and Reset take the red away', () => {
  const wrong = run([actions.changeTollCost({ value: '1.2.3', isValid: false, errors: ['No number'] })]);
  expect(wrong.tollCost.isValid).toBe(false);
  for (const clear of [actions.onPressReset(), actions.clearUnpersistedValues()])
    expect(run([clear], wrong).tollCost).toMatchObject({ isValid: true, error: [], value: undefined });
});

test('an MPG is kept once the user has paused, unless he takes it back or signs out', () => {
  // The clock must be faked before the first dispatch, or the pause would be scheduled on the real
  // one.
  jest.useFakeTimers();
  const { store, actions: sent } = createTestStore([profit]);
  // A function, since the list of sent actions grows as the test goes on. An action is created
  // just to read its type.
  const kept = () =>
    sent.filter(({ type }) => type === updateRoutesSettings({}).type).map(({ settings }) => settings);
  store.dispatch(actions.keepMPG(6));
  store.dispatch(actions.keepMPG(7));
  jest.advanceTimersByTime(2000);
  // The 7 came within the pause of the 6 and replaced it, so a single update is sent.
  expect(kept()).toEqual([{ mpg: 7 }]);
  store.dispatch(actions.keepMPG(8));
  // Without a number the waiting 8 is dropped and nothing new is scheduled.
  store.dispatch(actions.keepMPG());
  jest.advanceTimersByTime(2000);
  store.dispatch(actions.keepMPG(9));
  // Resetting the app must also stop the pause of the 9, or one user's MPG would be saved after
  // signing out.
  store.dispatch(resetAppState());
  jest.advanceTimersByTime(2000);
  expect(kept()).toHaveLength(1);
  jest.useRealTimers();
});

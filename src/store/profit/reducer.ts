/*
 * Keeps the fields of the profit calculator in step with typing, seeds and resets. Miles, rate and
 * rate per mile depend on each other, so their changes pass through setters that recalculate one
 * of them; `doesRateLead` remembers which of the two rates stays when the miles change. The other
 * fields stand alone and are simply replaced. Seeds are noted as each field's `default`, to which
 * Reset returns, and `isTyped` keeps a later seed from overwriting what the user entered.
 */
import type { Draft } from 'immer';
import { createReducer } from '@/store/core/reducer';
import {
  createInitialProfitCalculatorState,
  getValue,
  isAnyFieldInvalid,
  PROFIT_CALCULATOR_ADDITIONAL_COST_MAX_VALUE,
  PROFIT_CALCULATOR_MAX_PERCENTAGE,
  type ProfitCalculatorField,
  type ProfitCalculatorState,
} from '@/util/profit/calculator';
import { textOfNumber } from '@/util/profit/numbers';
import type { TripSeeds } from '@/util/profit/seeds';
import {
  changeCostMile,
  changeCostPerGallon,
  changeDispatchFee,
  changeDispatchFeeType,
  changeFuelDiscount,
  changeIsFuelDiscounted,
  changeMiles,
  changeMPG,
  changeOtherFee,
  changeRate,
  changeTollCost,
  clearUnpersistedValues,
  endUserValues,
  type FieldChange,
  onPressReset,
  seedMPG,
  seedTrip,
  setIsFuelDiscounted,
} from './actions';

/**
 * The helpers below write straight into the state, so they must be given the draft that a handler
 * receives.
 */
type State = Draft<ProfitCalculatorState>;

/**
 * Builds the field after a keystroke. While the text is invalid, `lastValid` holds the last good
 * one: '10', then '10..', then '10..5' still remembers '10'. The default is taken from the change
 * and not from the current field, whereas the maximum is carried over.
 */
export const getNewField = (
  change: FieldChange,
  current: Readonly<ProfitCalculatorField>,
): ProfitCalculatorField => {
  const value = change.value || undefined;
  // An empty field counts as valid, whatever the change says.
  const isValid = !value || change.isValid !== false;
  const lastValid = current.isValid ? current.value : current.lastValid;
  return {
    value,
    isValid,
    lastValid: isValid ? undefined : lastValid,
    error: value ? (change.errors ?? current.error) : [],
    default: change.default || undefined,
    isTyped: true,
    maxValue: current.maxValue,
  };
};

/** Also takes away the red of what stood there before. */
const put = (field: ProfitCalculatorField, value?: string) => {
  field.value = value;
  field.isValid = true;
  field.error = [];
  // The value no longer counts as the user's, so a later seed may replace it. `lastValid` can stay
  // behind, as it is read only from an invalid field.
  field.isTyped = undefined;
};

/**
 * Valid fields are left as they are, including their `isTyped`.
 */
const dropInvalid = (...fields: ProfitCalculatorField[]) => {
  for (const field of fields) if (!field.isValid) put(field, field.lastValid);
};

/**
 * Writes just the value: `setRate` keeps invalid rates out of the state, so there is no mark to
 * clear. Miles that were emptied count as 0 and make the rate '0'.
 */
const rateFromPerMile = ({ miles, costPerMile, rate }: State) => {
  rate.value = textOfNumber(getValue(costPerMile) * getValue(miles));
};

/** Without miles there is no rate per mile yet: the miles will tell it, and leave the rate. */
const perMileFromRate = ({ miles, costPerMile, rate }: State) => {
  const distance = getValue(miles);
  // Dividing by no miles would give no usable number, so the field is left without a value.
  costPerMile.value = distance === 0 ? undefined : textOfNumber(getValue(rate) / distance);
  // A calculated value replaces whatever was typed here, so the mark of an earlier slip must go
  // with it.
  costPerMile.isValid = true;
  costPerMile.error = [];
};

/** What the user entered last, the rate or the rate per mile, stays; the other one follows the miles. */
const setMiles = (state: State, miles: ProfitCalculatorField) => {
  // Stored before the checks, so that the user sees what he types even if nothing can be
  // calculated, and because both calculations read the miles from the state.
  state.miles = miles;
  const { costPerMile, rate, doesRateLead } = state;
  const leading = doesRateLead ? rate : costPerMile;
  // With no leading value, or an invalid one, the other field stays as it was.
  if (!leading.value || isAnyFieldInvalid(leading, miles)) return;
  if (doesRateLead) perMileFromRate(state);
  else rateFromPerMile(state);
};

const setCostPerMile = (state: State, costPerMile: ProfitCalculatorField) => {
  state.costPerMile = costPerMile;
  // An emptied rate per mile hands the lead back to the rate, so that the next miles give a new
  // rate per mile.
  state.doesRateLead = !costPerMile.value;
  if (isAnyFieldInvalid(state.miles, costPerMile)) return;
  // Without this check, emptying the rate per mile or entering it before the miles would overwrite
  // the rate with 0.
  if (getValue(costPerMile) * getValue(state.miles) > 0) rateFromPerMile(state);
};

const setRate = (state: State, rate: ProfitCalculatorField) => {
  // Checked before storing, unlike in the two setters above: an invalid rate, or one entered while
  // the miles are invalid, changes nothing.
  if (isAnyFieldInvalid(rate, state.miles)) return;
  state.rate = rate;
  state.doesRateLead = true;
  perMileFromRate(state);
};

/**
 * A seed of 0 counts as unknown, just like a missing one.
 */
const textOf = (seed?: number) => (seed ? textOfNumber(seed) : undefined);

/** The rate per mile is left out where the rate alone is known: it follows from the miles. */
const tripOf = ({ miles, rate, ratePerMile }: TripSeeds) => {
  // A rate without miles says nothing about the trip and is left out as well; a market rate per
  // mile can stand alone.
  if (!miles) return { costPerMile: textOf(rate ? undefined : ratePerMile) };
  // 400 miles at 2.5 give a rate of 1,000. If a rate of 1,200 is known too, it wins over the
  // market rate, and the rate per mile becomes 1,200 / 400 = 3.
  return {
    miles: textOf(miles),
    rate: textOf(rate || (ratePerMile && ratePerMile * miles)),
    costPerMile: textOf(ratePerMile && (rate ? rate / miles : ratePerMile)),
  };
};

const restoreTrip = (state: State) => {
  const { miles, rate, costPerMile } = state;
  put(miles, miles.default);
  // A default rate is put back only together with default miles.
  put(rate, miles.default && rate.default);
  put(costPerMile, costPerMile.default);
  // With just 400 miles and a rate of 1,200 the rate leads, and the 3 per mile is worked out from
  // it. A seeded rate per mile takes the lead itself.
  state.doesRateLead = !costPerMile.value;
  if (state.doesRateLead && rate.value) perMileFromRate(state);
};

const fillTrip = (state: State, seeds: TripSeeds) => {
  const { miles, rate, costPerMile } = state;
  const trip = tripOf(seeds);
  // The defaults are noted in each case, even if the user's own values stay on screen, and they
  // must be set before `restoreTrip` reads them.
  miles.default = trip.miles;
  rate.default = trip.rate;
  costPerMile.default = trip.costPerMile;
  // The two rates are one decision of the user: typing either protects both from the seeds.
  const isRateTyped = rate.isTyped || costPerMile.isTyped;
  if (!miles.isTyped && !isRateTyped) restoreTrip(state);
  else if (!miles.isTyped) {
    // The user gave a rate but no miles: the load's miles complete the trip, and the leading rate
    // decides what follows from them.
    if (!miles.value && trip.miles) setMiles(state, { ...miles, value: trip.miles });
  } else if (!isRateTyped) {
    // The user's miles stay and the seed's rate is applied to them. The copy keeps `isTyped`
    // unset, so a rate that is raised later still gets through.
    if (trip.costPerMile) setCostPerMile(state, { ...costPerMile, value: trip.costPerMile });
    else if (trip.rate) setRate(state, { ...rate, value: trip.rate });
  }
};

const fillCost = (field: ProfitCalculatorField, seed?: number) => {
  const value = textOf(seed);
  // Noted even when the user has typed a value, so that Reset can bring it back.
  field.default = value;
  if (!field.isTyped) put(field, value);
};

/** Serves the tool, and each load's card on a copy of its own. */
export const profitCalculatorReducer = createReducer<ProfitCalculatorState>(
  createInitialProfitCalculatorState(),
  on => {
    on(changeMiles, (state, { data }) => setMiles(state, getNewField(data, state.miles)));
    on(changeCostMile, (state, { data }) => setCostPerMile(state, getNewField(data, state.costPerMile)));
    on(changeRate, (state, { data }) => setRate(state, getNewField(data, state.rate)));

    on(changeMPG, (state, { data }) => {
      state.mpg = getNewField(data, state.mpg);
    });
    on(changeCostPerGallon, (state, { data }) => {
      state.costPerGallon = getNewField(data, state.costPerGallon);
    });
    on(changeFuelDiscount, (state, { data }) => {
      state.costPerGallonDiscount = getNewField(data, state.costPerGallonDiscount);
    });
    on(changeTollCost, (state, { data }) => {
      state.tollCost = getNewField(data, state.tollCost);
    });
    on(changeDispatchFee, (state, { data }) => {
      state.dispatchFee = getNewField(data, state.dispatchFee);
    });
    on(changeOtherFee, (state, { data }) => {
      state.otherFee = getNewField(data, state.otherFee);
    });

    // When the user has finished, an invalid fee or discount falls back to its last valid text.
    on(endUserValues, ({ dispatchFee, costPerGallonDiscount }) =>
      dropInvalid(dispatchFee, costPerGallonDiscount),
    );
    on(changeDispatchFeeType, (state, { data: kind }) => {
      const { dispatchFee } = state;
      const isFlat = kind === '$';
      // Read before `put` overwrites the field. An empty fee reads as 0.
      const fee = getValue(dispatchFee);
      state.isDispatchFeeFlatAmount = isFlat;
      put(dispatchFee, textOfNumber(isFlat ? fee : Math.min(fee, PROFIT_CALCULATOR_MAX_PERCENTAGE)));
      // Set here because `getNewField` merely passes the maximum on.
      dispatchFee.maxValue = isFlat
        ? PROFIT_CALCULATOR_ADDITIONAL_COST_MAX_VALUE
        : PROFIT_CALCULATOR_MAX_PERCENTAGE;
    });
    on(changeIsFuelDiscounted, state => {
      state.isFuelDiscountChecked = !state.isFuelDiscountChecked;
    });
    on(setIsFuelDiscounted, (state, { data }) => {
      state.isFuelDiscountChecked = data.isDiscounted;
    });

    on(seedMPG, ({ mpg }, { mpg: setting }) => fillCost(mpg, setting));
    on(seedTrip, (state, { seeds }) => {
      fillTrip(state, seeds);
      fillCost(state.costPerGallon, seeds.costPerGallon);
      fillCost(state.tollCost, seeds.tollCost);
    });

    // MPG, dispatch fee and fuel discount are not touched by Reset.
    on(onPressReset, state => {
      restoreTrip(state);
      for (const field of [state.costPerGallon, state.tollCost, state.otherFee]) put(field, field.default);
    });
    on(clearUnpersistedValues, state => {
      const { miles, costPerMile, rate, costPerGallon, tollCost, otherFee } = state;
      for (const field of [miles, costPerMile, rate, costPerGallon, tollCost, otherFee]) {
        // The default goes too, or Reset would bring back figures of the previous load.
        field.default = undefined;
        put(field);
      }
      // These three outlive the trip, so they lose an invalid text but keep a valid one.
      dropInvalid(state.mpg, state.dispatchFee, state.costPerGallonDiscount);
      // Lets the next `seedMPG` replace the number, although its value stays until then.
      state.mpg.isTyped = undefined;
      state.doesRateLead = false;
    });
  },
);

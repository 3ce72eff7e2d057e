import { formatNumber, parseNumber } from './numbers';

export const PROFIT_CALCULATOR_DEFAULT_MAX_VALUE = 99.99;
export const PROFIT_CALCULATOR_MILES_MAX_VALUE = 99_999;
export const PROFIT_CALCULATOR_RATE_MAX_VALUE = 99_999;
export const PROFIT_CALCULATOR_ADDITIONAL_COST_MAX_VALUE = 99_999;
export const PROFIT_CALCULATOR_MAX_PERCENTAGE = 100;

/** One input of the calculator. */
export type ProfitCalculatorField = {
  /** As typed: digits and points. */
  value?: string;
  isValid: boolean;
  /** While it holds no number: what it held before. */
  lastValid?: string;
  error: string[];
  isRequired?: boolean;
  /** What Reset brings back. */
  default?: string;
  /** Entered by the user: what becomes known later leaves it alone. */
  isTyped?: boolean;
  /** The largest number that can be typed. */
  maxValue: number;
};

type ProfitCalculatorFields = Record<
  | 'miles'
  | 'costPerMile'
  /** For the whole trip. */
  | 'rate'
  | 'mpg'
  | 'costPerGallon'
  | 'costPerGallonDiscount'
  | 'tollCost'
  | 'dispatchFee'
  | 'otherFee',
  ProfitCalculatorField
>;

export type ProfitCalculatorState = ProfitCalculatorFields & {
  isFuelDiscountChecked: boolean;
  /** Dollars; else a percentage of the rate. */
  isDispatchFeeFlatAmount: boolean;
  /** The rate for the trip was entered last: other miles change the rate per mile, not what is paid. */
  doesRateLead?: boolean;
};

type Calculator = Readonly<ProfitCalculatorState>;
export type Field = Readonly<ProfitCalculatorField>;

const field = (maxValue: number, more: Partial<Field> = {}): ProfitCalculatorField => ({
  isValid: true,
  error: [],
  maxValue,
  ...more,
});
const required = { isRequired: true };

export const createInitialProfitCalculatorState = (): ProfitCalculatorState => ({
  miles: field(PROFIT_CALCULATOR_MILES_MAX_VALUE, required),
  costPerMile: field(PROFIT_CALCULATOR_DEFAULT_MAX_VALUE, required),
  rate: field(PROFIT_CALCULATOR_RATE_MAX_VALUE, required),
  mpg: field(PROFIT_CALCULATOR_DEFAULT_MAX_VALUE, required),
  costPerGallon: field(PROFIT_CALCULATOR_DEFAULT_MAX_VALUE, required),
  costPerGallonDiscount: field(PROFIT_CALCULATOR_DEFAULT_MAX_VALUE, { value: '0.40' }),
  tollCost: field(PROFIT_CALCULATOR_ADDITIONAL_COST_MAX_VALUE),
  dispatchFee: field(PROFIT_CALCULATOR_MAX_PERCENTAGE),
  otherFee: field(PROFIT_CALCULATOR_ADDITIONAL_COST_MAX_VALUE),
  isFuelDiscountChecked: false,
  isDispatchFeeFlatAmount: false,
});

export const isAnyFieldInvalid = (...fields: Field[]) => fields.some(({ isValid }) => !isValid);
export const isAnyFieldEmpty = (...fields: Field[]) => fields.some(({ value }) => !value);
export const areAllFieldsEmpty = (...fields: Field[]) => fields.every(({ value }) => !value);
export const getFirstFieldError = (...fields: Field[]) => fields.flatMap(({ error }) => error)[0];

/** An invalid field counts as 0. */
export const getValue = ({ isValid, value }: Field): number => (isValid ? parseNumber(value) : 0);

export const formatValue = (shown: Field, min = 2, max = 2) => formatNumber(getValue(shown), min, max);

const divide = (amount: number, by: number) => (by === 0 ? 0 : amount / by);

export const getLinehaulRevenue = ({ miles, costPerMile, rate }: Calculator) =>
  isAnyFieldInvalid(miles, costPerMile) ? 0 : getValue(rate);

export const isFuelDiscountApplied = ({ isFuelDiscountChecked, costPerGallon }: Calculator) =>
  isFuelDiscountChecked && !isAnyFieldEmpty(costPerGallon);

/** A discount above the price is a gain: the costs are below zero then. */
export const getFuelCosts = (state: Calculator) => {
  const discount = isFuelDiscountApplied(state) ? getValue(state.costPerGallonDiscount) : 0;
  return divide(getValue(state.miles), getValue(state.mpg)) * (getValue(state.costPerGallon) - discount);
};

export const getDispatchFee = ({ dispatchFee, rate, isDispatchFeeFlatAmount }: Calculator) => {
  if (isAnyFieldInvalid(dispatchFee, rate)) return 0;
  const fee = getValue(dispatchFee);
  return isDispatchFeeFlatAmount ? fee : (getValue(rate) * fee) / 100;
};

export const getAdditionalCosts = (state: Calculator) => {
  const { tollCost, dispatchFee, otherFee } = state;
  if (isAnyFieldInvalid(tollCost, dispatchFee, otherFee)) return 0;
  return getValue(tollCost) + getDispatchFee(state) + getValue(otherFee);
};

/** To the cent: what is left of an even trip by binary fractions would show as a loss. */
export const calculateTotalProfit = (state: Calculator) =>
  Math.round((getLinehaulRevenue(state) - getFuelCosts(state) - getAdditionalCosts(state)) * 100) / 100;

export const calculateProfitPerMile = (state: Calculator) =>
  divide(calculateTotalProfit(state), getValue(state.miles));

export const formattedFuelCosts = (state: Calculator) => formatNumber(getFuelCosts(state));
export const formattedAdditionalCosts = (state: Calculator, min = 2) =>
  formatNumber(getAdditionalCosts(state), min, 2);

export const canResetProfitCalculatorState = (state: Calculator) =>
  [state.costPerGallon, state.miles, state.otherFee, state.tollCost, state.rate].some(
    shown => (shown.value ?? '') !== (shown.default ?? ''),
  );

const SMALLEST_DISCOUNTED_PRICE = 0.4;
export const isCheckboxDisabled = (price: Field) => getValue(price) < SMALLEST_DISCOUNTED_PRICE;

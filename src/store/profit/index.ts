import type { Feature } from '@/store/core/feature';
import { profitEffects } from './effects';
import { profitCalculatorReducer } from './reducer';

/** Fees and discounts go with the user from trip to trip. */
export const profit: Feature = {
  slices: { profitCalculatorState: profitCalculatorReducer },
  effects: profitEffects,
  persist: [
    {
      slice: 'profitCalculatorState',
      fields: ['dispatchFee', 'isFuelDiscountChecked', 'isDispatchFeeFlatAmount', 'costPerGallonDiscount'],
    },
  ],
};

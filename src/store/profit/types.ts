/*
 * Adds the calculator's slice to the type of the root state.
 */
import type { ProfitCalculatorState } from '@/util/profit/calculator';

declare module '@/store/core/types' {
  interface RootState {
    profitCalculatorState: ProfitCalculatorState;
  }
}

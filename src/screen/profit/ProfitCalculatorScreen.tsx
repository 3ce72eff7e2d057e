/*
 * Shows the profit calculation of a trip in three scrolling sections, for line haul, fuel and
 * additional costs, with the total below them. Every part gets the same calculator state, read
 * from the store once here, and the input parts also get the dispatch function. An edit thus goes
 * to the store and comes back to the texts and the total as new state, with no copy kept in this
 * screen.
 */
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import {
  AdditionalCostsCalculationText,
  AdditionalCostsInputs,
  AdditionalCostsTitle,
} from '@/component/profit/AdditionalCosts';
import {
  FuelCostCalculationText,
  FuelCostInputsAndDiscount,
  FuelCostTitle,
} from '@/component/profit/FuelCosts';
import { LineHaulCalculationText, LineHaulHeader, LineHaulInputFields } from '@/component/profit/LineHaul';
import { CalculatorSection } from '@/component/profit/pieces';
import { TotalProfit } from '@/component/profit/TotalProfit';
import { useMPGSetting } from '@/component/profit/useMPGSetting';
import { ColoredScrollView, ColoredView } from '@/component/ui/container/containers';
import { useIsKeyboardOpen } from '@/component/ui/hooks/keyboard';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { AboveKeyboard } from '@/component/ui/layout/AboveKeyboard';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useHeaderAction } from '@/component/ui/navigation/useHeaderAction';
import { T, t } from '@/i18n/t';
import { clearUnpersistedValues, onPressReset } from '@/store/profit/actions';
import { canResetProfitCalculatorState } from '@/util/profit/calculator';

/** Any trip's profit, with the total always in view. */
export const ProfitCalculatorScreen = () => {
  const dispatch = useDispatch();
  const calculatorState = useSelector(state => state.profitCalculatorState);
  const isKeyboardShown = useIsKeyboardOpen();
  // Spread into the input parts only; titles, calculation texts and the total get the state alone.
  const edited = { calculatorState, dispatchProfitCalculator: dispatch };

  // Runs after the first render, and again only if dispatch itself changes. Leftover values are
  // thus cleared on entering the screen, not on leaving it.
  useEffect(() => {
    dispatch(clearUnpersistedValues());
  }, [dispatch]);
  // React runs effects in the order they are declared, so the clearing above is dispatched before
  // an ordinary effect of this hook.
  useMPGSetting(dispatch);
  // The keyboard has to be dismissed by hand, because the header button lies outside the scroll
  // view and its handling of taps.
  const reset = () => {
    Keyboard.dismiss();
    dispatch(onPressReset());
  };
  // The hook is called on every render, as React requires, and undefined stands for no button.
  // Reset is therefore offered only while there is something to reset.
  useHeaderAction(
    canResetProfitCalculatorState(calculatorState)
      ? { title: t(T.general.reset), testID: 'reset_calculator', onPress: reset }
      : undefined,
  );

  // With "handled", a tap on a control works at once while the keyboard is open, instead of being
  // spent on closing it. The total lies outside the scroll view but inside the keyboard wrapper,
  // so it does not scroll away with the sections.
  return (
    <ScreenView testID="profit_calculator">
      <AboveKeyboard>
        <ColoredScrollView keyboardShouldPersistTaps="handled">
          <CalculatorSection>
            <LineHaulHeader calculatorState={calculatorState} />
            <LineHaulCalculationText calculatorState={calculatorState} />
            <LineHaulInputFields {...edited} />
          </CalculatorSection>
          <CalculatorSection>
            <FuelCostTitle calculatorState={calculatorState} />
            <FuelCostCalculationText calculatorState={calculatorState} />
            <FuelCostInputsAndDiscount {...edited} />
          </CalculatorSection>
          <CalculatorSection>
            <AdditionalCostsTitle calculatorState={calculatorState} />
            <AdditionalCostsCalculationText calculatorState={calculatorState} />
            <AdditionalCostsInputs {...edited} isKeyboardShown={isKeyboardShown} />
          </CalculatorSection>
        </ColoredScrollView>
        <ColoredView>
          <TotalProfit calculatorState={calculatorState} />
        </ColoredView>
      </AboveKeyboard>
    </ScreenView>
  );
};

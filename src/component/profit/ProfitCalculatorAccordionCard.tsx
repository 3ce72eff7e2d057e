/*
 * The accordion card that works out the profit of a load. The hook for the calculator state
 * supplies the values and the function that changes them; the card passes both down to the
 * sections for line haul, fuel and additional costs, and the total at the end reads the same
 * values. Since the state is held above the foldable sections, closing one loses nothing that was
 * typed. Opening the card also asks for the fuel price.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AccordionInfoStatus, AccordionItemBase } from '@/component/ui/accordion/AccordionItemBase';
import { AccordionItemContentWrapperBorderless, SubtitleText } from '@/component/ui/accordion/pieces';
import { useIsKeyboardOpen } from '@/component/ui/hooks/keyboard';
import { ProfitCalculatorIcon } from '@/component/ui/icon/money';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TappableBoldTextContentDetail } from '@/component/ui/text/tappableTexts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { onPressReset } from '@/store/profit/actions';
import type { Load } from '@/util/domain/load';
import { displayCurrencyOrDash } from '@/util/number/currency';
import { formatPrice } from '@/util/number/format';
import {
  calculateProfitPerMile,
  calculateTotalProfit,
  canResetProfitCalculatorState,
} from '@/util/profit/calculator';
import { formatNumber } from '@/util/profit/numbers';
import {
  AdditionalCostsCalculationText,
  AdditionalCostsInputs,
  AdditionalCostsTitle,
} from './AdditionalCosts';
import { FoldableSection } from './FoldableSection';
import { FuelCostCalculationText, FuelCostInputsAndDiscount, FuelCostTitle } from './FuelCosts';
import { LineHaulCalculationText, LineHaulHeader, LineHaulInputFields } from './LineHaul';
import { CalculatorSection, type EditedCalculator, type ShownCalculator } from './pieces';
import { TotalProfit } from './TotalProfit';
import { useProfitCalculatorState } from './useProfitCalculatorState';

const texts = T.moreScreen.profitCalculator;

/**
 * The profit in brief, readable while the card is closed.
 */
const subtitleOf = ({ calculatorState }: ShownCalculator) => {
  const total = calculateTotalProfit(calculatorState);
  // A total of zero or below is given as no amount at all, so a loss does not show in the
  // subtitle. A total of 300 over 100 miles goes on to the text with the profit and the profit per
  // mile.
  if (total <= 0) return displayCurrencyOrDash();
  return t(T.common.load.your_profit_from_load, {
    profit: formatPrice(total),
    perMile: formatNumber(calculateProfitPerMile(calculatorState)),
  });
};

/**
 * The body of the card. Line haul is always in view, while the fuel and additional costs start
 * folded, with their sums in the headings.
 */
const Calculator = ({ calculatorState, dispatchProfitCalculator }: EditedCalculator) => {
  const isKeyboardShown = useIsKeyboardOpen();
  // Bundled so that the three groups of inputs get the same state and the same function to change
  // it.
  const edited = { calculatorState, dispatchProfitCalculator };
  // The keyboard goes first, which also takes the focus from an input that is being edited, and
  // then the values are reset.
  const reset = () => {
    Keyboard.dismiss();
    dispatchProfitCalculator(onPressReset());
  };
  // Reset is disabled when the calculator state has nothing to reset. The keyboard state goes to
  // the additional costs alone, for their dropdown.
  return (
    <AccordionItemContentWrapperBorderless>
      <View style={styles.reset}>
        <TappableBoldTextContentDetail
          accessibilityLabel={t(T.general.reset)}
          disabled={!canResetProfitCalculatorState(calculatorState)}
          onPress={reset}
          testID="reset_calculator"
        >
          {t(T.general.reset)}
        </TappableBoldTextContentDetail>
      </View>
      <CalculatorSection>
        <LineHaulHeader calculatorState={calculatorState} />
        <LineHaulCalculationText calculatorState={calculatorState} />
        <LineHaulInputFields {...edited} />
      </CalculatorSection>
      <FoldableSection
        heading={<FuelCostTitle calculatorState={calculatorState} />}
        testID="fuel_section"
        title={t(texts.estimatedFuelCosts)}
      >
        <FuelCostCalculationText calculatorState={calculatorState} />
        <FuelCostInputsAndDiscount {...edited} />
      </FoldableSection>
      <FoldableSection
        heading={<AdditionalCostsTitle calculatorState={calculatorState} />}
        testID="additional_section"
        title={t(texts.additionalCosts)}
      >
        <AdditionalCostsCalculationText calculatorState={calculatorState} />
        <AdditionalCostsInputs {...edited} isKeyboardShown={isKeyboardShown} />
      </FoldableSection>
      <TotalProfit calculatorState={calculatorState} isExact />
    </AccordionItemContentWrapperBorderless>
  );
};

type Props = { load: Load; onCollapse: () => void };

/** What the load leaves to the carrier. */
export const ProfitCalculatorAccordionCard = ({ load, onCollapse }: Props) => {
  // `edited` is what remains after the two names before it; it holds the calculator state and its
  // dispatcher and is spread into the body and read by the subtitle.
  const { isLoading, askFuelPrice, ...edited } = useProfitCalculatorState(load);
  // Once open it stays, whatever is asked again meanwhile: somebody may be typing.
  const [isOpen, setOpen] = useState(false);
  const title = t(texts.title);
  // The status is LOADING just while the card is closed: with `isLoading` true and the card open
  // it stays AVAILABLE, so a later fetch does not disturb the inputs.
  return (
    <AccordionItemBase
      accessibilityLabel={title}
      header={title}
      iconSVG={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={ProfitCalculatorIcon} />}
      onCollapse={onCollapse}
      onPress={isOpening => {
        // Follows both opening and closing, because the status above depends on it.
        setOpen(isOpening);
        // Asked for on each opening and not on closing, so a card that is never opened does not
        // ask from here.
        if (isOpening) askFuelPrice();
      }}
      status={isLoading && !isOpen ? AccordionInfoStatus.LOADING : AccordionInfoStatus.AVAILABLE}
      subtitle={
        <SubtitleText color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1} testID="profit_subtitle">
          {subtitleOf(edited)}
        </SubtitleText>
      }
      testID="profit_calculator_card"
    >
      <Calculator {...edited} />
    </AccordionItemBase>
  );
};

/**
 * Puts the reset button at the right edge, in line with the screen's side spacing.
 */
const styles = StyleSheet.create({
  reset: {
    alignItems: 'flex-end',
    paddingHorizontal: Spacing.ScreenSide,
    paddingTop: Spacing.InterElementVertical,
  },
});

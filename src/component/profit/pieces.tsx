/*
 * Shared building blocks for the calculator's sections: layout rows, figures, and the types that
 * hand state and dispatch to them. The layout wrappers pass their props through and put the
 * caller's style last, so a caller can override single style values. Calculation decides between
 * an error, a prompt for values and the finished figures, while the fields themselves are edited
 * through ValidatedNumericInput.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ColoredBorder } from '@/component/ui/container/containers';
import { TextContentDetail, TextContentDetailBold, type ThemedTextProps } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { AppAction } from '@/store/core/types';
import {
  type Field,
  getFirstFieldError,
  isAnyFieldEmpty,
  isAnyFieldInvalid,
  type ProfitCalculatorState,
} from '@/util/profit/calculator';
import { formatNumber, formatNumberNoDecimals } from '@/util/profit/numbers';
import { type NumericInputProps, ValidatedNumericInput } from './ValidatedNumericInput';

/**
 * Takes any AppAction, so the same type fits a local reducer's dispatch.
 */
export type ProfitDispatch = (action: AppAction) => void;

/**
 * For parts that only read the calculator; the state is Readonly because changes go through the
 * dispatch.
 */
export type ShownCalculator = { calculatorState: Readonly<ProfitCalculatorState> };
/**
 * For parts that also edit: the dispatch must belong to the same reducer as the state, or edits
 * would not show.
 */
export type EditedCalculator = ShownCalculator & { dispatchProfitCalculator: ProfitDispatch };

/** Set off from the next one by a line. */
export const CalculatorSection = ({ style, ...rest }: ViewProps) => (
  <ColoredBorder {...rest} borderColor={ColorGroup.BORDER_GRAY} style={[styles.section, style]} />
);

/** A title at the left, its amount at the right. */
export const TitleLine = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.titleLine, style]} />
);

export const CalculationText = ({ style, ...rest }: ThemedTextProps) => (
  <TextContentDetail {...rest} style={[styles.calculation, style]} />
);

/**
 * The testID marks the error or the prompt; children need their own, as they are returned without
 * a wrapper.
 */
type CalculationProps = {
  /**
   * Each of these is checked for validity, including those not listed in needed.
   */
  fields: readonly Field[];
  /** Those that the calculation cannot do without. */
  needed?: readonly Field[];
  testID: string;
  children: ReactNode;
};

/** A calculation in figures, or what it still lacks. */
export const Calculation = ({ fields, needed = fields, testID, children }: CalculationProps) => {
  // By default every field is needed. With fields [a, b] and needed [a], an empty b still lets the
  // children show, but an invalid b does not.
  const { fieldsInvalid, pleaseEnterValues } = T.moreScreen.profitCalculator;
  // Invalid input comes before missing input: with one field wrong and another empty, the user
  // sees the error first.
  if (isAnyFieldInvalid(...fields)) {
    return (
      <CalculationText color={ColorGroup.ERROR_RED} testID={testID}>
        {getFirstFieldError(...fields) ?? t(fieldsInvalid)}
      </CalculationText>
    );
  }
  // Children are elements that the caller has already created, so their figures may have been
  // computed from empty fields even when they are not shown.
  if (!isAnyFieldEmpty(...needed)) return children;
  return (
    <CalculationText color={ColorGroup.SUBTEXT_GRAY} testID={testID}>
      {t(pleaseEnterValues)}
    </CalculationText>
  );
};

/**
 * The fixed width keeps the operators between inputs equally wide, whichever sign is shown.
 */
export const SignText = ({ children }: { children: ReactNode }) => (
  <TextContentDetailBold style={styles.sign}>{children}</TextContentDetailBold>
);

/** A cost below zero is a gain. */
export const Cost = ({ value, testID }: { value: number; testID: string }) => (
  <TextContentDetailBold color={value < 0 ? ColorGroup.MAIN_GREEN : ColorGroup.ERROR_RED} testID={testID}>
    {`${value < 0 ? '+' : '-'} $${formatNumber(Math.abs(value))}`}
  </TextContentDetailBold>
);

/** The fields of one calculation side by side. */
export const InputRow = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.inputs, style]} />;

/**
 * Miles are shown through formatNumberNoDecimals while the field is not focused. The label and
 * formatter come after the spread, so they are fixed here.
 */
export const MilesField = (props: Pick<NumericInputProps, 'field' | 'onChange' | 'testID'>) => (
  <ValidatedNumericInput
    {...props}
    formatter={formatNumberNoDecimals}
    label={t(T.moreScreen.profitCalculator.miles)}
  />
);

const styles = StyleSheet.create({
  section: { borderBottomWidth: 1, paddingVertical: Spacing.InterElementVertical },
  titleLine: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginHorizontal: Spacing.ScreenSide,
  },
  calculation: { textAlign: 'center', paddingHorizontal: Spacing.ScreenSide },
  sign: { width: 20, textAlign: 'center' },
  inputs: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacing.ScreenSide,
    paddingVertical: Spacing.InterElementVertical,
  },
});

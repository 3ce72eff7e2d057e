/*
 * Shows and edits the fuel costs of a load: miles divided by miles per gallon, times the price of
 * a gallon, less a discount if one is applied. The title and the calculation text read the
 * calculator state, and the inputs send their edits back to it as actions. Miles per gallon takes
 * a second path as well: a value that differs from the user's setting is also kept in the app's
 * store.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useUrlLink } from '@/component/ui/hooks/urlLinks';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { SimpleCheckbox } from '@/component/ui/selection/Checkbox';
import { TappableBoldTextContentDetail } from '@/component/ui/text/tappableTexts';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import {
  changeCostPerGallon,
  changeFuelDiscount,
  changeIsFuelDiscounted,
  changeMiles,
  changeMPG,
  endUserValues,
  type FieldChange,
  keepMPG,
} from '@/store/profit/actions';
import { DIESEL_PRICE_LINK } from '@/util/domain/links';
import {
  formattedFuelCosts,
  formatValue,
  getFuelCosts,
  isAnyFieldEmpty,
  isCheckboxDisabled,
  isFuelDiscountApplied,
} from '@/util/profit/calculator';
import { formatNumberNoDecimals, formatNumberWithDecimals, parseNumber } from '@/util/profit/numbers';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import {
  Calculation,
  Cost,
  type EditedCalculator,
  InputRow,
  MilesField,
  type ShownCalculator,
  SignText,
  TitleLine,
} from './pieces';
import { ValidatedNumericInput } from './ValidatedNumericInput';

const texts = T.moreScreen.profitCalculator;

export const FuelCostTitle = ({ calculatorState }: ShownCalculator) => (
  <TitleLine>
    <TextContentDetail>{t(texts.estimatedFuelCosts)}</TextContentDetail>
    <Cost testID="fuel_costs" value={getFuelCosts(calculatorState)} />
  </TitleLine>
);

/**
 * Writes the formula with the values entered. For 500 miles, 5 miles per gallon, a price of 4 and
 * an applied discount of 0.5 it reads "500 / 5 * (4 - 0.5) =" and then the total, apart from
 * number formatting.
 */
export const FuelCostCalculationText = ({ calculatorState }: ShownCalculator) => {
  const openLink = useUrlLink();
  const { miles, mpg, costPerGallon, costPerGallonDiscount } = calculatorState;
  // The discount is missing here but present in `fields` below, which lets `Calculation` tell it
  // from the three values the formula can't do without.
  const needed = [miles, mpg, costPerGallon];
  const price = formatValue(costPerGallon, 0, 2);
  // The brackets matter: without them the line would read as if the discount came off the whole
  // product.
  const shownPrice = isFuelDiscountApplied(calculatorState)
    ? `(${price} - ${formatValue(costPerGallonDiscount)})`
    : price;
  // The line is split into three texts because the price alone is a link, to diesel prices. The
  // blanks around the price are part of its text and keep it apart from its neighbours.
  return (
    <Calculation fields={[...needed, costPerGallonDiscount]} needed={needed} testID="fuel_calculation">
      <View style={styles.calculation} testID="fuel_calculation">
        <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>
          {`${formatValue(miles, 0, 0)} / ${formatValue(mpg, 0, 2)} *`}
        </TextContentDetail>
        <Touchable
          accessibilityLabel={shownPrice}
          accessibilityRole="link"
          onPress={openLink(DIESEL_PRICE_LINK, DIESEL_PRICE_LINK)}
          testID="diesel_prices"
        >
          <TextContentDetail color={ColorGroup.MAIN_ORANGE}>{` ${shownPrice} `}</TextContentDetail>
        </Touchable>
        <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>
          {`= ${formattedFuelCosts(calculatorState)}`}
        </TextContentDetail>
      </View>
    </Calculation>
  );
};

/**
 * The first row holds the formula's inputs, the second the discount. Miles are the same field as
 * in the line haul section, so an edit in one place shows in the other.
 */
export const FuelCostInputsAndDiscount = ({
  calculatorState,
  dispatchProfitCalculator,
}: EditedCalculator) => {
  // Goes to the app's store, unlike `dispatchProfitCalculator`, which changes the calculator.
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // Undefined as long as the settings or their payload are not there; any number but zero that is
  // typed then counts as different from it.
  const setting = useSelector(state => state.settings.routesSettings?.payload?.mpg);
  const { miles, mpg, costPerGallon, costPerGallonDiscount } = calculatorState;
  const isDiscounted = isFuelDiscountApplied(calculatorState);
  const perGallon = `/${t(texts.gal)} ($)`;

  // Each edit goes to the calculator first, valid or not, so that the field can show what was
  // typed. What is kept beyond the calculator is decided separately.
  const editMPG = (change: FieldChange) => {
    dispatchProfitCalculator(changeMPG(change));
    // Compared with `false` on purpose: a change that leaves `isValid` out is parsed like a valid
    // one. An invalid one counts as 0 and so is not kept.
    const typed = change.isValid === false ? 0 : parseNumber(change.value);
    // With a setting of 6, typing 7 keeps 7, while typing 6 or something invalid passes
    // `undefined`, so no value of the user's own is kept.
    dispatch(keepMPG(typed !== 0 && typed !== setting ? typed : undefined));
  };

  // The checkbox needs a price to take the discount from, so it is disabled while that is empty.
  // The discount input in turn is disabled until the discount is applied, and leaving it sends
  // `endUserValues`.
  return (
    <>
      <InputRow>
        <MilesField
          field={miles}
          onChange={change => dispatchProfitCalculator(changeMiles(change))}
          testID="fuel_miles_input"
        />
        <SignText>/</SignText>
        <ValidatedNumericInput
          field={mpg}
          formatter={formatNumberNoDecimals}
          label={t(texts.mpg)}
          onChange={editMPG}
          testID="mpg_input"
        />
        <SignText>*</SignText>
        <ValidatedNumericInput
          field={costPerGallon}
          formatter={formatNumberWithDecimals}
          label={perGallon}
          onChange={change => dispatchProfitCalculator(changeCostPerGallon(change))}
          testID="cost_per_gallon_input"
        />
      </InputRow>
      <InputRow>
        <SimpleCheckbox
          isChecked={isDiscounted}
          isDisabled={isAnyFieldEmpty(costPerGallon) || isCheckboxDisabled(costPerGallon)}
          onSelect={() => dispatchProfitCalculator(changeIsFuelDiscounted())}
          testID="fuel_discount_checkbox"
          title={t(texts.applyFuelDiscount)}
        />
        <View style={styles.discount}>
          <TextContentDetail>{t(texts.applyFuelDiscount)}</TextContentDetail>
          <TappableBoldTextContentDetail
            accessibilityLabel={t(texts.getFuelCard)}
            onPress={() => navigatePush(navigation, NavigationRoutes.SaveAtThePump)}
            testID="get_fuel_card"
          >
            {t(texts.getFuelCard)}
          </TappableBoldTextContentDetail>
        </View>
        <ValidatedNumericInput
          disabled={!isDiscounted}
          field={costPerGallonDiscount}
          label={perGallon}
          onBlur={() => dispatchProfitCalculator(endUserValues())}
          onChange={change => dispatchProfitCalculator(changeFuelDiscount(change))}
          style={styles.discountInput}
          testID="fuel_discount_input"
        />
      </InputRow>
    </>
  );
};

/**
 * The formula may wrap on narrow screens. The discount input has a fixed width, so the text and
 * link beside the checkbox take what is left.
 */
const styles = StyleSheet.create({
  calculation: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  discount: { flex: 1, alignItems: 'flex-start', paddingHorizontal: Spacing.InterElementHorizontal },
  discountInput: { width: 100 },
});

/*
 * Shows the posted flat rate of a load beside its title, as an amount to tap. The tap hands over
 * no value: the caller decides what it means, and the bid dialog uses it to set its own field back
 * to the posted rate. Without a positive rate the title stays and there is nothing to tap.
 */
import { StyleSheet, View } from 'react-native';
import { TappableTextContent } from '@/component/ui/text/tappableTexts';
import { TextContent } from '@/component/ui/text/texts';
import type { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { Load } from '@/util/domain/load';
import { getFlatRateAmount } from '@/util/load/rate';
import { displayCurrency, displayCurrencyOrDash } from '@/util/number/currency';

type Props = { load: Load; onPressRate: () => void; textColor?: ColorGroup };

/** What the poster offers; a tap takes it over. */
export const LoadPostedRateText = ({ load, onPressRate, textColor }: Props) => {
  // Undefined, 0 and negative amounts are treated alike, and both conditions below must stay the
  // same, or the fallback text and the button could appear together.
  const amount = getFlatRateAmount(load);
  const title = t(T.common.parade.placeBid.postedRate);
  return (
    <View style={styles.row} testID="posted_rate_line">
      <TextContent color={textColor}>
        {amount && amount > 0 ? title : `${title} ${displayCurrencyOrDash()}`}
      </TextContent>
      {amount && amount > 0 ? (
        <TappableTextContent
          accessibilityLabel={`${title} ${displayCurrency(amount)}`}
          onPress={onPressRate}
          testID="posted_rate_button"
        >
          {displayCurrency(amount)}
        </TappableTextContent>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.InterElementHorizontalSmall },
});

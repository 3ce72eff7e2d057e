/*
 * Shows the average market rate as a headline with an info button, and provides the per-mile
 * format that the neighbouring rate components share. Pressing the button dispatches a prompt to
 * the store; nothing is kept here.
 */
import { StyleSheet, View } from 'react-native';
import { InfoButton } from '@/component/ui/button/InfoButton';
import { useDispatch } from '@/component/ui/hooks/store';
import { TextContentDetail, TextTitleBold } from '@/component/ui/text/texts';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { showSimplePrompt } from '@/store/dialog/actions';
import { displayCurrencyOrDash } from '@/util/number/currency';
import type { RateCheckResult } from '@/util/rateCheck/types';

/**
 * Text keys, translated when they are used and not when the module loads.
 */
const { header, infoModal } = T.rateCheck;

/** "$2.45/mi" */
export const perMile = (amount?: number | null) =>
  displayCurrencyOrDash(amount, true, { suffix: t(T.common.per_miles_short) });

export const RateCheckHeader = ({ rateCheck }: { rateCheck: RateCheckResult }) => {
  const dispatch = useDispatch();
  // The title and text are translated at the press and enter the store as finished strings.
  const explain = () =>
    dispatch(showSimplePrompt({ title: t(infoModal.title), content: t(infoModal.subtitle) }));
  return (
    <View style={styles.row}>
      <TextTitleBold style={styles.rate} testID="average_rate">
        {perMile(rateCheck.avgRatePerMile)}
      </TextTitleBold>
      <TextContentDetail style={styles.title}>{t(header.title)}</TextContentDetail>
      <InfoButton
        accessibilityLabel={t(header.accessibility.infoButton)}
        onPress={explain}
        testID="rate_check_info"
      />
    </View>
  );
};

/**
 * The rate has the same minimum width as in the posted rate rows, so that the labels after it line
 * up.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacing.ScreenSide,
    paddingTop: Spacing.InterElementVertical,
  },
  rate: { minWidth: ElementSize.AvgRateText },
  title: { flexShrink: 1 },
});

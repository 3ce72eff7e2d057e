/*
 * Makes drawers for two yes-or-no facts about a company, each with a logo beside the text when the
 * answer is yes. As with other drawers for a table row, the value is taken first and the returned
 * function draws it.
 */
import { StyleSheet, View } from 'react-native';
import { TiaLogo, VavoravFundingLogo } from '@/component/ui/icon/illustration/logos';
import { TextContentDetailDarkBold } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';

// Drawers of the values of a row.

export const renderTiaStatus = (testID: string, isTia?: boolean) => () => (
  <View style={styles.row} testID={testID}>
    <TextContentDetailDarkBold>{t(isTia ? T.company.yes : T.company.no)}</TextContentDetailDarkBold>
    {isTia && <TiaLogo />}
  </View>
);

/** Whether bills to the company are bought in advance. */
export const renderFactorable = (testID: string, isFactorable?: boolean) => () => {
  // `false` and `undefined` look the same here, a sign for no information, whereas
  // `renderTiaStatus` answers both with a plain no.
  if (!isFactorable) {
    return <TextContentDetailDarkBold testID={testID}>{NO_INFORMATION_SYMBOL}</TextContentDetailDarkBold>;
  }
  // Goes both into the spoken sentence and on the screen; the label then stands for text and logo
  // together.
  const preApproved = t(T.company.preApproved);
  return (
    <View
      accessibilityLabel={t(T.loadDetails.accessibility.companyAccordionCard.factorable, { preApproved })}
      accessible
      style={styles.row}
      testID={testID}
    >
      <TextContentDetailDarkBold>{preApproved}</TextContentDetailDarkBold>
      <VavoravFundingLogo width={69} />
    </View>
  );
};

/**
 * Wrapping lets the logo drop below the text when the value column is too narrow for both.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: Spacing.InterElementHorizontal,
  },
});

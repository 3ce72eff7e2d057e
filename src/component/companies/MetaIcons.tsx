/*
 * Draws a row of up to three marks, one for each flag that is set, in a fixed order. With no flag
 * set the row is still rendered, but empty. The props are what `getCompanyMetaData` returns, so a
 * change to that selector's result reaches this component through the types.
 */
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/component/ui/theme/tokens';
import type { getCompanyMetaData } from '@/store/companies/selectors';
import { BlockIcon, FavoriteIcon, OnboardedIcon } from './marks';

/** What the user has tagged a company with. */
export const MetaIcons = ({
  onboarded,
  favoriteBroker,
  hiddenBroker,
}: ReturnType<typeof getCompanyMetaData>) => (
  <View style={styles.row}>
    {onboarded && <OnboardedIcon style={styles.mark} testID="onboarded_mark" />}
    {favoriteBroker && <FavoriteIcon style={styles.mark} testID="favorite_mark" />}
    {hiddenBroker && <BlockIcon style={styles.mark} testID="blocked_mark" />}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  mark: { marginLeft: Spacing.InterElementHorizontalSmall },
});

/*
 * Lays out two given fields one above the other, with a column of marks to their left: origin,
 * swap button, destination. It holds no state and knows nothing of what the fields contain; the
 * caller builds them and decides whether the swap is shown and allowed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/component/ui/button/IconButton';
import { SwapLocationsIcon } from '@/component/ui/icon/arrows';
import { DestinationMarkerIcon, OriginMarkerIcon } from '@/component/ui/icon/places';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';

type Props = {
  AField: ReactNode;
  BField: ReactNode;
  onSwap: () => void;
  /**
   * While false the button keeps its place but is disabled and turns gray.
   */
  canSwap: boolean;
  isSwapButtonDisplayed: boolean;
};

/** Where from above where to, with the button between them that turns the trip around. */
export const ABFields = ({ AField, BField, onSwap, canSwap, isSwapButtonDisplayed }: Props) => (
  <View style={styles.row}>
    <View style={styles.marks}>
      <OriginMarkerIcon />
      {isSwapButtonDisplayed ? (
        <IconButton
          accessibilityLabel={t(T.locationPicker.accessibility.abFields.swap)}
          isDisabled={!canSwap}
          onPress={onSwap}
          size={SWAP_HEIGHT}
          stroke={canSwap ? ColorGroup.MAIN_GREEN : ColorGroup.SUBTEXT_GRAY}
          style={styles.swap}
          Svg={SwapLocationsIcon}
          testID="swap_locations"
        />
      ) : (
        <View style={styles.noSwap} />
      )}
      <SvgWrapper stroke={ColorGroup.MAIN_ORANGE} Svg={DestinationMarkerIcon} />
    </View>
    <View style={styles.fields}>
      <View style={styles.field}>{AField}</View>
      <View style={styles.field}>{BField}</View>
    </View>
  </View>
);

/**
 * Shared by the button's size and the spacer that replaces it, so that the column of marks keeps
 * the same room with and without the button. It must be set before `styles`, which reads it while
 * the module loads; the component reads it later, when it renders.
 */
const SWAP_HEIGHT = 2 * ElementSize.Icon;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingRight: Spacing.ScreenSide },
  marks: { width: ElementSize.IconButtonSize, alignItems: 'center', justifyContent: 'space-around' },
  swap: { width: ElementSize.IconButtonSize, borderRadius: ElementSize.Icon },
  noSwap: { height: SWAP_HEIGHT },
  fields: { flex: 1, gap: Spacing.InterElementVertical },
  field: {
    flexGrow: 1,
    flexBasis: 'auto',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Spacing.InterElementHorizontal,
  },
});

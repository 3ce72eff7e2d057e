/*
 * Draws the pill-shaped button that starts a search of the visible map area. The caller owns the
 * loading and failure state; the button only reflects it.
 */
import { StyleSheet, View } from 'react-native';
import { ToolContainerShadowStyle } from '@/component/ui/layout/wrappers';
import { TextContentBold } from '@/component/ui/text/texts';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import { Color, ColorGroup } from '@/component/ui/theme/colors';
import type { PressHandler } from '@/component/ui/touchable/press';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';

type Props = { onPress: PressHandler; isLoading: boolean; didFail: boolean };

/** Floats over the map. */
export const SearchAreaButton = ({ onPress, isLoading, didFail }: Props) => {
  // After a failure the label changes to the one for trying again. It also remains the
  // accessibility label while the spinner replaces the visible text, and presses are disabled
  // during that time.
  const title = t(didFail ? T.loadSearch.errorFetchingResults.buttonLabel : T.mapSearchScreen.searchThisArea);
  // The wrapper spans the full width to center the pill. With box-none it takes no touches itself,
  // so the map beside the pill can still be dragged.
  return (
    <View pointerEvents="box-none" style={styles.place}>
      <Touchable
        accessibilityLabel={title}
        backgroundColor={ColorGroup.MAIN_ORANGE}
        disabled={isLoading}
        onPress={onPress}
        rippleColor={Color.ORANGE_DARK}
        style={[styles.pill, ToolContainerShadowStyle]}
        testID="search_this_area"
      >
        {isLoading ? (
          <ActivityIndicator color={Color.WHITE} testID="searching_area" />
        ) : (
          <TextContentBold style={styles.title}>{title}</TextContentBold>
        )}
      </Touchable>
    </View>
  );
};

/**
 * Left and right of 0 stretch the wrapper across the map, which alignItems needs to center the
 * pill.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: 175, left: 0, right: 0, alignItems: 'center' },
  // White would drown in the orange.
  title: { color: Color.GRAY_DARK },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 41,
    minWidth: 150,
    paddingHorizontal: 20,
    borderRadius: 20,
  },
});

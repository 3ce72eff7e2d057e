/*
 * Draws a square-cornered region of a tool grid as a pressable tile: a row of drawings, a one-line
 * title, a description of up to two lines and, over the top right corner, the mark of a feature
 * that is still new to the user. One `markKey` links the two halves: useFeatureMark reads the mark
 * from the store, and useMarkedPress clears it on a press before the caller's handler runs. The
 * next render then finds no mark.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColoredSurface } from '@/component/ui/container/containers';
import type { Drawing } from '@/component/ui/icon/drawing';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextContentDetailDark, TextContentDetailDarkBold } from '@/component/ui/text/texts';
import { Color, ColorGroup, isDark } from '@/component/ui/theme/colors';
import { BorderRadius, Spacing } from '@/component/ui/theme/tokens';
import type { PressHandler } from '@/component/ui/touchable/press';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { Device } from '@/platform/device';
import { Mark, useFeatureMark } from './Mark';
import { useMarkedPress } from './useMarkedPress';

type Props = {
  testID?: string;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  /**
   * Without a key no mark is looked up, and a press goes straight to `onPress`.
   */
  markKey?: string;
  onPress?: PressHandler;
  /**
   * Drawn from left to right and keyed by position, so the same drawing may appear twice without
   * clashing keys.
   */
  images: readonly Drawing[];
  title: string;
  description: string;
};

/** The tile of a tool. */
export const FeaturedButton = ({
  testID,
  style,
  accessibilityLabel,
  markKey,
  onPress,
  images,
  title,
  description,
}: Props) => {
  const markType = useFeatureMark(markKey);
  // useMarkedPress is a hook although it is called inside the JSX. It must run on each render, so
  // no early return may be put before this point.
  return (
    <ColoredSurface style={[styles.tile, style]}>
      <Touchable
        accessibilityLabel={accessibilityLabel}
        colorRipple={Device.isiOS ? ColorGroup.DETAIL_GREEN : ColorGroup.ACTIVE_GREEN}
        onPress={useMarkedPress(markKey, onPress)}
        style={styles.touchable}
        testID={testID}
      >
        <View style={styles.content}>
          <View style={styles.row}>
            {images.map((Svg, index) => (
              <SvgWrapper
                key={index}
                Svg={Svg}
                fillColorFunction={theme => (isDark(theme) ? Color.BACKGROUND_NIGHT : Color.GRAY_DARK)}
                strokeColorFunction={theme => (isDark(theme) ? Color.GRAY_STEEL : Color.WHITE)}
                style={styles.image}
              />
            ))}
          </View>
          <View style={[styles.row, styles.heading]}>
            <TextContentDetailDarkBold numberOfLines={1} style={styles.title} testID="title">
              {title}
            </TextContentDetailDarkBold>
          </View>
          <TextContentDetailDark adjustsFontSizeToFit numberOfLines={2}>
            {description}
          </TextContentDetailDark>
        </View>
        {markType && <Mark markType={markType} style={styles.mark} />}
      </Touchable>
    </ColoredSurface>
  );
};

/**
 * The minimum width of a tile is worked out once, when the module loads, and does not follow a
 * later change of the window. With 360 left after the side spacing a third is 120, which is used
 * as it is; with 600 left it would be 200 and is cut to 150.
 */
const styles = StyleSheet.create({
  tile: {
    height: 136,
    // Two or three abreast, on a tablet too.
    minWidth: Math.min((Device.width - Spacing.ScreenSide) / 3, 150),
    borderRadius: BorderRadius.ToolButton,
    flex: 1,
    margin: Spacing.InterElementVertical,
    elevation: 4,
    // Keeps the ripple inside the corners; on iOS it would cut off the shadow.
    overflow: Device.isiOS ? 'visible' : 'hidden',
  },
  touchable: { flex: 1 },
  content: { flex: 1, overflow: 'hidden', padding: 8 },
  row: { flexDirection: 'row' },
  image: { marginRight: 6 },
  heading: { alignItems: 'center', marginTop: 12 },
  title: { marginRight: 2, flexShrink: 1 },
  mark: { position: 'absolute', top: Spacing.Mark, right: Spacing.Mark },
});

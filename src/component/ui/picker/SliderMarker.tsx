/*
 * Draws the round knob of a slider and lights up the area behind it while it is touched or
 * dragged. Touches are noticed here, a drag is told by the parent, and either is enough.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Path } from 'react-native-svg';
import { drawing } from '@/component/ui/icon/drawing';
import { Color, ColorGroup, getColor } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize } from '@/component/ui/theme/tokens';
import { AppTheme } from '@/util/domain/application';

/**
 * With a stroke of 2 the circle spans 0.5 to 23.5 in both directions.
 */
const Handle = drawing(
  'SliderHandle',
  <>
    <Circle cx={12} cy={12} r={10.5} />
    <Path d="M9.5 9v6M14.5 9v6" />
  </>,
  { strokeWidth: 2 },
);

type Props = {
  testID?: string;
  disabled?: boolean;
  isDarkMode?: boolean;
  /** A mouse drags without touching. */
  isDragged?: boolean;
};

export const SliderMarker = ({ testID, disabled, isDarkMode, isDragged }: Props) => {
  const [pressed, setPressed] = useState(false);
  const theme = isDarkMode ? AppTheme.Dark : AppTheme.Light;
  const fill = getColor(theme, ColorGroup.BLACK_WHITE);
  // Returns only after useState, so the order of hooks stays the same when disabled changes. This
  // variant has no touch handlers and no testID.
  if (disabled) {
    return (
      <View style={styles.area}>
        <Handle fill={fill} stroke={getColor(theme, ColorGroup.GRAY_NICKEL)} />
      </View>
    );
  }
  // Also runs when a touch is cancelled, which would otherwise leave the knob lit.
  const release = () => setPressed(false);
  return (
    <View
      onTouchCancel={release}
      onTouchEnd={release}
      onTouchStart={() => setPressed(true)}
      style={[styles.area, (pressed || isDragged) && styles.pressed]}
      testID={testID}
    >
      <Handle fill={fill} stroke={getColor(theme, ColorGroup.MAIN_GREEN)} />
    </View>
  );
};

const styles = StyleSheet.create({
  area: {
    width: ElementSize.SliderMarkerArea,
    height: ElementSize.SliderMarkerArea,
    borderRadius: BorderRadius.SliderMarkerArea,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { backgroundColor: Color.GREEN_MAIN_LIGHT },
});

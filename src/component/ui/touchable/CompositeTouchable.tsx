/*
 * Makes a whole card pressable while a screen reader finds one button in it. The surface that
 * takes the press is hidden from readers, and an invisible overlay of the same size carries the
 * name, role and state. The overlay comes before the children, so they lie above it and their own
 * controls stay within reach. The first two variants press through a ripple surface, which
 * throttles and logs; the last one calls its handler directly.
 */
import type { ReactNode } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  TouchableWithoutFeedback,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { useTheme } from '@/component/ui/theme/useTheme';
import { MaterialRipple } from './MaterialRipple';
import { accessibilityState, pressedByKeys, type PressHandler, selectedState } from './press';
import type { PressSurfaceProps } from './surfaceProps';
import { isKitRippleSupported, TouchableRipple } from './TouchableRipple';

/**
 * The overlay spreads these over its defaults, so a role given here replaces that of a button. In
 * a browser aria-selected stays as it is beside a role and becomes aria-pressed without one.
 */
type ReaderState = Pick<
  ViewProps,
  'role' | 'aria-checked' | 'aria-expanded' | 'aria-label' | 'aria-selected'
>;
/**
 * disabled stands apart from the state because the overlay also turns it into an
 * accessibilityState and leaves out the key handling for it.
 */
type ReaderProps = ReaderState & { testID?: string; accessibilityLabel?: string; disabled?: boolean };

/** Screen readers meet the whole card as this one button; the press itself passes on to the surface around it. */
const ReaderOverlay = ({ testID, accessibilityLabel, disabled, ...state }: ReaderProps) => (
  <View
    accessible
    accessibilityLabel={accessibilityLabel}
    accessibilityRole="button"
    accessibilityState={accessibilityState(disabled)}
    aria-disabled={disabled}
    {...state}
    {...selectedState(state)}
    {...(state.role && !disabled && pressedByKeys)}
    style={styles.reader}
    testID={testID && `${testID}_reader`}
  />
);

/**
 * In the browser the focus stops at the overlay, which has the name, and not at the nameless surface: with no number at
 * all, not even -1, it is no control between a list and its members.
 */
export const hiddenFromReaders = {
  accessible: false,
  ...(Platform.OS === 'web' && { tabIndex: null as unknown as undefined }),
};

export type CompositeTouchableProps = PressSurfaceProps & {
  /**
   * A role that follows the theme; a rippleColor, when given, wins over it.
   */
  colorRipple?: ColorGroup;
  /** For a part of a larger control, which speaks for it. */
  isSilent?: boolean;
};

/**
 * The aria props and the role are taken out of rest so that they reach the overlay and not the
 * surface. testID stays in both: a card named 'card' has the overlay 'card_reader'.
 */
export const CompositeTouchable = ({
  accessibilityLabel,
  children,
  colorRipple = ColorGroup.RIPPLE_GRAY,
  isSilent,
  rippleColor,
  role,
  'aria-checked': isChecked,
  'aria-expanded': isExpanded,
  'aria-label': name,
  'aria-selected': isSelected,
  ...rest
}: CompositeTouchableProps) => {
  const theme = useTheme();
  const { testID, disabled } = rest;
  // hiddenFromReaders follows rest, so a caller cannot make the surface a second button for
  // readers. Its accessible: false also keeps both ripple surfaces from taking the button role.
  const inputs = {
    ...rest,
    ...hiddenFromReaders,
    rippleColor: rippleColor ?? getColor(theme, colorRipple),
    children: (
      <>
        {!isSilent && (
          <ReaderOverlay
            accessibilityLabel={accessibilityLabel}
            aria-checked={isChecked}
            aria-expanded={isExpanded}
            aria-label={name}
            aria-selected={isSelected}
            disabled={disabled}
            role={role}
            testID={testID}
          />
        )}
        {children}
      </>
    ),
  };
  // TouchableRipple works out the accessibilityState from disabled itself; MaterialRipple passes
  // on what it gets, so the state is made here.
  return isKitRippleSupported ? (
    <TouchableRipple {...inputs} />
  ) : (
    <MaterialRipple
      {...inputs}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={accessibilityState(disabled)}
    />
  );
};

type ColoredProps = CompositeTouchableProps & { color?: ColorGroup; borderColor?: ColorGroup };

export const CompositeTouchableColored = ({
  color = ColorGroup.TRANSPARENT,
  borderColor,
  colorRipple = ColorGroup.RIPPLE_GREEN,
  style,
  ...rest
}: ColoredProps) => {
  const theme = useTheme();
  // Compared with undefined because the role MAIN_GREEN is 0. Without a border this is false,
  // which a style array skips.
  const border = borderColor !== undefined && { borderColor: getColor(theme, borderColor) };
  return (
    <CompositeTouchable
      {...rest}
      colorRipple={colorRipple}
      style={[{ backgroundColor: getColor(theme, color) }, border, style]}
    />
  );
};

/**
 * Built on ReaderProps because all that is left after the four props below goes to the overlay as
 * it is.
 */
type WithoutFeedbackProps = ReaderProps & {
  onPress?: PressHandler;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * Laid over style, so this role decides the ground even when style names a backgroundColor.
   */
  backgroundColor?: ColorGroup;
};

/** Neither throttled nor counted: for controls where each of two quick taps means something. */
export const CompositeTouchableWithoutFeedback = ({
  onPress,
  children,
  style,
  backgroundColor = ColorGroup.TRANSPARENT,
  ...reader
}: WithoutFeedbackProps) => {
  const theme = useTheme();
  // TouchableWithoutFeedback draws nothing and gives its handlers to its single child, hence the
  // one View around overlay and children.
  return (
    <TouchableWithoutFeedback
      {...hiddenFromReaders}
      {...(Platform.OS === 'web' && { focusable: false })}
      accessibilityState={accessibilityState(reader.disabled)}
      disabled={reader.disabled}
      onPress={onPress}
      testID={reader.testID}
    >
      <View style={[style, { backgroundColor: getColor(theme, backgroundColor) }]}>
        <ReaderOverlay {...reader} />
        {children}
      </View>
    </TouchableWithoutFeedback>
  );
};

/**
 * Out of the layout's flow, so the overlay covers the surface without moving the children.
 */
const styles = StyleSheet.create({
  reader: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});

/*
 * Draws a bordered box with a label, an optional icon and content from the caller, which answers
 * to a press instead of taking text. The box is one touchable. The clear button lies over its
 * right edge as a sibling and not as a child, so clearing and opening stay two separate presses.
 * The text variant passes its other props on to the general field and puts its value in as the
 * content.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColoredTextBorder, ColoredView } from '@/component/ui/container/containers';
import { RightArrowIcon } from '@/component/ui/icon/arrows';
import { ClearIcon } from '@/component/ui/icon/searches';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextBody, TextContent } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, SizeTextField, Spacing } from '@/component/ui/theme/tokens';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import type { PressHandler } from '@/component/ui/touchable/press';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';

type Props = {
  /**
   * Goes to the outermost view; the ids of the inner parts are fixed and repeat in each field, so
   * a search for one should start from this.
   */
  testID?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Falls back to the label as given, without the asterisk that the visible label may carry.
   */
  accessibilityLabel?: string;
  onPress?: PressHandler;
  label: string;
  /** Without it the label carries an asterisk. */
  isOptional?: boolean;
  /**
   * Turns the label red and is also handed to the border.
   */
  isError?: boolean;
  /**
   * Reaches only the main touchable; whether there is a clear button depends on showClearButton
   * alone.
   */
  disabled?: boolean;
  /**
   * Without an icon its column is left out and the box gets a left padding instead, so the label
   * does not touch the border.
   */
  icon?: ReactNode;
  /**
   * Wins over hasRightArrow: both signs use the same place, so the arrow is drawn only when there
   * is no clear button.
   */
  showClearButton?: boolean;
  onClear?: PressHandler;
  /**
   * The arrow is just a sign. It takes no pointer events, so a press on it goes to the touchable
   * around it.
   */
  hasRightArrow?: boolean;
  children?: ReactNode;
};

/** Looks like a text field and opens a picker. */
export const FakePickerField = ({
  testID,
  style,
  onPress,
  label,
  accessibilityLabel = label,
  isOptional,
  isError,
  disabled,
  icon,
  showClearButton,
  onClear,
  hasRightArrow,
  children,
}: Props) => (
  <ColoredView backgroundColor={ColorGroup.TRANSPARENT} style={style} testID={testID}>
    <CompositeTouchable
      accessibilityLabel={accessibilityLabel}
      colorRipple={ColorGroup.RIPPLE_GRAY}
      disabled={disabled}
      onPress={onPress}
      style={styles.filling}
      testID="composite_touchable_opacity"
    >
      <ColoredTextBorder
        backgroundColor={ColorGroup.BLACK_WHITE}
        isError={isError}
        style={[styles.box, !icon && styles.withoutIcon]}
        testID="border"
      >
        <View style={styles.container} testID="container">
          {icon ? (
            <View style={styles.icon} testID="icon_container">
              {icon}
            </View>
          ) : null}
          <View style={styles.column}>
            <TextBody color={isError ? ColorGroup.ERROR_RED : ColorGroup.SUBTEXT_GRAY} testID="label">
              {isOptional === true ? label : `${label}${t(T.general.asterisk)}`}
            </TextBody>
            <View style={styles.content} testID="content">
              {children}
            </View>
          </View>
        </View>
      </ColoredTextBorder>
      {hasRightArrow && !showClearButton ? (
        <View pointerEvents="none" style={styles.atTheRight}>
          <SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={RightArrowIcon} />
        </View>
      ) : null}
    </CompositeTouchable>
    {showClearButton ? (
      <Touchable
        accessibilityLabel={`${t(T.common.clear)} ${label}`}
        colorRipple={ColorGroup.BORDER_GRAY}
        onPress={onClear}
        style={styles.atTheRight}
        testID="clear"
      >
        <SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={ClearIcon} />
      </Touchable>
    ) : null}
  </ColoredView>
);

/**
 * The value takes the place of children, which is why the props leave them out.
 */
export const FakePickerTextField = ({ value, ...rest }: Omit<Props, 'children'> & { value?: string }) => (
  <FakePickerField {...rest}>
    <TextContent testID="text">{value}</TextContent>
  </FakePickerField>
);

/**
 * The arrow and the clear button are placed absolutely and take no room in the layout, so the
 * right padding of the box is what keeps long content from running under them. The box has a
 * minimum height only and can grow with its content.
 */
const styles = StyleSheet.create({
  filling: { flex: 1 },
  box: { minHeight: SizeTextField, paddingRight: Spacing.HorizontalBigDistance },
  withoutIcon: { paddingLeft: Spacing.ElementPaddingHorizontal },
  container: { flex: 1, flexDirection: 'row' },
  icon: { width: Spacing.ImageElement, alignItems: 'center', justifyContent: 'center' },
  column: { flex: 1, paddingTop: 9 },
  content: { flexDirection: 'row', alignItems: 'flex-start' },
  atTheRight: {
    position: 'absolute',
    right: Spacing.IconPaddingHorizontal,
    top: Spacing.IconPaddingVertical,
    width: ElementSize.LargeIcon,
    height: ElementSize.LargeIcon,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

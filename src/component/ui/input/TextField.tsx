/*
 * Dresses Paper's text input in the app's colours and font and puts it into a bordered box. Each
 * render builds a Paper theme from the app's theme and the disabled state, unless the caller
 * brings its own, and lets Paper draw the app's `TextInput` inside. A disabled field reaches Paper
 * as one that is not editable.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MD2LightTheme, type MD2Theme, TextInput as KitTextInput } from 'react-native-paper';
import { TextInput } from '@/component/ui/text/TextInput';
import { Color, ColorGroup, getColor, getTextColor, isDark } from '@/component/ui/theme/colors';
import { FontFamily } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import type { AppTheme } from '@/util/domain/application';

type KitProps = ComponentProps<typeof KitTextInput>;
/**
 * For fields that draw something beside the input and need the type of the props Paper hands over.
 */
export type RenderInput = NonNullable<KitProps['render']>;

/**
 * A `theme` given here replaces the one from `fieldTheme` as a whole; the two are not merged.
 */
export type TextFieldProps = Omit<KitProps, 'theme'> & {
  theme?: MD2Theme;
  /** The box around the input. */
  textBorderStyle?: StyleProp<ViewStyle>;
};

const disabledText = (theme: AppTheme) => (isDark(theme) ? Color.GRAY_STEEL : Color.GRAY_STONE);

/**
 * Paper is not told that a field is disabled, so the greyed text has to come from `text` here, and
 * the greyed ground from `TextField`.
 */
const fieldTheme = (theme: AppTheme, disabled?: boolean): MD2Theme => ({
  ...MD2LightTheme,
  fonts: { ...MD2LightTheme.fonts, regular: { fontFamily: FontFamily.Regular, fontWeight: 'normal' } },
  colors: {
    ...MD2LightTheme.colors,
    text: disabled ? disabledText(theme) : getColor(theme, ColorGroup.TEXT_GRAY),
    disabled: Color.TRANSPARENT,
    placeholder: getColor(theme, ColorGroup.SUBTEXT_GRAY),
    primary: getColor(theme, ColorGroup.MAIN_GREEN),
    error: getTextColor(theme, ColorGroup.ERROR_RED),
  },
});

/**
 * Shared by all fields instead of being made on each render. It is set before `rest`, so a
 * caller's own `render` wins.
 */
const renderInput: RenderInput = props => <TextInput {...props} />;

/** The look of every text input. */
export const TextField = ({
  disabled,
  editable = !disabled,
  style,
  textBorderStyle,
  theme: ownTheme,
  ...rest
}: TextFieldProps) => {
  const theme = useTheme();
  const border = { borderColor: getColor(theme, ColorGroup.BORDER_GRAY) };
  // Follows `disabled`, not `editable`: a field with only `editable={false}` cannot be typed into
  // but keeps its usual colours.
  const ground = getColor(theme, disabled ? ColorGroup.BORDER_GRAY : ColorGroup.BLACK_WHITE);
  return (
    <View style={[styles.box, border, textBorderStyle]}>
      {/* The kit would also hide the label of a disabled field, so it only hears that nothing can be typed. */}
      <KitTextInput
        accessibilityLabel={typeof rest.label === 'string' ? rest.label : undefined}
        accessibilityState={{ disabled }}
        maxFontSizeMultiplier={1}
        render={renderInput}
        {...rest}
        editable={editable}
        style={[{ backgroundColor: ground }, style]}
        theme={ownTheme ?? fieldTheme(theme, disabled)}
      />
    </View>
  );
};

/**
 * `overflow` clips the input's background to the two rounded corners at the top.
 */
const styles = StyleSheet.create({
  box: { borderWidth: 1, borderTopLeftRadius: 4, borderTopRightRadius: 4, overflow: 'hidden' },
});

/*
 * Wraps common containers so that their background is given as a colour role and looked up in the
 * current theme on render. Other props pass through to the wrapped component. The wrappers differ
 * in their default role and in the order in which styles are merged: where the caller's style
 * comes last, it can replace the background; where the role comes last, a `backgroundColor` in the
 * style has no effect.
 */
import type { ComponentProps, Ref } from 'react';
import {
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Card } from 'react-native-paper';
import { SafeAreaView, type SafeAreaViewProps } from 'react-native-safe-area-context';
import { FlatList, type FlatListProps } from '@/component/ui/list/FlatList';
import { SectionList, type SectionListProps } from '@/component/ui/list/SectionList';
import { TextBorder } from '@/component/ui/text/TextBorder';
import { Color, ColorGroup, getColor } from '@/component/ui/theme/colors';
import { useTheme } from '@/component/ui/theme/useTheme';

type Background = { backgroundColor?: ColorGroup };

/**
 * Calls `useTheme`, so it is a hook itself and must run unconditionally on each render of a
 * component.
 */
const useBackground = (role: ColorGroup) => ({ backgroundColor: getColor(useTheme(), role) });

export const ColoredView = ({
  backgroundColor = ColorGroup.BLACK_WHITE,
  style,
  ...rest
}: ViewProps & Background & { ref?: Ref<View> }) => (
  <View {...rest} style={[useBackground(backgroundColor), style]} />
);

/** Its shadow goes by the `elevation` of the style; the one of the library drops test ids. */
export const ColoredSurface = ({
  backgroundColor = ColorGroup.BLACK_WHITE,
  style,
  ...rest
}: ViewProps & Background) => {
  // The style may be nested or missing; flattening gives one object, or undefined, hence the
  // fallback. A missing elevation counts as 4, while an explicit 0 removes the shadow.
  const { elevation = 4 } = StyleSheet.flatten(style) ?? {};
  // The caller may replace single shadow values, but not the background, which is merged last.
  return <View {...rest} style={[shadow(elevation), style, useBackground(backgroundColor)]} />;
};

/**
 * The offset is the larger of elevation minus one and half the elevation: 4 gives max(3, 2) = 3,
 * and 1 gives max(0, 0.5) = 0.5. At 0, offset, radius and opacity are all 0.
 */
const shadow = (elevation: number): ViewStyle => ({
  shadowColor: Color.BLACK,
  shadowOffset: { width: 0, height: Math.max(elevation - 1, elevation / 2) },
  shadowOpacity: elevation ? 0.24 : 0,
  shadowRadius: elevation,
});

/**
 * Callers cannot choose mode, elevation or theme, which stay at the library's defaults. The style
 * is retyped as a plain view style so that it fits in the array beside the background.
 */
type CardProps = Omit<ComponentProps<typeof Card>, 'style' | 'theme' | 'ref' | 'mode' | 'elevation'> &
  Background & { style?: StyleProp<ViewStyle> };

export const ColoredCard = ({ backgroundColor = ColorGroup.BACKGROUND, style, ...rest }: CardProps) => (
  <Card {...rest} style={[useBackground(backgroundColor), style]} />
);

/**
 * The role wins over a background in `style`, the reverse of `ColoredView`.
 */
export const ColoredScrollView = ({
  backgroundColor = ColorGroup.BLACK_WHITE,
  style,
  ...rest
}: ScrollViewProps & Background & { ref?: Ref<ScrollView> }) => (
  <ScrollView {...rest} style={[style, useBackground(backgroundColor)]} />
);

export const ColoredSafeAreaView = ({
  backgroundColor = ColorGroup.BACKGROUND,
  style,
  ...rest
}: SafeAreaViewProps & Background) => (
  <SafeAreaView {...rest} style={[useBackground(backgroundColor), style]} />
);

/**
 * The comma after `T` makes the parser read a type parameter where it would otherwise see a JSX
 * tag. The role wins over the caller's style.
 */
export const ColoredFlatList = <T,>({
  backgroundColor = ColorGroup.BACKGROUND,
  style,
  ...rest
}: FlatListProps<T> & Background) => <FlatList {...rest} style={[style, useBackground(backgroundColor)]} />;

/**
 * Unlike in `ColoredFlatList`, the caller's style comes last and can replace the background.
 */
export const ColoredSectionList = <T, S = object>({
  backgroundColor = ColorGroup.BACKGROUND,
  style,
  ...rest
}: SectionListProps<T, S> & Background) => (
  <SectionList {...rest} style={[useBackground(backgroundColor), style]} />
);

type BorderProps = ViewProps & Background & { borderColor: ColorGroup };

/**
 * Sets the border's colour but no width: without a `borderWidth` in the style no border shows.
 */
export const ColoredBorder = ({
  backgroundColor = ColorGroup.TRANSPARENT,
  borderColor,
  style,
  ...rest
}: BorderProps) => {
  const border = { borderColor: getColor(useTheme(), borderColor) };
  return <View {...rest} style={[style, border, useBackground(backgroundColor)]} />;
};

type TextBorderProps = ViewProps & Background & { borderColor?: ColorGroup; isError?: boolean };

export const ColoredTextBorder = ({
  backgroundColor = ColorGroup.TRANSPARENT,
  borderColor = ColorGroup.BORDER_GRAY,
  isError,
  style,
  ...rest
}: TextBorderProps) => {
  const theme = useTheme();
  // An error recolours the bottom edge alone, since the colour of a single edge beats
  // `borderColor`. Merged last, these three also win over the caller's style.
  const colors = {
    borderColor: getColor(theme, borderColor),
    backgroundColor: getColor(theme, backgroundColor),
    borderBottomColor: getColor(theme, isError ? ColorGroup.ERROR_RED : borderColor),
  };
  return <TextBorder {...rest} style={[style, colors]} />;
};

/*
 * Draws the marks for a company's tags: three small ones that always look the same, and two larger
 * ones for buttons that change with a flag. Each wraps its icon in a `View` that takes the
 * caller's style and test id, so the distance to neighbours is the caller's affair; `MetaIcons`
 * sets a left margin this way. No mark decides whether it should be seen, so callers leave it out
 * when the tag is absent.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import {
  BlockSignIcon,
  OnboardedBadgeFilledIcon,
  OnboardedBadgeIcon,
  StarIcon,
} from '@/component/ui/icon/people';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize } from '@/component/ui/theme/tokens';

type Props = { style?: StyleProp<ViewStyle>; testID?: string };

/** What the user has tagged a company with, to stand beside its name. */
export const FavoriteIcon = ({ style, testID }: Props) => (
  <View style={style} testID={testID}>
    <SvgWrapper
      fill={ColorGroup.MAIN_ORANGE}
      height={18}
      stroke={ColorGroup.MAIN_ORANGE}
      Svg={StarIcon}
      width={18}
    />
  </View>
);

/**
 * Uses the same filled drawing and green as the button version does once a company is onboarded,
 * so the two should change together.
 */
export const OnboardedIcon = ({ style, testID }: Props) => (
  <View style={style} testID={testID}>
    <SvgWrapper
      fill={ColorGroup.MAIN_GREEN}
      height={16}
      stroke={ColorGroup.MAIN_GREEN}
      Svg={OnboardedBadgeFilledIcon}
      width={16}
    />
  </View>
);

/**
 * Passes no `fill`, unlike the two marks above; the red comes from the stroke alone.
 */
export const BlockIcon = ({ style, testID }: Props) => (
  <View style={style} testID={testID}>
    <SvgWrapper
      height={ElementSize.TextIcon}
      stroke={ColorGroup.ERROR_RED}
      strokeWidth={2}
      Svg={BlockSignIcon}
      width={ElementSize.TextIcon}
    />
  </View>
);

/** The two marks as buttons show them: plain until the company has the tag. */
export const FavoriteButtonIcon = ({ isFavorite, style, testID }: Props & { isFavorite: boolean }) => (
  <View style={style} testID={testID}>
    <SvgWrapper
      fill={isFavorite ? ColorGroup.MAIN_ORANGE : ColorGroup.BLACK_WHITE}
      height={24}
      stroke={isFavorite ? ColorGroup.MAIN_ORANGE : ColorGroup.WHITE_BLACK}
      Svg={StarIcon}
      width={24}
    />
  </View>
);

/**
 * Switches the drawing as well as the colours: the filled badge when onboarded, the other badge
 * when not. The favorite button keeps one star and changes just its colours.
 */
export const OnboardedButtonIcon = ({ isOnboarded, style, testID }: Props & { isOnboarded: boolean }) => (
  <View style={style} testID={testID}>
    <SvgWrapper
      fill={isOnboarded ? ColorGroup.MAIN_GREEN : ColorGroup.BLACK_WHITE}
      height={22}
      stroke={isOnboarded ? ColorGroup.MAIN_GREEN : ColorGroup.WHITE_BLACK}
      Svg={isOnboarded ? OnboardedBadgeFilledIcon : OnboardedBadgeIcon}
      width={22}
    />
  </View>
);

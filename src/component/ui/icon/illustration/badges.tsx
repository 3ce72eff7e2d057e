/*
 * Builds the round badges from two layers: a ground of two discs and a symbol centred over it. By
 * day the inner disc is orange and the symbol takes the `BLACK_WHITE` role; by night the disc
 * takes the paper colour and the symbol turns orange. Ground and stroke are chosen by the same
 * flag, so they change together.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { useDarkMode, useTheme } from '@/component/ui/theme/useTheme';
import { Device } from '@/platform/device';
import { illustration, type IllustrationProps } from './illustration';

const Ground = illustration('BadgeGround', palette => (
  <>
    <Circle cx={68} cy={68} fill={palette.ground} r={62} />
    <Circle cx={68} cy={68} fill={palette.orange} r={44} />
  </>
));

const NightGround = illustration('BadgeNightGround', palette => (
  <>
    <Circle cx={68} cy={68} fill={palette.ground} r={62} />
    <Circle cx={68} cy={68} fill={palette.paper} r={44} />
  </>
));

/** The three round badges differ only in the symbol on them. */
const badge = (displayName: string, symbol: ReactNode, layer?: StyleProp<ViewStyle>) => {
  // `width` is not accepted, because the symbol has a fixed size of 52 and would not follow the
  // ground. The inner View takes its size from the ground, which keeps the symbol centred on it
  // whatever `style` does to the outer one.
  const Component = ({ style, testID }: Omit<IllustrationProps, 'width'>) => {
    const isNight = useDarkMode();
    const stroke = getColor(useTheme(), isNight ? ColorGroup.MAIN_ORANGE : ColorGroup.BLACK_WHITE);
    return (
      <View style={style} testID={testID}>
        <View>
          {isNight ? <NightGround /> : <Ground />}
          <View style={[styles.symbol, layer]}>
            <Svg
              fill="none"
              height={52}
              stroke={stroke}
              strokeLinecap="round"
              strokeLinejoin="round"
              strokeWidth={1.8}
              viewBox="0 0 24 24"
              width={52}
            >
              {symbol}
            </Svg>
          </View>
        </View>
      </View>
    );
  };
  Component.displayName = displayName;
  return Component;
};

/**
 * Chosen once, when the module loads: an arrowhead on iOS, a map pin elsewhere.
 */
const pin = Device.isiOS ? (
  <Path d="M20.7 3.3 3.3 10.8l7.4 2.5 2.5 7.4Z" />
) : (
  <>
    <Path d="M12 21.3c4.4-4.3 6.8-7.8 6.8-11.3a6.8 6.8 0 0 0-13.6 0c0 3.5 2.4 7 6.8 11.3Z" />
    <Circle cx={12} cy={10} r={2.5} />
  </>
);

export const LocationIcon = badge('LocationIcon', pin);
export const OkIcon = badge('OkIcon', <Path d="M4.5 12.5l5 5 10-10.5" />);
/**
 * The margin shortens the symbol's layer from 136 to 124, so its centre moves up by 6, from 68 to
 * 62.
 */
export const FeedbackIcon = badge(
  'FeedbackIcon',
  <Path d="M5.3 5.5h13.4a1.8 1.8 0 0 1 1.8 1.8v7.4a1.8 1.8 0 0 1-1.8 1.8h-6l-4.5 3.8v-3.8H5.3a1.8 1.8 0 0 1-1.8-1.8V7.3a1.8 1.8 0 0 1 1.8-1.8ZM12 14c-2.1-1.3-3.1-2.4-3.1-3.7a1.62 1.62 0 0 1 3.1-.7 1.62 1.62 0 0 1 3.1.7c0 1.3-1 2.4-3.1 3.7Z" />,
  { marginBottom: 12 },
);

const styles = StyleSheet.create({
  symbol: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

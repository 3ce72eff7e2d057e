import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg from 'react-native-svg';
import { Color } from '@/component/ui/theme/colors';
import { useTheme } from '@/component/ui/theme/useTheme';
import { AppTheme } from '@/util/domain/application';

/** All pictures are painted with these few colours, so that they belong together by day and by night. */
export type Palette = {
  ground: string;
  line: string;
  paper: string;
  shade: string;
  orange: string;
  green: string;
  red: string;
  /** For a mark on a coloured shape. */
  mark: string;
};

const palettes: Record<AppTheme, Palette> = {
  [AppTheme.Light]: {
    ground: Color.GREEN_LIGHT,
    line: Color.GRAY_DARK,
    paper: Color.WHITE,
    shade: Color.GRAY_PAPER,
    orange: Color.MAIN_ORANGE,
    green: Color.GREEN_MAIN,
    red: Color.RED_APPLE,
    mark: Color.WHITE,
  },
  [AppTheme.Dark]: {
    ground: Color.GREEN_BASIL,
    line: Color.GRAY_STEEL,
    paper: Color.GRAY_DARK,
    shade: Color.GRAY_STORM,
    orange: Color.MAIN_ORANGE_DARK,
    green: Color.GREEN_MAIN,
    red: Color.RED_APPLE,
    mark: Color.GRAY_STEEL,
  },
};

const usePalette = () => palettes[useTheme()];

export type IllustrationProps = { style?: StyleProp<ViewStyle>; testID?: string; width?: number };

type Size = { width: number; height: number };

/** A picture in the colours of the theme. A caller's width keeps the proportions. */
export const illustration = (
  displayName: string,
  draw: (palette: Palette) => ReactNode,
  size: Size = { width: 136, height: 136 },
) => {
  const Component = ({ style, testID, width = size.width }: IllustrationProps) => (
    <View style={style} testID={testID}>
      <Svg
        fill="none"
        height={(width * size.height) / size.width}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={2.5}
        viewBox={`0 0 ${size.width} ${size.height}`}
        width={width}
      >
        {draw(usePalette())}
      </Svg>
    </View>
  );
  Component.displayName = displayName;
  return Component;
};

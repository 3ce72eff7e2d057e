import type { ComponentType, ReactNode } from 'react';
import Svg, { type SvgProps } from 'react-native-svg';
import { Color } from '@/component/ui/theme/colors';

/** A vector drawing that takes size and colours; what the caller gives wins over its own defaults. */
export type Drawing = ComponentType<SvgProps>;

/** The one hand in which all icons are drawn: 24 points square, one line of 1.5, round ends. */
const line: SvgProps = {
  width: 24,
  height: 24,
  viewBox: '0 0 24 24',
  fill: 'none',
  stroke: Color.GRAY_STORM,
  strokeWidth: 1.5,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
};

export const drawing = (displayName: string, shapes: ReactNode, own?: SvgProps): Drawing => {
  const Component = (props: SvgProps) => (
    <Svg {...line} {...own} {...props}>
      {shapes}
    </Svg>
  );
  Component.displayName = displayName;
  return Component;
};

import type { ReactNode, Ref } from 'react';
import { Platform, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';
import type { PressHandler, PressInputs } from './press';

/**
 * For round corners. In a browser the ripple has a frame of its own, and this would only cut off the room around the
 * element.
 */
export const rippleInside: ViewStyle = { overflow: Platform.OS === 'web' ? 'visible' : 'hidden' };

/** What both press surfaces take, the kit's and our own. */
export type PressSurfaceProps = Omit<
  PressableProps,
  'children' | 'disabled' | 'onLongPress' | 'onPress' | 'onPressIn' | 'onPressOut' | 'style' | 'ref'
> &
  PressInputs & {
    ref?: Ref<View>;
    children?: ReactNode;
    disabled?: boolean;
    onLongPress?: PressHandler;
    onPressIn?: PressHandler;
    onPressOut?: PressHandler;
    style?: StyleProp<ViewStyle>;
    /** A colour, not a role. */
    rippleColor?: string;
    /** The ripple may leave the bounds of the element. */
    borderless?: boolean;
  };

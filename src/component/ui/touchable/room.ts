/*
 * Measures an element at layout and widens its touch area to the button height where it falls
 * short.
 */
import { useState } from 'react';
import type { Insets, LayoutChangeEvent } from 'react-native';
import { ElementSize } from '@/component/ui/theme/tokens';
import type { UseRoom } from './room.types';

/**
 * If the button height is 44, a length of 24 lacks 10 on each side, and one of 60 lacks nothing.
 */
const missing = (length: number) => Math.max(0, (ElementSize.ButtonHeight - length) / 2);

export const useRoom: UseRoom = ({ hitSlop, onLayout }) => {
  const [room, setRoom] = useState<Insets>();
  const measure = (event: LayoutChangeEvent) => {
    onLayout?.(event);
    const { width, height } = event.nativeEvent.layout;
    const [x, y] = [missing(width), missing(height)];
    // An absent room counts as 0, so an element that is large enough causes no second render.
    if (x !== (room?.left ?? 0) || y !== (room?.top ?? 0)) setRoom({ left: x, right: x, top: y, bottom: y });
  };
  return { hitSlop: hitSlop ?? room, onLayout: measure };
};

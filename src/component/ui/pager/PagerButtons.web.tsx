/*
 * Wraps the pages in a frame that turns the left and right arrow keys into steps, and lays round
 * buttons over its edges where the main pointer can hover. Keys and clicks end in the same onStep
 * call, with -1 or 1, and which page is shown stays with the caller.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { BackChevronIcon, RightCaretIcon } from '@/component/ui/icon/arrows';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import type { PagerButtonsProps } from './PagerButtons.types';

/**
 * Places that need the arrow keys themselves. The check uses closest, so an element nested inside
 * one of them counts too.
 */
const TYPING = 'input, textarea, select, [contenteditable], [role=slider], [role=tab]';

type KeyEvent = { key: string; altKey: boolean; target: EventTarget; preventDefault: () => void };

/** Whoever has a mouse cannot swipe: he gets arrows to click, and his arrow keys work. */
export const PagerButtons = ({ children, hasPrevious, hasNext, onStep }: PagerButtonsProps) => {
  // The frame has tabIndex -1, so code can focus it while the Tab key passes it by.
  const frame = useRef<View>(null);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    // Keys come only to what has the focus, and that is still with what opened or covered the screen.
    (frame.current as unknown as HTMLElement | null)?.focus({ preventScroll: true });
  }, [isFocused]);
  const keyboard = {
    onKeyDown: (event: KeyEvent) => {
      // ArrowRight gives 1; a key not listed, such as Enter, gives undefined and is dropped by the
      // next check.
      const by = { ArrowLeft: -1, ArrowRight: 1 }[event.key];
      // Alt with an arrow key is left to the browser, which commonly uses it to go through the
      // history.
      if (!by || event.altKey || (event.target as Element).closest(TYPING)) return;
      event.preventDefault();
      onStep(by);
    },
  };
  const hasMouse = window.matchMedia('(hover: hover)').matches;
  return (
    <View {...keyboard} ref={frame} style={styles.frame} tabIndex={-1}>
      {children}
      {hasMouse && hasPrevious && (
        <Touchable
          accessibilityLabel={t(T.general.previous)}
          backgroundColor={ColorGroup.BLACK_WHITE}
          onPress={() => onStep(-1)}
          style={[styles.button, { left: 4 }]}
          testID="previous_page"
        >
          <SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={BackChevronIcon} />
        </Touchable>
      )}
      {hasMouse && hasNext && (
        <Touchable
          accessibilityLabel={t(T.general.next)}
          backgroundColor={ColorGroup.BLACK_WHITE}
          onPress={() => onStep(1)}
          style={[styles.button, { right: 4 }]}
          testID="next_page"
        >
          <SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={RightCaretIcon} />
        </Touchable>
      )}
    </View>
  );
};

/**
 * The margin of -18 is half the button's height of 36, which centres it on the 50% line.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, outlineStyle: 'none' } as unknown as ViewStyle,
  button: {
    position: 'absolute',
    top: '50%',
    width: 36,
    height: 36,
    marginTop: -18,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0.85,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
});

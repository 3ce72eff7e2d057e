/*
 * Provides form screens with one optional action button, in two variants of which the platform
 * picks one when the module loads. The floating variant keeps the keyboard's position in state and
 * draws a second button above it while it is shown. The fixed variant draws one button below the
 * scroll view and scrolls the focused field into view on request. Both expose the same ref method,
 * so a caller can treat them alike.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  Keyboard,
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import type { ButtonProps } from '@/component/ui/button/Button';
import { KeyboardDismissingFullWidthButton } from '@/component/ui/button/FullWidthButton';
import { ColoredScrollView } from '@/component/ui/container/containers';
import { ScrollableContainer } from '@/component/ui/form/ScrollableContainer';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Device } from '@/platform/device';
import { measureFocusedField } from './focusedField';
import { ScreenView } from './ScreenView';

export type ScrollableModalScreenRef = {
  /** For the focus of a text field: brings it where the user can see it. */
  moveFocusedTextFieldInView: () => void;
};

type Props = ViewProps & {
  scrollProps?: ScrollViewProps;
  /** The one action of the screen; no button when left out. */
  buttonProps?: ButtonProps & { style?: StyleProp<ViewStyle> };
  ref?: Ref<ScrollableModalScreenRef>;
};

/**
 * fullHeight is the keyboard's height when it appeared, and height shrinks as a finger drags over
 * it. A height above 0 is what counts as shown.
 */
const KEYBOARD_AWAY = { top: 0, fullHeight: 0, height: 0 };

/** The window keeps its size below the iOS keyboard, so a second button floats above it. */
export const FloatingButtonScreenView = ({ scrollProps, buttonProps, children, ref, ...rest }: Props) => {
  const [keyboard, setKeyboard] = useState(KEYBOARD_AWAY);
  const isShown = keyboard.height > 0;
  // Does nothing here; it gives the ref the same shape as in the fixed variant.
  useImperativeHandle(ref, () => ({ moveFocusedTextFieldInView: () => undefined }), []);

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates: { screenY, height } }) =>
        setKeyboard({ top: screenY, fullHeight: height, height }),
      ),
      Keyboard.addListener('keyboardWillHide', () => setKeyboard(KEYBOARD_AWAY)),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, []);

  const followFinger = (event: GestureResponderEvent) => {
    // With the keyboard's top at 500 and a full height of 300, a finger at 600 is 100 below the
    // top and leaves 200 as the button's offset. The minimum of 1 keeps the keyboard counted as
    // shown, so a finger that moves back up can still raise the button.
    const belowTop = event.nativeEvent.pageY - keyboard.top;
    if (isShown && belowTop > 0) {
      setKeyboard({ ...keyboard, height: Math.max(keyboard.fullHeight - belowTop, 1) });
    }
    // The handler above takes the place of the caller's onTouchMove, so the event is passed on by
    // hand.
    scrollProps?.onTouchMove?.(event);
  };

  // While two buttons exist, the floating one takes the plain ID and the one in the layout gets
  // the suffix, so a lookup by ID doesn't find both.
  const testID = buttonProps?.testID ?? '';
  return (
    <ScreenView {...rest}>
      <ScrollableContainer {...scrollProps} onTouchMove={followFinger}>
        {children}
      </ScrollableContainer>
      {buttonProps && (
        <KeyboardDismissingFullWidthButton {...buttonProps} testID={isShown ? `${testID}_` : testID} />
      )}
      {buttonProps && isShown && (
        <View style={[styles.floating, { bottom: keyboard.height }]}>
          <KeyboardDismissingFullWidthButton {...buttonProps} testID={testID} />
        </View>
      )}
    </ScreenView>
  );
};

const FixedButtonScreenView = ({ scrollProps, buttonProps, children, ref, ...rest }: Props) => {
  const scrollView = useRef<ScrollView>(null);
  useImperativeHandle(
    ref,
    () => ({
      // Reads the scroll view at call time, so the handle can be built once with no dependencies.
      moveFocusedTextFieldInView: () =>
        measureFocusedField(scrollView.current, top =>
          scrollView.current?.scrollTo({ x: 0, y: top, animated: true }),
        ),
    }),
    [],
  );
  return (
    <ScreenView {...rest}>
      <ColoredScrollView
        keyboardShouldPersistTaps="handled"
        {...scrollProps}
        backgroundColor={ColorGroup.BACKGROUND}
        ref={scrollView}
      >
        {children}
      </ColoredScrollView>
      {buttonProps && <KeyboardDismissingFullWidthButton {...buttonProps} />}
    </ScreenView>
  );
};

/** A form with one action that stays in reach while the user types. */
export const ScrollableModalScreenView = Device.isiOS ? FloatingButtonScreenView : FixedButtonScreenView;

const styles = StyleSheet.create({ floating: { position: 'absolute', left: 0, right: 0 } });

import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Keyboard, ScrollView, type ScrollViewProps } from 'react-native';
import { ColoredScrollView } from '@/component/ui/container/containers';
import { measureFocusedField } from '@/component/ui/layout/focusedField';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Device } from '@/platform/device';

/** Room between the focused field and the keyboard, enough for the field's error line. */
const ROOM_ABOVE_KEYBOARD = 100;

type Props = ScrollViewProps & { backgroundColor?: ColorGroup; ref?: Ref<ScrollView> };

const scrollAboveKeyboard = (scrollView: ScrollView, keyboardTop: number) =>
  measureFocusedField(scrollView, (top, height) =>
    scrollView.getNativeScrollRef()?.measureInWindow((_x, viewTop, _width, viewHeight) => {
      const visibleHeight = Math.min(viewTop + viewHeight, keyboardTop) - viewTop;
      const y = top + height + ROOM_ABOVE_KEYBOARD - visibleHeight;
      if (y > 0) scrollView.scrollTo({ y, animated: true });
    }),
  );

/** iOS does not resize the window for its keyboard, so the focused field has to be moved above it. */
const KeyboardAwareContainer = ({ style: _style, backgroundColor: _role, ref, ...rest }: Props) => {
  const scrollView = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => scrollView.current as ScrollView);

  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardWillShow', event => {
      if (scrollView.current) scrollAboveKeyboard(scrollView.current, event.endCoordinates.screenY);
    });
    return () => subscription.remove();
  }, []);

  return (
    <ScrollView
      alwaysBounceVertical={false}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      {...rest}
      ref={scrollView}
    />
  );
};

const PlainContainer = ({ backgroundColor = ColorGroup.BACKGROUND, ...rest }: Props) => (
  <ColoredScrollView backgroundColor={backgroundColor} {...rest} />
);

/** The scroll area of the kit's scrollable screens. */
export const ScrollableContainer = Device.isiOS ? KeyboardAwareContainer : PlainContainer;

/*
 * Builds dialogs from a portal, a layer for focus and screen readers, the kit's dialog and a
 * scrolling body with title, subtitle, children and buttons. Visibility belongs to the owner: the
 * back button, a tap outside and the close button merely call `onDismiss`. On iOS, keyboard events
 * and the last measured body height go through `placeAboveKeyboard`, whose result moves the dialog
 * and may limit its height. `Layer` also carries the bottom sheet, so a change to it affects both.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Dialog, Portal } from 'react-native-paper';
import { type ButtonProps, TextOnlyButton } from '@/component/ui/button/Button';
import { ColoredScrollView } from '@/component/ui/container/containers';
import { useLatest } from '@/component/ui/hooks/rendering';
import { CloseIcon } from '@/component/ui/icon/basic';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextContent, TextTitle, type ThemedTextProps } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import { addBackHandler } from '@/platform/backHandlers';
import { Device } from '@/platform/device';
import { useDialogFocus } from '@/platform/dialogFocus';
import { ActionType, type DialogButton } from '@/store/dialog/buttons';
import { type DialogPlace, placeAboveKeyboard } from './keyboardRoom';

/**
 * The `Record` type demands an entry for each action type, so a new type without a colour does not
 * compile.
 */
const colorOfAction: Record<ActionType, ColorGroup> = {
  [ActionType.primary]: ColorGroup.MAIN_ORANGE,
  [ActionType.secondary]: ColorGroup.DETAIL_ORANGE,
  [ActionType.danger]: ColorGroup.ERROR_RED,
};

/** Draws a button that came with a dialog request. */
export const buttonPropsOf = ({ label, actionType, action, ...rest }: DialogButton): ButtonProps => ({
  ...rest,
  title: label,
  color: colorOfAction[actionType],
  onPress: action,
});

export const BaseDialogTextContent = ({ style, ...rest }: ThemedTextProps) => (
  <TextContent {...rest} style={[styles.paragraph, style]} />
);

/**
 * Leaves out `maxHeight`, which makes the dialog fall back to 90%. As one shared object it lets
 * React skip the update when the dialog is in the middle already.
 */
const IN_THE_MIDDLE: DialogPlace = { top: 0 };

/**
 * Works only together with its caller, which has to write the measured height into the returned
 * `dialogHeight`; until then the calculation runs with 0.
 */
const usePlaceAboveKeyboard = () => {
  // A ref, because the listeners are registered once and must read the newest height, and because
  // a new height alone needs no render.
  const dialogHeight = useRef(0);
  const [place, setPlace] = useState(IN_THE_MIDDLE);
  useEffect(() => {
    // On other platforms no listener is added and the dialog stays in the middle.
    if (!Device.isiOS) return undefined;
    // The dialog moves up once the keyboard stands, when its final height is known, and goes back
    // as soon as the keyboard starts to leave.
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
        setPlace(placeAboveKeyboard(endCoordinates.height, dialogHeight.current, Device.height)),
      ),
      Keyboard.addListener('keyboardWillHide', () => setPlace(IN_THE_MIDDLE)),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, []);
  return { place, dialogHeight };
};

/** Stands inside the portal, since only there it is drawn by the time the dialog opens. */
export const Layer = ({
  title,
  visible,
  children,
}: {
  title: string;
  visible: boolean;
  children: ReactNode;
}) => {
  const layer = useRef<View>(null);
  useDialogFocus(layer, visible);
  // Role, label and modal flag are there only while visible, so a closed dialog is not announced
  // as one. The tab index of -1 lets code focus the layer but keeps it out of the tab order, and
  // `box-none` lets touches beside the children pass through.
  return (
    <View
      aria-label={visible ? title : undefined}
      aria-modal={visible || undefined}
      pointerEvents="box-none"
      ref={layer}
      role={visible ? 'dialog' : undefined}
      style={styles.layer}
      tabIndex={-1}
    >
      {children}
    </View>
  );
};

type Props = {
  visible: boolean;
  /** Whether a tap outside or the back button asks to close. */
  dismissable?: boolean;
  /** The dialog never hides itself. */
  onDismiss?: () => void;
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * The button calls `onDismiss` even when `dismissable` is false, which offers a way out through
   * the button alone.
   */
  hasCloseButton?: boolean;
  subtitle?: string;
  /**
   * One or two stand in a row at the right; from three on they are stacked in a centred column.
   * Props given here are applied after the frame's own button styles and can replace them.
   */
  buttons?: readonly ButtonProps[];
  buttonContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The frame of every dialog. */
export const BaseDialog = ({
  visible,
  dismissable = false,
  onDismiss,
  title,
  titleStyle,
  hasCloseButton = false,
  subtitle,
  buttons = [],
  buttonContainerStyle,
  children,
}: Props) => {
  const { place, dialogHeight } = usePlaceAboveKeyboard();

  // Answers true even when the dialog may not be dismissed: the press then does nothing, instead
  // of counting as unhandled.
  const answerBack = useLatest(() => {
    if (dismissable) onDismiss?.();
    return true;
  });
  // The kit listens to the phone's button only, not to the browser's.
  useEffect(() => (visible ? addBackHandler(answerBack, 'screen') : undefined), [visible, answerBack]);

  // Made ahead because it has two possible places: alone, or in a row with the close button. In
  // the row it may shrink, so a long title wraps and does not push the button out.
  const titleText = (
    <TextTitle style={[styles.title, hasCloseButton && styles.shrinking, titleStyle]} testID="title">
      {title}
    </TextTitle>
  );
  return (
    <Portal>
      <Layer title={title} visible={visible}>
        <Dialog
          dismissable={dismissable}
          onDismiss={onDismiss}
          style={[
            styles.dialog,
            { top: place.top, maxHeight: place.maxHeight ?? '90%' },
            // While it fades out, taps in the browser go to what lies below.
            !visible && { pointerEvents: 'none' },
          ]}
          visible={visible}
        >
          <ColoredScrollView
            backgroundColor={ColorGroup.BLACK_WHITE}
            bounces={false}
            keyboardShouldPersistTaps="handled"
            onLayout={({ nativeEvent }) => {
              // This is the height of the visible frame, not of the scrolled content, so it
              // already respects the maximum height.
              dialogHeight.current = nativeEvent.layout.height;
            }}
            overScrollMode="never"
          >
            {hasCloseButton ? (
              <View style={styles.titleRow}>
                {titleText}
                <Touchable
                  accessibilityLabel={t(T.general.close)}
                  onPress={onDismiss}
                  style={styles.closeButton}
                  testID="close_button"
                >
                  <SvgWrapper fill={ColorGroup.TEXT_GRAY} stroke={ColorGroup.TEXT_GRAY} Svg={CloseIcon} />
                </Touchable>
              </View>
            ) : (
              titleText
            )}
            {subtitle ? <BaseDialogTextContent testID="subtitle">{subtitle}</BaseDialogTextContent> : null}
            {children}
            {buttons.length > 0 && (
              <View
                style={[buttons.length > 2 ? styles.column : styles.row, buttonContainerStyle]}
                testID={buttons.length > 2 ? 'buttons' : undefined}
              >
                {buttons.map((button, index) => (
                  <TextOnlyButton
                    buttonStyle={styles.button}
                    containerStyle={styles.buttonFrame}
                    key={`dialog_button_${index}`}
                    {...button}
                  />
                ))}
              </View>
            )}
          </ColoredScrollView>
        </Dialog>
      </Layer>
    </Portal>
  );
};

/**
 * The dialog itself is transparent, since the scroll view inside paints the background. The cast
 * on `layer` admits `outlineStyle`, which removes the browser's focus ring from a layer that can
 * be focused by code.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, outlineStyle: 'none' } as unknown as ViewStyle,
  dialog: { backgroundColor: 'transparent' },
  title: {
    marginTop: Spacing.TitleTopDistance,
    marginBottom: Spacing.InterSection,
    marginHorizontal: Spacing.TitleTopDistance,
  },
  shrinking: { flexShrink: 1 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  closeButton: {
    width: 28,
    height: 28,
    borderRadius: 14,
    marginRight: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  paragraph: { marginBottom: 18, marginHorizontal: 24 },
  column: { alignItems: 'center', marginBottom: 16 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    padding: 8,
  },
  buttonFrame: { width: 'auto' },
  button: {
    paddingHorizontal: Spacing.InterElementHorizontal,
    minWidth: ElementSize.DialogTextWidth,
    height: ElementSize.ButtonHeight,
  },
});

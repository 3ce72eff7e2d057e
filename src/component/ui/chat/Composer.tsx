/*
 * A message box with a send button. The caller holds the text: typing goes out through onChange
 * and comes back as value. The button and, with a physical keyboard in a browser, Enter lead to
 * the same send function, which passes on the trimmed text. While a message is being sent, the box
 * is locked and a spinner takes the place of the button.
 */
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { IconButton } from '@/component/ui/button/IconButton';
import { ColoredView } from '@/component/ui/container/containers';
import { SendIcon } from '@/component/ui/icon/documents';
import { TextInput } from '@/component/ui/text/TextInput';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import { Color, ColorGroup, getColor } from '@/component/ui/theme/colors';
import { ElementSize, FontFamily, FontSize, Opacity, Spacing } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { T, t } from '@/i18n/t';

type Props = {
  /**
   * Shown exactly as given, blanks included; trimming affects just what is sent.
   */
  value: string;
  onChange: (value: string) => void;
  /** Takes the text without blanks around it. Emptying the box is up to the caller, once the text has gone out. */
  onSend: (text: string) => void;
  /** The text stays readable, and cannot be changed. */
  isSending?: boolean;
  maxLength?: number;
  placeholder: string;
  /** Stands at the left of the text, such as a button to attach something. */
  leading?: ReactNode;
  testID?: string;
};

/**
 * Adds shiftKey, which a browser's key event carries; optional, because it may be absent
 * elsewhere.
 */
type KeyEvent = { nativeEvent: { key: string; shiftKey?: boolean }; preventDefault: () => void };

const isWeb = Platform.OS === 'web';

/** On a screen keyboard, Enter begins a new line. */
const hasKeyboard = () => isWeb && window.matchMedia('(pointer: fine)').matches;

/** Where a message is written: grows with the text, up to a few lines. */
export const Composer = ({
  value,
  onChange,
  onSend,
  isSending = false,
  maxLength,
  placeholder,
  leading,
  testID = 'composer',
}: Props) => {
  const theme = useTheme();
  // Turns " hi " into "hi". Blanks alone become an empty text, which disables the button.
  const text = value.trim();
  const isEmpty = text === '';
  // The check is repeated here because Enter does not pass through the button and its disabled
  // state.
  const send = () => {
    if (!isEmpty && !isSending) onSend(text);
  };
  const sendByEnter = (event: KeyEvent) => {
    const { key, shiftKey } = event.nativeEvent;
    // Shift with Enter starts a new line. The pointer is asked about at the key press, not once at
    // the start, so a mouse connected later counts.
    if (key !== 'Enter' || shiftKey || !hasKeyboard()) return;
    // Without this the browser would also add a line break to the text. It applies to an empty box
    // too, where Enter then does nothing.
    event.preventDefault();
    send();
  };
  // Spinner and button share the same measured style, so the text box keeps its width when one
  // replaces the other. The bar aligns its children at the bottom, which keeps the button beside
  // the last line as the text grows.
  return (
    <ColoredView backgroundColor={ColorGroup.BORDER_GRAY} style={styles.bar} testID={testID}>
      <ColoredView style={styles.box}>
        {leading}
        <TextInput
          accessibilityLabel={placeholder}
          editable={!isSending}
          maxLength={maxLength}
          multiline
          numberOfLines={isWeb ? 1 : undefined}
          onChangeText={onChange}
          onKeyPress={event => sendByEnter(event as KeyEvent)}
          placeholder={placeholder}
          placeholderTextColor={getColor(theme, ColorGroup.SUBTEXT_GRAY)}
          selectionColor={getColor(theme, ColorGroup.MAIN_GREEN)}
          style={[
            styles.text,
            growing,
            { color: getColor(theme, isSending ? ColorGroup.SUBTEXT_GRAY : ColorGroup.TEXT_GRAY) },
          ]}
          testID={`${testID}_text`}
          value={value}
        />
      </ColoredView>
      {isSending ? (
        <View style={styles.send}>
          <ActivityIndicator color={Color.GREEN_MAIN} testID="sending" />
        </View>
      ) : (
        <IconButton
          accessibilityLabel={t(T.general.send)}
          isDisabled={isEmpty}
          onPress={send}
          size={ElementSize.ButtonHeight}
          stroke={isEmpty ? ColorGroup.SUBTEXT_GRAY : ColorGroup.MAIN_GREEN}
          style={[styles.send, isEmpty && styles.dimmed]}
          Svg={SendIcon}
          testID="send_button"
        />
      )}
    </ColoredView>
  );
};

/** Phones let the box grow by themselves. */
const growing = isWeb && ({ fieldSizing: 'content', outlineStyle: 'none', resize: 'none' } as object);

/**
 * One line of text takes 13 + 20 + 11 = 44, exactly the minimum height, and the radius of 22 then
 * gives the box round ends. The maximum of 128 leaves 104 for text, a little over five lines;
 * beyond that the text scrolls within the box. Changing the line height or padding means adjusting
 * these numbers together.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    minHeight: 60,
    padding: Spacing.InterElementVertical,
  },
  box: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', minHeight: 44, borderRadius: 22 },
  text: {
    flex: 1,
    minHeight: 44,
    maxHeight: 128,
    paddingHorizontal: 14,
    paddingTop: 13,
    paddingBottom: 11,
    fontFamily: FontFamily.Regular,
    fontSize: FontSize.ContentDetail,
    lineHeight: 20,
    textAlignVertical: 'center',
  },
  send: { width: ElementSize.ButtonHeight, height: ElementSize.ButtonHeight, justifyContent: 'center' },
  dimmed: { opacity: Opacity.light },
});

/*
 * Shows a numeric code as a row of cells that are only drawn: one transparent input lies over them
 * and holds the focus, the keyboard and the text. What is typed goes through `onChange` to the
 * parent, which owns the code, and comes back as `value`, from which each cell reads its
 * character. A parent that does not store the code leaves the cells unchanged.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColoredBorder } from '@/component/ui/container/containers';
import { TextInput, type TextInputRef } from '@/component/ui/text/TextInput';
import { TextTitleBold } from '@/component/ui/text/texts';
import { Color, ColorGroup } from '@/component/ui/theme/colors';
import { BorderRadius, Spacing } from '@/component/ui/theme/tokens';

type Props = {
  value: string;
  /** Digits only, however they were typed or pasted. */
  onChange: (code: string) => void;
  /**
   * Sets both the number of cells and the most digits that are reported. With six, a pasted '12-34
   * 567' loses its other characters first and is then cut, which gives '123456'.
   */
  length?: number;
  accessibilityLabel: string;
  testID?: string;
};

/** A code from a message, one cell for each digit. Takes the focus when it appears. */
export const CodeField = ({ value, onChange, length = 6, accessibilityLabel, testID = 'code' }: Props) => {
  // Lets a press on the row give the focus back to the input after it was lost.
  const input = useRef<TextInputRef>(null);
  const [isFocused, setFocused] = useState(false);
  return (
    <Pressable accessible={false} onPress={() => input.current?.focus()} style={styles.cells} tabIndex={-1}>
      {Array.from({ length }, (_, index) => {
        // The cell that the next digit will fill. With six cells and three digits it is index 3;
        // with all six filled the minimum holds it at 5, so the last cell stays marked. Without
        // focus no cell is marked.
        const isNext = isFocused && index === Math.min(value.length, length - 1);
        return (
          <ColoredBorder
            backgroundColor={ColorGroup.BLACK_WHITE}
            borderColor={isNext ? ColorGroup.MAIN_GREEN : ColorGroup.GRAY_NICKEL}
            key={index}
            style={[styles.cell, isNext && styles.next]}
            testID={`${testID}_cell_${index}`}
          >
            {value[index] ? (
              <TextTitleBold>{value[index]}</TextTitleBold>
            ) : (
              isNext && <View style={styles.cursor} />
            )}
          </ColoredBorder>
        );
      })}
      <TextInput
        accessibilityLabel={accessibilityLabel}
        // Phones offer the code of the message that has just come.
        autoComplete="one-time-code"
        autoFocus
        caretHidden
        inputMode="numeric"
        keyboardType="number-pad"
        onBlur={() => setFocused(false)}
        onChangeText={text => onChange(text.replace(/\D/g, '').slice(0, length))}
        onFocus={() => setFocused(true)}
        ref={input}
        style={[styles.input, unseen]}
        testID={testID}
        textContentType="oneTimeCode"
        value={value}
      />
    </Pressable>
  );
};

/**
 * Style properties for browsers, hence the cast: without them the outline and the caret of the
 * unseen input would show over the drawn cells.
 */
const unseen = { outlineStyle: 'none', caretColor: 'transparent' } as object;

/**
 * `next` thickens the border from 1 to 2 without resizing the cell, because React Native counts
 * borders within the fixed height. The input's own text is transparent, or each digit would appear
 * twice.
 */
const styles = StyleSheet.create({
  cells: { flexDirection: 'row', gap: Spacing.InterElementHorizontal } as ViewStyle,
  cell: {
    flex: 1,
    height: 56,
    maxWidth: 64,
    borderWidth: 1,
    borderRadius: BorderRadius.Button,
    alignItems: 'center',
    justifyContent: 'center',
  },
  next: { borderWidth: 2 },
  cursor: { width: 2, height: 24, backgroundColor: Color.GREEN_MAIN },
  // Over the cells, so that a long press offers to paste.
  input: {
    ...StyleSheet.absoluteFill,
    color: Color.TRANSPARENT,
    backgroundColor: Color.TRANSPARENT,
    fontSize: 16,
  },
});

/*
 * Draws a labelled field in one of three forms: a text input, a row of chips, or a line of text
 * that may be pressed. `TextField` gets the label and calls `renderContent` for the inside. Chips
 * win over the other two: as soon as there is one, `value` and the editing mode no longer matter
 * to what is drawn. The clear button is laid over the right edge, outside `TextField`, so it is
 * not nested in the pressable content.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ItemContent } from '@/component/loadSearch/results/card/ItemContent';
import { IconButton } from '@/component/ui/button/IconButton';
import {
  renderInputChipWithKeySuffix,
  TWO_LETTER_INPUT_CHIP_WIDTH_UPPER_BOUND,
} from '@/component/ui/chip/chips';
import { ClearIcon } from '@/component/ui/icon/searches';
import { type RenderInput, TextField } from '@/component/ui/input/TextField';
import { TextInput } from '@/component/ui/text/TextInput';
import { TextContent } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, SizeTextField, Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';

export type ChipTextFieldProps = {
  chips: readonly string[];
  value: string;
  label: string;
  placeholder?: string;
  autoFocus?: boolean;
  onFocus?: () => void;
  onChangeText?: (text: string) => void;
  onClear?: () => void;
  onChipPress?: () => void;
  onTextPress?: () => void;
  /** Without it the text is a button. */
  textEditingMode?: boolean;
  isDisabled?: boolean;
  isError?: boolean;
  borderStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const ClearButton = ({ onClear }: { onClear: () => void }) => (
  <IconButton
    accessibilityLabel={t(T.locationPicker.accessibility.locationInput.clear)}
    onPress={onClear}
    size={SizeTextField}
    stroke={ColorGroup.TEXT_GRAY}
    style={styles.clear}
    Svg={ClearIcon}
    testID="clear"
  />
);

/**
 * The titles also form the test ids, `chip_TX` for `TX`, so two equal titles in one field would
 * share an id.
 */
const ChipRow = ({ chips }: Pick<ChipTextFieldProps, 'chips'>) => (
  <ItemContent
    items={chips.map(title => ({ title, testID: `chip_${title}` }))}
    itemWidthUpperBound={TWO_LETTER_INPUT_CHIP_WIDTH_UPPER_BOUND}
    renderItem={renderInputChipWithKeySuffix}
    style={styles.chips}
    testID="chips"
  />
);

/** A text field whose content may also be a row of chips, or a text that opens a picker. */
export const ChipTextField = ({
  chips,
  value,
  label,
  onChangeText,
  onClear,
  onChipPress,
  onTextPress,
  textEditingMode = false,
  isDisabled = false,
  isError,
  borderStyle,
  style,
  testID,
  ...input
}: ChipTextFieldProps) => {
  const hasChips = chips.length > 0;
  // What is on show decides which handler counts: with chips `onTextPress` is ignored, without
  // them `onChipPress` is.
  const onPress = hasChips ? onChipPress : onTextPress;

  const renderContent: RenderInput = props => {
    // The props come from `TextField` and have to reach the input. Their style goes first, so that
    // the right padding which keeps text clear of the button is the one that holds.
    if (!hasChips && textEditingMode) return <TextInput {...props} style={[props.style, styles.input]} />;
    const content = hasChips ? (
      <ChipRow chips={chips} />
    ) : (
      <TextContent numberOfLines={1} testID="text">
        {value}
      </TextContent>
    );
    // Room for the clear button is kept whenever `onClear` is given, even while the button is
    // hidden, so the content does not change width when it appears.
    const place = [styles.content, onClear && styles.besideClear];
    // Without a handler for the present content, or while disabled, a plain view stands in for the
    // touchable. Otherwise the label is spoken from what is shown: chips `TX` and `OK` are read as
    // "TX, OK", a text as the field's label followed by its value.
    if (!onPress || isDisabled) return <View style={place}>{content}</View>;
    return (
      <Touchable
        accessibilityLabel={hasChips ? chips.join(', ') : `${label} ${value}`}
        colorRipple={ColorGroup.RIPPLE_GRAY}
        onPress={onPress}
        style={place}
        testID={testID && `${testID}_button`}
      >
        {content}
      </Touchable>
    );
  };

  return (
    <View style={style} testID={testID}>
      <TextField
        {...input}
        autoCapitalize="sentences"
        autoCorrect={false}
        disabled={isDisabled}
        error={isError}
        label={label}
        onChangeText={onChangeText}
        render={renderContent}
        style={styles.field}
        textBorderStyle={borderStyle}
        underlineColor="transparent"
        // The label stands above the content only when the field knows of one.
        value={hasChips ? chips.join() : value}
      />
      {onClear && (hasChips || value) ? <ClearButton onClear={onClear} /> : null}
    </View>
  );
};

/** With the lines around it as high as the fields beside it. */
const HEIGHT = SizeTextField - 4;

/**
 * `paddingRight` is more specific than `paddingHorizontal`, so `besideClear` changes only the
 * right side of `content`. `input`, `besideClear` and `clear` all use `LargeIcon`; change them
 * together, or the text runs under the button.
 */
const styles = StyleSheet.create({
  field: { height: HEIGHT },
  input: { paddingRight: ElementSize.LargeIcon },
  content: {
    height: HEIGHT,
    justifyContent: 'flex-end',
    paddingHorizontal: Spacing.ElementPaddingHorizontal,
    paddingBottom: 2,
  },
  besideClear: { paddingRight: ElementSize.LargeIcon },
  chips: { height: 24 },
  clear: { position: 'absolute', right: 0, top: 0, width: ElementSize.LargeIcon },
});

/*
 * Gives chips their colours in three looks. `ChoiceChip` and `ActionChip` choose ground, border
 * and text colour from the theme and `selected`, then leave layout and pressing to `BaseChip`.
 * `InputChip` cannot be pressed: it puts a title into `DarkModeChipContainer`, whose colours show
 * a match or a mismatch. The last two functions help with drawing and comparing such chips in
 * lists.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { TextBody } from '@/component/ui/text/texts';
import { Color, ColorGroup, getColor, isDark } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize, FontSize, Spacing } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { BaseChip, type BaseChipProps } from './BaseChip';
import { CHIP_ACTIVE_TEXT, chipBorder, chipInactiveText } from './colors';

/** Assumed for a state code in a chip that was not measured yet. */
export const TWO_LETTER_INPUT_CHIP_WIDTH_UPPER_BOUND = 42;

/**
 * Leaves out what the chips below set themselves, and the icon too, so that the title is what gets
 * drawn.
 */
type ChoiceProps = Omit<BaseChipProps, 'containerStyle' | 'fontSize' | 'icon' | 'textColor'>;

export const ChoiceChip = (props: ChoiceProps) => {
  const theme = useTheme();
  const idleGround = isDark(theme) ? Color.BLACK_COAL : Color.GRAY_LIGHT;
  // Read without being removed from the props, because `BaseChip` needs it as well for its aria
  // state and for disabling.
  const { selected } = props;
  return (
    <BaseChip
      {...props}
      containerStyle={[
        styles.choice,
        chipBorder(theme, selected),
        { backgroundColor: selected ? getColor(theme, ColorGroup.ACTIVE_GREEN) : idleGround },
      ]}
      fontSize={FontSize.Content}
      textColor={selected ? CHIP_ACTIVE_TEXT : chipInactiveText(isDark(theme))}
    />
  );
};

/**
 * Differs from `ChoiceChip` in letting the caller pass a container style. That style comes last in
 * the array and so wins over the height, border and ground set here.
 */
export const ActionChip = ({
  containerStyle,
  ...rest
}: ChoiceProps & Pick<BaseChipProps, 'containerStyle'>) => {
  const theme = useTheme();
  const { selected } = rest;
  return (
    <BaseChip
      {...rest}
      containerStyle={[
        styles.action,
        chipBorder(theme, selected),
        { backgroundColor: getColor(theme, selected ? ColorGroup.ACTIVE_GREEN : ColorGroup.BLACK_WHITE) },
        containerStyle,
      ]}
      fontSize={FontSize.Body}
      textColor={selected ? CHIP_ACTIVE_TEXT : chipInactiveText(isDark(theme))}
    />
  );
};

type ContainerProps = ViewProps & {
  /** Whether the attribute fits what the user looks for; left out, it does. */
  isMatching?: boolean;
};

/** The colours tell whether the attribute matches, so a caller's style cannot change them. */
export const DarkModeChipContainer = ({ isMatching = true, style, ...rest }: ContainerProps) => {
  const theme = useTheme();
  // Has no border while a mismatch has one of 1. The fixed height of 22 includes the border, so
  // both kinds are equally high.
  const matching = { backgroundColor: getColor(theme, ColorGroup.ACTIVE_GREEN), borderWidth: 0 };
  const differing = {
    backgroundColor: isDark(theme) ? Color.TRANSPARENT : Color.ORANGE_EGGSHELL,
    borderWidth: 1,
    borderColor: isDark(theme) ? Color.GRAY_MOUSE : Color.GRAY_SMOKE,
  };
  // The order matters: the caller's style can change the layout of `styles.input`, but the colours
  // and border width merged after it win.
  return <View {...rest} style={[styles.input, style, isMatching ? matching : differing]} />;
};

type InputChipProps = Pick<ContainerProps, 'isMatching' | 'style' | 'testID'> & { title: string };

/**
 * The inner view hides the title from screen readers, on iOS with the first property and on
 * Android with the second. The title is read out only if an enclosing element states it.
 */
export const InputChip = ({ title, ...rest }: InputChipProps) => (
  <DarkModeChipContainer {...rest}>
    <View accessibilityElementsHidden importantForAccessibility="no-hide-descendants">
      <TextBody numberOfLines={1}>{title}</TextBody>
    </View>
  </DarkModeChipContainer>
);

/** Item renderer of lists of chips. */
export const renderInputChipWithKeySuffix = (props: InputChipProps) => (
  <InputChip key={props.title} {...props} />
);

/**
 * Style and test id are not compared, so chips that differ only there count as equal. A missing
 * `isMatching` and a true one count as different, although both draw a match.
 */
export const doInputChipsRenderEquivalently = (left: InputChipProps, right: InputChipProps) =>
  left.isMatching === right.isMatching && left.title === right.title;

/**
 * Choice chips are all 85 wide, whatever their titles, and a longer title is cut to one line. An
 * action chip fixes only its height and grows with its title.
 */
const styles = StyleSheet.create({
  choice: { width: 85, height: 38 },
  action: { height: ElementSize.ActionChipHeight },
  input: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 22,
    borderRadius: BorderRadius.InputChip,
    paddingHorizontal: Spacing.InterElementHorizontal,
    marginRight: Spacing.InterListElement,
  },
});

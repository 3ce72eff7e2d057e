/*
 * Draws a selectable row for a folder, with a badge if it belongs to a load, and a separator with
 * a short word in a circle between two alternatives. Neither keeps state: what is selected or
 * disabled comes in as props, and the press inputs go on to the touchable.
 */
import { StyleSheet, View } from 'react-native';
import { ColoredBorder, ColoredView } from '@/component/ui/container/containers';
import { ParcelIcon } from '@/component/ui/icon/loads';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextContent, TextContentBold, TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize, Spacing } from '@/component/ui/theme/tokens';
import type { PressInputs } from '@/component/ui/touchable/press';
import { SelectableTouchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';

type Props = PressInputs & {
  title: string;
  /**
   * Follows the title with nothing between them, on the screen and in the accessibility label, so
   * a blank has to be part of one of the two: "Load 12" and " Dallas" give "Load 12 Dallas".
   */
  subtitle: string;
  /** The folder belongs to a load. */
  shouldDisplayLogo: boolean;
  isSelected: boolean;
  isDisabled: boolean;
};

/**
 * The press inputs are spread first, so the label, disabled state and style set here win over the
 * same names among them.
 */
export const FolderListItem = ({
  title,
  subtitle,
  shouldDisplayLogo,
  isSelected,
  isDisabled,
  ...press
}: Props) => (
  <SelectableTouchable
    {...press}
    accessibilityLabel={title + subtitle}
    colorRipple={ColorGroup.RIPPLE_GREEN}
    disabled={isDisabled}
    isSelected={isSelected}
    style={styles.row}
  >
    <View style={styles.content}>
      <TextContent numberOfLines={1} style={styles.text}>
        <TextContentBold>{title}</TextContentBold>
        {subtitle}
      </TextContent>
      {shouldDisplayLogo && (
        <ColoredView backgroundColor={ColorGroup.MAIN_ORANGE} style={styles.badge} testID="load_badge">
          <SvgWrapper height={12} stroke={ColorGroup.PALE_WRITING} Svg={ParcelIcon} width={12} />
        </ColoredView>
      )}
    </View>
  </SelectableTouchable>
);

/** Between two ways of doing the same. */
export const TwoOptionPageSeparator = () => (
  <View style={styles.separator}>
    <ColoredView backgroundColor={ColorGroup.BORDER_GRAY} style={styles.line} />
    <ColoredBorder borderColor={ColorGroup.BORDER_GRAY} style={styles.circle}>
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1}>
        {t(T.common.or)}
      </TextContentDetail>
    </ColoredBorder>
    <ColoredView backgroundColor={ColorGroup.BORDER_GRAY} style={styles.line} />
  </View>
);

/**
 * The text may shrink, so a long title is cut to its one line and leaves room for the badge. The
 * circle is round because its radius of 18 is half its side of 36, so these values change
 * together; the two lines share the remaining width equally.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: ElementSize.ButtonHeight,
    justifyContent: 'center',
    paddingHorizontal: Spacing.ScreenSideWide,
  },
  content: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
  badge: {
    width: 27,
    height: 14,
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: Spacing.InterElementHorizontal,
    borderRadius: BorderRadius.Mark,
  },
  separator: { flexDirection: 'row', alignItems: 'center', marginVertical: Spacing.InterSection },
  line: { flex: 1, height: 1 },
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    borderWidth: 1,
  },
});

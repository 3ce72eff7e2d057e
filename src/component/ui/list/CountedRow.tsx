/*
 * Renders a tappable list row with a title, a count or its placeholder, and a caret, and gives
 * screen readers title and count as one label.
 */
import { StyleSheet, View } from 'react-native';
import { ColoredBorder } from '@/component/ui/container/containers';
import { RightCaretIcon } from '@/component/ui/icon/arrows';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextContent, TextContentBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';

type Props = {
  title: string;
  /** Absent until known. */
  count?: number;
  unknownCount?: string;
  onPress: () => void;
  /**
   * Also the stem for the count's own ID: orders gives orders_count.
   */
  testID: string;
};

/** Leads to a list, and says how much is in it. */
export const CountedRow = ({
  title,
  count,
  unknownCount = NO_INFORMATION_SYMBOL,
  onPress,
  testID,
}: Props) => {
  // The nullish check lets a count of 0 through, where a plain truth test would show the
  // placeholder. The same text goes into the spoken label, so a title of Orders with a count of 0
  // reads as Orders 0.
  const text = count ?? unknownCount;
  return (
    <ColoredBorder borderColor={ColorGroup.BORDER_GRAY} style={styles.border}>
      <Touchable
        accessibilityLabel={`${title} ${text}`.trim()}
        backgroundColor={ColorGroup.BLACK_WHITE}
        onPress={onPress}
        testID={testID}
      >
        <View style={styles.row}>
          <TextContent style={styles.title}>{title}</TextContent>
          <TextContentBold color={ColorGroup.MAIN_ORANGE} testID={`${testID}_count`}>
            {text}
          </TextContentBold>
          <SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={RightCaretIcon} />
        </View>
      </Touchable>
    </ColoredBorder>
  );
};

/**
 * The title takes the free width, which pushes the count and the caret to the right edge.
 */
const styles = StyleSheet.create({
  border: { borderBottomWidth: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ElementSize.ListRowHeight,
    paddingHorizontal: Spacing.ScreenSide,
    gap: Spacing.InterElementHorizontal,
  },
  title: { flex: 1 },
});

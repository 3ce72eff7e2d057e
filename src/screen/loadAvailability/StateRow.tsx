/*
 * Draws the load counts of one state as a tappable card, and a legend that explains the badge
 * colours. Both take their colours from one record keyed by availability level, so a legend dot
 * and a badge of the same level match. The level is worked out on each render from the outbound
 * count and an average that the caller passes in; the other two counts are only displayed.
 */
import { StyleSheet, View } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import { AvailabilityIcon } from '@/component/ui/icon/loads';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ToolContainerShadowStyle } from '@/component/ui/layout/wrappers';
import { TextBody, TextContentBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import type { StateLoadAvailability } from '@/store/loadAvailability/types';
import { type AvailabilityLevel, availabilityLevel } from '@/util/search/availability';

const texts = T.moreScreen.loadAvailability;

/**
 * As a Record over AvailabilityLevel this stops compiling when a level is added without a colour.
 */
const colorOf: Record<AvailabilityLevel, ColorGroup> = {
  high: ColorGroup.MAIN_GREEN,
  medium: ColorGroup.MAIN_ORANGE,
  low: ColorGroup.ERROR_RED,
};

/**
 * The level name serves as the key of both the colour and the text. The compiler does not check
 * this array for completeness, so a new level has to be added here by hand.
 */
export const Legend = () => (
  <View style={styles.legend} testID="legend">
    {(['high', 'medium', 'low'] as const).map(level => (
      <View key={level} style={styles.line}>
        <ColoredView backgroundColor={colorOf[level]} style={styles.dot} />
        <TextBody>{t(texts[level])}</TextBody>
      </View>
    ))}
  </View>
);

const Count = ({ title, count }: { title: string; count: number }) => (
  <View style={styles.count}>
    <TextBody color={ColorGroup.SUBTEXT_GRAY}>{title}</TextBody>
    <TextContentBold>{count}</TextContentBold>
  </View>
);

/**
 * The average is the yardstick for the badge, so rows that are to be compared need the same one.
 * onPress receives the state string of the row, which also labels the card.
 */
type Props = { row: StateLoadAvailability; average: number; onPress: (state: string) => void };

export const StateRow = ({ row: { state, outbound, intrastate, inbound }, average, onPress }: Props) => {
  const level = availabilityLevel(outbound, average);
  return (
    <ColoredView style={[styles.card, ToolContainerShadowStyle]}>
      <Touchable accessibilityLabel={state} onPress={() => onPress(state)} testID={`state_${state}`}>
        <View style={styles.row}>
          <View style={styles.state}>
            <TextContentBold>{state}</TextContentBold>
            <ColoredView backgroundColor={colorOf[level]} style={styles.badge} testID={`level_${level}`}>
              <SvgWrapper height={18} stroke={ColorGroup.WHITE} Svg={AvailabilityIcon} width={18} />
            </ColoredView>
          </View>
          <Count count={outbound} title={t(texts.outbound)} />
          <Count count={intrastate} title={t(texts.intrastate)} />
          <Count count={inbound} title={t(texts.inbound)} />
        </View>
      </Touchable>
    </ColoredView>
  );
};

/**
 * Side of the square badge. Half of it is used as the corner radius, 34 / 2 = 17, which makes the
 * badge a circle.
 */
const BADGE = 34;

const styles = StyleSheet.create({
  card: { marginHorizontal: Spacing.ScreenSide, marginBottom: Spacing.InterElementVertical },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.InterListElement,
    padding: Spacing.ElementPaddingHorizontal,
  },
  // Gives way where the titles beside it need the room.
  state: { alignItems: 'center', flexBasis: ElementSize.ListRowWidth, flexShrink: 1 },
  badge: {
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { flexGrow: 1, alignItems: 'center' },
  legend: { padding: Spacing.ScreenSide, gap: Spacing.InterListElement },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.InterElementHorizontal },
  dot: { width: 10, height: 10, borderRadius: 5 },
});

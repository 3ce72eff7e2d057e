/*
 * Shows in a bordered box which load a bid is about: its lane, its reference and, if there is one,
 * the posted flat rate. A missing place or reference is replaced by a symbol, while a missing rate
 * leaves no trace. The lane text is also exported as a function, so the same wording can be used
 * outside the box. The unread dot is independent of the box and shares just the styles.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColoredBorder, ColoredView } from '@/component/ui/container/containers';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize, FontFamily, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { BidLoadInfo } from '@/util/bids/bid';
import { PayRateUnit } from '@/util/domain/load';
import { textFromLocation } from '@/util/location/text';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';
import { bidAmountText } from './statusInfo';

type Props = {
  /**
   * Any part may be missing; with nothing given, the box shows symbols for both places and the
   * reference.
   */
  loadInfo?: Partial<BidLoadInfo>;
  shouldBoldText?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Decided for each end of the lane separately, so a known origin is still named when the
 * destination is missing.
 */
const placeOf = (location: BidLoadInfo['originLocation']) =>
  location ? textFromLocation(location) : NO_INFORMATION_SYMBOL;

/** "Dallas, TX to Houston, TX" */
export const laneOf = ({ originLocation, destinationLocation }: Partial<BidLoadInfo> = {}) =>
  `${placeOf(originLocation)} ${t(T.general.to)} ${placeOf(destinationLocation)}`;

/** Which load it is all about. */
export const BidsLoadInfo = ({ loadInfo = {}, shouldBoldText, containerStyle }: Props) => {
  // An empty reference counts as missing too. The rate appears only if its amount is not 0 and its
  // type is flat, because the text shows an amount without a unit and a rate of another type would
  // be misread.
  const { postReference, rate } = loadInfo;
  // Undefined or false when not bold, which React Native skips in a list of styles.
  const style = shouldBoldText && styles.bold;
  return (
    <ColoredBorder
      borderColor={ColorGroup.BORDER_GRAY}
      style={[styles.box, containerStyle]}
      testID="bid_load"
    >
      <TextContentDetail numberOfLines={2} style={style} testID="bid_lane">
        {laneOf(loadInfo)}
      </TextContentDetail>
      <View style={styles.row}>
        <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1} style={[styles.filling, style]}>
          {`${t(T.common.load.Ref)}: ${postReference || NO_INFORMATION_SYMBOL}`}
        </TextContentDetail>
        {rate?.amount && rate.type === PayRateUnit.Flat ? (
          <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1} style={style}>
            {`${t(T.loadGeneric.postedRate)}: ${bidAmountText(rate.amount)}`}
          </TextContentDetail>
        ) : null}
      </View>
    </ColoredBorder>
  );
};

/** There is something new. */
export const DotBadge = () => (
  <ColoredBorder borderColor={ColorGroup.GRAY_BACKGROUND} style={styles.dot} testID="unread_dot">
    <ColoredView backgroundColor={ColorGroup.ERROR_RED} style={styles.filling} />
  </ColoredBorder>
);

/**
 * The dot is a square whose radius is half its side, which makes a circle; the hidden overflow
 * clips the red filling to it. In the row, the same filling style lets the reference take the
 * width that the rate leaves.
 */
const styles = StyleSheet.create({
  box: {
    width: '100%',
    borderWidth: 1,
    borderRadius: BorderRadius.Button,
    padding: Spacing.InterElementVertical,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.InterElementHorizontal },
  filling: { flex: 1 },
  bold: { fontFamily: FontFamily.Bold },
  dot: {
    width: ElementSize.BadgeIconHeight,
    height: ElementSize.BadgeIconHeight,
    borderRadius: ElementSize.BadgeIconHeight / 2,
    borderWidth: 1,
    overflow: 'hidden',
  },
});

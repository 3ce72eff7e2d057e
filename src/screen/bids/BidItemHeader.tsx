/*
 * Draws the top of an offer card: an icon beside two lines, the title with the amount at its
 * right, and below it the date with the status tag at its right. It keeps no state and shows the
 * texts as they come, so the caller has to format date and amount first.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BidTagInfo } from '@/component/bids/statusInfo';
import { Tag } from '@/component/ui/badge/tags';
import { BidIcon } from '@/component/ui/icon/money';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextBody, TextContentBold, TextTitleBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';

/**
 * Without an amount no price is drawn, but an empty string still draws an empty one, since the
 * test is against undefined. A custom icon of null or undefined gives way to the bid icon.
 */
type Props = {
  title: string;
  date: string;
  amount?: string;
  tagInfo?: BidTagInfo;
  customIcon?: ReactNode;
};

/** Whose offer, over how much, and what became of it. */
export const BidItemHeader = ({ title, date, amount, tagInfo, customIcon }: Props) => (
  <View style={styles.row}>
    {customIcon ?? <SvgWrapper stroke={ColorGroup.SUBTEXT_GRAY} Svg={BidIcon} />}
    <View style={styles.filling}>
      <View style={styles.row}>
        <TextContentBold style={styles.filling} testID="bid_title">
          {title}
        </TextContentBold>
        {amount !== undefined && <TextTitleBold testID="bid_price">{amount}</TextTitleBold>}
      </View>
      <View style={styles.row}>
        <TextBody color={ColorGroup.SUBTEXT_GRAY} style={styles.filling}>
          {date}
        </TextBody>
        {tagInfo && <Tag color={tagInfo.tagColor} isLowercase testID="bid_status" title={tagInfo.tagTitle} />}
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.InterElementHorizontal },
  filling: { flex: 1 },
});

/*
 * Draws one negotiation as a row with date, status tag, message and load, and marks it as unread
 * where that applies. The row gets an id and reads the summary from the store, from which the tag
 * and the message are derived. A press first opens the load and then acknowledges the bid if it
 * was not yet viewed.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { BidsLoadInfo, DotBadge, laneOf } from '@/component/bids/BidsLoadInfo';
import { getBidSummaryStatusInfo } from '@/component/bids/statusInfo';
import { Tag } from '@/component/ui/badge/tags';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { BaseListItem } from '@/component/ui/list/listItems';
import { TextBody, TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { FontFamily, Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { ackBid } from '@/store/bids/actions';
import type { BidLoadInfo } from '@/util/bids/bid';
import { formatDateDotSeparatedWithTime } from '@/util/date/format';

type Props = { bidSummaryId: string; onPress: (load: BidLoadInfo) => void };

/** One negotiation: whose turn it is, over how much, about which load. */
export const BidSummaryListItem = memo(({ bidSummaryId, onPress }: Props) => {
  const dispatch = useDispatch();
  const summary = useSelector(({ bids }) => bids.bidSummaries.summaries[bidSummaryId]);
  // An id without a summary draws nothing; all hooks have run by then, so their order stays the
  // same.
  if (!summary) return null;
  const { load, isViewed, offerMadeByMe, mostRecentActivity } = summary;
  const { tagTitle, tagColor, message } = getBidSummaryStatusInfo(summary);
  // The user's own offer is never marked as unread. With isViewed false and offerMadeByMe true
  // there is no dot and no bold text, yet a press still tries to acknowledge it.
  const isUnread = !isViewed && !offerMadeByMe;
  // Without a load there is nothing to open, so the press does nothing and the bid stays
  // unacknowledged as well.
  const press = () => {
    if (!load) return;
    onPress(load);
    // The action creator may give undefined for a summary, so the result is tested before it is
    // dispatched.
    const acknowledge = isViewed ? undefined : ackBid(summary);
    if (acknowledge) dispatch(acknowledge);
  };
  // The label joins message and lane, so a screen reader names the negotiation in one phrase.
  return (
    <BaseListItem isUnread={isUnread}>
      <Touchable
        aria-label={`${message} ${laneOf(load)}`}
        onPress={press}
        style={styles.card}
        testID={`bid_summary_${load?.id}`}
      >
        <View style={styles.row}>
          <TextBody color={ColorGroup.SUBTEXT_GRAY}>
            {mostRecentActivity ? formatDateDotSeparatedWithTime(mostRecentActivity) : ''}
          </TextBody>
          <Tag color={tagColor} isLowercase testID="bid_status" title={tagTitle} />
          <View style={styles.filling} />
          {isUnread && <DotBadge />}
        </View>
        <TextContentDetail style={isUnread && styles.bold} testID="bid_message">
          {message}
        </TextContentDetail>
        <BidsLoadInfo loadInfo={load} shouldBoldText />
      </Touchable>
    </BaseListItem>
  );
});
BidSummaryListItem.displayName = 'BidSummaryListItem';

const styles = StyleSheet.create({
  card: { padding: Spacing.ScreenSide, gap: Spacing.InterElementVertical },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.InterElementHorizontal, minHeight: 20 },
  filling: { flex: 1 },
  bold: { fontFamily: FontFamily.Bold },
});

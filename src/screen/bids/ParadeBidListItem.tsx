/*
 * Draws one parade bid as a pressable row with the date it was placed, a sentence with amount and
 * broker, and the load. Everything comes from the bid passed in, with no look into the store, and
 * a press reports the load's id.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { BidsLoadInfo, laneOf } from '@/component/bids/BidsLoadInfo';
import { bidAmountText } from '@/component/bids/statusInfo';
import { BaseListItem } from '@/component/ui/list/listItems';
import { TextBody, TextContentDetailBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import type { ParadeBid } from '@/util/bids/parade';
import { formatDateDotSeparatedWithTime } from '@/util/date/format';
import { PayRateUnit } from '@/util/domain/load';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';

const { placedOn, message } = T.common.parade.bidItem;

type Props = { bid: ParadeBid; onPress: (loadId: string) => void };

/** A price that was named once. */
export const ParadeBidListItem = memo(({ bid, onPress }: Props) => {
  // What remains after the named fields goes into places, which serves both the spoken lane and
  // the load details.
  const { loadId, createdOn, rate, loadCompanyName, referenceNumber, ...places } = bid;
  // Only a flat rate is shown as an amount; any other unit is passed on as undefined, so a price
  // per unit is not mistaken for the whole. An empty company name is replaced just like a missing
  // one.
  const text = t(message, {
    amount: bidAmountText(rate?.type === PayRateUnit.Flat ? rate.amount : undefined),
    broker: loadCompanyName || NO_INFORMATION_SYMBOL,
  });
  return (
    <BaseListItem>
      <Touchable
        aria-label={`${text} ${laneOf(places)}`}
        onPress={() => onPress(loadId)}
        style={styles.card}
        testID={`parade_bid_${loadId}`}
      >
        <TextBody color={ColorGroup.SUBTEXT_GRAY}>
          {createdOn ? `${t(placedOn)}: ${formatDateDotSeparatedWithTime(createdOn)}` : ''}
        </TextBody>
        <TextContentDetailBold testID="bid_message">{text}</TextContentDetailBold>
        <BidsLoadInfo loadInfo={{ id: loadId, postReference: referenceNumber, ...places }} shouldBoldText />
      </Touchable>
    </BaseListItem>
  );
});
ParadeBidListItem.displayName = 'ParadeBidListItem';

const styles = StyleSheet.create({
  card: { padding: Spacing.ScreenSide, gap: Spacing.InterElementVertical },
});

/*
 * Stands above the offers of one load: a banner with the load and the state of the newest offer,
 * and below it a card for bidding again. That card needs two things, a newest offer that has ended
 * and a load that is still online. The second is asked for only once the first holds, and the
 * answer is read back from the store. Pressing the button hands the ended bid's id to the caller.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BidsLoadInfo } from '@/component/bids/BidsLoadInfo';
import { MessageBanner } from '@/component/ui/badge/banners';
import { useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { ShipmentPackagesIcon } from '@/component/ui/icon/loads';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { SimpleListItem } from '@/component/ui/list/listItems';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { getBidLoadIsOnline } from '@/store/bids/actions';
import { type Bid, type BidLoadInfo, hasBidEnded } from '@/util/bids/bid';
import { formatDateDotSeparatedWithTime } from '@/util/date/format';
import { BidStatus } from '@/util/domain/business';
import { GreenActionButton } from './AnswerButtons';
import { BidItemHeader } from './BidItemHeader';

const { titles, messages, actions } = T.common.bids.bidItem;

/**
 * Assigned and confirmed offers have texts of their own, and every other status, an ended one
 * included, gets the text for a placed bid. Without a bid, as in an empty history, the text is
 * empty.
 */
const bannerText = (bid?: Bid) => {
  if (!bid) return '';
  const { assigned, confirmed, placedBid } = T.common.bids.summary.bannerMessage.carrier;
  if (bid.status === BidStatus.Assigned) return t(assigned);
  return t(bid.status === BidStatus.Confirmed ? confirmed : placedBid);
};

type BlockProps = { onPlaceNewBid: () => void };

const LoadAvailable = ({ onPlaceNewBid }: BlockProps) => {
  // The initializer runs once, so the card keeps the time at which it appeared instead of moving
  // on with each render.
  const [date] = useState(() => formatDateDotSeparatedWithTime(new Date()));
  return (
    <SimpleListItem>
      <View style={styles.available} testID="load_available">
        <BidItemHeader
          customIcon={<SvgWrapper stroke={ColorGroup.SUBTEXT_GRAY} Svg={ShipmentPackagesIcon} />}
          date={date}
          title={t(titles.available)}
        />
        <TextContentDetail>{t(messages.carrier.available)}</TextContentDetail>
        <GreenActionButton
          containerStyle={styles.button}
          onPress={onPlaceNewBid}
          testID="place_new_bid"
          title={t(actions.placeBid)}
        />
      </View>
    </SimpleListItem>
  );
};

type Props = { bidLoadInfo: BidLoadInfo; newest?: Bid; onPlaceNewBid: (bidId: string) => void };

/** Which load it is, and whether there is another chance. */
export const BidSummaryHeader = ({ bidLoadInfo, newest, onPlaceNewBid }: Props) => {
  const { id: loadId } = bidLoadInfo;
  // The check for undefined is part of this flag, which is why the bid's id can be read further
  // down without another test.
  const hasEnded = newest !== undefined && hasBidEnded(newest);
  // While the offer is open the list holds just false in place of a request. The dependencies make
  // it ask when the offer ends or the load changes.
  useNeeds(() => [hasEnded && getBidLoadIsOnline(loadId)], [hasEnded, loadId]);
  // The store keeps the details of one load at a time, so the ids must match, or the answer for
  // another load would count here. An online state that is not yet known counts as not online.
  const isOnline = useSelector(
    ({ bids: { bidLoadDetails } }) => bidLoadDetails.loadId === loadId && bidLoadDetails.isOnline === true,
  );
  return (
    <>
      <MessageBanner containerStyle={styles.banner} contentText={bannerText(newest)}>
        <BidsLoadInfo containerStyle={styles.load} loadInfo={bidLoadInfo} shouldBoldText />
      </MessageBanner>
      {hasEnded && isOnline && <LoadAvailable onPlaceNewBid={() => onPlaceNewBid(newest.bidId)} />}
    </>
  );
};

const styles = StyleSheet.create({
  banner: { marginBottom: Spacing.InterElementVertical },
  load: { marginTop: Spacing.InterElementVertical },
  available: { gap: Spacing.ElementPaddingVertical },
  button: { alignSelf: 'flex-start' },
});

/*
 * Holds the form for a flat price on a load and the function that opens it as a dialog. The typed
 * amount lives in the form, starts at the posted rate and goes out through bidOnParadeLoad.
 * Whether a bid is on its way is read from the store by the load's id, both by the form and by the
 * handler that closes the dialog, so the two agree. An earlier quote changes the wording and is
 * passed along with the new bid.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MessageBanner } from '@/component/ui/badge/banners';
import { Button } from '@/component/ui/button/Button';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { TextBody, TextContent } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { bidOnParadeLoad } from '@/store/loadDetails/actions';
import { loadInfoOf } from '@/store/loadDetails/selectors';
import { getBidLoadInfoFromLoad } from '@/util/bids/bid';
import { getBidButtonAndTitledText, getWillResubmitQuote } from '@/util/bids/parade';
import { formatDateTimeMMMDDhhmma } from '@/util/date/format';
import { type Load, type ParadeQuote, PayRateUnit } from '@/util/domain/load';
import { formatNumber } from '@/util/number/format';
import { readBidAmount } from '@/util/validation/bid';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import { BidInput, getInitialBidInputState } from './BidInput';
import { BidsLoadInfo } from './BidsLoadInfo';
import { LoadBidRequirements } from './LoadBidRequirements';
import { LoadPostedRateText } from './LoadPostedRateText';

const texts = T.common.parade.placeBid;

/**
 * A quote without a date leaves that place in the sentence empty, and one without an amount is
 * shown as 0.
 */
const subtitleOf = (quote?: ParadeQuote) =>
  quote
    ? t(texts.previousBidPart2, {
        date: quote.dateTime ? formatDateTimeMMMDDhhmma(quote.dateTime) : '',
        amount: formatNumber(quote.amount ?? 0, true),
      })
    : t(texts.enter);

/** One price for the whole load. How it ended is told by the store. */
export const ParadeBidDialog = ({ load }: { load: Load }) => {
  const dispatch = useDispatch();
  // Computed on the first render only, so a later render does not overwrite what the user has
  // typed. A tap on the posted rate computes it again, unless a bid is being sent.
  const [amount, setAmount] = useState(() => getInitialBidInputState(load));
  const isSending = useSelector(loadInfoOf(load.id)).isSendingParadeBid;
  const quote = load.parade?.quote;
  const title = getBidButtonAndTitledText(getWillResubmitQuote(quote));

  const submit = () => {
    const dollars = readBidAmount(amount.value);
    // Checked here besides the state of the button: a second call during sending does nothing, and
    // neither does a text that is invalid or cannot be read as an amount. For "1,500" to be sent,
    // the field must have judged it valid and readBidAmount must return a number.
    if (isSending || !amount.isValid || dollars === undefined) return;
    const { poster, originLocation, destinationLocation, postReference } = load;
    dispatch(
      bidOnParadeLoad(
        load.id,
        {
          rate: { amount: dollars, type: PayRateUnit.Flat },
          loadCompanyName: poster?.name ?? '',
          originLocation,
          destinationLocation,
          referenceNumber: postReference,
        },
        quote,
      ),
    );
  };

  // The rate is blanked after the spread, so the box leaves it out; the line right below shows it
  // instead, where it can be tapped.
  return (
    <View testID="parade_bid_form">
      <MessageBanner contentText={t(texts.bidHeader)}>
        <LoadBidRequirements load={load} />
      </MessageBanner>
      <View style={styles.form}>
        <BidsLoadInfo loadInfo={{ ...getBidLoadInfoFromLoad(load), rate: undefined }} shouldBoldText />
        <LoadPostedRateText
          load={load}
          onPressRate={() => !isSending && setAmount(getInitialBidInputState(load))}
          textColor={ColorGroup.SUBTEXT_GRAY}
        />
        <TextContent testID="parade_bid_subtitle">{subtitleOf(quote)}</TextContent>
        <BidInput
          changeParameterState={setAmount}
          disabled={isSending}
          isRequired
          label={t(texts.flatRate)}
          testID="bid_amount"
          value={amount.value}
        />
        <Button
          accessibilityLabel={title}
          containerStyle={styles.button}
          disabled={!amount.isValid}
          isLoading={isSending}
          onPress={submit}
          testID="submit_parade_bid"
          title={title}
        />
        {!quote && <TextBody color={ColorGroup.SUBTEXT_GRAY}>{t(texts.submitBidCallMessage)}</TextBody>}
      </View>
    </View>
  );
};

/** Stays open while the price is on its way. */
export const showParadeBidDialog = (load: Load) =>
  showDialog({
    title: t(getWillResubmitQuote(load.parade?.quote) ? texts.reSubmitBid : texts.title),
    buttons: [],
    dismissable: true,
    hasCloseButton: true,
    withoutContentPadding: true,
    // The store is read at the moment of closing, not when the dialog is opened, since at that
    // time nothing has been sent yet. While the bid is on its way the request to close is ignored;
    // without any state the dialog closes.
    onDismiss: () => {
      const state = ReduxRegistry.getState();
      if (!state || !loadInfoOf(load.id)(state).isSendingParadeBid) ReduxRegistry.dispatch(dismissDialog());
    },
    // The form keeps the load it was opened with, including that load's quote.
    renderContent: () => <ParadeBidDialog load={load} />,
  });

const styles = StyleSheet.create({
  form: { padding: Spacing.ScreenSideWide, gap: Spacing.InterElementVertical },
  button: { width: '100%' },
});

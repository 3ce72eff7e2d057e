/*
 * Checks how a bid's status, together with who made the offer, becomes a tag, a sentence and an
 * acknowledgement. Each row of the table makes one bid and sends it through both
 * `getBidSummaryStatusInfo` and `getBidAck`, so a status can't be told one way and acknowledged
 * another. The second test takes away the price and the other party, and tries an amount with
 * cents.
 */
import { type BidSummary, getBidAck } from '@/util/bids/bid';
import { BidStatus } from '@/util/domain/business';
import { getBidSummaryStatusInfo } from './statusInfo';

/**
 * The cast lets a row use a status outside the enum, such as 'Invented'. `more` is spread last, so
 * it replaces the defaults, even with `undefined`.
 */
const by = (status: string, offerMadeByMe: boolean, more?: Partial<BidSummary>): BidSummary => ({
  bidId: '1',
  status: status as BidStatus,
  offerMadeByMe,
  price: 1500,
  otherParty: { company: { name: "O'Neil & <Sons>" } },
  ...more,
});
/**
 * Its apostrophe, ampersand and angle brackets would come out changed if the texts escaped what is
 * put into them.
 */
const ONEIL = "O'Neil & <Sons>";

test.each([
  ['Pending', true, 'Pending', `Waiting for ${ONEIL} to accept or reject your $1,500 bid.`, undefined],
  ['Pending', false, 'Pending', `Waiting for ${ONEIL} to confirm.`, undefined],
  ['ActionRequired', true, 'Action required', `${ONEIL} has accepted your $1,500 bid.`, 'AcceptAck'],
  ['ActionRequired', false, 'Action required', `${ONEIL} has counteroffered $1,500.`, 'OfferAck'],
  ['Rejected', true, 'Rejected', `${ONEIL} has rejected your $1,500 bid.`, 'RejectAck'],
  ['Rejected', false, 'Rejected', `You have rejected the $1,500 offer by ${ONEIL}.`, 'RejectAck'],
  ['Withdrawn', true, 'Withdrawn', `You have withdrawn your $1,500 offer to ${ONEIL}`, 'WithdrawAck'],
  ['Withdrawn', false, 'Withdrawn', `${ONEIL} has withdrawn the $1,500 offer.`, 'WithdrawAck'],
  ['AcceptanceWithdrawn', true, 'Withdrawn', 'The $1,500 offer between', 'WithdrawAcceptanceAck'],
  ['Canceled', false, 'Withdrawn', 'The $1,500 offer between', 'CancelAck'],
  ['Confirmed', true, 'Confirmed', 'You have confirmed your availability', 'ConfirmAck'],
  ['Assigned', true, 'Assigned', `${ONEIL} has assigned this load to you for $1,500`, 'ConfirmAck'],
  ['Invented', true, 'Unknown', 'There was an error processing this bid.', undefined],
])('%s, by the user: %p, is told as %s', (status, isMine, tag, message, ack) => {
  const bid = by(status, isMine);
  // A row may give just a part of the sentence, as 'The $1,500 offer between' does.
  expect(getBidSummaryStatusInfo(bid)).toMatchObject({
    tagTitle: tag,
    message: expect.stringContaining(message),
  });
  expect(getBidAck(bid)).toBe(ack);
});

test('what is not known leaves no gap in the sentence', () => {
  // The explicit `undefined` overwrites the default 1500, which leaves a dash behind the dollar
  // sign.
  const bare = by('Pending', true, { price: undefined, otherParty: undefined });
  expect(getBidSummaryStatusInfo(bare).message).toBe(
    'Waiting for other party to accept or reject your $- bid.',
  );
  expect(getBidSummaryStatusInfo(by('Rejected', true, { price: 1500.5 })).message).toContain('$1,500.50');
});

/*
 * Pins down which buttons a load yields and in what order. The table lays partial loads over a
 * bare id with both screen flags on, so a row shows what the load's own fields decide; the last
 * test turns the flags off to show what the screen decides. toEqual compares arrays by position,
 * so a changed order fails too.
 */
import { type Load, LoadProgress, LoadRateNegotiationsStatus } from '@/util/domain/load';
import { bottomBarButtonsOf, BottomBarButtonType } from './bottomBarButtons';

const { Email, Message, Call, ParadeBid, VhubBook, Bid } = BottomBarButtonType;

const contact = { dispatchEmail: 'a@b.example', dispatchPhone: { number: '2145550100' } };
const bidding = { rateNegotiations: { status: LoadRateNegotiationsStatus.Enabled } };
const parade = { actions: ['bid'] };
const booked = { metadata: { userdata: { progress: LoadProgress.Booked } } };
const vHub = { url: 'https://booking.example' };

// Contact and bidding stay in place when vHub and then parade are added, which proves that the
// later field displaces the earlier buttons instead of joining them.
test.each<[string, Partial<Load>, BottomBarButtonType[]]>([
  ['every way open', { ...contact, ...bidding }, [Email, Message, Bid, Call]],
  ['no contact', {}, [Message]],
  ['booking elsewhere', { ...contact, ...bidding, vHub }, [VhubBook]],
  ['a parade', { ...contact, ...bidding, vHub, parade }, [ParadeBid]],
  ['a parade with a bid', { parade: { ...parade, quote: { amount: 900 } } }, [ParadeBid, Call]],
  ['a booked parade', { parade, ...booked }, []],
  ['a parade that takes no bids', { parade: { actions: ['book'] } }, []],
])('%s', (_, load, expected) => {
  const allowed = { isMessageShown: true, isBidShown: true };
  expect(bottomBarButtonsOf({ id: '1', ...load }, allowed)).toEqual(expected);
});

test('the screen may leave out messages and bids', () => {
  const load = { id: '1', ...contact, ...bidding };
  expect(bottomBarButtonsOf(load, { isMessageShown: false, isBidShown: false })).toEqual([Email, Call]);
});

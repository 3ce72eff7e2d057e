/*
 * Decides which buttons a load's bottom bar holds, as an ordered list. The cases are tried in turn
 * and the first match settles the answer: no load, parade, vHub, then the plain contact ways. The
 * caller's two flags count only in that last case.
 */
import { getIsBidAllowed } from '@/util/bids/parade';
import { type Load, LoadRateNegotiationsStatus } from '@/util/domain/load';
import { isLoadBooked } from '@/util/load/status';

export enum BottomBarButtonType {
  Email = 'Email',
  Message = 'Message',
  Call = 'Call',
  ParadeBid = 'ParadeBid',
  VhubBook = 'VhubBook',
  Bid = 'Bid',
}

type Allowed = { isMessageShown: boolean; isBidShown: boolean };

const { Email, Message, Call, ParadeBid, VhubBook, Bid } = BottomBarButtonType;

/** The ways to the poster that the load leaves open, in their order on the bar. */
export const bottomBarButtonsOf = (
  load: Load | undefined,
  { isMessageShown, isBidShown }: Allowed,
): BottomBarButtonType[] => {
  if (!load) return [];
  const { parade, vHub, dispatchEmail, dispatchPhone, rateNegotiations } = load;
  if (parade) {
    // A quote is looked at before the booked check, so a quoted load keeps both buttons even when
    // booked, and Call comes without a look at dispatchPhone.
    if (parade.quote) return [ParadeBid, Call];
    return getIsBidAllowed(parade) && !isLoadBooked(load) ? [ParadeBid] : [];
  }
  if (vHub) return [VhubBook];
  return [
    ...(dispatchEmail ? [Email] : []),
    ...(isMessageShown ? [Message] : []),
    ...(isBidShown && rateNegotiations?.status === LoadRateNegotiationsStatus.Enabled ? [Bid] : []),
    ...(dispatchPhone ? [Call] : []),
  ];
};

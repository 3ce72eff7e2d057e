import type { RootState } from '@/store/core/types';
import { ToggleableSystem } from '@/util/domain/application';

const isOn =
  (disabled: ToggleableSystem) =>
  ({ settings }: RootState) =>
    !settings.systemStatus[disabled];

/** Offers and counteroffers. */
export const isBiddingOn = isOn(ToggleableSystem.BiddingDisabled);
/** Prices named once. */
export const isParadeBiddingOn = isOn(ToggleableSystem.ParadeBiddingDisabled);

export const countUnreadBids = (state: RootState): number =>
  isBiddingOn(state) ? state.bids.summary.carrierUnreadBids : 0;

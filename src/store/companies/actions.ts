import type { ActionResponse } from '@/store/core/actions';

export const BROKER_FAVORITED = 'BROKER_FAVORITED';
export const BROKER_ONBOARDED = 'BROKER_ONBOARDED';
export const BROKER_HIDDEN = 'BROKER_HIDDEN';

type BrokerMarkType = typeof BROKER_FAVORITED | typeof BROKER_ONBOARDED | typeof BROKER_HIDDEN;

/** The service has answered to a mark that the user set on companies or took from them. */
export const brokersMarked = (
  type: BrokerMarkType,
  response: ActionResponse<unknown>,
  updated: readonly { id: string; value: boolean }[],
) => ({ type, response, updated });

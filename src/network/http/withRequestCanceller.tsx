/*
 * Wraps a screen so that it receives two functions for cancelling requests, by id or by group,
 * both passed on to the shared cancel manager.
 */
import type { ComponentType } from 'react';
import { mobileCancelManager } from './requestCancelation';

type RequestCancellerProps = {
  cancelRequest: (id: string) => boolean;
  cancelRequestGroup: (group: string) => boolean;
};

const cancellers: RequestCancellerProps = {
  cancelRequest: id => mobileCancelManager.cancelRequest(id),
  cancelRequestGroup: group => mobileCancelManager.cancelRequestsFor(group),
};

/** Lets a screen stop the requests that it started. */
export const withRequestCanceller = <Props extends object>(
  Screen: ComponentType<Props & RequestCancellerProps> & { navigationOptions?: unknown },
) => {
  // The screen's own props come last, so one of the same name replaces a canceller.
  const WithRequestCanceller = (props: Props) => <Screen {...cancellers} {...props} />;
  return Object.assign(WithRequestCanceller, { navigationOptions: Screen.navigationOptions });
};

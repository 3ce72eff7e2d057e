/*
 * Opens the email form and the conversation list of a load by pushing routes on the shared
 * navigator, so callers need no navigation object of their own.
 */
import {
  BROKER_NAME,
  LOAD_ID,
  ORIGIN_MY_LOADS_DETAILS,
  SHOULD_SHOW_OPTIONS_AND_BID_SECTION,
} from '@/component/loadDetails/params';
import { createLoadConversationNavigationParams } from '@/component/messages/params';
import { type Load, LoadProgress } from '@/util/domain/load';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/** Only the service can say so; a load without progress does not count. */
export const isLoadUnbookedAndAvailable = (load?: Load): boolean =>
  load?.metadata?.userdata?.progress === LoadProgress.LoadAvailable;

/**
 * Without a load the press does nothing. Availability is worked out at the press and travels as a
 * param, so later progress does not change what was pushed.
 */
export const onLoadEmail = (load?: Load) => {
  if (!load) return;
  NavigateUtil.navigator.push(NavigationRoutes.LoadDetailsEmailContactForm, {
    [LOAD_ID]: load.id,
    [BROKER_NAME]: load.poster?.name ?? '',
    [SHOULD_SHOW_OPTIONS_AND_BID_SECTION]: isLoadUnbookedAndAvailable(load),
  });
};

/**
 * Needs the id alone, so there is no absent load to guard against as in onLoadEmail.
 */
export const onLoadMessage = (loadId: string, originUI: string = ORIGIN_MY_LOADS_DETAILS) =>
  NavigateUtil.navigator.push(
    NavigationRoutes.LoadDetailsConversationList,
    createLoadConversationNavigationParams(loadId, originUI),
  );

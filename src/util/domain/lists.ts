/*
 * Sets the page sizes of the conversation, message and load lists and creates their first
 * requests. The factories build a new object on each call, so a caller may change its request
 * without affecting the next one. The request for working loads starts from the one for all of the
 * user's loads and narrows it by progress.
 */
import { LoadProgress, SortExpression } from './load';
import { DEFAULT_LOAD_SEARCH_FIELDS } from './searchRequest';

export const INITIAL_CONVERSATIONS_LIMIT = 20;
export const PAGINATION_CONVERSATIONS_LIMIT = 10;

export const MESSAGES_REQUEST_OFFSET_DEFAULT = 0;
export const MESSAGES_REQUEST_LIMIT_DEFAULT = 20;
export const MESSAGES_REQUEST_LIMIT_APPENDING = 10;

export const MY_LOADS_REQUEST_LIMIT_DEFAULT = 20;
export const MY_LOADS_REQUEST_LIMIT_APPENDING = 10;
export const MY_LOADS_REQUEST_OFFSET_INCREMENT = 10;

export type PageRequest = { offset: number; limit: number };

export const createDefaultMessagesRequest = (): PageRequest => ({
  offset: MESSAGES_REQUEST_OFFSET_DEFAULT,
  limit: MESSAGES_REQUEST_LIMIT_DEFAULT,
});

/** At most one filter besides `isViewed`, which every request of this list carries. */
export type MyLoadsRequest = PageRequest & {
  fields: string;
  isViewed: boolean;
  isSaved?: boolean;
  isCalled?: boolean;
  isContacted?: boolean;
  isHidden?: boolean;
  progress?: LoadProgress;
  /**
   * Several stages at once, where `progress` names a single one.
   */
  progressList?: LoadProgress[];
  sortExpression?: SortExpression;
};

export const createDefaultMyLoadsRequest = (): MyLoadsRequest => ({
  fields: DEFAULT_LOAD_SEARCH_FIELDS,
  isViewed: true,
  offset: 0,
  limit: MY_LOADS_REQUEST_LIMIT_DEFAULT,
});

/**
 * The spread has to come first: `limit: 1` then replaces the default 20, while `fields`,
 * `isViewed` and the offset 0 stay. Available and delivered loads are left out, and the sort
 * decides which one of the rest is returned.
 */
export const createDefaultWorkingLoadsRequest = (): MyLoadsRequest => ({
  ...createDefaultMyLoadsRequest(),
  limit: 1,
  progressList: [
    LoadProgress.Booked,
    LoadProgress.ScheduledForPickup,
    LoadProgress.PickupComplete,
    LoadProgress.LoadEnRoute,
  ],
  sortExpression: SortExpression.LoadProgress,
});

/** Kinds of alert messages. */
export enum NotificationType {
  NONE = 'None',
  AUTOMATIC_LOAD_MATCH = 'AutomaticLoadMatch',
  CHAT = 'Chat',
  DAILY_DIGEST = 'DailyDigest',
  LOAD_ALERT = 'LoadAlert',
  LOAD_ALERT_EN_ROUTE = 'LoadAlertEnRoute',
  /**
   * Written with a capital L inside the word, unlike `MessageType.Newsletter`; the two values
   * don't match each other.
   */
  NEWSLETTERS = 'NewsLetters',
  PROMOTIONS = 'Promotions',
  SYSTEM_MESSAGES = 'SystemMessages',
}

export const FEEDBACK_TOPIC_NEW_LOAD_SEARCH = 'New Load Search';
export const FEEDBACK_TOPIC_NEW_POST_LOADS = 'New Post Loads';

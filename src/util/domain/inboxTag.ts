/*
 * Turns the type of an inbox message into a translated title; `Notice` has no case of its own and
 * shares the default with unknown types.
 */
import { T, t } from '@/i18n/t';
import { MessageType } from './message';

export const getInboxTagTitle = (type: string): string => {
  switch (type) {
    case MessageType.Announcement:
      return t(T.common.inbox.announcement);
    case MessageType.ServiceRelated:
      return t(T.common.inbox.serviceRelated);
    case MessageType.Promotion:
      return t(T.common.inbox.promotion);
    case MessageType.Newsletter:
      return t(T.common.inbox.newsletter);
    default:
      return t(T.common.inbox.notice);
  }
};

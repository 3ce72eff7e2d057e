/*
 * Reads the messaging state for views, effects and tracking. The list selectors join lists of ids
 * with the shared records, and the helpers for the other user turn a conversation into a name, a
 * company and initials to show. Values still unknown, such as the status or the user's id, come
 * out as off or undefined and not as an error.
 */
import equal from 'fast-deep-equal';
import { createSelector } from 'reselect';
import { TrackingDataConversationStatus } from '@/reporting/tracking';
import type { RootState } from '@/store/core/types';
import type { ChatConversation, ConversationUser } from '@/util/domain/conversation';
import { getInitials, NO_INFORMATION_SYMBOL } from '@/util/misc/values';
import type { ConversationMessagesState, SentContent } from './types';

/**
 * An unknown status is undefined and counts as off.
 */
export const isMessagingOn = ({ communication }: RootState) => communication.isCommunicationsEnabled === true;

/** None while nobody can open them. */
export const countUnreadConversations = (state: RootState): number =>
  isMessagingOn(state) ? state.communication.unreadConversationsCount : 0;

export const selectUserId = ({ user }: RootState) => user.profile?.payload?.id;

/**
 * Without the own id the first user found might be the user himself, so there is no result.
 */
export const getOtherUserInConversation = (userId?: string, conversation?: ChatConversation) =>
  userId ? conversation?.users?.find(user => user.userId !== userId) : undefined;

/**
 * `||` also catches empty values: a last name alone gives just that name, and no name at all gives
 * the symbol.
 */
export const contactDetailInfoFrom = (user?: ConversationUser) =>
  user
    ? {
        name: `${user.firstName ?? ''} ${user.lastName ?? ''}`.trim() || NO_INFORMATION_SYMBOL,
        company: user.company?.name || NO_INFORMATION_SYMBOL,
        initials: getInitials(user),
      }
    : { name: NO_INFORMATION_SYMBOL, company: NO_INFORMATION_SYMBOL, initials: '' };

export const getOtherUserDetailsInConversation = (userId?: string, conversation?: ChatConversation) =>
  contactDetailInfoFrom(getOtherUserInConversation(userId, conversation));

export const getConversationStatusForTracking = (state?: ConversationMessagesState) => {
  // No messages means `Empty` just after a successful answer; before it, or after a failure, some
  // may exist.
  if (!state || state.isLoading || !state.response?.success)
    return TrackingDataConversationStatus.Inconclusive;
  return state.messages.length > 0
    ? TrackingDataConversationStatus.Started
    : TrackingDataConversationStatus.Empty;
};

/** The key of a message with this content that was sent and, as far as is known, has not arrived. */
export const selectUnsentKey = ({ communication }: RootState, content: SentContent) =>
  Object.values(communication.sentMessages).find(sent => equal(sent.content, content))?.id;

/**
 * An id without a record is skipped, since `flatMap` adds nothing for an empty array: `a, x, b`
 * without a record for `x` gives two conversations.
 */
const recordsOf = (ids: readonly string[] | undefined, records: Record<string, ChatConversation>) =>
  (ids ?? []).flatMap(id => records[id] ?? []);

/**
 * Returns the same array until the ids or the records change.
 */
export const selectConversationList = createSelector(
  [
    ({ communication }: RootState) => communication.conversationsListIds,
    ({ communication }: RootState) => communication.conversations,
  ],
  recordsOf,
);

/**
 * A load that was not asked for yet gives an empty list.
 */
export const selectLoadConversations = createSelector(
  [
    ({ communication }: RootState, loadId: string) =>
      communication.loadConversation[loadId]?.conversationsListIds,
    ({ communication }: RootState) => communication.conversations,
  ],
  recordsOf,
);

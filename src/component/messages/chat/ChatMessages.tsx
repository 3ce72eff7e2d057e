/*
 * Turns the messages of a conversation, newest first, into rows of a bottom-up list and marks the
 * partner's newest message as read once it is on screen. Rows are messages or notices, told apart
 * by key and by whether they hold a message. The list reports its visible rows back, and their
 * keys decide whether the read mark is sent.
 */
import { type Ref, useMemo, useRef, useState } from 'react';
import { useEffect } from 'react';
import { BottomUpList } from '@/component/ui/chat/BottomUpList';
import type { BottomUpListRef } from '@/component/ui/chat/BottomUpList.types';
import { useIsActiveAndFocused } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { T, t } from '@/i18n/t';
import { markMessageRead } from '@/store/messages/actions';
import { selectUserId } from '@/store/messages/selectors';
import { formatDateDDDMMdd } from '@/util/date/format';
import { compareDates, isToday } from '@/util/date/fromNow';
import type { ChatAttachment, ChatConversation, ChatMessage } from '@/util/domain/conversation';
import { getInitials } from '@/util/misc/values';
import { MessageBubble } from './MessageBubble';
import { NewConversationNotice, PartnerOfflineNotice } from './SystemMessage';

/**
 * A row without a message is one of the two notices.
 */
type Item = { key: string; message?: ChatMessage; day?: string };

const NEW_CONVERSATION = 'new_conversation';
const PARTNER_OFFLINE = 'message_user_offline_0';

const dayOf = (sentAt: string) =>
  isToday(sentAt) ? t(T.common.dates.today) : formatDateDDDMMdd(new Date(sentAt));

/** Own messages show once the service has them. */
const itemsOf = (messages: readonly ChatMessage[], isPartnerOffline: boolean): Item[] => {
  const shown = messages.filter(({ isSending }) => !isSending);
  const items = shown.map((message, index): Item => {
    // The next entry is the older one. With Tuesday 9:00, Monday 17:00 and Monday 8:00, the first
    // gets a label because Monday differs, the second gets none, and the third gets one because
    // nothing is older.
    const older = shown[index + 1];
    const isFirstOfDay = !older || !compareDates(new Date(older.sentAt), new Date(message.sentAt));
    return {
      key: message.clientMessageId || message.messageId,
      message,
      day: message.sentAt && isFirstOfDay ? dayOf(message.sentAt) : undefined,
    };
  });
  // Looks at the unfiltered messages: while the very first one is being sent, neither the notice
  // nor a bubble shows. The offline notice goes before the newest message, at the lower end.
  return [
    ...(isPartnerOffline ? [{ key: PARTNER_OFFLINE }] : []),
    ...(messages.length === 0 ? [{ key: NEW_CONVERSATION }] : items),
  ];
};

/** Tells the service once that the newest message of the partner was seen. */
const useReadMark = (conversationID: string, messages: readonly ChatMessage[], userId?: string) => {
  const dispatch = useDispatch();
  const isInView = useIsActiveAndFocused();
  const [visibleKeys, setVisibleKeys] = useState<ReadonlySet<string>>(new Set());
  // A ref, because remembering the id must not draw the list again.
  const marked = useRef<string>(undefined);
  // Relies on the newest message being first.
  const newest = messages.find(({ sentBy, isSending }) => !isSending && sentBy !== userId);
  const id = newest?.messageId;
  // The key must be built as in itemsOf, or the message would never be found among the visible
  // ones. Without a user id nothing counts as seen, since own messages would pass for the
  // partner's.
  const isSeen =
    isInView && !!userId && !!newest && visibleKeys.has(newest.clientMessageId || newest.messageId);
  useEffect(() => {
    if (!isSeen || !id || marked.current === id) return;
    marked.current = id;
    dispatch(markMessageRead({ conversationID, messageID: id }));
  }, [conversationID, dispatch, id, isSeen]);
  return (items: readonly Item[]) => setVisibleKeys(new Set(items.map(({ key }) => key)));
};

type Props = {
  ref?: Ref<BottomUpListRef>;
  conversationID: string;
  conversation?: ChatConversation;
  messages: readonly ChatMessage[];
  isPartnerOffline: boolean;
  onViewAttachment: (attachment: ChatAttachment, messageId: string) => void;
};

export const ChatMessages = ({
  ref,
  conversationID,
  conversation,
  messages,
  isPartnerOffline,
  onViewAttachment,
}: Props) => {
  const userId = useSelector(selectUserId);
  // Every report of visible rows sets state and renders this component again; the memo saves
  // rebuilding all rows each time.
  const items = useMemo(() => itemsOf(messages, isPartnerOffline), [messages, isPartnerOffline]);
  const noteVisible = useReadMark(conversationID, messages, userId);
  const initials = useMemo(
    () => new Map(conversation?.users?.map(user => [user.userId, getInitials(user)])),
    [conversation?.users],
  );
  return (
    <BottomUpList
      accessibilityLabel={t(T.common.conversations.title)}
      items={items}
      keyOf={({ key }) => key}
      onVisibleItemsChange={noteVisible}
      ref={ref}
      renderItem={({ key, message, day }) => {
        // Has to be checked before the missing message, as this row has none either and would show
        // the other notice.
        if (key === PARTNER_OFFLINE) return <PartnerOfflineNotice />;
        if (!message) return <NewConversationNotice />;
        return (
          <MessageBubble
            day={day}
            initials={initials.get(message.sentBy) ?? ''}
            isOwn={message.sentBy === userId}
            message={message}
            onViewAttachment={onViewAttachment}
          />
        );
      }}
      testID="chat_messages"
    />
  );
};

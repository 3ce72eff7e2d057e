/*
 * Loads the conversation list for the current filter and keeps it up to date from three sides: a
 * change of filter, a refresh by the user and the socket monitoring hook. The store holds a single
 * list together with a flag for its filter, so the rows are shown only when that flag matches the
 * filter asked for. Further pages continue from the stored token.
 */
import { useCallback } from 'react';
import { ConversationList } from '@/component/messages/list/ConversationList';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { useSocketMonitoring } from '@/component/ui/hooks/useSocketMonitoring';
import { getConversationList } from '@/store/messages/actions';
import { selectConversationList } from '@/store/messages/selectors';
import { ConversationListViewType } from '@/util/domain/conversation';
import { INITIAL_CONVERSATIONS_LIMIT, PAGINATION_CONVERSATIONS_LIMIT } from '@/util/domain/lists';

type Props = {
  currentFilter: ConversationListViewType;
  onSelectConversation: (conversationId: string) => void;
  onSelectFilter: () => void;
  onViewAllClicked: () => void;
};

/** All conversations of the user, or those with something new. */
export const Conversations = ({ currentFilter, ...rest }: Props) => {
  const dispatch = useDispatch();
  const unread = currentFilter === ConversationListViewType.Unread;
  const conversations = useSelector(selectConversationList);
  const {
    isLoadingConversations,
    didFailToLoadConversations,
    isLastPage,
    isListLoaded,
    isListUnreadOnly,
    token,
  } = useSelector(({ communication }) => communication);
  // Sends no token, so the list is asked for from its start; fetchMore is the one request that
  // passes it.
  const refresh = useCallback(() => {
    dispatch(getConversationList({ unread, limit: INITIAL_CONVERSATIONS_LIMIT }));
  }, [dispatch, unread]);
  useNeeds(() => [getConversationList({ unread, limit: INITIAL_CONVERSATIONS_LIMIT })], [unread]);
  // As far as the user has read on, so that the list does not end above him.
  const limit = Math.max(INITIAL_CONVERSATIONS_LIMIT, conversations.length);
  useSocketMonitoring(() => dispatch(getConversationList({ unread, limit })));

  const fetchMore = () => {
    // The end of the list can be reached again while a page is loading, and a second request would
    // then go out with the same token.
    if (!isLoadingConversations)
      dispatch(getConversationList({ unread, token, limit: PAGINATION_CONVERSATIONS_LIMIT }));
  };
  // After a switch from All to Unread the store still holds the full list for a while. Until the
  // flag changes, the rows are replaced by an empty list and shown as loading.
  const isOtherList = isListUnreadOnly !== unread;
  // Before the first answer an empty list means nothing.
  const isWaiting = isOtherList || (!isListLoaded && !didFailToLoadConversations);
  return (
    <ConversationList
      {...rest}
      conversations={isOtherList ? [] : conversations}
      currentFilter={currentFilter}
      didFailToLoad={didFailToLoadConversations}
      getMoreConversations={!isLastPage && token ? fetchMore : undefined}
      isLoading={isLoadingConversations || isWaiting}
      onRefresh={refresh}
    />
  );
};

/*
 * Shows the user's conversations, or a full page that says why there are none. With no rows,
 * loading comes first, then failure, then the empty message for the current filter. With rows, the
 * list stays on screen during a refresh or after a failure, and a footer offers the retry. Data,
 * paging and the choice of filter belong to the caller; the component itself only remembers
 * whether the filter bar is showing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NotificationPermissionBanner } from '@/component/notifications/banners';
import { EmptyFolderIcon } from '@/component/ui/icon/illustration/emptyStates';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { FlatList } from '@/component/ui/list/FlatList';
import { renderRefreshControl } from '@/component/ui/list/renderRefreshControl';
import { RetryFooter } from '@/component/ui/list/RetryFooter';
import { FullScreenMaintenanceMessage, FullScreenMessage } from '@/component/ui/message/FullScreenMessage';
import { TextContent } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { type ChatConversation, ConversationListViewType } from '@/util/domain/conversation';
import { ConversationListItem } from './ConversationListItem';
import { ViewTypeFilter } from './ViewTypeFilter';

const texts = T.common.conversations.empty;

/** Further down, the filter makes room for the list. */
const FILTER_HIDDEN_BELOW = 90;

type Props = {
  conversations: readonly ChatConversation[];
  isLoading: boolean;
  didFailToLoad: boolean;
  /** Absent while there is no further page to ask for. */
  getMoreConversations?: () => void;
  onSelectConversation: (conversationId: string) => void;
  onRefresh: () => void;
  currentFilter?: ConversationListViewType;
  /**
   * Without this handler no filter bar is drawn at all. It carries no value: the caller decides
   * how a new filter is chosen.
   */
  onSelectFilter?: () => void;
  /**
   * Used only by the button on the page for an empty unread list.
   */
  onViewAllClicked?: () => void;
};

export const ConversationList = ({
  conversations,
  isLoading,
  didFailToLoad,
  getMoreConversations,
  onSelectConversation,
  onRefresh,
  currentFilter = ConversationListViewType.All,
  onSelectFilter,
  onViewAllClicked,
}: Props) => {
  // Matters only while there are rows; the empty pages do not look at it.
  const [isFilterVisible, setIsFilterVisible] = useState(true);
  const filter = onSelectFilter && <ViewTypeFilter filter={currentFilter} onSelected={onSelectFilter} />;

  // The order counts: a reload after a failure shows the loading page and not the old error, and
  // the empty message appears only once nothing is loading and nothing has failed.
  if (conversations.length === 0) {
    if (isLoading) return <LoadingPage testID="loading" />;
    if (didFailToLoad)
      return (
        <View style={styles.filling}>
          <NotificationPermissionBanner />
          <FullScreenMaintenanceMessage onButtonPress={onRefresh} />
        </View>
      );
    // An empty unread list keeps the filter bar and adds a button to view all, so the user can get
    // out of the filter. For any other filter, empty means there are no conversations to show, and
    // the general introduction appears without the bar.
    const isUnreadOnly = currentFilter === ConversationListViewType.Unread;
    return (
      <View style={styles.filling}>
        <NotificationPermissionBanner />
        {isUnreadOnly && filter}
        {isUnreadOnly ? (
          <FullScreenMessage
            buttonLabel={t(texts.viewAllMessages)}
            image={<EmptyFolderIcon />}
            onButtonPress={onViewAllClicked}
            subtitle={t(texts.unreadSubtitle)}
            title={t(texts.unreadTitle)}
          />
        ) : (
          <FullScreenMessage
            customSubtitle={[
              texts.subtitleCarrier_part1,
              texts.subtitleCarrier_part2,
              texts.subtitleCarrier_part3,
            ].map(key => (
              <TextContent key={key} style={styles.paragraph}>
                {t(key)}
              </TextContent>
            ))}
            image={<EmptyFolderIcon />}
            title={t(T.common.conversations.titleTvxConnect)}
          />
        )}
      </View>
    );
  }
  // After a failure, reaching the end asks for nothing, or scrolling would repeat the failing
  // request. The footer's button takes over: it asks for the next page if there is one and
  // otherwise refreshes. It is hidden while a load is running.
  return (
    <View style={styles.filling}>
      <NotificationPermissionBanner />
      {isFilterVisible && filter}
      <FlatList
        ListFooterComponent={
          <RetryFooter isVisible={didFailToLoad && !isLoading} onPress={getMoreConversations ?? onRefresh} />
        }
        contentContainerStyle={styles.content}
        data={conversations}
        keyExtractor={({ conversationId }) => conversationId}
        onEndReached={didFailToLoad ? undefined : getMoreConversations}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          // An offset of 89 shows the filter and 90 hides it. With one or two rows scrolling
          // leaves it as it is, since so short a list gains little from the room.
          if (conversations.length > 2) setIsFilterVisible(contentOffset.y < FILTER_HIDDEN_BELOW);
        }}
        refreshControl={renderRefreshControl(isLoading, onRefresh)}
        renderItem={({ item }) => <ConversationListItem conversation={item} onPress={onSelectConversation} />}
        scrollEventThrottle={50}
        showsVerticalScrollIndicator={false}
        testID="conversation_list"
        windowSize={40}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  filling: { flex: 1 },
  content: { paddingTop: Spacing.InterElementVertical },
  paragraph: { textAlign: 'center', marginBottom: Spacing.InterSection },
});

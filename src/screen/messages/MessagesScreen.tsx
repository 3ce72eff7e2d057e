/*
 * Puts conversations and alerts side by side in a tab view, or shows the alerts alone when
 * messaging is off. The selected tab and the conversation filter are kept here. The filter is
 * passed down to the list, and its setter travels to the filter screen as a route parameter, so a
 * choice made there changes this state directly.
 */
import { useCallback, useMemo, useState } from 'react';
import {
  createConversationChatScreenParams,
  CURRENT_FILTER,
  SET_CURRENT_FILTER,
  START_TAB,
} from '@/component/messages/params';
import { useSelector } from '@/component/ui/hooks/store';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation, useNavigationOptions, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { StyledTabView } from '@/component/ui/picker/StyledTabView';
import { T, t } from '@/i18n/t';
import { Device } from '@/platform/device';
import { isMessagingOn } from '@/store/messages/selectors';
import { ConversationListViewType, MessagesTab } from '@/util/domain/conversation';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { Alerts } from './Alerts';
import { Conversations } from './Conversations';
import { MessagesOverflowMenu } from './MessagesOverflowMenu';

const CONVERSATIONS = 'CONVERSATIONS';

const useTabs = () => {
  const conversationCount = useSelector(({ communication }) => communication.unreadConversationsCount);
  const alertCount = useSelector(({ truckAlerts }) => truckAlerts.unreadMessagesCount);
  // The order must match the numbers of MessagesTab, because the tab index is compared with that
  // enum while the scenes are told apart by key. The array is rebuilt only when one of the unread
  // counts changes.
  return useMemo(
    () => [
      {
        key: CONVERSATIONS,
        title: t(T.common.conversations.title),
        badgeCount: conversationCount,
        testID: 'conversations_tab',
      },
      { key: 'ALERTS', title: t(T.alerts.title), badgeCount: alertCount, testID: 'alerts_tab' },
    ],
    [conversationCount, alertCount],
  );
};

export const MessagesScreen = () => {
  const navigation = useNavigation();
  const { [START_TAB]: startTab = MessagesTab.Conversations } = useRouteParams<NavigationRoutes.Messages>();
  // The route decides only the first tab; later changes come from the tab view, and a new
  // parameter does not move an open screen.
  const [index, setIndex] = useState(startTab);
  const [filter, setFilter] = useState(ConversationListViewType.All);
  const hasConversations = useSelector(isMessagingOn);
  const routes = useTabs();
  // The rows of the list are drawn anew when it changes.
  const openConversation = useCallback(
    (id: string) =>
      void navigatePush(navigation, NavigationRoutes.Conversation, createConversationChatScreenParams(id)),
    [navigation],
  );

  const hasMenu = index === MessagesTab.Conversations;
  // The header is set again only when the tab switches to or from conversations, not on each
  // change of a badge or the filter.
  useNavigationOptions(
    useMemo(() => ({ headerRight: () => (hasMenu ? <MessagesOverflowMenu /> : null) }), [hasMenu]),
  );

  // Comes after the hooks, so that turning messaging on or off does not change their order between
  // renders. With no tabs to choose from, the alerts count as active and load whenever the screen
  // has focus.
  if (!hasConversations)
    return (
      <ScreenView>
        <Alerts isActiveTab />
      </ScreenView>
    );
  return (
    <ScreenView testID="messages_screen">
      <StyledTabView
        initialLayout={{ height: 0, width: Device.width }}
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route }) =>
          route.key === CONVERSATIONS ? (
            <Conversations
              currentFilter={filter}
              onSelectConversation={openConversation}
              onSelectFilter={() =>
                navigatePush(navigation, NavigationRoutes.ConversationViewSelectionScreen, {
                  [CURRENT_FILTER]: filter,
                  [SET_CURRENT_FILTER]: setFilter,
                })
              }
              onViewAllClicked={() => setFilter(ConversationListViewType.All)}
            />
          ) : (
            <Alerts isActiveTab={index === MessagesTab.Alerts} />
          )
        }
      />
    </ScreenView>
  );
};

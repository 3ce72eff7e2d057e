/*
 * Builds two separate stacks, one for conversations and one for the inbox. The conversation stack
 * opens on the message list and merges in the load details and company search tables, so a load or
 * a company can be opened without leaving it. The inbox stack holds just a list and a single
 * message, and uses the modal options.
 */
import {
  defaultModalNavigationOptions,
  defaultNavigationOptions,
} from '@/component/ui/navigation/headerOptions';
import { T, t } from '@/i18n/t';
import { later } from '@/navigation/later';
import { createStackNavigator, type RouteTable } from '@/navigation/navigators';
import {
  themedScreen,
  themedScreenModal,
  themedScreenModal2,
  themedScreenNoTitle,
} from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';
import { CompanySearchNavigation } from './companySearch';
import { LoadDetailsNavigation } from './loadDetails';

const messages = later(() => import('@/screen/messages/MessagesScreen'), 'MessagesScreen');
const conversation = later(
  () => import('@/screen/messages/ConversationChatScreen'),
  'ConversationChatScreen',
);
const conversationFilter = later(
  () => import('@/screen/messages/ConversationListFilterScreen'),
  'ConversationListFilterScreen',
);
const inbox = later(() => import('@/screen/inbox/InboxScreen'), 'InboxScreen');
const inboxMessage = later(() => import('@/screen/inbox/InboxMessageScreen'), 'InboxMessageScreen');

/**
 * The filter route borrows the title of the load view choice. CompanySearchNavigation already
 * contains the load details table, so the direct spread adds the same routes again without
 * creating duplicates.
 */
const MessagesNavigation = (): RouteTable => ({
  [NavigationRoutes.Messages]: themedScreen(messages, t(T.routing.messages)),
  [NavigationRoutes.Conversation]: themedScreenNoTitle(conversation),
  [NavigationRoutes.ConversationViewSelectionScreen]: themedScreen(conversationFilter, t(T.common.load.View)),
  ...LoadDetailsNavigation(),
  ...CompanySearchNavigation(),
});

export const MessagesStack = () =>
  createStackNavigator(MessagesNavigation(), {
    initial: NavigationRoutes.Messages,
    options: defaultNavigationOptions,
  });

/**
 * The message route passes no title, while the list passes its own. The initial route must stay
 * one of the two keys in this table.
 */
export const InboxStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.Inbox]: themedScreenModal(inbox, t(T.common.inbox.title)),
      [NavigationRoutes.InboxMessage]: themedScreenModal2(inboxMessage),
    },
    { initial: NavigationRoutes.Inbox, options: defaultModalNavigationOptions },
  );

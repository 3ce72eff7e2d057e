import { t, T } from '@/i18n/t';
import {
  defaultModalNavigationOptions,
  defaultNavigationOptions,
} from '@/component/ui/navigation/headerOptions';
import { createStackNavigator, type RouteTable } from '@/navigation/navigators';
import { notThereYet } from '@/navigation/NotThereYet';
import {
  themedScreen,
  themedScreenModal,
  themedScreenModal2,
  themedScreenNoTitle,
} from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';
import { CompanySearchNavigation } from './companySearch';
import { LoadDetailsNavigation } from './loadDetails';

const MessagesNavigation = (): RouteTable => ({
  [NavigationRoutes.Messages]: themedScreen(notThereYet, t(T.routing.messages)),
  [NavigationRoutes.Conversation]: themedScreenNoTitle(notThereYet),
  [NavigationRoutes.ConversationViewSelectionScreen]: themedScreen(notThereYet, t(T.common.load.View)),
  ...LoadDetailsNavigation(),
  ...CompanySearchNavigation(),
});

export const MessagesStack = () =>
  createStackNavigator(MessagesNavigation(), {
    initial: NavigationRoutes.Messages,
    options: defaultNavigationOptions,
  });

export const InboxStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.Inbox]: themedScreenModal(notThereYet, t(T.common.inbox.title)),
      [NavigationRoutes.InboxMessage]: themedScreenModal2(notThereYet),
    },
    { initial: NavigationRoutes.Inbox, options: defaultModalNavigationOptions },
  );

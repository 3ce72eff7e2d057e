/*
 * Builds the whole tree of navigators through nested function calls. A switch at the top chooses
 * between signing in, the main stack, the shell routes and the server-unavailable stack. The main
 * stack holds the tabs, the modal flows and the system modal, and each tab or flow brings a
 * navigator from its own table. The builders here run only when RootNavigation is called, and
 * every call makes a new tree, so labels and titles stay in the language that was set at that
 * moment.
 */
import { T, t } from '@/i18n/t';
import { NavigationRoutes } from '@/wiring/routes';
import {
  createModalStackNavigator,
  createStackNavigator,
  type Navigator,
  type ScreenRouteConfig,
} from './navigators';
import * as icons from './tabbar/icons';
import * as account from './tables/account';
import * as bids from './tables/bids';
import { DashboardStack } from './tables/dashboard';
import * as documents from './tables/documents';
import { LoadSearchStack } from './tables/loadSearch';
import { InboxStack, MessagesStack } from './tables/messages';
import { MoreStack } from './tables/more';
import { MyLoadsStack } from './tables/myLoads';
import * as partners from './tables/partners';
import { OptionalUpgradeVersionStack, ServerUnavailableStack, ShellNavigation } from './tables/shell';
import { LoginNavigation } from './tables/signIn';
import * as trucks from './tables/trucks';

/**
 * A route's tab settings are optional, so undefined has to be stripped before the icon type can be
 * read from them.
 */
type TabButton = NonNullable<ScreenRouteConfig['tab']>;

/**
 * The label arrives as finished text and stays as it was when the tree was built. The icon stays a
 * function, which the bar calls with the focused flag on each render.
 */
const tab = (navigator: Navigator, label: string, testID: string, icon: TabButton['icon']) => ({
  navigator,
  tab: { label, testID, icon },
});

/**
 * The keys matter beyond this table: the bar finds a tab's settings by them, and countsOfTabs uses
 * the same names for its counts. Under a different key, Messages would still be drawn but would
 * lose the count in its accessible name. The initial route must be one of these keys.
 */
const TabNavigation = (): Navigator => ({
  kind: 'tabs',
  initial: NavigationRoutes.AppDashboard,
  routes: {
    [NavigationRoutes.AppDashboard]: tab(
      DashboardStack(),
      t(T.dashboard.tabIcon),
      'dashboard',
      icons.createDashboardIcon,
    ),
    [NavigationRoutes.LoadSearch]: tab(
      LoadSearchStack(),
      t(T.routing.loadSearch),
      'load_search',
      icons.createSearchBarIcon,
    ),
    [NavigationRoutes.MyLoadsStack]: tab(
      MyLoadsStack(),
      t(T.routing.myLoads),
      'my_loads',
      icons.createMyLoadsIcon,
    ),
    [NavigationRoutes.TruckPosts]: tab(
      trucks.TruckStack(),
      t(T.routing.truck),
      'truck_posts',
      icons.createTruckPostingIcon,
    ),
    [NavigationRoutes.Messages]: tab(
      MessagesStack(),
      t(T.routing.messages),
      'messages',
      icons.createMessagesTabIcon,
    ),
    [NavigationRoutes.More]: tab(MoreStack(), t(T.routing.more), 'more', icons.createMoreIcon),
  },
});

/** Flows over the tabs. Only one is open at a time. */
const ModalStack = () =>
  createModalStackNavigator({
    [NavigationRoutes.ProfileStack]: account.ProfileStack(),
    [NavigationRoutes.EditCompanyStack]: account.EditCompanyStack(),
    [NavigationRoutes.EditTruckStack]: trucks.EditTruckStack(),
    [NavigationRoutes.AddTruckStack]: trucks.AddTruckStack(),
    [NavigationRoutes.DocumentsCreateFolderStack]: documents.DocumentsCreateFolderStack(),
    [NavigationRoutes.EditDocumentFolderStack]: documents.EditDocumentFolderStack(),
    [NavigationRoutes.FuelAdvanceAmountInputStack]: partners.FuelAdvanceAmountInputStack(),
    [NavigationRoutes.FuelAdvanceLoadNumberSelectorStack]: partners.FuelAdvanceLoadNumberSelectorStack(),
    [NavigationRoutes.GetPaidFasterLoadNumberSelectorStack]: partners.GetPaidFasterLoadNumberSelectorStack(),
    [NavigationRoutes.VavoravFundingDocumentSelectorStack]: partners.VavoravFundingDocumentStack(),
    [NavigationRoutes.FuelAdvanceFundingTypeStack]: partners.FuelAdvanceFundingTypeStack(),
    [NavigationRoutes.ShareYourLocation]: account.ShareYourLocationStack(),
    [NavigationRoutes.LocationShared]: account.LocationSharedStack(),
    [NavigationRoutes.PostTruckFromLoadStack]: trucks.PostTruckFromLoadStack(),
    [NavigationRoutes.Inbox]: InboxStack(),
    [NavigationRoutes.AppReview]: account.AppReviewStack(),
    [NavigationRoutes.EditBidStack]: bids.EditBidStack(),
    [NavigationRoutes.RestartBidStack]: bids.RestartBidStack(),
  });

/**
 * A layer apart from ModalStack, which has one flow open at a time. As an entry there, the upgrade
 * offer would have to take the place of the open flow.
 */
const SystemModalStack = () =>
  createModalStackNavigator({ [NavigationRoutes.OptionalUpgradeVersion]: OptionalUpgradeVersionStack() });

/**
 * The three keys are plain strings local to this stack, and initial has to match one of them. No
 * header is drawn at this level, because the stacks inside set their own header options.
 */
const MainNavigation = () =>
  createStackNavigator(
    {
      main: { navigator: TabNavigation() },
      modal: { navigator: ModalStack() },
      systemModal: { navigator: SystemModalStack() },
    },
    { initial: 'main', mode: 'modal', headerMode: 'none' },
  );

/** Everything that can be shown. Titles are looked up here, so the language must be known before. */
export const RootNavigation = (): Navigator => ({
  kind: 'switch',
  initial: 'loginStack',
  overlays: [NavigationRoutes.ServerUnavailableStack],
  routes: {
    loginStack: { navigator: LoginNavigation() },
    mainStack: { navigator: MainNavigation() },
    ...ShellNavigation(),
    [NavigationRoutes.ServerUnavailableStack]: { navigator: ServerUnavailableStack() },
  },
});

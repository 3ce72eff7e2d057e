/*
 * Builds the tables and stacks for adding, editing and posting trucks. Three table builders take
 * an isModal flag that picks the preset for their main screen, and the stacks combine them with
 * different flags, so one screen can be the root of a modal in one stack and an ordinary pushed
 * screen in another. The add and edit tables are also exported for use in other navigators, while
 * the posting table is reached only through the stacks here.
 */
import { SelectorScreen } from '@/component/trucks/SelectorScreen';
import { defaultNavigationOptions } from '@/component/ui/navigation/headerOptions';
import { T, t } from '@/i18n/t';
import { later } from '@/navigation/later';
import { createStackNavigator, type RouteTable } from '@/navigation/navigators';
import { themedScreen, themedScreenModal, themedScreenNoTitle } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';
import { PhoneVerificationWithSuccessNavigation } from './account';
import { HomeLocationPickerNavigation } from './locationPickers';

const datePickerScreen = later(() => import('@/screen/loadSearch/form/DatePickerScreen'), 'DatePickerScreen');
const addTruck = later(() => import('@/screen/trucks/AddTruck'), 'AddTruck');
const editTruckScreen = later(() => import('@/screen/trucks/EditTruckScreen'), 'EditTruckScreen');
const myTruckScreen = later(() => import('@/screen/trucks/MyTruckScreen'), 'MyTruckScreen');

const truckPostingEditDropoffLocationPicker = later(
  () => import('@/screen/truckPosts/PostLocationPickers'),
  'TruckPostingEditDropoffLocationPicker',
);
const truckPostingEditPickupLocationPicker = later(
  () => import('@/screen/truckPosts/PostLocationPickers'),
  'TruckPostingEditPickupLocationPicker',
);
const truckPostEditScreen = later(
  () => import('@/screen/truckPosts/TruckPostEditScreen'),
  'TruckPostEditScreen',
);
const truckPostsListScreen = later(
  () => import('@/screen/truckPosts/TruckPostsListScreen'),
  'TruckPostsListScreen',
);
const truckPostsScreen = later(() => import('@/screen/truckPosts/TruckPostsScreen'), 'TruckPostsScreen');

/**
 * Spread into all three builders so that each works alone. When they are merged, the repeated key
 * is overwritten by an equal entry, and one Selector route remains.
 */
const selector = (): RouteTable => ({
  [NavigationRoutes.Selector]: themedScreen(() => SelectorScreen, t(T.routing.trailerType)),
});

/**
 * The condition picks the preset function, which is then called with the same screen and title
 * either way. Modal is the default, so a caller that wants the plain preset must pass false.
 */
export const AddTruckNavigation = (isModal = true): RouteTable => ({
  [NavigationRoutes.AddTruck]: (isModal ? themedScreenModal : themedScreen)(
    addTruck,
    t(T.common.postTruck.myTruck.newTruck),
  ),
  ...selector(),
});

export const EditTruckNavigation = (isModal = true): RouteTable => ({
  [NavigationRoutes.EditTruck]: (isModal ? themedScreenModal : themedScreen)(
    editTruckScreen,
    t(T.routing.editTruck),
  ),
  ...selector(),
});

/**
 * The default is false, the opposite of the add and edit builders. The flag also decides the
 * title: true passes the post-truck title, false uses the preset without one. The other routes do
 * not depend on it.
 */
const PostTruckNavigation = (isModal = false): RouteTable => ({
  [NavigationRoutes.EditTruckPost]: isModal
    ? themedScreenModal(truckPostEditScreen, t(T.common.postTruck.title))
    : themedScreenNoTitle(truckPostEditScreen),
  [NavigationRoutes.DatePicker]: themedScreen(datePickerScreen, t(T.routing.truckPostsDates)),
  [NavigationRoutes.PickupLocationPicker]: themedScreen(
    truckPostingEditPickupLocationPicker,
    t(T.routing.pickupLocationPicker),
  ),
  [NavigationRoutes.DropoffLocationPicker]: themedScreen(
    truckPostingEditDropoffLocationPicker,
    t(T.routing.dropoffLocationPicker),
  ),
  ...HomeLocationPickerNavigation(),
  ...selector(),
  [NavigationRoutes.MyTruck]: themedScreen(myTruckScreen, t(T.routing.myTruck)),
});

/**
 * Calling the builders without arguments applies their differing defaults: the post editor gets
 * the untitled preset, while edit and add truck get the modal one.
 */
const TruckNavigation = (): RouteTable => ({
  [NavigationRoutes.TruckPosts]: themedScreen(truckPostsScreen, t(T.common.postTruck.title)),
  [NavigationRoutes.TruckPostsList]: themedScreenNoTitle(truckPostsListScreen),
  ...PostTruckNavigation(),
  ...EditTruckNavigation(),
  ...AddTruckNavigation(),
  ...PhoneVerificationWithSuccessNavigation(),
});

export const TruckStack = () =>
  createStackNavigator(TruckNavigation(), {
    initial: NavigationRoutes.TruckPosts,
    options: defaultNavigationOptions,
  });

export const AddTruckStack = () =>
  createStackNavigator(AddTruckNavigation(), {
    initial: NavigationRoutes.AddTruck,
    options: defaultNavigationOptions,
  });

export const EditTruckStack = () =>
  createStackNavigator(EditTruckNavigation(), {
    initial: NavigationRoutes.EditTruck,
    options: defaultNavigationOptions,
  });

/**
 * The flags are the reverse of those in TruckNavigation: the post editor is the root here and
 * takes the modal preset, while edit and add truck take the plain one. TruckPosts, its list and
 * the phone verification routes are not part of this stack.
 */
export const PostTruckFromLoadStack = () =>
  createStackNavigator(
    { ...PostTruckNavigation(true), ...EditTruckNavigation(false), ...AddTruckNavigation(false) },
    { initial: NavigationRoutes.EditTruckPost, options: defaultNavigationOptions },
  );

/*
 * Lists the user's trucks and routes three actions: choosing, editing and adding. The route
 * parameters decide whether the list serves a post or only upkeep. The same choose callback goes
 * to the rows and to the add and edit forms, so a truck just saved is submitted as if it had been
 * tapped.
 */
import {
  createTruckEditNavigationParameters,
  SHOULD_CLOSE_MY_TRUCKS_AFTER_SUBMIT,
  SHOW_MENU_DOTS,
  SUBMIT_TRUCK,
  type SubmitTruck,
  TRUCK_IN_USE_DELETE,
} from '@/component/trucks/params';
import { useDispatch } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { useHeaderAction } from '@/component/ui/navigation/useHeaderAction';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { displayToast } from '@/store/toast/actions';
import { fetchTrucks } from '@/store/trucks/actions';
import { navigatePop, navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { MyTruckSelect } from './MyTruckSelect';

/** The user's trucks, to keep them in order or to choose one for a post. */
export const MyTruckScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const params = useRouteParams<NavigationRoutes.MyTruck>();

  useNeeds(() => [fetchTrucks()], []);

  const choose: SubmitTruck = truck => {
    const submit = params[SUBMIT_TRUCK];
    // Also called for a truck that was saved, in a list that is only kept in order.
    if (!submit) return;
    dispatch(displayToast(t(T.loadSearch.trailerType.truckMessage), Date.now()));
    // The list closes before submit runs, so any navigation done by submit starts from the screen
    // beneath. After adding a truck, the order is: the form pops, this list pops, then submit gets
    // the truck.
    if (params[SHOULD_CLOSE_MY_TRUCKS_AFTER_SUBMIT]) navigatePop(navigation);
    submit(truck);
  };

  useHeaderAction({
    title: t(T.common.postTruck.myTruck.addNewTruck),
    testID: 'create_new_truck',
    onPress: () => navigatePush(navigation, NavigationRoutes.AddTruck, { [SUBMIT_TRUCK]: choose }),
  });

  // The `?? false` matters: MyTruckSelect defaults hasSelectOption to true, so passing undefined
  // on would turn the menus on.
  return (
    <MyTruckSelect
      hasSelectOption={params[SHOW_MENU_DOTS] ?? false}
      onPressEdit={({ id }) =>
        navigatePush(
          navigation,
          NavigationRoutes.EditTruck,
          createTruckEditNavigationParameters(id, choose, params[TRUCK_IN_USE_DELETE]),
        )
      }
      onPressTruck={choose}
      title={t(T.routing.editTruck)}
    />
  );
};

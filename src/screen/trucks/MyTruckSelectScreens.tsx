/*
 * Makes the two truck pickers used by the load searches, which differ only in the search whose
 * form they fill. A chosen, added or edited truck goes through the same apply callback, which
 * updates that form and closes the picker.
 */
import {
  createTruckEditNavigationParameters,
  SUBMIT_TRUCK,
  type SubmitTruck,
} from '@/component/trucks/params';
import { useDispatch } from '@/component/ui/hooks/store';
import { useHeaderAction } from '@/component/ui/navigation/useHeaderAction';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { companyLoadSearch, mainSearch, type Search } from '@/store/loadSearch/searches';
import { displayToast } from '@/store/toast/actions';
import { navigatePop, navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { MyTruckSelect } from './MyTruckSelect';

/** Fills the form's trailer type and sizes from one of the user's trucks. */
const truckSelectFor =
  ({ form }: Search) =>
  () => {
    const dispatch = useDispatch();
    const navigation = useNavigation();

    const apply: SubmitTruck = truck => {
      dispatch(form.actions.applyTruckFilters(truck));
      dispatch(displayToast(t(T.loadSearch.trailerType.truckMessage), Date.now()));
      // Pops this picker only. When the truck comes from the add or edit form, useSavingOutcome
      // has already popped that form, so the user lands two screens back, on whatever opened the
      // picker.
      navigatePop(navigation);
    };

    useHeaderAction({
      title: t(T.common.postTruck.myTruck.addNewTruck),
      testID: 'create_new_truck',
      onPress: () => navigatePush(navigation, NavigationRoutes.AddTruckStack, { [SUBMIT_TRUCK]: apply }),
    });

    return (
      <MyTruckSelect
        onPressEdit={({ id }) =>
          navigatePush(
            navigation,
            NavigationRoutes.EditTruckStack,
            createTruckEditNavigationParameters(id, apply),
          )
        }
        onPressTruck={apply}
      />
    );
  };

export const MyTruckSelectScreen = truckSelectFor(mainSearch);
export const MyTruckSelectCompanySearchScreen = truckSelectFor(companyLoadSearch);

/*
 * Finishes a successful save for both truck forms: toast, pop, then the route's submit callback.
 */
import { SUBMIT_TRUCK } from '@/component/trucks/params';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { t, type TextKey } from '@/i18n/t';
import type { Outcome } from '@/store/core/outcome';
import { displayToast } from '@/store/toast/actions';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';

/** Hands the saved truck to whoever opened the form; a refused one stays in it. */
export const useSavingOutcome = (saving: Outcome | undefined, id: string, success: TextKey) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const submit = useRouteParams<NavigationRoutes.AddTruck>()[SUBMIT_TRUCK];
  // A new truck is saved under a request key, which is not its id. With key "k1" and createdId
  // "t9", the list is searched for "t9"; an edit has no need of createdId and falls back to the
  // truck's own id.
  const truckId = saving?.createdId ?? id;
  const truck = useSelector(state => state.userTrucks.trucks.find(known => known.id === truckId));

  useOutcome(saving, id, ({ isSuccess, time }) => {
    if (!isSuccess) return;
    dispatch(displayToast(t(success), time));
    navigatePop(navigation);
    // Runs after the pop, so a callback that pops again closes the screen beneath the form. It is
    // skipped if the list does not hold the truck.
    if (truck) submit?.(truck);
  });
};

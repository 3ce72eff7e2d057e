import { SUBMIT_TRUCK } from '@/component/trucks/params';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { T, t, type TextKey } from '@/i18n/t';
import type { NavigationRoutes } from '@/wiring/routes';
import type { Outcome } from '@/store/core/outcome';
import { showSimplePrompt } from '@/store/dialog/actions';
import { displayToast } from '@/store/toast/actions';
import { SaveTruckError } from '@/util/domain/truck';
import { navigatePop } from '@/wiring/navigateUtil';

const { title, body } = T.common.postTruck.popUps.duplicateName;

/** Hands the saved truck to whoever opened the form; a refused one stays in it. */
export const useSavingOutcome = (saving: Outcome | undefined, id: string, success: TextKey) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const submit = useRouteParams<NavigationRoutes.AddTruck>()[SUBMIT_TRUCK];
  const truckId = saving?.createdId ?? id;
  const truck = useSelector(state => state.userTrucks.trucks.find(known => known.id === truckId));

  useOutcome(saving, id, ({ isSuccess, error, time }) => {
    if (isSuccess) {
      dispatch(displayToast(t(success), time));
      navigatePop(navigation);
      if (truck) submit?.(truck);
    } else if (error?.code === SaveTruckError.DuplicateName) {
      dispatch(showSimplePrompt({ title: t(title), content: t(body) }));
    }
  });
};

import { SUBMIT_TRUCK } from '@/component/truckform/params';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { T, t, type TextKey } from '@/i18n/t';
import type { NavigationRoutes } from '@/navigation/routes';
import { showSimplePrompt } from '@/store/dialog/actions';
import { displayToast } from '@/store/toast/actions';
import { fetchTrucks } from '@/store/userTrucks/actions';
import { SaveTruckError } from '@/util/domain/truck';

const { title, body } = T.common.postTruck.popUps.duplicateName;

type Outcome = {
  /** A new time is a new outcome. */
  time?: number;
  isSuccess: boolean;
  errorCode?: number;
  truckId?: string;
};

/** Hands the saved truck to whoever opened the form; a refused one stays in it. */
export const useSavingOutcome = (
  { time, isSuccess, errorCode, truckId }: Outcome,
  texts: { success: TextKey; error: TextKey },
) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const submit = useRouteParams<NavigationRoutes.AddTruck>()[SUBMIT_TRUCK];
  const truck = useSelector(state => state.userTrucks.trucks.find(({ id }) => id === truckId));

  useDidUpdate(() => {
    if (time === undefined) return;
    if (isSuccess) {
      dispatch(displayToast(t(texts.success), time));
      dispatch(fetchTrucks());
      navigation.pop();
      if (truck) submit?.(truck);
    } else if (errorCode === SaveTruckError.DuplicateName) {
      dispatch(showSimplePrompt({ title: t(title), content: t(body) }));
    } else dispatch(displayToast(t(texts.error), time));
  }, [time]);
};

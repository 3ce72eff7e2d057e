import { T, t } from '@/i18n/t';
import { navigatePop } from '@/wiring/navigateUtil';
import { BrokerActionType } from '@/store/companies/types';
import { displayToast } from '@/store/toast/actions';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { useNavigation } from '@/component/ui/navigation/useNavigation';

const { toast } = T.loadDetails;

const messages = {
  [BrokerActionType.Block]: toast.updateBlocked,
  [BrokerActionType.Unblock]: toast.updateUnblocked,
  [BrokerActionType.Favorite]: toast.updateFavorited,
  [BrokerActionType.Unfavorite]: toast.updateUnfavorited,
  [BrokerActionType.Onboard]: toast.updateOnboarded,
  [BrokerActionType.Unonboarded]: toast.updateUnOnboarded,
};

/** Hears how each change of a mark on a company ended. */
export const useBrokerUpdate = (
  react: (type: BrokerActionType, isSuccess: boolean, time: number) => void,
) => {
  const update = useSelector(({ brokers }) => brokers.brokersUpdate);
  useOutcome(update, update?.id, ({ isSuccess = false, time }) => {
    if (update) react(update.updateType, isSuccess, time);
  });
};

/** Says how it ended, and leaves a load that the user has just shut out. */
export const useAnswerToBrokerUpdates = (shouldGoBack: (type: BrokerActionType) => boolean) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  useBrokerUpdate((type, isSuccess, time) => {
    if (!isFocused) return;
    dispatch(displayToast(t(isSuccess ? messages[type] : T.companiesScreen.toast.updateError), time));
    if (isSuccess && shouldGoBack(type)) navigatePop(navigation);
  });
};

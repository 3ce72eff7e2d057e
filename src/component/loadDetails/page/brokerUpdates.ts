import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import type { BrokerActionType } from '@/store/companies/types';
import { navigatePop } from '@/wiring/navigateUtil';

/** Hears how each change of a mark on a company ended. The store tells the user. */
export const useBrokerUpdate = (react: (type: BrokerActionType, isSuccess: boolean) => void) => {
  const update = useSelector(({ brokers }) => brokers.brokersUpdate);
  useOutcome(update, update?.id, ({ isSuccess = false }) => {
    if (update) react(update.updateType, isSuccess);
  });
};

/** Leaves a load that the user has just shut out. */
export const useAnswerToBrokerUpdates = (shouldGoBack: (type: BrokerActionType) => boolean) => {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  useBrokerUpdate((type, isSuccess) => {
    if (isFocused && isSuccess && shouldGoBack(type)) navigatePop(navigation);
  });
};

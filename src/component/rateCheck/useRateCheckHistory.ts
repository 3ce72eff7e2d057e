import { useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { fetchLoadRateCheckHistory, fetchRateCheckHistory } from '@/store/rateCheck/actions';
import type { RateCheckResult } from '@/util/rateCheck/types';

/** The past year of a load or, without one, of the tool's lane; asked for anew unless it is known. */
export const useRateCheckHistory = (rateCheckID: string, rateCheck: RateCheckResult, loadID?: string) => {
  const history = useSelector(state => state.rateCheck.history[rateCheckID]);
  const request = useSelector(state => state.rateCheck.request);
  useNeeds(() => {
    if (history?.isSuccess || history?.isLoading) return [];
    if (loadID) return [fetchLoadRateCheckHistory(loadID, rateCheck)];
    return [request && fetchRateCheckHistory(request, rateCheck)];
  }, []);
  return history;
};

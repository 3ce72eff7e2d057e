import { useOnOpen } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { fetchLoadRateCheckHistory, fetchRateCheckHistory } from '@/store/rateCheck/actions';
import type { RateCheckResult } from '@/util/rateCheck/types';

/** The past year of a load or, without one, of the tool's lane; asked for anew unless it is known. */
export const useRateCheckHistory = (rateCheckID: string, rateCheck: RateCheckResult, loadID?: string) => {
  const dispatch = useDispatch();
  const history = useSelector(state => state.rateCheck.history[rateCheckID]);
  const request = useSelector(state => state.rateCheck.request);
  useOnOpen(() => {
    if (history?.isSuccess || history?.isLoading) return;
    if (loadID) dispatch(fetchLoadRateCheckHistory(loadID, rateCheck));
    else if (request) dispatch(fetchRateCheckHistory(request, rateCheck));
  });
  return history;
};

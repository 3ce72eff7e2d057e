/*
 * Reads the stored feedback on one rate check and offers the actions that change it. Agreeing and
 * naming an expected rate both send feedback, while disagreeing updates the entry under
 * `rateCheckID` without a rate.
 */
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { currentFlowID } from '@/store/loadDetails/selectors';
import {
  clearRateCheckFeedback,
  sendLoadRateCheckFeedback,
  sendRateCheckFeedback,
  updateRateCheckFeedback,
} from '@/store/rateCheck/actions';
import type { RateCheckResult } from '@/util/rateCheck/types';

/** What the user thinks of a rate: of a load, or of the lane in the tool. */
export const useFeedback = (rateCheckID: string, rateCheck: RateCheckResult, loadID?: string) => {
  const dispatch = useDispatch();
  const entry = useSelector(state => state.rateCheck.feedback[rateCheckID]);
  const flowID = useSelector(currentFlowID);
  // With a load ID the answer goes out for that load, along with the flow ID; without one it goes
  // out under `rateCheckID`.
  const send = (isRateCheckAccurate: boolean, expectedRate?: number) => {
    const feedback = { isRateCheckAccurate, expectedRate, response: rateCheck };
    dispatch(
      loadID
        ? sendLoadRateCheckFeedback(loadID, feedback, rateCheck, flowID)
        : sendRateCheckFeedback(rateCheckID, feedback, rateCheck),
    );
  };
  return {
    entry,
    agree: () => send(true),
    disagree: () =>
      dispatch(updateRateCheckFeedback({ isRateCheckAccurate: false, response: rateCheck }, rateCheckID)),
    expect: (rate: number) => send(false, rate),
    takeBack: () => dispatch(clearRateCheckFeedback(rateCheckID)),
  };
};

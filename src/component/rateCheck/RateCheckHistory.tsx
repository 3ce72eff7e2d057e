import type { RateCheckResult } from '@/util/rateCheck/types';
import { useRateCheckHistory } from './useRateCheckHistory';

type Props = { rateCheck: RateCheckResult; rateCheckID: string; loadID?: string };

export const RateCheckHistory = ({ rateCheck, rateCheckID, loadID }: Props) => {
  useRateCheckHistory(rateCheckID, rateCheck, loadID);
  return null;
};

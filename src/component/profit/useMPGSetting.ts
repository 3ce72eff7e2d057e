import { useEffect } from 'react';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { seedMPG } from '@/store/profit/actions';
import { fetchRoutesSettings } from '@/store/settings/actions';
import type { ProfitDispatch } from './pieces';

/** The calculator starts with the MPG that the user has set. */
export const useMPGSetting = (dispatchProfitCalculator: ProfitDispatch) => {
  const dispatch = useDispatch();
  const mpg = useSelector(state => state.settings.routesSettings?.payload?.mpg);
  const isKnown = useSelector(
    state => state.settings.routesSettings !== undefined || state.settings.isLoading,
  );
  useEffect(() => {
    if (!isKnown) dispatch(fetchRoutesSettings());
    // eslint-disable-next-line react-hooks/exhaustive-deps -- asked for once: a failure is not to be repeated without end
  }, []);
  useEffect(() => {
    if (mpg) dispatchProfitCalculator(seedMPG(mpg));
  }, [dispatchProfitCalculator, mpg]);
};

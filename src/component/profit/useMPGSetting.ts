import { useEffect } from 'react';
import { useOnOpen } from '@/component/ui/hooks/rendering';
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
  useOnOpen(() => {
    if (!isKnown) dispatch(fetchRoutesSettings());
  });
  useEffect(() => {
    if (mpg) dispatchProfitCalculator(seedMPG(mpg));
  }, [dispatchProfitCalculator, mpg]);
};

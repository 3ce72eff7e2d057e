/*
 * Seeds a calculator with the MPG from the routes settings and requests those settings on mount if
 * they are neither present nor loading.
 */
import { useEffect } from 'react';
import { useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { seedMPG } from '@/store/profit/actions';
import { fetchRoutesSettings } from '@/store/settings/actions';
import type { ProfitDispatch } from './pieces';

/** The calculator starts with the MPG that the user has set. */
export const useMPGSetting = (dispatchProfitCalculator: ProfitDispatch) => {
  const mpg = useSelector(state => state.settings.routesSettings?.payload?.mpg);
  // Loading counts as known, so a request under way is not doubled.
  const isKnown = useSelector(
    state => state.settings.routesSettings !== undefined || state.settings.isLoading,
  );
  useNeeds(() => [!isKnown && fetchRoutesSettings()], []);
  useEffect(() => {
    // A missing or zero MPG leaves the calculator's value as it is.
    if (mpg) dispatchProfitCalculator(seedMPG(mpg));
  }, [dispatchProfitCalculator, mpg]);
};

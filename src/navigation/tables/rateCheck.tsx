/*
 * Supplies the rate check screen and its location picker as one table, so whichever navigator
 * spreads it in gets both and can push the picker over the form.
 */
import { T, t } from '@/i18n/t';
import { later } from '@/navigation/later';
import type { RouteTable } from '@/navigation/navigators';
import { themedScreen, themedScreenNoTitle } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';

const rateCheck = later(() => import('@/screen/rateCheck/RateCheckScreen'), 'RateCheckScreen');
const rateCheckLocationPicker = later(
  () => import('@/screen/rateCheck/RateCheckLocationPicker'),
  'RateCheckLocationPicker',
);

/**
 * The picker uses the preset without a title, so no header text is supplied for it here.
 */
export const RateCheckNavigation = (): RouteTable => ({
  [NavigationRoutes.RateCheckMore]: themedScreen(rateCheck, t(T.rateCheck.title)),
  [NavigationRoutes.RateCheckLocationPicker]: themedScreenNoTitle(rateCheckLocationPicker),
});

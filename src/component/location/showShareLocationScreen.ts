import { NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/** Shows what the app does with the location, or how to let it. */
export const showShareLocationScreen = (isAccessible = false) =>
  NavigateUtil.navigator.push(
    isAccessible ? NavigationRoutes.LocationShared : NavigationRoutes.ShareYourLocation,
  );

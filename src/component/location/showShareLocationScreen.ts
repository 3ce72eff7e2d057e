import { NavigateUtil } from '@/navigation/navigateUtil';
import { NavigationRoutes } from '@/navigation/routes';

/** Shows what the app does with the location, or how to let it. */
export const showShareLocationScreen = (isAccessible = false) =>
  NavigateUtil.navigator.push(
    isAccessible ? NavigationRoutes.LocationShared : NavigationRoutes.ShareYourLocation,
  );

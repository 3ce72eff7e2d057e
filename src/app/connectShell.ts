import { T, t } from '@/i18n/t';
import { TrackingClient } from '@/network/clients/trackingClient';
import { standardApiService } from '@/network/http/apiServices';
import { ApiErrorCode } from '@/network/http/errorCodes';
import { connectRequestShell } from '@/network/http/requestShell';
import { connectTracking } from '@/reporting/tracking';
import { logout } from '@/store/appActions/signOut';
import { createPendingActionHandler } from '@/store/pendingAction/handler';
import { displayToast, TOAST_DURATION } from '@/store/toast/actions';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import { NavigationRoutes } from '@/wiring/routes';

/** Gives the lower rooms their way up to the app. Called once, before the first request. */
export const connectShell = () => {
  connectRequestShell({
    signOut: () => logout(),
    showNoConnection: () => {
      const now = Date.now();
      const lastToast = ReduxRegistry.getState()?.toast.key ?? 0;
      // What the user has lost says more.
      if (now - lastToast < TOAST_DURATION) return;
      ReduxRegistry.dispatch(displayToast(t(T.general.apiErrors.noInternetError), now));
    },
    showServerUnavailable: () => NavigateUtil.navigator.push(NavigationRoutes.ServerUnavailableStack),
    // The settings have a screen of their own for an e-mail address that is not verified.
    handlePendingActions: createPendingActionHandler([ApiErrorCode.EMAIL_NOT_VERIFIED]),
  });

  const tracking = new TrackingClient(standardApiService);
  connectTracking(record => tracking.trackData$(record).subscribe());
};

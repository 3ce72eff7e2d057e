import { Credentials } from '@/network/http/authenticationStorage';
import { fileCache } from '@/platform/fileCache';
import { clearPostedNotifications } from '@/platform/postedNotifications';
import { socialSignIn } from '@/platform/socialSignIn/socialSignIn';
import { ErrorReportSeverity, reportError } from '@/reporting/reportError';
import { setAppThemeLoaded } from '@/store/applicationSettings/actions';
import { invalidateLogin } from '@/store/authentication/actions';
import { resetAppState } from '@/store/core/reset';
import { StorePersistor } from '@/store/core/storePersistor';
import { ExternalGrantProvider } from '@/util/domain/application';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import { NavigationRoutes } from '@/wiring/routes';

const reportWarning = (error: unknown) => reportError(error, {}, ErrorReportSeverity.Warning);

const leaveSocialAccounts = (usedProvider?: ExternalGrantProvider) => {
  const { FACEBOOK, GOOGLE } = socialSignIn;
  FACEBOOK.signOut?.().catch(() => undefined);
  if (usedProvider === ExternalGrantProvider.GOOGLE) GOOGLE.signOut?.().catch(reportWarning);
};

/**
 * Signs the user out; without `force` only when somebody is signed in, so that many refused requests sign out once.
 * The state is reset when this returns; what is stored elsewhere follows.
 */
export const logout = (force = false) => {
  const authentication = ReduxRegistry.getState()?.authentication;
  if (!force && !authentication?.isLoggedIn) return;

  StorePersistor.pause();
  ReduxRegistry.dispatch(invalidateLogin());
  ReduxRegistry.dispatch(setAppThemeLoaded(false));
  ReduxRegistry.dispatch(resetAppState());
  leaveSocialAccounts(authentication?.externalGrantProvider);
  NavigateUtil.navigator.push(NavigationRoutes.Welcome);
  clearPostedNotifications().catch(reportWarning);
  fileCache.clearCachedFiles().catch(reportWarning);
};

/** The user's own wish to leave: his stored password goes too. */
export const userLogout = () => {
  Credentials.clear().catch(reportWarning);
  logout(true);
};

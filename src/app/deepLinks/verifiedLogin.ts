/*
 * Handles a link that names the email address the app should be signed in with. The query is
 * parsed, and the address is trimmed and checked; without a valid one nothing happens. At the
 * start of the app the address is only left in the store, while on a resume the state decides:
 * wait, go to the login screen, ask to switch accounts, or fetch data again.
 */
import { T, t } from '@/i18n/t';
import { userLogout } from '@/store/appActions/signOut';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { ActionType, createCancelButton } from '@/store/dialog/buttons';
import { fetchUserSettings } from '@/store/settings/actions';
import { setVerifiedLoginEmail } from '@/store/status/actions';
import { fetchTrucks } from '@/store/trucks/actions';
import { isEmailValid } from '@/util/validation/predicates';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import { NavigationRoutes } from '@/wiring/routes';

export const VERIFIED_LOGIN_EMAIL_ENCODED_PARAM = 'email_address';
export const VERIFIED_LOGIN_FROM_APP_ENCODED_PARAM = 'from_app';

/**
 * Only the exact texts "true" and "false" count: from_app=true gives true, while from_app=1 or no
 * parameter at all gives undefined.
 */
const flags: Partial<Record<string, boolean>> = { true: true, false: false };

export const verifiedLoginEncoder = {
  convertUrlParamsToVerifiedLoginParameters(query: string): { email?: string; fromApp?: boolean } {
    // An address may hold a plus, never a blank.
    const parameters = new URLSearchParams(query.replaceAll('+', '%2B'));
    return {
      email: parameters.get(VERIFIED_LOGIN_EMAIL_ENCODED_PARAM) ?? undefined,
      fromApp: flags[parameters.get(VERIFIED_LOGIN_FROM_APP_ENCODED_PARAM) ?? ''],
    };
  },
};

/**
 * Two missing addresses count as the same, so a caller must first make sure that there is one.
 */
export const isSameEmail = (one = '', other = '') => one.trim().toLowerCase() === other.trim().toLowerCase();

/** Anybody can send a link, so the signed-in user decides whether it may sign him out. */
export const askToSwitchAccount = (email: string, onStay?: () => void) => {
  const close = () => ReduxRegistry.dispatch(dismissDialog());
  const stay = () => {
    // Closing comes first, so that a dialog opened by onStay is not dismissed along with this one.
    close();
    onStay?.();
  };
  const confirm = t(T.login.switchAccount.confirm);
  close();
  ReduxRegistry.dispatch(
    showDialog({
      title: t(T.login.switchAccount.title),
      content: t(T.login.switchAccount.message, { email }),
      dismissable: true,
      onDismiss: stay,
      buttons: [
        createCancelButton(stay),
        {
          testID: 'switch_account_button',
          label: confirm,
          accessibilityLabel: confirm,
          actionType: ActionType.danger,
          action: () => {
            close();
            // The address is put in the store before the sign-out starts.
            ReduxRegistry.dispatch(setVerifiedLoginEmail(email));
            userLogout();
          },
        },
      ],
    }),
  );
};

/**
 * Gives undefined for a missing, blank or malformed address, so callers need a single test.
 */
const emailIn = (query: string) => {
  const email = verifiedLoginEncoder.convertUrlParamsToVerifiedLoginParameters(query).email?.trim();
  return isEmailValid(email) ? email : undefined;
};

/** "/verifiedLogin?email_address=...": the app ends up signed in as this address. */
export const VerifiedLoginRoute = {
  doesMatch: (path: string) => path === '/verifiedLogin',

  /** The start looks at the waiting address once it knows who is signed in. */
  onOpenApp(query: string) {
    const email = emailIn(query);
    if (email) ReduxRegistry.dispatch(setVerifiedLoginEmail(email));
  },

  onResumeApp(query: string) {
    const email = emailIn(query);
    const state = ReduxRegistry.getState();
    if (!email || !state) return;
    const { authentication, user, navigation } = state;
    const userEmail = user.profile?.payload?.email;

    // It is too early to compare: either the login check is not done or the profile has not
    // brought its address. Going on would take the missing address for a different one and ask a
    // signed-in user to switch for nothing.
    if (!authentication.isLoginChecked || (authentication.isLoggedIn && !userEmail)) {
      ReduxRegistry.dispatch(setVerifiedLoginEmail(email));
    } else if (!authentication.isLoggedIn) {
      ReduxRegistry.dispatch(setVerifiedLoginEmail(email));
      // Pushing without this test would lay a second login screen over the first.
      if (navigation.currentScreen !== NavigationRoutes.Login)
        NavigateUtil.navigator.push(NavigationRoutes.Login);
    } else if (!isSameEmail(email, userEmail)) {
      askToSwitchAccount(email);
    } else if (navigation.currentScreen === NavigationRoutes.EmailVerification) {
      // The link belongs to the signed-in user, who is still on the verification screen, so the
      // data is fetched again. On another screen there is nothing to do.
      ReduxRegistry.dispatch(fetchUserSettings(true));
      ReduxRegistry.dispatch(fetchTrucks());
    }
  },
};

/*
 * Builds the dialog action for a message that comes with an Apple sign-in. Its two buttons come
 * from one helper, which closes the dialog before anything else happens.
 */
import { T, t, type TextKey } from '@/i18n/t';
import { callNumber } from '@/store/appActions/callNumber';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { ActionType, type DialogButton } from '@/store/dialog/buttons';
import { GENERAL_CONTACT_PHONE_NUMBER } from '@/util/domain/links';
import { ReduxRegistry } from '@/wiring/reduxRegistry';

const closingButton = (testID: string, key: TextKey, action?: () => void): DialogButton => ({
  testID,
  label: t(key),
  accessibilityLabel: t(key),
  actionType: ActionType.primary,
  // Closing comes first, so that a dialog opened by the action would not be the one dismissed. The
  // continue button has no action and just closes.
  action: () => {
    ReduxRegistry.dispatch(dismissDialog());
    action?.();
  },
});

/** What the service has to say to those who sign in with Apple. */
export const showAppleMessage = (content: string) =>
  showDialog({
    title: t(T.login.applePreSignInTitle),
    content,
    dismissable: true,
    buttons: [
      closingButton(
        'call_button',
        T.general.call,
        callNumber('Dialog_support', { number: GENERAL_CONTACT_PHONE_NUMBER }),
      ),
      closingButton('continue_button', T.general.continue),
    ],
  });

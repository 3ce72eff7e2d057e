/*
 * Builds the dialogs of the sign-in flow for callers to dispatch. The callbacks have to carry the
 * dismissal as well, as no code here asks for it.
 */
import { Text } from '@/component/ui/text/Text';
import { ModalSubtitle } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { FontFamily } from '@/component/ui/theme/tokens';
import { T, t, type TextKey } from '@/i18n/t';
import { showDialog } from '@/store/dialog/actions';
import { ActionType, createCancelButton, createOkButton, type DialogButton } from '@/store/dialog/buttons';

/**
 * One translated label serves as the accessibility label too, so the text seen and the text read
 * out cannot differ.
 */
export const primaryButton = (testID: string, key: TextKey, action: () => void): DialogButton => {
  const label = t(key);
  return { testID, label, accessibilityLabel: label, actionType: ActionType.primary, action };
};

/**
 * `message` is shown as it comes, so it has to be translated already.
 */
export const showSignInFailedDialog = ({ message, onOk }: { message: string; onOk: () => void }) =>
  showDialog({
    title: t(T.login.loginFailedTitle),
    content: message,
    buttons: [createOkButton(onOk)],
    dismissable: true,
  });

const { part1, part2, part3 } = T.login.applePreSignInMessage;

type AppleIDDialogActions = { onContinue: () => void; onCancel: () => void };

/** An account without an e-mail address cannot be linked, so the user hears it before Apple asks. */
export const showSignInWithAppleIDDialog = ({ onContinue, onCancel }: AppleIDDialogActions) =>
  showDialog({
    title: t(T.login.applePreSignInTitle),
    // A render function instead of `content`, because the middle part is bold. The three parts are
    // joined without spaces, so any space between them belongs to the texts.
    renderContent: () => (
      <ModalSubtitle color={ColorGroup.SUBTEXT_GRAY} testID="content">
        {t(part1)}
        <Text style={{ fontFamily: FontFamily.Bold }}>{t(part2)}</Text>
        {t(part3)}
      </ModalSubtitle>
    ),
    buttons: [createCancelButton(onCancel), primaryButton('continue_button', T.general.continue, onContinue)],
    dismissable: true,
  });

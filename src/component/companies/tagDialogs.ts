/*
 * Puts together two dialogs about tagging a company, one to block it and one to mark it as
 * onboarded. Neither function dispatches anything: the result of `showDialog` goes back to the
 * caller, and the answers arrive through the callbacks.
 */
import { T, t } from '@/i18n/t';
import { showDialog } from '@/store/dialog/actions';
import { ActionType } from '@/store/dialog/buttons';

type BlockAnswers = { onCancel: () => void; onBlock: () => void };

/**
 * `onCancel` is tied to the cancel button; nothing is passed for a dialog that is dismissed in
 * another way.
 */
export const showBlockCompanyDialog = ({ onCancel, onBlock }: BlockAnswers) => {
  const texts = T.loadDetails.blockDialog;
  return showDialog({
    title: t(texts.title),
    content: t(texts.content),
    dismissable: true,
    buttons: [
      {
        testID: 'block_dialog_cancel_button',
        label: t(T.general.cancel),
        accessibilityLabel: t(T.general.cancel),
        actionType: ActionType.primary,
        action: onCancel,
      },
      {
        testID: 'block_dialog_block_button',
        label: t(texts.button),
        accessibilityLabel: t(texts.button),
        actionType: ActionType.danger,
        action: onBlock,
      },
    ],
  });
};

/**
 * There is no button for no, so `dismissable` is the user's one way to decline.
 */
export const showTagAsOnboardedDialog = ({ onYes }: { onYes: () => void }) => {
  const texts = T.loadDetails.onBoardedPopUp;
  return showDialog({
    title: t(texts.header),
    content: t(texts.content),
    dismissable: true,
    buttons: [
      {
        testID: 'onboarded_button',
        label: t(texts.button),
        accessibilityLabel: t(texts.button),
        actionType: ActionType.primary,
        action: onYes,
      },
    ],
  });
};

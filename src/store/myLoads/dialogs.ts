/*
 * Builds the dialogs for clearing saved loads, for a failed clearing and for unhiding. Each
 * function returns a `showDialog` action that its caller has to dispatch, and leaves the work
 * behind the buttons to the callbacks it is given. Texts are translated when a dialog is built,
 * not when the module loads.
 */
import { T, t, type TextKey } from '@/i18n/t';
import { showDialog } from '@/store/dialog/actions';
import { ActionType, createCancelButton, type DialogButton } from '@/store/dialog/buttons';

const button = (key: TextKey, testID: string, action: () => void): DialogButton => {
  const label = t(key);
  return { testID, label, accessibilityLabel: label, actionType: ActionType.primary, action };
};

const { deleteDialog, deleteFailedDialog, unhideLoads } = T.common.myLoads;
const { hidePopup, Unhide } = T.common.load;

type ClearRequest = { onCancel: () => void; onClear: () => void };

export const showClearSavedMyLoadsDialog = ({ onCancel, onClear }: ClearRequest) =>
  showDialog({
    title: t(deleteDialog.title),
    content: t(deleteDialog.content),
    buttons: [createCancelButton(onCancel), button(T.common.removeAll, 'remove_all_button', onClear)],
    hasCloseButton: true,
    dismissable: true,
  });

type RetryRequest = { onCancel: () => void; onTryAgain: () => void };

/**
 * Serves a failed unhiding of all loads too, so the caller decides what is tried again.
 */
export const showFailedToClearSavedLoadsDialog = ({ onCancel, onTryAgain }: RetryRequest) =>
  showDialog({
    title: t(deleteFailedDialog.title),
    content: t(deleteFailedDialog.content),
    buttons: [createCancelButton(onCancel), button(T.common.tryAgain, 'try_again_button', onTryAgain)],
    dismissable: true,
  });

/**
 * Takes the texts first and the callback later, because the two dialogs below differ only in their
 * texts.
 */
const showUnhideDialog = (texts: { title: TextKey; content: TextKey }) => (onClick: () => void) =>
  showDialog({
    title: t(texts.title),
    content: t(texts.content),
    buttons: [button(Unhide, 'unhide_button', onClick)],
    hasCloseButton: true,
    dismissable: true,
  });

export const showClearHiddenMyLoadsDialog = showUnhideDialog(unhideLoads);
export const showUnhideLoadDialog = showUnhideDialog(hidePopup);

/*
 * Describes the dialog that asks before recent searches are removed. Nothing is removed here: the
 * caller passes both handlers and gets back the result of showDialog.
 */
import { T, t } from '@/i18n/t';
import { showDialog } from '@/store/dialog/actions';
import { ActionType, type DialogButton } from '@/store/dialog/buttons';

/**
 * The visible label is also what a screen reader announces, so the two cannot drift apart.
 */
const button = (testID: string, label: string, action: () => void): DialogButton => ({
  testID,
  label,
  accessibilityLabel: label,
  actionType: ActionType.primary,
  action,
});

export const showRemoveRecentSearchesDialog = (onCancel: () => void, onRemoveAll: () => void) =>
  showDialog({
    title: t(T.loadSearch.deleteDialog.title),
    content: t(T.loadSearch.deleteDialog.content),
    buttons: [
      button('remove_dialog_cancel_button', t(T.general.cancel), onCancel),
      button('remove_dialog_remove_all_button', t(T.common.removeAll), onRemoveAll),
    ],
    dismissable: true,
    hasCloseButton: true,
  });

import { T, t, type TextKey } from '@/i18n/t';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { ActionType, createCancelButton } from '@/store/dialog/buttons';
import { ReduxRegistry } from '@/wiring/reduxRegistry';

const askToDelete = (title: TextKey, content: TextKey, actionType: ActionType, onDelete: () => void) => {
  const label = t(T.general.delete);
  const close = () => ReduxRegistry.dispatch(dismissDialog());
  return showDialog({
    title: t(title),
    content: t(content),
    dismissable: true,
    hasCloseButton: true,
    buttons: [
      createCancelButton(close),
      {
        testID: 'delete_button',
        label,
        accessibilityLabel: label,
        actionType,
        action: () => {
          close();
          onDelete();
        },
      },
    ],
  });
};

const { deleteTruckPostDialog } = T.verificationPoints.postTruck;
const { clearAll } = T.common.postTruck.popUps;

export const askToDeletePost = (onDelete: () => void) =>
  askToDelete(
    deleteTruckPostDialog.dialogTitle,
    deleteTruckPostDialog.dialogContent,
    ActionType.danger,
    onDelete,
  );

export const askToClearExpired = (onDelete: () => void) =>
  askToDelete(clearAll.title, clearAll.content, ActionType.primary, onDelete);

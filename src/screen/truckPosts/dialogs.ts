/*
 * Builds the confirmations for deleting one post and for clearing the expired ones; texts are
 * translated at each call, and the caller's onDelete is handed on to the dialog.
 */
import { T, t } from '@/i18n/t';
import { askToDelete } from '@/store/dialog/actions';
import { ActionType } from '@/store/dialog/buttons';

const { dialogTitle, dialogContent } = T.verificationPoints.postTruck.deleteTruckPostDialog;
const { clearAll } = T.common.postTruck.popUps;

export const askToDeletePost = (onDelete: () => void) =>
  askToDelete({ title: t(dialogTitle), content: t(dialogContent), onDelete });

export const askToClearExpired = (onDelete: () => void) =>
  askToDelete({
    title: t(clearAll.title),
    content: t(clearAll.content),
    onDelete,
    actionType: ActionType.primary,
  });

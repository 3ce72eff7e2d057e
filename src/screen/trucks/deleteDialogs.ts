import { T, t, type TextKey } from '@/i18n/t';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { ActionType, createCancelButton } from '@/store/dialog/buttons';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import { deleteTruck } from '@/store/trucks/actions';

const deleteDialog = (texts: { title: TextKey; content: TextKey }, id: string, withPosts?: boolean) => {
  const label = t(T.general.delete);
  const close = () => ReduxRegistry.dispatch(dismissDialog());
  return showDialog({
    title: t(texts.title),
    content: t(texts.content),
    dismissable: true,
    hasCloseButton: true,
    buttons: [
      createCancelButton(close),
      {
        testID: 'delete_button',
        label,
        accessibilityLabel: label,
        actionType: ActionType.danger,
        action: () => {
          close();
          ReduxRegistry.dispatch(deleteTruck(id, withPosts));
        },
      },
    ],
  });
};

const { dialogTitle, dialogContent } = T.truckPostingEditScreen.post;
const { title, body } = T.common.postTruck.popUps.truckInUseDelete;

export const askToDeleteTruck = (id: string) =>
  deleteDialog({ title: dialogTitle, content: dialogContent }, id);

export const askToDeleteTruckWithPosts = (id: string) => deleteDialog({ title, content: body }, id, true);

import { T, t } from '@/i18n/t';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { ActionType, createCancelButton } from '@/store/dialog/buttons';
import { deleteFolder, deleteLoadFolder, selectFolder } from '@/store/documents/folders';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';

/** Asks whether to delete the folder. That of a load goes by making the load available again. */
export const useDeleteFolder = (id?: string) => {
  const dispatch = useDispatch();
  const loadID = useSelector(selectFolder(id))?.loadId;
  const { title, content, contentFromMyLoaDetails } = T.common.myDocuments.editFolder.deleteDialog;
  const close = () => dispatch(dismissDialog());
  return () => {
    if (id === undefined) return;
    const label = t(T.general.delete);
    dispatch(
      showDialog({
        title: t(title),
        content: t(content) + (loadID ? t(contentFromMyLoaDetails) : ''),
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
              dispatch(loadID ? deleteLoadFolder(id, loadID) : deleteFolder(id));
            },
          },
        ],
      }),
    );
  };
};

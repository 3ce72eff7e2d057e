import { useDispatch } from '@/component/ui/hooks/store';
import { T, t } from '@/i18n/t';
import { askToDelete } from '@/store/dialog/actions';
import { deleteFolder, deleteLoadFolder } from '@/store/documents/folders';
import { useKnownFolder } from './useKnownFolder';

/** Asks whether to delete the folder. That of a load goes by making the load available again. */
export const useDeleteFolder = (id?: string) => {
  const dispatch = useDispatch();
  const loadID = useKnownFolder(id)?.loadId;
  const { title, content, contentFromMyLoadDetails } = T.common.myDocuments.editFolder.deleteDialog;
  return () => {
    if (id === undefined) return;
    dispatch(
      askToDelete({
        title: t(title),
        content: t(content) + (loadID ? t(contentFromMyLoadDetails) : ''),
        onDelete: () => dispatch(loadID ? deleteLoadFolder(id, loadID) : deleteFolder(id)),
      }),
    );
  };
};

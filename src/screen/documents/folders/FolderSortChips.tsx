/*
 * Shows the sort field and direction of the custom folders as chips and lets both be changed. It
 * keeps no state of its own: the chips mirror the stored fetch request, the direction chip
 * dispatches a new fetch, and the field chip opens the sort screen.
 */
import { SortChips } from '@/component/documents/SortChips';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { fetchCustomFolders } from '@/store/documents/folders';
import { formatFolderSortOption } from '@/util/documents/viewTexts';
import { createDefaultCustomFoldersRequest, oppositeDirection } from '@/util/domain/document';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/** How the user's own folders are sorted, wherever they are listed. */
export const FolderSortChips = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { sortBy, sortDirection } = useSelector(
    ({ documents }) => documents.folders.customFolders.fetchRequest,
  );
  // A direction press keeps sortBy and takes the remaining fields from the default request.
  return (
    <SortChips
      direction={sortDirection}
      onDirectionPress={() =>
        dispatch(
          fetchCustomFolders({
            ...createDefaultCustomFoldersRequest(),
            sortBy,
            sortDirection: oppositeDirection(sortDirection),
          }),
        )
      }
      onSortPress={() => navigatePush(navigation, NavigationRoutes.DocumentsFolderSort)}
      sortedBy={formatFolderSortOption(sortBy)}
    />
  );
};

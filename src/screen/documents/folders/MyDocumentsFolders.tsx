/*
 * Shows the user's documents grouped by folder, date or type, depending on the view type in the
 * store. A press on a group sets the filter for the given context in the store and then opens the
 * files route, so the next screen learns its group from the store and only load details and
 * display flags from the route params. Chips for sorting and view type stand above the list, and a
 * button for adding a document below it.
 */
import { StyleSheet, View } from 'react-native';
import { FolderList, useFolders } from '@/component/documents/FolderList';
import {
  createMyDocumentsScreenNavigationParams,
  LOAD_ID,
  LOAD_INFO,
  SHOW_FOLDER_OPTIONS,
} from '@/component/documents/params';
import { ChipRow } from '@/component/documents/SortChips';
import { FullWidthButton } from '@/component/ui/button/FullWidthButton';
import { ActionChip } from '@/component/ui/chip/chips';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import {
  fetchDocumentsCount,
  fetchDocumentTypes,
  resetCreateDocumentConfig,
} from '@/store/documents/actions';
import {
  resetDocumentFilters,
  updateDateFilter,
  updateFolderFilter,
  updateTypeFilter,
} from '@/store/documents/lists';
import { type DocumentsContext, ViewType } from '@/store/documents/types';
import { displayValueFromViewType } from '@/store/documents/viewTypes';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { FolderSortChips } from './FolderSortChips';
import { DatesList, TypesList } from './GroupLists';

type Props = {
  context: DocumentsContext;
  /** Lists the documents of a group. */
  filesRoute:
    NavigationRoutes.MyDocumentsFilesDefault | NavigationRoutes.MyDocumentsFilesConversationAttachments;
};

/** All documents of the user, in groups. */
export const MyDocumentsFolders = ({ context, filesRoute }: Props) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const viewType = useSelector(({ documents }) => documents.viewType);
  // Loading counts only while no types are held, so a later refetch does not replace the list with
  // the loading page.
  const areTypesLoading = useSelector(
    ({ documents: { documentTypes } }) => documentTypes.isLoading && !documentTypes.types.length,
  );
  const folders = useFolders();
  useNeeds(() => [fetchDocumentTypes(), fetchDocumentsCount()], []);

  // The order matters: the reset clears what an earlier group left behind, and after the new
  // filter it could wipe that one too. Navigation comes last, so the files screen finds the filter
  // in place when it first renders.
  const open = (filter: Parameters<typeof dispatch>[0], params = {}) => {
    dispatch(resetDocumentFilters(context));
    dispatch(filter);
    navigatePush(navigation, filesRoute, createMyDocumentsScreenNavigationParams(params));
  };
  // Dates and types are opened without params, so the files screen shows no folder actions for
  // them.
  const draw = () => {
    if (viewType === ViewType.Dates)
      return <DatesList onPress={range => open(updateDateFilter(context, range))} />;
    if (viewType === ViewType.Types)
      return <TypesList onPress={type => open(updateTypeFilter(context, type))} />;
    // Reached only in the folder view, so failed folders do not block the lists by date or type.
    if (folders.didFail) return <FullScreenMaintenanceMessage onButtonPress={folders.fetchMissing} />;
    // The load fields are taken off the folder before it becomes the filter and travel as route
    // params instead.
    return (
      <FolderList
        onFolderClick={({ loadID, loadInfo, ...folder }) =>
          open(updateFolderFilter(context, folder), {
            [LOAD_INFO]: loadInfo,
            [LOAD_ID]: loadID,
            [SHOW_FOLDER_OPTIONS]: true,
          })
        }
      />
    );
  };

  // Both waits apply whatever the view type is, so the list by date also waits for folders and
  // types.
  if (folders.isLoading || areTypesLoading) return <LoadingPage />;
  return (
    <ScreenView testID="document_folders">
      <ChipRow>
        {viewType === ViewType.Folders && <FolderSortChips />}
        <View style={styles.filling} />
        <ActionChip
          onSelected={() => navigatePush(navigation, NavigationRoutes.DocumentsViewTypeScreen)}
          selected
          testID="view_type"
          title={`${t(T.common.myDocuments.documentActionSheet.view)}: ${displayValueFromViewType(viewType)}`}
        />
      </ChipRow>
      <View style={styles.filling}>{draw()}</View>
      <FullWidthButton
        onPress={() => {
          // Drops the config of an earlier document creation, such as a preset folder, which would
          // otherwise carry over into this capture.
          dispatch(resetCreateDocumentConfig());
          navigatePush(navigation, NavigationRoutes.DocumentCapture);
        }}
        testID="add_document"
        title={t(T.common.myDocuments.addDocument)}
      />
    </ScreenView>
  );
};

const styles = StyleSheet.create({ filling: { flex: 1 } });

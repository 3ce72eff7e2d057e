/*
 * Makes the document list screens, one for each of five contexts, from a single factory. Each
 * screen reads its folder filter from the store under its own context, sets the header, and passes
 * folder, load details and flags to the shared list. It also prepares the creation of a document
 * and leaves once its folder has been deleted.
 */
import { useMemo, useState } from 'react';
import { HIDE_DELETE_BUTTON, LOAD_ID, LOAD_INFO, SHOW_FOLDER_OPTIONS } from '@/component/documents/params';
import { SendDocumentsButton } from '@/component/documents/SendDocumentsButton';
import { useKnownFolder } from '@/component/documents/useKnownFolder';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { CustomScreenHeader } from '@/component/ui/layout/CustomScreenHeader';
import { useNavigation, useNavigationOptions, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { setCreateDocumentConfig } from '@/store/documents/actions';
import { DocumentsContext } from '@/store/documents/types';
import { navigatePop, navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { MyDocuments } from './MyDocuments';

/** The documents of one place in the app, under the filter that its opener has set. */
const documentsScreen = (context: DocumentsContext) => {
  // Created once per call at module level. Calling the factory during a render would give a new
  // component type each time and lose the screen's state.
  const Screen = () => {
    const dispatch = useDispatch();
    const navigation = useNavigation();
    const params = useRouteParams<NavigationRoutes.MyDocumentsFilesDefault>();
    const { [LOAD_ID]: loadID, [LOAD_INFO]: loadInfo } = params;
    const filter = useSelector(({ documents }) => documents.documentLists[context].fetchRequest.folder);
    // Keeps the filter from the first render, so the screen stays with its folder even if the
    // stored filter changes later.
    const [opened] = useState(filter);
    // The known folder's name comes first, so a rename shows up here; the name in the filter is
    // the fallback.
    const name = useKnownFolder(opened?.id)?.name ?? opened?.name;
    // Stays undefined when no folder filter was set, as for lists by date or type.
    const folder = useMemo(() => opened && { ...opened, name: name ?? '' }, [name, opened]);

    useNavigationOptions(
      useMemo(
        () => ({
          ...(name && { headerTitle: () => <CustomScreenHeader subtitle={loadInfo} title={name} /> }),
          headerRight: () => <SendDocumentsButton context={context} loadID={loadID} />,
        }),
        [loadID, loadInfo, name],
      ),
    );

    const deleted = useSelector(({ documents }) => documents.folders.deleted);
    // Pops only when the deletion of this very folder succeeded; after a failure the screen stays.
    useOutcome(deleted, opened?.id, ({ isSuccess }) => {
      if (isSuccess) navigatePop(navigation);
    });

    const createDocument = () => {
      // Set before the capture screen opens. With a folder it is preset and the choice locked;
      // without one the user can choose freely.
      dispatch(
        setCreateDocumentConfig({
          presetFolder: folder,
          shouldDisableFolderSelect: folder !== undefined,
          shouldPushToAttachDocument: false,
        }),
      );
      navigatePush(navigation, NavigationRoutes.DocumentCapture);
    };
    return (
      <MyDocuments
        context={context}
        folder={folder}
        hasFolderOptions={params[SHOW_FOLDER_OPTIONS] === true}
        hideDeleteButton={params[HIDE_DELETE_BUTTON] === true}
        loadID={loadID}
        loadInfo={loadInfo}
        onCreateDocument={createDocument}
      />
    );
  };
  // Without this the screens would all carry the name Screen in React's developer tools.
  Screen.displayName = `MyDocuments(${context})`;
  return Screen;
};

export const MyDocumentsDefaultScreen = documentsScreen(DocumentsContext.DEFAULT);
export const MyDocumentsBackhaulScreen = documentsScreen(DocumentsContext.LOADSEARCH_BACKHAULS);
export const MyDocumentsStandaloneScreen = documentsScreen(DocumentsContext.STANDALONE_LOADDETAILS);
export const MyDocumentsCompanySearchScreen = documentsScreen(DocumentsContext.COMPANY_SEARCH);
export const MyDocumentsConversationAttachmentsScreen = documentsScreen(
  DocumentsContext.CONVERSATION_ATTACHMENTS,
);

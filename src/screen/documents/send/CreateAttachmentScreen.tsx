/*
 * Shows a loading page while it settles which folder a load has, then gives way to document
 * capture with that folder preset. One effect starts the attachment form afresh; a second one
 * looks the folder up and runs again as the store entry changes. A found folder leads on, a failed
 * lookup gives up with a toast, and a finished lookup without a folder creates one, whose outcome
 * again leads on or gives up.
 */
import { useEffect, useRef } from 'react';
import { useLatest } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { getFolderByLoad, setCreateDocumentConfig } from '@/store/documents/actions';
import { createFolder } from '@/store/documents/folders';
import {
  generateLoadFeedbackRequest,
  LOAD_FEEDBACK_CATEGORY,
  sendLoadFeedback,
} from '@/store/loadDetails/feedback';
import { emptyAttachDocumentsForm, updateAttachDocumentsForm } from '@/store/messages/actions';
import { displayToast } from '@/store/toast/actions';
import { type DocumentFolder, FOLDER_TYPE_CUSTOM } from '@/util/domain/document';
import { LoadProgress } from '@/util/domain/load';
import { navigatePop, navigateReplace } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/** Finds or makes the folder of the load, so that the new document for a message is filed there, and goes on. */
export const CreateAttachmentScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { conversationID, loadID } = useRouteParams<NavigationRoutes.ConversationCreateAttachment>();
  // Given to both createFolder and useOutcome, so that the creation started here is the one whose
  // outcome is handled here.
  const key = useRequestKey();
  const known = useSelector(({ documents }) => (loadID ? documents.loadFolders[loadID] : undefined));
  const created = useSelector(({ documents }) => documents.folders.created);
  // An entry left from an earlier visit may lack a folder or carry didFail. With this still false,
  // such an entry leads to a fresh lookup instead of giving up or creating at once.
  const hasAsked = useRef(false);
  // Set as soon as the screen has decided to leave. Later store changes can still run the effect
  // or the outcome handler, and without this they could navigate a second time.
  const isDone = useRef(false);

  const giveUp = useLatest(() => {
    isDone.current = true;
    dispatch(displayToast(t(T.common.myDocuments.createFolder.response.genericError), Date.now()));
    navigatePop(navigation);
  });
  const goOn = useLatest(({ id, name }: DocumentFolder) => {
    isDone.current = true;
    dispatch(
      setCreateDocumentConfig({
        presetFolder: { id, name, type: FOLDER_TYPE_CUSTOM },
        shouldDisableFolderSelect: true,
        shouldPushToAttachDocument: true,
      }),
    );
    // Replacing keeps this loading page out of the back stack, so going back from the capture does
    // not land on it.
    navigateReplace(navigation, NavigationRoutes.DocumentCapture);
  });

  useEffect(() => {
    if (!conversationID || !loadID) navigatePop(navigation);
    else
      dispatch(
        updateAttachDocumentsForm({ ...emptyAttachDocumentsForm, conversationID, isAddNewDocument: true }),
      );
  }, [conversationID, dispatch, loadID, navigation]);

  useEffect(() => {
    // While a lookup runs there is nothing to decide; the effect runs again once the entry
    // changes.
    if (!loadID || isDone.current || known?.isLoading) return;
    if (known?.folder) goOn(known.folder);
    else if (!hasAsked.current) {
      // Marked before the dispatch, so a rerun caused by the lookup itself does not ask again.
      hasAsked.current = true;
      dispatch(getFolderByLoad(loadID));
    } else if (known?.didFail) giveUp();
    // Only a load without a folder gets one: making it books the load.
    else if (known) dispatch(createFolder('', loadID, key));
  }, [dispatch, giveUp, goOn, key, known, loadID]);

  useOutcome(created, key, () => {
    if (isDone.current || !loadID) return;
    const folder = created?.folder;
    if (!folder) return giveUp();
    const booked = generateLoadFeedbackRequest(LOAD_FEEDBACK_CATEGORY.PROGRESS, LoadProgress.Booked);
    dispatch(sendLoadFeedback(loadID, booked));
    // Looks the load up again so that loadFolders can learn of the new folder; going on does not
    // wait for the answer.
    dispatch(getFolderByLoad(loadID));
    goOn(folder);
  });
  return <LoadingPage />;
};

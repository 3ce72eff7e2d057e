/*
 * Lists the documents of one context and lets the user sort them, tick them for sending and open a
 * sheet of actions for one. Two sets must be told apart: the ticks are local state, while the
 * chosen documents lie in the store and outlive a press on the send button. Sending merges the
 * ticked documents into the chosen ones and opens the next step. When a document leaves the chosen
 * ones, its tick is removed here too.
 */
import { useState } from 'react';
import { DocumentActionBottomSheet } from '@/component/documents/DocumentActionBottomSheet';
import { DocumentRow } from '@/component/documents/DocumentRow';
import { DocumentsList } from '@/component/documents/DocumentsList';
import { DownloadingOverlay } from '@/component/documents/DownloadingOverlay';
import { FolderHeader } from '@/component/documents/FolderHeader';
import { createDocumentsSortByScreenNavParams } from '@/component/documents/params';
import {
  openSending,
  selectChosenDocuments,
  updateSelectedDocuments,
  withDocuments,
} from '@/component/documents/sending';
import { ChipRow, SortChips } from '@/component/documents/SortChips';
import { FullWidthButton } from '@/component/ui/button/FullWidthButton';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { SimpleCheckbox } from '@/component/ui/selection/Checkbox';
import { T, t } from '@/i18n/t';
import { fetchDocumentTypes } from '@/store/documents/actions';
import { fetchDocuments, toggleSortOrder } from '@/store/documents/lists';
import { DocumentsContext } from '@/store/documents/types';
import { documentsSortingOptionToString } from '@/util/documents/viewTexts';
import { type Document, type FolderForm, oppositeDirection } from '@/util/domain/document';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { MyDocumentsActionContainer } from './MyDocumentsActionContainer';

const SortHeader = ({ context }: { context: DocumentsContext }) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const request = useSelector(({ documents }) => documents.documentLists[context].fetchRequest);
  const { sortDirection, sorting } = request;
  return (
    <ChipRow>
      <SortChips
        direction={sortDirection}
        onDirectionPress={() => {
          // The captured request still has the old direction after the toggle, so the fetch flips
          // it by itself. Both start from the same value and must end up at the same one.
          dispatch(toggleSortOrder(context));
          dispatch(fetchDocuments(context, { ...request, sortDirection: oppositeDirection(sortDirection) }));
        }}
        onSortPress={() =>
          navigatePush(
            navigation,
            NavigationRoutes.DocumentsSortByScreen,
            createDocumentsSortByScreenNavParams({ documentsContext: context }),
          )
        }
        sortedBy={documentsSortingOptionToString(sorting)}
      />
    </ChipRow>
  );
};

type Props = {
  context: DocumentsContext;
  /** The one folder that is listed, if it is one. */
  folder?: FolderForm;
  loadID?: string;
  loadInfo?: string;
  hasFolderOptions: boolean;
  hideDeleteButton: boolean;
  onCreateDocument: () => void;
};

/** Documents to look at, keep in order and choose for sending. */
export const MyDocuments = ({
  context,
  folder,
  loadID,
  loadInfo,
  hasFolderOptions,
  hideDeleteButton,
  onCreateDocument,
}: Props) => {
  const dispatch = useDispatch();
  const listed = useSelector(({ documents }) => documents.documentLists[context].entries);
  const hasTypes = useSelector(({ documents }) => documents.documentTypes.types.length > 0);
  const chosen = useSelector(selectChosenDocuments(context));
  // Holds ids and not documents, so ticks survive when a fetch replaces the entries with new
  // objects.
  const [checked, setChecked] = useState<ReadonlySet<string>>(new Set());
  // The chosen documents as of the last comparison, needed to tell which ones have gone since.
  const [known, setKnown] = useState(chosen);
  // Adjusts state during render, which React allows under a condition that then turns false. The
  // comparison is by reference, so the selector must return the same array while nothing changes,
  // or this would loop.
  if (chosen !== known) {
    // Sent, or taken out again.
    const dropped = known.filter(({ id }) => !chosen.some(document => document.id === id));
    setKnown(chosen);
    // With a and b known, only b still chosen, and a, b and c ticked, a is dropped and b and c
    // stay ticked. Since c was not among the known ones, it is left alone.
    setChecked(new Set([...checked].filter(id => !dropped.some(document => document.id === id))));
  }
  const [opened, setOpened] = useState<Document>();
  const [isSheetOpen, setSheetOpen] = useState(false);
  // The types are fetched only if the store holds none yet.
  useNeeds(() => [!hasTypes && fetchDocumentTypes()], []);

  // Only ticked documents that are in the list now count for the button and for sending. A list
  // that is still undefined yields none.
  const marked = (listed ?? []).filter(({ id }) => checked.has(id));
  const toggle = (id: string) => {
    // Starting from the marked documents discards ticks of documents that are no longer listed.
    const next = new Set(marked.map(document => document.id));
    // Set.delete returns false if the id was absent, which means it has to be added: from {a, b},
    // b gives {a} and c gives {a, b, c}.
    if (!next.delete(id)) next.add(id);
    setChecked(next);
  };
  const send = () => {
    // The selection must be in the store before the sending step opens.
    dispatch(updateSelectedDocuments(context, withDocuments(chosen, marked)));
    openSending(context, loadID);
  };
  // The way to the load would lead out of the conversation.
  const ownLoad = context === DocumentsContext.CONVERSATION_ATTACHMENTS ? {} : { loadID, loadInfo };
  const closeSheet = () => setSheetOpen(false);
  // Prefers the current entry, so a change to the document shows in the open sheet. If it has left
  // the list, the copy from the press is used and the sheet keeps its contents.
  const openedNow = listed?.find(({ id }) => id === opened?.id) ?? opened;
  // ownLoad governs the action row and the sheet header only; sending and the sheet's own options
  // still get loadID.
  return (
    <ScreenView testID="my_documents">
      {hasFolderOptions && folder && (
        <MyDocumentsActionContainer
          folder={folder}
          hideDeleteButton={hideDeleteButton}
          loadID={ownLoad.loadID}
          onCreateDocument={onCreateDocument}
        />
      )}
      <SortHeader context={context} />
      <DocumentsList
        context={context}
        onCreateDocument={onCreateDocument}
        renderDocument={document => {
          const isChecked = checked.has(document.id);
          // The checkbox and the row share this handler, so both toggle the same tick.
          const press = () => toggle(document.id);
          return (
            <DocumentRow
              document={document}
              isChecked={isChecked}
              leading={<SimpleCheckbox isChecked={isChecked} isSilent onSelect={press} testID="checkbox" />}
              onMorePress={() => {
                setOpened(document);
                setSheetOpen(true);
              }}
              onPress={press}
            />
          );
        }}
      />
      <FullWidthButton
        disabled={marked.length === 0}
        onPress={send}
        testID="attach_to_send"
        title={`${t(T.common.myDocuments.attachToSendDocument)} (${marked.length})`}
      />
      <DocumentActionBottomSheet
        document={openedNow}
        header={folder && <FolderHeader {...ownLoad} name={folder.name} onClose={closeSheet} />}
        isVisible={isSheetOpen}
        loadID={loadID}
        onClose={closeSheet}
        showSendDocumentOptionForContext={context}
      />
      <DownloadingOverlay />
    </ScreenView>
  );
};

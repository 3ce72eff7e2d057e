/*
 * Offers the actions on one document in a bottom sheet, from sending and viewing to deleting. Some
 * options dispatch to the store at once, while others open a screen and pass it what it needs, in
 * two cases a callback that does the dispatch. Sending is worked out in its own hook, as it
 * depends on a context and on the documents chosen there so far. All hooks run before the check
 * for a missing document, so the component can stay mounted without one.
 */
import type { ComponentProps } from 'react';
import { BaseBottomSheet, type BottomSheetOption } from '@/component/ui/dialog/BaseBottomSheet';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { EyeIcon } from '@/component/ui/icon/basic';
import {
  ChangeFolderIcon,
  ChangeTypeIcon,
  DocumentDownloadIcon,
  RenameIcon,
  SendIcon,
} from '@/component/ui/icon/documents';
import { TrashCanIcon } from '@/component/ui/icon/loads';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import { askToDelete } from '@/store/dialog/actions';
import {
  deleteDocument,
  startDocumentExport,
  updateDocFolder,
  updateDocType,
} from '@/store/documents/actions';
import type { DocumentsContext } from '@/store/documents/types';
import { displayNameOfDocumentType, folderOfDocument } from '@/util/documents/records';
import type { Document } from '@/util/domain/document';
import { navigatePop, navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import {
  CHANGE_ON_PRESS,
  createViewDocumentNavigationParams,
  DOC_ID,
  DOC_PREVIOUS_NAME,
  DOCUMENT,
  ON_SELECT_FOLDER,
  ViewDocumentContext,
} from './params';
import { openSending, selectChosenDocuments, updateSelectedDocuments, withDocuments } from './sending';

/**
 * `document` is optional for the time before one has been picked; the sheet then draws nothing.
 */
type Props = Pick<ComponentProps<typeof BaseBottomSheet>, 'isVisible' | 'onClose' | 'header'> & {
  document?: Document;
  /** Where a sent document is gathered; `false` offers no sending. */
  showSendDocumentOptionForContext?: DocumentsContext | false;
  /** The load whose poster may get it. */
  loadID?: string;
  /** The document is in view already. */
  shouldSkipViewOption?: boolean;
  /**
   * Leaves the current screen before sending is opened, for use where the sheet belongs to a
   * screen that shouldn't stay underneath.
   */
  shouldPopScreenOnSendDocument?: boolean;
};

const texts = T.common.myDocuments.documentActionSheet;

/**
 * Returns a list of no or one option, so the caller can spread it without a condition.
 */
const useSendOption = ({
  document,
  showSendDocumentOptionForContext: context,
  loadID,
  shouldPopScreenOnSendDocument,
}: Props): BottomSheetOption[] => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // The selector is called even without a context, since a hook can't be skipped; it then gives
  // `undefined` and the option is left out.
  const chosen = useSelector(state => (context ? selectChosenDocuments(context)(state) : undefined));
  if (!document || !context || !chosen) return [];
  const send = () => {
    // The documents chosen so far are handed on along with this one, and the result is stored
    // before sending opens.
    dispatch(updateSelectedDocuments(context, withDocuments(chosen, [document])));
    // The order matters: popping after `openSending` could take away what that call had just
    // opened, and not the current screen.
    if (shouldPopScreenOnSendDocument) navigatePop(navigation);
    openSending(context, loadID);
  };
  return [{ title: t(texts.send), icon: SendIcon, onPress: send, testID: 'document_send' }];
};

/** All that the user can do with one of his documents. */
export const DocumentActionBottomSheet = (props: Props) => {
  const { document, isVisible, onClose, header, shouldSkipViewOption } = props;
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const types = useSelector(({ documents }) => documents.documentTypes.types);
  const sendOption = useSendOption(props);
  if (!document) return null;

  const { id, displayName } = document;
  // The folder that the document is in now. Both deleting and moving need it besides the id.
  const folder = folderOfDocument(document);
  // Passes the sending context and the load on, so the viewer gets the same information for
  // sending as this sheet has.
  const view = () =>
    navigatePush(
      navigation,
      NavigationRoutes.ViewDocument,
      createViewDocumentNavigationParams({
        headerTitle: displayName,
        documentInformation: {
          context: ViewDocumentContext.DEFAULT,
          document,
          showSendDocumentOptionForContext: props.showSendDocumentOptionForContext,
          loadID: props.loadID,
        },
      }),
    );
  // Deletes nothing by itself: it opens a question, and `deleteDocument` is dispatched from
  // `onDelete`.
  const remove = () => {
    const { title, content } = T.common.myDocuments.deleteDialog;
    const onDelete = () => dispatch(deleteDocument(id, folder));
    dispatch(askToDelete({ title: t(title), content: t(content), onDelete }));
  };

  // The order here is the order of the list handed to the sheet. Sending comes first when it is
  // possible, and deleting is last and in red.
  const options: BottomSheetOption[] = [
    ...sendOption,
    ...(shouldSkipViewOption
      ? []
      : [{ title: t(texts.view), icon: EyeIcon, onPress: view, testID: 'document_view' }]),
    {
      title: t(texts.rename),
      icon: RenameIcon,
      // Sends along values and no callback, unlike the folder and type options below; this sheet
      // takes no part in the renaming itself.
      onPress: () =>
        navigatePush(navigation, NavigationRoutes.RenameDoc, {
          [DOC_PREVIOUS_NAME]: displayName,
          [DOC_ID]: id,
        }),
      testID: 'document_rename',
    },
    {
      title: t(texts.changeFolder),
      icon: ChangeFolderIcon,
      onPress: () =>
        navigatePush(navigation, NavigationRoutes.DocumentsSelectFolder, {
          // The picked folder's id is renamed to `folderId` because `id` is already the
          // document's. The last argument is the folder it comes from.
          [ON_SELECT_FOLDER]: ({ id: folderId, type, name }) =>
            dispatch(updateDocFolder(id, { id: folderId, type, name }, folder)),
        }),
      testID: 'document_change_folder',
    },
    {
      title: t(texts.changeType),
      icon: ChangeTypeIcon,
      onPress: () =>
        navigatePush(navigation, NavigationRoutes.DocumentTypePicker, {
          [DOCUMENT]: document,
          // Works in two steps: called with a document and a type it returns a press handler, and
          // the dispatch happens when that handler runs. Dropping the inner function would change
          // the type as soon as the picker asked for its handlers. The id is taken from the
          // document that the picker passes in.
          [CHANGE_ON_PRESS]:
            (changed, { enumName }) =>
            () =>
              dispatch(updateDocType(changed.id, enumName)),
        }),
      testID: 'document_change_type',
    },
    {
      title: t(texts.download),
      icon: DocumentDownloadIcon,
      onPress: () => dispatch(startDocumentExport(document)),
      testID: 'document_download',
    },
    {
      title: t(texts.delete),
      icon: TrashCanIcon,
      textColor: ColorGroup.ERROR_RED,
      onPress: remove,
      testID: 'document_delete',
    },
  ];
  // When no name is found for the type, the `&&` below passes the empty result on as the title, so
  // no heading is built around a missing word.
  const documentType = displayNameOfDocumentType(document.type, types);
  return (
    <BaseBottomSheet
      contents={options}
      header={header}
      isVisible={isVisible}
      onClose={onClose}
      subtitle={displayName}
      testID="document_sheet"
      title={documentType && t(texts.title, { documentType })}
    />
  );
};

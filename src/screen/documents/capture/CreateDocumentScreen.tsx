/*
 * Takes a file from the route parameters, lets the user name it and choose folder and type, and
 * uploads it. useFiling holds folder and type with their defaults; the upload is tracked in the
 * store under this screen's key, and both the button state and the final navigation follow from
 * that entry. On success the screen clears the create settings and leaves, opening the attachment
 * list if the settings ask for it. Leaving during an upload goes through a dialog that can cancel
 * it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  DOCUMENT_TYPE_DESCRIPTION,
  FILE_NAME,
  FILE_PATH,
  FILE_TYPE,
  GET_TYPE,
  ON_SELECT_FOLDER,
} from '@/component/documents/params';
import { useKnownFolder } from '@/component/documents/useKnownFolder';
import { InputFormContainer } from '@/component/ui/form/sections';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { ValidatedAsciiOnlyTextInput } from '@/component/ui/input/ValidatedTextInput';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { FullScreenErrorMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { useWayBack } from '@/component/ui/navigation/useWayBack';
import { FakePickerTextField } from '@/component/ui/picker/FakePickerField';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { ApiErrorCode } from '@/network/http/errorCodes';
import { dismissDialog } from '@/store/dialog/actions';
import { fetchDocumentTypes, resetCreateDocumentConfig } from '@/store/documents/actions';
import { fetchDefaultFolders } from '@/store/documents/folders';
import { resetDocumentFilters, updateFolderFilter } from '@/store/documents/lists';
import { DocumentsContext } from '@/store/documents/types';
import { cancelUpload, leaveUpload, uploadDocument } from '@/store/documents/upload';
import { trimFileExtension, typeOfPickedFile } from '@/util/documents/records';
import {
  DOCUMENT_TYPE_OTHER,
  type DocumentType,
  FOLDER_TYPE_CUSTOM,
  FOLDER_TYPE_UNSORTED,
  type FolderForm,
} from '@/util/domain/document';
import { extensionsSupportedByUpload, isFileSupportedByUpload } from '@/util/misc/mimeType';
import { validateStringLengthNotZeroAndAsciiOnly } from '@/util/validation/fields';
import { navigatePop, navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { showCancelUploadDialog } from './dialogs';

const NAME_MAX_LENGTH = 40;
const texts = T.common.myDocuments.createDocument;

/**
 * Each run of characters other than a-z and digits becomes one space: 'load_12--B' gives 'load 12
 * B'. Accented letters are replaced too. The cut comes last and may leave a space at the end,
 * which upload trims.
 */
const nameFrom = (fileName = '') =>
  trimFileExtension(fileName)
    .replace(/[^a-z\d]+/gi, ' ')
    .trim()
    .slice(0, NAME_MAX_LENGTH);

const isNameValid = (name: string) => validateStringLengthNotZeroAndAsciiOnly(name).isValid;

/** Where it goes and what it is; both can be changed until it is on its way. */
const useFiling = () => {
  const { createDocument, documentTypes, folders } = useSelector(({ documents }) => documents);
  // Taken once on opening. The reset after a successful upload changes the store, but not the
  // settings that this screen still works by.
  const [config] = useState(createDocument);
  const [chosen, setFolder] = useState<FolderForm | undefined>(config.presetFolder);
  const name = useKnownFolder(chosen?.id)?.name;
  // The chosen folder is a copy from the time of selection; the name known by now is laid over it,
  // so a rename since then shows.
  const folder = chosen && name ? { ...chosen, name } : chosen;
  // With the chosen folder deleted, the fallback in the return value takes over.
  useOutcome(folders.deleted, chosen?.id, ({ isSuccess }) => {
    if (isSuccess) setFolder(undefined);
  });
  const [type, setType] = useState<DocumentType>();
  const { defaultFolders } = folders.defaultFolders;
  const { types } = documentTypes;
  // Default folders serve only as a fallback, so a preset folder spares that request. Lists that
  // are already filled are not requested again.
  useNeeds(
    () => [
      !folder && defaultFolders.length === 0 && fetchDefaultFolders(),
      types.length === 0 && fetchDocumentTypes(),
    ],
    [],
  );
  // Defaults are derived here and not stored in state, so they appear as soon as the lists arrive
  // and never overwrite a choice. Until then folder or type may be undefined, which keeps the
  // upload button disabled.
  return {
    config,
    folder: folder ?? defaultFolders.find(known => known.type === FOLDER_TYPE_UNSORTED),
    type: type ?? types.find(({ enumName }) => enumName === DOCUMENT_TYPE_OTHER),
    setFolder,
    setType,
  };
};

/** Names and files a new document, and sends it to the service. */
export const CreateDocumentScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const params = useRouteParams<NavigationRoutes.CreateDocument>();
  const { [FILE_PATH]: uri = '', [FILE_NAME]: fileName, [FILE_TYPE]: mime = '' } = params;
  const [name, setName] = useState(() => nameFrom(fileName));
  const { config, folder, type, setFolder, setType } = useFiling();
  // Ties this screen to its own entry in uploads, so that the outcome of another upload is not
  // taken for this one.
  const key = useRequestKey();
  const uploaded = useSelector(state => state.uploadFile.uploads[key]);
  const isUploading = uploaded?.isRunning === true;
  // The same file would be refused again, so the button stays disabled after this error. Other
  // errors leave it usable for another attempt.
  const wasRefused = uploaded?.error?.code === ApiErrorCode.INVALID_UPLOAD_FILE_TYPE;
  useEffect(
    () => () => {
      dispatch(leaveUpload(key));
    },
    [dispatch, key],
  );

  useOutcome(uploaded, key, ({ isSuccess, error }) => {
    // Refusal by type gets a screen of its own, pushed on top of this one. Any other failure ends
    // at the next test and leaves the form as it was.
    if (error?.code === ApiErrorCode.INVALID_UPLOAD_FILE_TYPE) {
      navigatePush(navigation, NavigationRoutes.DocumentUploadFailed);
      return;
    }
    if (!isSuccess) return;
    dispatch(resetCreateDocumentConfig());
    // The pages that it was made of lie below.
    navigatePop(navigation, 2);
    if (!config.shouldPushToAttachDocument) return;
    // The reset goes first, since after the folder filter it would undo it. The list then opens at
    // the folder that the document was just filed in.
    dispatch(resetDocumentFilters(DocumentsContext.CONVERSATION_ATTACHMENTS));
    dispatch(updateFolderFilter(DocumentsContext.CONVERSATION_ATTACHMENTS, folder));
    navigatePush(navigation, NavigationRoutes.MyDocumentsFilesConversationAttachments);
  });

  const goBack = () => {
    const leave = () => navigatePop(navigation);
    if (!isUploading) leave();
    else
      dispatch(
        showCancelUploadDialog({
          onStay: () => dispatch(dismissDialog()),
          onLeave: () => {
            // Cancelling comes before leaving, because the unmount that follows dispatches
            // leaveUpload for the same key.
            dispatch(cancelUpload(key));
            dispatch(dismissDialog());
            leave();
          },
        }),
      );
  };
  useWayBack(goBack);

  // Stands below all hooks, because React needs the same hooks in the same order on each render.
  if (!isFileSupportedByUpload(mime)) {
    const fileTypes = extensionsSupportedByUpload.join(', ');
    return (
      <ScreenView testID="create_document">
        <FullScreenErrorMessage
          subtitle={t(texts.fileTypeError.subTitle, { fileTypes })}
          title={t(texts.fileTypeError.title)}
        />
      </ScreenView>
    );
  }

  const upload = () => {
    // Repeats conditions of the button: it keeps a second upload from starting and narrows folder
    // and type for TypeScript. A folder without a type of its own is sent as a custom one below.
    if (!folder || !type || isUploading) return;
    const { extension } = typeOfPickedFile(fileName, mime);
    dispatch(
      uploadDocument(
        {
          file: { uri, type: mime },
          folderType: folder.type || FOLDER_TYPE_CUSTOM,
          folderId: folder.id,
          type: type.enumName,
          displayName: name.trim(),
          extension,
        },
        key,
      ),
    );
  };
  const { form } = texts;
  // Spread before the other props of each picker, so the folder field can override hasRightArrow
  // when its choice is locked.
  const picked = { hasRightArrow: true, isOptional: true, style: styles.picker } as const;
  return (
    <ScrollableModalScreenView
      buttonProps={{
        title: t(texts.buttonTitle),
        disabled: !isNameValid(name) || !folder || !type || isUploading || wasRefused,
        isLoading: isUploading,
        onPress: upload,
        testID: 'create_document_button',
      }}
      testID="create_document"
    >
      <InputFormContainer backgroundColor={ColorGroup.TRANSPARENT}>
        <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>{t(texts.title)}</TextContentDetail>
        <ValidatedAsciiOnlyTextInput
          accessibilityLabel={t(form.nameSelected)}
          changeParameterState={state => setName(state.value)}
          disabled={isUploading}
          label={t(name ? form.nameSelected : form.name)}
          maxLength={NAME_MAX_LENGTH}
          returnKeyType="done"
          testID="document_name_input"
          validate={validateStringLengthNotZeroAndAsciiOnly}
          value={name}
        />
        <FakePickerTextField
          {...picked}
          disabled={isUploading || config.shouldDisableFolderSelect}
          hasRightArrow={!config.shouldDisableFolderSelect}
          label={t(folder ? form.folderSelected : form.folder)}
          onPress={() =>
            navigatePush(navigation, NavigationRoutes.DocumentsSelectFolder, {
              [ON_SELECT_FOLDER]: setFolder,
            })
          }
          testID="document_folder"
          value={folder?.name}
        />
        <FakePickerTextField
          {...picked}
          disabled={isUploading}
          label={t(type ? form.typeSelected : form.type)}
          onPress={() =>
            navigatePush(navigation, NavigationRoutes.DocumentTypePicker, {
              [GET_TYPE]: setType,
              [DOCUMENT_TYPE_DESCRIPTION]: type,
            })
          }
          testID="document_type"
          value={type?.description}
        />
      </InputFormContainer>
    </ScrollableModalScreenView>
  );
};

const styles = StyleSheet.create({ picker: { marginVertical: Spacing.InterElementVertical } });

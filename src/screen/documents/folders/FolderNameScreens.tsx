/*
 * Asks for a folder name, either to create a folder or to rename one. Both screens draw
 * FolderNameForm, which keeps the typed text and decides whether it may be saved. They dispatch
 * the request and read its progress from documents.folders in the store. The result comes back
 * through useOutcome, matched by a request key for a new folder and by the folder's id for an
 * existing one. A name already in use keeps the screen open for another try.
 */
import { useMemo, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { DELETE_FOLDER, ON_SELECT_FOLDER, SELECTED_FOLDER_TO_EDIT } from '@/component/documents/params';
import { RippleIconButton } from '@/component/ui/button/IconButton';
import { InputFormContainer } from '@/component/ui/form/sections';
import { useLatest } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { TrashCanIcon } from '@/component/ui/icon/loads';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ValidatedAsciiOnlyTextInput } from '@/component/ui/input/ValidatedTextInput';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { NavigationHeaderRightContainer } from '@/component/ui/navigation/HeaderButtons';
import { useNavigation, useNavigationOptions, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { ApiErrorCode } from '@/network/http/errorCodes';
import { showSimplePrompt } from '@/store/dialog/actions';
import { changeFolderName, createFolder } from '@/store/documents/folders';
import { displayToast } from '@/store/toast/actions';
import { FOLDER_TYPE_CUSTOM } from '@/util/domain/document';
import { validateStringLengthNotZeroAndAsciiOnly } from '@/util/validation/fields';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';

const FOLDER_NAME_MAX_LENGTH = 32;

const showFolderAlreadyExistsDialog = () => {
  const { title, message } = T.common.myDocuments.createFolder.response.alreadyExists;
  return showSimplePrompt({ title: t(title), content: t(message) });
};

type FormProps = { initialName?: string; isSaving: boolean; onSave: (name: string) => void; testID: string };

const FolderNameForm = ({ initialName = '', isSaving, onSave, testID }: FormProps) => {
  // initialName seeds the state on the first render; a later change of the prop does not overwrite
  // what has been typed.
  const [name, setName] = useState(initialName);
  const [isValid, setValid] = useState(false);
  const label = t(T.common.myDocuments.createDocument.form.folderName);
  return (
    <ScrollableModalScreenView
      buttonProps={{
        title: t(T.general.save),
        disabled: !isValid || isSaving,
        isLoading: isSaving,
        // The trimmed name is passed on directly, because setName takes effect in the next render
        // and name still holds the untrimmed text here.
        onPress: () => {
          setName(name.trim());
          onSave(name.trim());
        },
        testID: 'save_folder',
      }}
      testID={testID}
    >
      <InputFormContainer backgroundColor={ColorGroup.TRANSPARENT} style={styles.form}>
        <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>
          {t(T.common.myDocuments.createFolder.description)}
        </TextContentDetail>
        <ValidatedAsciiOnlyTextInput
          accessibilityLabel={label}
          autoFocus
          changeParameterState={state => {
            // Spaces are kept while typing, or a space before the next word would vanish at once;
            // trimming waits for blur or save.
            setName(state.value);
            // The trimmed name must differ from the initial one: if that was Taxes, adding a space
            // at the end leaves save disabled. For a new folder the initial name is empty, so
            // spaces alone do not count as a name.
            setValid(state.isValid && state.value.trim() !== initialName);
          }}
          disabled={isSaving}
          label={label}
          maxLength={FOLDER_NAME_MAX_LENGTH}
          onBlur={() => setName(name.trim())}
          returnKeyType="done"
          testID="folder_name_input"
          validate={validateStringLengthNotZeroAndAsciiOnly}
          value={name}
        />
      </InputFormContainer>
    </ScrollableModalScreenView>
  );
};

export const CreateFolderScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const params = useRouteParams<NavigationRoutes.DocumentsCreateFolder>();
  // A new folder has no id yet, so this key tells the outcome of this screen's request from that
  // of another.
  const key = useRequestKey();
  const created = useSelector(({ documents }) => documents.folders.created);
  useOutcome(created, key, ({ isSuccess, error, time }) => {
    const { success, genericError } = T.common.myDocuments.createFolder.response;
    const id = created?.folder?.id;
    // This error has to be tested before the general failure, which would catch it too. A success
    // without an id is treated as a failure, since the callback below needs an id to select the
    // folder.
    if (error?.code === ApiErrorCode.FOLDER_ALREADY_EXISTS) dispatch(showFolderAlreadyExistsDialog());
    else if (!isSuccess || id === undefined) dispatch(displayToast(t(genericError), time));
    else {
      dispatch(displayToast(t(success), time));
      // The pop comes before the callback, so any navigation done there starts from the screen
      // beneath.
      navigatePop(navigation);
      params[ON_SELECT_FOLDER]?.({ id, type: FOLDER_TYPE_CUSTOM, name: created?.folder?.name ?? '' });
    }
  });
  return (
    <FolderNameForm
      isSaving={created?.id === key && created.isRunning}
      onSave={name => dispatch(createFolder(name, undefined, key))}
      testID="create_folder_screen"
    />
  );
};

export const EditFolderScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const params = useRouteParams<NavigationRoutes.EditDocumentFolder>();
  // Without a folder in the params id is undefined, and a save then dispatches nothing.
  const { id, name } = params[SELECTED_FOLDER_TO_EDIT] ?? {};
  const { renamed, deleted } = useSelector(({ documents }) => documents.folders);
  useOutcome(renamed, id, ({ isSuccess, error, time }) => {
    const { success, error: failure } = T.common.myDocuments.editFolder.toast;
    // Returns before the toast, so the user sees the dialog alone and can correct the name.
    if (error?.code === ApiErrorCode.FOLDER_ALREADY_EXISTS) {
      dispatch(showFolderAlreadyExistsDialog());
      return;
    }
    dispatch(displayToast(t(isSuccess ? success : failure), time));
    if (isSuccess) navigatePop(navigation);
  });
  // The header button starts the deletion, but the screen closes here, once it has succeeded.
  // After a failure it stays open.
  useOutcome(deleted, id, ({ isSuccess }) => {
    if (isSuccess) navigatePop(navigation);
  });

  // The deletion itself is passed in by whoever opened the screen; nothing is popped here because
  // the result is still to come.
  const deleteFolder = useLatest(() => {
    Keyboard.dismiss();
    params[DELETE_FOLDER]?.();
  });
  useNavigationOptions(
    useMemo(
      () => ({
        headerRight: () => (
          <NavigationHeaderRightContainer>
            <RippleIconButton
              accessibilityLabel={t(T.common.myDocuments.deleteFolder)}
              icon={<SvgWrapper stroke={ColorGroup.ERROR_RED} Svg={TrashCanIcon} />}
              onPress={deleteFolder}
              rippleColor={ColorGroup.RIPPLE_GREEN}
              testID="delete_edited_folder"
            />
          </NavigationHeaderRightContainer>
        ),
      }),
      [deleteFolder],
    ),
  );
  // With neither a rename nor a folder both ids are undefined and match, but the check of
  // isRunning still yields false.
  return (
    <FolderNameForm
      initialName={name}
      isSaving={renamed?.id === id && Boolean(renamed?.isRunning)}
      onSave={newName => id !== undefined && dispatch(changeFolderName(id, newName))}
      testID="edit_folder_screen"
    />
  );
};

const styles = StyleSheet.create({ form: { gap: Spacing.InterElementVertical } });

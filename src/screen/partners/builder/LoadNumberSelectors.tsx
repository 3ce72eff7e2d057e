/*
 * Lets the user name a new folder or pick an existing one, and writes the result into the folder
 * step of an open request. The request is found in the offer's slice by the requestKey from the
 * route. A new folder takes the longer path: createFolder is dispatched under this screen's own
 * key, its outcome comes back through the documents state, and then the folder goes the same way
 * as a tapped one, through select, which updates the request and leaves the screen. While a
 * creation started here is running, both the form and the list rows are disabled.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fuelAdvance, getPaidFaster, type Offer } from '@/component/partners/offers';
import { OutlinedButton } from '@/component/ui/button/Button';
import { InputForm } from '@/component/ui/form/InputForm';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { PaginatedListView } from '@/component/ui/list/PaginatedListView';
import { ScreenStatus } from '@/component/ui/list/status';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { ApiErrorCode } from '@/network/http/errorCodes';
import { showSimplePrompt } from '@/store/dialog/actions';
import { createFolder, fetchCustomFolders, fetchMoreCustomFolders } from '@/store/documents/folders';
import { displayToast } from '@/store/toast/actions';
import { generateFolderMetadataString } from '@/util/documents/records';
import { createDefaultCustomFoldersRequest, type DocumentFolder } from '@/util/domain/document';
import { FOLDER_NAME_MAX_LENGTH } from '@/util/domain/links';
import { validateStringLengthNotZeroAndAsciiOnly } from '@/util/validation/fields';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';
import { FolderListItem, TwoOptionPageSeparator } from './FolderListItem';

const texts = T.quotes.requestBuilderCommon.loadNumberSelector;

type CreateProps = { offer: Offer; isCreating: boolean; onCreate: (loadNumber: string) => void };

/**
 * Keeps the typed text and its validity to itself and hands out a trimmed load number on press;
 * the caller puts the word "Load" before it. Validity starts as false, so the button stays
 * disabled until a change is reported as valid.
 */
const CreateFolder = ({ offer, isCreating, onCreate }: CreateProps) => {
  const [loadNumber, setLoadNumber] = useState('');
  const [isValid, setValid] = useState(false);
  return (
    <View style={styles.create}>
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>{t(texts.subtitle1)}</TextContentDetail>
      <View style={styles.row}>
        <InputForm
          disableInputs={isCreating}
          fields={[
            {
              key: 'loadNumber',
              name: t(texts.inputPlaceholder),
              value: loadNumber,
              required: true,
              // The word "Load" and a blank stand before it.
              maxLength: FOLDER_NAME_MAX_LENGTH - t(T.common.load.Load).length - 1,
              returnKeyType: 'done',
              validate: validateStringLengthNotZeroAndAsciiOnly,
              // Shows the trimmed text once the field loses focus: " 123 " becomes "123". The
              // press handler trims again, so what it hands out does not depend on a blur having
              // come first.
              onBlur: () => setLoadNumber(loadNumber.trim()),
            },
          ]}
          onFieldChange={(allValid, _key, value) => {
            // Invalid text is stored too, because the field shows this state; validity only
            // decides whether the button can be pressed.
            setLoadNumber(value);
            setValid(allValid);
          }}
          style={styles.form}
        />
        <OutlinedButton
          accessibilityLabel={t(T.common.create)}
          compact
          containerStyle={styles.button}
          disabled={!isValid || isCreating}
          eventData={{ feature: offer.code, location: 'Load', action: 'Create' }}
          isLoading={isCreating}
          onPress={() => onCreate(loadNumber.trim())}
          testID="create_load_folder"
          title={t(T.common.create)}
        />
      </View>
    </View>
  );
};

/** A request is about one load, and its papers lie in one folder: a new one or one of the user's. */
const loadNumberSelector = (offer: Offer) => {
  // Read while the module loads, not on render, so the offer must be fully built by then.
  const { slice, update } = offer.requests;
  const LoadNumberSelector = () => {
    const dispatch = useDispatch();
    const navigation = useNavigation();
    const { requestKey = '' } = useRouteParams<NavigationRoutes.FuelAdvanceLoadNumberSelector>();
    // Marks the creation started from this screen. It is separate from requestKey, which marks the
    // builder's request that receives the folder.
    const key = useRequestKey();
    // Undefined when no request is open under the key or no folder has been chosen yet; then no
    // row is shown as selected.
    const selected = useSelector(state => state[slice].open[requestKey]?.steps.folder);
    const { customFolders, created } = useSelector(({ documents }) => documents.folders);
    // The documents state has one place for the latest creation, so its id is compared first: a
    // creation begun under another key does not lock this screen.
    const isCreating = created?.id === key && created.isRunning;

    // Shared end of both paths. Tapping the folder that is already selected leaves the request
    // untouched but still closes the screen.
    const select = (folder: DocumentFolder) => {
      if (folder.id !== selected?.id) dispatch(update(requestKey, { folder }));
      navigatePop(navigation);
    };
    // Sorts the outcome of this screen's creation into three cases. A returned folder is selected
    // at once, which also closes the screen. A name that is already taken gets a dialog, and any
    // other failure a toast; in both of these the screen stays open with the typed number, so the
    // user can change it and try again.
    useOutcome(created, key, ({ error, time }) => {
      const { title, message } = texts.loadAlreadyExists;
      if (created?.folder) select(created.folder);
      else if (error?.code === ApiErrorCode.FOLDER_ALREADY_EXISTS)
        dispatch(showSimplePrompt({ title: t(title), content: t(message) }));
      else dispatch(displayToast(t(T.common.myDocuments.createFolder.response.genericError), time));
    });

    return (
      <ScreenView testID="load_folder_selector">
        <CreateFolder
          isCreating={isCreating}
          offer={offer}
          onCreate={loadNumber =>
            dispatch(createFolder(`${t(T.common.load.Load)} ${loadNumber}`, undefined, key))
          }
        />
        <PaginatedListView
          defaultFetchRequest={createDefaultCustomFoldersRequest()}
          emptyMessageProps={{ title: '' }}
          fetchEntries={request => dispatch(fetchCustomFolders(request))}
          fetchMoreEntries={() => dispatch(fetchMoreCustomFolders())}
          flatListProps={{ keyboardShouldPersistTaps: 'handled', keyboardDismissMode: 'on-drag' }}
          keyExtractor={({ id }) => id ?? ''}
          paginatedListState={customFolders}
          renderEntry={({ item }) => (
            <FolderListItem
              eventData={{ feature: offer.code, location: 'Load', action: 'Existing' }}
              isDisabled={isCreating}
              isSelected={item.id === selected?.id}
              onPress={() => select(item)}
              shouldDisplayLogo={item.loadId !== undefined}
              subtitle={generateFolderMetadataString(item)}
              testID={`folder_${item.id}`}
              title={item.name}
            />
          )}
          renderHeader={status =>
            status === ScreenStatus.EMPTY ? null : (
              <>
                <TwoOptionPageSeparator />
                <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={styles.existing}>
                  {t(texts.subtitle2)}
                </TextContentDetail>
              </>
            )
          }
          shouldAlwaysRenderHeader
          shouldNotAllowRefresh
        />
      </ScreenView>
    );
  };
  // Both components come from the same inner function and would share one name in React's tools;
  // the offer's code tells them apart.
  LoadNumberSelector.displayName = `LoadNumberSelector(${offer.code})`;
  return LoadNumberSelector;
};

/**
 * The factory runs here, at module level, so each screen keeps one component identity. Calling it
 * during a render would give React a new component type each time, and the screen would be
 * remounted and lose the typed text.
 */
export const FuelAdvanceLoadNumberSelectorScreen = loadNumberSelector(fuelAdvance);
export const GetPaidFasterLoadNumberSelectorScreen = loadNumberSelector(getPaidFaster);

const styles = StyleSheet.create({
  create: { paddingTop: Spacing.InterSection, paddingHorizontal: Spacing.ScreenSide },
  row: { flexDirection: 'row', gap: Spacing.InterElementHorizontal },
  form: { flex: 1 },
  button: { width: ElementSize.TextInputEnterButtonWidth, marginTop: 16 },
  existing: { paddingHorizontal: Spacing.ScreenSide, paddingBottom: Spacing.InterElementVertical },
});

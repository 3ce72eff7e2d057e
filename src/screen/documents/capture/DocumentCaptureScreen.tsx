/*
 * Collects pages from the scanner or the photo library, lets some be deleted, and joins the rest
 * into one file for the CreateDocument screen. Both sources end in add, which appends to pages,
 * and save reads that list. A picked file skips the list and goes to CreateDocument directly.
 * Whether selected is set decides if the header, the grid and the bottom button serve deleting or
 * saving. The header button and the hardware back key share goBack, so gathered pages are not
 * dropped without a question.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import { createDocumentScreenParams } from '@/component/documents/params';
import { HeaderButton } from '@/component/ui/button/Button';
import { FullWidthButton } from '@/component/ui/button/FullWidthButton';
import { RippleIconButton } from '@/component/ui/button/IconButton';
import { useIsGone, useLatest } from '@/component/ui/hooks/rendering';
import { useDispatch } from '@/component/ui/hooks/store';
import { AddCircleIcon } from '@/component/ui/icon/documents';
import { EmptyFolderIcon } from '@/component/ui/icon/illustration/emptyStates';
import { TrashCanIcon } from '@/component/ui/icon/loads';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { FullScreenLoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { FullScreenMessage } from '@/component/ui/message/FullScreenMessage';
import { useHardwareBackPress } from '@/component/ui/navigation/AndroidBackButtonBlocker';
import {
  HeaderLeftBackButton,
  NavigationHeaderRightContainer,
} from '@/component/ui/navigation/HeaderButtons';
import { useNavigation, useNavigationOptions } from '@/component/ui/navigation/useNavigation';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t, type TextKey } from '@/i18n/t';
import { TEN_MB } from '@/platform/config';
import { documentScanner } from '@/platform/documentScanner';
import { joinPages } from '@/platform/joinPages';
import { photos } from '@/platform/photos';
import { dismissDialog } from '@/store/dialog/actions';
import { displayToast } from '@/store/toast/actions';
import { navigatePop, navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { showDeleteDocumentsDialog, showSaveDocumentDialog } from './dialogs';
import { DocumentCaptureBottomSheet } from './DocumentCaptureBottomSheet';
import { type CapturedPage, PageGrid } from './PageGrid';
import { useCameraRequest } from './useCameraRequest';
import { usePickFile } from './usePickFile';

const { documentCapture, error, toast } = T.common.myDocuments;

/** Gathers the pages of a new document, or takes a file as it is. */
export const DocumentCaptureScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isGone = useIsGone();
  const [pages, setPages] = useState<readonly CapturedPage[]>([]);
  /** Absent while nothing is being selected. */
  const [selected, setSelected] = useState<ReadonlySet<string>>();
  const [isSaving, setSaving] = useState(false);
  const [isSheetOpen, setSheetOpen] = useState(true);
  /** Until then, leaving the sheet leaves the screen. */
  const hasChosenSource = useRef(false);
  const tell = (key: TextKey) => dispatch(displayToast(t(key), Date.now()));
  const close = () => navigatePop(navigation);
  const closeWithoutPages = useLatest(() => {
    if (pages.length === 0) close();
  });

  const add = (uris: readonly string[]) => {
    // No uris counts as a cancelled source: an empty screen closes, while pages gathered earlier
    // keep it open.
    if (uris.length === 0) return closeWithoutPages();
    // The index sets apart pages of one batch, which can share a millisecond: three scans get keys
    // ending in _0, _1 and _2. The uri is not used as the key, so the same picture can be added
    // twice.
    setPages(known => [...known, ...uris.map((uri, index) => ({ uri, key: `${Date.now()}_${index}` }))]);
  };
  // Joins the pages in list order. A file above TEN_MB is turned down with a toast, while one of
  // exactly that size goes on. After a toast the pages are still there, so some can be removed.
  const save = async () => {
    setSaving(true);
    try {
      const { uri, type, size } = await joinPages(pages.map(page => page.uri));
      // The screen may have been left during the joining, and CreateDocument must not open on top
      // of wherever the user is now.
      if (isGone()) return;
      if (size > TEN_MB) tell(toast.fileTooBigError);
      else
        navigatePush(
          navigation,
          NavigationRoutes.CreateDocument,
          createDocumentScreenParams({ path: uri, fileType: type }),
        );
    } catch {
      if (!isGone()) tell(documentCapture.errorOnSave);
    }
    // Needed after a success too, because this screen stays beneath CreateDocument and has to work
    // on return.
    setSaving(false);
  };
  // The order matters: a running save keeps the user here, an empty screen closes at once, and
  // pages bring up the question. No drops them and closes. Yes saves, and if that fails the screen
  // is still there with its pages.
  const goBack = useLatest(() => {
    if (isSaving) tell(documentCapture.saveInProgress);
    else if (pages.length === 0) close();
    else
      dispatch(
        showSaveDocumentDialog({
          onNo: () => {
            dispatch(dismissDialog());
            close();
          },
          onYes: () => {
            dispatch(dismissDialog());
            void save();
          },
        }),
      );
  });
  useHardwareBackPress(
    useCallback(() => {
      goBack();
      // True marks the press as handled; otherwise the default back action would run as well and
      // bypass the question.
      return true;
    }, [goBack]),
  );

  const requestCamera = useCameraRequest();
  // The mark is set before the source starts, so that a sheet closing after the press is not taken
  // for giving up. A ref shows onClose the new value without waiting for a render. It is not
  // reset, so later closings of the sheet leave the user here.
  const choose = (source: () => Promise<unknown>) => () => {
    hasChosenSource.current = true;
    void source();
  };
  // A failed scan shows a toast and leaves the screen open, while a refused camera goes the way of
  // the back button.
  const scan = choose(() =>
    requestCamera(
      () =>
        // A phone without a scanner may still choose a photo.
        documentScanner.scanPages().then(add, () => tell(error.couldNotRetrievePhoto)),
      goBack,
    ),
  );
  const choosePhoto = choose(() =>
    photos.choose().then(
      photo => add(photo ? [photo.uri] : []),
      () => tell(error.couldNotRetrievePhoto),
    ),
  );
  const pickFile = choose(usePickFile(closeWithoutPages));

  // Keeps the order of the remaining pages: of three with the second ticked, the third becomes
  // number 2. The list is worked out outside setPages because the closing check needs it, and
  // pages still holds the old one here.
  const deleteSelected = () => {
    const left = pages.filter(({ key }) => !selected?.has(key));
    dispatch(dismissDialog());
    setPages(left);
    setSelected(undefined);
    if (left.length === 0) close();
  };

  // An empty set counts as selecting, so the mode starts with nothing ticked and the delete button
  // disabled.
  const isSelecting = selected !== undefined;
  const hasPages = pages.length > 0;
  useNavigationOptions(
    useMemo(() => {
      const button = (icon: typeof AddCircleIcon, title: string, testID: string, onPress: () => void) => (
        <RippleIconButton
          accessibilityLabel={title}
          icon={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={icon} />}
          onPress={onPress}
          rippleColor={ColorGroup.RIPPLE_GREEN}
          testID={testID}
        />
      );
      const cancel = t(T.general.cancel);
      // The swipe back is off because it would leave without passing through goBack.
      return {
        gestureEnabled: false,
        headerLeft: () => <HeaderLeftBackButton onPress={goBack} />,
        headerRight: () => (
          <NavigationHeaderRightContainer>
            {isSelecting ? (
              <HeaderButton
                accessibilityLabel={cancel}
                onPress={() => setSelected(undefined)}
                testID="cancel_selection"
                title={cancel}
              />
            ) : (
              <>
                {hasPages &&
                  button(TrashCanIcon, t(T.general.delete), 'select_pages', () => setSelected(new Set()))}
                {button(AddCircleIcon, t(T.common.myDocuments.addDocument), 'add_page', () =>
                  setSheetOpen(true),
                )}
              </>
            )}
          </NavigationHeaderRightContainer>
        ),
      };
    }, [goBack, hasPages, isSelecting]),
  );

  return (
    <ScreenView testID="document_capture">
      {hasPages ? (
        <PageGrid
          onPress={key => {
            // A copy, since React skips the update when it is given the same set again. Set.delete
            // returns true if the key was there, so a ticked page is unticked and an unticked one
            // is added.
            const next = new Set(selected);
            if (!next.delete(key)) next.add(key);
            setSelected(next);
          }}
          pages={pages}
          selected={selected}
        />
      ) : (
        <FullScreenMessage
          buttonLabel={t(T.common.myDocuments.addDocument)}
          image={<EmptyFolderIcon />}
          isContainedButton
          onButtonPress={() => setSheetOpen(true)}
          title={t(documentCapture.title)}
        />
      )}
      {isSelecting ? (
        <FullWidthButton
          disabled={selected.size === 0}
          onPress={() =>
            dispatch(
              showDeleteDocumentsDialog({ onYes: deleteSelected, onNo: () => dispatch(dismissDialog()) }),
            )
          }
          testID="delete_pages"
          title={t(T.general.delete)}
        />
      ) : (
        <FullWidthButton
          disabled={!hasPages || isSaving}
          isLoading={isSaving}
          onPress={save}
          testID="save_pages"
          title={t(T.general.next)}
        />
      )}
      {isSaving && <FullScreenLoadingPage />}
      <DocumentCaptureBottomSheet
        isVisible={isSheetOpen}
        onClose={() => {
          setSheetOpen(false);
          if (!hasChosenSource.current) close();
        }}
        onScanDocumentPress={scan}
        onUploadFilePress={hasPages ? undefined : pickFile}
        onUploadPhotoPress={choosePhoto}
      />
    </ScreenView>
  );
};

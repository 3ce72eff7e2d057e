/*
 * Shows the documents of the request's folder and puts the chosen one into the step named by the
 * route. A document can be chosen by tapping its row, from the sheet, from the viewer's header, or
 * by adding a new one. The first three pass through pick, which logs the choice; an added document
 * is noticed by an effect that watches the uploads. Both ways end in choose, which updates the
 * request and closes the selector with whatever lies above it.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { DocumentRow } from '@/component/documents/DocumentRow';
import { DocumentsList } from '@/component/documents/DocumentsList';
import { createViewDocumentNavigationParams, ViewDocumentContext } from '@/component/documents/params';
import { offers } from '@/component/partners/offers';
import { HeaderButton } from '@/component/ui/button/Button';
import { FullWidthButton } from '@/component/ui/button/FullWidthButton';
import { BaseBottomSheet } from '@/component/ui/dialog/BaseBottomSheet';
import { useLatest } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { EyeIcon } from '@/component/ui/icon/basic';
import { SelectArrowIcon } from '@/component/ui/icon/documents';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation, useNavigationOptions, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { logEvent } from '@/reporting/analytics';
import { fetchDocumentTypes, setCreateDocumentConfig } from '@/store/documents/actions';
import { DocumentsContext } from '@/store/documents/types';
import { displayNameOfDocumentType } from '@/util/documents/records';
import { type Document, FOLDER_TYPE_CUSTOM } from '@/util/domain/document';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

const sheetTexts = T.common.myDocuments.documentActionSheet;

/** Takes a document for one step of a request from the request's folder, or brings a new one there. */
export const VavoravFundingDocumentSelector = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // The offer arrives as a code and is turned into the offer itself through the offers table,
  // which gives the slice and the update action.
  const {
    requestKey = '',
    step = 'rateConfirmation',
    offer = 'FA',
  } = useRouteParams<NavigationRoutes.VavoravFundingDocumentSelector>();
  const { slice, update } = offers[offer].requests;
  // Read from the open request, not from the route. It is undefined when the request is gone or
  // has no folder, and then nothing can be added.
  const folder = useSelector(state => state[slice].open[requestKey]?.steps.folder);
  const types = useSelector(({ documents }) => documents.documentTypes.types);
  const uploads = useSelector(({ uploadFile }) => uploadFile.uploads);
  const [opened, setOpened] = useState<Document>();
  const [isSheetOpen, setSheetOpen] = useState(false);
  /** What had been uploaded when the user began to add one here; absent before. */
  const earlierUploads = useRef<typeof uploads>(undefined);

  const title = t(T.quotes.myDocuments, { folder: folder?.name });
  // The memo keeps the options object the same until the title changes, so the hook is not given a
  // new one on each render.
  useNavigationOptions(useMemo(() => ({ headerTitle: title }), [title]));
  const hasTypes = types.length > 0;
  // The types are needed only for the sheet's title, so they are fetched only when the store has
  // none.
  useNeeds(() => [!hasTypes && fetchDocumentTypes()], []);

  const choose = useLatest((document: Document) => {
    // The invoice step holds more than a document. For "invoiceType" the update is { invoiceType:
    // { isVavoravFundingInvoice: false, invoiceDocument: document } }; for "rateConfirmation" it
    // is { rateConfirmation: document }.
    const value =
      step === 'invoiceType' ? { isVavoravFundingInvoice: false, invoiceDocument: document } : document;
    dispatch(update(requestKey, { [step]: value }));
    // With all that lies above, so that the builder shows.
    navigation.dismiss();
  });
  const pick = (document: Document) => {
    logEvent(offer, 'MyDocs', `Add_${step}`);
    choose(document);
  };

  // Finds the document that came from adding here. If the uploads were { a } at the start and are
  // now { a, b }, only b counts, and only once it has a created document in the request's folder.
  // An upload already under way at the start is passed over even if it finishes later, since its
  // key is in the earlier set.
  useEffect(() => {
    const earlier = earlierUploads.current;
    const added = Object.keys(uploads)
      .filter(key => !earlier?.[key])
      .map(key => uploads[key]?.created)
      .find(document => document && document.folderId === folder?.id);
    // Without an earlier set the user has not begun to add here, so existing uploads must not be
    // taken for a choice.
    if (!earlier || !added) return;
    // Cleared before choosing, so that a further change of the uploads does not choose a second
    // time.
    earlierUploads.current = undefined;
    choose(added);
  }, [choose, folder?.id, uploads]);

  const add = () => {
    if (!folder) return;
    // Must be noted before the capture screen opens; a later snapshot could already contain the
    // new upload, which would then be missed.
    earlierUploads.current = uploads;
    const { id, name } = folder;
    dispatch(
      setCreateDocumentConfig({
        presetFolder: { id, name, type: FOLDER_TYPE_CUSTOM },
        shouldDisableFolderSelect: true,
        shouldPushToAttachDocument: false,
      }),
    );
    navigatePush(navigation, NavigationRoutes.DocumentCapture);
  };

  // The viewer gets a select button in its header that goes through the same pick as a tapped row,
  // so choosing there closes the viewer and the selector together.
  const view = (document: Document) => {
    const select = t(T.general.select);
    navigatePush(
      navigation,
      NavigationRoutes.ViewDocument,
      createViewDocumentNavigationParams({
        documentInformation: {
          context: ViewDocumentContext.DEFAULT,
          document,
          showSendDocumentOptionForContext: false,
        },
        headerTitle: document.displayName,
        headerRight: (
          <HeaderButton
            accessibilityLabel={select}
            onPress={() => pick(document)}
            testID="select_viewed"
            title={select}
          />
        ),
      }),
    );
  };

  const type = displayNameOfDocumentType(opened?.type, types);
  return (
    <ScreenView testID="document_selector">
      <DocumentsList
        context={DocumentsContext.REQUEST_BUILDER}
        onCreateDocument={add}
        renderDocument={document => (
          <DocumentRow
            document={document}
            onMorePress={() => {
              // The document and the sheet's visibility are kept apart: closing changes only the
              // latter, so the sheet's texts stay in place while it goes away.
              setOpened(document);
              setSheetOpen(true);
            }}
            onPress={() => pick(document)}
          />
        )}
      />
      <FullWidthButton
        eventData={{ feature: offer, location: 'MyDocs', action: `Upload_${step}` }}
        onPress={add}
        testID="add_document"
        title={t(T.common.myDocuments.addDocument)}
      />
      <BaseBottomSheet
        contents={[
          {
            title: t(sheetTexts.select),
            icon: SelectArrowIcon,
            // No document is set until a row's menu has been opened for the first time, hence the
            // check.
            onPress: () => opened && pick(opened),
            testID: 'select_document',
          },
          {
            title: t(sheetTexts.view),
            icon: EyeIcon,
            onPress: () => opened && view(opened),
            testID: 'view_document_option',
          },
        ]}
        isVisible={isSheetOpen}
        onClose={() => setSheetOpen(false)}
        subtitle={opened?.displayName}
        testID="document_sheet"
        title={type && t(sheetTexts.title, { documentType: type })}
      />
    </ScreenView>
  );
};

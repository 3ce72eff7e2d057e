/*
 * Shows a document's file and offers actions on it in a bottom sheet. The route parameters say
 * which document and in what context; useDocumentFile supplies the uri for the viewer, while the
 * store supplies newer copies of the record. The file is read from the document as opened, whereas
 * the header and the action sheet use the latest copy. Attachments of a conversation keep to the
 * opened record and get a sheet with download alone.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DocumentActionBottomSheet } from '@/component/documents/DocumentActionBottomSheet';
import { DownloadingOverlay } from '@/component/documents/DownloadingOverlay';
import { ViewDocumentContext, type ViewDocumentInformation } from '@/component/documents/params';
import { useDocumentFile } from '@/component/documents/useDocumentFile';
import { HeaderMoreButton } from '@/component/ui/button/MoreButton';
import { BaseBottomSheet } from '@/component/ui/dialog/BaseBottomSheet';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { DocumentDownloadIcon } from '@/component/ui/icon/documents';
import { FullScreenLoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import {
  FullScreenErrorMessage,
  FullScreenMaintenanceMessage,
} from '@/component/ui/message/FullScreenMessage';
import { NavigationHeaderRightContainer } from '@/component/ui/navigation/HeaderButtons';
import { useNavigation, useNavigationOptions, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { FileViewer } from '@/component/ui/viewer/FileViewer';
import { T, t } from '@/i18n/t';
import type { RootState } from '@/store/core/types';
import { startDocumentExport } from '@/store/documents/actions';
import type { Document } from '@/util/domain/document';
import { getMimeType } from '@/util/misc/mimeType';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';

/**
 * In lower case, since the extension is lowered before the lookup: 'PDF' is found as 'pdf'.
 */
const SUPPORTED_FILE_TYPES = ['pdf', 'png', 'jpg', 'jpeg', 'bmp', 'gif'];

const { fileNotSupported, documentError, documentActionSheet } = T.common.myDocuments;

/** As the lists and forms have it by now. An attachment is in none of them. */
const selectKnown =
  (id: string) =>
  ({ documents, communication }: RootState): Document | undefined =>
    [
      ...Object.values(documents.documentLists).map(({ entries }) => entries ?? []),
      documents.sendDocuments.formInfo.documents,
      communication.attachDocuments.selectedDocuments,
    ]
      .flatMap(list => list.find(document => document.id === id) ?? [])
      .at(0);

const Viewer = ({ information, title }: { information: ViewDocumentInformation; title: string }) => {
  const { document: opened, context, conversationID, messageID } = information;
  const isAttachment = context === ViewDocumentContext.CONVERSATION_ATTACHMENT;
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const headerRight = useRouteParams<NavigationRoutes.ViewDocument>().headerRight;
  const known = useSelector(selectKnown(opened.id));
  const [last, setLast] = useState(opened);
  // Set while rendering, so the new copy is used without first drawing the old one. When the
  // document drops out of the lists, last keeps the copy seen before. The identity test ends the
  // repetition: after the update known and last are the same object.
  if (!isAttachment && known && known !== last) setLast(known);
  const document = last;

  const isSupported = SUPPORTED_FILE_TYPES.includes(opened.extension.toLowerCase());
  // It takes both ids to point at the message; with one missing, the file hook and the export get
  // undefined.
  const attachedTo = isAttachment && conversationID && messageID ? { conversationID, messageID } : undefined;
  const { uri, didFail, setFailed, fetchFile } = useDocumentFile(opened, attachedTo, isSupported);
  const [isDrawn, setDrawn] = useState(false);
  // Set when the viewer reports an error that a repeat cannot mend. Nothing here sets it back,
  // unlike didFail, whose view offers fetchFile.
  const [isBroken, setBroken] = useState(false);
  const hasError = didFail || isBroken;

  const deleted = useSelector(({ documents }) => documents.deleted);
  // A deleted document leaves nothing to show, so success closes the screen; after a failure it
  // stays open.
  useOutcome(deleted, opened.id, ({ isSuccess }) => {
    if (isSuccess) navigatePop(navigation);
  });

  const [isSheetOpen, setSheetOpen] = useState(false);
  // The route's title holds until a newer copy replaces the opened one. After a rename from 'Scan'
  // to 'Invoice' last is another object, and its displayName goes into the header.
  const name = last === opened ? title : document.displayName;
  // useMemo keeps the same options object until the title or the right side changes; otherwise
  // each render would make a new one with a new headerRight function.
  useNavigationOptions(
    useMemo(
      () => ({
        title: hasError ? t(T.common.error) : name,
        // A headerRight from the route replaces the menu button, which is what opens the sheet.
        headerRight: () => (
          <NavigationHeaderRightContainer>
            {headerRight ?? <HeaderMoreButton onPress={() => setSheetOpen(true)} testID="document_menu" />}
          </NavigationHeaderRightContainer>
        ),
      }),
      [hasError, headerRight, name],
    ),
  );

  const draw = () => {
    if (!isSupported) {
      const { subTitle, subTitleDownloadOnly } = fileNotSupported;
      return (
        <FullScreenErrorMessage
          subtitle={t(isAttachment ? subTitleDownloadOnly : subTitle, { extension: opened.extension || '?' })}
          title={t(fileNotSupported.title)}
        />
      );
    }
    if (didFail) return <FullScreenMaintenanceMessage onButtonPress={fetchFile} />;
    if (isBroken)
      return <FullScreenErrorMessage subtitle={t(documentError.subTitle)} title={t(documentError.title)} />;
    // The viewer must be mounted alongside the loading page, because its onLoadEnd is what removes
    // that page. The page also covers the time before there is a uri.
    return (
      <>
        {uri && (
          <FileViewer
            mimeType={getMimeType(opened.extension)}
            onError={canTryAgain => (canTryAgain ? setFailed(true) : setBroken(true))}
            onLoadEnd={() => setDrawn(true)}
            title={name}
            uri={uri}
          />
        )}
        {!isDrawn && <FullScreenLoadingPage />}
      </>
    );
  };
  const sheet = { isVisible: isSheetOpen, onClose: () => setSheetOpen(false) };
  return (
    <ScreenView testID="view_document">
      <View style={styles.filling}>{draw()}</View>
      {isAttachment ? (
        <BaseBottomSheet
          {...sheet}
          contents={[
            {
              title: t(documentActionSheet.download),
              icon: DocumentDownloadIcon,
              onPress: () => dispatch(startDocumentExport(opened, attachedTo)),
              testID: 'document_download',
            },
          ]}
          subtitle={opened.displayName}
          testID="attachment_sheet"
        />
      ) : (
        <DocumentActionBottomSheet
          {...sheet}
          document={document as Document}
          loadID={information.loadID}
          shouldPopScreenOnSendDocument
          shouldSkipViewOption
          showSendDocumentOptionForContext={information.showSendDocumentOptionForContext}
        />
      )}
      <DownloadingOverlay />
    </ScreenView>
  );
};

/** Shows one document, his own or one that came with a message. */
export const ViewDocumentScreen = () => {
  const { documentInformation, headerTitle = '' } = useRouteParams<NavigationRoutes.ViewDocument>();
  return documentInformation ? <Viewer information={documentInformation} title={headerTitle} /> : null;
};

const styles = StyleSheet.create({ filling: { flex: 1 } });

/*
 * Builds the list of sources for a new document. The photo entry is fixed, the scan entry depends
 * on the device, and the file entry depends on whether the parent passes a handler. Visibility and
 * closing go straight through to the base sheet, so the parent holds that state.
 */
import { BaseBottomSheet } from '@/component/ui/dialog/BaseBottomSheet';
import { DocumentUploadIcon, PhotoUploadIcon, ScanIcon } from '@/component/ui/icon/documents';
import { T, t } from '@/i18n/t';
import { documentScanner } from '@/platform/documentScanner';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  onScanDocumentPress: () => void;
  onUploadPhotoPress: () => void;
  /** Left out while there are pages: a file is a document of its own. */
  onUploadFilePress?: () => void;
};

/**
 * These are keys, not finished texts; t turns them into words at render.
 */
const { newDocument, scanDocument, uploadPhoto, uploadFile } = T.common.myDocuments.addBottomSheet;

/** Where the new document comes from. */
export const DocumentCaptureBottomSheet = ({
  onScanDocumentPress,
  onUploadPhotoPress,
  onUploadFilePress,
  ...rest
}: Props) => (
  <BaseBottomSheet
    {...rest}
    contents={[
      ...(documentScanner.isSupported
        ? [{ title: t(scanDocument), icon: ScanIcon, onPress: onScanDocumentPress, testID: 'scan_document' }]
        : []),
      { title: t(uploadPhoto), icon: PhotoUploadIcon, onPress: onUploadPhotoPress, testID: 'upload_photo' },
      ...(onUploadFilePress
        ? [
            {
              title: t(uploadFile),
              icon: DocumentUploadIcon,
              onPress: onUploadFilePress,
              testID: 'upload_file',
            },
          ]
        : []),
    ]}
    subtitle={t(newDocument)}
    testID="capture_sheet"
  />
);

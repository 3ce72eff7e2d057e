/*
 * Returns a function that opens the file picker, checks the result and either shows one toast or
 * pushes CreateDocument with the path, name and type. A cancelled pick goes to the caller's
 * onCancel instead.
 */
import { createDocumentScreenParams } from '@/component/documents/params';
import { useIsGone } from '@/component/ui/hooks/rendering';
import { useDispatch } from '@/component/ui/hooks/store';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { TEN_MB } from '@/platform/config';
import { DocumentPicker } from '@/platform/documentPicker';
import { displayToast } from '@/store/toast/actions';
import { typeOfPickedFile } from '@/util/documents/records';
import { MimeType } from '@/util/misc/mimeType';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/** Nothing opens them but the maker's own computers. */
const closedTypes: readonly string[] = [
  '',
  MimeType.applePages,
  MimeType.appleKeyNote,
  MimeType.appleNumbers,
];

const { toast, createDocument } = T.common.myDocuments;

/** Takes any file and goes on to file it. */
export const usePickFile = (onCancel: () => void) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isGone = useIsGone();
  return async () => {
    const picked = await DocumentPicker.pickDocument();
    // The screen may be gone by the time the picker answers, and then neither a toast nor a new
    // screen should follow.
    if (isGone()) return;
    if (picked.isCancel) return onCancel();
    const { path, fileName, fileSize } = picked;
    const { type } = typeOfPickedFile(fileName, picked.fileType);
    // The first problem that applies is the one shown: a failed pick, then the size, then the
    // type. A Pages file above TEN_MB is therefore reported as too big. A file of exactly TEN_MB
    // passes the size check.
    const problem =
      (!picked.isSuccess && toast.filePickerError) ||
      (fileSize > TEN_MB && toast.fileTooBigError) ||
      (closedTypes.includes(type) && createDocument.toast.invalid);
    if (problem) dispatch(displayToast(t(problem), Date.now()));
    else
      navigatePush(
        navigation,
        NavigationRoutes.CreateDocument,
        createDocumentScreenParams({ path, fileName, fileType: type }),
      );
  };
};

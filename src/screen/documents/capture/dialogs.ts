/*
 * Builds the actions for the questions asked while a document is being made; nothing is shown
 * until the caller dispatches the result. The buttons run the callbacks they are given, and the
 * capture screen's callbacks dismiss the dialog before going on.
 */
import { T, t } from '@/i18n/t';
import { showDialog } from '@/store/dialog/actions';
import { ActionType, createNoButton, createYesButton } from '@/store/dialog/buttons';

type Answers = { onYes: () => void; onNo: () => void };

const { deletePopup, backPopup } = T.common.myDocuments.documentCapture;

/**
 * The spread comes first so that danger replaces an action type set by the helper.
 */
export const showDeleteDocumentsDialog = ({ onYes, onNo }: Answers) =>
  showDialog({
    title: t(deletePopup.title),
    content: t(deletePopup.message),
    dismissable: true,
    buttons: [createNoButton(onNo), { ...createYesButton(onYes), actionType: ActionType.danger }],
  });

/**
 * No is the danger button here because it throws away the gathered pages.
 */
export const showSaveDocumentDialog = ({ onYes, onNo }: Answers) =>
  showDialog({
    title: t(backPopup.title),
    content: t(backPopup.message),
    dismissable: true,
    buttons: [{ ...createNoButton(onNo), actionType: ActionType.danger }, createYesButton(onYes)],
  });

/**
 * The buttons are written out because they carry their own labels instead of yes and no.
 */
export const showCancelUploadDialog = ({ onLeave, onStay }: { onLeave: () => void; onStay: () => void }) => {
  const { title, content, confirm, dismiss } = T.common.myDocuments.createDocument.cancelUpload;
  return showDialog({
    title: t(title),
    content: t(content),
    dismissable: true,
    buttons: [
      {
        testID: 'leave_button',
        label: t(confirm),
        accessibilityLabel: t(confirm),
        actionType: ActionType.danger,
        action: onLeave,
      },
      {
        testID: 'stay_button',
        label: t(dismiss),
        accessibilityLabel: t(dismiss),
        actionType: ActionType.primary,
        action: onStay,
      },
    ],
  });
};

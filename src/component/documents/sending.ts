import type { RootState } from '@/store/core/types';
import { updateSendDocumentsForm } from '@/store/documents/actions';
import { DocumentsContext } from '@/store/documents/types';
import { updateAttachDocumentsForm } from '@/store/messages/actions';
import type { Document } from '@/util/domain/document';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { LOAD_ID } from './params';

const isForMessage = (context: DocumentsContext) => context === DocumentsContext.CONVERSATION_ATTACHMENTS;

/** The documents that are to be sent: with a message of a conversation, or by e-mail and fax. */
export const selectChosenDocuments =
  (context: DocumentsContext) =>
  ({ communication, documents }: RootState): readonly Document[] =>
    isForMessage(context)
      ? communication.attachDocuments.selectedDocuments
      : documents.sendDocuments.formInfo.documents;

export const updateSelectedDocuments = (context: DocumentsContext, documents: Document[]) =>
  isForMessage(context)
    ? updateAttachDocumentsForm({ selectedDocuments: documents })
    : updateSendDocumentsForm({ documents });

/** `loadID` names the load whose poster may get them. */
export const openSending = (context: DocumentsContext, loadID?: string) => {
  const { ConversationSendAttachments, SendDocuments } = NavigationRoutes;
  if (isForMessage(context))
    NavigateUtil.navigator.push(
      ConversationSendAttachments,
      undefined,
      undefined,
      ConversationSendAttachments,
    );
  // One that was opened for another load proposes its poster.
  else
    NavigateUtil.navigator.push(
      SendDocuments,
      { [LOAD_ID]: loadID },
      undefined,
      `${SendDocuments}_${loadID ?? ''}`,
    );
};

export const withDocuments = (chosen: readonly Document[], added: readonly Document[]): Document[] => [
  ...chosen,
  ...added.filter(({ id }) => !chosen.some(known => known.id === id)),
];

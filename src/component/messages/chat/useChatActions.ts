/*
 * Gathers the ways out of a conversation: its documents, a new attachment, the viewer for an
 * attachment, and the partner's contact details. The load id and the partner are read from the
 * store by conversation id, and the handlers close over them. Handlers that need a load do nothing
 * while its id is unknown. The load id is handed back as well, since opening the load is left to
 * the caller.
 */
import { useMemo } from 'react';
import { Keyboard } from 'react-native';
import { createContactInfoNavigationParams } from '@/component/companies/params';
import {
  createConversationAttachmentsFoldersNavigationParams,
  createCreateAttachmentScreenNavigationParams,
  createViewDocumentNavigationParams,
  ViewDocumentContext,
} from '@/component/documents/params';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { displayToast } from '@/store/toast/actions';
import type { ChatAttachment } from '@/util/domain/conversation';
import { navigatePush, NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import type { ConversationChatActions } from './ConversationChat';
import { useBrokerStatus } from './useBrokerStatus';

/**
 * Splits at the last dot: "scan.v2.pdf" gives "scan.v2" and "pdf". Without a dot, or without a
 * name, the extension is empty.
 */
const partsOf = (fileName = '') => {
  const dot = fileName.lastIndexOf('.');
  return dot === -1 ? [fileName, ''] : [fileName.slice(0, dot), fileName.slice(dot + 1)];
};

/** Where a conversation leads, wherever it was opened from; the load itself is up to the screen. */
export const useChatActions = (
  conversationID: string,
): Omit<ConversationChatActions, 'onSelectLoadDetails'> & { loadID?: string } => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const loadID = useSelector(
    ({ communication }) => communication.conversations[conversationID]?.metadata?.load?.id,
  );
  const { partner } = useBrokerStatus(conversationID);
  // The same object comes back until one of the dependencies changes, so components that compare
  // props by identity are not rendered again for nothing.
  return useMemo(
    () => ({
      loadID,
      onSelectDocument: () =>
        navigatePush(
          navigation,
          NavigationRoutes.MyDocumentsFoldersConversationAttachments,
          createConversationAttachmentsFoldersNavigationParams({ conversationID }),
        ),
      onAddDocument: () => {
        if (loadID)
          navigatePush(
            navigation,
            NavigationRoutes.ConversationCreateAttachment,
            createCreateAttachmentScreenNavigationParams({ conversationID, loadID }),
          );
      },
      onViewAttachment: ({ id, name }: ChatAttachment, messageID: string) => {
        const [displayName = '', extension] = partsOf(name);
        // The viewer needs both an id and an extension. A file called "scan" or "scan." has no
        // extension, so the user gets a toast and stays in the chat.
        if (!extension || !id) {
          dispatch(displayToast(t(T.common.conversations.viewAttachment.error), Date.now()));
          return;
        }
        navigatePush(
          navigation,
          NavigationRoutes.ViewDocument,
          createViewDocumentNavigationParams({
            headerTitle: displayName,
            documentInformation: {
              context: ViewDocumentContext.CONVERSATION_ATTACHMENT,
              document: { id, displayName, extension },
              conversationID,
              messageID,
            },
          }),
        );
      },
      onSelectContactInfo: () => {
        if (!loadID) return;
        // Closes the keyboard before the next screen is pushed, so that it does not stay open from
        // the chat.
        Keyboard.dismiss();
        NavigateUtil.navigator.push(
          NavigationRoutes.ContactInfo,
          createContactInfoNavigationParams(
            partner?.userId ?? '',
            partner?.company?.companyId ?? '',
            loadID,
            conversationID,
          ),
        );
      },
    }),
    [conversationID, dispatch, loadID, navigation, partner],
  );
};

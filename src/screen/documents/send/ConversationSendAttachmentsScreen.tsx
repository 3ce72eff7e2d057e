/*
 * Shows the documents picked for a conversation together with a text field, and sends both as one
 * message. The documents, the text and the conversation ID live in the attachDocuments form of the
 * store; the component itself keeps just the key of its latest send. That key finds the matching
 * entry in sentMessages, whose running state locks the inputs and whose success clears the form
 * and leaves the screen. Editing the documents or the text drops the key, so the screen stops
 * following the send before it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AttachedDocumentsList } from '@/component/documents/AttachedDocuments';
import { useSendMessage } from '@/component/messages/useSendMessage';
import { ErrorBanner, MessageBanner } from '@/component/ui/badge/banners';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { TextField } from '@/component/ui/input/TextField';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { resetAttachDocumentsForm, updateAttachDocumentsForm } from '@/store/messages/actions';
import {
  doDocumentsExceedSizeLimitForSending,
  mapDocumentsToConversationAttachment,
} from '@/util/documents/records';
import { MAX_MESSAGE_LENGTH } from '@/util/domain/conversation';
import { NavigationRoutes } from '@/wiring/routes';

const texts = T.common.conversations.sendAttachments;
const { noDocuments, limitExceeded } = T.common.myDocuments.sendDocuments.banner;

/** Sends the chosen documents along with one message. */
export const ConversationSendAttachmentsScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const form = useSelector(({ communication }) => communication.attachDocuments);
  const sendMessage = useSendMessage();
  const [key, setKey] = useState<string>();
  // Without a key there is no entry to look up, so sent is undefined and the screen counts as
  // idle.
  const sent = useSelector(({ communication }) => (key ? communication.sentMessages[key] : undefined));
  const isSending = sent?.isRunning === true;
  const { conversationID, selectedDocuments, text, isAddNewDocument } = form;
  // Drives two things at once: the banner above the list and the disabled button. Removing
  // documents from the list recomputes it.
  const isTooMuch = doDocumentsExceedSizeLimitForSending(selectedDocuments);

  // A failed send changes nothing here: the form keeps its documents and text, and the button can
  // be pressed again, which stores a new key.
  useOutcome(sent, key, ({ isSuccess }) => {
    if (!isSuccess) return;
    // The form is emptied only after success, so the next message does not start with documents
    // that have already gone out.
    dispatch(resetAttachDocumentsForm());
    // The first of the screens between here and the conversation.
    navigation.goBack(
      isAddNewDocument
        ? NavigationRoutes.MyDocumentsFilesConversationAttachments
        : NavigationRoutes.MyDocumentsFoldersConversationAttachments,
    );
  });

  const send = () => {
    // The button is disabled in these cases too; the check here also leaves conversationID defined
    // for the call below.
    if (!conversationID || isSending) return;
    const content = {
      text: text.trim(),
      documents: mapDocumentsToConversationAttachment(selectedDocuments),
    };
    // sendMessage hands back the key under which the entry is found, and storing it is what
    // connects the selector and useOutcome to this send.
    setKey(sendMessage(conversationID, content));
  };
  return (
    <ScrollableModalScreenView
      buttonProps={{
        title: t(T.general.send),
        disabled: !conversationID || selectedDocuments.length === 0 || isTooMuch || isSending,
        isLoading: isSending,
        onPress: send,
        testID: 'send_attachments',
      }}
      testID="send_attachments_screen"
    >
      {selectedDocuments.length === 0 && (
        <MessageBanner contentText={t(noDocuments.content)} headingText={t(noDocuments.title)} />
      )}
      {isTooMuch && (
        <ErrorBanner contentText={t(limitExceeded.content)} headingText={t(limitExceeded.title)} />
      )}
      <AttachedDocumentsList
        documents={selectedDocuments}
        onChange={left => {
          // The outcome of an earlier send no longer describes the changed list, so it is let go
          // before the form is updated.
          setKey(undefined);
          dispatch(updateAttachDocumentsForm({ selectedDocuments: left }));
        }}
        shouldDisableButtons={isSending}
      />
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={styles.caption}>
        {t(texts.messageTitle)}
      </TextContentDetail>
      <TextField
        accessibilityLabel={t(texts.messageTitle)}
        disabled={isSending}
        maxLength={MAX_MESSAGE_LENGTH}
        multiline
        numberOfLines={4}
        onChangeText={changed => {
          // As with the list, a changed text is a new message and parts from the earlier outcome.
          setKey(undefined);
          dispatch(updateAttachDocumentsForm({ text: changed }));
        }}
        placeholder={t(texts.messagePlaceholder)}
        testID="attachment_message"
        value={text}
      />
    </ScrollableModalScreenView>
  );
};

const styles = StyleSheet.create({
  caption: { paddingHorizontal: Spacing.ScreenSide, paddingTop: Spacing.InterSection },
});

/*
 * Puts a conversation on the screen: a header about the load, the messages, and the composer. One
 * hook fetches the messages and the partner's status, the store receives them, and the component
 * picks the list, an error page or a loading page from what it finds there. The composer appears
 * only together with the list and scrolls it through a shared ref after a message was sent.
 */
import { useCallback, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadPickupDetails } from '@/component/messages/list/LoadPickupDetails';
import type { BottomUpListRef } from '@/component/ui/chat/BottomUpList.types';
import { ActionChip } from '@/component/ui/chip/chips';
import { ColoredBorder } from '@/component/ui/container/containers';
import { useIsKeyboardOpen } from '@/component/ui/hooks/keyboard';
import { useIsActiveAndFocused } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useAutoRefreshManager, useStartAutoRefresh } from '@/component/ui/hooks/useAutoRefresh';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { useSocketMonitoring } from '@/component/ui/hooks/useSocketMonitoring';
import { DocumentAddIcon, DocumentIcon } from '@/component/ui/icon/documents';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { AboveKeyboard } from '@/component/ui/layout/AboveKeyboard';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { getConversation, getConversationUserStatus, getMessagesList } from '@/store/messages/actions';
import { selectUserId } from '@/store/messages/selectors';
import type { ChatAttachment, ChatMessage, ConversationLoad } from '@/util/domain/conversation';
import { ChatMessages } from './ChatMessages';
import { MessageComposer } from './MessageComposer';
import { useBrokerStatus } from './useBrokerStatus';

const STATUS_INTERVAL = 30;
/**
 * One constant array, so that the memo over the messages in ChatMessages is not undone by a new
 * empty array on each render.
 */
const noMessages: readonly ChatMessage[] = [];

const icon = (Svg: typeof DocumentIcon) => <SvgWrapper stroke={ColorGroup.TEXT_GRAY_LIGHT} Svg={Svg} />;

type HeaderProps = {
  load?: ConversationLoad;
  onSelectLoadDetails: () => void;
  onSelectContactInfo: () => void;
};

const ConversationChatHeader = ({ load, onSelectLoadDetails, onSelectContactInfo }: HeaderProps) => (
  <ColoredBorder borderColor={ColorGroup.BORDER_GRAY} style={styles.header} testID="chat_header">
    <LoadPickupDetails load={load} />
    <View style={styles.chips}>
      <ActionChip onSelected={onSelectLoadDetails} testID="load_details" title={t(T.routing.loadDetails)} />
      <ActionChip
        onSelected={onSelectContactInfo}
        testID="contact_info"
        title={t(T.common.conversations.contactInfo.title)}
      />
    </View>
  </ColoredBorder>
);

/**
 * The header's load is left out because it comes from the store, not from the caller.
 */
export type ConversationChatActions = Omit<HeaderProps, 'load'> & {
  onSelectDocument: () => void;
  onAddDocument: () => void;
  onViewAttachment: (attachment: ChatAttachment, messageId: string) => void;
};

/** Reads the messages, and whether the partner is there, for as long as somebody looks. */
const useFreshConversation = (conversationID: string) => {
  const dispatch = useDispatch();
  // Tells whether the conversation's own record is in the store, which is separate from its
  // messages.
  const isKnown = useSelector(({ communication }) => conversationID in communication.conversations);
  // Keeps its identity until the conversation changes, as it is handed to the socket hook and also
  // returned for the retry button.
  const fetchMessages = useCallback(
    () => void dispatch(getMessagesList({ conversationID })),
    [conversationID, dispatch],
  );
  // The messages are asked for each time a conversation is opened, its record only if the store
  // lacks it.
  useNeeds(
    () => [getMessagesList({ conversationID }), !isKnown && getConversation({ conversationID })],
    [conversationID],
  );
  useSocketMonitoring(fetchMessages);

  const fetchStatus = useCallback(
    () => void dispatch(getConversationUserStatus({ conversationID })),
    [conversationID, dispatch],
  );
  const isInView = useIsActiveAndFocused();
  useStartAutoRefresh(useAutoRefreshManager(fetchStatus, STATUS_INTERVAL), isInView);
  // Asks at once when the screen comes into view, so the status need not wait for the first
  // interval to pass.
  useNeeds(() => [isInView && getConversationUserStatus({ conversationID })], [conversationID, isInView]);
  return fetchMessages;
};

type Props = ConversationChatActions & { conversationID: string };

/**
 * Whatever is not picked by name here goes on to the header, so a new prop that is not meant for
 * it must be named.
 */
export const ConversationChat = ({
  conversationID,
  onSelectDocument,
  onAddDocument,
  onViewAttachment,
  ...headerActions
}: Props) => {
  const fetchMessages = useFreshConversation(conversationID);
  const conversation = useSelector(({ communication }) => communication.conversations[conversationID]);
  const state = useSelector(({ communication }) => communication.conversationMessages[conversationID]);
  // The list needs the user to tell own messages from the partner's; without the id they would all
  // look like the partner's. Selecting a boolean renders again only when that answer changes.
  const isUserKnown = useSelector(store => selectUserId(store) !== undefined);
  const isUserLoading = useSelector(({ user }) => user.isLoading);
  const isReady = state?.isLoaded === true && isUserKnown;
  // The second half covers messages that are there while the user is still unknown and no longer
  // being loaded. As long as the user loads, the loading page stays.
  const hasFailed = state?.response?.success === false || (state?.isLoaded && !isUserLoading);
  const { isOnline } = useBrokerStatus(conversationID);
  // Empty while no list is mounted, hence the optional call in onSent.
  const list = useRef<BottomUpListRef>(null);
  const isKeyboardOpen = useIsKeyboardOpen();
  const attachmentOptions = useMemo(() => {
    const { select, add } = T.common.conversations.attachmentsDialog.options;
    return [
      { title: t(select), icon: icon(DocumentIcon), onPress: onSelectDocument, testID: 'my_documents' },
      { title: t(add), icon: icon(DocumentAddIcon), onPress: onAddDocument, testID: 'add_document' },
    ];
  }, [onAddDocument, onSelectDocument]);

  // Called as a plain function. Used as a component it would be a new type on each render, and the
  // list would be mounted afresh and lose its place.
  const content = () => {
    if (isReady)
      return (
        <ChatMessages
          conversation={conversation}
          conversationID={conversationID}
          isPartnerOffline={!isOnline}
          messages={state.messages ?? noMessages}
          onViewAttachment={onViewAttachment}
          ref={list}
        />
      );
    // Comes after the ready check, so messages that are loaded stay visible even if the last
    // response was a failure.
    if (hasFailed) return <FullScreenMaintenanceMessage onButtonPress={fetchMessages} />;
    return <LoadingPage testID="loading" />;
  };
  return (
    <ScreenView testID="chat">
      <AboveKeyboard>
        {conversation && !isKeyboardOpen && (
          <ConversationChatHeader {...headerActions} load={conversation.metadata?.load} />
        )}
        <View style={styles.filling}>{content()}</View>
        {isReady && (
          <MessageComposer
            attachmentOptions={attachmentOptions}
            conversationID={conversationID}
            onSent={() => list.current?.scrollToNewest()}
          />
        )}
      </AboveKeyboard>
    </ScreenView>
  );
};

/**
 * The middle part takes all the height that header and composer leave.
 */
const styles = StyleSheet.create({
  filling: { flex: 1 },
  header: {
    paddingHorizontal: Spacing.ScreenSide,
    paddingVertical: Spacing.InterElementVertical,
    gap: Spacing.InterElementVertical,
    borderBottomWidth: 1,
  },
  chips: { flexDirection: 'row' },
});

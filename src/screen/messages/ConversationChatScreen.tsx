/*
 * Reads the conversation ID from the route, gets the chat actions for it and hands them to the
 * chat component. The load ID is held back from those actions, since it is needed here to push the
 * details of the load as a standalone screen.
 */
import { Keyboard } from 'react-native';
import { createStandaloneDetailsParams } from '@/component/loadDetails/params';
import { ConversationChat } from '@/component/messages/chat/ConversationChat';
import { useChatActions } from '@/component/messages/chat/useChatActions';
import { useConversationChatNavigationOptions } from '@/component/messages/chat/useConversationChatNavigationOptions';
import { CONVERSATION_ID } from '@/component/messages/params';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

const ORIGIN = 'ConversationChatScreen';

/** A conversation opened from the list or from a notification. */
export const ConversationChatScreen = () => {
  const navigation = useNavigation();
  const { [CONVERSATION_ID]: conversationID = '' } = useRouteParams<NavigationRoutes.Conversation>();
  useConversationChatNavigationOptions(conversationID);
  const { loadID, ...actions } = useChatActions(conversationID);
  const openLoad = () => {
    // The conversation may have no load ID, and then the press does nothing.
    if (!loadID) return;
    Keyboard.dismiss();
    navigatePush(
      navigation,
      NavigationRoutes.StandaloneLoadDetails,
      createStandaloneDetailsParams(loadID, ORIGIN, true, true),
    );
  };
  // Stands after the hooks because React needs them to run in the same order on each render. The
  // chat is keyed by the ID, so another conversation mounts it afresh and no local state carries
  // over.
  if (!conversationID) return null;
  return (
    <ConversationChat
      {...actions}
      conversationID={conversationID}
      key={conversationID}
      onSelectLoadDetails={openLoad}
    />
  );
};

/*
 * Shows the chat for a conversation reached from a load. The load details are already in the
 * navigation stack, so going to them means popping the number of screens given by the route
 * instead of pushing a new one.
 */
import { Keyboard } from 'react-native';
import { ConversationChat } from '@/component/messages/chat/ConversationChat';
import { useChatActions } from '@/component/messages/chat/useChatActions';
import { useConversationChatNavigationOptions } from '@/component/messages/chat/useConversationChatNavigationOptions';
import { CONVERSATION_ID, DISTANCE_FROM_LOAD_DETAILS } from '@/component/messages/params';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';

/** A conversation opened from its load, which lies beneath. */
export const LoadDetailsConversationChatScreen = () => {
  const navigation = useNavigation();
  const { [CONVERSATION_ID]: conversationID = '', [DISTANCE_FROM_LOAD_DETAILS]: distance = 1 } =
    useRouteParams<NavigationRoutes.LoadDetailsConversation>();
  useConversationChatNavigationOptions(conversationID);
  // The load ID is taken out so that it is not spread into the chat as a property; the way back
  // needs only the distance.
  const { loadID: _, ...actions } = useChatActions(conversationID);
  if (!conversationID) return null;
  return (
    <ConversationChat
      {...actions}
      conversationID={conversationID}
      key={conversationID}
      onSelectLoadDetails={() => {
        Keyboard.dismiss();
        // A distance of 1 goes straight back to the load, while 2 also removes the conversation
        // list in between.
        navigatePop(navigation, distance);
      }}
    />
  );
};

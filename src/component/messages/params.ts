/*
 * Defines the parameter names of the messaging routes, builds parameter objects for callers, and
 * tells the type checker which route takes which parameters. Screens that lead to a conversation
 * use the builders, so the keys are written in one place. The imports are types only, so using
 * this module loads no other at run time.
 */
import type { ConversationListViewType, MessagesTab } from '@/util/domain/conversation';
import type { InternalMessage } from '@/util/domain/message';
import type { NavigationRoutes } from '@/wiring/routes';

// Imports no screen: loads and notifications lead to conversations too.

export const START_TAB = 'START_TAB';
/**
 * These constants keep their literal types, which the computed keys in the types below depend on.
 * Annotating one as string would break those declarations.
 */
export const CURRENT_FILTER = 'CURRENT_FILTER';
export const SET_CURRENT_FILTER = 'setCurrentFilter';
export const CONVERSATION_ID = 'CONVERSATION_ID';
export const DISTANCE_FROM_LOAD_DETAILS = 'DISTANCE_FROM_LOAD_DETAILS';
export const LOAD_ID_PARAM = 'LOAD_ID_PARAM';
export const ORIGIN_UI_PARAM = 'ORIGIN_UI_PARAM';
export const MESSAGE = 'MESSAGE';

type ChatParams = { [CONVERSATION_ID]: string };
type LoadConversationsParams = { [LOAD_ID_PARAM]: string; [ORIGIN_UI_PARAM]: string };

export const createMessagesScreenNavigationParams = (tab: MessagesTab) => ({ [START_TAB]: tab });

export const createConversationChatScreenParams = (conversationId: string): ChatParams => ({
  [CONVERSATION_ID]: conversationId,
});

/** `distance`: how many screens lie between the chat and the load. */
export const createLoadDetailsConversationChatScreenParams = (conversationId: string, distance: number) => ({
  [CONVERSATION_ID]: conversationId,
  [DISTANCE_FROM_LOAD_DETAILS]: distance,
});

/** `originUI`: from which screen the user writes to the poster. */
export const createLoadConversationNavigationParams = (
  loadID: string,
  originUI: string,
): LoadConversationsParams => ({ [LOAD_ID_PARAM]: loadID, [ORIGIN_UI_PARAM]: originUI });

/**
 * Merges with the interface of the same name in the wiring module, so each feature can add its own
 * routes without that module knowing of them.
 */
declare module '@/wiring/params' {
  interface RouteParams {
    [NavigationRoutes.Messages]: { [START_TAB]?: MessagesTab };
    [NavigationRoutes.Conversation]: ChatParams;
    [NavigationRoutes.ConversationViewSelectionScreen]: {
      [CURRENT_FILTER]: ConversationListViewType;
      /**
       * A function travels with the parameters: the selection screen uses it to hand the chosen
       * filter back to the screen that opened it.
       */
      [SET_CURRENT_FILTER]: (filter: ConversationListViewType) => void;
    };
    [NavigationRoutes.LoadDetailsConversationList]: LoadConversationsParams;
    /**
     * The distance is optional here although the builder above sets it, so a reader of this route
     * has to cope with its absence.
     */
    [NavigationRoutes.LoadDetailsConversation]: ChatParams & { [DISTANCE_FROM_LOAD_DETAILS]?: number };
    [NavigationRoutes.InboxMessage]: { [MESSAGE]: InternalMessage };
  }
}

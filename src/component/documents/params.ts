import type { ReactElement } from 'react';
import type { Document } from '@/util/domain/document';
import type { NavigationRoutes } from '@/wiring/routes';

// Imports no screen, so that conversations and loads may open documents.

export enum ViewDocumentContext {
  /** One of the user's own. */
  DEFAULT = 'default',
  /** Came with a message. */
  CONVERSATION_ATTACHMENT = 'conversationAttachment',
}

export type ViewDocumentInformation = {
  context: ViewDocumentContext;
  /** Of an attachment no more is known. */
  document: Pick<Document, 'id' | 'displayName' | 'extension'> & Partial<Document>;
  conversationID?: string;
  messageID?: string;
};

type ViewDocumentParams = {
  documentInformation: ViewDocumentInformation;
  headerTitle: string;
  headerRight?: ReactElement;
};

export const createViewDocumentNavigationParams = (params: ViewDocumentParams) => params;

export const createConversationAttachmentsFoldersNavigationParams = (params: { conversationID: string }) =>
  params;

/** The document goes into the folder of the load and along with a message. */
export const createCreateAttachmentScreenNavigationParams = (params: {
  conversationID: string;
  loadID: string;
}) => params;

declare module '@/wiring/params' {
  interface RouteParams {
    [NavigationRoutes.ViewDocument]: ViewDocumentParams;
    [NavigationRoutes.MyDocumentsFoldersConversationAttachments]: { conversationID: string };
    [NavigationRoutes.ConversationCreateAttachment]: { conversationID: string; loadID: string };
  }
}

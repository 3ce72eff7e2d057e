import type { Outcome } from '@/store/core/outcome';
import type { PaginatedListState } from '@/store/core/paginatedList';
import type {
  CustomFoldersRequest,
  Document,
  DocumentFolder,
  DocumentsMetadata,
  DocumentsRequest,
  DocumentType,
  FolderForm,
} from '@/util/domain/document';

/** Places that show documents, each with a list and filters of its own. */
export enum DocumentsContext {
  DEFAULT = 'default',
  LOADSEARCH_BACKHAULS = 'loadsearchBackhauls',
  STANDALONE_LOADDETAILS = 'loadDetailsStandalone',
  REQUEST_BUILDER = 'requestBuilder',
  CONVERSATION_ATTACHMENTS = 'conversationAttachments',
  COMPANY_SEARCH = 'companySearch',
}

export enum RecipientType {
  /** The poster of the load that the user came from. */
  Company = 'Company',
  VavoravFunding = 'VavoravFunding',
  Other = 'Other',
}

/** How the documents are grouped. */
export enum ViewType {
  Folders = 'folders',
  Dates = 'dates',
  Types = 'types',
}

export type DocumentList = PaginatedListState<Document, DocumentsRequest>;

export type SendDocumentsForm = {
  recipientName: string;
  recipientCompanyName: string;
  recipientEmail?: string;
  recipientFax: string;
  documents: Document[];
  selectedRecipient: RecipientType;
  /** The load whose papers they are; what was typed for it is proposed for no other. */
  loadID?: string;
};

/** What the screen that starts a new document has decided for it. */
export type CreateDocumentConfig = {
  presetFolder?: FolderForm;
  shouldDisableFolderSelect: boolean;
  /** The new document is to go along with a message. */
  shouldPushToAttachDocument: boolean;
};

/** The folder that the service keeps for a booked load. */
type LoadFolder = { isLoading: boolean; didFail?: boolean; folder?: DocumentFolder };

export type FoldersState = {
  defaultFolders: {
    defaultFolders: DocumentFolder[];
    isLoading: boolean;
    isRefreshing: boolean;
    didLoadingFail: boolean;
  };
  customFolders: PaginatedListState<DocumentFolder, CustomFoldersRequest>;
  created?: Outcome & { folder?: DocumentFolder };
  renamed?: Outcome;
  /** The folder of a load goes when the load is available again. */
  deleted?: Outcome & { loadId?: string };
};

export type DocumentsState = {
  sendDocuments: {
    formInfo: SendDocumentsForm;
    /** Left to the poster of a load only when the user comes from one. */
    shouldShowBrokerAsPossibleRecipient: boolean;
    sent?: Outcome;
  };
  /** How fetching a document's file went, by document. The file itself lies in the file cache. */
  documentCache: Record<string, Outcome>;
  /** By load. */
  loadFolders: Record<string, LoadFolder>;
  documentTypes: { types: DocumentType[]; isLoading: boolean; didLoadingFail: boolean };
  createDocument: CreateDocumentConfig;
  documentLists: Record<DocumentsContext, DocumentList>;
  /** On its way to the phone. */
  exportedID?: string;
  renamed?: Outcome;
  retyped?: Outcome;
  moved?: Outcome;
  deleted?: Outcome;
  folders: FoldersState;
  totalDocumentCount?: number;
  viewType: ViewType;
  /** Counts by month and by type. */
  metadata?: DocumentsMetadata;
};

export type UploadFileState = {
  /** By the key of the screen that started it. */
  uploads: Record<string, Outcome & { isLeft?: boolean; created?: Document }>;
};

declare module '@/store/core/types' {
  interface RootState {
    documents: DocumentsState;
    uploadFile: UploadFileState;
  }
}

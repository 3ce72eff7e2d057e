import type { PageRequest } from './lists';

export const DOCUMENTS_LIST_REQUEST_LIMIT_DEFAULT = 20;
export const DOCUMENTS_LIST_REQUEST_LIMIT_APPENDING = 10;
export const DOCUMENTS_LIST_REQUEST_OFFSET_INCREMENT = 10;

export const CUSTOM_FOLDERS_REQUEST_LIMIT_DEFAULT = 30;
export const CUSTOM_FOLDERS_REQUEST_LIMIT_APPENDING = 30;
export const CUSTOM_FOLDERS_REQUEST_OFFSET_INCREMENT = 30;

export enum DocumentSendType {
  email = 'Email',
  fax = 'Fax',
  both = 'Both',
}

export enum DocumentsSortingOption {
  date = 'ModifiedDate',
  alphabetical = 'FileName',
  folder = 'FolderName',
  type = 'FileType',
}

export enum CustomFolderStatus {
  None = 'None',
  Active = 'Active',
  Deleted = 'Deleted',
}

export enum CustomFoldersSort {
  Name = 'Name',
  LastAccessedOn = 'LastAccessedOn',
  HasLoad = 'HasLoad',
}

export enum SortDirection {
  Ascending = 'Ascending',
  Descending = 'Descending',
}

export const oppositeDirection = (direction: SortDirection): SortDirection =>
  direction === SortDirection.Ascending ? SortDirection.Descending : SortDirection.Ascending;

/** A folder that the user made. */
export const FOLDER_TYPE_CUSTOM = 'CustomFolder';
/** Documents outside any folder. */
export const FOLDER_TYPE_UNSORTED = 'Unsorted';
/** The filter entry for every type; never a document's own type. */
export const DOCUMENT_TYPE_ALL = 'All';
export const DOCUMENT_TYPE_OTHER = 'Other';

/** How fetching or exporting a document ended. */
export enum DownloadState {
  success = 'success',
  failure = 'failure',
  /** The user decides in the phone's own sheet. */
  offered = 'offered',
}

export type Document = {
  id: string;
  /** Without extension. */
  displayName: string;
  /** Without the dot. */
  extension: string;
  /** The `enumName` of its `DocumentType`. */
  type: string;
  folderType: string;
  /** Absent in default folders. */
  folderId?: string;
  folderName?: string;
  createdOn?: string;
  modifiedOn?: string;
  /** Bytes. */
  fileSize?: number;
};

export type DocumentType = { enumName: string; description: string };

export type DocumentFolder = {
  /** Absent on default folders. */
  id?: string;
  type: string;
  name: string;
  fileCount?: number;
  /** Set when the folder belongs to a load; the lane follows. */
  loadId?: string;
  origCity?: string;
  origState?: string;
  destCity?: string;
  destState?: string;
  createdOn?: string;
  modifiedOn?: string;
  lastAccessedOn?: string;
  status?: CustomFolderStatus;
};

export const createDefaultDocumentsRequest = <Filters extends object>(
  filters: Filters,
): Filters & PageRequest => ({
  ...filters,
  offset: 0,
  limit: DOCUMENTS_LIST_REQUEST_LIMIT_DEFAULT,
});

export type CustomFoldersRequest = PageRequest & { sortBy: CustomFoldersSort; sortDirection: SortDirection };

export const DefaultCustomFoldersRequest: Readonly<CustomFoldersRequest> = {
  offset: 0,
  limit: CUSTOM_FOLDERS_REQUEST_LIMIT_DEFAULT,
  sortBy: CustomFoldersSort.LastAccessedOn,
  sortDirection: SortDirection.Descending,
};

export const createDefaultCustomFoldersRequest = (): CustomFoldersRequest => ({
  ...DefaultCustomFoldersRequest,
});

/** Back to the first page, in the same order. */
export const resetCustomFoldersRequest = ({
  sortBy,
  sortDirection,
}: CustomFoldersRequest): CustomFoldersRequest => ({
  ...DefaultCustomFoldersRequest,
  sortBy,
  sortDirection,
});

export type DocumentDateRange = {
  title: string;
  /** Days as the service takes them: "2024-3-5". */
  dateStart: string;
  dateEnd: string;
};

/** What a list, a move or a new document needs to know of a folder. */
export type FolderForm = Pick<DocumentFolder, 'id' | 'type' | 'name'>;

export type DocumentsRequest = PageRequest & {
  sorting: DocumentsSortingOption;
  sortDirection: SortDirection;
  documentType: DocumentType;
  date?: DocumentDateRange;
  folder?: FolderForm;
  fields?: string;
};

export type DocumentsMetadata = {
  totalResultCount?: number;
  periodDataCounts?: { year?: number; month?: number; count?: number }[];
  typeDataCounts?: { type?: string; count?: number }[];
};

export type SendDocumentsRequest = {
  recipientName: string;
  recipientCompanyName: string;
  documents: string[];
  recipientEmail?: string;
  recipientFax: string;
  sendToVavoravFunding: boolean;
  sendBy: DocumentSendType;
};

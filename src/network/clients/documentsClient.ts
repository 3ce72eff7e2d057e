/*
 * Lists, uploads, edits and deletes documents and their folders. Reads go through the plain `api`,
 * while changes to a document or folder go through the facades derived for `documents` and
 * `folders`; sending documents also uses the plain one. Renames and moves share the private
 * `patch$`, which wraps the changed fields with `replace` and asks for a body so that the caller
 * gets the updated record.
 */
import { type ApiFacade, BaseClient } from '@/network/http/apiFacade';
import type { LocalFile } from '@/platform/localFile';
import type {
  CustomFoldersRequest,
  Document,
  DocumentFolder,
  DocumentsMetadata,
  DocumentsRequest,
  DocumentType,
  FolderForm,
  SendDocumentsRequest,
} from '@/util/domain/document';
import { METADATA_ONLY } from '@/util/misc/jsonPatch';
import { path } from './path';
import { replace } from './replace';

export type DocumentsPage = { documents?: Document[]; metadata?: DocumentsMetadata };

export type DocumentUploadMetadata = {
  file: LocalFile;
  folderType: string;
  /** Absent for default folders. */
  folderId?: string;
  /** The `enumName` of its type. */
  type: string;
  /** Without extension. */
  displayName: string;
  extension: string;
};

const asBytes = { responseType: 'arraybuffer' } as const;
/**
 * File downloads pass this as the fourth argument, after the response type.
 */
const longer = { longTimeout: true };
/** Its answer is the changed record. */
const needsBody = { needsBody: true };

/** The user's papers and the folders they lie in. Files come as Base64 text. */
export class DocumentsClient extends BaseClient {
  /**
   * Field initialisers run after the base constructor, so `this.api` must be set there for these
   * two lines to work.
   */
  private readonly documents = this.api.of('documents');
  private readonly folders = this.api.of('folders');

  /**
   * The request is translated name by name, so a property not listed here never reaches the
   * server, even though `rest` collects it. Without a folder or date the matching values are
   * `undefined`. `SortDirection` is capitalised, unlike its neighbours.
   */
  fetchDocuments$({ documentType, folder, date, sorting, sortDirection, ...rest }: DocumentsRequest) {
    return this.api.get$<DocumentsPage>('/documents', {
      documentType: documentType.enumName,
      folderType: folder?.type,
      folderId: folder?.id,
      fromCreated: date?.dateStart,
      toCreated: date?.dateEnd,
      sortBy: sorting,
      SortDirection: sortDirection,
      limit: rest.limit,
      offset: rest.offset,
      fields: rest.fields,
    });
  }

  /**
   * Uses the address of `fetchDocuments$` without its type, folder or date values, so the user's
   * current filter does not narrow the answer.
   */
  fetchDocumentTotal$() {
    return this.api.get$<DocumentsPage>('/documents', METADATA_ONLY);
  }

  /** A folder without a name: the load has none. */
  fetchFolderByLoad$(loadId: string) {
    return this.api.get$<Partial<DocumentFolder>>(path`/loads/${loadId}/folder`);
  }

  fetchTypes$() {
    return this.api.get$<{ types?: DocumentType[] }>('/documents/types');
  }

  fetchDocumentFile$(id: string) {
    return this.api.get$<string>(path`/documents/${id}`, undefined, asBytes, longer);
  }

  fetchConversationDocumentFile$(conversationId: string, messageId: string, docId: string) {
    return this.api.get$<string>(
      path`/conversations/${conversationId}/messages/${messageId}/documents/${docId}`,
      undefined,
      asBytes,
      longer,
    );
  }

  uploadDocument$({ file, displayName, extension, ...where }: DocumentUploadMetadata, cancelGroup: string) {
    // The `undefined` check drops an absent `folderId` instead of sending the word "undefined"; an
    // empty string would still be sent. With folder type `a`, no folder id, type `b` and name
    // `Rate sheet`, in that order, the result is `folderType=a&type=b&displayName=Rate%20sheet`.
    const query = Object.entries({ ...where, displayName })
      .flatMap(([name, value]) => (value === undefined ? [] : `${name}=${encodeURIComponent(value)}`))
      .join('&');
    // The extension is not in the query; it appears only in the file name, where `Rate sheet` and
    // `pdf` give `Rate sheet.pdf`. Uploads sharing a `cancelGroup` carry the same group name.
    return this.documents.upload$<Document>(`/documents?${query}`, file, `${displayName}.${extension}`, {
      cancelGroup,
      ...needsBody,
    });
  }

  sendDocuments$(request: SendDocumentsRequest) {
    return this.api.create$('/documents/send', request);
  }

  setDocName$(id: string, displayName: string) {
    return this.patch$<Document>(this.documents, path`/documents/${id}`, { displayName });
  }

  /**
   * The endpoint takes a list, so the single id is wrapped in one.
   */
  deleteDocument$(id: string) {
    return this.documents.deleteByPost$('/documents/delete', { documentsGuids: [id] });
  }

  changeDocType$(id: string, type: string) {
    return this.patch$<Document>(this.documents, path`/documents/${id}`, { type });
  }

  /**
   * Type and id go out in one patch, so the move is a single request.
   */
  changeDocFolder$(id: string, { type, id: folderId }: FolderForm) {
    return this.patch$<Document>(this.documents, path`/documents/${id}`, { folderType: type, folderId });
  }

  fetchCustomFolders$(request: CustomFoldersRequest) {
    return this.api.get$<{ customFolders?: DocumentFolder[] }>('/documents/folders/custom', request);
  }

  fetchDefaultFolders$() {
    return this.api.get$<{ folders?: DocumentFolder[] }>('/documents/folders/default');
  }

  createCustomFolder$(request: { name: string; loadId?: string }) {
    return this.folders.create$<DocumentFolder>('/documents/folders/custom', request, undefined, needsBody);
  }

  changeFolderName$(id: string, name: string) {
    return this.patch$<DocumentFolder>(this.folders, path`/documents/folders/custom/${id}`, { name });
  }

  deleteFolder$(id: string) {
    return this.folders.delete$(path`/documents/folders/custom/${id}`);
  }

  getCustomFolder$(id: string) {
    return this.api.get$<DocumentFolder>(path`/documents/folders/custom/${id}`);
  }

  /**
   * The caller chooses the facade, which must match the kind of record: `documents` for papers,
   * `folders` for folders.
   */
  private patch$<T>(api: ApiFacade, address: string, changes: object) {
    return api.patch$<T>(address, replace(changes), undefined, needsBody);
  }
}

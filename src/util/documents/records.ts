import { T, t } from '@/i18n/t';
import { formatDateMMMDDYYYY } from '@/util/date/format';
import type { ChatAttachment } from '@/util/domain/conversation';
import {
  type Document,
  DOCUMENT_TYPE_ALL,
  type DocumentFolder,
  type DocumentType,
  FOLDER_TYPE_CUSTOM,
  type FolderForm,
} from '@/util/domain/document';
import { extensionOfType, getMimeType, MimeType } from '@/util/misc/mimeType';

const MAX_BYTES_FOR_SENDING = 25_000_000;

export const allDocumentTypes = (): DocumentType => ({
  enumName: DOCUMENT_TYPE_ALL,
  description: t(T.common.all),
});

export const displayNameOfDocumentType = (
  enumName: string | undefined,
  types: readonly DocumentType[],
): string | undefined => types.find(type => type.enumName === enumName)?.description;

export const documentTypeToString = (types: readonly DocumentType[]) => (enumName?: string) =>
  displayNameOfDocumentType(enumName, types) || t(T.common.all);

/** Of a load's folder: "Dallas, TX > Atlanta, GA". */
export const loadInfoFromFolderIdentifier = ({
  origCity,
  origState,
  destCity,
  destState,
}: Pick<DocumentFolder, 'origCity' | 'origState' | 'destCity' | 'destState'>) =>
  `${origCity}, ${origState} > ${destCity}, ${destState}`;

/** " - TX-GA - Mar 05, 2024", to follow a folder's name. */
export const generateFolderMetadataString = (folder: DocumentFolder): string => {
  const { origState, destState, lastAccessedOn, createdOn } = folder;
  const lane = origState && destState ? ` - ${origState}-${destState}` : '';
  const date = lastAccessedOn ?? createdOn;
  return date ? `${lane} - ${formatDateMMMDDYYYY(date)}` : lane;
};

export const areSameFolder = (a?: Partial<FolderForm>, b?: Partial<FolderForm>): boolean => {
  if (!a || !b || a.type !== b.type) return false;
  return a.type === FOLDER_TYPE_CUSTOM ? a.id !== undefined && a.id === b.id : !a.id && !b.id;
};

export const folderOfDocument = ({ folderType, folderId, folderName }: Document): FolderForm => ({
  type: folderType,
  id: folderId,
  name: folderName ?? '',
});

/** The service answers a change with the whole document; one outside the user's own folders has no folder id. */
export const withChanged = (documents: readonly Document[], changed: Document): Document[] =>
  documents.map(document =>
    document.id === changed.id ? { ...document, folderId: undefined, ...changed } : document,
  );

export const doDocumentsExceedSizeLimitForSending = (documents: readonly Document[]): boolean =>
  documents.reduce((sum, { fileSize = 0 }) => sum + fileSize, 0) > MAX_BYTES_FOR_SENDING;

export const mapDocumentsToConversationAttachment = (documents: readonly Document[]): ChatAttachment[] =>
  documents.map(({ id, displayName, extension }) => ({ id, name: fileNameOf(displayName, extension) }));

export const trimFileExtension = (name: string): string => name.split('.').slice(0, -1).join('.');

export const getFileExtension = (name: string, fallback = ''): string =>
  (name.includes('.') && name.split('.').pop()) || fallback;

const hasType =
  (...types: string[]) =>
  (documents: readonly Document[] = []): boolean =>
    documents.some(({ type }) => types.includes(type));

export const hasRateConfirmation = hasType('RateConfirmation');
export const hasBOLorLumpers = hasType('BillOfLading', 'LumperReceipt');
export const hasProofOfDelivery = hasType('ProofOfDelivery');

export const getFileActionTitle = (hasDocuments: boolean): string =>
  t(hasDocuments ? T.common.manage : T.common.upload);

/** What a picked file is. Some devices cannot tell, some call a table of texts a spreadsheet: its name counts first. */
export const typeOfPickedFile = (fileName = '', contentType = '') => {
  const extension = getFileExtension(fileName);
  const type = getMimeType(extension);
  if (type !== MimeType.octet) return { extension, type: type as string };
  return { extension: extensionOfType(contentType), type: contentType === MimeType.octet ? '' : contentType };
};

const fileNameOf = (name: string, extension: string) => (extension ? `${name}.${extension}` : name);

/**
 * The name of a document's file on this device; nothing when its parts do not fit into a path. The name of an
 * attachment was chosen by another company.
 */
export const cachedFileName = ({ id, extension }: Pick<Document, 'id' | 'extension'>): string | undefined =>
  /^[\w-]{1,100}$/.test(id) && /^[a-z0-9]{0,10}$/i.test(extension) ? fileNameOf(id, extension) : undefined;

/** A phone takes 255 bytes. The ending needs some, and the time that tells two of a name apart. */
const NAME_MAX_BYTES = 230;

const cutToBytes = (text: string, maximum: number) => {
  const encoder = new TextEncoder();
  let left = maximum;
  const isOver = (letter: string) => (left -= encoder.encode(letter).length) < 0;
  const letters = [...text];
  const end = letters.findIndex(isOver);
  return end === -1 ? text : letters.slice(0, end).join('');
};

/** "Rate Con #12" as "rate_con_12". */
export const exportedName = ({ displayName, extension }: Pick<Document, 'displayName' | 'extension'>) => {
  const words = displayName
    .replace(/[a-z](?=[A-Z])|[A-Za-z](?=\d)|\d(?=[A-Za-z])/g, '$& ')
    .split(/[^a-z\d\u0080-\uffff]+/i)
    .filter(Boolean);
  const name = cutToBytes(words.join('_').toLowerCase(), NAME_MAX_BYTES);
  return fileNameOf(name || 'document', extension);
};

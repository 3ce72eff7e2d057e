/**
 * Keeps one table of file extensions and content types, and answers from it in both directions.
 * The same rows also decide what can be uploaded and which answers arrive as Base64, so one new
 * row with the right flags updates the lookups and both lists. The lists are computed once, when
 * the module loads. An unknown extension falls back to plain bytes, while an unknown type yields
 * an empty extension.
 */
export enum MimeType {
  json = 'application/json',
  csv = 'text/csv',
  text = 'text/plain',
  pdf = 'application/pdf',
  octet = 'application/octet-stream',
  formData = 'multipart/form-data',
  jpeg = 'image/jpeg',
  png = 'image/png',
  gif = 'image/gif',
  bmp = 'image/bmp',
  tiff = 'image/tiff',
  heic = 'image/heic',
  webp = 'image/webp',
  svg = 'image/svg+xml',
  doc = 'application/msword',
  docx = 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  xls = 'application/vnd.ms-excel',
  xlsx = 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  ppt = 'application/vnd.ms-powerpoint',
  pptx = 'application/vnd.openxmlformats-officedocument.presentationml.presentation',
  applePages = 'application/vnd.apple.pages',
  appleKeyNote = 'application/vnd.apple.keynote',
  appleNumbers = 'application/vnd.apple.numbers',
}

type FileType = {
  extension: string;
  type: MimeType;
  /** The service keeps such documents. */
  mayUpload?: true;
  /** Answers of this type reach the app as Base64 text; the rest as the text that they are. */
  comesAsBytes?: true;
};

/**
 * `as const` keeps each flag the literal `true` that a row demands; a plain object would widen it
 * to boolean and no longer fit. Within this module the name hides the browser's global `document`.
 */
const document = { mayUpload: true, comesAsBytes: true } as const;
const readOnly = { comesAsBytes: true } as const;

/**
 * The first matching row wins, so order matters where two extensions share a type: image/jpeg
 * gives back "jpg" and image/tiff gives "tif". Extensions stand in lower case, because the lookup
 * lowers only the text it is given.
 */
const fileTypes: readonly FileType[] = [
  { extension: 'pdf', type: MimeType.pdf, ...document },
  { extension: 'png', type: MimeType.png, ...document },
  { extension: 'jpg', type: MimeType.jpeg, ...document },
  { extension: 'jpeg', type: MimeType.jpeg, ...document },
  { extension: 'bmp', type: MimeType.bmp, ...document },
  { extension: 'gif', type: MimeType.gif, ...document },
  { extension: 'doc', type: MimeType.doc, ...document },
  { extension: 'docx', type: MimeType.docx, ...document },
  { extension: 'xls', type: MimeType.xls, ...document },
  { extension: 'xlsx', type: MimeType.xlsx, ...document },
  { extension: 'txt', type: MimeType.text, mayUpload: true },
  { extension: 'csv', type: MimeType.csv, mayUpload: true },
  { extension: 'tif', type: MimeType.tiff, ...readOnly },
  { extension: 'tiff', type: MimeType.tiff, ...readOnly },
  { extension: 'heic', type: MimeType.heic, ...readOnly },
  { extension: 'webp', type: MimeType.webp, ...readOnly },
  { extension: 'svg', type: MimeType.svg, ...readOnly },
  { extension: 'ppt', type: MimeType.ppt, ...readOnly },
  { extension: 'pptx', type: MimeType.pptx, ...readOnly },
  { extension: 'json', type: MimeType.json },
  { extension: 'pages', type: MimeType.applePages },
  { extension: 'key', type: MimeType.appleKeyNote },
  { extension: 'numbers', type: MimeType.appleNumbers },
];

/** Of a file extension without its dot; a type that nobody knows travels as plain bytes. */
export const getMimeType = (extension: string): MimeType =>
  fileTypes.find(known => known.extension === extension.toLowerCase())?.type ?? MimeType.octet;

/** Without its dot; empty for a type that nobody knows. */
export const extensionOfType = (contentType: string): string =>
  fileTypes.find(({ type }) => type === contentType.toLowerCase())?.extension ?? '';

/**
 * One entry for each extension, not for each type: both "jpg" and "jpeg" are listed.
 */
export const extensionsSupportedByUpload: readonly string[] = fileTypes
  .filter(({ mayUpload }) => mayUpload)
  .map(({ extension }) => extension);

/**
 * Here "jpg" and "jpeg" fall together into one image/jpeg. The extensions come from the table
 * itself, so the fallback for unknown ones never gets into the set.
 */
const uploadTypes = new Set<string>(extensionsSupportedByUpload.map(getMimeType));

/**
 * Ignores case but compares the whole text: "IMAGE/PNG" passes, "text/csv; charset=utf-8" does
 * not.
 */
export const isFileSupportedByUpload = (contentType: string) => uploadTypes.has(contentType.toLowerCase());

/** Answers of these types reach the app as Base64 text; "image/" stands for every picture. */
export const typesSupportedByDownload: readonly string[] = [
  'image/',
  MimeType.octet,
  ...fileTypes.filter(({ comesAsBytes }) => comesAsBytes).map(({ type }) => type),
];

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

const typeOfExtension: Record<string, MimeType> = {
  pdf: MimeType.pdf,
  jpg: MimeType.jpeg,
  jpeg: MimeType.jpeg,
  png: MimeType.png,
  gif: MimeType.gif,
  bmp: MimeType.bmp,
  tif: MimeType.tiff,
  tiff: MimeType.tiff,
  heic: MimeType.heic,
  webp: MimeType.webp,
  svg: MimeType.svg,
  doc: MimeType.doc,
  docx: MimeType.docx,
  xls: MimeType.xls,
  xlsx: MimeType.xlsx,
  ppt: MimeType.ppt,
  pptx: MimeType.pptx,
  csv: MimeType.csv,
  txt: MimeType.text,
  json: MimeType.json,
  pages: MimeType.applePages,
  key: MimeType.appleKeyNote,
  numbers: MimeType.appleNumbers,
};

/** Of a file extension without its dot; a type that nobody knows travels as plain bytes. */
export const getMimeType = (extension: string): MimeType =>
  typeOfExtension[extension.toLowerCase()] ?? MimeType.octet;

export const extensionsSupportedByUpload: readonly string[] = [
  'pdf',
  'jpg',
  'jpeg',
  'png',
  'gif',
  'bmp',
  'tif',
  'tiff',
  'doc',
  'docx',
  'xls',
  'xlsx',
  'csv',
  'txt',
];

const uploadTypes = new Set<string>(extensionsSupportedByUpload.map(getMimeType));

export const isFileSupportedByUpload = (contentType: string) => uploadTypes.has(contentType.toLowerCase());

/** Answers of these types reach the app as Base64 text; "image/" stands for every picture. */
export const typesSupportedByDownload: readonly string[] = [
  'image/',
  MimeType.pdf,
  MimeType.octet,
  MimeType.doc,
  MimeType.docx,
  MimeType.xls,
  MimeType.xlsx,
  MimeType.ppt,
  MimeType.pptx,
  MimeType.csv,
];

import { MimeType, typesSupportedByDownload } from '@/util/misc/mimeType';
import { withoutNulls } from '@/util/misc/values';
import { AppErrorCode } from './errorCodes';
import type { Log } from './networkLog';
import type { Outcome } from './transport';

const UNREADABLE_STATUS = 600;
const CHUNK = 0x8000;

const unreadableBody = {
  code: AppErrorCode.FATAL_ERROR,
  message: 'Oops! something went wrong, if the issue persist, please contact support',
  title: 'Oops! something went wrong.',
};

const bytesOf = (data: unknown) => {
  if (data instanceof ArrayBuffer) return new Uint8Array(data);
  return ArrayBuffer.isView(data) ? new Uint8Array(data.buffer, data.byteOffset, data.byteLength) : undefined;
};

const asText = (data: unknown) => {
  const bytes = bytesOf(data);
  if (bytes) return new TextDecoder().decode(bytes);
  return typeof data === 'string' ? data : '';
};

const asBase64 = (data: unknown) => {
  const bytes = bytesOf(data);
  if (!bytes) return btoa(String(data));
  let binary = '';
  for (let start = 0; start < bytes.length; start += CHUNK)
    binary += String.fromCharCode(...bytes.subarray(start, start + CHUNK));
  return btoa(binary);
};

/** Logged without the body: a broken answer of the token endpoint still holds half a token. */
const describe = (text: string, outcome: Outcome, error: unknown) => [
  text,
  { headers: outcome.headers, reason: error instanceof Error ? error.name : 'unknown' },
];

/** Services write an absent member as `null` or not at all; the app knows only the latter. */
const readJson = (outcome: Outcome, log?: Log): Outcome => {
  const text = asText(outcome.data);
  if (text.trim() === '') return { ...outcome, data: undefined };
  try {
    return { ...outcome, data: withoutNulls(JSON.parse(text), outcome.config.keepsPlaces) ?? undefined };
  } catch (error) {
    log?.({
      autoReport: false,
      httpStatus: outcome.status ?? -1,
      info: describe('Error on parsing json response', outcome, error),
      config: outcome.config,
    });
    // A refusal stays what it is: a 401 must still bring a new token.
    if (outcome.problem) return { ...outcome, data: unreadableBody };
    return { ...outcome, status: UNREADABLE_STATUS, problem: 'SERVER_ERROR', data: unreadableBody };
  }
};

/** Turns the received body into what its content type says. */
export const readBody = (outcome: Outcome, log?: Log): Outcome => {
  const contentType = outcome.headers?.['content-type']?.toLowerCase() ?? '';
  if (contentType.includes(MimeType.json)) return readJson(outcome, log);
  // A text that was asked for as a file is one too.
  const isDownload =
    outcome.config.responseType === 'arraybuffer' ||
    typesSupportedByDownload.some(type => contentType.includes(type));
  if (!isDownload) return contentType || outcome.data !== '' ? outcome : { ...outcome, data: undefined };
  try {
    // No bytes are no file.
    return { ...outcome, data: asBase64(outcome.data ?? '') || undefined };
  } catch (error) {
    log?.({
      autoReport: true,
      httpStatus: outcome.status ?? -1,
      info: describe('Error on parsing image response', outcome, error),
      config: outcome.config,
    });
    return outcome;
  }
};

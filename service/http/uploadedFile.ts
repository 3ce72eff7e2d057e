/*
 * Cuts a multipart body at its boundary and returns the part named "file" with its name, type and
 * bytes; other parts are skipped.
 */
import { badRequest } from './errors';
import type { Call } from './router';

type UploadedFile = { name: string; type: string; content: Buffer };

/** The part "file" of a form that was sent with files. */
export const uploadedFile = ({ bytes, headers }: Pick<Call, 'bytes' | 'headers'>): UploadedFile => {
  const boundary = /boundary="?([^";]+)/.exec(headers['content-type'] ?? '')?.[1];
  if (!boundary) throw badRequest('The form does not say where its parts begin.');
  const mark = Buffer.from(`\r\n--${boundary}`);
  // The first boundary has no line break before it. Adding one lets the same mark find every
  // boundary, and keeps the break before each boundary out of the content.
  const form = Buffer.concat([Buffer.from('\r\n'), bytes]);
  for (let start = form.indexOf(mark); start !== -1;) {
    const end = form.indexOf(mark, start + mark.length);
    if (end === -1) break;
    const part = form.subarray(start + mark.length, end);
    const head = part.subarray(0, part.indexOf('\r\n\r\n')).toString();
    if (/name="file"/.test(head)) {
      return {
        name: /filename="([^"]*)"/.exec(head)?.[1] ?? '',
        type: /content-type: *(\S+)/i.exec(head)?.[1] ?? '',
        content: Buffer.from(part.subarray(part.indexOf('\r\n\r\n') + 4)),
      };
    }
    start = end;
  }
  throw badRequest('The form has no part "file".');
};

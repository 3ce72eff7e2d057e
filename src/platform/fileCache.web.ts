/*
 * Keeps files in the page's memory under a name. The content becomes a Blob, browserFiles holds it
 * and gives an address, and the map leads from the name to that address. Reading goes the same way
 * back, and clearing empties both, since a name left in the map would point to a Blob that is
 * gone.
 */
import { getMimeType } from '@/util/misc/mimeType';
import { blobAt, dropAllBlobs, keepBlob } from './browserFiles';
import type { FileCache, FileEncoding } from './fileCache.types';

const addresses = new Map<string, string>();

const blobOf = (name: string, data: string, encoding: FileEncoding) => {
  const content = encoding === 'base64' ? Uint8Array.from(atob(data), letter => letter.charCodeAt(0)) : data;
  return new Blob([content], { type: getMimeType(name.split('.').pop() ?? '') });
};

const asBase64 = async (blob: Blob) => {
  const bytes = new Uint8Array(await blob.arrayBuffer());
  let letters = '';
  // Spreading a large file into one call would exceed the limit on arguments, so 32,768 bytes go
  // at a time: 70,000 bytes take three rounds.
  for (let start = 0; start < bytes.length; start += 0x8000)
    letters += String.fromCharCode(...bytes.subarray(start, start + 0x8000));
  return btoa(letters);
};

/** Lasts as long as the page. */
export const fileCache: FileCache = {
  fileExists: async path => blobAt(path) !== undefined,

  cacheFile: async (name, data, encoding = 'base64') => {
    try {
      // The first content under a name stays; a later call with the same name stores nothing and
      // still answers true.
      if (!addresses.has(name)) addresses.set(name, keepBlob(blobOf(name, data, encoding)));
      return true;
    } catch {
      return false;
    }
  },

  getCachedFile: async (name, encoding = 'base64') => {
    const blob = blobAt(addresses.get(name) ?? '');
    if (!blob) return false;
    return encoding === 'base64' ? asBase64(blob) : blob.text();
  },

  getCachedPath: name => addresses.get(name) ?? '',

  writeFile: async (bytes, extension) => keepBlob(new Blob([bytes], { type: getMimeType(extension) })),

  clearCachedFiles: async () => {
    dropAllBlobs();
    addresses.clear();
  },
};

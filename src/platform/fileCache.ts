import { Directory, File, Paths } from 'expo-file-system';
import type { FileCache } from './fileCache.types';

/** Ours, and where the libraries put their copies of what the user picks. */
const USERS_FOLDERS = ['documents', 'DocumentPicker', 'ImagePicker', 'ImageManipulator'];

/** Everything in here is gone after a sign-out. */
export const documentsFolder = () => {
  const folder = new Directory(Paths.cache, 'documents');
  folder.create({ intermediates: true, idempotent: true });
  return folder;
};
const fileAt = (name: string) => new File(Paths.cache, 'documents', name);

let drafts = 0;

export const fileCache: FileCache = {
  fileExists: async path => new File(path).exists,

  cacheFile: async (name, data, encoding = 'base64') => {
    try {
      const file = fileAt(name);
      if (file.exists) return true;
      // Half a file, left by an app that was closed, must never pass for the whole.
      const draft = new File(documentsFolder(), `${++drafts}.part`);
      draft.write(data, { encoding });
      draft.moveSync(file);
      return true;
    } catch {
      return false;
    }
  },

  getCachedFile: async (name, encoding = 'base64') => {
    try {
      const file = fileAt(name);
      if (!file.exists) return false;
      return encoding === 'base64' ? await file.base64() : await file.text();
    } catch {
      return false;
    }
  },

  getCachedPath: name => fileAt(name).uri,

  writeFile: async (bytes, extension) => {
    const file = new File(documentsFolder(), `${Date.now()}-${++drafts}.${extension}`);
    file.write(bytes);
    return file.uri;
  },

  clearCachedFiles: async () => {
    for (const name of USERS_FOLDERS) {
      const folder = new Directory(Paths.cache, name);
      if (folder.exists) folder.delete();
    }
  },
};

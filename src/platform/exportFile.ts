import { Directory, File } from 'expo-file-system';
import { PermissionsAndroid, Platform } from 'react-native';
import { DownloadState } from '@/util/domain/document';
import { MimeType } from '@/util/misc/mimeType';
import { ANDROID_MAX_SDK_FOR_STORAGE_PERMISSION, type FileExport } from './exportFile.types';
import { documentsFolder } from './fileCache';

const WRITE = 'android.permission.WRITE_EXTERNAL_STORAGE';

const isOldAndroid = () =>
  Platform.OS === 'android' && Number(Platform.Version) <= ANDROID_MAX_SDK_FOR_STORAGE_PERMISSION;

export const doesHaveAndroidLegacyExternalWritePermission = () =>
  PermissionsAndroid.check(WRITE).catch(() => false);

export const requestAndroidLegacyExternalWritePermission = async () =>
  isOldAndroid() && (await PermissionsAndroid.request(WRITE)) === PermissionsAndroid.RESULTS.GRANTED;

const nativeLibrary = async () => (await import('react-native-blob-util')).default;

/** "-" and the time go before the first dot of a name that is taken. */
const freeName = (name: string) => {
  const dot = Math.max(0, name.indexOf('.'));
  return `${name.slice(0, dot)}-${Date.now()}${name.slice(dot)}`;
};

const pathOf = (uri: string) => decodeURIComponent(uri.replace('file://', ''));

const saveToDownloads = async ({ cachedFilePath, fileName, mime, description }: FileExport) => {
  const { android, fs } = await nativeLibrary();
  const downloads = fs.dirs.LegacyDownloadDir;
  const name = (await fs.exists(`${downloads}/${fileName}`)) ? freeName(fileName) : fileName;
  const path = `${downloads}/${name}`;
  await fs.cp(pathOf(cachedFilePath), path);
  await android.addCompleteDownload({
    title: name,
    description: description ?? '',
    mime: mime ?? MimeType.octet,
    path,
    showNotification: true,
  });
};

/** Under the name that the user knows. Two documents may share one, and another app may still be reading the first. */
const namedCopy = async ({ cachedFilePath, fileName }: FileExport) => {
  const cached = new File(cachedFilePath);
  const folder = new Directory(documentsFolder(), 'named', cached.name);
  folder.create({ intermediates: true, idempotent: true });
  const copy = new File(folder, fileName);
  await cached.copy(copy, { overwrite: true });
  return copy.uri;
};

const share = async (uri: string, mimeType: string) => {
  const { shareAsync } = await import('expo-sharing');
  // Ends when the user is done with the sheet, which may be much later.
  shareAsync(uri, { mimeType }).catch(() => undefined);
};

/** Hands a cached file to the phone: to another app, or into its Download folder. Never rejects. */
export const exportFileToOS = async (file: FileExport): Promise<DownloadState> => {
  const { mime = MimeType.octet, onPermissionRefused } = file;
  try {
    if (isOldAndroid()) {
      const isAllowed =
        (await doesHaveAndroidLegacyExternalWritePermission()) ||
        (await requestAndroidLegacyExternalWritePermission());
      if (!isAllowed) {
        onPermissionRefused?.();
        return DownloadState.failure;
      }
      await saveToDownloads(file);
      return DownloadState.success;
    }
    const uri = await namedCopy(file);
    if (Platform.OS === 'ios') {
      await share(uri, mime);
      return DownloadState.success;
    }
    const { android } = await nativeLibrary();
    try {
      await android.actionViewIntent(pathOf(uri), mime);
      return DownloadState.success;
    } catch {
      // No app may be there to view it, but one to send or keep it.
      await share(uri, mime);
      return DownloadState.offered;
    }
  } catch {
    return DownloadState.failure;
  }
};

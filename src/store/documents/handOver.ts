/*
 * Hands a cached file to the phone's export and turns the state of a download into a toast. If the
 * permission is refused, the user gets a prompt that leads to the app settings. A download that
 * was merely offered yields no action.
 */
import { T, t } from '@/i18n/t';
import { exportFileToOS } from '@/platform/exportFile';
import type { FileExport } from '@/platform/exportFile.types';
import { promptOpenAppSettings } from '@/store/appActions/appSettings';
import { displayToast } from '@/store/toast/actions';
import { DownloadState } from '@/util/domain/document';

/** Gives a cached file to the phone, under a name that the user knows. */
export const handOver = (file: Pick<FileExport, 'cachedFilePath' | 'fileName' | 'mime'>) =>
  exportFileToOS({
    ...file,
    description: t(T.general.downloadComplete),
    onPermissionRefused: () =>
      promptOpenAppSettings({
        title: t(T.osPermissions.notGranted),
        message: t(T.osPermissions.message.writeStorage),
        buttonTitle: t(T.osPermissions.goToSettings),
      }),
  });

export const tellDownload = (state: DownloadState) => {
  const { success, failure } = T.common.myDocuments.download;
  if (state === DownloadState.offered) return [];
  // With offered out of the way, whatever is not success gets the failure text.
  return [displayToast(t(state === DownloadState.success ? success : failure), Date.now())];
};

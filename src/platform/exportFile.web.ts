/*
 * Downloads a kept file by clicking a link that is never added to the page. Success means that the
 * download was requested, not that it has finished.
 */
import { DownloadState } from '@/util/domain/document';
import { blobAt } from './browserFiles';
import type { FileExport } from './exportFile.types';

/** The browser puts it where it puts all downloads. */
export const exportFileToOS = async ({ cachedFilePath, fileName }: FileExport): Promise<DownloadState> => {
  if (!blobAt(cachedFilePath)) return DownloadState.failure;
  const link = Object.assign(document.createElement('a'), { href: cachedFilePath, download: fileName });
  link.click();
  return DownloadState.success;
};

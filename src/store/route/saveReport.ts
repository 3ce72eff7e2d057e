import { T, t } from '@/i18n/t';
import { fileCache } from '@/platform/fileCache';
import { handOver } from '@/store/documents/handOver';
import { momentDashYYYYMMdd } from '@/util/date/fromNow';
import { DownloadState } from '@/util/domain/document';
import { MimeType } from '@/util/misc/mimeType';

/** The service's text goes into tax papers: nothing but the title is added. */
const contentOf = (csvData: string) => `${t(T.common.pcMiler.iftaReport)}\n${csvData}`;

/** Written when it is asked for, under a name of its own: no older report can take its place. */
export const saveReport = async (loadID: string, csvData: string): Promise<DownloadState> => {
  const name = `ifta-${loadID}-${Date.now()}.csv`;
  if (!(await fileCache.cacheFile(name, contentOf(csvData), 'utf8'))) return DownloadState.failure;
  return handOver({
    cachedFilePath: fileCache.getCachedPath(name),
    fileName: `trip-mileage-report-${momentDashYYYYMMdd()}.csv`,
    mime: MimeType.csv,
  });
};

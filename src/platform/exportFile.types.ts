import type { MimeType } from '@/util/misc/mimeType';

/** Up to here Android lets the app write into the Download folder itself. */
export const ANDROID_MAX_SDK_FOR_STORAGE_PERMISSION = 28;

export type FileExport = {
  cachedFilePath: string;
  /** The name that the user finds it under. */
  fileName: string;
  mime?: MimeType;
  /** Says so to the user: Android up to 9 lets the app write into the Download folder only with his permission. */
  onPermissionRefused?: () => void;
  /** What that Android's notification says. */
  description?: string;
};

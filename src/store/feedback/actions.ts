import type { FeedbackRequest } from '@/network/clients/feedbackClient';
import { apiAction } from '@/store/core/actions';

/** A message about a topic; `extraInfo` may say how large the screen is: `screenSizeInfo`. */
export const requestFeedback = apiAction<unknown, FeedbackRequest>('REQUEST_FEEDBACK');
export const requestFTPAccess = apiAction('REQUEST_FTP_ACCESS');
export const requestURLScrape = apiAction<unknown, string>('REQUEST_URL_SCRAPE');
export const requestCSVUpload = apiAction<{ code?: number } | undefined, Blob>('REQUEST_UPLOAD_CSV');
/** Is the user a broker himself? */
export const requestBrokerFeature = apiAction<unknown, boolean>('REQUEST_BROKER_FEATURE');

export const screenSizeInfo = (height: number, width: number) =>
  height && width ? `screenHeight: ${height}, screenWidth: ${width}` : undefined;

/*
 * Remembers recent requests by URL and data and logs a report when the same one keeps coming back,
 * at ever larger counts so that a long loop does not flood the log.
 */
import isEqual from 'fast-deep-equal';
import type { Log } from './networkLog';
import type { RequestConfig } from './types';

const WINDOW_MS = 10_000;
const FIRST_REPORT_AT = 10;
export const DuplicatedRequestErrorCode = -7875;

type CachedRequest = {
  url: string;
  data: unknown;
  count: number;
  reportThreshold: number;
  timestamp: number;
};

/** Finds code that asks for the same thing in a loop. It only tells; the request is still sent. */
export class DuplicateRequestDetector {
  private cachedRequests: CachedRequest[] = [];

  constructor(private readonly log?: Log) {}

  note(url: string, data: unknown, config?: RequestConfig) {
    const now = Date.now();
    // The window slides: each repeat renews the timestamp, so an entry lasts as long as no gap
    // exceeds ten seconds.
    this.cachedRequests = this.cachedRequests.filter(({ timestamp }) => timestamp + WINDOW_MS >= now);
    const known = this.cachedRequests.find(entry => entry.url === url && isEqual(entry.data, data));
    if (!known) {
      // The first request is no repeat and counts 0, so the eleventh brings the first report; the
      // next follow at 20 and 40 repeats.
      this.cachedRequests.push({ url, data, count: 0, reportThreshold: FIRST_REPORT_AT, timestamp: now });
      return;
    }
    const timestampDifference = now - known.timestamp;
    known.timestamp = now;
    known.count += 1;
    if (known.count < known.reportThreshold) return;
    known.reportThreshold *= 2;
    this.log?.({
      autoReport: true,
      logName: 'Duplicate request (10s less)',
      httpStatus: 400,
      info: [{ url, count: known.count }, { timestampDifference }],
      url,
      config,
      code: DuplicatedRequestErrorCode,
    });
  }
}

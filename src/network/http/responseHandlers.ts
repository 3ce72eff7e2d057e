import NetInfo from '@react-native-community/netinfo';
import { of } from 'rxjs';
import { BugReportUtils } from '@/reporting/bugReport';
import { maskedJson } from '@/reporting/mask';
import { logNetworkResponse } from '@/reporting/reportError';
import { asApiError } from './asApiError';
import { networkLogger } from './networkLogger';
import { CORRELATION_HEADER } from './requestConfig';
import { requestShell, type ResponseHandler } from './requestShell';
import type { ApiResult } from './types';

export const responseLogHandler: ResponseHandler = ({ config, url, httpStatus, headers, duration }) => {
  const verb = config?.method?.toUpperCase() ?? '';
  const correlationId = headers?.[CORRELATION_HEADER.toLowerCase()] ?? '';
  const request = `${verb} ${url}| ${httpStatus || '-'} | ${correlationId} | ${duration || '-'}ms`;
  logNetworkResponse('Response received', { request });
};

const tellWhenOffline = async () => {
  const { isConnected } = await NetInfo.fetch();
  if (isConnected === false) requestShell.showNoConnection();
};

/** Keeps account of failures, and tells the user when the phone itself is offline. */
export const failureBookkeepingHandler: ResponseHandler = (result, options) => {
  const { httpStatus, url } = result;
  if (httpStatus === 429) {
    const code = result.success ? undefined : result.code;
    const info = [result, options];
    networkLogger({ autoReport: true, httpStatus, info, code, logName: 'Too many requests', url });
  } else if (httpStatus < 200 || httpStatus >= 400) {
    BugReportUtils.addError(`time: ${Date.now()} => error:${maskedJson(asApiError(result))}`);
  }
  if (httpStatus > 0) return undefined;
  if (!options.silentNetworkFailure) tellWhenOffline().catch(() => undefined);
  return of(result);
};

/** Records of one kind have one address here. */
const partOf = ({ url = '' }: ApiResult) => url.replace(/\/[^/]*\d[^/]*/g, '/*');

/**
 * An outage covers the app. One that goes on for a part of the service only has done so once: until that part answers
 * again, the rest stays in reach.
 */
export class OutageWatch {
  private readonly down = new Set<string>();

  handler: ResponseHandler = result => {
    const part = partOf(result);
    if (result.httpStatus !== 503) {
      this.down.delete(part);
      return undefined;
    }
    if (!this.down.has(part)) requestShell.showServerUnavailable();
    this.down.add(part);
    return of(result);
  };

  forget() {
    this.down.clear();
  }
}

import NetInfo from '@react-native-community/netinfo';
import { of } from 'rxjs';
import { BugReportUtils } from '@/reporting/bugReport';
import { maskedJson } from '@/reporting/mask';
import { logNetworkResponse } from '@/reporting/reportError';
import { asApiError } from './asApiError';
import { networkLogger } from './networkLogger';
import { CORRELATION_HEADER } from './requestConfig';
import { requestShell, type ResponseHandler } from './requestShell';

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

export const serverUnavailableHandler: ResponseHandler = result => {
  if (result.httpStatus !== 503) return undefined;
  requestShell.showServerUnavailable();
  return of(result);
};

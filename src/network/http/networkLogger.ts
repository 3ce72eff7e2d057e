/*
 * Passes network log records on to the app's reporting. The lines in `info` go to the bug report
 * and the log, while records that ask for it, or that had no HTTP answer, also become an error
 * report and an analytics event. That second part is not waited for.
 */
import NetInfo from '@react-native-community/netinfo';
import { AppEnvironment, Environment } from '@/platform/config';
import { appVersion as installedVersion } from '@/platform/device';
import { AnalyticsEvent, logEvent } from '@/reporting/analytics';
import { BugReportUtils } from '@/reporting/bugReport';
import { maskedJson } from '@/reporting/mask';
import { log, reportError } from '@/reporting/reportError';
import type { Log, NetworkLogRecord } from './networkLog';
import { CORRELATION_HEADER } from './requestConfig';

const wordOfEnvironment: Partial<Record<Environment, string>> = {
  [Environment.LOCAL]: 'ci',
  [Environment.DEV]: 'dev',
  [Environment.BETA]: 'beta',
};

/**
 * Environments without a word of their own count as `live`.
 */
export const userAgentEnvironment = () => wordOfEnvironment[AppEnvironment] ?? 'live';

/** Without what a build adds behind the version, such as "-beta". */
export const appVersion = installedVersion.split('-')[0] ?? '';

const reportNetworkError = async ({ httpStatus, code, url, config, logName }: NetworkLogRecord) => {
  const { isConnected, isInternetReachable } = await NetInfo.fetch();
  const errorData = {
    status: `${httpStatus} - ${code ?? ''}`,
    appVersion,
    environment: userAgentEnvironment(),
    url: url ?? config?.url,
    correlationID: config?.headers?.[CORRELATION_HEADER],
    isConnected,
    isInternetReachable,
  };
  const name = logName ?? 'Network Error';
  // The name is set besides the message, as the error would otherwise go by the name `Error`.
  reportError(Object.assign(new Error(name), { name }), { errorData });
  logEvent('Network', 'HttpError', AnalyticsEvent.Log, errorData);
};

/**
 * A status of 0 or below, such as -1, means that no answer came, which is reported even without
 * `autoReport`. Failures while reporting are swallowed, so they cannot disturb the request being
 * logged.
 */
export const networkLogger: Log = record => {
  // Without knowing whether the phone was online the report would say nothing.
  if (record.autoReport || record.httpStatus <= 0) reportNetworkError(record).catch(() => undefined);
  for (const value of record.info) {
    // Only values that are not strings pass through the masking; strings are logged as they come.
    const text = typeof value === 'string' ? value : maskedJson(value);
    BugReportUtils.addToLog(text);
    log(text);
  }
};

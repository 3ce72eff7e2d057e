/*
 * Builds crash reports and hands them to sendReport, along with the trail of breadcrumbs that log
 * and logNetworkResponse collect in a shared list. Breadcrumbs are masked when they are left; the
 * error's message and stack, the metadata and the logged texts are masked while the report is
 * built.
 */
import { AppEnvironment } from '@/platform/config';
import { appVersion, Device } from '@/platform/device';
import { AppStateLogger } from './appStateLogger';
import { BugReportUtils } from './bugReport';
import { type Breadcrumb, sendReport } from './crashReporter';
import { maskedJson, maskSecrets, maskText } from './mask';
import { getDebugReduxData } from './stateSnapshot';

export enum ErrorReportSeverity {
  Error = 'error',
  Warning = 'warning',
  Info = 'info',
}

const KEPT_BREADCRUMBS = 50;
const breadcrumbs: Breadcrumb[] = [];

const leaveBreadcrumb = (text: string, metadata?: unknown) => {
  // Masking on entry also copies records and lists, so later changes to them do not alter the
  // breadcrumb.
  breadcrumbs.push({ text: maskText(text), metadata: maskSecrets(metadata), time: Date.now() });
  if (breadcrumbs.length > KEPT_BREADCRUMBS) breadcrumbs.shift();
};

export const log = (text: string) => leaveBreadcrumb(text);

export const logNetworkResponse = (text: string, metadata: Record<string, unknown>) =>
  leaveBreadcrumb(text, metadata);

/**
 * Arrays, class instances and Errors fail this test, so metadataEntries gives no entries for them.
 */
const isPlainRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** The entries made before a value fails to become text are kept. */
const metadataEntries = (metadata: unknown) => {
  const entries: Record<string, string> = {};
  if (!isPlainRecord(metadata)) return entries;
  try {
    const masked = maskSecrets(metadata) as Record<string, unknown>;
    // An undefined value has no JSON and becomes an empty text. A text keeps its quotes, so it can
    // be told from a number: '1' gives "1" with quotes, 1 gives it without.
    for (const [key, value] of Object.entries(masked)) entries[key] = JSON.stringify(value) ?? '';
  } catch {
    // A bigint makes JSON.stringify throw, for one: { a: 1, b: 2n } ends as a with '1' plus this
    // entry.
    entries.metadata = 'error while parsing';
  }
  return entries;
};

/**
 * Sections are records, so a list is keyed by position: ['x', 'y'] becomes { 0: 'x', 1: 'y' }.
 */
const numbered = (texts: readonly string[]) => Object.fromEntries(texts.map((text, index) => [index, text]));

/** Tells the crash-reporting service about a failure. Never fails itself. */
export const reportError = (
  error: unknown,
  metadata: unknown = {},
  severity: ErrorReportSeverity = ErrorReportSeverity.Info,
) => {
  try {
    // A thrown value that is no Error is wrapped: 'no' is sent with the name Error and the message
    // 'no', and its stack begins here, not where it was thrown.
    const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
    sendReport({
      appVersion,
      releaseStage: AppEnvironment,
      name,
      message: maskText(message),
      stack: stack && maskText(stack),
      severity,
      sections: {
        tvxData: { DeviceID: Device.deviceID },
        tvx_metadata: metadataEntries(metadata),
        state: Object.fromEntries(getDebugReduxData()),
        errors: numbered(BugReportUtils.errors.map(maskText)),
        extraLog: numbered(BugReportUtils.extraLog.map(maskText)),
        actions: numbered(AppStateLogger.previousActions.map(maskedJson)),
      },
      breadcrumbs: [...breadcrumbs],
    });
  } catch {
    // A report that cannot be made must not become a second failure.
  }
};

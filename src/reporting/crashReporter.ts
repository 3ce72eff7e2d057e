import { AppConfig, AppEnvironment, Environment } from '@/platform/config';

export type CrashReport = {
  appVersion: string;
  releaseStage: Environment;
  name: string;
  message: string;
  stack?: string;
  severity: string;
  /** Section name to entries, all texts. */
  sections: Record<string, Record<string, string>>;
  breadcrumbs: readonly Breadcrumb[];
};

export type Breadcrumb = {
  text: string;
  metadata?: unknown;
  time: number;
};

export type CrashReporter = {
  send: (report: CrashReport) => void;
};

/** Each holds the whole state as text. */
const KEPT = 10;

/** Keeps the last reports in memory. Stands in until a build names a crash-reporting service. */
export class RecordingCrashReporter implements CrashReporter {
  readonly reports: CrashReport[] = [];

  send(report: CrashReport) {
    this.reports.push(report);
    if (this.reports.length > KEPT) this.reports.shift();
  }
}

const reportingStages: readonly Environment[] = [Environment.DEV, Environment.BETA, Environment.LIVE];

/** Builds on a developer's desk keep their reports to themselves. */
export const sendsReports = (environment: Environment) => reportingStages.includes(environment);

export const recordedReports = new RecordingCrashReporter();

let reporter: CrashReporter = recordedReports;

/** For a build with a key: the adapter of its crash-reporting service. */
export const setCrashReporter = (adapter: CrashReporter) => {
  if (AppConfig.CrashReportKey && sendsReports(AppEnvironment)) reporter = adapter;
};

export const sendReport = (report: CrashReport) => reporter.send(report);

import type { SentRequest } from './types';

export type NetworkLogRecord = {
  /** Files a report of its own. */
  autoReport: boolean;
  /** Name of that report. */
  logName?: string;
  httpStatus: number;
  code?: number;
  url?: string;
  /** Diagnostic lines. */
  info: readonly unknown[];
  config?: SentRequest;
};

export type Log = (record: NetworkLogRecord) => void;

import type { ApiResult, RequestConfig } from './types';

export const CORRELATION_HEADER = 'TVX-Correlation-Id';

export const TVXHeaders = {
  Referrer: 'TVX-Referrer',
  FlowID: 'TVX-FD',
} as const;

export const withApiVersion = (version: string): RequestConfig => ({
  headers: { 'TVX-Api-Version': version },
});

export const withMergePatch = (config?: RequestConfig): RequestConfig => ({
  ...config,
  headers: { 'Content-Type': 'application/merge-patch+json' },
});

/** Ties the request to the flow it belongs to; a flow that has no id yet sends an empty one. */
export const addArchivingHeader = (flowId?: string, config?: RequestConfig): RequestConfig => ({
  ...config,
  headers: { ...config?.headers, [TVXHeaders.FlowID]: flowId ?? '' },
});

export const getFlowIDFrom = (result: ApiResult): string | undefined =>
  result.headers?.[TVXHeaders.FlowID] ?? result.headers?.[TVXHeaders.FlowID.toLowerCase()];

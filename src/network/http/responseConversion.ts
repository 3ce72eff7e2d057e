/*
 * Turns what the transport brought back into the result that the rest of the app handles. An
 * outcome without a problem becomes a success, a failure without a usable answer takes its code
 * from the kind of problem, and a refusal by the service takes its details from the body. Texts,
 * code and actions in that body are checked for their type first, with a fallback for what does
 * not fit.
 */
import { isRecord } from '@/util/misc/values';
import { AppErrorCode, type PendingAction } from './errorCodes';
import type { Outcome } from './transport';
import { ApiError, ApiResponseSuccess, type ApiResult, type Headers } from './types';

export type FailureDiagnostics = {
  requestCorrelation?: Headers | 'N/A';
  responseCorrelation?: Headers | 'N/A';
  name?: string;
  message?: string;
  errorCode?: string;
  url?: string;
  stack?: string;
};

const diagnosticsOf = ({ failure, headers, config }: Outcome): FailureDiagnostics =>
  failure
    ? {
        requestCorrelation: config.headers ?? 'N/A',
        responseCorrelation: headers ?? 'N/A',
        name: failure.name,
        message: failure.message,
        errorCode: failure.code,
        url: config.url ?? '',
        stack: failure.stack,
      }
    : {};

const textOrNone = (value: unknown) => (typeof value === 'string' ? value : undefined);

/**
 * An empty list counts as no actions. `[{ title: 5 }]` gives one action with title '', message ''
 * and links [].
 */
const pendingActionsOf = (actions: unknown): PendingAction[] | undefined => {
  if (!Array.isArray(actions)) return undefined;
  const readable = actions.filter(isRecord).map(action => ({
    ...action,
    title: textOrNone(action.title) ?? '',
    message: textOrNone(action.message) ?? '',
    links: Array.isArray(action.links) ? action.links.filter(isRecord) : [],
  })) as unknown as PendingAction[];
  return readable.length > 0 ? readable : undefined;
};

export const convertApiResponse = <T>(outcome: Outcome): ApiResult<T> => {
  const { problem, data, headers, config, duration } = outcome;
  // `||` and not `??`: a status of 0 becomes -1 as well, so that "no answer" has one value.
  const status = outcome.status || -1;
  if (!problem) return new ApiResponseSuccess<T>(status, data as T, headers, config, duration);

  const diagnostics = diagnosticsOf(outcome);
  if (problem !== 'CLIENT_ERROR' && problem !== 'SERVER_ERROR') {
    const title = 'Oops something happened';
    return new ApiError(
      status,
      AppErrorCode[problem],
      problem,
      title,
      diagnostics,
      headers,
      config,
      duration,
    );
  }
  // The status stays, so a 401 without a body still reads as a 401.
  if (data === undefined || data === null || data === '')
    return new ApiError(status, -1, '', 'No data', diagnostics, headers, config, duration);

  const body: Record<string, unknown> = isRecord(data) ? data : {};
  // `||` lets an empty `error_description` give way to `message`.
  const error = new ApiError(
    status,
    typeof body.code === 'number' ? body.code : undefined,
    textOrNone(body.error_description) || textOrNone(body.message),
    textOrNone(body.title),
    diagnostics,
    headers,
    config,
    duration,
    textOrNone(body.error_uri),
    body.fieldErrors,
  );
  error.actions = pendingActionsOf(body.actions);
  return error;
};

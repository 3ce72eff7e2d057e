/*
 * Turns a caught value into an ApiError: one that already is passes unchanged, an ApplicationError
 * keeps its own code, and the rest become FATAL_ERROR. New ones carry status -1 and the original
 * value.
 */
import { ApplicationError } from '@/util/domain/application';
import { AppErrorCode } from './errorCodes';
import { ApiError } from './types';

const INTERNAL_ERROR = 'Oops! an internal error occurred';
const UNEXPECTED = 'An unexpected internal error occurred. If this issue persist please contact tech support';

/**
 * Thrown values need not be errors: `'x'` gives `x`, `{ message: 'm' }` gives `m`, and `{}`, which
 * would read `[object Object]`, gives the general text.
 */
const textOf = (value: unknown) => {
  if (value === undefined || value === null) return UNEXPECTED;
  if (typeof value !== 'object') return String(value);
  if ('message' in value && value.message) return String(value.message);
  const text = String(value);
  return text === '[object Object]' ? UNEXPECTED : text;
};

/** Whatever was thrown, as the one kind of failure that callers know. */
export const asApiError = (value: unknown): ApiError => {
  if (value instanceof ApiError) return value;
  if (value instanceof ApplicationError)
    return new ApiError(
      -1,
      value.code,
      `Error: ${value.message}`,
      'Oops! an internal application error occurred',
      value,
    );
  const message = value instanceof Error ? `${value.name}: ${value.message}` : textOf(value);
  return new ApiError(-1, AppErrorCode.FATAL_ERROR, message, INTERNAL_ERROR, value);
};

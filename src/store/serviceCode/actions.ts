/*
 * Carries the life of a service code: asking for it, disposing of it and reporting how the request
 * ended.
 */
import { action, type ActionResponse } from '@/store/core/actions';

export const shouldRequestServiceCode = action('SHOULD_REQUEST_SERVICE_CODE', (isUserSignedIn: boolean) => ({
  isUserSignedIn,
}));

export const shouldDisposeServiceCode = action('SHOULD_DISPOSE_SERVICE_CODE');

/**
 * The error of a failed request is not passed on; success is false and the code undefined.
 */
export const serviceCodeRequestCompleted = action(
  'REQUEST_SERVICE_CODE_REQUEST_COMPLETED',
  (response: ActionResponse<{ serviceCode?: string } | undefined>) => ({
    success: response.success,
    serviceCode: response.success ? response.payload?.serviceCode : undefined,
  }),
);

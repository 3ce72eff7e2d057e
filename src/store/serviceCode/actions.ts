export enum ServiceCodeAction {
  Request = 'SHOULD_REQUEST_SERVICE_CODE',
  Dispose = 'SHOULD_DISPOSE_SERVICE_CODE',
  RequestCompleted = 'REQUEST_SERVICE_CODE_REQUEST_COMPLETED',
}

export const shouldRequestServiceCode = (isUserSignedIn: boolean) => ({
  type: ServiceCodeAction.Request,
  isUserSignedIn,
});

export const shouldDisposeServiceCode = () => ({ type: ServiceCodeAction.Dispose });

export const serviceCodeRequestCompleted = (success: boolean, serviceCode?: string) => ({
  type: ServiceCodeAction.RequestCompleted,
  success,
  serviceCode,
});

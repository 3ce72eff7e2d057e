/*
 * Builds the app's services once, on first import, from the configured root, the authentication
 * storage and the shared cancelation manager.
 */
import { AppConfig } from '@/platform/config';
import { UserAuthenticationStorage } from './authenticationStorage';
import { createApiServices } from './createApiServices';
import { mobileCancelManager } from './requestCancelation';

export const { rawApiService, standardApiService, tokenRefresher } = createApiServices(
  AppConfig.ApiRoot,
  UserAuthenticationStorage,
  mobileCancelManager,
);

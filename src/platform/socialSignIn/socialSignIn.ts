/*
 * Picks, once at load, the trial providers for the local environment and the real ones elsewhere.
 */
import { AppEnvironment, Environment } from '@/platform/config';
import { providers } from './providers';
import { trialProviders } from './trial';

export const socialSignIn = AppEnvironment === Environment.LOCAL ? trialProviders : providers;

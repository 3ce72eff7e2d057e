import Constants from 'expo-constants';
import { Platform } from 'react-native';

export enum Environment {
  LOCAL = 'LOCAL',
  DEV = 'DEV',
  BETA = 'BETA',
  LIVE = 'LIVE',
  Storybook = 'Storybook',
}

const environmentOfSuffix: Record<string, Environment> = {
  '.debug': Environment.LOCAL,
  '.betagoogle': Environment.BETA,
  '.beta': Environment.BETA,
  '.preview': Environment.BETA,
  '.dev': Environment.DEV,
  '.storybook': Environment.Storybook,
};

/** An unknown build runs as the live app: a customer must never end up on a test service. */
const environmentFor = (buildSuffix: string | undefined): Environment =>
  environmentOfSuffix[buildSuffix ?? ''] ?? Environment.LIVE;

type BuildSettings = Partial<
  Record<
    | 'buildNumber'
    | 'buildSuffix'
    | 'apiRoot'
    | 'membersRoot'
    | 'clientCredentials'
    | 'iosClientCredentials'
    | 'telemetryKey'
    | 'crashReportKey'
    | 'maintenanceUrl'
    | 'googleWebClientId'
    | 'googleIosClientId'
    | 'facebookAppId'
    | 'appleClientId'
    | 'appleRedirectUri'
    | 'supportEmail'
    | 'mapTiles'
    | 'mapSite',
    string
  >
> & { systemAnimations?: boolean };

const build = (Constants.expoConfig?.extra ?? {}) as BuildSettings;

/** The browser tests point one bundle at many services: the page may name its own. */
const pageSettings: BuildSettings =
  (globalThis as { TRELVIX_SETTINGS?: BuildSettings }).TRELVIX_SETTINGS ?? {};

const setting = { ...build, ...pageSettings };

export const BUILD_NUMBER = setting.buildNumber ?? '0';

export const AppEnvironment = environmentFor(setting.buildSuffix);

export const AppConfig = {
  ApiRoot: setting.apiRoot ?? '',
  AppMembersRoot: setting.membersRoot ?? '',
  Environment: AppEnvironment,
  /** Client id, colon, secret, in Base64: the "Basic" part of a token request. */
  ClientSecret: btoa(
    (Platform.OS === 'ios' && setting.iosClientCredentials) || setting.clientCredentials || '',
  ),
  SystemAnimationEnabled: setting.systemAnimations ?? true,
  InstrumentationKey: setting.telemetryKey ?? '',
  CrashReportKey: setting.crashReportKey ?? '',
  SupportEmail: setting.supportEmail ?? '',
  MapTiles: setting.mapTiles ?? '',
  /** Whoever made the map: what a tap on its link opens. */
  MapSite: setting.mapSite ?? '',
  FacebookAppId: setting.facebookAppId ?? '',
  GoogleIosClientId: setting.googleIosClientId ?? '',
  AppleClientId: setting.appleClientId ?? '',
  AppleRedirectUri: setting.appleRedirectUri ?? '',
} as const;

export const SERVER_MAINTENANCE_URL = setting.maintenanceUrl ?? '';
export const GOOGLE_WEB_CLIENT_ID = setting.googleWebClientId ?? '';
export const FACEBOOK_READ_PERMISSIONS = ['public_profile', 'email'] as const;
/** The service counts in thousands: 10,000,000 bytes, not 10 MiB. */
export const TEN_MB = 10_000_000;
export const FEATURE_TRUCKING_AUTHORITY = 'TA';
export const FEATURE_ROADSIDE_ASSISTANCE = 'RA';
export const FEATURE_LOCATION_HOME = 'Home';

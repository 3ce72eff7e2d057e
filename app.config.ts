import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest } from 'expo/config-plugins';

/** Settings that a build may carry; nothing secret has a value here. */
const setting = (name: string) => process.env[name] ?? undefined;

const facebookAppId = setting('TRELVIX_FACEBOOK_APP_ID');
const googleIosClientId = setting('TRELVIX_GOOGLE_IOS_CLIENT_ID');

/** Only builds that carry the ids can take these in. */
const socialSignIn: ExpoConfig['plugins'] = [
  ...(facebookAppId
    ? [
        [
          'react-native-fbsdk-next',
          {
            appID: facebookAppId,
            clientToken: setting('TRELVIX_FACEBOOK_CLIENT_TOKEN'),
            displayName: 'Trelvix',
            scheme: `fb${facebookAppId}`,
            // Android signs nobody in without it.
            isAutoInitEnabled: true,
          },
        ] satisfies [string, object],
      ]
    : []),
  ...(googleIosClientId
    ? [
        [
          '@react-native-google-signin/google-signin',
          { iosUrlScheme: googleIosClientId.split('.').reverse().join('.') },
        ] satisfies [string, object],
      ]
    : []),
];

const whileInUse = 'Trelvix uses your location to find loads near you.';
const always =
  'Trelvix uses your location to find loads near you and to show your posted trucks where they are, also while the app is closed.';

/** Only builds with the native part that follows the truck may ask to do so while the app is closed. */
const hasTracker = setting('TRELVIX_LOCATION_TRACKER') === 'true';

const locationUse = {
  locationWhenInUsePermission: whileInUse,
  locationAlwaysPermission: hasTracker && always,
  locationAlwaysAndWhenInUsePermission: hasTracker && always,
  motionUsagePermission: false,
  isIosBackgroundLocationEnabled: hasTracker,
  isAndroidBackgroundLocationEnabled: hasTracker,
};

/** What the app shows next, so that the start does not flicker. */
const splash = {
  image: './assets/splash.png',
  imageWidth: 180,
  backgroundColor: '#F7F9FB',
  dark: { image: './assets/splash-dark.png', backgroundColor: '#232323' },
};

/** For the truck's papers: scanned, photographed or chosen. */
const pictureUse = {
  cameraPermission: 'Trelvix uses the camera to scan your documents and take photos of them.',
  photosPermission:
    'Trelvix opens your photos so that you can upload documents, your picture or your company logo.',
  microphonePermission: false,
};

/** Links of the members site open the app, where the site vouches for it. */
const membersRoot = setting('TRELVIX_MEMBERS_ROOT');
const members = membersRoot ? new URL(membersRoot) : undefined;
const signInPath = `${members?.pathname.replace(/\/$/, '')}/verifiedLogin`;

/** Android wants it as a number, iOS as a text, and neither reaches the browser: `extra` takes it there. */
const buildNumber = 345;

/** Android tells of other apps only for the kinds of address that are named here. */
const withLinkQueries = (original: ExpoConfig): ExpoConfig =>
  withAndroidManifest(original, modified => {
    modified.modResults.manifest.queries.push({
      intent: ['tel', 'mailto', 'skype'].map(scheme => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      })),
    });
    return modified;
  });

const config: ExpoConfig = {
  name: 'Trelvix',
  slug: 'trelvix',
  scheme: 'tvxlink',
  version: '4.12.0',
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  icon: './assets/icon.png',
  ios: {
    bundleIdentifier: 'com.trelvix.carrier',
    buildNumber: String(buildNumber),
    supportsTablet: true,
    entitlements: { 'com.apple.developer.applesignin': ['Default'] },
    infoPlist: { LSApplicationQueriesSchemes: ['skype'] },
    ...(members && { associatedDomains: [`applinks:${members.hostname}`] }),
  },
  android: {
    ...(members && {
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          category: ['BROWSABLE', 'DEFAULT'],
          data: [{ scheme: 'https', host: members.hostname, pathPrefix: signInPath }],
        },
      ],
    }),
    package: 'com.trelvix.carrier',
    // Of the project at Google; without it Android gets no push messages.
    googleServicesFile: setting('TRELVIX_GOOGLE_SERVICES_FILE'),
    versionCode: buildNumber,
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#00B529' },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  plugins: [
    'expo-font',
    'expo-secure-store',
    'expo-localization',
    ['expo-splash-screen', splash],
    ['expo-location', locationUse],
    // Android fills what is not transparent in the small icon of a push message.
    ['expo-notifications', { icon: './assets/notification-icon.png' }],
    ['expo-image-picker', pictureUse],
    ['react-native-document-scanner-plugin', { cameraPermission: pictureUse.cameraPermission }],
    ...socialSignIn,
  ],
  extra: {
    // Expo takes src/app for the folder of its own router, and says so at each start unless it is told.
    router: { root: 'src/app' },
    buildNumber: String(buildNumber),
    buildSuffix: setting('TRELVIX_BUILD_SUFFIX'),
    apiRoot: setting('TRELVIX_API_ROOT'),
    membersRoot,
    clientCredentials: setting('TRELVIX_CLIENT_CREDENTIALS'),
    // Where iOS has its own.
    iosClientCredentials: setting('TRELVIX_IOS_CLIENT_CREDENTIALS'),
    telemetryKey: setting('TRELVIX_TELEMETRY_KEY'),
    crashReportKey: setting('TRELVIX_CRASH_REPORT_KEY'),
    maintenanceUrl: setting('TRELVIX_MAINTENANCE_URL'),
    googleWebClientId: setting('TRELVIX_GOOGLE_WEB_CLIENT_ID'),
    googleIosClientId,
    facebookAppId,
    appleClientId: setting('TRELVIX_APPLE_CLIENT_ID'),
    appleRedirectUri: setting('TRELVIX_APPLE_REDIRECT_URI'),
    supportEmail: setting('TRELVIX_SUPPORT_EMAIL') ?? 'support@trelvix.example',
    supportPhone: setting('TRELVIX_SUPPORT_PHONE') ?? '+18005550100',
    storeLinkIOS: setting('TRELVIX_STORE_LINK_IOS'),
    storeLinkAndroid: setting('TRELVIX_STORE_LINK_ANDROID'),
    mapTiles: setting('TRELVIX_MAP_TILES'),
    mapSite: setting('TRELVIX_MAP_SITE'),
    systemAnimations: process.env.TRELVIX_SYSTEM_ANIMATIONS !== 'false',
  },
};

export default withLinkQueries(config);

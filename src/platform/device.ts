/*
 * Gathers the facts about the device into one constant while the module loads. The reported window
 * is repaired first, and the flags for small screens, the notch and a tablet-sized browser are
 * then worked out from the repaired size. The device id is also read at that moment, so it must be
 * prepared before this module is first imported.
 */
import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as ExpoDevice from 'expo-device';
import { Dimensions, Platform, type ScaledSize } from 'react-native';
import { AppEnvironment, BUILD_NUMBER, Environment } from './config';
import { getDeviceId } from './deviceId';

export enum DeviceScreenSizes {
  IPHONE_SE_WIDTH = 320,
  IPHONE_SE_HEIGHT = 568,
  TABLET_MINIMUM_WIDTH = 600,
}

type Size = { width: number; height: number };

/**
 * The first entry that lists the model wins. Sizes are in the layout units of the window, not in
 * physical pixels.
 */
const modelsOfSize: readonly [Size, readonly string[]][] = [
  [
    { width: 375, height: 667 },
    ['iPhone7,2', 'iPhone8,1', 'iPhone9,1', 'iPhone9,3', 'iPhone10,1', 'iPhone10,4', 'iPhone12,8'],
  ],
  [
    { width: 414, height: 736 },
    ['iPhone7,1', 'iPhone8,2', 'iPhone9,2', 'iPhone9,4', 'iPhone10,2', 'iPhone10,5'],
  ],
  [{ width: 375, height: 812 }, ['iPhone10,3', 'iPhone10,6', 'iPhone11,2', 'iPhone12,3', 'iPhone13,1']],
  [{ width: 414, height: 896 }, ['iPhone11,8', 'iPhone11,6', 'iPhone11,4', 'iPhone12,1', 'iPhone12,5']],
  [{ width: 390, height: 844 }, ['iPhone13,2', 'iPhone13,3']],
  [{ width: 428, height: 926 }, ['iPhone13,4']],
];

/** Some iPhones report an empty window while they start; the model then tells the size. */
const windowSizeFor = (reported: Size, isiOS: boolean, modelId: string | null): Size => {
  // One empty side is enough to distrust both. Other platforms keep what they report, even a zero.
  if (!isiOS || (reported.width > 0 && reported.height > 0)) return reported;
  // An empty window on 'iPhone13,2' becomes 390 x 844, which counts as having a notch. A model
  // that is not listed falls back to 320 x 568, which counts as small and without one.
  const known = modelsOfSize.find(([, models]) => modelId !== null && models.includes(modelId));
  return (
    known?.[0] ?? { width: DeviceScreenSizes.IPHONE_SE_WIDTH, height: DeviceScreenSizes.IPHONE_SE_HEIGHT }
  );
};

export const appVersion = Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '0.0.0';
export const buildNumber = Application.nativeBuildVersion ?? BUILD_NUMBER;

const visibleVersion = (isiOS: boolean, environment: Environment, version: string, build: string) => {
  // Version 5.1.0, build 12, in beta reads "5.1.0-beta (12)" on iOS, but "5.1.0 (12)" on Android
  // or in the live app.
  const suffix = isiOS && environment !== Environment.LIVE ? `-${environment.toLowerCase()}` : '';
  return `${version}${suffix} (${build})`;
};

const isiOS = Platform.OS === 'ios';
const reportedWindow: ScaledSize = Dimensions.get('window');
const { width, height } = windowSizeFor(reportedWindow, isiOS, ExpoDevice.modelId ?? null);
const version: number | string = Platform.OS === 'web' ? '' : Platform.Version;
/**
 * iOS gives a string such as '17.4', which becomes 17; Android gives its API level, so 34 stays
 * 34. The browser's empty string becomes NaN, which `Device` shows as undefined.
 */
const majorVersion = parseInt(String(version).split('.')[0] ?? '', 10);

/** What is known of the phone when the app starts. Rotation or a resized window change nothing here. */
export const Device = {
  isiOS,
  isTablet:
    Platform.OS === 'web'
      ? Math.min(width, height) >= DeviceScreenSizes.TABLET_MINIMUM_WIDTH
      : ExpoDevice.deviceType === ExpoDevice.DeviceType.TABLET,
  deviceID: getDeviceId(),
  /** No notification reaches a page. */
  canBeNotified: Platform.OS !== 'web',
  model: (ExpoDevice.modelName ?? '').replace(/[\r\n]/g, ''),
  width,
  height,
  isSmall: width <= 360,
  isSmallHeight: height < 600,
  isWidthSmallerThanTabletWidth: width < DeviceScreenSizes.TABLET_MINIMUM_WIDTH,
  /** The service knows two kinds of app; the browser counts as the Android one. */
  os: isiOS ? ('ios' as const) : ('android' as const),
  version,
  systemVersion: ExpoDevice.osVersion ?? '',
  visibleAppVersion: visibleVersion(isiOS, AppEnvironment, appVersion, buildNumber),
  hasNotch: isiOS && height >= 812,
  majorVersion: Number.isNaN(majorVersion) ? undefined : majorVersion,
};

export type DeviceFacts = typeof Device;

/**
 * Keeps the raw size as reported, not the repaired one, and is undefined when no repair was
 * needed.
 */
export const problematicReceivedWindowDimensions =
  isiOS && (reportedWindow.width <= 0 || reportedWindow.height <= 0) ? reportedWindow : undefined;

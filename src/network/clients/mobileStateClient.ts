/*
 * Tells the service about this installation and asks whether its version may still be used. The
 * version check reads the device and build constants directly, while the push registration
 * describes the device that the caller passes in. Location permissions are first translated into
 * the service's own words.
 */
import { BaseClient } from '@/network/http/apiFacade';
import { AppEnvironment, Environment } from '@/platform/config';
import { appVersion, buildNumber, Device } from '@/platform/device';
import { LocationPermissionStatus } from '@/util/domain/region';
import { path } from './path';
import { replace } from './replace';

export enum VersionStatus {
  OK = 'Ok',
  /** A newer version is there; this one still works. */
  WARNING = 'Warning',
  UPDATE = 'ShouldUpdate',
  UNSUPPORTED = 'Unsupported',
}

/**
 * `checkStatus` is plain text, so a caller has to expect values that `VersionStatus` does not
 * list.
 */
export type VersionAnswer = { checkStatus?: string; updateLink?: string };

/**
 * An environment without an entry is reported as "dev".
 */
const buildConfigurations: Partial<Record<Environment, string>> = {
  [Environment.BETA]: 'Beta',
  [Environment.LIVE]: 'Release',
};

/**
 * A permission without an entry is reported as "NotDetermined".
 */
const locationStatuses: Partial<Record<LocationPermissionStatus, string>> = {
  [LocationPermissionStatus.GRANTED]: 'AuthorizedAlways',
  [LocationPermissionStatus.DENIED]: 'Denied',
  [LocationPermissionStatus.NEVER_ASK_AGAIN_ANDROID]: 'Denied',
  [LocationPermissionStatus.ALLOWED_IN_APP]: 'AuthorizedWhenInUse',
};

type PushDevice = Pick<typeof Device, 'deviceID' | 'os' | 'version'> & { token?: string };

/**
 * `enabled` and `authorizationStatus` come from the same flag and cannot disagree: allowed gives
 * true and 1, refused gives false and 2.
 */
const registrationOf = ({ deviceID, token, os, version }: PushDevice, isAllowed: boolean) => ({
  deviceId: deviceID,
  token,
  os,
  osVersion: version,
  enabled: isAllowed,
  authorizationStatus: isAllowed ? 1 : 2,
  notificationVersion: 2,
});

/** What the service knows of this installation. */
export class MobileStateClient extends BaseClient {
  checkAppVersion$() {
    return this.api.get$<VersionAnswer | undefined>('/mobilecontrol/checkversion', {
      applicationId: Device.deviceID,
      deviceOS: Device.isiOS ? 'iOS' : 'Android',
      version: `${appVersion.split('-')[0]}.${buildNumber}`,
      osVersion: Device.version,
      buildConfiguration: buildConfigurations[AppEnvironment] ?? 'dev',
    });
  }

  /**
   * The device id is in the address as well as in the body; `postNotificationStatus$` sends it in
   * the body alone.
   */
  putNotificationStatus$(device: PushDevice, isAllowed: boolean) {
    return this.api.put$(path`/settings/notification/${device.deviceID}`, registrationOf(device, isAllowed));
  }

  postNotificationStatus$(device: PushDevice, isAllowed: boolean) {
    return this.api.post$('/settings/notification', registrationOf(device, isAllowed));
  }

  getLocationsStatus$() {
    return this.api.get$('/settings', { fields: 'locationservices' });
  }

  /**
   * Switched-off services outweigh the permission: GRANTED with services disabled is still sent as
   * "Denied".
   */
  patchLocationsStatus$(permissionStatus: LocationPermissionStatus, areServicesDisabled: boolean) {
    const status = areServicesDisabled ? 'Denied' : (locationStatuses[permissionStatus] ?? 'NotDetermined');
    return this.api.patch$('/settings/locationservices/device', replace({ status }));
  }
}

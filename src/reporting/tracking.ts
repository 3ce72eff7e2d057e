/*
 * Builds tagged records of user actions and hands them to a sender that is supplied at run time.
 * The create functions are pure: they pair a tag with its data and send nothing. A record goes out
 * through track, which calls whatever function the module variable `action` holds. Until
 * connectTracking has replaced that function, records are dropped, not queued.
 */
import { appVersion, buildNumber, Device } from '@/platform/device';

export enum TrackingTag {
  LoadAction = 'LoadActionTracking',
  IOSLocationPermissionPopupAction = 'MobileActionTracking',
  Communication = 'CommunicationTracking',
  VendorTracking = 'VendorTracking',
  MessagingPartnerPortal = 'MessagingPartnerPortal',
  CallCarrier = 'CallCarrier',
}

export enum LoadActionName {
  Booked = 'Booked',
  NotBooked = 'NotBooked',
  Unbooked = 'Unbooked',
  TryAgain = 'WillTryAgain',
  FueldAdvance = 'WantFuelAdvance',
}

export enum PromptTrackingActionName {
  Prompt1Dismiss = 'Prompt1Dismiss',
  Prompt2Dismiss = 'Prompt2Dismiss',
  Prompt3Dismiss = 'Prompt3Dismiss',
  Prompt3DontPrompt = 'Prompt3DontPrompt',
  Prompt3Settings = 'Prompt3Settings',
}

export enum CommunicationEvent {
  MessageOffline = 'MessageOffline',
  CallLoad = 'CallLoad',
}

export enum TrackingDataConversationStatus {
  Started = 'Started',
  Empty = 'Empty',
  Inconclusive = 'Inconclusive',
}

export enum VhubEvent {
  BookItWith = 'BookItWith',
  Proceed = 'ThirdPartyRedirect',
}

export enum VendorName {
  VhubBooking = 'VhubBooking',
}

type TrackingRecord = {
  tag: TrackingTag;
  data: Record<string, unknown>;
};

/**
 * The three parts become one name: screen `Details`, action TryAgain and source `Push` give
 * `Details-WillTryAgain-Push`. It uses the enum's value, which differs from the member name here.
 */
export const createLoadActionTrackData = (
  loadUid: string | number,
  actionName: LoadActionName,
  screenLocation: string,
  source: string,
): TrackingRecord => ({
  tag: TrackingTag.LoadAction,
  data: { LoadUid: loadUid, LoadActionName: `${screenLocation}-${actionName}-${source}` },
});

export const createIOSPermissionPopupTrackData = (actionName: PromptTrackingActionName): TrackingRecord => ({
  tag: TrackingTag.IOSLocationPermissionPopupAction,
  data: { actionName },
});

/**
 * Without a conversation the two optional keys are still present in data, with the value
 * undefined.
 */
export const createCallLoadTrackData = (
  loadID: string | number,
  currentScreen: string,
  previousScreen: string,
  conversationID?: string | number,
  conversationStatus?: TrackingDataConversationStatus,
): TrackingRecord => ({
  tag: TrackingTag.Communication,
  data: {
    eventName: CommunicationEvent.CallLoad,
    loadID,
    conversationID,
    conversationStatus,
    currentScreen,
    previousScreen,
  },
});

export const createVhubBookingTrackData = (event: VhubEvent, loadID: string | number): TrackingRecord => ({
  tag: TrackingTag.VendorTracking,
  data: { event, loadID, vendorName: VendorName.VhubBooking },
});

/** Sends a record to the service; the request layer provides it, so that this room needs no network. */
type Send = (record: { tag: string; data: Record<string, unknown> }) => void;

const commonTrackingFields = () => ({
  ApplicationVersion: `${appVersion.split('-')[0]}.${buildNumber}`,
  DeviceId: Device.deviceID,
  ApplicationBuild: parseInt(buildNumber, 10) || 0,
  ApplicationOs: Device.isiOS ? 'iOS' : 'Android',
  ApplicationOsVersion: Device.systemVersion,
});

/**
 * The record's data is spread last, so its own field wins over a common one of the same name.
 */
export const createTrackAction =
  (send: Send, common: Record<string, unknown>) =>
  ({ tag, data }: TrackingRecord) =>
    send({ tag, data: { ...common, ...data } });

/**
 * Does nothing at first, so callers may track before a connection exists.
 */
let action: (record: TrackingRecord) => void = () => undefined;

/** Called once, when the service can be reached. */
export const connectTracking = (send: Send) => {
  // The common fields are read here once and reused for the records that follow.
  action = createTrackAction(send, commonTrackingFields());
};

/**
 * Looks up `action` at the time of the call, so modules that imported track earlier reach the
 * connected sender too.
 */
export const track = (record: TrackingRecord) => action(record);

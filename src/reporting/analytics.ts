/*
 * Sends screen views, events and user data to the current analytics client, which is the in-memory
 * recorder until setAnalyticsClient replaces it. Calls to the client go through quietly, so one
 * that throws does not disturb the code that reported. A screen change also leaves a breadcrumb
 * for crash reports, even when the client failed.
 */
import { quietly } from './quietly';
import { log } from './reportError';

export enum AnalyticsEvent {
  ButtonClick = 'click',
  PhoneDial = 'phoneDial',
  Log = 'log',
}

export enum AnalyticsAction {
  Submit = 'Submit',
  Check = 'Check',
  UnCheck = 'Uncheck',
  Call = 'Call',
}

export type AnalyticsClient = {
  logScreenView: (name: string) => void;
  logEvent: (name: string, params?: Record<string, unknown>) => void;
  setUserId: (id: string) => void;
  setUserProperties: (properties: Record<string, string>) => void;
};

const KEPT = 200;

/** Keeps the last events in memory. Stands in until a build names an analytics service. */
export class RecordingAnalytics implements AnalyticsClient {
  readonly events: { name: string; params?: Record<string, unknown> }[] = [];
  readonly screens: string[] = [];
  userId = '';
  properties: Record<string, string> = {};

  logScreenView(name: string) {
    this.screens.push(name);
    // Each call adds one entry, so dropping one is enough: the 201st screen pushes out the first.
    if (this.screens.length > KEPT) this.screens.shift();
  }
  logEvent(name: string, params?: Record<string, unknown>) {
    this.events.push({ name, params });
    if (this.events.length > KEPT) this.events.shift();
  }
  setUserId(id: string) {
    this.userId = id;
  }
  setUserProperties(properties: Record<string, string>) {
    this.properties = properties;
  }
}

export const recordedAnalytics = new RecordingAnalytics();
/**
 * Read anew at each call, so a client set later gets what comes from then on; what the recorder
 * already holds is not handed over.
 */
let client: AnalyticsClient = recordedAnalytics;

export const setAnalyticsClient = (adapter: AnalyticsClient) => {
  client = adapter;
};

const LONGEST_NAME = 31;
/**
 * Other characters vanish and are not replaced: 'Sign in!' becomes 'Signin'.
 */
const strip = (text: string) => text.replace(/[^A-Za-z0-9_]/g, '');

export const eventName = (category: string, action: string, label: string) => {
  const end = strip(label);
  // The label is kept whole and the start is cut to what it leaves: a label of 10 characters
  // leaves 21 for category and action, one of 31 or more leaves none.
  const start = strip(`${category}_${action}`).slice(0, Math.max(0, LONGEST_NAME - end.length));
  return `${start}_${end}`;
};

export const logEvent = (category: string, action: string, label: string, params?: Record<string, unknown>) =>
  quietly(() => client.logEvent(eventName(category, action, label), params));

export const logScreenChange = (name: string) => {
  quietly(() => client.logScreenView(name));
  log(`@:${name}`);
};

export type AnalyticsUser = {
  id?: string | number;
  companyId?: string | number;
  companyCity?: string;
  companyState?: string;
  companyCountry?: string;
};

export const logUserInfo = (profile: AnalyticsUser) =>
  quietly(() => {
    // An id of 42 goes out as '42' and a missing one as an empty text, never as 'undefined'.
    client.setUserId(String(profile.id ?? ''));
    client.setUserProperties({
      companyGuid: String(profile.companyId ?? ''),
      companyCity: profile.companyCity ?? '',
      companyState: profile.companyState ?? '',
      companyCountry: profile.companyCountry ?? '',
    });
  });

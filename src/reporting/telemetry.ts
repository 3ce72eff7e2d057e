import { AppConfig } from '@/platform/config';
import { quietly } from './quietly';

export type TelemetryClient = {
  trackPageView: (page: { name: string }) => void;
};

const KEPT = 200;

/** Keeps the last page views in memory. Stands in until a build names a telemetry service. */
export class RecordingTelemetry implements TelemetryClient {
  readonly pages: string[] = [];

  trackPageView({ name }: { name: string }) {
    this.pages.push(name);
    if (this.pages.length > KEPT) this.pages.shift();
  }
}

let client: TelemetryClient = new RecordingTelemetry();

/** For a build with a key: the adapter of its telemetry service. */
export const setTelemetryClient = (adapter: TelemetryClient) => {
  if (AppConfig.InstrumentationKey) client = adapter;
};

export const appInsights: TelemetryClient = {
  trackPageView: page => quietly(() => client.trackPageView(page)),
};

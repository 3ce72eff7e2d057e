export interface TelemetryClient {
  trackPageView: (page: { name: string }) => void;
}

const KEPT = 200;

/** Keeps the last page views in memory. Stands in until a build names a telemetry service. */
export class RecordingTelemetry implements TelemetryClient {
  readonly pages: string[] = [];

  trackPageView({ name }: { name: string }) {
    this.pages.push(name);
    if (this.pages.length > KEPT) this.pages.shift();
  }
}

export const appInsights: TelemetryClient = new RecordingTelemetry();

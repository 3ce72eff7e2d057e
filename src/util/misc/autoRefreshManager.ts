/** Calls back once every interval while it runs; the first call comes after one whole interval. */
export class AutoRefreshManager {
  /** While false, nothing starts the calls. */
  enabled = true;
  private timer?: ReturnType<typeof setInterval>;

  constructor(
    private readonly callback: () => void,
    private readonly seconds: number,
  ) {}

  startAutoRefresh() {
    if (this.timer === undefined) this.refreshTimer();
  }

  pauseTimer() {
    clearInterval(this.timer);
    this.timer = undefined;
  }

  /** Begins the interval anew from now, also after a pause. */
  refreshTimer() {
    this.pauseTimer();
    // An interval of zero would ask the service without a break.
    if (this.enabled) this.timer = setInterval(this.callback, Math.max(this.seconds, 1) * 1000);
  }
}

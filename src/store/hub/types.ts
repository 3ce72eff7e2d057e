export type HubState = {
  /** How often a connection has come up. After each one, events may have been missed. */
  connections: number;
  /** Screens in front that show live data. */
  liveScreens: number;
};

declare module '@/store/core/types' {
  interface RootState {
    hub: HubState;
  }
}

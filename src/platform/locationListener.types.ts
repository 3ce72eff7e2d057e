/** The native part that follows the truck, also while the app is closed. It reports to the service by itself. */
export type LocationListener = {
  /** Called again with newer settings, it goes on with these. */
  startTracking: (deviceId: string, settings: object, email: string) => void;
  stopTracking: () => void;
  /** Sends the present position at once. */
  pushCurrentLocation: (deviceId: string) => void;
};

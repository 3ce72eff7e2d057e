/** What an earlier version of the app left on the phone. */
export type NativeParameters = {
  /** The service knows the phone by it. */
  deviceId?: string;
  legacyRefreshToken?: string;
  clearLegacyRefreshToken: () => void;
};

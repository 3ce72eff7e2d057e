/** What an earlier version of the app left on the phone. */
export interface NativeParameters {
  legacyRefreshToken?: string;
  clearLegacyRefreshToken: () => void;
}

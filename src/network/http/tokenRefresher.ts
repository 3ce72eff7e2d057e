/** Body of a successful token request. */
export interface TokenResponse {
  access_token: string;
  refresh_token: string;
  /** Seconds. */
  expires_in: number;
  message?: string;
}

export interface TokenRefresher {
  setAuthToken: (tokens: TokenResponse) => void;
  /** Ends the session; gives back the token that it forgot, for the call that signs out on the service. */
  clearTokens: () => string | undefined;
}

/*
 * Signs users in and out and handles requests for password and confirmation mails. The three ways
 * to get a token, by password, by external provider and by refresh token, each encode their own
 * form and share one private method that posts it and checks the answer. Failures reach the
 * subscriber as result values of the same stream.
 */
import { map } from 'rxjs';
import { BaseClient } from '@/network/http/apiFacade';
import { AppErrorCode } from '@/network/http/errorCodes';
import { ApiError, type ApiResult$, authenticationToApiOptions, type Headers } from '@/network/http/types';
import { AppConfig } from '@/platform/config';
import { type ExternalGrantProvider, externalGrantProviderNumber } from '@/util/domain/application';
import { encodeQuery } from '@/util/misc/formEncoding';

/** Body of a successful token request. */
export type TokenResponse = {
  access_token: string;
  refresh_token: string;
  /** Seconds. */
  expires_in: number;
  /** For the user, after a sign-in with Apple. */
  message?: string;
};

/**
 * Accepts a lifetime given as a number or as numeric text, so 3600 and "3600" both pass. Zero,
 * negative values and text that is no number do not.
 */
const isTokenResponse = (data: unknown): data is TokenResponse =>
  typeof data === 'object' &&
  data !== null &&
  'access_token' in data &&
  typeof data.access_token === 'string' &&
  'expires_in' in data &&
  Number(data.expires_in) > 0;

export class AuthenticationClient extends BaseClient {
  login$(username: string, password: string, originalUrl?: string) {
    const form = encodeQuery({ grant_type: 'password', username, password });
    return this.requestToken$(form, originalUrl);
  }

  externalGrantLogin$(
    provider: ExternalGrantProvider,
    ticket: string,
    firstName?: string,
    lastName?: string,
  ) {
    const form = encodeQuery({
      grant_type: 'external_grant',
      external_provider: externalGrantProviderNumber[provider],
      ticket_type: 'token',
      ticket,
      first_name: firstName,
      last_name: lastName,
    });
    return this.requestToken$(form);
  }

  refreshToken$(refreshToken: string, originalUrl?: string) {
    const form = encodeQuery({ grant_type: 'refresh_token', refresh_token: refreshToken });
    return this.requestToken$(form, originalUrl);
  }

  /** Takes the token that `clearTokens` gave back: by now the app has forgotten it. */
  logout$(accessToken: string) {
    const headers = { Authorization: `Bearer ${accessToken}` };
    const options = { ...authenticationToApiOptions(false), outlivesSession: true };
    return this.api.post$('/logout', {}, { headers }, options);
  }

  resetPasswordWithEmail$(email: string) {
    return this.api.post$('/credentials/ForgottenPassword', { email });
  }

  resendConfirmationEmail$() {
    return this.api.post$('/Account/ConfirmationEmail', {});
  }

  /**
   * Overrides the content type because the body is an encoded form, and identifies the app itself
   * rather than a user in the `Authorization` header.
   */
  private requestToken$(form: string, originalUrl?: string): ApiResult$<TokenResponse> {
    const headers: Headers = {
      Authorization: `Basic ${AppConfig.ClientSecret}`,
      'Content-Type': 'application/x-www-form-urlencoded',
    };
    // The header is left out entirely when there is no original address to report.
    if (originalUrl) headers['TVX-Original-Url'] = originalUrl;
    return this.api.post$<TokenResponse>('/token', form, { headers }).pipe(
      map(result => {
        // Failures pass through as they are. A success must also look like a token: an HTML page
        // that came with status 200 is a string, fails the check and becomes a network error.
        if (!result.success || isTokenResponse(result.data)) return result;
        // The sign-in page of a hotel's network answers everything with 200.
        return new ApiError(-1, AppErrorCode.NETWORK_ERROR, 'Not an answer of the token endpoint');
      }),
    );
  }
}

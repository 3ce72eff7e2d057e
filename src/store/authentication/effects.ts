/*
 * Carries out the authentication actions against the service. A sign-in, by password or through a
 * social provider, first gets tokens, then gives them to the token refresher and the storage, and
 * last answers with loginFulfilled, which carries no tokens; at start the stored token is tried
 * instead. Sign-out clears the tokens and tells the service, while password resets and
 * confirmation mails are plain requests with an answer.
 */
import {
  catchError,
  connect,
  exhaustMap,
  forkJoin,
  from,
  map,
  merge,
  mergeMap,
  type Observable,
  of,
  switchMap,
  takeUntil,
  timer,
} from 'rxjs';
import type { TokenResponse } from '@/network/clients/authenticationClient';
import { ApiError, ApiResponseSuccess, type ApiResult$, is401 } from '@/network/http/types';
import type { Services } from '@/network/services';
import { Device } from '@/platform/device';
import { socialSignIn } from '@/platform/socialSignIn/socialSignIn';
import { ErrorReportSeverity, reportError } from '@/reporting/reportError';
import type { ActionOf } from '@/store/core/actions';
import { answer, follow } from '@/store/core/effects';
import type { AppAction, Epic } from '@/store/core/types';
import { ExternalGrantProvider } from '@/util/domain/application';
import {
  checkLogin,
  confirmationEmailSent,
  externalLogin,
  invalidateLogin,
  loginCheckFailed,
  loginFulfilled,
  loginUser,
  resendConfirmationEmail,
  resetPasswordFulfilled,
  resetPasswordWithEmail,
  startupLoginFulfilled,
  userLoggedOut,
} from './actions';
import type { SignInAnswer } from './types';

/**
 * In milliseconds: how long the start waits for the token check.
 */
const LONGEST_SILENCE = 10_000;

/**
 * Only loginUser carries a username, so looking for that field tells the two kinds apart.
 */
type SignIn = ActionOf<typeof loginUser> | ActionOf<typeof externalLogin>;

/**
 * Facebook failures are reported as errors, with a flag that is true on iOS; others as warnings.
 */
const reportSocialFailure = (provider: ExternalGrantProvider, error: unknown) => {
  const isFacebook = provider === ExternalGrantProvider.FACEBOOK;
  reportError(
    error,
    isFacebook ? { isLimitedLogin: Device.isiOS } : {},
    isFacebook ? ErrorReportSeverity.Error : ErrorReportSeverity.Warning,
  );
};

/** A user who cannot be remembered is signed in all the same, until the app closes. */
const tryToStore$ = (step$: Observable<boolean>) =>
  step$.pipe(
    catchError((error: unknown) => {
      reportError(error, {}, ErrorReportSeverity.Warning);
      return of(false);
    }),
  );

export const authenticationEffects = ({
  clients,
  openClients,
  authenticationStorage: storage,
  tokenRefresher,
}: Services): readonly Epic[] => {
  const requestTokens$ = (signIn: SignIn): ApiResult$<TokenResponse> => {
    const client = openClients.authentication;
    if ('username' in signIn) return client.login$(signIn.username, signIn.password);
    const provider = signIn.externalGrantProvider;
    return from(socialSignIn[provider].signIn()).pipe(
      mergeMap(answered => {
        if (answered.success) {
          const { accessToken, firstName, lastName } = answered;
          return client.externalGrantLogin$(provider, accessToken, firstName, lastName);
        }
        // A provider may decline without an error; then nothing is reported, but the caller still
        // gets a failure with the cause.
        if (answered.error) reportSocialFailure(provider, answered.error);
        return of(new ApiError(-1, -1, undefined, undefined, answered.cause));
      }),
    );
  };

  const keep$ = (signIn: SignIn, tokens: TokenResponse) => {
    // First: it forgets the stored password of whoever was here before.
    tokenRefresher.setAuthToken(tokens);
    const steps = [tryToStore$(storage.saveToken$(tokens.refresh_token))];
    if ('username' in signIn)
      steps.push(tryToStore$(storage.saveCredentials$(signIn.username, signIn.password)));
    // Emits once when all steps have finished. tryToStore$ puts false in place of an error, as an
    // error in one step would end the whole sign-in.
    return forkJoin(steps);
  };

  const signIn$ = (signIn: SignIn): ApiResult$<SignInAnswer> =>
    requestTokens$(signIn).pipe(
      mergeMap(result => {
        // A failed request goes on as it is, and nothing is stored.
        if (!result.success) return of(result);
        const { message } = result.data;
        return keep$(signIn, result.data).pipe(map(() => new ApiResponseSuccess(200, { message })));
      }),
    );

  const checkStoredSignIn$ = (): Observable<AppAction> =>
    storage.retrieveToken$().pipe(
      mergeMap(stored => {
        // Without a stored token the user counts as not signed in, and the service is not asked.
        if (!stored.success || !stored.data) return of(startupLoginFulfilled(false));
        // connect shares one request between the answer and the timer. An answer after 3 seconds
        // stops the timer; one after 12 comes behind a loginCheckFailed sent at 10.
        return tokenRefresher.authenticateUser$(stored.data).pipe(
          map(result => {
            // Success and 401 are clear answers; another failure, such as a 500, does not settle
            // whether the token is good, so the sign-in is not declared over.
            if (result.success || is401(result)) return startupLoginFulfilled(result.success);
            return loginCheckFailed();
          }),
          // The user can do something by then; the start goes on all the same when the answer comes.
          connect(answer$ =>
            merge(answer$, timer(LONGEST_SILENCE).pipe(map(loginCheckFailed), takeUntil(answer$))),
          ),
        );
      }),
    );

  // switchMap lets a newer request replace the one still running, so an old answer cannot arrive
  // late; exhaustMap ignores further requests for a confirmation mail while one is running.
  return [
    answer([loginUser, externalLogin], signIn$, loginFulfilled, switchMap),
    follow(checkLogin, checkStoredSignIn$, switchMap),
    follow(invalidateLogin, () => {
      // clearTokens gives back the token that logout$ needs; with none there is no request.
      const token = tokenRefresher.clearTokens();
      // Goes on by itself: the sign-out ends every effect.
      if (token) clients.authentication.logout$(token).subscribe();
      return userLoggedOut();
    }),
    answer(
      resetPasswordWithEmail,
      ({ email }) => openClients.authentication.resetPasswordWithEmail$(email),
      resetPasswordFulfilled,
      switchMap,
    ),
    answer(
      resendConfirmationEmail,
      () => clients.authentication.resendConfirmationEmail$(),
      confirmationEmailSent,
      exhaustMap,
    ),
  ];
};

import {
  catchError,
  exhaustMap,
  forkJoin,
  from,
  map,
  merge,
  mergeMap,
  type Observable,
  of,
  switchMap,
} from 'rxjs';
import { AuthenticationClient, type TokenResponse } from '@/network/clients/authenticationClient';
import { ApiError, type ApiResult$, is401 } from '@/network/http/types';
import type { Services } from '@/network/services';
import { Device } from '@/platform/device';
import { socialSignIn } from '@/platform/socialSignIn/socialSignIn';
import { ErrorReportSeverity, reportError } from '@/reporting/reportError';
import { type ActionOf, toActionResponse } from '@/store/core/actions';
import { ofType } from '@/store/core/streams';
import type { AppAction, Epic } from '@/store/core/types';
import { ExternalGrantProvider } from '@/util/domain/application';
import {
  AuthenticationAction as Action,
  confirmationEmailSent,
  type externalLogin,
  loginCheckFailed,
  loginFulfilled,
  type loginUser,
  resetPasswordFulfilled,
  type resetPasswordWithEmail,
  startupLoginFulfilled,
  userLoggedOut,
} from './actions';

type SignIn = ActionOf<typeof loginUser> | ActionOf<typeof externalLogin>;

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

export const createAuthenticationEpic = ({
  rawApiService,
  standardApiService,
  authenticationStorage: storage,
  tokenRefresher,
}: Pick<
  Services,
  'rawApiService' | 'standardApiService' | 'authenticationStorage' | 'tokenRefresher'
>): Epic => {
  const rawClient = new AuthenticationClient(rawApiService);
  const client = new AuthenticationClient(standardApiService);

  const requestTokens$ = (signIn: SignIn): ApiResult$<TokenResponse> => {
    if ('username' in signIn) return rawClient.login$(signIn.username, signIn.password);
    const provider = signIn.externalGrantProvider;
    return from(socialSignIn[provider].signIn()).pipe(
      mergeMap(answer => {
        if (answer.success) {
          const { accessToken, firstName, lastName } = answer;
          return rawClient.externalGrantLogin$(provider, accessToken, firstName, lastName);
        }
        if (answer.error) reportSocialFailure(provider, answer.error);
        return of(new ApiError(-1, -1, undefined, undefined, answer.cause));
      }),
    );
  };

  const keep$ = (signIn: SignIn, tokens: TokenResponse) => {
    // First: it forgets the stored password of whoever was here before.
    tokenRefresher.setAuthToken(tokens);
    const steps = [tryToStore$(storage.saveToken$(tokens.refresh_token))];
    if ('username' in signIn)
      steps.push(tryToStore$(storage.saveCredentials$(signIn.username, signIn.password)));
    return forkJoin(steps);
  };

  const signIn$ = (signIn: SignIn): Observable<AppAction> =>
    requestTokens$(signIn).pipe(
      mergeMap(result => {
        if (!result.success) return of(loginFulfilled(toActionResponse(result)));
        const { message } = result.data;
        return keep$(signIn, result.data).pipe(
          map(() => loginFulfilled({ success: true, payload: { message } })),
        );
      }),
    );

  const checkStoredSignIn$ = (): Observable<AppAction> =>
    storage.retrieveToken$().pipe(
      mergeMap(stored => {
        if (!stored.success || !stored.data) return of(startupLoginFulfilled(false));
        return tokenRefresher.authenticateUser$(stored.data).pipe(
          map(result => {
            if (result.success || is401(result)) return startupLoginFulfilled(result.success);
            return loginCheckFailed();
          }),
        );
      }),
    );

  const signOut$ = () => {
    const token = tokenRefresher.clearTokens();
    // Goes on by itself: the sign-out ends every effect.
    if (token) client.logout$(token).subscribe();
    return of(userLoggedOut());
  };

  return action$ =>
    merge(
      action$.pipe(
        ofType<SignIn>(Action.Login, Action.ExternalLogin),
        switchMap(signIn => signIn$(signIn)),
      ),
      action$.pipe(ofType(Action.CheckLogin), switchMap(checkStoredSignIn$)),
      action$.pipe(ofType(Action.InvalidateLogin), mergeMap(signOut$)),
      action$.pipe(
        ofType<ActionOf<typeof resetPasswordWithEmail>>(Action.ResetPassword),
        switchMap(({ email }) => rawClient.resetPasswordWithEmail$(email)),
        map(result => resetPasswordFulfilled(result.success, result.success ? undefined : result.code)),
      ),
      action$.pipe(
        ofType(Action.ResendConfirmationEmail),
        exhaustMap(() => client.resendConfirmationEmail$()),
        map(result => confirmationEmailSent(result.success)),
      ),
    );
};

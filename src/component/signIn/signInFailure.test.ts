/*
 * Checks which text, if any, a failed sign-in shows. Each row gives a provider, or undefined for a
 * password sign-in, then an error and the expected result. The two builders stand for two kinds of
 * error: a status of -1 with a cause, or an HTTP status with what the service said.
 */
import { ErrorUri } from '@/network/http/errorCodes';
import { ApiError } from '@/network/http/types';
import { SocialSignInCause as Cause } from '@/platform/socialSignIn/types';
import { ExternalGrantProvider } from '@/util/domain/application';
import { signInFailureMessage } from './signInFailure';

const { APPLE, FACEBOOK, GOOGLE } = ExternalGrantProvider;

/**
 * The two differ from each other and from `UNEXPECTED`, so a row shows which fallback was taken.
 */
const texts = { password: 'Wrong password', external: 'Try another account' };
const UNEXPECTED = 'An unexpected error has occurred, please try again later.';

/**
 * Sets no message, so a row that gets past the lookup by cause ends at `texts.external`.
 */
const byAdapter = (cause?: unknown) => new ApiError(-1, -1, undefined, undefined, cause);
/**
 * The second argument is derived from the status, 400 giving 4000000.
 */
const byService = (status: number, message?: string, uri?: ErrorUri) =>
  new ApiError(status, status * 10_000, message, undefined, undefined, undefined, undefined, undefined, uri);

test.each([
  ['password refused with a reason', undefined, byService(400, 'Account locked'), 'Account locked'],
  ['password refused without a word', undefined, byService(400, ''), texts.password],
  ['service in trouble', undefined, byService(503, 'Oops'), UNEXPECTED],
  ['no answer', undefined, byAdapter(new Error('offline')), UNEXPECTED],
  ['no answer to a ticket', GOOGLE, byAdapter(new Error('offline')), UNEXPECTED],
  ['ticket refused', GOOGLE, byService(400), texts.external],
  ['address kept private', FACEBOOK, byService(400, 'x', ErrorUri.ExternalEmailMissing), /share your email/],
  ['address missing elsewhere', GOOGLE, byService(400, 'x', ErrorUri.ExternalEmailMissing), 'x'],
  ['change of mind', APPLE, byAdapter(Cause.Cancelled), undefined],
  ['change of mind', FACEBOOK, byAdapter(Cause.Cancelled), undefined],
  ['change of mind', GOOGLE, byAdapter(Cause.Cancelled), undefined],
  ['failure', APPLE, byAdapter(Cause.Failed), texts.external],
  ['unknown failure', APPLE, byAdapter(Cause.Unknown), UNEXPECTED],
  ['unknown failure', FACEBOOK, byAdapter(Cause.Unknown), UNEXPECTED],
  ['unknown failure', GOOGLE, byAdapter(Cause.Unknown), texts.external],
  ['second press', GOOGLE, byAdapter(Cause.InProgress), /processing/],
  ['old phone', GOOGLE, byAdapter(Cause.PlayServicesMissing), /Google Play services/],
])('%s (%s)', (_, externalGrantProvider, error, message) => {
  const shown = signInFailureMessage({ userAuth: { success: false, error }, externalGrantProvider }, texts);
  // A pattern checks just a part of the text; `toBe` also covers undefined, which means that
  // nothing is shown.
  if (message instanceof RegExp) expect(shown).toMatch(message);
  else expect(shown).toBe(message);
});

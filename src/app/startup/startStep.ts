import type { RootState } from '@/store/core/types';

/** Where the start stands; it is over with the last three. */
export type StartStep = 'waiting' | 'checkLogin' | 'failed' | 'updateNeeded' | 'signedIn' | 'signedOut';

/** A version check that takes too long is no longer waited for; its answer still counts when it comes. */
export const startStep = (
  { authentication, status }: Pick<RootState, 'authentication' | 'status'>,
  isVersionAwaited: boolean,
): StartStep => {
  if (!status.isCurrentVersionSupported) return 'updateNeeded';
  if (authentication.isLoginChecked) return authentication.isLoggedIn ? 'signedIn' : 'signedOut';
  if (authentication.isLoading) return 'waiting';
  if (authentication.didLoginCheckFail) return 'failed';
  return status.isCheckingVersion && isVersionAwaited ? 'waiting' : 'checkLogin';
};

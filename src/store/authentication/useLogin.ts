import { useSelector } from 'react-redux';
import type { RootState } from '@/store/core/types';

const isSignedIn = ({ authentication }: RootState) =>
  authentication.isLoginChecked && authentication.isLoggedIn;

const isBusy = (state: RootState) => {
  const { authentication, settings, user } = state;
  if (!authentication.isLoginChecked || authentication.isLoading) return true;
  return authentication.isLoggedIn && (settings.isLoadingUserSettings || user.isLoading);
};

/** Whether somebody is signed in, and whether that is still being found out. */
export const useLogin = (): [isSignedIn: boolean, isBusy: boolean] => [
  useSelector(isSignedIn),
  useSelector(isBusy),
];

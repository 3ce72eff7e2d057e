import { useEffect } from 'react';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { checkLogin } from '@/store/authentication/actions';
import { moveLegacyRefreshToken } from './legacyToken';
import { type StartStep, startStep } from './startStep';
import { useHasPassed } from './useHasPassed';

const LONGEST_VERSION_CHECK = 4_000;

/** Follows the check of the version, then asks whether the stored sign-in is still good. */
export const useStartStep = (): StartStep => {
  const dispatch = useDispatch();
  const isVersionLate = useHasPassed(LONGEST_VERSION_CHECK);
  const step = useSelector(state => startStep(state, !isVersionLate));

  useEffect(() => {
    if (step === 'checkLogin') moveLegacyRefreshToken().finally(() => dispatch(checkLogin()));
  }, [dispatch, step]);

  return step;
};

import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { checkLogin } from '@/store/authentication/actions';
import { checkApplicationVersion } from '@/store/status/actions';
import { moveLegacyRefreshToken } from './legacyToken';
import { useHasPassed } from './useHasPassed';
import { startStep, type StartStep } from './startStep';

const LONGEST_VERSION_CHECK = 4_000;

/** Asks whether this version is still served, then whether the stored sign-in is still good. */
export const useStartStep = (): StartStep => {
  const dispatch = useDispatch();
  const [hasBegun, setHasBegun] = useState(false);
  const isVersionLate = useHasPassed(LONGEST_VERSION_CHECK);
  const next = useSelector(state => startStep(state, !isVersionLate));
  const step = hasBegun ? next : 'waiting';

  useEffect(() => {
    dispatch(checkApplicationVersion());
    setHasBegun(true);
  }, [dispatch]);

  useEffect(() => {
    if (step === 'checkLogin') moveLegacyRefreshToken().finally(() => dispatch(checkLogin()));
  }, [dispatch, step]);

  return step;
};

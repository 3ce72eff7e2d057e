import { type ReactNode, useCallback, useEffect } from 'react';
import type { AppStateStatus } from 'react-native';
import { useAppStateChange, useFocus } from '@/component/ui/hooks/screenFocus';
import { useDispatch } from '@/component/ui/hooks/store';
import { shouldDisposeServiceCode } from '@/store/serviceCode/actions';

/** A code helps whoever reads it, so none outlasts the moment in which its owner looks at it. */
export const ServiceCodeDisposer = ({ children }: { children: ReactNode }) => {
  const dispatch = useDispatch();
  const dispose = useCallback(() => void dispatch(shouldDisposeServiceCode()), [dispatch]);
  useFocus(dispose);
  useAppStateChange(
    useCallback(
      (state: AppStateStatus) => {
        if (state === 'background') dispose();
      },
      [dispose],
    ),
  );
  useEffect(() => dispose, [dispose]);
  return children;
};

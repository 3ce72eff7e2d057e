/*
 * Passes each change of the app state to the log, the store and the state logger, and asks for a
 * version check when the app returns to the front. The state before the change is kept in a ref,
 * so that a change causes no new render.
 */
import { useCallback, useRef } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { useStore } from 'react-redux';
import { useAppStateChange } from '@/component/ui/hooks/screenFocus';
import { AppStateLogger } from '@/reporting/appStateLogger';
import { log } from '@/reporting/reportError';
import { applicationStateChanged } from '@/store/applicationSettings/actions';
import type { AppAction, RootState } from '@/store/core/types';
import { checkApplicationVersion } from '@/store/status/actions';

/** Tells the app when it comes to the front or leaves it; coming back begins with a look at the version. */
export const useAppState = () => {
  const { dispatch, getState } = useStore<RootState, AppAction>();
  const previous = useRef(AppState.currentState);
  useAppStateChange(
    useCallback(
      (next: AppStateStatus) => {
        log(`AppState: ${next}`);
        dispatch(applicationStateChanged(next));
        AppStateLogger.isInBackground = next !== 'active';
        // The ref still holds the state before this one, so it must be overwritten last:
        // 'background' then 'active' is a return, 'active' twice is not.
        const isBack = next === 'active' && ['inactive', 'background'].includes(previous.current);
        if (isBack && getState().status.isCurrentVersionSupported) dispatch(checkApplicationVersion());
        previous.current = next;
      },
      [dispatch, getState],
    ),
  );
};

/*
 * Returns a callback that takes the user one step closer to sharing the location: the system's
 * question, the app settings or the dialog about disabled services. The state is read at the
 * moment of the call, so the callback need not change with the location. When asking is impossible
 * and openSettingsWhenBlocked is false, it does nothing.
 */
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { openAppSettings } from '@/store/appActions/appSettings';
import type { AppAction, RootState } from '@/store/core/types';
import { fetchLocation } from '@/store/location/actions';
import { wayToShare } from '@/store/location/permission';
import { showDialogLocationServicesDisabled } from './servicesDisabledDialog';

export const useShareLocation = (openSettingsWhenBlocked = false) => {
  const { dispatch, getState } = useStore<RootState, AppAction>();
  return useCallback(() => {
    const { location } = getState();
    const way = wayToShare(location);
    if (way === 'ask') {
      if (!location.isFetching) dispatch(fetchLocation());
    } else if (openSettingsWhenBlocked) {
      if (way === 'settings') openAppSettings();
      else dispatch(showDialogLocationServicesDisabled());
    }
  }, [dispatch, getState, openSettingsWhenBlocked]);
};

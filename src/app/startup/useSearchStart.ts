/*
 * Starts two things for a signed-in user: polling for load alerts, when alerts are switched on and
 * at least one is set, and filling the search form with the last search. Each waits for its own
 * data in the store, so their order does not matter.
 */
import isEqual from 'fast-deep-equal';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useEffectOnceIf, useLatest } from '@/component/ui/hooks/rendering';
import { useSelector } from '@/component/ui/hooks/store';
import type { AppAction, RootState } from '@/store/core/types';
import { getSetAlertsCount } from '@/store/loadSearch/core/storedSearches';
import { startLoadAlertPolling } from '@/store/loadSearch/stored/actions';
import { loadSearchFormActions } from '@/store/searchForm/actions';
import { EMPTY_ORIGIN_LOCATION } from '@/util/location/types';

/** Lets the signed-in user go on where he searched last, and counts what his alerts have found. */
export const useSearchStart = () => {
  const { dispatch, getState } = useStore<RootState, AppAction>();
  const isSignedIn = useSelector(({ authentication }) => authentication.isLoggedIn);

  // Zero while the settings are not there or alerts are switched off, which keeps the polling from
  // starting.
  const activeAlerts = useSelector(({ loadSearch, settings }) =>
    settings.alertSettings?.isSearchAlertsActive ? getSetAlertsCount(loadSearch.savedSearches) : 0,
  );
  // The effect below runs again when the count changes, say from 2 to 3. The look at isPolling
  // keeps that from starting a second round.
  const startPolling = useLatest(() => {
    if (!getState().loadSearch.loadSearchAlerts.isPolling) dispatch(startLoadAlertPolling(0, true));
  });
  useEffect(() => {
    if (isSignedIn && activeAlerts > 0) startPolling();
  }, [activeAlerts, isSignedIn, startPolling]);

  // An origin equal to the empty one means there is no search to go on with, so the form is left
  // alone.
  const lastSearch = useSelector(({ loadSearch }) => loadSearch.lastSearchRequest);
  useEffectOnceIf(
    () => dispatch(loadSearchFormActions.updateFormData(lastSearch)),
    () => isSignedIn && !isEqual(lastSearch.origin, EMPTY_ORIGIN_LOCATION),
    [isSignedIn, lastSearch],
  );
};

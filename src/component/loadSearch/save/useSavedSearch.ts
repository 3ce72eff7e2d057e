/*
 * Saves or removes a search and its alert, and tells the user how it went. A press first checks
 * whether the change is allowed, then records it in `pending` and dispatches the requests. When
 * the outcome for that id arrives, a success shows a toast, and either result clears `pending`. A
 * refused press shows a prompt and leaves `pending` as it was.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { T, t } from '@/i18n/t';
import { showSimplePrompt } from '@/store/dialog/actions';
import { canBeStored } from '@/store/loadSearch/core/storedSearches';
import type { PersistentSearch } from '@/store/loadSearch/core/types';
import { deleteAlert, deleteSearch, saveAlert, saveSearch } from '@/store/loadSearch/stored/actions';
import { displayToast } from '@/store/toast/actions';
import { CURRENT_LOCATION_TEXT, getLoadLocationString } from '@/util/load/text';

/**
 * A new alert needs a count below this: 9 passes, 10 is refused.
 */
const MAX_ALERTS = 10;

const { savedSearches, loadAlerts } = T.common;

const successText = (kind: 'save' | 'alert', isOn: boolean) => {
  if (kind === 'save') return t(isOn ? savedSearches.searchSaved : savedSearches.savedSearchRemoved);
  return t(isOn ? savedSearches.alertSaved : savedSearches.alertRemoved);
};

/** The service knows it, and it starts at a place that tomorrow is still the same. */
const canBeSaved = (stored: PersistentSearch) =>
  (stored.id > 0 || canBeStored(stored)) &&
  getLoadLocationString(stored.search.origin) !== CURRENT_LOCATION_TEXT;

type Options = {
  search: PersistentSearch;
  isSearchSaved: boolean;
  isAlertSet: boolean;
  /** Searches that have an alert. */
  alertCount: number;
};

/** What the buttons around a result list do to save its search and to hear of its new loads. */
export const useSavedSearch = ({ search, isSearchSaved, isAlertSet, alertCount }: Options) => {
  const dispatch = useDispatch();
  // `isOn` is the state asked for. It is kept here because the props may already have flipped when
  // the toast text is chosen.
  const [pending, setPending] = useState<{ kind: 'save' | 'alert'; id: number; isOn: boolean }>();
  // Saves and alerts report their outcomes in separate store fields, so the pending kind decides
  // which one to watch.
  const change = useSelector(({ loadSearch }) =>
    pending?.kind === 'alert' ? loadSearch.lastAlertChange : loadSearch.lastSaveChange,
  );
  useOutcome(change, pending && String(pending.id), ({ isSuccess }) => {
    // A refusal is told by the store.
    if (pending && isSuccess) dispatch(displayToast(successText(pending.kind, pending.isOn), Date.now()));
    // Cleared after a failure too, or the buttons would stay disabled and the user could not try
    // again.
    setPending(undefined);
  });

  const start = (kind: 'save' | 'alert', isOn: boolean) => setPending({ kind, id: search.id, isOn });

  const refuse = () =>
    dispatch(
      showSimplePrompt({
        title: t(savedSearches.unableToSave),
        content: t(savedSearches.unableToSaveReason),
      }),
    );

  const toggleSaved = () => {
    if (!canBeSaved(search)) {
      refuse();
      return;
    }
    start('save', !isSearchSaved);
    if (isSearchSaved) {
      dispatch(deleteSearch(search));
      // Sent whether or not an alert is set. The pending kind is `save`, so the toast speaks of
      // the search and not of this deletion.
      dispatch(deleteAlert(search));
    } else {
      dispatch(saveSearch(search));
    }
  };

  const toggleAlert = () => {
    // Removal comes before the other checks, so an alert can still be taken off when the limit is
    // reached or the search could not be saved.
    if (isAlertSet) {
      start('alert', false);
      dispatch(deleteAlert(search));
    } else if (!canBeSaved(search)) {
      refuse();
    } else if (alertCount >= MAX_ALERTS) {
      dispatch(
        showSimplePrompt({ title: t(loadAlerts.limitReached), content: t(loadAlerts.limitReachedContent) }),
      );
    } else {
      start('alert', true);
      // Or it would be stored twice; an alert saves its search too.
      if (!canBeStored(search)) dispatch(saveSearch(search));
      dispatch(saveAlert(search));
    }
  };

  // Compares ids so that a change pending for one search does not disable the buttons once another
  // search is shown.
  return { toggleSaved, toggleAlert, isBusy: pending?.id === search.id };
};

/*
 * Runs the save and alert buttons against the search, toast and dialog parts of the store, and
 * plays the service by hand. `open` renders the buttons and returns helpers: `press` starts a
 * change, `finish` dispatches its outcome, and the others read what was sent or shown. The cases
 * cover success, a failure followed by a retry, an alert that also saves its search, and refusals
 * that send nothing.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useSelector } from '@/component/ui/hooks/store';
import { renderInApp } from '@/component/ui/testKit';
import type { StoredSearch } from '@/network/clients/loadAnswers';
import { ApiError, ApiResponseSuccess } from '@/network/http/types';
import { toActionResponse } from '@/store/core/actions';
import { dialog } from '@/store/dialog';
import { loadSearch } from '@/store/loadSearch';
import { setSelectedSearch } from '@/store/loadSearch/actions';
import { saveAlert, saveSearch } from '@/store/loadSearch/stored/actions';
import { toast } from '@/store/toast';
import { LocationType } from '@/util/domain/region';
import { createDefaultLoadSearchRequest } from '@/util/domain/searchRequest';
import type { LoadLocation } from '@/util/location/types';
import { SaveSearchAndAlerts } from './SaveSearchAndAlerts';

const dallas: LoadLocation = { type: LocationType.CITY, city: 'Dallas', states: ['TX'] };

/**
 * Reads the saved and alert states from the store, so a finished change comes back to the buttons
 * as new props.
 */
const Header = ({ id = 12, origin = dallas, alertCount = 0 }) => {
  const { selectedSearch, loadSearchAlerts } = useSelector(state => state.loadSearch);
  const search = {
    id,
    search: { ...createDefaultLoadSearchRequest(), origin },
    isSaved: false,
    isAlert: false,
  };
  return (
    <SaveSearchAndAlerts
      alertCount={alertCount}
      isAlertSet={loadSearchAlerts.entities[id]?.count !== undefined}
      isLoading={false}
      isSearchAlertsActive
      isSearchSaved={selectedSearch?.isSaved ?? false}
      saveAlertId="alert"
      saveButtonId="save"
      search={search}
    />
  );
};

const open = async (props: Parameters<typeof Header>[0]) => {
  const { store, actions } = await renderInApp(<Header {...props} />, [loadSearch, toast, dialog]);
  // Shares id 12 with the default search in `Header`, since the hook waits for an outcome under
  // the id of the search it was given.
  const search = { id: 12, search: createDefaultLoadSearchRequest(), isSaved: false, isAlert: false };
  // Needed before any press: `Header` takes the saved state from `selectedSearch` and reads a
  // missing one as not saved.
  act(() => void store.dispatch(setSelectedSearch(search)));
  return {
    press: (label: string) => fireEvent.press(screen.getByLabelText(label)),
    // Stands in for the service's answer by dispatching the pair's `done` action, with a success
    // unless another result is given.
    finish: (pair: typeof saveSearch, result = new ApiResponseSuccess(200, { id: 12, status: 'Saved' })) =>
      act(
        () =>
          void store.dispatch(
            pair.done(toActionResponse<StoredSearch | undefined>(result), { data: search }),
          ),
      ),
    // Keeps the actions that start a request, in the order they were dispatched, and drops the
    // rest.
    sent: () => actions.map(({ type }) => type).filter(type => type.startsWith('INITIATE.')),
    toast: () => store.getState().toast.messageToDisplay,
    dialog: () => store.getState().dialog,
  };
};

test('saving keeps the buttons still until the service has answered, and can be tried again', async () => {
  const { press, finish, toast: message, sent } = await open({});
  press('Save search');
  // The save was pressed, yet the alert button is checked: one pending change disables both.
  expect(screen.getByLabelText('Set alert')).toBeDisabled();
  // The cast is needed because the parameter's type comes from its default, a success.
  finish(saveSearch, new ApiError(500) as never);
  expect(screen.getByLabelText('Save search')).toBeEnabled();
  press('Save search');
  finish(saveSearch);
  expect(message()).toBe('Search saved');
  // The changed label shows that the saved state has reached the buttons. Removing the search
  // sends two deletions, and `slice(-2)` skips what the two earlier presses sent.
  press('Saved search');
  expect(sent().slice(-2)).toEqual(['INITIATE.DELETE_SEARCH', 'INITIATE.DELETE_ALERT']);
});

test('an alert saves its search too', async () => {
  // 9 is the highest count still below the limit of 10, so one more alert is accepted.
  const { press, finish, toast: message, sent } = await open({ alertCount: 9 });
  press('Set alert');
  // The hook sends the save itself, ahead of the alert, because `canBeStored` is false for this
  // search.
  expect(sent()).toEqual(['INITIATE.SAVE_SEARCH', 'INITIATE.SAVE_ALERT']);
  finish(saveAlert);
  expect(message()).toBe('Alert saved');
  expect(screen.getByLabelText('Remove alert')).toBeEnabled();
});

const here: LoadLocation = { type: LocationType.GEOLOCATION, latitude: 32, longitude: -96 };

// A count of 10 has reached the limit, an id of 0 fails the `id > 0` check, and the current
// location fails the check on the origin.
test.each([
  ['Set alert', { alertCount: 10 }, 'Search alert limit reached'],
  ['Set alert', { id: 0 }, 'Unable to save'],
  ['Save search', { id: 0 }, 'Unable to save'],
  ['Save search', { origin: here }, 'Unable to save'],
])('"%s" with %j is refused', async (label, props, title) => {
  const { press, dialog: shown, sent } = await open(props);
  press(label);
  expect(JSON.stringify(shown())).toContain(title);
  expect(sent()).toEqual([]);
});

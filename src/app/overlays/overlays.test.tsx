/*
 * Tests the overlays against a real store, mostly together with AppDialog, since they compete for
 * the one dialog it draws. A test dispatches what a feature or the service would send, presses
 * buttons by their test ID and then reads the dialog's state. Time is faked, so toasts and presses
 * depend on how far a test moves the clock.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { renderInApp } from '@/component/ui/testKit';
import { LinkType, type PendingActionLink, PendingActionType } from '@/network/http/errorCodes';
import { coBrowsing } from '@/platform/coBrowsing';
import { links as phoneLinks } from '@/platform/links';
import { dismissDialog, showDialog, showSimplePrompt } from '@/store/dialog/actions';
import { pendingActionApiCall, pendingActionDisplay } from '@/store/pendingAction/actions';
import { features } from '@/store/root';
import { displayToast } from '@/store/toast/actions';
import { fetchMaintenancePopupSettings, maintenancePopupSettingsUpdated } from '@/store/user/actions';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import { AppDialog } from './AppDialog';
import { AppToast } from './AppToast';
import { MaintenanceDialog } from './MaintenanceDialog';
import { PendingActionModal } from './PendingActionModal';
import { ScreenSharing } from './ScreenSharing';

// The storage is emptied first, so that nothing kept by one test, such as an acknowledged version,
// reaches the next.
beforeEach(async () => {
  await AsyncStorage.clear();
  jest.useFakeTimers();
});
afterEach(() => {
  // Puts back the methods that a test replaced with spyOn.
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/**
 * Renders the element with a new store and gives the helpers that work on it.
 */
const open = async (element: ReactElement) => {
  const { store, actions } = await renderInApp(
    element,
    features.filter(({ slices }) => !slices?.applicationSettings),
  );
  // Code that reaches the store through ReduxRegistry, outside of React, has to meet this test's
  // store.
  ReduxRegistry.connect(store);
  // The requests go out within one act, so the effects they cause have run by the time the promise
  // resolves.
  const dispatch = (...requests: Parameters<typeof store.dispatch>[0][]) =>
    act(async () => {
      requests.forEach(request => store.dispatch(request));
    });
  const press = async (testID: string) => {
    // Each press moves the clock on by a second, which a test that counts time has to allow for.
    act(() => jest.advanceTimersByTime(1000));
    await act(async () => fireEvent.press(screen.getByTestId(testID)));
  };
  // The dialog is a function because the state changes: each call reads it anew.
  return { store, actions, dispatch, press, dialog: () => store.getState().dialog };
};

/**
 * Without links the message gets the single OK button that PendingActionModal adds, with the ID
 * button_0.
 */
const message = (title: string, ...links: PendingActionLink[]) =>
  pendingActionDisplay({ name: PendingActionType.display, title, message: 'Please read', links });

const openDirected = () =>
  open(
    <>
      <PendingActionModal />
      <AppDialog />
    </>,
  );

test('what the service has to say waits for the open dialog, and a newer word follows the older', async () => {
  const { dispatch, press, dialog, store } = await openDirected();
  // Both arrive together: the prompt takes the dialog, and the message has to wait in the store.
  await dispatch(showSimplePrompt({ title: 'Mine', content: 'Text' }), message('First'));
  expect(dialog().title).toBe('Mine');
  await press('ok_button');
  expect(dialog()).toMatchObject({ show: true, title: 'First' });
  // The second message arrives while the first is being read. Pressing the first one's button
  // finds a different action in the store and leaves it there, so the dialog opens again with the
  // second.
  await dispatch(message('Second'));
  await press('button_0');
  expect(dialog()).toMatchObject({ show: true, title: 'Second' });
  await press('button_0');
  expect(dialog().show).toBe(false);
  expect(store.getState().pendingAction.displayPendingAction).toBeUndefined();
});

test('one link is the way to close the dialog, the others are its buttons', async () => {
  const { dispatch, dialog, actions } = await openDirected();
  const link = (title: string, displayAsDismiss = false): PendingActionLink => ({
    title,
    type: LinkType.API,
    url: `/${title}`,
    displayAsDismiss,
  });
  // Both b and c ask to be the dismissal. The first wins, and c keeps the ID of its place in the
  // list.
  await dispatch(message('Choose', link('a'), link('b', true), link('c', true)));
  expect(dialog().buttons.map(({ testID, label }) => [testID, label])).toEqual([
    ['button_0', 'a'],
    ['button_2', 'c'],
  ]);
  // Dismissing counts as following link b, so its call goes out and the dialog closes.
  await act(async () => dialog().onDismiss?.());
  expect(dialog().show).toBe(false);
  expect(actions.filter(({ type }) => type === pendingActionApiCall.type)).toMatchObject([{ url: '/b' }]);
});

// The columns are the link's address, what the phone is asked to open and whether the dialog
// stays. Slashes after "tel:" are dropped, and a number without a country code gets +1: 8005551234
// becomes +18005551234. A link without an address does nothing, so its dialog stays open.
test.each([
  ['tel://+442079460000', 'tel:+442079460000', false],
  ['tel:8005551234', 'tel:+18005551234', false],
  ['https://example.com/terms', 'https://example.com/terms', false],
  [undefined, undefined, true],
])('the link %s opens %s', async (url, opened, staysOpen) => {
  // Lets each link count as one the phone can open, and keeps the test from opening it.
  jest.spyOn(phoneLinks, 'canOpen').mockResolvedValue(true);
  const openLink = jest.spyOn(phoneLinks, 'open').mockResolvedValue();
  const { dispatch, press, dialog } = await openDirected();
  await dispatch(message('Call', { title: 'Go', type: LinkType.OS, url }));
  await press('button_0');
  expect(openLink.mock.calls).toEqual(opened ? [[opened]] : []);
  expect(dialog().show).toBe(staysOpen);
});

/**
 * Builds the service's answer with a maintenance notice; enabled = false withdraws it.
 */
const notice = (idversion: number, enabled = true) =>
  maintenancePopupSettingsUpdated({
    success: true,
    payload: { value: { idversion, enabled, title: 'Maintenance', description: 'Tonight' } },
  });

const openNotice = () =>
  open(
    <>
      <MaintenanceDialog />
      <AppDialog />
    </>,
  );

test('a maintenance notice takes the place of a dialog, closes during a refetch and does not return', async () => {
  const { dispatch, press, dialog, store } = await openNotice();
  // Unlike a pending action, the notice does not wait for the prompt to be closed.
  await dispatch(showSimplePrompt({ title: 'Mine', content: 'Text' }), notice(4));
  expect(screen.getByText('Tonight')).toBeTruthy();
  // While the settings are being fetched again, the button still has to work: its handler holds
  // version 4 from the message it was made for.
  await dispatch(fetchMaintenancePopupSettings());
  await press('maintenance_popup_button');
  expect(dialog().show).toBe(false);
  expect(store.getState().user.lastMaintenanceIdVersion).toBe(4);
  // Version 4 is not above the stored 4, so nothing opens; 5 is.
  await dispatch(notice(4));
  expect(dialog().show).toBe(false);
  await dispatch(notice(5));
  expect(dialog().show).toBe(true);
});

test('a notice that is withdrawn closes without being acknowledged; other dialogs stay', async () => {
  const { dispatch, dialog, store } = await openNotice();
  await dispatch(notice(4));
  // The withdrawal carries the same version, 4. It closes the notice but leaves the stored version
  // at 0.
  await dispatch(fetchMaintenancePopupSettings(), notice(4, false));
  expect(dialog().show).toBe(false);
  expect(store.getState().user.lastMaintenanceIdVersion).toBe(0);
  await dispatch(showSimplePrompt({ title: 'Mine', content: 'Text' }));
  await dispatch(fetchMaintenancePopupSettings());
  // The same withdrawal now finds a dialog whose first button is not the notice's, and must leave
  // it alone.
  await dispatch(notice(4, false));
  expect(dialog()).toMatchObject({ show: true, title: 'Mine' });
});

test('a dialog with its own answer to a tap outside stays until that answer closes it', async () => {
  const { dispatch, press, dialog } = await open(<AppDialog />);
  const onDismiss = jest.fn();
  // This onDismiss is a bare mock that dispatches nothing, so the dialog can only stay open.
  await dispatch(
    showDialog({ title: 'Mine', buttons: [], dismissable: true, hasCloseButton: true, onDismiss }),
  );
  await press('close_button');
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(dialog().show).toBe(true);
  // Without an onDismiss of its own, the next dialog falls back on AppDialog's dismissal.
  await dispatch(
    dismissDialog(),
    showDialog({ title: 'Next', buttons: [], dismissable: true, hasCloseButton: true }),
  );
  await press('close_button');
  expect(dialog().show).toBe(false);
});

test('each toast shows for its own time; one that was shown does not come back', async () => {
  const { dispatch } = await open(<AppToast />);
  const text = () => screen.queryByTestId('toast_text')?.props.children;
  const after = async (ms: number) => {
    await act(async () => jest.advanceTimersByTime(ms));
    return text();
  };
  await dispatch(displayToast('Saved', 1));
  expect(await after(1500)).toBe('Saved');
  // "Sent" comes 1500 ms after "Saved" and still shows 1500 ms later. It is gone 2700 ms after its
  // own start, so its time cannot have been counted from the first toast, 3000 ms back at the
  // check before.
  await dispatch(displayToast('Sent', 2));
  expect(await after(1500)).toBe('Sent');
  await after(1000);
  expect(await after(200)).toBeUndefined();
  // Key 2 was hidden already and an empty text is not shown, so neither brings a toast back.
  await dispatch(displayToast('Sent', 2), displayToast('', 3));
  expect(await after(100)).toBeUndefined();
});

test('an agent who wants to see the screen waits for the open dialog', async () => {
  // Takes over the handler that ScreenSharing registers when it mounts, so the test can play the
  // agent. The spy therefore has to be in place before the render.
  let ask = () => {};
  jest.spyOn(coBrowsing, 'onRequest').mockImplementation(handler => {
    ask = handler;
    return () => undefined;
  });
  const activate = jest.spyOn(coBrowsing, 'activate');
  const { dispatch, press, dialog } = await open(
    <>
      <ScreenSharing />
      <AppDialog />
    </>,
  );
  await dispatch(showSimplePrompt({ title: 'Mine', content: 'Text' }));
  act(() => ask());
  expect(dialog().title).toBe('Mine');
  await press('ok_button');
  expect(dialog()).toMatchObject({ show: true, title: 'Support request' });
  // Showing the question is not consent: only the accept button may activate the session.
  expect(activate).not.toHaveBeenCalled();
  await press('accept_button');
  expect(activate).toHaveBeenCalledTimes(1);
  expect(dialog().show).toBe(false);
});

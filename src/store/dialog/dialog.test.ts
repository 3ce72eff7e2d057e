/*
 * Runs the dialog slice in a test store to pin two rules: a request that arrives while a dialog is
 * open is ignored, and closing keeps the old content until the next request replaces it whole. The
 * second test needs no store, as it reads the button labels straight from the payload of the
 * created action.
 */
import { createTestStore } from '@/store/testStore';
import { dialog } from '.';
import { dismissDialog, showDialog, showOpenAppSettingsDialog } from './actions';

const request = (title: string) => showDialog({ title, buttons: [], dismissable: true });

test('a second dialog is dropped; after the first is closed the next one starts clean', () => {
  const { store } = createTestStore([dialog]);
  const state = () => store.getState().dialog;
  store.dispatch(
    showDialog({
      title: 'First',
      buttons: [],
      dismissable: true,
      subtitle: 'Below',
      renderContent: () => 'More',
    }),
  );
  store.dispatch(request('Second'));
  expect(state().title).toBe('First');

  store.dispatch(dismissDialog());
  expect(state()).toMatchObject({ show: false, title: 'First', subtitle: 'Below' });

  store.dispatch(request('Third'));
  expect(state()).toMatchObject({ show: true, title: 'Third' });
  // The reducer builds on its initial state and not on the last dialog, so optional fields of
  // 'First' cannot leak into 'Third'.
  expect(state().subtitle).toBeUndefined();
  expect(state().renderContent).toBeUndefined();
});

test('the way to the settings has a name of its own only when it is given one', () => {
  const ask = (buttonTitle?: string) =>
    showOpenAppSettingsDialog({ title: '', message: '', buttonTitle, onCancel: jest.fn(), onOk: jest.fn() });
  const labels = (...titles: (string | undefined)[]) =>
    titles.map(title => ask(title).payload.buttons.map(({ label }) => label));
  // An empty title counts as none: '' falls back to 'Open settings' just as undefined does.
  expect(labels(undefined, '', 'Allow')).toEqual([
    ['Cancel', 'Open settings'],
    ['Cancel', 'Open settings'],
    ['Cancel', 'Allow'],
  ]);
});

/*
 * Opens the phone's settings for this app, either directly or after the user agrees in a dialog. A
 * failure comes back through a callback, which shows a toast unless the caller gives another.
 */
import { T, t } from '@/i18n/t';
import { links } from '@/platform/links';
import { dismissDialog, showOpenAppSettingsDialog } from '@/store/dialog/actions';
import { displayToast } from '@/store/toast/actions';
import { ReduxRegistry } from '@/wiring/reduxRegistry';

const tellThatClosed = () => {
  ReduxRegistry.dispatch(displayToast(t(T.general.errors.settingsNotSupported), Date.now()));
};

/** Opens the phone's own page about this app. */
export const openAppSettings = (onFailure: () => void = tellThatClosed) => {
  links.openAppSettings().catch(onFailure);
};

type Prompt = { title: string; message: string; buttonTitle?: string };

export const promptOpenAppSettings = (prompt: Prompt) => {
  const close = () => ReduxRegistry.dispatch(dismissDialog());
  ReduxRegistry.dispatch(
    showOpenAppSettingsDialog({
      ...prompt,
      onCancel: close,
      onOk: () => {
        // This does not wait for the phone, so the dialog closes at once and a later failure still
        // shows the toast.
        openAppSettings();
        close();
      },
    }),
  );
};

import { T, t } from '@/i18n/t';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import { ActionType, createCancelButton, createOkButton } from './buttons';
import type { DialogPayload } from './types';

export const SHOW_DIALOG = 'SHOW_DIALOG';
export const DISMISS_DIALOG = 'DISMISS_DIALOG';

/** Dropped while another dialog shows; to replace that one, dispatch `dismissDialog` first. */
export const showDialog = (payload: DialogPayload) => ({ type: SHOW_DIALOG, payload });

export const dismissDialog = () => ({ type: DISMISS_DIALOG });

export const showSimplePrompt = ({ title, content }: { title: string; content: string }) =>
  showDialog({
    title,
    content,
    buttons: [createOkButton(() => ReduxRegistry.dispatch(dismissDialog()))],
    dismissable: true,
  });

type OpenAppSettingsRequest = {
  title: string;
  message: string;
  buttonTitle?: string;
  onCancel: () => void;
  onOk: () => void;
};

export const showOpenAppSettingsDialog = ({
  title,
  message,
  buttonTitle,
  onCancel,
  onOk,
}: OpenAppSettingsRequest) => {
  const label = buttonTitle || t(T.general.openSettings);
  return showDialog({
    title,
    content: message,
    dismissable: true,
    buttons: [
      createCancelButton(onCancel),
      {
        testID: 'ok_button',
        label,
        accessibilityLabel: label,
        actionType: ActionType.primary,
        action: onOk,
      },
    ],
  });
};

/*
 * Builds the actions that open and close a dialog, with ready-made forms for a notice, a deletion
 * and a trip to the app settings. These helpers only return the action; nothing shows until the
 * caller dispatches it. Their buttons carry callbacks, which reach the store through
 * `ReduxRegistry` where they close the dialog themselves.
 */
import { T, t } from '@/i18n/t';
import { action } from '@/store/core/actions';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import { ActionType, createCancelButton, createOkButton } from './buttons';
import type { DialogPayload } from './types';

/** Dropped while another dialog shows; to replace that one, dispatch `dismissDialog` first. */
export const showDialog = action('SHOW_DIALOG', (payload: DialogPayload) => ({ payload }));

export const dismissDialog = action('DISMISS_DIALOG');

export const showSimplePrompt = ({ title, content }: { title: string; content: string }) =>
  showDialog({
    title,
    content,
    buttons: [createOkButton(() => ReduxRegistry.dispatch(dismissDialog()))],
    dismissable: true,
  });

type DeleteRequest = { title: string; content: string; onDelete: () => void; actionType?: ActionType };

/** Asks before something is deleted, and closes itself whatever the answer. */
export const askToDelete = ({ title, content, onDelete, actionType = ActionType.danger }: DeleteRequest) => {
  const label = t(T.general.delete);
  const close = () => ReduxRegistry.dispatch(dismissDialog());
  return showDialog({
    title,
    content,
    dismissable: true,
    hasCloseButton: true,
    buttons: [
      createCancelButton(close),
      {
        testID: 'delete_button',
        label,
        accessibilityLabel: label,
        actionType,
        // Closes first: were `onDelete` to show a dialog of its own while this one is still open,
        // that one would be dropped.
        action: () => {
          close();
          onDelete();
        },
      },
    ],
  });
};

type OpenAppSettingsRequest = {
  title: string;
  message: string;
  buttonTitle?: string;
  onCancel: () => void;
  onOk: () => void;
};

/**
 * Dispatches no `dismissDialog` itself, unlike the two helpers above; closing is left to
 * `onCancel` and `onOk`.
 */
export const showOpenAppSettingsDialog = ({
  title,
  message,
  buttonTitle,
  onCancel,
  onOk,
}: OpenAppSettingsRequest) => {
  // With `||`, an empty title also falls back to the general label.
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

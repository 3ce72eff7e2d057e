import { T, t, type TextKey } from '@/i18n/t';

/** The weight of a button; the dialog knows the colour that goes with it. */
export enum ActionType {
  primary = 'primary',
  secondary = 'secondary',
  danger = 'danger',
}

/** A button as whoever asks for a dialog describes it. Pressing it closes nothing by itself. */
export type DialogButton = {
  testID: string;
  accessibilityLabel: string;
  label: string;
  actionType: ActionType;
  action: () => void;
};

const standardButton =
  (testID: string, key: TextKey) =>
  (action: () => void): DialogButton => {
    const label = t(key);
    return { testID, label, accessibilityLabel: label, actionType: ActionType.primary, action };
  };

export const createOkButton = standardButton('ok_button', T.common.ok);
export const createNoButton = standardButton('no_button', T.common.no);
export const createYesButton = standardButton('yes_button', T.common.yes);
export const createCancelButton = standardButton('cancel_button', T.general.cancel);

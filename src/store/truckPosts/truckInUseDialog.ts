/*
 * Builds the dialog shown when the service refuses a post because its truck is in use. It shows
 * the service's own message, or two lines of standard text when there is none. Cancelling just
 * closes it, while the other button dispatches the action it was given.
 */
import { T, t } from '@/i18n/t';
import type { AppAction } from '@/store/core/types';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { ActionType, createCancelButton } from '@/store/dialog/buttons';
import { ReduxRegistry } from '@/wiring/reduxRegistry';

const { truckInUseDelete, truckInUseRealTime } = T.common.postTruck.popUps;

/** The truck is posted from another device: the user may take it over with `postAnyway`. */
export const showTruckInUseDialog = (message: string | undefined, postAnyway: AppAction) => {
  const close = () => ReduxRegistry.dispatch(dismissDialog());
  const post = t(truckInUseRealTime.button);
  return showDialog({
    title: t(truckInUseDelete.title),
    content: message || `${t(truckInUseRealTime.body1)}\n${t(truckInUseRealTime.body2)}`,
    dismissable: true,
    buttons: [
      createCancelButton(close),
      {
        testID: 'post_anyway_button',
        label: post,
        accessibilityLabel: post,
        actionType: ActionType.primary,
        action: () => {
          // Closing comes first: the other way round, it could dismiss a dialog that the repeated
          // post has just brought up.
          close();
          ReduxRegistry.dispatch(postAnyway);
        },
      },
    ],
  });
};

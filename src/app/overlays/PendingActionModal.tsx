/*
 * Moves the pending action from the store into the app's dialog. It waits while another dialog is
 * shown, and its effect runs again when that one closes. The buttons get their handlers from
 * usePendingAction, which close the dialog and clear the action.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { T, t } from '@/i18n/t';
import { LinkType, type PendingActionLink } from '@/network/http/errorCodes';
import { showDialog } from '@/store/dialog/actions';
import { ActionType } from '@/store/dialog/buttons';
import { usePendingAction } from './usePendingAction';

/** Puts what the service wants the user to read into the app's dialog, as soon as that is free. */
export const PendingActionModal = () => {
  const dispatch = useDispatch();
  // With true, the handlers dismiss the dialog before they clear the action.
  const pressHandler = usePendingAction(true);
  const action = useSelector(({ pendingAction }) => pendingAction.displayPendingAction);
  const isDialogTaken = useSelector(({ dialog }) => dialog.show);

  useEffect(() => {
    if (!action || isDialogTaken) return;
    const links: readonly PendingActionLink[] = action.links.length
      ? action.links
      : [{ title: t(T.common.ok), type: LinkType.None }];
    // Only the first link marked this way becomes the dismissal; a second one stays a button.
    const dismissal = links.find(link => link.displayAsDismiss);
    // Numbered before the dismissal is filtered out, so a link keeps its place in the ID: of three
    // links with the second as dismissal, button_0 and button_2 remain.
    const buttons = links.map((link, index) => ({
      testID: `button_${index}`,
      label: link.title,
      accessibilityLabel: link.title,
      actionType: ActionType.primary,
      action: pressHandler(link, action),
    }));
    dispatch(
      showDialog({
        title: action.title,
        content: action.message,
        buttons: buttons.filter((_, index) => links[index] !== dismissal),
        dismissable: dismissal !== undefined,
        onDismiss: dismissal && pressHandler(dismissal, action),
      }),
    );
  }, [action, dispatch, isDialogTaken, pressHandler]);

  return null;
};

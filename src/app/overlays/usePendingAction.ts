/*
 * Turns a link of a pending action into a press handler. The link's type decides what a press
 * does: open an address, call a number, send a request to the service, sign out or just close. The
 * shared finish step closes the dialog if asked to and clears the action from the store.
 */
import isEqual from 'fast-deep-equal';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { useUrlLink } from '@/component/ui/hooks/urlLinks';
import { LinkType, type PendingAction, type PendingActionLink } from '@/network/http/errorCodes';
import { callNumber } from '@/store/appActions/callNumber';
import { logout } from '@/store/appActions/signOut';
import type { AppAction, RootState } from '@/store/core/types';
import { dismissDialog } from '@/store/dialog/actions';
import { pendingActionApiCall, pendingActionDisplayFulfilled } from '@/store/pendingAction/actions';

const SIGN_IN_LINK = 'tvxlink://goto/signin';

/** Makes the press handlers of what the service offers with a pending action. */
export const usePendingAction = (dismissDialogFirst: boolean) => {
  const { dispatch, getState } = useStore<RootState, AppAction>();
  const openLink = useUrlLink();

  // Kept stable because PendingActionModal lists the result among its effect's dependencies.
  return useCallback(
    ({ type, url }: PendingActionLink, action: PendingAction) => {
      const finish = () => {
        if (dismissDialogFirst) dispatch(dismissDialog());
        // Another message that came in the meantime has yet to be read.
        if (isEqual(getState().pendingAction.displayPendingAction, action))
          dispatch(pendingActionDisplayFulfilled());
      };

      return () => {
        switch (type) {
          case LinkType.Web:
          case LinkType.OS:
            // Without an address the press does nothing, and the message stays.
            if (!url) return;
            if (url.startsWith('tel:')) {
              callNumber('PendingAction', { number: url.replace(/^tel:\/*/, '') }, finish)();
              return;
            }
            openLink(url, type)();
            finish();
            return;
          case LinkType.API:
            // The message is cleared before the request goes out, so the clearing cannot hit one
            // that the answer brings.
            finish();
            if (url) dispatch(pendingActionApiCall(url));
            return;
          case LinkType.App:
            finish();
            // An app link with another address only finishes the message.
            if (url === SIGN_IN_LINK) logout();
            return;
          default:
            finish();
        }
      };
    },
    [dispatch, dismissDialogFirst, getState, openLink],
  );
};

/*
 * Shows the first stored alert for a load as a banner and marks it as read.
 */
import { useEffect } from 'react';
import { WarningBanner } from '@/component/ui/badge/banners';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { T, t } from '@/i18n/t';
import { readMessage } from '@/store/truckAlerts/actions';
import { displayDate } from '@/util/date/format';

/** The alert that told the user of this load. Seeing it here counts as reading it. */
export const LoadDetailsAlertMessageBar = ({ loadID }: { loadID: string }) => {
  const dispatch = useDispatch();
  const alert = useSelector(({ truckAlerts }) => truckAlerts.loadInfoMessages[loadID]?.[0]);
  // Becomes undefined once the alert is read. The effect depends on this id and not on the alert
  // object, so other changes to the alert do not dispatch again.
  const unreadID = alert && !alert.read ? alert.id : undefined;
  useEffect(() => {
    if (unreadID) dispatch(readMessage(unreadID));
  }, [dispatch, unreadID]);
  // Also covers a load without an alert.
  if (alert?.loadId !== loadID) return null;
  const time = alert.time ? displayDate(alert.time) : t(T.common.notApplicable);
  return (
    <WarningBanner
      contentText={alert.text}
      headingText={t(T.common.loadDetails.truckAlert.alertSent, { time })}
    />
  );
};

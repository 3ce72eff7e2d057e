/*
 * Provides warning banners for missing permissions, each with a button to put it right. The
 * notification banner reads the store and hides itself; the two location banners show whenever
 * they are mounted and leave the action to the caller.
 */
import { useStore } from 'react-redux';
import { WarningBanner } from '@/component/ui/badge/banners';
import { useSelector } from '@/component/ui/hooks/store';
import { T, t } from '@/i18n/t';
import { Device } from '@/platform/device';
import type { AppAction, RootState } from '@/store/core/types';
import { requestNotificationPermission } from '@/store/notifications/permission';

/** Stands above messages and alerts while nothing can tell the user of new ones. */
export const NotificationPermissionBanner = () => {
  // The request takes the whole store, not just dispatch.
  const store = useStore<RootState, AppAction>();
  // Subscribed to, so the banner disappears as soon as the store records the permission. It also
  // stays hidden on a device that cannot be notified, where the button would be of no use.
  const isAllowed = useSelector(({ status }) => status.hasNotificationPermission);
  return (
    <WarningBanner
      button={{ text: t(T.alerts.activate), onPress: () => void requestNotificationPermission(store) }}
      contentText={t(T.alerts.permissionsOff)}
      isCompact
      isHidden={isAllowed || !Device.canBeNotified}
    />
  );
};

type Props = { onPress: () => void };

export const LocationDeniedWarningBanner = ({ onPress }: Props) => (
  <WarningBanner
    button={{ text: t(T.truckPostingScreen.locationBanner.activate), onPress }}
    contentText={t(T.truckPostingScreen.locationBanner.content)}
    isCompact
  />
);

export const LocationAppOnlyWarningBanner = ({ onPress }: Props) => (
  <WarningBanner
    button={{ text: t(T.truckPostingScreen.locationBanner.activate), onPress }}
    contentText={t(T.truckPostingScreen.appOnlyLocationWarning.content)}
  />
);

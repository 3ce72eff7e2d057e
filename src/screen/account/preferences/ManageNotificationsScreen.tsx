/*
 * Shows the phone's notification permission as a switch. The switch has no state of its own: it
 * mirrors `hasNotificationPermission` from the store, and a press only starts a request or opens
 * the phone's settings.
 */
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { ListToggleItem } from '@/component/account/toggleRows';
import { useSelector } from '@/component/ui/hooks/store';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { TextContent } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { openAppSettings } from '@/store/appActions/appSettings';
import type { AppAction, RootState } from '@/store/core/types';
import { showSimplePrompt } from '@/store/dialog/actions';
import { requestNotificationPermission } from '@/store/notifications/permission';

const { description, deviceSetting, failedToGoToSettings } = T.notifications.preferences;

/** The phone grants notifications and takes them back; the switch shows what it says. */
export const ManageNotificationsScreen = () => {
  // The whole store is needed rather than just `dispatch`, because `requestNotificationPermission`
  // takes it as its argument.
  const store = useStore<RootState, AppAction>();
  const isGranted = useSelector(({ status }) => status.hasNotificationPermission);
  // Handed to `openAppSettings` as a callback; its prompt tells the user that the settings could
  // not be reached.
  const tellWhereSettingsAre = () =>
    store.dispatch(
      showSimplePrompt({ title: t(failedToGoToSettings.title), content: t(failedToGoToSettings.content) }),
    );
  return (
    <ScrollableScreenView testID="manage_notifications">
      <TextContent style={styles.description} testID="description">
        {t(description)}
      </TextContent>
      <ListToggleItem
        isOn={isGranted}
        onChange={() => {
          // An app cannot withdraw its own permission, so switching off leads to the settings, and
          // the switch stays on until the store reports otherwise.
          if (isGranted) openAppSettings(tellWhereSettingsAre);
          else void requestNotificationPermission(store);
        }}
        testID="notifications_toggle"
        text={t(deviceSetting)}
      />
    </ScrollableScreenView>
  );
};

const styles = StyleSheet.create({
  description: { marginVertical: Spacing.InterSection, marginHorizontal: Spacing.ScreenSide },
});

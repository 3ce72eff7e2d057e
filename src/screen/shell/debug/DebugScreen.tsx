/*
 * Lists two debug actions as rows: one pushes the current location under this device's ID, the
 * other opens the list of feature switches. The screen keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { ListDetailItem } from '@/component/ui/badge/ListDetailItem';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { ElementSize } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { Device } from '@/platform/device';
import { locationListener } from '@/platform/locationListener';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/** Tools for developers and support, in every build. */
export const DebugScreen = () => {
  const navigation = useNavigation();
  // The location listener can be missing. The first row is then disabled, and the optional call in
  // its handler does nothing if it is reached all the same.
  return (
    <ScreenView>
      <View testID="options_list">
        <ListDetailItem
          disabled={!locationListener}
          onPress={() => locationListener?.pushCurrentLocation(Device.deviceID)}
          style={styles.row}
          testID="push_current_location"
          text={t(T.moreScreen.debug.listItems.pushLocation)}
        />
        <ListDetailItem
          onPress={() => navigatePush(navigation, NavigationRoutes.UnderDevelopment)}
          style={styles.row}
          testID="underDevelopment"
          text={t(T.underDevelopment.title)}
        />
      </View>
    </ScreenView>
  );
};

/**
 * The fixed height keeps both rows alike, and the thin bottom border separates them.
 */
const styles = StyleSheet.create({ row: { height: ElementSize.ListRowHeight, borderBottomWidth: 0.5 } });

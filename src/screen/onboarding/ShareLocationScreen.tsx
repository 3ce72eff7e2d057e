/*
 * Asks the user to share his location during onboarding, with a single button to continue. The
 * press starts the sharing and finishes the step through two separate hooks, and the button is
 * blocked while the initial location is being fetched. The screen is wrapped in a blocker for the
 * Android back button, so the way on is through that button.
 */
import { StyleSheet, View } from 'react-native';
import { useShareLocation } from '@/component/location/useShareLocation';
import { Button } from '@/component/ui/button/Button';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { AndroidBackButtonBlocker } from '@/component/ui/navigation/AndroidBackButtonBlocker';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { Device } from '@/platform/device';
import { FeatureContentText, Line, ShareLocationInformation } from './ShareLocationInformation';
import { useInitialLocation } from './useInitialLocation';

/**
 * The hint under the button has its own wording for each platform.
 */
const { changeOption } = T.shareLocation;

export const ShareLocationScreen = () => {
  const share = useShareLocation();
  const { isFetching, finish } = useInitialLocation();
  const title = t(T.shareLocation.continue);
  return (
    <AndroidBackButtonBlocker>
      <ScrollableScreenView scrollProps={{ contentContainerStyle: styles.page }} testID="share_location">
        <View style={styles.content}>
          <ShareLocationInformation />
          <Line />
          <View style={styles.column}>
            <Button
              accessibilityLabel={title}
              compact
              containerStyle={styles.button}
              disabled={isFetching}
              isLoading={isFetching}
              onPress={() => {
                // Both run in the same press, sharing first. Nothing waits for share here, so
                // finish can't count on its having completed.
                share();
                finish();
              }}
              testID="continue_button"
              title={title}
            />
            <FeatureContentText style={styles.note}>
              {t(Device.isiOS ? changeOption.iOS : changeOption.android)}
            </FeatureContentText>
          </View>
        </View>
      </ScrollableScreenView>
    </AndroidBackButtonBlocker>
  );
};

/**
 * flexGrow lets the page fill the screen, so short content is centred, while longer content grows
 * past it and scrolls. The column is 310 wide, or as wide as its parent where that is narrower.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  content: { width: '100%', maxWidth: ElementSize.ReadableWidth, paddingHorizontal: Spacing.ScreenSideWide },
  column: { width: 310, maxWidth: '100%', alignSelf: 'center', alignItems: 'center' },
  button: { marginTop: Spacing.HorizontalBigDistance, minWidth: 160 },
  note: { textAlign: 'center', marginVertical: Spacing.InterSection },
});

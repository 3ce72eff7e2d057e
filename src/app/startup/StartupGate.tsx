import { type ReactNode, useCallback } from 'react';
import { type AppStateStatus, Platform, StyleSheet, View } from 'react-native';
import { useAppStateChange } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { Color, ColorGroup } from '@/component/ui/theme/colors';
import { ThemedStatusBar } from '@/component/ui/theme/ThemedStatusBar';
import { Device } from '@/platform/device';
import { checkLogin } from '@/store/authentication/actions';
import { Splash } from './Splash';
import { useEntrance } from './useEntrance';
import { useHasPassed } from './useHasPassed';
import { useLaterScreens } from './useLaterScreens';
import { useSearchStart } from './useSearchStart';
import { useStartStep } from './useStartStep';

const SPLASH_TIME = Device.isiOS ? 2_500 : 1_500;
/** Then the theme of the last time has to do; the right one recolours the app when it comes. */
const LONGEST_WAIT_FOR_THEME = 4_000;

/** The stored sign-in may still be good, but nobody could be asked. */
const NoAnswer = () => {
  const dispatch = useDispatch();
  const tryAgain = useCallback(() => void dispatch(checkLogin()), [dispatch]);
  useAppStateChange(
    useCallback(
      (state: AppStateStatus) => {
        if (state === 'active') tryAgain();
      },
      [tryAgain],
    ),
  );
  return <FullScreenMaintenanceMessage onButtonPress={tryAgain} />;
};

/** Lies over the navigator until it is clear what to show. The navigator below is there from the start. */
export const StartupGate = ({ children }: { children: ReactNode }) => {
  const step = useStartStep();
  useEntrance(step);
  useLaterScreens(step);
  useSearchStart();
  const isThemeLoaded = useSelector(({ applicationSettings }) => applicationSettings.isThemeLoaded);
  const isThemeLate = useHasPassed(LONGEST_WAIT_FOR_THEME, step === 'signedIn' && !isThemeLoaded);
  const isReady =
    step === 'updateNeeded' ||
    step === 'signedOut' ||
    (step === 'signedIn' && (isThemeLoaded || isThemeLate));
  const isSplashOver = useHasPassed(SPLASH_TIME);
  // The browser has made the user wait for the page already.
  const isSplashShown = !isSplashOver && !(isReady && Platform.OS === 'web');
  const isCovered = isSplashShown || !isReady;

  const cover = () => {
    if (isSplashShown) return <Splash />;
    return step === 'failed' ? (
      <NoAnswer />
    ) : (
      <LoadingPage statusBarBackgroundColor={ColorGroup.BACKGROUND} />
    );
  };
  return (
    <View style={styles.page}>
      <ThemedStatusBar backgroundColor={step === 'signedIn' ? undefined : Color.MAIN_ORANGE} />
      <View
        aria-hidden={isCovered}
        importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
        style={styles.page}
      >
        {children}
      </View>
      {isCovered && (
        <View style={StyleSheet.absoluteFill} testID="startup">
          {cover()}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });

/*
 * Assembles the running app. Loading the module already creates the store, connects it to the
 * registry and the request layer, and sends the version check; rendering comes later. The
 * component then waits for the stored state, installs the back handler, hides the splash screen
 * and draws the navigator together with the overlays. Since the set-up runs at module level, it
 * happens once however often the components render.
 */
import { hideAsync } from 'expo-splash-screen';
import { use, useEffect } from 'react';
import { PaperProvider } from 'react-native-paper';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { theme } from '@/component/ui/theme/kitTheme';
import { RootNavigator } from '@/navigation/RootNavigator';
import { rawApiService, standardApiService, tokenRefresher } from '@/network/http/apiServices';
import { UserAuthenticationStorage } from '@/network/http/authenticationStorage';
import { addBackHandler } from '@/platform/backHandlers';
import { AppEnvironment, Environment } from '@/platform/config';
import { listenForUncaughtErrors } from '@/platform/uncaughtErrors';
import { ErrorReportSeverity, reportError } from '@/reporting/reportError';
import { createApplicationStore } from '@/store/createStore';
import { checkApplicationVersion } from '@/store/status/actions';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import { createBackHandler } from './backButton';
import { connectShell } from './connectShell';
import { CrashBoundary } from './CrashBoundary';
import { KeyboardRoom } from './KeyboardRoom';
import { LocationTracker } from './location/LocationTracker';
import { AppDialog } from './overlays/AppDialog';
import { AppToast } from './overlays/AppToast';
import { MaintenanceDialog } from './overlays/MaintenanceDialog';
import { PendingActionModal } from './overlays/PendingActionModal';
import { ScreenSharing } from './overlays/ScreenSharing';
import { RootController } from './rootController/RootController';
import { StartupGate } from './startup/StartupGate';
import { Translator } from './Translator';
import { usePhoneReports } from './usePhoneReports';

const { store, persistor } = createApplicationStore({
  rawApiService,
  standardApiService,
  tokenRefresher,
  authenticationStorage: UserAuthenticationStorage,
  isLiveOrBeta: AppEnvironment === Environment.LIVE || AppEnvironment === Environment.BETA,
});
// The handlers that connectShell installs reach the store through this registry, and the version
// check below is the first action sent, so both connections have to stand before it.
ReduxRegistry.connect(store);
connectShell();
listenForUncaughtErrors(error => reportError(error, {}, ErrorReportSeverity.Error));
// Travels while the first screen is being drawn; the start waits for the answer.
store.dispatch(checkApplicationVersion());

/**
 * Suspends until the stored state is back, so neither the effects nor the tree below take hold
 * before that. The promise has to be the same one on every render, which it is because the
 * persistor is made outside the component.
 */
const App = () => {
  // What was stored decides what is drawn first.
  use(persistor.restored);
  // The handler is created inside the effect, so its pause between presses lasts across renders.
  useEffect(() => addBackHandler(createBackHandler(), 'root'), []);
  // Effects run after the first commit, so the splash screen covers the wait for the stored state.
  // The void keeps the promise from being returned, as React accepts only a cleanup function here.
  useEffect(() => void hideAsync(), []);
  usePhoneReports();
  // The gate holds back only the navigator; dialogs, toasts and the root controller are mounted
  // beside it and do not depend on it. The crash boundary sits inside the translator and the safe
  // area, so its message still has both, but errors thrown by those outer layers pass it by.
  return (
    <KeyboardRoom>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <Translator>
          <CrashBoundary>
            <PaperProvider theme={theme}>
              <MaintenanceDialog />
              <RootController />
              <StartupGate>
                <RootNavigator />
              </StartupGate>
              <PendingActionModal />
              <AppToast />
              <AppDialog />
              <LocationTracker />
              <ScreenSharing />
            </PaperProvider>
          </CrashBoundary>
        </Translator>
      </SafeAreaProvider>
    </KeyboardRoom>
  );
};

/**
 * The provider needs a component of its own, since hooks called in App see only providers above
 * it.
 */
export const AppRoot = () => (
  <Provider store={store}>
    <App />
  </Provider>
);

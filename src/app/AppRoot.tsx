import { use, useEffect } from 'react';
import { PaperProvider } from 'react-native-paper';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { theme } from '@/component/ui/theme/kitTheme';
import { RootNavigator } from '@/navigation/RootNavigator';
import { UserAuthenticationStorage } from '@/network/http/authenticationStorage';
import { rawApiService, standardApiService, tokenRefresher } from '@/network/http/apiServices';
import { addBackHandler } from '@/platform/backHandlers';
import { AppEnvironment, Environment } from '@/platform/config';
import { createApplicationStore } from '@/store/createStore';
import { ReduxRegistry } from '@/store/reduxRegistry';
import { createBackHandler } from './backButton';
import { Translator } from './Translator';

const { store, persistor } = createApplicationStore({
  rawApiService,
  standardApiService,
  tokenRefresher,
  authenticationStorage: UserAuthenticationStorage,
  isLiveOrBeta: AppEnvironment === Environment.LIVE || AppEnvironment === Environment.BETA,
});
ReduxRegistry.connect(store);

const App = () => {
  // What was stored decides what is drawn first.
  use(persistor.restored);
  useEffect(() => addBackHandler(createBackHandler(), 'root'), []);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <Translator>
        <PaperProvider theme={theme}>
          <RootNavigator />
        </PaperProvider>
      </Translator>
    </SafeAreaProvider>
  );
};

export const AppRoot = () => (
  <Provider store={store}>
    <App />
  </Provider>
);

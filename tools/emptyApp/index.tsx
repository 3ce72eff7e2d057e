/*
 * Renders one small screen with the libraries of the app, as the yardstick for its start. The lazy
 * component first uses libraries that draw nothing and then hands over the provider tree, which
 * puts the screen on a stack. Until that promise settles, nothing is shown.
 */
import '@expo/metro-runtime';
import { Overpass_400Regular } from '@expo-google-fonts/overpass/400Regular';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import axios from 'axios';
import { registerRootComponent } from 'expo';
import { loadAsync } from 'expo-font';
import i18next from 'i18next';
import { produce } from 'immer';
import moment from 'moment';
import { lazy, Suspense } from 'react';
import { MD2LightTheme, PaperProvider, Text } from 'react-native-paper';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Svg, { Circle } from 'react-native-svg';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { map, of } from 'rxjs';

/** What the app's libraries cost by themselves: each is loaded and does its smallest piece of work. */
const Stack = createStackNavigator();
/**
 * The recipe changes nothing, so immer hands back the same state.
 */
const store = createStore((state: { count: number } = { count: 0 }) => produce(state, () => undefined));

/**
 * The test id is what the start measurement waits for, and the font family must be spelled like
 * the key given to loadAsync.
 */
const Screen = () => (
  <>
    <Svg height={24} width={24}>
      <Circle cx={12} cy={12} r={8} />
    </Svg>
    <Text style={{ fontFamily: 'Overpass-Regular' }} testID="ready">
      {i18next.t('ready', { defaultValue: moment().format('YYYY') })}
    </Text>
  </>
);

const EmptyApp = () => (
  <Provider store={store}>
    <SafeAreaProvider>
      <PaperProvider theme={MD2LightTheme}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen component={Screen} name="Screen" />
          </Stack.Navigator>
        </NavigationContainer>
      </PaperProvider>
    </SafeAreaProvider>
  </Provider>
);

/**
 * Language, storage and font are awaited together, so the ready text can appear only when all
 * three are done; if one fails, so does the component.
 */
const Loaded = lazy(async () => {
  axios.create();
  of(1).pipe(map(String)).subscribe();
  await Promise.all([
    i18next.init({ lng: 'en', resources: {} }),
    AsyncStorage.getItem('state'),
    loadAsync({ 'Overpass-Regular': Overpass_400Regular }),
  ]);
  return { default: EmptyApp };
});

registerRootComponent(() => (
  <Suspense fallback={null}>
    <Loaded />
  </Suspense>
));

/*
 * Builds the route tree on the first draw, keeps it in `built`, and turns each navigation state
 * into full-size layers, one per route. Requests enter through the reference given to
 * `NavigateUtil`, go to the root router, and come back as a new state that `Switch` draws. The
 * container around it supplies the theme and passes state changes to the screen reports.
 */
import {
  BaseNavigationContainer,
  DarkTheme,
  DefaultTheme,
  LinkingContext,
  LocaleDirContext,
  useNavigationBuilder,
} from '@react-navigation/native';
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { useDarkMode, useTheme } from '@/component/ui/theme/useTheme';
import { NavigateUtil, navigationAction } from '@/wiring/navigateUtil';
import { buildScreens } from './build';
import { hideHarmlessWarnings } from './harmlessWarnings';
import { RootNavigation } from './root';
import { createRootRouter } from './rootRouter';
import { useScreenReports } from './screenReports';

const build = () => {
  const root = RootNavigation();
  return { createRouter: createRootRouter(root), children: buildScreens(root) };
};

if (__DEV__) hideHarmlessWarnings();

// Once for the life of the app, and not before it is drawn: titles need the language.
let built: ReturnType<typeof build> | undefined;

/** Draws the branch shown and, above it, an overlay; the branch below stays as it is. */
const Switch = () => {
  const { createRouter, children } = (built ??= build());
  const { state, descriptors, navigation, render } = useNavigationBuilder(createRouter, { children });

  // The reference is set after the first draw, so a request sent through `NavigateUtil` before
  // then does not reach this navigator.
  useEffect(() => {
    NavigateUtil.setNavigatorReference({
      current: {
        dispatch: request => {
          // The answer goes by identity: true only when `getState` gives another object after the
          // dispatch, whatever is in it.
          const before = navigation.getState();
          navigation.dispatch(navigationAction(request));
          return navigation.getState() !== before;
        },
      },
    });
  }, [navigation]);

  return render(
    state.routes.map(({ key }, index) => {
      // With an overlay open `state.index` is 1, so layer 0 is kept from screen readers while it
      // stays mounted beneath.
      const isCovered = index < state.index;
      return (
        <View
          key={key}
          aria-hidden={isCovered}
          importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
          style={StyleSheet.absoluteFill}
        >
          {descriptors[key]?.render()}
        </View>
      );
    }),
  );
};

/** Links and the back button are ours, so the library must not look after them. */
const noLinking = { options: { enabled: false, prefixes: [] } };

export const RootNavigator = () => {
  const theme = useTheme();
  const isDark = useDarkMode();
  // Kept between draws, as a new theme object would redraw whatever reads the library's theme.
  const libraryTheme = useMemo(() => {
    const base = isDark ? DarkTheme : DefaultTheme;
    return { ...base, colors: { ...base.colors, background: getColor(theme, ColorGroup.BACKGROUND) } };
  }, [theme, isDark]);
  return (
    <LocaleDirContext.Provider value="ltr">
      <LinkingContext.Provider value={noLinking}>
        <BaseNavigationContainer onStateChange={useScreenReports()} theme={libraryTheme}>
          <Switch />
        </BaseNavigationContainer>
      </LinkingContext.Provider>
    </LocaleDirContext.Provider>
  );
};

/*
 * Lets one browse kit components page by page, with a bar of buttons on top for the theme and the
 * page. A theme button dispatches to a small redux store, which reaches the components through
 * Provider; a page button changes local state, which picks the component to render. The providers
 * wrap both bar and page, so the two share one store, one set of safe-area metrics and one paper
 * theme.
 */
import { type ComponentType, lazy, Suspense, useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { PaperProvider } from 'react-native-paper';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { TextContent } from '@/component/ui/text/texts';
import { theme as kitTheme } from '@/component/ui/theme/kitTheme';
import { addBackHandler } from '@/platform/backHandlers';
import { AppTheme } from '@/util/domain/application';
import { TestComponent } from './TestComponent';

const setTheme = (theme: AppTheme) => ({ type: 'theme', theme });

/** Only what the kit reads; no service, no storage, no screens. */
const stateWith = (theme: AppTheme) => ({ applicationSettings: { theme }, status: { isServerDown: false } });
/**
 * Redux sends an action of its own when the store is created; it carries no theme, so the store
 * starts from the default state with the light theme. An action with a theme replaces the whole
 * state.
 */
const store = createStore((state = stateWith(AppTheme.Light), action: { type: string; theme?: AppTheme }) =>
  action.theme ? stateWith(action.theme) : state,
);

/**
 * React's lazy expects a module with a default export, hence the mapping of the named ones. The
 * calls sit at module level so that a page keeps its identity between renders; inside the
 * component, each render would make a new type and remount the page.
 */
const pages: Record<string, ComponentType> = {
  'Test Component name': TestComponent,
  Basics: lazy(() => import('./Basics').then(page => ({ default: page.Basics }))),
  Inputs: lazy(() => import('./Inputs').then(page => ({ default: page.Inputs }))),
  Choices: lazy(() => import('./Choices').then(page => ({ default: page.Choices }))),
  Pickers: lazy(() => import('./Pickers').then(page => ({ default: page.Pickers }))),
  Lists: lazy(() => import('./Lists').then(page => ({ default: page.Lists }))),
  Chat: lazy(() => import('./Chat').then(page => ({ default: page.Chat }))),
  Pages: lazy(() => import('./Pages').then(page => ({ default: page.Pages }))),
  Files: lazy(() => import('./Files').then(page => ({ default: page.Files }))),
  Extras: lazy(() => import('./Extras').then(page => ({ default: page.Extras }))),
  Messages: lazy(() => import('./Messages').then(page => ({ default: page.Messages }))),
};
/**
 * Keys come in the order written above, which is also the order of the page buttons.
 */
const names = Object.keys(pages);

/** Stands in place of the app in the build for looking at components. */
export const Catalogue = () => {
  const [name, setName] = useState('Test Component name');
  const Page = pages[name] ?? TestComponent;
  // As in the app, somebody listens to the back button from the start.
  useEffect(() => addBackHandler(() => true, 'root'), []);
  // Suspense surrounds only the page, so the bar stays in place while a lazy page loads.
  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <PaperProvider theme={kitTheme}>
          <ScrollView horizontal style={styles.bar}>
            {Object.values(AppTheme).map(theme => (
              <Entry key={theme} onPress={() => store.dispatch(setTheme(theme))} title={theme} />
            ))}
            {names.map(entry => (
              <Entry key={entry} onPress={() => setName(entry)} title={entry} />
            ))}
          </ScrollView>
          <View style={styles.page} testID="story">
            <Suspense fallback={null}>
              <Page />
            </Suspense>
          </View>
        </PaperProvider>
      </SafeAreaProvider>
    </Provider>
  );
};

const Entry = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={styles.entry}>
    <TextContent>{title}</TextContent>
  </Pressable>
);

const styles = StyleSheet.create({
  bar: { flexGrow: 0, backgroundColor: '#8F8F98' },
  entry: { padding: 12 },
  page: { flex: 1 },
});

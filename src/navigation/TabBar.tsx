/*
 * Draws a button for each route of a tab navigator, in the order of its state, and highlights the
 * one at `state.index`. Labels and test ids come from the app's own table `tabs`, matched by route
 * name. A press only dispatches a request; the highlight moves when the new state arrives as
 * props.
 */
import { StyleSheet, View } from 'react-native';
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SmallBodyBold } from '@/component/ui/text/texts';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { ElementSize } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import { navigationAction } from './navigateUtil';
import type { Navigator, RouteName } from './navigators';
import type { NavigationRoutes } from './routes';

type Props = Pick<BottomTabBarProps, 'navigation' | 'state'> & { tabs: Navigator };

export const TabBar = ({ navigation, state, tabs }: Props) => {
  const theme = useTheme();
  // The inset goes below the buttons as padding, so they keep their full height: an inset of 34
  // makes the bar 34 taller.
  const { bottom } = useSafeAreaInsets();
  const ground = getColor(theme, ColorGroup.BLACK_WHITE);
  return (
    <View style={[styles.bar, { backgroundColor: ground, paddingBottom: bottom }]}>
      {state.routes.map(({ name }, index) => {
        // A route without a `tab` entry still gets its button, but with no label or test id.
        const { tab } = tabs.routes[name as RouteName] ?? {};
        const isShown = index === state.index;
        // The shown tab can be pressed too: `selectTab` in opening.ts then goes back to its first
        // screen.
        return (
          <CompositeTouchable
            key={name}
            accessibilityLabel={tab?.label}
            accessibilityState={{ selected: isShown }}
            onPress={() =>
              navigation.dispatch(
                navigationAction({ type: 'selectTab', routeName: name as NavigationRoutes }),
              )
            }
            style={styles.tab}
            testID={tab?.testID}
          >
            <SmallBodyBold color={isShown ? ColorGroup.MAIN_GREEN : ColorGroup.SUBTEXT_GRAY}>
              {tab?.label}
            </SmallBodyBold>
          </CompositeTouchable>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { flex: 1, height: ElementSize.FooterHeight, alignItems: 'center', justifyContent: 'center' },
});

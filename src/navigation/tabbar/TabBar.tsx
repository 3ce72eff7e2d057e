/*
 * Draws the bottom bar by matching the live routes of the navigation state with the static tab
 * settings, using the route name as the key. A press changes nothing here directly: it dispatches
 * a selectTab request that rises to the root router, and the new selection comes back through
 * state.index.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { nameWithCount } from '@/component/ui/badge/badges';
import { useIsKeyboardOpen } from '@/component/ui/hooks/keyboard';
import { useSelector } from '@/component/ui/hooks/store';
import { SmallBodyBold } from '@/component/ui/text/texts';
import { ColorGroup, getColor, getTextColor } from '@/component/ui/theme/colors';
import { ElementSize } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import type { Navigator, RouteName } from '@/navigation/navigators';
import { Device } from '@/platform/device';
import { navigationAction } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';
import { countsOfTabs } from './attention';
import { getInactiveBottomBarColor } from './icons';

type TabProps = { name: RouteName; tabs: Navigator; isShown: boolean; onPress: () => void };

const Tab = ({ name, tabs, isShown, onPress }: TabProps) => {
  const theme = useTheme();
  // A route without settings is still drawn, with neither icon nor label, and gets the fallback
  // test ID.
  const { tab } = tabs.routes[name] ?? {};
  // Undefined for tabs without an entry, such as the dashboard. The number only feeds the
  // accessible name, since the icons read their own counts for the visible badges.
  const count = useSelector(state => countsOfTabs[name]?.(state));
  const color = isShown ? getTextColor(theme, ColorGroup.MAIN_GREEN) : getInactiveBottomBarColor(theme);
  return (
    <CompositeTouchable
      accessibilityLabel={tab?.label}
      aria-label={tab && nameWithCount(tab.label, count)}
      aria-selected={isShown}
      onPress={onPress}
      role="tab"
      style={styles.tab}
      testID={tab?.testID ?? 'tab_button'}
    >
      <View style={styles.content} testID={`bottom_bar_${name}`}>
        {tab?.icon({ focused: isShown })}
        <SmallBodyBold style={{ color }}>{tab?.label}</SmallBodyBold>
      </View>
    </CompositeTouchable>
  );
};

type Props = Pick<BottomTabBarProps, 'navigation' | 'state'> & { tabs: Navigator };

export const TabBar = ({ navigation, state, tabs }: Props) => {
  const theme = useTheme();
  const { bottom } = useSafeAreaInsets();
  // Android and browsers push the bar up with the keyboard, where it would take the place of what is being filled in.
  const isHidden = useIsKeyboardOpen() && !Device.isiOS;
  // Hooks must run in the same order on each render, so they all stand above this return. The
  // keyboard hook also comes first in its condition, so that the platform check cannot skip it.
  if (isHidden) return null;

  // The border takes the colour of the background, so its line takes up room without being seen.
  const ground = getColor(theme, ColorGroup.BLACK_WHITE);
  const colors = { backgroundColor: ground, borderColor: ground };
  return (
    <View role="tablist" style={[styles.bar, colors, { paddingBottom: bottom }]}>
      {state.routes.map(({ name }, index) => (
        <Tab
          isShown={index === state.index}
          key={name}
          name={name as RouteName}
          onPress={() =>
            navigation.dispatch(navigationAction({ type: 'selectTab', routeName: name as NavigationRoutes }))
          }
          tabs={tabs}
        />
      ))}
    </View>
  );
};

/**
 * The tabs share the width equally and have a fixed height. The bottom inset is added as padding
 * on the bar, so it extends the bar below the tabs instead of squeezing them.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderTopWidth: 1 },
  tab: { flex: 1, height: ElementSize.FooterHeight },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2 },
});

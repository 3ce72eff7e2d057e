/*
 * Makes the tab icons together with their badges. The exported factories sit in the tab table and
 * are called by the bar with the focused flag. Where a badge is needed, the factory returns a
 * component that reads the store through the selectors in attention, so each badge follows its own
 * part of the state. TabIcon draws the picture itself in every case.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { BorderedBadgeWithCount } from '@/component/ui/badge/badges';
import { useSelector } from '@/component/ui/hooks/store';
import { WarningBadgeIcon } from '@/component/ui/icon/basic';
import { IconWithBadge } from '@/component/ui/icon/IconWithBadge';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { tabIcons } from '@/component/ui/icon/tabs';
import { Color, ColorGroup, getTextColor, isDark } from '@/component/ui/theme/colors';
import { ElementSize } from '@/component/ui/theme/tokens';
import { Device } from '@/platform/device';
import { markTypeOfElement } from '@/store/updatedFeatures/selectors';
import type { AppTheme } from '@/util/domain/application';
import { NavigationRoutes } from '@/wiring/routes';
import { countSearchAlerts, countUnreadBids, countUnreadMessages, hasTruckWarning } from './attention';
import { MessagesBadge } from './MessagesBadge';

/**
 * Exported because the bar colours its labels with it too, which keeps an inactive label and its
 * icon in the same grey.
 */
export const getInactiveBottomBarColor = (theme: AppTheme) =>
  isDark(theme) ? Color.GRAY_SHARK : Color.GRAY_DARK;

const activeColor = (theme: AppTheme) => getTextColor(theme, ColorGroup.MAIN_GREEN);

type IconProps = { focused: boolean };

/**
 * Focus changes both shape and colour: filled and green when shown, outlined and grey otherwise.
 */
const TabIcon = ({ name, focused }: IconProps & { name: keyof typeof tabIcons }) => (
  <SvgWrapper
    fillColorFunction={focused ? activeColor : getInactiveBottomBarColor}
    height={ElementSize.Icon}
    Svg={focused ? tabIcons[name].filled : tabIcons[name].outline}
    width={ElementSize.Icon}
  />
);

const SearchBarIcon = ({ focused }: IconProps) => {
  // At zero the badge element is false, so no badge reading 0 is passed on.
  const count = useSelector(countSearchAlerts);
  return (
    <IconWithBadge
      badgeElement={count > 0 && <BorderedBadgeWithCount count={count} testID="load_search_alerts" />}
      iconBadgeStyle={styles.count}
      mainElement={<TabIcon focused={focused} name="search" />}
    />
  );
};

/**
 * The selector hook is called inside the JSX but runs on every render, as hooks must. Only the
 * drawing of the warning depends on its result.
 */
const TruckPostingIcon = ({ focused }: IconProps) => (
  <IconWithBadge
    badgeElement={
      useSelector(hasTruckWarning) && (
        <SvgWrapper
          fill={ColorGroup.MAIN_ORANGE}
          height={ElementSize.BadgeIconHeight}
          stroke={ColorGroup.MAIN_ORANGE}
          Svg={WarningBadgeIcon}
          testID="truck_warning"
          width={ElementSize.BadgeIconWidth}
        />
      )
    }
    iconBadgeStyle={styles.warning}
    mainElement={<TabIcon focused={focused} name="truckPosting" />}
  />
);

const MessagesTabIcon = ({ focused }: IconProps) => {
  const unreadCount = useSelector(countUnreadMessages);
  // The hook has to stay left of the && so that it is called whatever the device. Where the device
  // cannot be notified, a missing permission gives no warning.
  const hasWarning = useSelector(({ status }) => !status.hasNotificationPermission) && Device.canBeNotified;
  return (
    <IconWithBadge
      badgeElement={
        (hasWarning || unreadCount > 0) && <MessagesBadge hasWarning={hasWarning} unreadCount={unreadCount} />
      }
      iconBadgeStyle={styles.messages}
      mainElement={<TabIcon focused={focused} name="messages" />}
    />
  );
};

const MoreIcon = ({ focused }: IconProps) => {
  const count = useSelector(countUnreadBids);
  // Selecting a boolean instead of the mark itself gives a value that stays equal when the feature
  // names change but the answer does not.
  const hasUpdatedFeature = useSelector(
    ({ updatedFeatures }) =>
      markTypeOfElement(NavigationRoutes.More, updatedFeatures.featureNames) !== undefined,
  );
  return (
    <IconWithBadge
      badgeElement={count > 0 && <BorderedBadgeWithCount count={count} testID="more_alert_count" />}
      hasUpdatedFeature={hasUpdatedFeature}
      iconBadgeStyle={styles.count}
      mainElement={<TabIcon focused={focused} name="more" />}
    />
  );
};

/**
 * A factory is called as a plain function during the render of a tab, so a hook used directly in
 * one would belong to that tab. Hooks therefore go into the components above, and the factories
 * only return elements.
 */
type IconFactory = (props: IconProps) => ReactNode;

export const createDashboardIcon: IconFactory = ({ focused }) => (
  <TabIcon focused={focused} name="dashboard" />
);
/** Without a badge, for use outside of the bar. */
export const createSearchIcon: IconFactory = ({ focused }) => <TabIcon focused={focused} name="search" />;
export const createSearchBarIcon: IconFactory = ({ focused }) => <SearchBarIcon focused={focused} />;
export const createMyLoadsIcon: IconFactory = ({ focused }) => <TabIcon focused={focused} name="myLoads" />;
export const createTruckPostingIcon: IconFactory = ({ focused }) => <TruckPostingIcon focused={focused} />;
export const createMessagesTabIcon: IconFactory = ({ focused }) => <MessagesTabIcon focused={focused} />;
export const createMoreIcon: IconFactory = ({ focused }) => <MoreIcon focused={focused} />;

/**
 * The base for badges that show a number. It is transparent and has square corners, so only the
 * badge drawn inside is visible. The styles below add the offset from the right, -12 for plain
 * counts and -6 for messages, while the truck warning does without this base.
 */
const badge: StyleProp<ViewStyle> = {
  height: ElementSize.TextIcon,
  width: 36,
  top: -3,
  borderRadius: 0,
  flexDirection: 'row',
  backgroundColor: Color.TRANSPARENT,
};

const styles = StyleSheet.create({
  count: { ...badge, right: -12 },
  messages: { ...badge, right: -6 },
  warning: { right: -5, backgroundColor: Color.TRANSPARENT },
});

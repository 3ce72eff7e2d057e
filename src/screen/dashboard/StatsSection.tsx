/*
 * Shows three numbers side by side, for saved loads, posted trucks and tagged companies, and a
 * press on one leads to the matching list. The counts come straight from the store and may be
 * unknown, in which case a placeholder symbol takes their place. Nothing is fetched here.
 */
import { StyleSheet } from 'react-native';
import { MY_LOADS_FILTER } from '@/component/myLoads/params';
import { useSelector } from '@/component/ui/hooks/store';
import { HeaderBold, TextContentDetailBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import { T, t } from '@/i18n/t';
import type { RootState } from '@/store/core/types';
import { Filter } from '@/store/myLoads/filters';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { DashboardCard, SectionContainer } from './sections';

const { stats } = T.dashboard;

/**
 * Adds live and scheduled posts, so 2 and 3 give 5. While `count` is undefined it is returned as
 * it is, and the placeholder is shown.
 */
const countPosts = ({ postTruck: { count } }: RootState) =>
  count && count.realTimeCount + count.scheduledCount;

/** Only when the service has told all three. */
const countCompanies = ({ brokers: { counts } }: RootState) => {
  // The check is for undefined and not for falsy values, since 0 is a valid count: 0, 2 and 3 give
  // 5. A sum of just one or two of them would pass for the real total.
  const { FAVORITES, BLOCKED, ONBOARDED } = counts;
  return FAVORITES === undefined || BLOCKED === undefined || ONBOARDED === undefined
    ? undefined
    : FAVORITES + BLOCKED + ONBOARDED;
};

type Props = { title: string; count?: number; onPress: () => void; testID: string };

/**
 * The default applies to undefined alone, so a count of 0 is shown as 0. `count` is typed anew
 * because the placeholder may be a string, which `Props` does not allow. The remaining props,
 * `onPress` and `testID`, go on to the touchable.
 */
const Stat = ({
  title,
  count = NO_INFORMATION_SYMBOL,
  ...rest
}: Omit<Props, 'count'> & { count?: number | string }) => (
  <CompositeTouchable {...rest} accessibilityLabel={`${title}: ${count}`} style={styles.stat}>
    <HeaderBold color={ColorGroup.MAIN_ORANGE} testID={`${rest.testID}_count`}>
      {count}
    </HeaderBold>
    <TextContentDetailBold numberOfLines={1}>{title}</TextContentDetailBold>
  </CompositeTouchable>
);

const openInMore = (route: NavigationRoutes.TruckPosts | NavigationRoutes.Companies) =>
  NavigateUtil.navigator.resetAndNavigate(NavigationRoutes.More, [{ route }]);

/**
 * Passes the filter as a route param, so the list opens on the saved loads.
 */
const openSavedLoads = () =>
  NavigateUtil.navigator.resetAndNavigate(NavigationRoutes.MyLoadsStack, [
    { route: NavigationRoutes.MyLoadsResult, params: { [MY_LOADS_FILTER]: Filter.Saved } },
  ]);

/**
 * The selectors are called inside the props, yet they are hooks all the same. They must stay
 * unconditional and in the same order, so no `Stat` here may be wrapped in a condition.
 */
export const StatsSection = () => (
  <SectionContainer testID="stats_section" title={t(stats.title)}>
    <DashboardCard style={styles.card}>
      <Stat
        count={useSelector(({ myLoads }) => myLoads.savedLoadsCount)}
        onPress={openSavedLoads}
        testID="saved_loads_button"
        title={t(stats.savedLoads)}
      />
      <Stat
        count={useSelector(countPosts)}
        onPress={() => openInMore(NavigationRoutes.TruckPosts)}
        testID="posted_trucks_button"
        title={t(stats.postedTrucks)}
      />
      <Stat
        count={useSelector(countCompanies)}
        onPress={() => openInMore(NavigationRoutes.Companies)}
        testID="companies_button"
        title={t(stats.companies)}
      />
    </DashboardCard>
  </SectionContainer>
);

/**
 * `flex: 1` gives the three numbers equal widths, however long their titles are.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', height: 80 },
  stat: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

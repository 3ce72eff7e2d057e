/*
 * Lists the user's load categories under section headers, each with its count, and opens the
 * chosen one. The counts come from the store, asked for when the screen opens, and a row's filter
 * travels in the route params to the result screen. A loading page stands in until a count is
 * known or the request has ended without one.
 */
import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';
import { MY_LOADS_FILTER } from '@/component/myLoads/params';
import { useOnOpen } from '@/component/ui/hooks/rendering';
import { useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { CountedRow } from '@/component/ui/list/CountedRow';
import { HeaderForSectionList } from '@/component/ui/list/listItems';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContent } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { fetchMyLoadsTotalCount } from '@/store/myLoads/actions';
import { Filter, totalCountForFilter } from '@/store/myLoads/filters';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

const { myLoads, load } = T.common;

/**
 * Sections and rows appear in this order. The titles are text keys that go through t only on
 * render, and section titles also serve as React keys, so they must differ from one another.
 */
const sections = [
  {
    title: myLoads.loads,
    rows: [
      { filter: Filter.Viewed, title: myLoads.viewed },
      { filter: Filter.Hidden, title: myLoads.hidden },
    ],
  },
  {
    title: myLoads.potentialLoads,
    rows: [
      { filter: Filter.Saved, title: myLoads.saved },
      { filter: Filter.Contacted, title: load.Contacted },
    ],
  },
  {
    title: myLoads.workingLoads,
    rows: [
      { filter: Filter.Booked, title: myLoads.booked },
      { filter: Filter.PickupComplete, title: myLoads.pickupComplete },
    ],
  },
  { title: myLoads.completedLoads, rows: [{ filter: Filter.Delivered, title: myLoads.delivered }] },
];

/** The user's own loads, by what he has done with them. */
export const MyLoadsScreen = () => {
  const navigation = useNavigation();
  const open = (filter: Filter) =>
    navigatePush(navigation, NavigationRoutes.MyLoadsResult, { [MY_LOADS_FILTER]: filter });
  const { totalCount, isLoadingTotalCount } = useSelector(state => state.myLoads);
  // Tells "not asked yet" from "asked and finished". On the first render isLoadingTotalCount may
  // still be false, and without this flag the rows would show up for a moment without counts.
  const [wasAsked, setWasAsked] = useState(false);

  useNeeds(() => [fetchMyLoadsTotalCount()], []);
  useOnOpen(() => setWasAsked(true));

  // Compared with undefined because 0 is a real count: a user with no loads at all still gets the
  // rows.
  const isKnown = Object.values(totalCount).some(count => count !== undefined);
  // With no count known, the page waits before the request and during it. If the request ends and
  // still brings none, the condition turns false and the rows are shown with unknownCount, so the
  // lists can be opened all the same. Counts already in the store skip the loading page, even
  // during a new request.
  if (!isKnown && (isLoadingTotalCount || !wasAsked)) return <LoadingPage testID="loading_totals" />;
  return (
    <ScrollableScreenView testID="my_loads">
      {sections.map(({ title, rows }) => (
        <Fragment key={title}>
          <HeaderForSectionList style={styles.header}>
            <TextContent accessibilityRole="header" color={ColorGroup.SUBTEXT_GRAY}>
              {t(title)}
            </TextContent>
          </HeaderForSectionList>
          {rows.map(row => (
            <CountedRow
              count={totalCountForFilter(row.filter, totalCount)}
              key={row.filter}
              onPress={() => open(row.filter)}
              testID={`my_loads_${row.filter}`}
              title={t(row.title)}
              unknownCount=""
            />
          ))}
        </Fragment>
      ))}
    </ScrollableScreenView>
  );
};

const styles = StyleSheet.create({ header: { paddingTop: Spacing.InterSection, paddingBottom: 8 } });

/*
 * Shows one row for each company filter with its count, and opens the matching list on a press.
 * The counts come from three separate requests but are read from one map in the store, keyed by
 * filter, so each row can fill in as its own number arrives.
 */
import { createCompaniesListNavigationParams } from '@/component/companies/params';
import { useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { CountedRow } from '@/component/ui/list/CountedRow';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { t } from '@/i18n/t';
import {
  fetchBlockedBrokersCount,
  fetchFavoriteBrokersCount,
  fetchOnboardedBrokersCount,
} from '@/store/companies/actions';
import { allFilters } from '@/store/companies/lists';
import type { CompaniesFilter } from '@/store/companies/types';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { textsOfFilter } from './texts';

/** The companies that the user has tagged, by tag. */
export const CompaniesScreen = () => {
  const navigation = useNavigation();
  const counts = useSelector(state => state.brokers.counts);

  // These requests bring numbers alone; the companies themselves are fetched by the list screen.
  useNeeds(() => [fetchOnboardedBrokersCount(), fetchBlockedBrokersCount(), fetchFavoriteBrokersCount()], []);

  const open = (filter: CompaniesFilter) =>
    navigatePush(navigation, NavigationRoutes.CompaniesList, createCompaniesListNavigationParams(filter));

  // `allFilters` sets both the rows and their order. A filter added there also needs its texts in
  // `textsOfFilter`, or reading `row` fails.
  return (
    <ScrollableScreenView testID="companies">
      {allFilters.map(filter => (
        <CountedRow
          count={counts[filter]}
          key={filter}
          onPress={() => open(filter)}
          testID={`companies_${filter.toLowerCase()}`}
          title={t(textsOfFilter[filter].row)}
        />
      ))}
    </ScrollableScreenView>
  );
};

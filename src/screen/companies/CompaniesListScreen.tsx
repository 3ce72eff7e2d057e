/*
 * Lists the companies under one filter, lets the user narrow them by name, and opens the one
 * pressed. The filter from the route picks everything that differs between the lists: the slice of
 * state, the fetch actions and the texts. Lists hold company ids alone; each `CompanyCard` looks
 * up its own company in the store.
 */
import { useCallback, useMemo, useState } from 'react';
import { View } from 'react-native';
import { COMPANY_FILTER_PARAM, createCompanyInfoNavigationParams } from '@/component/companies/params';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { EmptyFolderIcon } from '@/component/ui/icon/illustration/emptyStates';
import { TextField } from '@/component/ui/input/TextField';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { PaginatedListView } from '@/component/ui/list/PaginatedListView';
import { useNavigation, useNavigationOptions, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { brokerLists, firstBrokers } from '@/store/companies/lists';
import { CompaniesFilter } from '@/store/companies/types';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { CompanyCard } from './CompanyCard';
import { textsOfFilter } from './texts';

/** The companies with one tag. */
export const CompaniesListScreen = () => {
  // The default stands in when the route names no filter.
  const { [COMPANY_FILTER_PARAM]: filter = CompaniesFilter.FAVORITES } =
    useRouteParams<NavigationRoutes.CompaniesList>();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const list = useSelector(state => state.brokers.lists[filter]);
  // Undefined means that nobody has typed yet, while an empty string means that the text was
  // cleared. The search field depends on this difference.
  const [name, setName] = useState<string>();
  const { header, empty } = textsOfFilter[filter];
  const { fetchEntries, fetchMoreEntries } = brokerLists[filter].actions;

  // The memo keeps the options object the same between renders until the header text changes.
  useNavigationOptions(useMemo(() => ({ title: t(header) }), [header]));

  // Passes the filter along, so that the company's page knows which list it was opened from. The
  // stable callback also lets the memoized cards skip renders.
  const open = useCallback(
    (companyId: string) =>
      navigatePush(
        navigation,
        NavigationRoutes.CompanyInfo,
        createCompanyInfoNavigationParams(companyId, filter),
      ),
    [navigation, filter],
  );

  // The search field appears once there are entries to search, and stays after the first typing.
  // If a name matches nothing, the entries are empty but `name` is set, so the user can still
  // correct the text.
  return (
    <ScreenView testID="companies_list">
      {(name !== undefined || Boolean(list.entries?.length)) && (
        <TextField
          autoCorrect={false}
          label={t(T.companiesScreen.searchLabel)}
          onChangeText={text => {
            setName(text);
            // Each change of the text asks for the first page again, since pages fetched for the
            // former text do not continue the new result.
            dispatch(fetchEntries(firstBrokers(text)));
          }}
          returnKeyType="search"
          testID="name_filter"
          value={name ?? ''}
        />
      )}
      <View style={{ flex: 1 }}>
        <PaginatedListView
          defaultFetchRequest={firstBrokers()}
          emptyMessageProps={{
            image: <EmptyFolderIcon />,
            title: t(empty.title),
            subtitle: t(empty.subTitle),
          }}
          fetchEntries={request => dispatch(fetchEntries(request))}
          fetchMoreEntries={() => dispatch(fetchMoreEntries())}
          keyExtractor={id => id}
          paginatedListState={list}
          renderEntry={({ item }) => <CompanyCard companyId={item} onPress={open} />}
        />
      </View>
    </ScreenView>
  );
};

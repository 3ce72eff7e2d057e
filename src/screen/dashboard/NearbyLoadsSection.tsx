/*
 * Shows the search for loads near the user's truck, with its count in the title. There are three
 * outcomes, checked in this order: a request to share the location, nothing at all for a user
 * without trucks, or the search card with an edit button. All hooks run before the first return,
 * as React demands the same calls on every render.
 */
import { StyleSheet, View } from 'react-native';
import { SearchRequestInfoCard } from '@/component/loadSearch/results/searchinfo/SearchRequestInfoCard';
import { useRunSearch } from '@/component/loadSearch/useRunSearch';
import { showShareLocationScreen } from '@/component/location/showShareLocationScreen';
import { useIsLocationAccessible } from '@/component/location/useCurrentLocation';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContent, TextContentBold } from '@/component/ui/text/texts';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import { setNearbyLoadsDraft } from '@/store/loadSearch/actions';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { DashboardCard, MessageCard, SectionContainer } from './sections';
import { useNearbyLoads } from './useNearbyLoads';

const texts = T.dashboard.nearbyLoads;

/**
 * Compares with undefined and not for truthiness, so a count of 0 is still shown after the colon.
 * With no count yet, both the colon and the number are left out.
 */
const Title = ({ count }: { count?: number }) => (
  <View accessibilityRole="header" style={styles.title}>
    <TextContent color={ColorGroup.SUBTEXT_GRAY} testID="nearby_loads_title">
      {t(texts.title) + (count === undefined ? '' : ': ')}
    </TextContent>
    {count !== undefined && (
      <TextContentBold color={ColorGroup.MAIN_GREEN} testID="nearby_loads_count">
        {count}
      </TextContentBold>
    )}
  </View>
);

export const NearbyLoadsSection = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { runSearch } = useRunSearch();
  const isAccessible = useIsLocationAccessible();
  const { searchRequest, totalCount, isLoading } = useNearbyLoads();
  // An empty truck list counts only after a successful load. Otherwise the section would vanish
  // while the trucks are still on their way or when loading them failed.
  const hasNoTruck = useSelector(
    ({ userTrucks }) => userTrucks.didTrucksLoadSuccessfully && userTrucks.trucks.length === 0,
  );

  if (!isAccessible) {
    // This check precedes the one for trucks, so a user who has neither location nor truck still
    // sees the message.
    const activate = { title: t(texts.enableLocationButton), onPress: () => showShareLocationScreen() };
    return (
      <SectionContainer testID="nearby_loads_section" title={<Title />}>
        <MessageCard
          button={activate}
          message={t(texts.noLocationMessage)}
          testID="nearby_loads_location_message"
        />
      </SectionContainer>
    );
  }
  // Loads are near a truck.
  if (hasNoTruck) return null;

  // Copies the three load fields into the draft before the settings screen opens, so that the
  // draft already holds the current values by then. The button exists only with a search request;
  // the empty fallback satisfies the type.
  const edit = () => {
    const { equipmentTypes, length, weight } = searchRequest ?? {};
    dispatch(setNearbyLoadsDraft({ equipmentTypes, length, weight }));
    navigatePush(navigation, NavigationRoutes.NearbyLoadsSettingsScreen);
  };
  // The spinner shows while no count is known or the count is 0; a reload with 12 loads keeps the
  // 12 in the title and shows none. The card depends on the request alone, so it can stand below
  // the spinner.
  return (
    <SectionContainer
      sideButton={searchRequest && { title: t(texts.edit), onPress: edit }}
      testID="nearby_loads_section"
      title={<Title count={totalCount} />}
    >
      {isLoading && !totalCount && <ActivityIndicator testID="nearby_loads_loading" />}
      {searchRequest && (
        <DashboardCard>
          <SearchRequestInfoCard
            isLocationCompact
            onPress={() => runSearch(searchRequest, undefined, `${NavigationRoutes.AppDashboard}_nearby`)}
            search={searchRequest}
            shouldUseNonRangedDimensions
            testID="nearby_loads"
          />
        </DashboardCard>
      )}
    </SectionContainer>
  );
};

const styles = StyleSheet.create({ title: { flexDirection: 'row' } });

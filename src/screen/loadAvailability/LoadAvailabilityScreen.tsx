/*
 * Lists the states with their load figures and opens the loads of a state on a tap. The chosen
 * trailers and region are in the `loadAvailabilityForm` slice, and the chips lead to the screens
 * for them. A change there makes this screen fetch again, and the answer comes back through the
 * `loadAvailability` slice as rows and an average. An error replaces the whole page, while loading
 * keeps the header with its chips.
 */
import { useCallback } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { IconButton } from '@/component/ui/button/IconButton';
import { ActionChip } from '@/component/ui/chip/chips';
import { ColoredFlatList } from '@/component/ui/container/containers';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { RefreshIcon } from '@/component/ui/icon/arrows';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { renderRefreshControl } from '@/component/ui/list/renderRefreshControl';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { fetchLoadAvailabilities } from '@/store/loadAvailability/actions';
import type { EquipmentType } from '@/util/domain/equipment';
import { mapEquipmentsTypeToCode } from '@/util/equipment/text';
import { regions } from '@/util/search/availability';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { createLoadAvailabilityNavigationParameters } from './params';
import { Legend, StateRow } from './StateRow';

const { type, region: regionText } = T.moreScreen.loadAvailability;
const MAX_TYPES = 3;

/**
 * Keeps the chip short: three types are named by their codes, a fourth turns the text into
 * "multiple".
 */
const typesText = (types: readonly EquipmentType[]) =>
  types.length > MAX_TYPES ? t(T.general.multiple) : mapEquipmentsTypeToCode(types);

const HeaderBar = ({ onRefresh }: { onRefresh: () => void }) => {
  const navigation = useNavigation();
  const { equipmentTypes, region } = useSelector(state => state.loadAvailabilityForm);
  // The form stores only the key of the region. One that is not in `regions` leaves the chip with
  // its label and nothing after the colon.
  const name = regions.find(({ key }) => key === region)?.title;
  return (
    <View style={styles.bar}>
      <View style={styles.chips}>
        <ActionChip
          onSelected={() => navigatePush(navigation, NavigationRoutes.TrailerType)}
          selected
          testID="trailer_type_chip"
          title={`${t(type)}: ${typesText(equipmentTypes)}`}
        />
        <ActionChip
          onSelected={() => navigatePush(navigation, NavigationRoutes.RegionScreen)}
          selected
          testID="region_chip"
          title={`${t(regionText)}: ${name ? t(name) : ''}`}
        />
      </View>
      <IconButton
        accessibilityLabel={t(T.general.refresh)}
        onPress={onRefresh}
        size={ElementSize.ButtonHeight}
        stroke={ColorGroup.TEXT_GRAY}
        style={styles.refresh}
        Svg={RefreshIcon}
        testID="refresh_availability"
      />
    </View>
  );
};

/** Where loads are: state by state, for the chosen trailers and region. */
export const LoadAvailabilityScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { equipmentTypes, region } = useSelector(state => state.loadAvailabilityForm);
  const { loadAvailabilities, outboundAverage, isLoading, isRefreshing, errorCode } = useSelector(
    state => state.loadAvailability,
  );
  // `isPulled` tells the pull gesture from the other ways to load: only the refresh control passes
  // true. The slice has a flag for each kind, and they must stay apart, as `isLoading` takes the
  // list off the screen and the pulled control sits on that list.
  const fetch = (isPulled = false) => dispatch(fetchLoadAvailabilities(equipmentTypes, region, isPulled));
  // Both choices are dependencies, so coming back from either chip's screen with a new choice
  // loads new figures without a press.
  useNeeds(() => [fetchLoadAvailabilities(equipmentTypes, region)], [equipmentTypes, region]);

  // Keeps the same function between renders, so the rows are not handed a new `onPress` each time.
  const openState = useCallback(
    (state: string) => {
      navigatePush(
        navigation,
        NavigationRoutes.LoadAvailabilityResultScreen,
        createLoadAvailabilityNavigationParameters(state),
      );
    },
    [navigation],
  );

  // Compared with `undefined`, so that an error code of 0 counts as an error too. This comes
  // before the list: after a failure, figures from an earlier fetch are not shown as if they
  // belonged to the present choice. The chips are gone as well, so the button tries again with the
  // same trailers and region.
  if (errorCode !== undefined) {
    const { genericErrorTitle, genericErrorMessage } = T.general.apiErrors;
    return (
      <ScreenView testID="load_availability">
        <FullScreenMaintenanceMessage
          buttonLabel={t(T.common.tryAgain)}
          onButtonPress={() => fetch()}
          subtitle={t(genericErrorMessage)}
          title={t(genericErrorTitle)}
        />
      </ScreenView>
    );
  }
  // Made once for both branches below, so the chips can be used while figures load. The arrow
  // function keeps whatever the button passes to its handler from being taken for `isPulled`.
  const header = <HeaderBar onRefresh={() => fetch()} />;
  // Missing figures count as loading even when `isLoading` is false, which is the case on the
  // first render, before the fetch has begun. An empty list is not missing: it shows the header
  // and the legend without rows.
  return (
    <ScreenView testID="load_availability">
      {isLoading || !loadAvailabilities ? (
        <>
          {header}
          <LoadingPage />
        </>
      ) : (
        <ColoredFlatList
          data={loadAvailabilities}
          keyExtractor={({ state }) => state}
          ListFooterComponent={Legend}
          ListHeaderComponent={header}
          // A browser has no pull, and the bar has a button already.
          refreshControl={
            Platform.OS === 'web' ? undefined : renderRefreshControl(isRefreshing, () => fetch(true))
          }
          renderItem={({ item }) => <StateRow average={outboundAverage} onPress={openState} row={item} />}
          showsVerticalScrollIndicator={false}
          testID="states"
        />
      )}
    </ScreenView>
  );
};

/**
 * `rowGap` matters once the chips wrap onto a second line, as long names can make them do. The
 * refresh button is round because its radius is half its width, so the two have to change
 * together.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacing.ScreenSide,
    paddingVertical: Spacing.InterElementVertical,
  },
  chips: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', rowGap: Spacing.InterElementVertical },
  refresh: { width: ElementSize.ButtonHeight, borderRadius: ElementSize.ButtonHeight / 2 },
});

/*
 * Shows what came of a rate check: progress, a message, or the rate with its feedback and details.
 * Below a rate stand two rows that lead on, one to the loads on the lane and one to posting a
 * truck for it. The rate is not requested here; the main component only picks a view from the
 * store, and the order of its checks matters. The rows take the lane from the form's filters and
 * turn it into a load search or a prefilled truck post.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RateCheckDetails } from '@/component/rateCheck/RateCheckDetails';
import { RateCheckFeedback } from '@/component/rateCheck/RateCheckFeedback';
import { RateCheckHeader } from '@/component/rateCheck/RateCheckHeader';
import { PREFILLED_FIELDS } from '@/component/truckPosts/params';
import { ColoredBorder } from '@/component/ui/container/containers';
import { ViewWithRightCaret } from '@/component/ui/form/sections';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { ErrorIcon } from '@/component/ui/icon/illustration/messages';
import { RegularElevatedSurface } from '@/component/ui/layout/wrappers';
import { IndeterminateProgressBar } from '@/component/ui/list/IndeterminateProgressBar';
import { ErrorMessageView } from '@/component/ui/message/FullScreenBase';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContentBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import { ApiErrorCode } from '@/network/http/errorCodes';
import { searchLoads, updateLastSearch } from '@/store/loadSearch/actions';
import { mapSearchActions } from '@/store/mapSearch/actions';
import { now } from '@/util/date/dateTime';
import { formatMomentYYYYMMDD } from '@/util/date/format';
import { ViewField } from '@/util/domain/view';
import { getRateCheckSearch } from '@/util/rateCheck/lane';
import { getRateCheckID } from '@/util/rateCheck/requests';
import { navigateToAnotherStack, NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/**
 * Errors that mean there is no rate for this lane, as opposed to a request that failed. They get
 * their own message below.
 */
const nothingKnown: readonly unknown[] = [
  ApiErrorCode.RATE_CHECK_RATE_NOT_FOUND,
  ApiErrorCode.RATE_CHECK_FAILED_TO_COMPUTE_MILEAGE,
  ApiErrorCode.GEOLOCATION_DOES_NOT_CORRESPOND,
  ApiErrorCode.ZIP_CODE_DOES_NOT_CORRESPOND,
];

type RowProps = { title: string; detail?: ReactNode; onPress: () => void; testID: string };

/**
 * The common look of both rows. Title and detail are pushed to opposite edges, and a title without
 * a detail simply stays at the start.
 */
const WayOn = ({ title, detail, onPress, testID }: RowProps) => (
  <RegularElevatedSurface style={styles.way}>
    <Touchable accessibilityLabel={title} onPress={onPress} testID={testID}>
      <View style={styles.row}>
        <ViewWithRightCaret>
          <View style={styles.texts}>
            <TextContentBold>{title}</TextContentBold>
            {detail}
          </View>
        </ViewWithRightCaret>
      </View>
    </Touchable>
  </RegularElevatedSurface>
);

/**
 * Reads the form's current filters, not the request that led to the shown rate, so both rows act
 * on what the form says at the moment of the press.
 */
const useLane = () => {
  const { selectedEquipment, pickupLocation, dropoffLocation } = useSelector(
    state => state.rateCheckForm.filters,
  );
  return { selectedEquipment, pickupLocation, dropoffLocation };
};

const RateCheckCounter = () => {
  const dispatch = useDispatch();
  const { selectedEquipment, pickupLocation, dropoffLocation } = useLane();
  // Until a count is stored, the row shows 0.
  const count = useSelector(state => state.rateCheck.loadCount ?? 0);
  const showsMap = useSelector(state => state.loadSearchSettings.appViewOption.field === ViewField.Map);
  // One search object is remembered as the last search and also used for the list and the map, so
  // the three cannot differ. The searches are dispatched before the navigation, so they are
  // already under way when the results open.
  const goToSearch = () => {
    const search = getRateCheckSearch(selectedEquipment, pickupLocation, dropoffLocation);
    dispatch(updateLastSearch(search));
    dispatch(searchLoads(search));
    // The map has a fetch of its own, needed only if the user has chosen the map view.
    if (showsMap) dispatch(mapSearchActions.fetchGeoLoads(search));
    NavigateUtil.navigator.resetAndNavigate(NavigationRoutes.LoadSearch, [
      { route: NavigationRoutes.LoadSearchResult },
    ]);
  };
  return (
    <WayOn
      detail={<TextContentBold testID="lane_load_count">{count}</TextContentBold>}
      onPress={goToSearch}
      testID="view_lane_loads"
      title={t(T.rateCheck.details.viewLoads)}
    />
  );
};

const RateCheckPostTruck = () => {
  const navigation = useNavigation();
  const { selectedEquipment, pickupLocation, dropoffLocation } = useLane();
  const trucks = useSelector(state => state.userTrucks.trucks);
  // The pickup dates are today and tomorrow, so on 31 March they are 31 March and 1 April. Each
  // takes its own now(), because adding to a moment changes the object itself, and a shared one
  // would give the later day twice. The truck is the first one with the chosen equipment, or
  // undefined if the user has none, and the post then starts without a truck.
  const goToPostTruck = () =>
    navigateToAnotherStack(navigation, NavigationRoutes.PostTruckFromLoadStack, {
      [PREFILLED_FIELDS]: {
        pickup: pickupLocation,
        dropoff: dropoffLocation,
        pickupDates: [now(), now().add(1, 'day')].map(formatMomentYYYYMMDD),
        truck: trucks.find(({ equipmentType }) => equipmentType === selectedEquipment),
      },
    });
  return <WayOn onPress={goToPostTruck} testID="post_truck" title={t(T.rateCheck.details.postTruck)} />;
};

export const RateCheckResults = () => {
  const { isLoading, rateCheck, rateCheckError, request } = useSelector(state => state.rateCheck);
  const hasPickedLocation = useSelector(state => state.rateCheckForm.hasPickedLocation);
  // Checked first, so that an older rate or error is not shown while a new answer is on its way.
  if (isLoading) return <IndeterminateProgressBar isVisible />;
  // Number() lets a code held as text match as well, so '12' would equal 12. A code that is not
  // numeric becomes NaN, is not in the list and goes on to the checks below.
  if (rateCheckError && nothingKnown.includes(Number(rateCheckError.code))) {
    return (
      <ErrorMessageView
        image={<ErrorIcon />}
        style={styles.message}
        subtitle={t(T.rateCheck.errorNoResult.subtitle)}
        title={t(T.rateCheck.errorNoResult.title)}
      />
    );
  }
  // A missing rate is normal before a location has been picked. This check has to stay above the
  // next one, or an untouched form would open with an error message.
  if (!hasPickedLocation) return null;
  if (!rateCheck) {
    return (
      <ErrorMessageView
        image={<ErrorIcon />}
        style={styles.message}
        subtitle={t(T.loadSearch.errorFetchingResults.subtitle)}
        title={t(T.loadSearch.errorFetchingResults.title)}
      />
    );
  }
  // The rate ID for the feedback comes from the request stored beside the rate, not from the form,
  // which may have changed since.
  return (
    <>
      <RegularElevatedSurface testID="rate_check_result">
        <RateCheckHeader rateCheck={rateCheck} />
        <RateCheckFeedback rateCheck={rateCheck} rateCheckID={getRateCheckID(undefined, request)} />
        <ColoredBorder borderColor={ColorGroup.BORDER_GRAY} style={styles.separator} />
        <RateCheckDetails rateCheck={rateCheck} />
      </RegularElevatedSurface>
      <RateCheckCounter />
      <RateCheckPostTruck />
    </>
  );
};

/**
 * The fixed row height with centred content keeps both rows equally tall, whether they have a
 * detail or not.
 */
const styles = StyleSheet.create({
  way: { marginTop: Spacing.InterElementVertical },
  row: { height: ElementSize.ListRowHeight, justifyContent: 'center', paddingHorizontal: Spacing.ScreenSide },
  texts: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  message: {
    width: '100%',
    marginVertical: Spacing.InterElementVertical,
    paddingHorizontal: Spacing.ScreenSide,
  },
  separator: { borderBottomWidth: 1 },
});

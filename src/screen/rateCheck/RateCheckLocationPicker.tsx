import { useEffect, useMemo } from 'react';
import { T, t } from '@/i18n/t';
import { BaseLocationPickerNoStates } from '@/component/locationPicker/BaseLocationPickerNoStates';
import {
  OPTIONTYPE_CURRENT_LOCATION,
  OPTIONTYPE_CUSTOM,
  OPTIONTYPE_HOME_LOCATION,
} from '@/component/locationPicker/options';
import { RecentSearchLocations } from '@/component/locationPicker/RecentSearchLocations';
import { useSingleChoice } from '@/component/locationPicker/useSingleChoice';
import { RATE_CHECK_LOCATION_PICKER_FOCUS } from '@/component/rateCheck/params';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNavigationOptions, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { fetchRecentLocations } from '@/store/locations/actions';
import { setLocation } from '@/store/rateCheck/actions';
import { Focus } from '@/store/searchForm/types';
import { RecentLocationType } from '@/util/domain/region';
import { convertRecentLocationToLoadLocation } from '@/util/location/convert';
import type { RecentLocation } from '@/util/location/types';
import type { NavigationRoutes } from '@/wiring/routes';

const singlePlaces = [RecentLocationType.City, RecentLocationType.ZipCode, RecentLocationType.Geolocation];

export const RateCheckLocationPicker = () => {
  const dispatch = useDispatch();
  const focus =
    useRouteParams<NavigationRoutes.RateCheckLocationPicker>()[RATE_CHECK_LOCATION_PICKER_FOCUS] ??
    Focus.pickup;
  const isOrigin = focus === Focus.pickup;
  const { pickupLocation, dropoffLocation } = useSelector(state => state.rateCheckForm.filters);
  const locations = useSelector(state => state.recentSearchLocationsState.recentLocations);
  const choose = useSingleChoice(location => dispatch(setLocation(focus, location)));

  useEffect(() => {
    dispatch(fetchRecentLocations(singlePlaces));
  }, [dispatch]);
  useNavigationOptions(
    useMemo(
      () => ({ title: t(isOrigin ? T.routing.pickupLocationPicker : T.routing.dropoffLocationPicker) }),
      [isOrigin],
    ),
  );

  const chooseRecent = (recent: RecentLocation) => {
    const location = convertRecentLocationToLoadLocation(recent);
    if (location) choose(location, true);
  };
  return (
    <BaseLocationPickerNoStates
      finalSelectLocation={choose}
      label={t(isOrigin ? T.rateCheck.origin : T.rateCheck.destination)}
      locationOptions={[
        { type: OPTIONTYPE_CURRENT_LOCATION },
        { type: OPTIONTYPE_HOME_LOCATION },
        {
          type: OPTIONTYPE_CUSTOM,
          key: 'recent',
          customItem: <RecentSearchLocations locations={locations} onLocationSelect={chooseRecent} />,
        },
      ]}
      selectedLocation={isOrigin ? pickupLocation : dropoffLocation}
    />
  );
};

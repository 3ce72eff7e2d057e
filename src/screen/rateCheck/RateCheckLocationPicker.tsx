/*
 * Lets the user choose one end of the lane for a rate check and stores it in the form. A route
 * parameter says which end is meant, and the title, label, preselected place and dispatched action
 * all follow from it. The options and the picker share one callback, so a place is stored the same
 * way from either.
 */
import { useMemo } from 'react';
import { BaseLocationPickerNoStates } from '@/component/locationPicker/BaseLocationPickerNoStates';
import { usePlaceOptions } from '@/component/locationPicker/usePlaceOptions';
import { useSingleChoice } from '@/component/locationPicker/useSingleChoice';
import { RATE_CHECK_LOCATION_PICKER_FOCUS } from '@/component/rateCheck/params';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNavigationOptions, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { setLocation } from '@/store/rateCheck/actions';
import { Focus } from '@/store/searchForm/types';
import type { NavigationRoutes } from '@/wiring/routes';

export const RateCheckLocationPicker = () => {
  const dispatch = useDispatch();
  // A route without this parameter means the pickup end.
  const focus =
    useRouteParams<NavigationRoutes.RateCheckLocationPicker>()[RATE_CHECK_LOCATION_PICKER_FOCUS] ??
    Focus.pickup;
  // Any focus other than pickup is shown as the destination.
  const isOrigin = focus === Focus.pickup;
  const { pickupLocation, dropoffLocation } = useSelector(state => state.rateCheckForm.filters);
  const choose = useSingleChoice(location => dispatch(setLocation(focus, location)));

  // Memoised so that the options object changes only when the end does, and not with every render.
  useNavigationOptions(
    useMemo(
      () => ({ title: t(isOrigin ? T.routing.pickupLocationPicker : T.routing.dropoffLocationPicker) }),
      [isOrigin],
    ),
  );

  return (
    <BaseLocationPickerNoStates
      finalSelectLocation={choose}
      label={t(isOrigin ? T.rateCheck.origin : T.rateCheck.destination)}
      locationOptions={usePlaceOptions(choose)}
      selectedLocation={isOrigin ? pickupLocation : dropoffLocation}
    />
  );
};

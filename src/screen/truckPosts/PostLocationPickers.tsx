/*
 * Connects the two location screens of the truck post form to the `truckPosting` state. Each shows
 * the place held there and writes a choice back with `setLocation`, the focus telling which end of
 * the trip it is for.
 */
import { BaseDropoffLocationPicker } from '@/component/locationPicker/BaseDropoffLocationPicker';
import { BaseLocationPickerNoStates } from '@/component/locationPicker/BaseLocationPickerNoStates';
import { usePlaceOptions } from '@/component/locationPicker/usePlaceOptions';
import { useSingleChoice } from '@/component/locationPicker/useSingleChoice';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { T, t } from '@/i18n/t';
import { Focus } from '@/store/searchForm/types';
import { truckPostingActions } from '@/store/truckPosts/truckPosting';

const { setLocation } = truckPostingActions;

/** Where the truck stands. */
export const TruckPostingEditPickupLocationPicker = () => {
  const dispatch = useDispatch();
  // The picker and the place options share this one callback, so either way of choosing passes
  // through the same `useSingleChoice`.
  const choose = useSingleChoice(location => dispatch(setLocation(Focus.pickup, location)));
  return (
    <BaseLocationPickerNoStates
      finalSelectLocation={choose}
      label={t(T.locationPicker.header.pickup)}
      locationOptions={usePlaceOptions(choose)}
      selectedLocation={useSelector(state => state.truckPosting.form.location.origin)}
    />
  );
};

/**
 * Dispatches the choice directly; it needs neither `useSingleChoice` nor place options of its own.
 */
export const TruckPostingEditDropoffLocationPicker = () => {
  const dispatch = useDispatch();
  return (
    <BaseDropoffLocationPicker
      selectedLocation={useSelector(state => state.truckPosting.form.location.destination)}
      selectLocation={location => dispatch(setLocation(Focus.dropoff, location))}
    />
  );
};

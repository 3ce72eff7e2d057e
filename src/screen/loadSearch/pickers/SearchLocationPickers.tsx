/*
 * Pickup and dropoff pickers for the main search and the company search. Two inner components take
 * the search as a prop: its form key picks the slice of state to read, and its form actions write
 * the choice back. The exported components only fix which search is meant, so a change to an inner
 * picker reaches both searches.
 */
import { BaseDropoffLocationPicker } from '@/component/locationPicker/BaseDropoffLocationPicker';
import { BaseLocationPickerWithStates } from '@/component/locationPicker/BaseLocationPickerWithStates';
import { useLocationOptions } from '@/component/locationPicker/useLocationOptions';
import { useSingleChoice } from '@/component/locationPicker/useSingleChoice';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { T, t } from '@/i18n/t';
import { companyLoadSearch, mainSearch, type Search } from '@/store/loadSearch/searches';
import { Focus } from '@/store/searchForm/types';

/** More states than these make a search too wide to be worth reading. */
const MAX_ORIGIN_STATES = 25;

type Props = { search: Search };

/**
 * The pickup end can take states as well as a place, up to the limit above. hasAnywhere is passed
 * on to the location options.
 */
const PickupLocationPicker = ({ search: { form }, hasAnywhere }: Props & { hasAnywhere: boolean }) => {
  const dispatch = useDispatch();
  const origin = useSelector(state => state[form.key].filters.location.origin);
  // Used twice below, by the picker itself and by its location options, so a choice made either
  // way is dispatched for the pickup end.
  const finalSelectLocation = useSingleChoice(location =>
    dispatch(form.actions.setLocation(Focus.pickup, location)),
  );
  return (
    <BaseLocationPickerWithStates
      finalSelectLocation={finalSelectLocation}
      label={t(T.locationPicker.header.pickup)}
      locationOptions={useLocationOptions(finalSelectLocation, { hasAnywhere })}
      maxSelectedStates={MAX_ORIGIN_STATES}
      selectedLocation={origin}
    />
  );
};

/**
 * Unlike the pickup, each location is dispatched just as the picker hands it over, without
 * useSingleChoice and without a limit on states.
 */
const DropoffLocationPicker = ({ search: { form } }: Props) => {
  const dispatch = useDispatch();
  return (
    <BaseDropoffLocationPicker
      selectedLocation={useSelector(state => state[form.key].filters.location.destination)}
      selectLocation={location => dispatch(form.actions.setLocation(Focus.dropoff, location))}
    />
  );
};

export const LoadSearchPickupLocationPicker = () => (
  <PickupLocationPicker search={mainSearch} hasAnywhere={false} />
);
export const CompanySearchPickupLocationPicker = () => (
  <PickupLocationPicker search={companyLoadSearch} hasAnywhere />
);
export const LoadSearchDropoffLocationPicker = () => <DropoffLocationPicker search={mainSearch} />;
export const CompanySearchDropOffLocationPicker = () => <DropoffLocationPicker search={companyLoadSearch} />;

/*
 * Lets the user choose one home location, with the current location as the only listed option. The
 * choice is dispatched to the load search settings, and the selection shown is read from there, so
 * the picker holds no copy of its own.
 */
import { BaseLocationPickerNoStates } from '@/component/locationPicker/BaseLocationPickerNoStates';
import { OPTIONTYPE_CURRENT_LOCATION } from '@/component/locationPicker/options';
import { useSingleChoice } from '@/component/locationPicker/useSingleChoice';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { T, t } from '@/i18n/t';
import { setLocation } from '@/store/loadSearchSettings/actions';

export const HomeLocationPicker = () => {
  const dispatch = useDispatch();
  return (
    <BaseLocationPickerNoStates
      finalSelectLocation={useSingleChoice(location => dispatch(setLocation(location)))}
      label={t(T.locationPicker.options.homeLocation)}
      locationOptions={[{ type: OPTIONTYPE_CURRENT_LOCATION }]}
      selectedLocation={useSelector(({ loadSearchSettings }) => loadSearchSettings.homeLocation)}
    />
  );
};

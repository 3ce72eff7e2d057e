/*
 * Sets up the picker with states for the dropoff, with "anywhere" among its options. The picker
 * and the options get the same finalSelectLocation, so a choice made in either goes through one
 * useSingleChoice. No maxSelectedStates is given, which leaves the number of states unlimited.
 */
import { T, t } from '@/i18n/t';
import type { LoadLocation } from '@/util/location/types';
import { BaseLocationPickerWithStates } from './BaseLocationPickerWithStates';
import { useLocationOptions } from './useLocationOptions';
import { useSingleChoice } from './useSingleChoice';

type Props = { selectedLocation?: LoadLocation; selectLocation: (location: LoadLocation) => void };

export const BaseDropoffLocationPicker = ({ selectedLocation, selectLocation }: Props) => {
  const finalSelectLocation = useSingleChoice(selectLocation);
  return (
    <BaseLocationPickerWithStates
      finalSelectLocation={finalSelectLocation}
      label={t(T.locationPicker.header.dropoff)}
      locationOptions={useLocationOptions(finalSelectLocation, { hasAnywhere: true })}
      selectedLocation={selectedLocation}
    />
  );
};

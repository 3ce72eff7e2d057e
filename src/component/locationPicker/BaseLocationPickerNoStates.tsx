/*
 * Joins the state from useLocationPicker to the list of BaseLocationPicker, with states left out
 * of the search. finalSelectLocation goes to both.
 */
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { T, t } from '@/i18n/t';
import type { LoadLocation } from '@/util/location/types';
import { BaseLocationPicker, type SelectLocation } from './BaseLocationPicker';
import type { PlaceOption } from './options';
import { useLocationPicker } from './useLocationPicker';

type Props = {
  label: string;
  selectedLocation?: LoadLocation;
  locationOptions: readonly PlaceOption[];
  finalSelectLocation: SelectLocation;
};

/** Picks a single place: a city, a zip code or a position. */
export const BaseLocationPickerNoStates = ({ label, finalSelectLocation, ...inputs }: Props) => {
  // The list has no clearText prop, so it is taken out before the rest is spread.
  const { clearText: _, ...picker } = useLocationPicker({
    ...inputs,
    finalSelectLocation,
    includeStates: false,
  });
  // The placeholder names only city and zip code, in line with includeStates being false.
  return (
    <ScreenView>
      <BaseLocationPicker
        {...picker}
        finalSelectLocation={finalSelectLocation}
        label={label}
        placeholder={t(T.locationPicker.placeholder.cityZip)}
      />
    </ScreenView>
  );
};

/*
 * Connects one end's context value to `LocationInput`: it shows that end's location and turns
 * presses and typing into calls of the field's functions.
 */
import { T, t } from '@/i18n/t';
import type { LocationFieldContext } from './locationContext';
import { LocationInput, type LocationInputProps } from './LocationInput';

type Props = Pick<
  LocationInputProps,
  'label' | 'textEditingMode' | 'isError' | 'style' | 'borderStyle' | 'testID'
> & {
  field: LocationFieldContext;
  onPress: () => void;
};

/** The field of one end of a trip. */
export const LoadSearchLocationInput = ({ field, onPress, textEditingMode, ...rest }: Props) => {
  const { value, location, setLocationEditFocus, fetchLocationMatch, updateLocationTextInput } = field;
  // The focus is set first, so the end being edited is already known when the caller opens its
  // picker.
  const press = () => {
    setLocationEditFocus();
    onPress();
  };
  const changeText = (text: string) => {
    // Matches are asked for from the second character on: "D" only updates the text, "Da" also
    // fetches, with states included.
    if (text.length > 1) fetchLocationMatch(text, true);
    updateLocationTextInput(text);
  };
  return (
    <LocationInput
      {...rest}
      autoFocus={field.shouldAutoFocus}
      disabledLabel={field.disabledLabel}
      isDisabled={field.isDisabled}
      location={location}
      locationInputValue={textEditingMode ? value : (location ?? t(T.common.select))}
      onChangeText={changeText}
      onChipPress={press}
      onFocus={setLocationEditFocus}
      onTextPress={press}
      placeholder={t(T.locationPicker.placeholder.cityStateZip)}
      textEditingMode={textEditingMode}
    />
  );
};

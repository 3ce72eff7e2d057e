/*
 * Provides the radius dropdown and the trip length field. Both are driven by props and keep no
 * state: the first reports a number of miles, the second only a press.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Dropdown } from '@/component/ui/picker/Dropdown';
import { FakePickerTextField } from '@/component/ui/picker/FakePickerField';
import { T, t } from '@/i18n/t';
import { DEFAULT_LOAD_SEARCH_RADIUS } from '@/util/location/types';
import { formatNumber } from '@/util/number/format';
import { renderMileageText } from '@/util/search/tripLength';

const radiusChoices = [10, 50, 100, 150, 200, 250, 500, 1000];

type RadiusProps = {
  /** Miles. */
  radius?: number;
  onChange: (radius: number) => void;
  testID?: string;
};

/** A search of the shown map has whatever radius the map has. */
const choicesWith = (radius: number) =>
  radiusChoices.includes(radius) ? radiusChoices : [...radiusChoices, radius].sort((a, b) => a - b);

export const RadiusField = ({ radius, onChange, testID }: RadiusProps) => {
  // Zero falls back to the default just as a missing radius does.
  const chosen = radius || DEFAULT_LOAD_SEARCH_RADIUS;
  // A radius outside the fixed list is sorted into a copy, so the shared list stays as it is. With
  // 75 the choices start 10, 50, 75, 100 and the selected index is 2. The chosen radius is
  // therefore found in every case.
  const choices = choicesWith(chosen);
  const texts = choices.map(choice => t(T.loadSearch.radius.itemText, { radius: formatNumber(choice) }));
  const selectedItemIndex = choices.indexOf(chosen);
  return (
    <Dropdown
      accessibilityLabel={`${t(T.loadSearch.radius.label)} ${texts[selectedItemIndex]}`}
      items={texts}
      onItemSelect={(_text, index) => {
        // The dropdown reports a position. `texts` and `choices` have the same order, so the index
        // leads back to the number without parsing the text.
        const choice = choices[index];
        if (choice) onChange(choice);
      }}
      selectedItemIndex={selectedItemIndex}
      testID={testID}
      title={t(T.loadSearch.radius.label)}
    />
  );
};

type TripLengthProps = {
  minMileage?: number;
  maxMileage?: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export const TripLengthTextField = ({ minMileage, maxMileage, onPress, style }: TripLengthProps) => {
  // One text serves as the visible value and as part of the accessibility label, so both tell the
  // same range.
  const length = renderMileageText(minMileage, maxMileage);
  const { title, accessibility } = T.common.loadSearch.tripLength;
  return (
    <FakePickerTextField
      accessibilityLabel={t(accessibility.tripLength, { length })}
      isOptional
      label={t(title)}
      onPress={onPress}
      style={style}
      testID="trip_length"
      value={length}
    />
  );
};

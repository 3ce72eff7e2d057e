import type { StyleProp, ViewStyle } from 'react-native';
import { T, t } from '@/i18n/t';
import { DEFAULT_LOAD_SEARCH_RADIUS } from '@/util/location/types';
import { formatNumber } from '@/util/number/format';
import { renderMileageText } from '@/util/search/tripLength';
import { Dropdown } from '@/component/ui/picker/Dropdown';
import { FakePickerTextField } from '@/component/ui/picker/FakePickerField';

const radiusChoices = [10, 50, 100, 150, 200, 250, 500, 1000];
const radiusTexts = radiusChoices.map(radius =>
  t(T.loadSearch.radius.itemText, { radius: formatNumber(radius) }),
);
const defaultChoice = radiusChoices.indexOf(DEFAULT_LOAD_SEARCH_RADIUS);

type RadiusProps = {
  /** Miles. */
  radius?: number;
  onChange: (radius: number) => void;
  testID?: string;
};

export const RadiusField = ({ radius, onChange, testID }: RadiusProps) => {
  const chosen = radiusChoices.findIndex(choice => choice === radius);
  const selectedItemIndex = chosen < 0 ? defaultChoice : chosen;
  return (
    <Dropdown
      accessibilityLabel={`${t(T.loadSearch.radius.label)} ${radiusTexts[selectedItemIndex]}`}
      items={radiusTexts}
      onItemSelect={(_text, index) => {
        const choice = radiusChoices[index];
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

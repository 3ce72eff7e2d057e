/*
 * Lets the user pick short, medium and long trips, while the search form stores only a minimum and
 * a maximum mileage. TripLength turns the bounds into selected ranges, changes them with
 * toggleTripLength and turns them back into bounds on apply. FormTripLength connects this to the
 * form of the main or the company search.
 */
import { useState } from 'react';
import { ValueScreen } from '@/component/loadSearch/filterValues/ValueScreen';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { MultiSelectList } from '@/component/ui/selection/selectLists';
import { TextSectionTitle } from '@/component/ui/text/texts';
import { T, t } from '@/i18n/t';
import { companyLoadSearch, mainSearch, type Search } from '@/store/loadSearch/searches';
import { computeMinMax, computeRanges, LengthRange } from '@/util/search/tripLength';
import { navigatePop } from '@/wiring/navigateUtil';
import { toggleTripLength } from './tripLengthSelection';

const { title, short_option, medium_option, long_option } = T.common.loadSearch.tripLength;

/**
 * The key is the range as a string, matching selectedKeys below, which converts the selected
 * ranges in the same way.
 */
const option = (id: string, value: LengthRange, displayValue: string) => ({
  id,
  key: String(value),
  value,
  displayValue,
});

/**
 * An undefined bound is open: long trips alone are 701 to undefined, and with nothing selected
 * both bounds are undefined. The owner of onApply also has to close the screen, as TripLength
 * doesn't navigate.
 */
type Props = {
  minMileage?: number;
  maxMileage?: number;
  onApply: (minMileage?: number, maxMileage?: number) => void;
};

export const TripLength = ({ minMileage, maxMileage, onApply }: Props) => {
  const [selected, setSelected] = useState(() => computeRanges(minMileage, maxMileage));
  const apply = () => {
    const bounds = computeMinMax(selected);
    onApply(bounds.minMileage, bounds.maxMileage);
  };
  return (
    <ValueScreen onApply={apply} testID="trip_length">
      <TextSectionTitle>{t(title)}</TextSectionTitle>
      <MultiSelectList
        onSelectionChange={tapped => setSelected(toggleTripLength(selected, tapped))}
        options={[
          option('short', LengthRange.short, t(short_option)),
          option('medium', LengthRange.medium, t(medium_option)),
          option('long', LengthRange.long, t(long_option)),
        ]}
        selectedKeys={selected.map(String)}
        testID="options_list"
      />
    </ValueScreen>
  );
};

const FormTripLength = ({ search: { form } }: { search: Search }) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // The form holds the mileage as a pair, minimum first, and the update below must keep that
  // order.
  const [minMileage, maxMileage] = useSelector(state => state[form.key].filters.mileage);
  return (
    <TripLength
      maxMileage={maxMileage}
      minMileage={minMileage}
      onApply={(min, max) => {
        // Unchanged bounds leave the form untouched, but the screen closes either way.
        if (min !== minMileage || max !== maxMileage)
          dispatch(form.actions.updateFormFields({ mileage: [min, max] }));
        navigatePop(navigation);
      }}
    />
  );
};

export const LoadSearchTripLengthScreen = () => <FormTripLength search={mainSearch} />;

export const CompanySearchTripLengthScreen = () => <FormTripLength search={companyLoadSearch} />;

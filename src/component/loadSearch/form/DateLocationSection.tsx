/*
 * Joins the two ends of the trip and the pickup date into one part of the form. It takes the
 * locations and the mileage out of `filters` and passes the remaining location props through to
 * `ABLocationPicker`.
 */
import type { ComponentProps } from 'react';
import type { SearchFormFilters } from '@/store/searchForm/types';
import { ABLocationPicker } from './ABLocationPicker';
import { PickupDateSection } from './dates';

/**
 * The props left out are set below, from `filters` or as a fixed value, so a caller cannot pass a
 * second, differing one.
 */
type LocationProps = Omit<
  ComponentProps<typeof ABLocationPicker>,
  'originLocation' | 'destLocation' | 'mileage' | 'isSwapButtonDisplayed'
>;

type Props = LocationProps & {
  filters: SearchFormFilters;
  selectedDates: readonly string[];
  onPickupDatePress: () => void;
  onClearPickupDatePress: () => void;
};

/** Where from, where to and when. */
export const DateLocationSection = ({
  filters: { location, mileage },
  selectedDates,
  onPickupDatePress,
  onClearPickupDatePress,
  ...rest
}: Props) => (
  <>
    <ABLocationPicker
      {...rest}
      destLocation={location.destination}
      isSwapButtonDisplayed
      mileage={mileage}
      originLocation={location.origin}
    />
    <PickupDateSection
      isOptional
      onClear={onClearPickupDatePress}
      onPickupDatePress={onPickupDatePress}
      selectedDates={selectedDates}
    />
  </>
);

/*
 * Builds the origin and destination fields from context and props and puts them into `ABFields`.
 * Beside each place it adds a radius field when that kind of place supports one, and at the
 * destination also a trip length field unless that is hidden. Text and focus come from the
 * contexts, while the location, its radius and the errors come from props, so both have to
 * describe the same end. Nothing is stored here; changes go out through the callbacks.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { T, t } from '@/i18n/t';
import { Focus } from '@/store/searchForm/types';
import { LocationType } from '@/util/domain/region';
import { MAX_ORIGIN_STATES, supportsRadius, supportsTripLength } from '@/util/domain/searchRequest';
import type { LoadLocation } from '@/util/location/types';
import { ABFields } from './ABFields';
import { LoadSearchLocationInput } from './LoadSearchLocationInput';
import { LocationDropoffContext, LocationPickupContext } from './locationContext';
import { isStateLocation } from './LocationInput';
import { RadiusField, TripLengthTextField } from './sideFields';

/**
 * Either bound may be left undefined; when no mileage is passed at all, both are.
 */
export type Mileage = readonly [min: number | undefined, max: number | undefined];

export type ABLocationSearchCriteriaProps = {
  originLocation?: LoadLocation | string;
  destLocation?: LoadLocation | string;
  mileage?: Mileage;
  /** Miles. */
  setRadius: (focus: Focus, radius: number) => void;
  swap: () => void;
  isSwapButtonDisplayed: boolean;
  isPickupRequired?: boolean;
  isTripLengthHidden?: boolean;
  originError?: boolean;
  destinationError?: boolean;
  onOriginPress: () => void;
  onDestinationPress: () => void;
  onTripLengthPress: () => void;
};

/**
 * A location given as a string has no type or radius to ask about, so here it counts as no place
 * at all.
 */
const placeOf = (location?: LoadLocation | string) => (typeof location === 'string' ? undefined : location);

/** A search starts at a place or in a few states, never just anywhere. */
const canBeOrigin = (location?: LoadLocation | string): boolean => {
  // A missing list of states counts as zero and passes; exactly `MAX_ORIGIN_STATES` still passes,
  // one more does not.
  if (isStateLocation(location)) return (location.states?.length ?? 0) <= MAX_ORIGIN_STATES;
  // A string or an unset location has no type here, so it passes: an empty destination does not
  // block the swap.
  const type = placeOf(location)?.type;
  return type !== LocationType.ANY && type !== LocationType.ANY_US;
};

export const ABLocationSearchCriteria = ({
  originLocation,
  destLocation,
  mileage: [minMileage, maxMileage] = [undefined, undefined],
  setRadius,
  swap,
  isSwapButtonDisplayed,
  isPickupRequired,
  isTripLengthHidden,
  originError,
  destinationError,
  onOriginPress,
  onDestinationPress,
  onTripLengthPress,
}: ABLocationSearchCriteriaProps) => {
  const pickup = useContext(LocationPickupContext);
  const dropoff = useContext(LocationDropoffContext);
  const origin = placeOf(originLocation);
  const destination = placeOf(destLocation);
  const { header } = T.locationPicker;

  // Called as a plain function, not used as a component: a component defined in here would be a
  // new type on each render, and React would mount the field anew and lose its state. The 116 of
  // its wrapper and the 150 of the place have to fit in the row with the gap between them, so 266
  // and more, else it wraps below.
  const radiusField = (focus: Focus, testID: string, radius?: number) => (
    <View style={styles.radius}>
      <RadiusField onChange={miles => setRadius(focus, miles)} radius={radius} testID={testID} />
    </View>
  );

  // The swap is allowed by looking at the destination, since that is what would become the origin.
  return (
    <ABFields
      AField={
        <>
          <LoadSearchLocationInput
            field={pickup}
            isError={originError}
            label={`${t(header.pickup)}${isPickupRequired ? t(T.general.asterisk) : ''}`}
            onPress={onOriginPress}
            style={styles.location}
            testID="pickup"
          />
          {supportsRadius(origin) && radiusField(Focus.pickup, 'pickup_radius', origin?.radius)}
        </>
      }
      BField={
        <>
          <LoadSearchLocationInput
            field={dropoff}
            isError={destinationError}
            label={t(header.dropoff)}
            onPress={onDestinationPress}
            style={styles.location}
            testID="dropoff"
          />
          {supportsRadius(destination) && radiusField(Focus.dropoff, 'dropoff_radius', destination?.radius)}
          {supportsTripLength(destination) && !isTripLengthHidden && (
            <TripLengthTextField
              maxMileage={maxMileage}
              minMileage={minMileage}
              onPress={onTripLengthPress}
              style={styles.radius}
            />
          )}
        </>
      }
      canSwap={canBeOrigin(destLocation)}
      isSwapButtonDisplayed={isSwapButtonDisplayed}
      onSwap={swap}
    />
  );
};

/** Beside a place that can still be read, else below it, as wide as the place. */
const styles = StyleSheet.create({
  location: { flexGrow: 1000, flexShrink: 1, flexBasis: 150 },
  radius: { flexGrow: 1, flexBasis: 116 },
});

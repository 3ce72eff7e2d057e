/*
 * Turns a load into the list of stops for a mileage request: origin, then the extra stops in their
 * listed order, then destination. A missing end still takes its place in the list, with an empty
 * address.
 */
import { type ExtraStop, ExtraStopLocationType, type Load } from '@/util/domain/load';
import type { BaseLocation } from '@/util/location/types';
import type { MileageRoutesRequest } from './types';

type Address = NonNullable<ExtraStop['address']>;
type Stop = MileageRoutesRequest['stops'][number];

/**
 * The default covers an undefined address and the fallback below a null one.
 */
const stopAt = (type: Stop['address']['type'], address: Address | null = {}): Stop => {
  const { city, state, zipCode } = address ?? {};
  return { address: { type, city, state, zipCode, zip: zipCode } };
};

const endOf = (place?: BaseLocation | null) => stopAt(place?.type, place?.address);

/**
 * A stop marked as having no type is sent without one.
 */
const kindOf = ({ type }: ExtraStop) => (type === ExtraStopLocationType.None ? undefined : type);

/** The way of a load with all stops that it lists. */
export const convertLoadToMileageRoutesPostRequest = ({
  originLocation,
  extraStops,
  destinationLocation,
}: Load): MileageRoutesRequest => ({
  stops: [
    endOf(originLocation),
    ...(extraStops ?? []).map(stop => stopAt(kindOf(stop), stop.address)),
    endOf(destinationLocation),
  ],
});

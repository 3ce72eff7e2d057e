/*
 * Compares two loads by a sort category. Two tables say how to read a load, one for categories
 * compared as numbers and one for those compared as text, and LoadSorter offers them to the
 * generic Sort through its own methods. Composed categories have no reader: compareValue splits
 * them into parts and hands each part to the base class. A new plain category needs an entry in
 * one of the two reader tables, or valueForCategory gives undefined for it.
 */
import { readDate } from '@/util/date/dateTime';
import type { Load } from '@/util/domain/load';
import { LoadSortCategory } from '@/util/domain/searchRequest';
import { stringifyEquipments } from '@/util/equipment/text';
import { Sort, type SortValue } from '@/util/misc/sort';
import { getFlatRateAmount, getPricePerMileRate } from './rate';
import { getDeadHead, getDestinationDeadHead } from './status';

const { ORIGIN, DESTINATION, ORIGIN_STATE_CITY, DESTINATION_STATE_CITY } = LoadSortCategory;

/** The service's orders that look at several values, the first difference deciding. */
const compositions: Partial<Record<LoadSortCategory, readonly LoadSortCategory[]>> = {
  [ORIGIN]: [LoadSortCategory.ORIGIN_RADIUS, LoadSortCategory.ORIGIN_CITY, LoadSortCategory.ORIGIN_STATE],
  [DESTINATION]: [
    LoadSortCategory.DESTINATION_RADIUS,
    LoadSortCategory.DESTINATION_CITY,
    LoadSortCategory.DESTINATION_STATE,
  ],
  [ORIGIN_STATE_CITY]: [LoadSortCategory.ORIGIN_STATE, LoadSortCategory.ORIGIN_CITY],
  [DESTINATION_STATE_CITY]: [LoadSortCategory.DESTINATION_STATE, LoadSortCategory.DESTINATION_CITY],
};

/** The engine reads the service's form a hundred times faster than the library does. */
const millisecondsOf = (date?: string): number | undefined =>
  date ? Date.parse(date) || readDate(date).valueOf() : undefined;

/**
 * An entry here is also what makes categoryIsNumber answer true. AGE subtracts the second of
 * fetching from the age: a load 100 s old at second 1000 gives -900, one 50 s old at second 1030
 * gives -980, so the older load keeps the larger value although the two were fetched apart.
 */
const numbers: Partial<Record<LoadSortCategory, (load: Load) => SortValue>> = {
  [LoadSortCategory.ORIGIN_RADIUS]: getDeadHead,
  [LoadSortCategory.DEADHEAD]: getDeadHead,
  [LoadSortCategory.DESTINATION_RADIUS]: getDestinationDeadHead,
  [LoadSortCategory.PICKUP_DATE]: ({ pickupDateTime }) => millisecondsOf(pickupDateTime),
  // A missing counter and a zero both become -1, so they count the same and stay below a load with
  // one message.
  [LoadSortCategory.MESSAGES_SENT]: ({ metadata }) => metadata?.messagesSentCounter || -1,
  // Measures the ages of loads that arrived at different times against one moment.
  [LoadSortCategory.AGE]: ({ age, fetchedAt }) => (age ?? 0) - (fetchedAt ?? 0),
  [LoadSortCategory.LENGTH]: ({ length }) => length,
  [LoadSortCategory.WEIGHT]: ({ weight }) => weight,
  [LoadSortCategory.MILEAGE]: ({ computedMileage }) => computedMileage,
  [LoadSortCategory.AMOUNT]: getFlatRateAmount,
  [LoadSortCategory.PRICE_PER_MILE]: getPricePerMileRate,
  // Loads do not carry what the service knows of their posters' credit.
  [LoadSortCategory.CREDIT_RATING]: () => undefined,
  [LoadSortCategory.DAYS_TO_PAY]: () => undefined,
  [LoadSortCategory.TRANS_CREDIT_RATING]: () => undefined,
  [LoadSortCategory.TRANS_CREDIT_DAYS_TO_PAY]: () => undefined,
};

/**
 * EQUIPMENT alone uses the direction, since the text for a load with no equipment has to differ
 * between going up and going down.
 */
const texts: Partial<Record<LoadSortCategory, (load: Load, ascending: boolean) => SortValue>> = {
  [LoadSortCategory.ORIGIN_CITY]: ({ originLocation }) => originLocation?.address?.city,
  [LoadSortCategory.ORIGIN_STATE]: ({ originLocation }) => originLocation?.address?.state,
  [LoadSortCategory.ORIGIN_ZIPCODE]: ({ originLocation }) => originLocation?.address?.zipCode,
  [LoadSortCategory.DESTINATION_CITY]: ({ destinationLocation }) => destinationLocation?.address?.city,
  [LoadSortCategory.DESTINATION_STATE]: ({ destinationLocation }) => destinationLocation?.address?.state,
  [LoadSortCategory.DESTINATION_ZIPCODE]: ({ destinationLocation }) => destinationLocation?.address?.zipCode,
  // Loads without equipment come last in either direction.
  [LoadSortCategory.EQUIPMENT]: ({ sortEquipCode, equipments }, ascending) =>
    sortEquipCode || stringifyEquipments(equipments ?? []).join(', ') || (ascending ? '\uffff' : ''),
  [LoadSortCategory.ID]: ({ id }) => id,
  [LoadSortCategory.SIZE]: ({ loadSize }) => loadSize,
  [LoadSortCategory.COMPANY]: ({ poster }) => poster?.name,
};

class LoadSorter extends Sort<Load, LoadSortCategory> {
  /**
   * ORIGIN is a composed category, so it has to be compared through compareValue; valueForCategory
   * has no value for it.
   */
  protected readonly baseSortCategories = [
    LoadSortCategory.PICKUP_DATE,
    LoadSortCategory.ORIGIN,
    LoadSortCategory.AGE,
    LoadSortCategory.ID,
  ];

  protected valueForCategory(category: LoadSortCategory, load: Load, ascending: boolean) {
    return (numbers[category] ?? texts[category])?.(load, ascending);
  }

  protected categoryIsNumber(category: LoadSortCategory) {
    return category in numbers;
  }

  override compareValue(a: Load, b: Load, category: LoadSortCategory, ascending: boolean): number {
    // With equal radii and the cities Austin and Dallas, ORIGIN is decided by the city and the
    // state is not looked at. The parts go straight to the base class, which works because none of
    // them is itself composed.
    for (const part of compositions[category] ?? []) {
      const difference = super.compareValue(a, b, part, ascending);
      if (difference !== 0) return difference;
    }
    // A composed category whose parts all tie is a tie; it must not reach the base class, as
    // neither table can read it.
    return category in compositions ? 0 : super.compareValue(a, b, category, ascending);
  }
}

/** Orders loads as the service does, so that a single one finds its place in a list. */
export const LoadSort = new LoadSorter();

/*
 * Applies one bulk change to a list of loads: a status change removes the loads meant, the others
 * replace them with stamped copies. Untouched loads stay the same objects.
 */
import type { Load } from '@/util/domain/load';
import { movedToDay } from './dates';
import { addLoadFetchedTime } from './match';
import { type LoadBulkUpdate, UpdateCategory } from './update';

export const updateLoadsListAfterBulkUpdate = (loads: readonly Load[], update: LoadBulkUpdate): Load[] => {
  const { category, loadIDs, isExcluded, dates, age } = update;
  // With `isExcluded` the IDs name the exceptions: ['1'] then means every load but 1.
  const isMeant = ({ id }: Load) => loadIDs.includes(id) !== isExcluded;
  if (category === UpdateCategory.STATUS_BULK) return loads.filter(load => !isMeant(load));

  const stamped = addLoadFetchedTime(Date.now());
  return loads.map(load => {
    if (!isMeant(load)) return load;
    if (category === UpdateCategory.AGE_BULK) return stamped({ ...load, age });
    const day = dates?.[0];
    if (!day || !load.pickupDateTime) return load;
    const pickupDateTime = movedToDay(load.pickupDateTime, day);
    return stamped({ ...load, pickupDateTime, pickupDateTimes: [pickupDateTime], age: 1 });
  });
};

import { T, type TextKey } from '@/i18n/t';
import { LoadAvailabilitySortCategory as Region } from '@/util/domain/region';

const { regions: names } = T.moreScreen.loadAvailability;

/** As the user is offered them. */
export const regions: readonly { key: Region; title: TextKey }[] = [
  { key: Region.USA, title: names.usa },
  { key: Region.Northeast, title: names.northeast },
  { key: Region.Midwest, title: names.midwest },
  { key: Region.Plains, title: names.plains },
  { key: Region.South, title: names.south },
  { key: Region.West, title: names.west },
  { key: Region.Canada, title: names.canada },
  { key: Region.Other, title: names.other },
];

export type AvailabilityLevel = 'high' | 'medium' | 'low';

/** Of a state, by the loads that leave it, beside the average of all states shown. */
export const availabilityLevel = (outbound: number, average: number): AvailabilityLevel => {
  if (outbound === 0 || outbound < average / 2) return 'low';
  return outbound < average ? 'medium' : 'high';
};

import { excludeLengthWeightTextFrom } from '@/component/loadSearch/form/capacity';
import { T, t } from '@/i18n/t';
import { LocationType } from '@/util/domain/region';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { formatEquipmentTypes, formatLength, formatWeight } from '@/util/load/text';
import type { LoadLocation } from '@/util/location/types';

const MOST_STATES_AT_FULL_WIDTH = 4;

/** What was searched besides the places, in one line. */
export const criteriaSummaryText = (request?: LoadSearchRequest): string => {
  if (!request) return '';
  const { equipmentTypes = [], loadSize, includeLoadsWithoutLength, includeLoadsWithoutWeight } = request;
  const sizes = excludeLengthWeightTextFrom(includeLoadsWithoutLength, includeLoadsWithoutWeight);
  return [
    formatEquipmentTypes(equipmentTypes),
    loadSize,
    formatLength(request),
    formatWeight(request),
    sizes && t(T.common.withDimensions, { value: sizes }),
  ]
    .filter(Boolean)
    .join(', ');
};

/** A long list of states would push the other end of the trip off the line. */
export const shouldLimitLocationTextSize = (location?: LoadLocation): boolean =>
  location?.type === LocationType.STATE && (location.states?.length ?? 0) > MOST_STATES_AT_FULL_WIDTH;

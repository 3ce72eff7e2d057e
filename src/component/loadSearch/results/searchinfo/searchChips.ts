/*
 * Turns a load search request into the short texts that sum it up, in a fixed order. Equipment,
 * length and weight fall back to an "any" text, while load size, pickup dates and the excluded
 * dimensions add no chip when absent.
 */
import { excludeLengthWeightTextFrom } from '@/component/loadSearch/form/capacity';
import { T, t } from '@/i18n/t';
import { formatDateMMMdd } from '@/util/date/format';
import { EquipmentCode } from '@/util/domain/equipment';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { formatNumber } from '@/util/number/format';

/** A truck has one size, a search a range of them. */
const dimensionText = (min: number | undefined, max: number | undefined, unit: string, isRange: boolean) => {
  // A maximum of 0 counts as none: a minimum of 5000 then gives "5,000 lbs+", and a minimum of 0
  // gives "Any lbs".
  if (!max) return min ? `${formatNumber(min)} ${unit}+` : `${t(T.common.any)} ${unit}`;
  // A missing minimum reads as 0, so a maximum of 40000 alone gives "0 - 40,000 lbs".
  return isRange ? `${formatNumber(min ?? 0)} - ${formatNumber(max)} ${unit}` : `${max} ${unit}`;
};

/** What was searched besides the places, one text a chip. */
export const searchChipsFrom = (search: LoadSearchRequest, isRange = true): string[] => {
  const { equipmentTypes, loadSize, minLength, length, minWeight, weight, pickupDates } = search;
  const codes = (equipmentTypes ?? []).map(type => EquipmentCode[type]);
  const stated = excludeLengthWeightTextFrom(
    search.includeLoadsWithoutLength,
    search.includeLoadsWithoutWeight,
  );
  return [
    ...(codes.length > 0 ? codes : [t(T.common.any)]),
    ...(loadSize ? [loadSize] : []),
    dimensionText(minLength, length, t(T.common.feet), isRange),
    dimensionText(minWeight, weight, t(T.common.lbs), isRange),
    ...(pickupDates ?? []).map(date => formatDateMMMdd(date)),
    ...(stated ? [t(T.common.withDimensions, { value: stated })] : []),
  ];
};

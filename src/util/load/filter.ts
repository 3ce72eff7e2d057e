import type { Load } from '@/util/domain/load';
import { stringifyLocation } from '@/util/location/text';

const plain = (text: string): string =>
  text
    .trim()
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');

/** Finds loads by a part of their origin or destination, whatever the accents. */
export const createLoadFilter = (text: string): ((load: Load) => boolean) => {
  const wanted = plain(text);
  return ({ originLocation, destinationLocation }) =>
    !wanted ||
    [destinationLocation, originLocation].some(location =>
      plain(stringifyLocation(location?.address).locationName).includes(wanted),
    );
};

/*
 * Builds the search for all loads of one company, starting from the company or from a load that it
 * posted. A load only hands on its poster, so both ways share the same check and the same
 * defaults. An id or a name is enough: with a name alone, `companyIds` stays undefined. The sort
 * order for an origin is a separate helper, which the reducer applies when a search is set.
 */
import type { Company } from '@/util/domain/company';
import type { Load } from '@/util/domain/load';
import { LocationType } from '@/util/domain/region';
import {
  CompanyFilterType,
  createDefaultLoadSearchMetadata,
  type LoadSearchRequest,
  type LoadSortBy,
} from '@/util/domain/searchRequest';
import { isLocationCountryOrAnywhere } from '@/util/location/convert';
import { ANYWHERE_LOCATION, type LoadLocation } from '@/util/location/types';
import {
  keySortByToLoadSearchSort,
  KeysSortByDeadhead,
  KeysSortByPickupDate,
} from '@/util/search/sortOptions';

/** Only a single place has a deadhead to go by. */
export const getSortByMatchingCompanySearchOrigin = (origin?: LoadLocation): LoadSortBy => {
  // A state, a country or anywhere sorts by pickup date. A missing origin does not count as an
  // area and so sorts by deadhead.
  const isArea = origin && (origin.type === LocationType.STATE || isLocationCountryOrAnywhere(origin));
  return keySortByToLoadSearchSort(isArea ? KeysSortByPickupDate : KeysSortByDeadhead);
};

/**
 * All loads of one company, wherever they start and end. Nothing without a company: the search would find the whole
 * board.
 */
export const convertCompanyDataCompanySearchRequest = (company?: Company): LoadSearchRequest | undefined =>
  company && (company.id || company.name)
    ? {
        origin: { ...ANYWHERE_LOCATION },
        destination: { ...ANYWHERE_LOCATION },
        company: {
          types: CompanyFilterType.All,
          name: company.name,
          companyIds: company.id ? [company.id] : undefined,
        },
        pickupDates: [],
        metadata: {
          ...createDefaultLoadSearchMetadata(),
          sortBy: keySortByToLoadSearchSort(KeysSortByPickupDate),
        },
        saveAsRecentSearch: false,
      }
    : undefined;

/**
 * A missing load, a load without a poster and an empty poster all give undefined, so callers must
 * be ready for no request.
 */
export const convertLoadToCompanySearchRequest = (load?: Load): LoadSearchRequest | undefined =>
  convertCompanyDataCompanySearchRequest(load?.poster);

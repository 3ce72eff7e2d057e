import { useEffect, useState } from 'react';
import { isValidSearch } from '@/store/loadSearch/core/requests';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { isSearchRequestsEquivalent } from '@/util/search/filterModel';

/** The user has stopped changing the filters. */
const QUIET_TIME = 300;

/**
 * Counts what the filters would find, once for a burst of changes. `counted` is the request whose count the store
 * holds at first. Answers whether a count is about to be asked for.
 */
export const useFilteredCount = (
  filtered: LoadSearchRequest,
  counted: LoadSearchRequest | undefined,
  fetchCount: (request: LoadSearchRequest) => void,
): boolean => {
  const [last, setLast] = useState(counted);
  const isStale = isValidSearch(filtered) && !(last && isSearchRequestsEquivalent(filtered, last));

  useEffect(() => {
    if (!isStale) return undefined;
    const timer = setTimeout(() => {
      setLast(filtered);
      fetchCount(filtered);
    }, QUIET_TIME);
    return () => clearTimeout(timer);
  }, [isStale, filtered, fetchCount]);

  return isStale;
};

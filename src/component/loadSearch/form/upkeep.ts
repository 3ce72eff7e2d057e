/*
 * Keeps the search form's filters consistent with what surrounds them while the user edits. The
 * first hooks watch the filters, the date picker or the trailer choice and write corrections back
 * through updateFormFields, which takes only the fields that change. The last one leaves the
 * filters alone and turns them into a request that counts matching loads. Effects here depend on
 * updateFormFields and fetchCount, so callers should pass functions that stay the same between
 * renders.
 */
import isEqual from 'fast-deep-equal';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useKeepAsking } from '@/component/ui/hooks/useNeeds';
import type { AppAction } from '@/store/core/types';
import { dismissDialog } from '@/store/dialog/actions';
import { isValidSearch } from '@/store/loadSearch/core/requests';
import { searchRequestFrom } from '@/store/searchForm/converters';
import type { SearchFormFilters } from '@/store/searchForm/types';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { isSelectedSmallTrailerOptions } from '@/util/search/pickLists';
import type { KeysSortByOption } from '@/util/search/sortOptions';
import type { NavigationRoutes } from '@/wiring/routes';
import { ANY_LENGTH, ANY_WEIGHT } from './capacity';
import { showSmallTruckLoadsPopupDialog, type SmallTruckLoadsRequest } from './smallTruckLoadsDialog';
import { isPowerOnlySelected } from './trailerSelection';

type UpdateFormFields = (fields: Partial<SearchFormFilters>) => void;

/**
 * One shared array, so that a screen without picked days gives the effect the same reference on
 * each render.
 */
const NO_DATES: readonly string[] = [];

/** The form's days are the ones that the date picker keeps for its screen. */
export const useDatesOfPicker = (
  dateKey: NavigationRoutes,
  { datesSelected }: SearchFormFilters,
  updateFormFields: UpdateFormFields,
) => {
  const picked = useSelector(state => state.datePicker.datesMap[dateKey]) ?? NO_DATES;
  useEffect(() => {
    // The comparison is by content, which ends the cycle: the update makes both lists equal, and
    // the effect's next run writes nothing. The copy is needed because the picker's list is
    // read-only.
    if (!isEqual(picked, datesSelected)) updateFormFields({ datesSelected: [...picked] });
  }, [picked, datesSelected, updateFormFields]);
};

/** Without a trailer there is nothing to measure. */
export const usePowerOnlySizes = (
  { trailerTypes, length, weight }: SearchFormFilters,
  updateFormFields: UpdateFormFields,
) => {
  const isSized = !isEqual(length, ANY_LENGTH) || !isEqual(weight, ANY_WEIGHT);
  // Turns false as soon as both sizes are back at their "any" values, so the reset below does not
  // repeat itself.
  const hasToReset = isSized && isPowerOnlySelected(trailerTypes);
  useEffect(() => {
    if (hasToReset) updateFormFields({ weight: ANY_WEIGHT, length: ANY_LENGTH });
  }, [hasToReset, updateFormFields]);
};

/** Once the returned function was called, the next choice of some small trucks brings the offer of the others. */
export const useSmallTruckOffer = (
  { trailerTypes }: SearchFormFilters,
  trailerTypesPath: SmallTruckLoadsRequest['trailerTypesPath'],
  updateFormFields: UpdateFormFields,
) => {
  const dispatch = useDispatch();
  // A ref rather than state, since arming the offer must not render the form again.
  const isArmed = useRef(false);
  useDidUpdate(() => {
    // A choice without small trucks leaves the offer armed for a later one.
    if (!isArmed.current || !isSelectedSmallTrailerOptions(trailerTypes)) return;
    // Disarmed before the dialog opens, because applying its answer changes trailerTypes and runs
    // this callback again, which would otherwise offer a second time.
    isArmed.current = false;
    const close = () => dispatch(dismissDialog());
    const apply = (types: SearchFormFilters['trailerTypes']) => {
      updateFormFields({ trailerTypes: types });
      close();
    };
    dispatch(showSmallTruckLoadsPopupDialog({ onCancel: close, onApply: apply, trailerTypesPath }));
  }, [trailerTypes.join()]);
  // Joining compares the types by content, so a new array with the same types in the same order
  // does not count as a change.
  return useCallback(() => {
    isArmed.current = true;
  }, []);
};

/** The user has stopped changing the search. */
const QUIET_TIME = 300;

/**
 * Counts the matching loads while the form is in view, once for a burst of changes. Answers whether a count is about to
 * be asked for.
 */
export const useLiveCount = (
  filters: SearchFormFilters,
  sortBy: KeysSortByOption,
  fetchCount: (request: LoadSearchRequest) => AppAction,
): boolean => {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  // The very filters object last sent for counting. It is compared by reference below, so the
  // caller has to keep the object while nothing changes.
  const [asked, setAsked] = useState<SearchFormFilters>();
  const isCountable = isFocused && isValidSearch(searchRequestFrom(filters, sortBy));

  useEffect(() => {
    if (!isCountable) return undefined;
    // Each change clears the former timer and starts a new one. With changes at 0, 100 and 250 ms,
    // one count goes out at about 550 ms. Losing focus or becoming invalid also cancels a waiting
    // count.
    const timer = setTimeout(() => {
      setAsked(filters);
      dispatch(fetchCount(searchRequestFrom(filters, sortBy)));
    }, QUIET_TIME);
    return () => clearTimeout(timer);
  }, [dispatch, isCountable, filters, sortBy, fetchCount]);
  // While the form is out of view or invalid the list holds false instead of an action.
  useKeepAsking(() => [isCountable && fetchCount(searchRequestFrom(filters, sortBy))]);

  return isCountable && asked !== filters;
};

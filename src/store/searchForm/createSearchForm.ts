/*
 * Builds one search form for a given slice key: its actions, reducer and effects, so that several
 * forms can run the same logic on state of their own. Filling the form from a request takes two
 * steps. The refill action records the request and marks the form as unedited; the effect then
 * looks up names for the places and answers with refill.done, which writes the filters and both
 * texts. If the user edits the criteria in between, isEdited is set and the effect drops its
 * answer. Location edits go through the location picker's reducer.
 */
import { filter, forkJoin, map, mergeMap, type Observable, of, switchMap } from 'rxjs';
import type { Services } from '@/network/services';
import { action, apiAction } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import { ofType } from '@/store/core/streams';
import type { AppAction, Epic } from '@/store/core/types';
import { setDateSelection } from '@/store/datePicker/actions';
import { reverseGeocodeLocationIfNeeded$ } from '@/store/location/reverseGeocoding';
import { formatDefaultLengthWeight } from '@/store/trucks/truckSize';
import { filterPastDates } from '@/util/date/fromNow';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import {
  MAX_LOADSEARCH_TRUCK_WEIGHT,
  MAX_PLUS_TRUCK_LENGTH,
  MIN_LOADSEARCH_TRUCK_LENGTH,
  MIN_LOADSEARCH_TRUCK_WEIGHT,
  type Truck,
} from '@/util/domain/truck';
import { getLoadLocationString, valueForOriginLocation } from '@/util/load/text';
import { shouldClearLoadLocationRadius } from '@/util/location/radius';
import type { LoadLocation } from '@/util/location/types';
import type { NavigationRoutes } from '@/wiring/routes';
import { defaultFilters, loadSearchRequestToFormFilters } from './converters';
import { createLocationPicker, hasBothEnds } from './locationPicker';
import { Focus, type SearchFormFilters, type SearchFormState, SearchFormTab } from './types';

const initialSearchFormState: SearchFormState = {
  pickup: '',
  dropoff: '',
  hasPickedLocation: false,
  locationEditFocus: Focus.pickup,
  filters: defaultFilters,
  activeTab: SearchFormTab.NEW_SEARCH,
  isEdited: false,
};

/**
 * Copies rather than deletes, so the caller's location stays as it was. The state TX with a radius
 * of 150 comes back without the radius.
 */
const withoutAreaRadius = (location: LoadLocation): LoadLocation => {
  const { radius: _, ...area } = location;
  return shouldClearLoadLocationRadius(location) ? area : location;
};

/** The editable criteria of a search. The dates that the date picker holds for the form's screen follow them. */
export const createSearchForm = <Key extends 'loadSearchForm' | 'companySearchForm'>(
  key: Key,
  dateKey: NavigationRoutes,
) => {
  const picker = createLocationPicker(key);
  const refill = apiAction<{ filters: SearchFormFilters }, { searchRequest: LoadSearchRequest }>(
    `${key}_UPDATE_FORM`,
  );
  const { clearLocation: _, ...pickerActions } = picker.actions;
  const actions = {
    ...pickerActions,
    updateFormFields: action(`${key}_UPDATE_LOAD_SEARCH_FORM_FIELDS`, (data: Partial<SearchFormFilters>) => ({
      data,
    })),
    applyTruckFilters: action(`${key}_APPLY_TRUCK_FILTERS`, (data: Truck) => ({ data })),
    setActiveTab: action(`${key}_SET_ACTIVE_TAB`, (data: SearchFormTab) => ({ data })),
    updateFormData: (searchRequest: LoadSearchRequest) => refill({ searchRequest }),
  };

  // The picker expects location at the top level while the form keeps it in filters, so it is
  // lifted out for the call and put back afterwards. An unchanged view means that the picker had
  // nothing to do, and returning the old state keeps its identity. Typing text or moving the focus
  // leaves the location object the same and so does not count as an edit.
  const editLocations = (state: SearchFormState, action: AppAction): SearchFormState => {
    const { filters } = state;
    const view = { ...state, location: filters.location };
    const next = picker.reducer(view, action);
    if (next === view) return state;
    const { location, ...edited } = next;
    return {
      ...state,
      ...edited,
      filters: { ...filters, location },
      isEdited: state.isEdited || location !== filters.location,
    };
  };

  const reducer = createReducer<SearchFormState>(
    initialSearchFormState,
    on => {
      on(actions.setActiveTab, (state, { data }) => {
        state.activeTab = data;
      });
      // isEdited is reset here and not in refill.done, so that the effect can tell an edit made
      // during the lookup from an older one.
      on(refill, (state, { data }) => {
        state.filledFrom = data.searchRequest;
        state.isEdited = false;
      });
      on(refill.done, (state, { response }) => {
        if (!response.success) return;
        const { filters } = response.payload;
        const { origin, destination } = filters.location;
        state.filters = filters;
        state.pickup = getLoadLocationString(origin);
        state.dropoff = getLoadLocationString(destination);
        state.hasPickedLocation = hasBothEnds(filters.location);
      });
      on(actions.applyTruckFilters, (state, { data: truck }) => {
        const { filters } = state;
        state.isEdited = true;
        // A length or weight that comes back empty or 0 gives way to the greatest value on offer,
        // which means no upper limit: a truck with neither gets [0, 54] and [0, 48001].
        const { defaultLength, defaultWeight } = formatDefaultLengthWeight(truck, true);
        filters.length = [MIN_LOADSEARCH_TRUCK_LENGTH, defaultLength || MAX_PLUS_TRUCK_LENGTH];
        filters.weight = [MIN_LOADSEARCH_TRUCK_WEIGHT, defaultWeight || MAX_LOADSEARCH_TRUCK_WEIGHT];
        filters.trailerTypes = [truck.equipmentType];
      });
      on(actions.updateFormFields, (state, { data }) => {
        // The list is copied before sorting because sort works in place and would reorder the
        // caller's array. An update without trailerTypes leaves the current ones.
        const { trailerTypes } = data;
        // "All" comes first in the alphabet, where a search looks for it.
        state.filters = {
          ...state.filters,
          ...data,
          ...(trailerTypes && { trailerTypes: [...trailerTypes].sort() }),
        };
        state.isEdited = true;
        if (data.location) state.hasPickedLocation = hasBothEnds(data.location);
      });
    },
    editLocations,
  );

  const effects = ({ clients: { geocoding } }: Services): readonly Epic[] => {
    // A missing place yields undefined rather than an empty stream: forkJoin completes without a
    // result when one of its sources does, and the form would then not be filled. A place that
    // already has a city needs no lookup.
    const withName$ = (location?: LoadLocation): Observable<LoadLocation | undefined> => {
      const place = valueForOriginLocation(location);
      if (!place) return of(undefined);
      const named$ = place.city ? of(place) : reverseGeocodeLocationIfNeeded$(place, geocoding);
      return named$.pipe(map(withoutAreaRadius));
    };

    return [
      (action$, state$) =>
        action$.pipe(
          ofType(refill),
          // The form shows the request that was chosen last, whichever place is named first.
          switchMap(({ data }) => {
            const { searchRequest } = data;
            return forkJoin({
              origin: withName$(searchRequest.origin),
              destination: withName$(searchRequest.destination),
            }).pipe(
              // What the user has changed while the places were looked up counts more.
              filter(() => !state$.value[key].isEdited),
              mergeMap(location => {
                // The same filtered list goes to the date picker and to the filters, so the two
                // agree. On 10 May 2024 the 9th is dropped and the 10th stays.
                const pickupDates = filterPastDates(searchRequest.pickupDates ?? []);
                const filters = {
                  ...loadSearchRequestToFormFilters({ ...searchRequest, pickupDates }),
                  location,
                };
                return [
                  setDateSelection(dateKey, pickupDates),
                  refill.done({ success: true, payload: { filters } }, { data }),
                ];
              }),
            );
          }),
        ),
    ];
  };

  return { key, actions, reducer, effects };
};

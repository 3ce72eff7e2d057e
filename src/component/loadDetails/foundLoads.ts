/*
 * Maps each details route to what its screen needs: the list to swipe through, the slice that
 * holds the opened load, the routes for papers and status, and selectors for the search behind it.
 * Entries for similar screens spread a shared base and add what differs. The selectors take the
 * root state when called, so the table itself holds no search data. The record type demands an
 * entry for each details route, so a new route does not compile without one.
 */
import { backhaulsInstance } from '@/store/backhauls/actions';
import { companySearchInstance } from '@/store/companySearch/actions';
import type { RootState } from '@/store/core/types';
import { DocumentsContext } from '@/store/documents/types';
import { loadAvailabilityInstance } from '@/store/loadAvailability/actions';
import {
  loadDetailsBackhaulsSlice,
  loadDetailsCompanySearchSlice,
  loadDetailsSlice,
} from '@/store/loadDetails/shownLoad';
import { loadSearchInstance } from '@/store/loadSearch/actions';
import type { DetailsRoute, LoadList } from '@/store/loadSearch/core/createLoadSearch';
import { companyMapSearchInstance, mapSearchInstance } from '@/store/mapSearch/actions';
import { NavigationRoutes } from '@/wiring/routes';
import { LoadSearchDetailsType } from './types';

/** Where the papers of a load are listed, and by which screen. */
export type LoadDocumentsPlace = {
  context: DocumentsContext;
  route:
    | NavigationRoutes.MyDocumentsFilesDefault
    | NavigationRoutes.MyDocumentsFilesBackhaul
    | NavigationRoutes.MyDocumentsFilesStandalone
    | NavigationRoutes.MyDocumentsFilesCompanySearch;
};

/**
 * Checked against the place type with satisfies, which keeps the exact keys, so a misspelled place
 * is a compile error rather than undefined.
 */
export const documentsPlaces = {
  default: { context: DocumentsContext.DEFAULT, route: NavigationRoutes.MyDocumentsFilesDefault },
  backhaul: {
    context: DocumentsContext.LOADSEARCH_BACKHAULS,
    route: NavigationRoutes.MyDocumentsFilesBackhaul,
  },
  companySearch: {
    context: DocumentsContext.COMPANY_SEARCH,
    route: NavigationRoutes.MyDocumentsFilesCompanySearch,
  },
  standalone: {
    context: DocumentsContext.STANDALONE_LOADDETAILS,
    route: NavigationRoutes.MyDocumentsFilesStandalone,
  },
} satisfies Record<string, LoadDocumentsPlace>;

/**
 * The two parts can vary independently: several lists open their loads in the same details slice.
 */
export type FoundLoads = {
  /**
   * Narrowed to the key and the actions, so users of this table cannot lean on the rest of a list.
   */
  list: Pick<LoadList, 'key' | 'actions'>;
  details: typeof loadDetailsSlice | typeof loadDetailsBackhaulsSlice | typeof loadDetailsCompanySearchSlice;
  screenType: LoadSearchDetailsType;
  /**
   * Not unique: the backhaul entry has the same origin as the load search, and the screen type is
   * what tells them apart.
   */
  originUI: string;
  /** The search that the backhauls of a load are for. */
  searchID: (state: RootState) => number | undefined;
  /** The search finds loads of favourite companies only. */
  isForFavorites: (state: RootState) => boolean;
  /**
   * The stepper must match the stack the screen lives in; company screens and backhauls have their
   * own.
   */
  statusRoute:
    | NavigationRoutes.LoadDetailsDocumentStepper
    | NavigationRoutes.CompanySearchLoadDetailsDocumentStepper
    | NavigationRoutes.LoadDetailsDocumentBackhaulStepper;
  documents: LoadDocumentsPlace;
  /** Loads of a blocked company leave the list once the user turns away from them. */
  dropsBlockedLoads: boolean;
};

/**
 * Takes the state key first and returns the selector, so that one body serves several searches.
 * The result is undefined while no search is selected.
 */
const selectedSearchOf =
  (key: 'loadSearch' | 'companySearch' | 'companyMapSearch') =>
  (state: RootState): number | undefined =>
    state[key].selectedSearch?.id;

/**
 * The strict comparison turns a missing flag into false, so the selector yields a real boolean.
 */
const favoritesOf =
  (key: 'loadSearch' | 'companySearch' | 'companyMapSearch') =>
  (state: RootState): boolean =>
    state[key].lastSearchRequest.isFavoriteBroker === true;

/**
 * Shared by the company list and the company map. Both open loads in the same slice, and each
 * entry adds its own list, origin and selectors.
 */
const companies = {
  details: loadDetailsCompanySearchSlice,
  screenType: LoadSearchDetailsType.CompanySearch,
  statusRoute: NavigationRoutes.CompanySearchLoadDetailsDocumentStepper,
  documents: documentsPlaces.companySearch,
  dropsBlockedLoads: false,
} as const;

/**
 * Shared by the load search and its map. Both take the favourites flag from the last request of
 * loadSearch, so the map entry needs no selector of its own. This is the one base that drops
 * blocked loads.
 */
const search = {
  details: loadDetailsSlice,
  screenType: LoadSearchDetailsType.LoadSearch,
  statusRoute: NavigationRoutes.LoadDetailsDocumentStepper,
  documents: documentsPlaces.default,
  isForFavorites: favoritesOf('loadSearch'),
  dropsBlockedLoads: true,
} as const;

/** Where the details of a found load lie, and which list the user swipes through. */
export const foundLoads: Record<DetailsRoute, FoundLoads> = {
  [NavigationRoutes.LoadSearchDetails]: {
    ...search,
    list: loadSearchInstance,
    originUI: 'LoadSearchDetails',
    searchID: selectedSearchOf('loadSearch'),
  },
  [NavigationRoutes.MapSearchDetails]: {
    ...search,
    list: mapSearchInstance,
    originUI: 'MapSearchDetails',
    // Here the id comes from the last map search and not from a selected search, as in the other
    // search entries.
    searchID: state => state.mapSearch.lastMapSearchID,
  },
  [NavigationRoutes.CompanySearchLoadDetails]: {
    ...companies,
    list: companySearchInstance,
    originUI: 'CompanySearchDetails',
    searchID: selectedSearchOf('companySearch'),
    isForFavorites: favoritesOf('companySearch'),
  },
  [NavigationRoutes.CompanyMapSearchDetails]: {
    ...companies,
    list: companyMapSearchInstance,
    originUI: 'CompanyMapSearchDetails',
    searchID: selectedSearchOf('companyMapSearch'),
    isForFavorites: favoritesOf('companyMapSearch'),
  },
  [NavigationRoutes.BackhaulsLoadSearchDetails]: {
    list: backhaulsInstance,
    details: loadDetailsBackhaulsSlice,
    screenType: LoadSearchDetailsType.Backhaul,
    originUI: 'LoadSearchDetails',
    // Backhauls are not tied to a search of their own here, so there is no id to give.
    searchID: () => undefined,
    // Constant, since no search request stands behind this list that could carry the flag.
    isForFavorites: () => false,
    statusRoute: NavigationRoutes.LoadDetailsDocumentBackhaulStepper,
    documents: documentsPlaces.backhaul,
    dropsBlockedLoads: false,
  },
  [NavigationRoutes.AvailabilityLoadDetails]: {
    list: loadAvailabilityInstance,
    details: loadDetailsSlice,
    screenType: LoadSearchDetailsType.LoadSearch,
    originUI: 'AvailabilityLoadDetails',
    // No search id here either. The entry shares the slice, screen type and stepper of the load
    // search, but lists its papers under the standalone place.
    searchID: () => undefined,
    // Constant for the same reason as for backhauls.
    isForFavorites: () => false,
    statusRoute: NavigationRoutes.LoadDetailsDocumentStepper,
    documents: documentsPlaces.standalone,
    dropsBlockedLoads: false,
  },
};

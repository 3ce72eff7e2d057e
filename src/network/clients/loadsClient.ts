/*
 * Builds the requests for load searches, single loads, stored searches and the user's marks on a
 * load, and returns the observables of the `api` facade. A search goes out either with its full
 * criteria or as the id of a stored search with metadata alone. Private helpers carry the repeated
 * parts: `getOfLoad$` reads with the archiving header, `setUserData$` turns marks into JSON Patch
 * operations, and `setSearchStatus$` changes a stored search by merge patch. Ids that go into an
 * address pass through `path`, which encodes them. The client itself keeps no state between calls.
 */
import { map } from 'rxjs';
import { type ApiFacade, BaseClient } from '@/network/http/apiFacade';
import { AppErrorCode } from '@/network/http/errorCodes';
import { addArchivingHeader, TVXHeaders, withApiVersion } from '@/network/http/requestConfig';
import { ApiError, type ApiResult, authenticationToApiOptions } from '@/network/http/types';
import type { FindRecord$ } from '@/network/http/unansweredCalls';
import type { EquipmentType } from '@/util/domain/equipment';
import { AspectRatio, type Load, type LoadProgress, type ParadeQuote } from '@/util/domain/load';
import { getStatesFromSortCategory, type LoadAvailabilitySortCategory } from '@/util/domain/region';
import {
  type LoadSearchMetadata,
  type LoadSearchRequest,
  LoadSortDirection,
} from '@/util/domain/searchRequest';
import type {
  GeoSearchAnswer,
  LoadAvailabilityAnswer,
  LoadSearchAnswer,
  NearbyLoadsAnswer,
  SearchAlertsAnswer,
  SimilarLoadsPage,
  StoredSearch,
} from './loadAnswers';
import { patchLoadUserData$ } from './loadUserData';
import { path } from './path';
import { replace } from './replace';

/** Pins come neither in pages nor in an order. */
export type GeoSearchRequest = Omit<LoadSearchRequest, 'metadata'> & {
  metadata: Pick<LoadSearchMetadata, 'type'>;
};

type SearchId = number | string;
type Paging = { offset?: number; limit?: number };

/**
 * Stands in only when the caller gives no paging at all. An object passed in replaces it whole, so
 * `{ offset: 15 }` goes out without a limit.
 */
const DEFAULT_PAGING: Paging = { limit: 15 };

/** These only ask, though they are sent by POST. */
const asking = { needsBody: true };
/**
 * One switch governs both kinds of failure, and `asking` is spread in as well, so callers need not
 * add it.
 */
const silently = (silent: boolean) => ({
  ...asking,
  silentApiFailure: silent,
  silentNetworkFailure: silent,
});

/** Nobody could tell whose details these are. */
const unlessNameless = (result: ApiResult<Load>): ApiResult<Load> =>
  result.success && !result.data.id
    ? new ApiError(result.httpStatus, AppErrorCode.EMPTY_ANSWER, '', 'No load')
    : result;

/** Loads, the searches for them and what the user noted on one. */
export class LoadsClient extends BaseClient {
  /**
   * Only `postAlertNotification$` reads the flag. A wrong `true` would let a test build's alert go
   * out without `sendToSelf`.
   */
  constructor(
    api: ApiFacade,
    private readonly isLiveEnvironment: boolean,
  ) {
    super(api);
  }

  /**
   * The whole request is the body here, whereas `searchLoadsById$` sends the metadata alone and
   * leaves the criteria to the stored search.
   */
  searchLoads$(
    request: LoadSearchRequest,
    silent = false,
    archivingFlowID?: string,
    cancelGroup?: string,
    referrer?: string,
  ) {
    // An empty referrer counts as none: the config stays undefined, so no referrer header is set.
    const config = referrer ? { headers: { [TVXHeaders.Referrer]: referrer } } : undefined;
    return this.api.post$<LoadSearchAnswer>(
      'loads/search',
      request,
      addArchivingHeader(archivingFlowID, config),
      { ...silently(silent), cancelGroup },
    );
  }

  /**
   * Takes a whole search request too, but only its `metadata` is sent. Changed filters therefore
   * have no effect through this call.
   */
  searchLoadsById$(
    searchId: SearchId,
    { metadata }: Pick<LoadSearchRequest, 'metadata'>,
    silent = false,
    archivingFlowID?: string,
  ) {
    return this.api.post$<LoadSearchAnswer>(
      path`/loads/searches/${searchId}/search`,
      metadata,
      addArchivingHeader(archivingFlowID),
      silently(silent),
    );
  }

  /**
   * Has no silent switch, unlike `searchLoads$`: the options are `asking` alone.
   */
  searchGeoLoads$(request: GeoSearchRequest, archivingFlowID?: string) {
    return this.api.post$<GeoSearchAnswer>(
      'loads/geosearch',
      request,
      addArchivingHeader(archivingFlowID),
      asking,
    );
  }

  /**
   * The pins of a stored search. The body is just the metadata, which for pins holds nothing but
   * `type`.
   */
  searchGeoLoadsById$(
    searchId: SearchId,
    { metadata }: Pick<GeoSearchRequest, 'metadata'>,
    archivingFlowID?: string,
  ) {
    return this.api.post$<GeoSearchAnswer>(
      path`/loads/searches/${searchId}/geosearch`,
      metadata,
      addArchivingHeader(archivingFlowID),
      asking,
    );
  }

  /**
   * Of the searches here, only this one sets `keepsPlaces`. It goes in as the base config, to
   * which the archiving header is added.
   */
  searchSimilarLoads$(request: LoadSearchRequest, archivingFlowID?: string) {
    return this.api.post$<SimilarLoadsPage>(
      'loads/search/similar',
      request,
      addArchivingHeader(archivingFlowID, { keepsPlaces: true }),
      asking,
    );
  }

  searchNearbyLoads$(request: object) {
    return this.api.post$<NearbyLoadsAnswer>('/loads/search/nearby', request, undefined, asking);
  }

  /**
   * Asks how many loads match without fetching them. The body is a shallow copy, so the caller's
   * object is not the one handed on.
   */
  fetchLoadCount$(request: LoadSearchRequest) {
    return this.api.post$<{ totalResultCount?: number }>('/loads/search/metadata', { ...request });
  }

  /**
   * The equipment types travel as one string, so a list of A and B becomes "A,B". The region is
   * translated into its states, and `includeQueries` asks for the search behind each count, which
   * the answer carries as `query`.
   */
  fetchLoadAvailability$(equipmentTypes: readonly EquipmentType[], region: LoadAvailabilitySortCategory) {
    const request = {
      metadata: { includeQueries: true },
      equipmentTypes: equipmentTypes.join(','),
      statesToInclude: getStatesFromSortCategory(region),
      sortExpression: 'None',
      sortDirection: LoadSortDirection.Desc,
    };
    return this.api.post$<LoadAvailabilityAnswer>('/loads/availability/search', request, undefined, asking);
  }

  /**
   * A success whose load has no id becomes an `ApiError` with the same HTTP status and the code
   * `EMPTY_ANSWER`, so callers need not test for the id themselves. Pass `onlineOnly` as false for
   * a load that may have left the board.
   */
  fetchLoadDetails$(loadId: string, archivingFlowID?: string, fields = 'all', onlineOnly = true) {
    return this.getOfLoad$<Load>(path`/loads/${loadId}`, archivingFlowID, { fields, onlineOnly }).pipe(
      map(unlessNameless),
    );
  }

  /**
   * `T` is the caller's claim about the answer; nothing checks it at run time. The same holds for
   * the other reads here with a free type.
   */
  fetchLoadBackhauls$<T = unknown>(loadId: string, fromSearchId?: string, archivingFlowID?: string) {
    return this.getOfLoad$<T>(path`/loads/${loadId}/backhauls`, archivingFlowID, { fromSearchId });
  }

  fetchRouteInfo$<T = unknown>(loadId: string, archivingFlowID?: string) {
    return this.getOfLoad$<T>(path`/loads/${loadId}/routeinfo`, archivingFlowID);
  }

  fetchRouteDirections$<T = unknown>(loadId: string, archivingFlowID?: string) {
    return this.getOfLoad$<T>(path`/loads/${loadId}/routedirections`, archivingFlowID);
  }

  getStateMileage$<T = unknown>(loadId: string, archivingFlowID?: string) {
    return this.getOfLoad$<T>(path`/loads/${loadId}/routestatemileage`, archivingFlowID);
  }

  /**
   * Another name for `getStateMileage$`: a change there reaches the callers of both.
   */
  getRouteStateMileage$<T = unknown>(loadId: string, archivingFlowID?: string) {
    return this.getStateMileage$<T>(loadId, archivingFlowID);
  }

  /** Delivers the picture as Base64 text. */
  fetchRouteMap$(
    loadId: string,
    thumbnail: boolean,
    aspectRatio = AspectRatio.Ratio2_1,
    archivingFlowID?: string,
  ) {
    // Asking for an `arraybuffer` keeps the image bytes from being decoded as text, which would
    // damage them.
    return this.api.get$<string>(
      path`/loads/${loadId}/routemap`,
      { thumbnail, aspectRatio },
      addArchivingHeader(archivingFlowID, { responseType: 'arraybuffer' }),
    );
  }

  fetchCreditRatings$<T = unknown>(loadId: string, archivingFlowID?: string) {
    return this.getOfLoad$<T>(path`/loads/${loadId}/creditratings`, archivingFlowID);
  }

  fetchRateCheck$<T = unknown>(loadId: string, archivingFlowID?: string) {
    return this.getOfLoad$<T>(path`/loads/${loadId}/ratecheck`, archivingFlowID);
  }

  /**
   * Depends on a place and not on a load; it uses `getOfLoad$` just for the archiving header.
   */
  fetchFuelPrice$<T = unknown>(state: string, country: string, archivingFlowID?: string) {
    return this.getOfLoad$<T>('/fuelPrice', archivingFlowID, { state, country });
  }

  getSharedLoadUrl$(loadId: string, archivingFlowID?: string) {
    return this.getOfLoad$<{ message?: string; url?: string }>(path`/loads/${loadId}/share`, archivingFlowID);
  }

  sendEmailToBroker$(loadId: string, comment: string) {
    return this.api.create$(path`/loads/${loadId}/sendEmailtoBroker`, { comment });
  }

  /**
   * `find$` is the fifth argument of `create$`; the two undefined ones before it stand for the
   * config and the options.
   */
  sendParadeQuote$(loadId: string, amount: number, find$?: FindRecord$<ParadeQuote>) {
    const address = path`/loads/${loadId}/parade-quote`;
    return this.api.create$(address, { amount }, undefined, undefined, find$);
  }

  setSavedLoad$(loadId: string, isSaved: boolean, archivingFlowID?: string) {
    return this.setUserData$(loadId, { isSaved }, archivingFlowID);
  }

  /**
   * The flag comes last, after the flow id, unlike in `setSavedLoad$`. To show a load again, call
   * `setHiddenLoad$(id, undefined, false)`.
   */
  setHiddenLoad$(loadId: string, archivingFlowID?: string, isHidden = true) {
    return this.setUserData$(loadId, { isHidden }, archivingFlowID);
  }

  setLoadNote$(loadId: string, note: string, archivingFlowID?: string) {
    return this.setUserData$(loadId, { note }, archivingFlowID);
  }

  setPrivateLoadNote$(loadId: string, privateLoadNote: string, archivingFlowID?: string) {
    return this.setUserData$(loadId, { privateLoadNote }, archivingFlowID);
  }

  /** A load under way is no longer one of the saved. */
  setLoadProgress$(loadId: string, progress: LoadProgress, archivingFlowID?: string) {
    // Both fields go in one patch. If its answer is lost, the change counts as made only when the
    // load shows the new progress and is not saved; a missing `isSaved` is read as false.
    return this.setUserData$(loadId, { progress, isSaved: false }, archivingFlowID);
  }

  setLoadCall$(loadId: string, isCalled: boolean, archivingFlowID?: string) {
    return this.setUserData$(loadId, { isCalled }, archivingFlowID);
  }

  getRecentSearches$<T = { searches?: StoredSearch[] }>(paging = DEFAULT_PAGING) {
    return this.api.get$<T>('/loads/searches?status=recent', paging);
  }

  getSavedSearches$<T = { searches?: StoredSearch[] }>(paging = DEFAULT_PAGING) {
    return this.api.get$<T>('/loads/searches?status=saved', paging);
  }

  getSearchAlerts$() {
    return this.api.get$<SearchAlertsAnswer>('/loads/searches/alerts');
  }

  /**
   * Names no search: a single merge patch on the whole collection takes the recent mark away.
   */
  clearRecentSearches$() {
    return this.api.mergePatch$('/loads/searches', { PatchDocument: { Status: { Recent: false } } });
  }

  saveSearch$(searchId: SearchId) {
    return this.setSearchStatus$(searchId, { saved: true });
  }

  /**
   * An alert belongs to a saved search, so this saves the search in the same request.
   */
  addAlertToSearch$(searchId: SearchId) {
    return this.setSearchStatus$(searchId, { saved: true, alert: true });
  }

  /**
   * `saved` is left out on purpose of the merge patch: an absent field stays as it is, so the
   * search remains saved.
   */
  removeAlertFromSearch$(searchId: SearchId) {
    return this.setSearchStatus$(searchId, { alert: false });
  }

  /**
   * No DELETE is sent; the search loses both of its marks instead.
   */
  deleteSearch$(searchId: SearchId) {
    return this.setSearchStatus$(searchId, { saved: false, alert: false });
  }

  fetchLoads$<T = unknown>(fields = 'all') {
    return this.api.get$<T>('/loads', { fields, onlineOnly: true }, withApiVersion('1.2'));
  }

  /**
   * The call is made without authentication, whichever of the two addresses is used. A missing
   * `isForPoster` selects the general one.
   */
  fetchSharedLoad$(loadId: string, isForPoster?: boolean) {
    const address = isForPoster ? path`/loads/shared/poster/${loadId}` : path`/loads/shared/${loadId}`;
    return this.api.get$<Load>(address, undefined, undefined, authenticationToApiOptions(false));
  }

  fetchPostedLoadsList$<T = unknown>(fields: string) {
    return this.api.get$<T>('/loads/list', { fields, onlineOnly: true, limit: 0 });
  }

  /** Outside the live environments the alert only reaches its sender. */
  postAlertNotification$(loadId: string, body: object) {
    // `sendToSelf` follows the spread, so a value already in the body cannot undo it, and the
    // caller's body is not altered.
    return this.api.create$(
      path`/loads/${loadId}/alertdevice`,
      this.isLiveEnvironment ? body : { ...body, sendToSelf: true },
    );
  }

  /**
   * Encodes nothing itself: a caller that inserts an id has to build the address with `path`.
   */
  private getOfLoad$<T>(address: string, archivingFlowID?: string, query?: object) {
    return this.api.get$<T>(address, query, addArchivingHeader(archivingFlowID));
  }

  /**
   * With `{ isSaved: true }`, `replace` yields one operation: op "replace", path "/isSaved", value
   * true. When no answer comes, `patchLoadUserData$` reads the load again and compares each
   * operation with it.
   */
  private setUserData$(loadId: string, changes: object, archivingFlowID?: string) {
    return patchLoadUserData$(this.api, loadId, replace(changes), archivingFlowID);
  }

  /**
   * Only the keys present in `status` change, so callers must leave out what is to stay.
   */
  private setSearchStatus$(searchId: SearchId, status: { saved?: boolean; alert?: boolean }) {
    return this.api.mergePatch$<StoredSearch>(path`/loads/searches/${searchId}`, { status });
  }
}

import type { ApiError } from '@/network/http/types';
import type { ActionResponse } from '@/store/core/actions';
import type { FinishedOutcome } from '@/store/core/outcome';
import type { ParadeBid as ParadeBidRecord } from '@/util/bids/parade';
import type { Load, PayRateUnit } from '@/util/domain/load';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import type { RateCheckResult } from '@/util/rateCheck/types';

/** Where the details of a load lie, by the kind of list that opened it. */
export type LoadDetailsKey = 'loadDetails' | 'loadDetailsBackhauls' | 'loadDetailsCompanySearch';

export enum LoadDetailsStatus {
  Unknown = 'Unknown',
  Loading = 'Loading',
  Loaded = 'Loaded',
  /** Gone. */
  Unavailable = 'Unavailable',
  PermissionDenied = 'PermissionDenied',
  Error = 'Error',
}

export type LoadDetailsState = {
  /** As its list had it until the details arrive. */
  currentLoad?: Load;
  /** Whose details the screen in view shows. Answers about other loads come too late. */
  shownID?: string;
  /** One entry a request. */
  loadingIDs: string[];
  responseState: { status: LoadDetailsStatus; message?: string };
  /** Nothing answered: trying again is all it takes. */
  showRetry: boolean;
  /** Ties the requests about the load together in the service's logs. */
  archivingFlowID?: string;
  /** The load that the user looked at last; its list marks it. */
  previousSelectedLoadID?: string;
  /** The user has changed the load since the details, or the refresh, were asked for. */
  isChangedSinceFetch: boolean;
  isChangedSinceRefresh: boolean;
};

export enum LoadActionType {
  Save = 0,
  Unsave = 1,
  Note = 2,
  PrivateLoadNote = 3,
  ParadeBidPlaced = 4,
  Hidden = 5,
  Unhidden = 6,
}

/** A search for loads that bring the truck back from where the load ends. */
export type BackhaulSearch = {
  id: string | number;
  from?: string;
  to?: string;
  count?: number;
  query?: LoadSearchRequest;
};

export type RouteInfo = {
  /** Seconds. */
  driveTime?: number;
  /** Dollars. */
  toll?: number;
};

/** Dollars a gallon. */
export type FuelPrice = { price?: number };

export type LoadCreditRating = {
  creditor?: string;
  logo?: { max?: string };
  /** The last digit of the id says what the value is. */
  ratingInfo?: { id: number; value: string }[];
};

export type SharedLoad = { message?: string; url?: string };

/** A flat price for the whole load, and what is told of the load beside it. */
export type ParadeBid = Omit<ParadeBidRecord, 'loadId' | 'createdOn' | 'rate'> & {
  rate: { amount: number; type?: PayRateUnit };
};

/** What goes with a load besides its record, and which requests about it are under way. */
export type LoadInfoEntry = {
  isLoadingBackhauls: boolean;
  isLoadingCreditRating: boolean;
  isLoadingRouteInfo: boolean;
  isLoadingRateCheck: boolean;
  isLoadingShareLoadUrl: boolean;
  isSavingLoad: boolean;
  isLoadingHideLoad: boolean;
  isLoadingNote: boolean;
  isLoadingFuelPrice: boolean;
  isSendingParadeBid: boolean;
  isProgressUpdating: boolean;
  backhauls?: ActionResponse<BackhaulSearch[]>;
  routeInfo?: RouteInfo;
  /** Empty when nobody rates the poster. */
  creditRatings?: LoadCreditRating[];
  rateCheck?: ActionResponse<RateCheckResult | undefined>;
  fuelPrice?: ActionResponse<FuelPrice | undefined>;
  sharedLoadMessage?: SharedLoad;
  loadSharingError?: ApiError;
  /** Absent while an e-mail is on its way. */
  isEmailSentSuccessfully?: boolean;
  emailSendingError?: ApiError;
  isParadeBidSentSuccessfully?: boolean;
  isUpdatingSuccess?: boolean;
  progressUpdateTime?: number;
  /** The note that the service has not taken yet: the editor opens with it. */
  unsavedNote?: string;
};

export type LoadInfoState = {
  loadInfoMap: Record<string, LoadInfoEntry>;
  /** The loads in view come from the backhauls. */
  isBackhaul: boolean;
  /** How the last save, hide or note ended, whichever load it was for. */
  loadUpdate?: FinishedOutcome & { updateType: LoadActionType };
};

export type LoadDetailsMapState = {
  /** Base64; empty when there is none to be had, absent until the answer. */
  map?: string;
  /** Whose map it is, or will be. */
  loadID?: string;
  isLoading: boolean;
};

export type LoadFeedbackState = { isLoading: boolean; response?: ActionResponse };

declare module '@/store/core/types' {
  interface RootState {
    loadDetails: LoadDetailsState;
    loadDetailsBackhauls: LoadDetailsState;
    loadDetailsCompanySearch: LoadDetailsState;
    loadInfo: LoadInfoState;
    loadDetailsMap: LoadDetailsMapState;
    loadFeedback: LoadFeedbackState;
  }
}

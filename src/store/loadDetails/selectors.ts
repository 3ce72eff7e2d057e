import type { RootState } from '@/store/core/types';
import type { LoadInfoEntry, LoadInfoState } from './types';

const defaults = {
  isLoadingBackhauls: false,
  isLoadingCreditRating: false,
  isLoadingRouteInfo: false,
  isLoadingRateCheck: false,
  isLoadingShareLoadUrl: false,
  isSavingLoad: false,
  isLoadingHideLoad: false,
  isLoadingNote: false,
  isLoadingFuelPrice: false,
  isSendingParadeBid: false,
  isProgressUpdating: false,
};

/** What is known beside a load that nobody has asked about yet. */
export const defaultLoadInfo: LoadInfoEntry = defaults;

export const loadInfoOf =
  (loadID: string | undefined) =>
  ({ loadInfo }: RootState): LoadInfoEntry =>
    (loadID && loadInfo.loadInfoMap[loadID]) || defaultLoadInfo;

/** Company loads go with the flow of the search that led to them. */
export const getLoadDetailsArchivingFlowID = (state: RootState, isBackhaul: boolean): string | undefined =>
  (isBackhaul ? state.loadDetailsBackhauls : state.loadDetails).archivingFlowID;

export const currentFlowID = (state: RootState): string | undefined =>
  getLoadDetailsArchivingFlowID(state, state.loadInfo.isBackhaul);

/** Fills a truck post for the way back with the first of the searches for it. */
export const getPostTruckBackhaulInfo = ({ loadInfoMap }: LoadInfoState, loadID?: string) => {
  const backhauls = loadID ? loadInfoMap[loadID]?.backhauls : undefined;
  const query = backhauls?.success ? backhauls.payload?.[0]?.query : undefined;
  return query ? { pickup: query.origin, dropoff: query.destination, pickupDates: query.pickupDates } : {};
};

/** Where no fuel price is known. */
export const isStateUnavailableForFuelPrice = (state: string): boolean => state === 'YT' || state === 'NU';

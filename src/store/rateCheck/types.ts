import type { ApiError } from '@/network/http/types';
import type { EquipmentType } from '@/util/domain/equipment';
import type { LoadLocation } from '@/util/location/types';
import type { RateCheckHistoryData, RateCheckRequest, RateCheckResult } from '@/util/rateCheck/types';

/** What the user thinks of one rate. */
export type RateCheckFeedbackEntry = {
  isRateCheckAccurate?: boolean;
  /** Dollars for each mile. */
  expectedRate?: number;
  /** The rate in question. */
  response?: RateCheckResult;
  isLoading: boolean;
  isSubmitted: boolean;
  isSuccess: boolean;
  timeAdded: number;
};

export type RateCheckHistoryEntry = {
  data?: RateCheckHistoryData;
  isLoading: boolean;
  isSuccess?: boolean;
  timeAdded: number;
};

export type RateCheckState = {
  isLoading: boolean;
  rateCheckError?: ApiError;
  /** The lane of the tool; answers about another come too late. */
  request?: RateCheckRequest;
  rateCheck?: RateCheckResult;
  /** Loads on the lane; unset until they are counted. */
  loadCount?: number;
  /** Both by load, or by the lane of the tool. */
  feedback: Record<string, RateCheckFeedbackEntry>;
  history: Record<string, RateCheckHistoryEntry>;
};

export type RateCheckFormState = {
  /** As the fields show them. */
  pickup: string;
  dropoff: string;
  /** Both ends are chosen. */
  hasPickedLocation: boolean;
  filters: {
    pickupLocation?: LoadLocation;
    dropoffLocation?: LoadLocation;
    selectedEquipment: EquipmentType;
  };
};

declare module '@/store/core/types' {
  interface RootState {
    rateCheck: RateCheckState;
    rateCheckForm: RateCheckFormState;
  }
}

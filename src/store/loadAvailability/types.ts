import type { ApiError } from '@/network/http/types';
import type { LoadSearchState } from '@/store/loadSearch/core/types';
import type { EquipmentType } from '@/util/domain/equipment';
import type { LoadAvailabilitySortCategory } from '@/util/domain/region';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';

/** How many loads leave a state, stay in it and arrive. */
export type StateLoadAvailability = {
  state: string;
  inbound: number;
  outbound: number;
  intrastate: number;
  /** Finds the loads behind the figure. */
  outboundQuery?: LoadSearchRequest;
  intrastateQuery?: LoadSearchRequest;
};

/** The figures, and the loads of the state that the user has opened. */
export type LoadAvailabilityState = LoadSearchState & {
  loadAvailabilities?: StateLoadAvailability[];
  outboundAverage: number;
  isLoading: boolean;
  /** The user has pulled the list down. */
  isRefreshing: boolean;
  errorCode?: ApiError['code'];
};

export type LoadAvailabilityFormState = {
  equipmentTypes: EquipmentType[];
  region: LoadAvailabilitySortCategory;
};

declare module '@/store/core/types' {
  interface RootState {
    loadAvailability: LoadAvailabilityState;
    loadAvailabilityForm: LoadAvailabilityFormState;
  }
}

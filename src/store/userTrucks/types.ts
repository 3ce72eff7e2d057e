import type { Truck } from '@/util/domain/truck';

type Failure = {
  /** HTTP status. */
  httpError?: number;
  /** Seven digits of the service. */
  errorCode?: number;
  errorMessage?: string;
};

export type TruckSaved = Failure & {
  isSaving: boolean;
  wasSavedSuccessfuly: boolean;
  /** Milliseconds; a new time is a new outcome. */
  savedTime?: number;
  /** Given by the service. */
  truckId?: string;
};

export type TruckEdited = Failure & {
  isEditing: boolean;
  wasEditedSuccessfully: boolean;
  editedTime?: number;
  /** Whose outcome this is. */
  truckId?: string;
};

export type TruckDeleted = Pick<Failure, 'httpError'> & {
  isDeleting: boolean;
  wasDeletedSuccessfully: boolean;
  deletedTime?: number;
  truckId?: string;
};

export type UserTrucksState = {
  isLoading: boolean;
  trucks: Truck[];
  /** Absent until the service has answered: only then does an empty list mean "no truck". */
  didTrucksLoadSuccessfully?: boolean;
  saved: TruckSaved;
  edited: TruckEdited;
  deleted: TruckDeleted;
  /** The truck being edited, or that of the post being changed. */
  activeTruck?: Truck;
  /** Asked for as the active truck; answers about others come too late. */
  awaitedTruckId?: string;
  /** Chosen for the truck post form. */
  selectedTruck?: Truck;
};

declare module '@/store/core/types' {
  interface RootState {
    userTrucks: UserTrucksState;
  }
}

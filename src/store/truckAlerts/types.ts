import type { TruckAlertMessage } from '@/util/domain/message';

export type TruckAlertsState = {
  /** The newest first; absent until the first page arrives. */
  messages?: TruckAlertMessage[];
  /** A first page or a refresh. */
  isLoadingMessages: boolean;
  isLoadingMore: boolean;
  /** The last page did not come. */
  hasFailed: boolean;
  isLastResult: boolean;
  resultCount: number;
  unreadMessagesCount: number;
  /** Taken off the list before the service has agreed. */
  deleting: Record<string, TruckAlertMessage>;
  /** By load. */
  loadInfoMessages: Record<string, TruckAlertMessage[]>;
};

declare module '@/store/core/types' {
  interface RootState {
    truckAlerts: TruckAlertsState;
  }
}

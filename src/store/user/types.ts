import type { UserAlertsAnswer } from '@/network/clients/userClient';
import type { LastAnswer } from '@/store/core/lastAnswer';
import type { Outcome } from '@/store/core/outcome';
import type { UserProfile } from '@/util/domain/application';

/** What the user may change about himself. */
export type UserInfo = Partial<
  Pick<UserProfile, 'firstName' | 'lastName' | 'email' | 'phone' | 'phoneExt' | 'mobile'>
>;

export type MaintenanceMessage = {
  /** Shown when above the version that the user saw last. */
  idversion: number;
  enabled: boolean;
  title: string;
  description: string;
};

export type UserState = {
  /** The profile is on its way. */
  isLoading: boolean;
  /** A failed refresh keeps the last profile beside the error. */
  profile?: LastAnswer<UserProfile>;
  /** `Roles`, and such as the app does not know. */
  roles?: ReadonlySet<string>;
  userAlerts?: LastAnswer<UserAlertsAnswer>;
  /** The last change of his own record. */
  updated?: Outcome;
  maintenanceSetting: { isLoading: boolean; maintenanceMessage?: MaintenanceMessage };
  /** Version of the maintenance message that the user saw last. */
  lastMaintenanceIdVersion: number;
};

declare module '@/store/core/types' {
  interface RootState {
    user: UserState;
  }
}

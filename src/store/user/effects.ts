import { concatMap, of, shareReplay, switchMap, tap } from 'rxjs';
import { ApiResponseSuccess, type ApiResult$ } from '@/network/http/types';
import type { Services } from '@/network/services';
import { answer } from '@/store/core/effects';
import type { Epic } from '@/store/core/types';
import type { UserProfile } from '@/util/domain/application';
import {
  fetchMaintenancePopupSettings,
  fetchUser,
  fetchUserAlerts,
  fetchUserAlertsFulfilled,
  fetchUserFulfilled,
  maintenancePopupSettingsUpdated,
  updateUserInfo,
  userUpdated,
} from './actions';
import type { MaintenanceMessage, UserInfo } from './types';

const infoFields = ['firstName', 'lastName', 'email', 'phone', 'phoneExt', 'mobile'] as const;

/** The record is written as a whole: what is not changed goes along as it is. */
const wholeInfo = (userInfo: UserInfo, profile?: UserProfile): UserInfo =>
  Object.fromEntries(infoFields.map(field => [field, userInfo[field] ?? profile?.[field]]));

const changesPhone = (userInfo: UserInfo, profile?: UserProfile) =>
  (['phone', 'phoneExt', 'mobile'] as const).some(
    field => userInfo[field] !== undefined && userInfo[field] !== profile?.[field],
  );

export const userEffects = ({ clients }: Services): readonly Epic[] => {
  const client = clients.user;

  const fetchProfile: Epic = (action$, state$) => {
    let underWay$: ApiResult$<UserProfile> | undefined;
    const request$ = (...how: Parameters<typeof client.loadProfile$>) => {
      const end = () => {
        if (underWay$ === result$) underWay$ = undefined;
      };
      const result$ = client.loadProfile$(...how).pipe(tap({ next: end, complete: end }), shareReplay(1));
      underWay$ = result$;
      return result$;
    };
    return answer(
      fetchUser,
      ({ redirectOnAuthentication, forceRefresh }, { user: { profile: known } }) => {
        // A forced refresh takes the place of a running request, which may know less.
        if (forceRefresh) return request$(redirectOnAuthentication, forceRefresh);
        // Nor may what is known take the place of its answer.
        if (underWay$) return underWay$;
        return known?.success
          ? of(new ApiResponseSuccess(200, known.payload))
          : request$(redirectOnAuthentication);
      },
      fetchUserFulfilled,
      switchMap,
    )(action$, state$);
  };

  return [
    fetchProfile,
    answer(fetchUserAlerts, () => client.alerts$(), fetchUserAlertsFulfilled, switchMap),
    answer(
      updateUserInfo,
      ({ userInfo }, { user: { profile } }) =>
        client.updateUserInfo$<Partial<UserProfile>>(wholeInfo(userInfo, profile?.payload)),
      (response, asked, _, { user: { profile } }) => [
        userUpdated(response, asked),
        // A new number has a new id, which its verification needs; an emptied extension is missing in the answer.
        ...(response.success && changesPhone(asked.userInfo, profile?.payload)
          ? [fetchUser(true, true)]
          : []),
      ],
      concatMap,
    ),
    answer(
      fetchMaintenancePopupSettings,
      () => client.getMaintenanceSettings$<{ value?: MaintenanceMessage } | undefined>(),
      maintenancePopupSettingsUpdated,
      switchMap,
    ),
  ];
};

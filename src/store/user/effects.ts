import { concatMap, filter, map, merge, mergeMap, type Observable, of, switchMap, tap } from 'rxjs';
import { UserClient } from '@/network/clients/userClient';
import type { ApiFacade } from '@/network/http/apiFacade';
import { type ActionOf, toActionResponse } from '@/store/core/actions';
import { ofType } from '@/store/core/streams';
import type { AppAction, Epic } from '@/store/core/types';
import type { UserProfile } from '@/util/domain/application';
import {
  fetchUser,
  fetchUserAlertsFulfilled,
  fetchUserFulfilled,
  maintenancePopupSettingsUpdated,
  type updateUserInfo,
  UserAction as Action,
  userUpdated,
} from './actions';
import type { MaintenanceMessage, UserState } from './types';

export const createUserEpic = (standardApiService: ApiFacade): Epic => {
  const client = new UserClient(standardApiService);

  const profileEpic: Epic = (action$, state$) => {
    let isRunning = false;
    return action$.pipe(
      ofType<ActionOf<typeof fetchUser>>(Action.Fetch),
      // A forced refresh takes the place of a running request, which may know less.
      filter(({ forceRefresh }) => forceRefresh || !isRunning),
      switchMap(({ redirectOnAuthentication, forceRefresh }) => {
        const known = state$.value.user.profile;
        if (!forceRefresh && known?.success) return of(known);
        isRunning = true;
        return client.loadProfile$(redirectOnAuthentication, forceRefresh).pipe(
          tap(() => {
            isRunning = false;
          }),
          map(toActionResponse),
        );
      }),
      map(fetchUserFulfilled),
    );
  };

  const save$ = (
    { userInfo }: ActionOf<typeof updateUserInfo>,
    { profile }: UserState,
  ): Observable<AppAction> => {
    const isNew = (field: 'phone' | 'mobile') =>
      userInfo[field] !== undefined && userInfo[field] !== profile?.payload?.[field];
    const hasNewPhone = isNew('phone') || isNew('mobile');
    return client.updateUserInfo$<Partial<UserProfile>>(userInfo).pipe(
      mergeMap(result => {
        const updated = userUpdated(toActionResponse(result));
        // A new number has a new id, which its verification needs.
        return result.success && hasNewPhone ? [updated, fetchUser(true, true)] : [updated];
      }),
    );
  };

  const otherEpics: Epic = (action$, state$) =>
    merge(
      action$.pipe(
        ofType(Action.FetchAlerts),
        switchMap(() => client.alerts$()),
        map(result => fetchUserAlertsFulfilled(toActionResponse(result))),
      ),
      action$.pipe(
        ofType<ActionOf<typeof updateUserInfo>>(Action.Update),
        concatMap(action => save$(action, state$.value.user)),
      ),
      action$.pipe(
        ofType(Action.FetchMaintenance),
        switchMap(() => client.getMaintenanceSettings$<{ value?: MaintenanceMessage } | undefined>()),
        map(result => maintenancePopupSettingsUpdated(toActionResponse(result))),
      ),
    );

  return (action$, state$) => merge(profileEpic(action$, state$), otherEpics(action$, state$));
};

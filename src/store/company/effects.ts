import { concatMap, map, merge, of, switchMap } from 'rxjs';
import { CompanyClient } from '@/network/clients/companyClient';
import type { ApiFacade } from '@/network/http/apiFacade';
import { ApiErrorCode } from '@/network/http/errorCodes';
import { ApiError, type ApiResult$ } from '@/network/http/types';
import { type ActionOf, toActionResponse } from '@/store/core/actions';
import { ofType } from '@/store/core/streams';
import type { Epic } from '@/store/core/types';
import type { Company } from '@/util/domain/company';
import {
  CompanyAction as Action,
  companyInfoLoaded,
  companyInfoUpdated,
  type updateCompanyInfo,
} from './actions';
import type { CompanyState } from './types';

type CompanyResult$ = ApiResult$<Company | undefined>;

export const createCompanyEpic = (standardApiService: ApiFacade): Epic => {
  const client = new CompanyClient(standardApiService);
  const load$ = (): CompanyResult$ => client.getCompanyInfo$();
  const save$ = (company: Company): CompanyResult$ => client.updateCompanyInfo$(company);

  /** A record without an id makes a new company, so it must be certain that the user has none. */
  const saveFirst$ = (typed: Company): CompanyResult$ =>
    load$().pipe(
      switchMap(result => {
        if (!result.success)
          return result.code === ApiErrorCode.USER_DOES_NOT_HAVE_COMPANY ? save$(typed) : of(result);
        const { id } = result.data ?? {};
        return id ? save$({ ...result.data, ...typed, id }) : of(new ApiError(result.httpStatus));
      }),
    );

  const saveOnce$ = (typed: Company, known: CompanyState): CompanyResult$ => {
    if (typed.id) return save$(typed);
    if (known.company?.id) return save$({ ...known.company, ...typed, id: known.company.id });
    return known.didRetrieveCompanyDetailsSuccessfully ? save$(typed) : saveFirst$(typed);
  };

  return (action$, state$) =>
    merge(
      action$.pipe(
        ofType(Action.Load),
        switchMap(() => load$().pipe(map(result => companyInfoLoaded(toActionResponse(result))))),
      ),
      action$.pipe(
        ofType<ActionOf<typeof updateCompanyInfo>>(Action.Update),
        concatMap(({ updateInfo }) =>
          saveOnce$(updateInfo, state$.value.company).pipe(
            map(result => companyInfoUpdated(toActionResponse(result))),
          ),
        ),
      ),
    );
};

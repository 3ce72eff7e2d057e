/*
 * Turns the requests to load and save the user's own company into service calls and reports their
 * results. A save with an id goes out as it is; one without is completed from the record in the
 * store, or else from a fresh load.
 */
import { concatMap, of, switchMap } from 'rxjs';
import { ApiErrorCode } from '@/network/http/errorCodes';
import { ApiError, type ApiResult$ } from '@/network/http/types';
import type { Services } from '@/network/services';
import { answer } from '@/store/core/effects';
import type { Company } from '@/util/domain/company';
import { companyInfoLoaded, companyInfoUpdated, getCompanyInfo, updateCompanyInfo } from './actions';

type CompanyResult$ = ApiResult$<Company | undefined>;

export const companyEffects = ({ clients: { company: client } }: Services) => {
  const load$ = (): CompanyResult$ => client.getCompanyInfo$();
  const save$ = (company: Company): CompanyResult$ => client.updateCompanyInfo$(company);

  /** A record without an id makes a new company, so the service must say at that moment that the user has none. */
  const saveFirst$ = (typed: Company): CompanyResult$ =>
    load$().pipe(
      switchMap(result => {
        // Only the answer that there is no company lets the typed record through without an id;
        // any other failure ends the save and becomes its result.
        if (!result.success)
          return result.code === ApiErrorCode.USER_DOES_NOT_HAVE_COMPANY ? save$(typed) : of(result);
        const { id } = result.data ?? {};
        // Typed values win over loaded ones. A success without an id is turned into a failure, so
        // nothing is saved.
        return id ? save$({ ...result.data, ...typed, id }) : of(new ApiError(result.httpStatus));
      }),
    );

  const saveOnce$ = (typed: Company, known?: Company): CompanyResult$ => {
    if (typed.id) return save$(typed);
    // The id comes last because a typed `id: undefined` would otherwise wipe out the known one.
    return known?.id ? save$({ ...known, ...typed, id: known.id }) : saveFirst$(typed);
  };

  // `switchMap` lets a newer load replace the one under way, while `concatMap` sends saves one
  // after another, so that none is cut off.
  return [
    answer(getCompanyInfo, load$, companyInfoLoaded, switchMap),
    answer(
      updateCompanyInfo,
      ({ updateInfo }, { company }) => saveOnce$(updateInfo, company.company),
      companyInfoUpdated,
      concatMap,
    ),
  ];
};

/*
 * Reads company records and writes the user's flags, notes and carrier feedback about them. Flag
 * methods take a list and send one patch per entry in sequence, through `patchInTurn`, and merge
 * the results into a single outcome. The bulk carrier updates instead put all ids into one
 * request. Methods with a type parameter `T` check nothing at run time: the caller vouches for the
 * shape.
 */
import { concatMap, from, reduce } from 'rxjs';
import { BaseClient } from '@/network/http/apiFacade';
import { addArchivingHeader } from '@/network/http/requestConfig';
import {
  ApiResponseSuccess,
  type ApiResult,
  type ApiResult$,
  type RequestConfig,
} from '@/network/http/types';
import type { Company } from '@/util/domain/company';
import { path } from './path';
import { replace } from './replace';

/**
 * `value` is the state to set, not a toggle, so one list can switch some companies on and others
 * off.
 */
type CompanyFlag = { id: string; value: boolean };

export type CompanyUserDataAnswer = {
  companies?: Company[];
  id?: string;
  metadata?: {
    totalResultCount?: number;
    queryTime?: number;
    pageResultCount?: number;
    currentOffset?: number;
  };
};

/** The user's own company, the companies of posters, and the user's marks on them. */
export class CompanyClient extends BaseClient {
  getCompanyInfo$<T = unknown>() {
    return this.api.get$<T>('/companies');
  }

  getCompanyDetails$(companyId: string) {
    return this.api.get$<Company>(path`/companies/${companyId}`);
  }

  getCompanyAuthority$<T = unknown>(companyId: string) {
    return this.api.get$<T>(path`/companies/${companyId}/authority`);
  }

  getCompanyAuthorityLicensing$<T = unknown>(companyId: string) {
    return this.api.get$<T>(path`/companies/${companyId}/authorityAndLicensing`);
  }

  getCompanyInsurance$<T = unknown>(companyId: string) {
    return this.api.get$<T>(path`/companies/${companyId}/insurance`);
  }

  getCompanyCredit$<T = unknown>(companyId: string) {
    return this.api.get$<T>(path`/companies/${companyId}/credit`);
  }

  /**
   * Later spreads win: a `fields` key inside `filter` replaces the default `'all'`, and `paging`
   * overrides both. Without `paging` neither `offset` nor `limit` is sent.
   */
  getCompanyUserData(filter: object, fields = 'all', paging?: { offset: number; limit: number }) {
    return this.api.get$<CompanyUserDataAnswer>('/companies/search/userdata', {
      fields,
      ...filter,
      ...paging,
    });
  }

  /**
   * A missing or empty `id` leads to a create; any other `id` replaces the record at that address.
   */
  updateCompanyInfo$<T extends { id?: string }>(company: T) {
    return company.id
      ? this.api.put$<T>(path`/companies/${company.id}`, company)
      : this.api.create$<T>('/companies', company);
  }

  /**
   * The header config is built once and shared by all patches of the batch.
   */
  favoriteBrokers$(flags: readonly CompanyFlag[], archivingFlowID?: string) {
    return this.setFlags$(flags, 'favoriteBroker', addArchivingHeader(archivingFlowID));
  }

  onboardedBrokers$(flags: readonly CompanyFlag[], archivingFlowID?: string) {
    return this.setFlags$(flags, 'onboarded', addArchivingHeader(archivingFlowID));
  }

  hideBrokers$(flags: readonly CompanyFlag[], archivingFlowID?: string) {
    return this.setFlags$(flags, 'hiddenBroker', addArchivingHeader(archivingFlowID));
  }

  favoriteCarriers$(flags: readonly CompanyFlag[]) {
    return this.setFlags$(flags, 'favoriteCarrier');
  }

  hideCarriers$(flags: readonly CompanyFlag[]) {
    return this.setFlags$(flags, 'hiddenCarrier');
  }

  /**
   * Carrier onboarding is stored under the carrier's feedbacks rather than the company's user
   * data, so it calls `patchInTurn` directly instead of going through `setFlags$`.
   */
  onboardCarrier$(flags: readonly CompanyFlag[]) {
    return patchInTurn(flags, ({ id, value }) =>
      this.api.patch$(path`/carriers/${id}/feedbacks`, replace({ onboarded: value })),
    );
  }

  addNotes$(companyId: string, note: string) {
    return this.api.patch$(path`/companies/${companyId}/userdata`, replace({ note }));
  }

  searchCarriers$<T = unknown>(query: object, paging?: object) {
    return this.api.get$<T>('/carriers/search', { ...query, ...paging });
  }

  updateCarrier$(carrierId: string, patchDocument: object) {
    return this.api.mergePatch$(path`/carriers/${carrierId}/userdata`, patchDocument);
  }

  updateCarrierFeedback$(carrierId: string, patchDocument: object) {
    return this.api.mergePatch$(path`/carriers/${carrierId}/feedbacks`, patchDocument);
  }

  /**
   * One request covers all the ids, so there is one result for the whole group and no per-carrier
   * outcome.
   */
  updateCarriers$(contactIds: readonly string[], patchDocument: object) {
    return this.api.mergePatch$('/carriers/userdata', { contactIds, patchDocument });
  }

  updateCarriersFeedback$(contactIds: readonly string[], patchDocument: object) {
    return this.api.mergePatch$('/carriers/feedbacks', { contactIds, patchDocument });
  }

  /**
   * `concatMap` starts a patch only when the one before has completed. A failed result does not
   * stop the batch: with three flags of which the second fails, the third is still sent and the
   * second's failure is the outcome. If all succeed, the last result is delivered. An empty list
   * sends nothing and yields the seeded success with status 200.
   */
  private setFlags$(flags: readonly CompanyFlag[], field: string, config?: RequestConfig) {
    return patchInTurn(flags, ({ id, value }) =>
      this.api.patch$(path`/companies/${id}/userdata`, replace({ [field]: value }), config),
    );
  }
}

/** One after another, all of them; the outcome is the first failure, if there is one. */
const patchInTurn = (flags: readonly CompanyFlag[], patch: (flag: CompanyFlag) => ApiResult$): ApiResult$ =>
  from(flags).pipe(
    concatMap(patch),
    reduce<ApiResult, ApiResult>(
      (outcome, result) => (outcome.success ? result : outcome),
      new ApiResponseSuccess(200),
    ),
  );

import type { Outcome } from '@/store/core/outcome';
import type { PaginatedListState, PagingRequest } from '@/store/core/paginatedList';
import type { Company } from '@/util/domain/company';
import type { CompanyAuthorityInfo, CompanyCreditInfo } from '@/util/domain/companyFacts';

/** The three tags that a carrier gives to companies, each with its list. */
export enum CompaniesFilter {
  ONBOARDED = 'ONBOARDED',
  FAVORITES = 'FAVORITES',
  BLOCKED = 'BLOCKED',
}

export enum BrokerActionType {
  Favorite,
  Unfavorite,
  Onboard,
  Unonboarded,
  Block,
  Unblock,
}

export type BrokersRequest = PagingRequest & { companyName: string };

/** Ids only: what is known of a company lies in `companies.records`. */
export type BrokerList = PaginatedListState<string, BrokersRequest>;

export type BrokersState = {
  lists: Record<CompaniesFilter, BrokerList>;
  /** How many companies have the tag; absent until the service has said so. */
  counts: Partial<Record<CompaniesFilter, number>>;
  /** The last change of a tag; its `id` is that of the company. */
  brokersUpdate?: Outcome & { updateType: BrokerActionType };
};

/** What was asked about one company. A failure leaves what is known already. */
export type Fact<T> = { isLoading: boolean; didLoadingFail: boolean; payload?: T };
export type Facts<T> = Record<string, Fact<T>>;

export type CompaniesState = {
  /** By id, from lists and details, each with its tags as they are now. */
  records: Record<string, Company>;
  /** Whether the whole record has come, which lists may leave half empty. */
  details: Facts<true>;
  authorities: Facts<CompanyAuthorityInfo>;
  licensing: Facts<unknown>;
  insurance: Facts<unknown>;
  credit: Facts<CompanyCreditInfo>;
  /** Companies whose tags have changed while their details were under way. */
  taggedSinceAsked: Record<string, true>;
  carrierUpdate?: Outcome;
};

declare module '@/store/core/types' {
  interface RootState {
    brokers: BrokersState;
    companies: CompaniesState;
  }
}

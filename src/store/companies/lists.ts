/*
 * Builds one paginated list of company ids for each tag, all three from the same recipe, and pairs
 * each tag with the query flag that selects its companies.
 */
import type { CompanyUserDataAnswer } from '@/network/clients/companyClient';
import { createPaginatedListReducer } from '@/store/core/paginatedList';
import { type BrokersRequest, CompaniesFilter } from './types';

/**
 * Offset 0 with an empty name is also the first request of each list.
 */
export const firstBrokers = (companyName = ''): BrokersRequest => ({ offset: 0, limit: 20, companyName });

const createList = (filter: CompaniesFilter, reducerKey: string) =>
  createPaginatedListReducer<string, BrokersRequest, CompanyUserDataAnswer>({
    reducerKey,
    firstRequest: firstBrokers(),
    // Each reducer finds its own list under its filter, so the key here must match the one in
    // `brokerLists`.
    getPaginatedListStateFromStoreState: state => state.brokers.lists[filter],
    // Companies without an id are dropped: `[{ id: '7' }, {}]` gives `['7']`.
    getEntriesFromResponse: ({ companies = [] }) => companies.flatMap(({ id }) => id ?? []),
    keyOf: id => id,
  });

export const brokerLists = {
  [CompaniesFilter.ONBOARDED]: createList(CompaniesFilter.ONBOARDED, 'onboarded_brokers'),
  [CompaniesFilter.FAVORITES]: createList(CompaniesFilter.FAVORITES, 'favorite_brokers'),
  [CompaniesFilter.BLOCKED]: createList(CompaniesFilter.BLOCKED, 'blocked_brokers'),
};

/** What the service calls the companies of each list. */
export const listQueries = {
  [CompaniesFilter.ONBOARDED]: { isOnboarded: true },
  [CompaniesFilter.FAVORITES]: { isFavoriteBroker: true },
  [CompaniesFilter.BLOCKED]: { isHiddenBroker: true },
};

export const allFilters = Object.values(CompaniesFilter);

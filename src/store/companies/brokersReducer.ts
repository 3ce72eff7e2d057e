/*
 * Keeps the three lists of tagged brokers, their totals and the outcome of the last change of
 * tags. Paging is left to the reducers in brokerLists, which updateLists calls one after another.
 * A tag moves companies between lists only once the service has agreed: they leave a list at once
 * but do not enter one here.
 */
import { running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import type { AppAction } from '@/store/core/types';
import {
  brokersCountFetched,
  brokersFavorited,
  brokersHidden,
  brokersOnboarded,
  type CompanyTag,
  favoriteBrokers,
  hideBrokers,
  onboardBrokers,
  type TagName,
} from './actions';
import { allFilters, brokerLists } from './lists';
import { BrokerActionType, type BrokerList, type BrokersState, CompaniesFilter } from './types';

const initialState: BrokersState = {
  lists: {
    [CompaniesFilter.ONBOARDED]: brokerLists[CompaniesFilter.ONBOARDED].initialState,
    [CompaniesFilter.FAVORITES]: brokerLists[CompaniesFilter.FAVORITES].initialState,
    [CompaniesFilter.BLOCKED]: brokerLists[CompaniesFilter.BLOCKED].initialState,
  },
  counts: {},
};

/**
 * Where a company with the tag is listed, and so the list it leaves when the tag is taken away.
 */
const listOfTag: Record<TagName, CompaniesFilter> = {
  onboarded: CompaniesFilter.ONBOARDED,
  favoriteBroker: CompaniesFilter.FAVORITES,
  hiddenBroker: CompaniesFilter.BLOCKED,
};

/** The pages that are still to come move up by as many places. */
const without = (list: BrokerList, gone: readonly string[]): BrokerList => {
  // A list that has not loaded has no entries; nothing is removed then, and the same object goes
  // back.
  const entries = list.entries?.filter(id => !gone.includes(id));
  const removed = (list.entries?.length ?? 0) - (entries?.length ?? 0);
  if (removed === 0) return list;
  // If one company leaves after the first page, offset 0 becomes -1, and the next page starts one
  // place earlier. Otherwise it would skip a company.
  const { arrivedRequest } = list;
  return {
    ...list,
    entries,
    arrivedRequest: arrivedRequest && { ...arrivedRequest, offset: arrivedRequest.offset - removed },
  };
};

/** A company that gets a tag comes with the next look at its list, where the service says its place. */
const applyTags = (state: BrokersState, tag: TagName, updated: readonly CompanyTag[]) => {
  const idsWith = (value: boolean) => updated.filter(tagged => tagged.value === value).map(({ id }) => id);
  const remove = (filter: CompaniesFilter, ids: string[]) => {
    state.lists[filter] = without(state.lists[filter], ids);
  };
  remove(listOfTag[tag], idsWith(false));
  // Favorite and blocked exclude each other, so gaining one tag also ends the place in the other's
  // list.
  if (tag === 'favoriteBroker') remove(CompaniesFilter.BLOCKED, idsWith(true));
  if (tag === 'hiddenBroker') remove(CompaniesFilter.FAVORITES, idsWith(true));
};

const updateLists = (state: BrokersState, action: AppAction): BrokersState => {
  for (const filter of allFilters) {
    const list = brokerLists[filter].reducer(state.lists[filter], action);
    // Stops at the first list that changes, which relies on an action concerning one filter only.
    if (list !== state.lists[filter]) return { ...state, lists: { ...state.lists, [filter]: list } };
  }
  return state;
};

export const brokerReducer = createReducer<BrokersState>(
  initialState,
  on => {
    on([favoriteBrokers, onboardBrokers, hideBrokers], (state, { updated: [first] }) => {
      state.brokersUpdate = { ...running(first?.id), updateType: BrokerActionType.Favorite };
    });
    on([brokersFavorited, brokersOnboarded, brokersHidden], (state, { tag, updated, outcome }) => {
      if (outcome.isSuccess) applyTags(state as BrokersState, tag, updated);
      state.brokersUpdate = outcome;
    });
    on(brokersCountFetched, (state, { response, filter }) => {
      // A total of 0 is stored; a missing one leaves the former number.
      if (response.success && response.payload !== undefined) state.counts[filter] = response.payload;
    });
  },
  updateLists,
);

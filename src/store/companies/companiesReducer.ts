/*
 * Keeps what is known of single companies, under their ids: one merged record each, and separate
 * facts such as credit or insurance with their own loading state. Records come from two sources,
 * the details of one company and the pages of the broker lists, and both pass through keepRecord.
 * Tags change in the record when the service confirms them. Details still under way at that moment
 * may hold the former tags, so taggedSinceAsked remembers to distrust them.
 */
import type { ActionResponse, apiAction } from '@/store/core/actions';
import { running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import type { AppAction } from '@/store/core/types';
import type { Company } from '@/util/domain/company';
import {
  brokersFavorited,
  brokersHidden,
  brokersOnboarded,
  carriersTagged,
  favoriteCarriers,
  getCompanyAuthority,
  getCompanyAuthorityLicensing,
  getCompanyDetails,
  getCompanyInsurance,
  getCreditInfo,
  hideCarriers,
  onboardCarriers,
} from './actions';
import { allFilters, brokerLists } from './lists';
import { withTag } from './tags';
import type { CompaniesState, Facts } from './types';

const initialState: CompaniesState = {
  records: {},
  details: {},
  authorities: {},
  licensing: {},
  insurance: {},
  credit: {},
  taggedSinceAsked: {},
};

type Asked<T> = ReturnType<typeof apiAction<T, string>>;

/** Some companies come with their MC number under another name. */
const withDocket = (company: Company): Company => {
  // An empty or zero mcNumber gives way to brokerMcNumber. With only brokerMcNumber 7, the docket
  // becomes MC 7.
  const number = company.mcNumber || company.brokerMcNumber;
  return company.docketNumber || !number ? company : { ...company, docketNumber: { prefix: 'MC', number } };
};

const start = (facts: Facts<unknown>, id: string) => {
  // The former payload stays in place, so it can be shown while the new one loads.
  facts[id] = { ...facts[id], isLoading: true, didLoadingFail: false };
};

const finish = <T>(facts: Facts<T>, id: string, response: ActionResponse<T | undefined>) => {
  const payload = response.success ? response.payload : undefined;
  // A success without content counts as a failure too, and the former payload is kept.
  const isMissing = payload === undefined || payload === null;
  facts[id] = {
    isLoading: false,
    didLoadingFail: isMissing,
    payload: isMissing ? facts[id]?.payload : payload,
  };
};

/** The record with the newest tags: those that the user has set since the question count more than its answer. */
const keepRecord = (state: CompaniesState, company: Company, keepsTags = false) => {
  const { id } = company;
  // Without an id there is no key to file the record under.
  if (!id) return;
  const known = state.records[id];
  // Fields that the new data lacks survive from the known record, but metaData is taken whole from
  // one side and not merged.
  state.records[id] = withDocket({
    ...known,
    ...company,
    metaData: keepsTags ? known?.metaData : company.metaData,
  });
};

const takePages = (state: CompaniesState, action: AppAction): CompaniesState => {
  // Only an answer for a broker list carries companies; other actions give back the same state
  // object.
  if (!allFilters.some(filter => brokerLists[filter].actions.fetchEntriesResponse.type === action.type))
    return state;
  const { response } = action as unknown as {
    response: ActionResponse<{ companies?: Company[] } | undefined>;
  };
  const companies = (response.success && response.payload?.companies) || [];
  // keepRecord writes into the records it is given, so they are copied first and the former state
  // stays unchanged.
  const next = { ...state, records: { ...state.records } };
  for (const company of companies) keepRecord(next, company);
  return next;
};

export const companiesReducer = createReducer<CompaniesState>(
  initialState,
  on => {
    on(getCompanyDetails, (state, { data: id }) => {
      start(state.details, id);
      // A new question will see the tags set so far, so the mark from an earlier one no longer
      // applies.
      delete state.taggedSinceAsked[id];
    });
    on(getCompanyDetails.done, (state, { response, fetchData: id }) => {
      const company = response.success ? response.payload : undefined;
      // The id asked for replaces the one in the answer, so that record and loading state share a
      // key.
      if (company) keepRecord(state, { ...company, id }, state.taggedSinceAsked[id]);
      // The company itself lies in records; here true only says that it came. Without a company
      // the payload is undefined, which finish counts as a failure.
      finish(state.details, id, { success: true, payload: company && true });
    });
    on([brokersFavorited, brokersOnboarded, brokersHidden], (state, { tag, updated, outcome }) => {
      if (!outcome.isSuccess) return;
      for (const { id, value } of updated) {
        const known = state.records[id];
        if (known) state.records[id] = withTag(known, tag, value);
        // Needed only while details are on their way; otherwise no older answer is expected.
        if (state.details[id]?.isLoading) state.taggedSinceAsked[id] = true;
      }
    });

    // Ties a question to its map: asking marks the company as loading, the answer stores or fails
    // it.
    const keep = <T>(ask: Asked<T>, factsOf: (state: CompaniesState) => Facts<T>) => {
      on(ask, (state, { data: id }) => start(factsOf(state), id));
      on(ask.done, (state, { response, fetchData: id }) => finish(factsOf(state), id, response));
    };
    keep(getCompanyAuthority, state => state.authorities);
    keep(getCompanyInsurance, state => state.insurance);
    keep(getCreditInfo, state => state.credit);
    on(getCompanyAuthorityLicensing, (state, { data: id }) => start(state.licensing, id));
    on(getCompanyAuthorityLicensing.done, (state, { response, fetchData: id }) => {
      // A failed answer leaves both parts undefined, so both are marked as failed.
      const { licensingInfo, authorityInfo } = (response.success && response.payload) || {};
      // The two parts succeed or fail separately: licensing without authority facts fails only the
      // latter and keeps what was known of it.
      finish(state.licensing, id, { success: true, payload: licensingInfo });
      finish(state.authorities, id, { success: true, payload: authorityInfo });
    });

    on([favoriteCarriers, hideCarriers, onboardCarriers], (state, { updated: [first] }) => {
      state.carrierUpdate = running(first?.id);
    });
    on(carriersTagged, (state, { outcome }) => {
      state.carrierUpdate = outcome;
    });
  },
  takePages,
);

/*
 * Connects the company actions with the service: requests become calls, and answers return as
 * actions for the reducers. A confirmed change of tags starts a chain: a toast tells the result,
 * the totals of the lists are asked for again, and a first page under way is fetched anew. A
 * refused change brings only the error toast. The tag of a request selects both the call and the
 * action that answers it, so setTags and answered must have the same keys.
 */
import { concatMap, startWith, switchMap, take } from 'rxjs';
import { T, t } from '@/i18n/t';
import type { Services } from '@/network/services';
import { answer, follow } from '@/store/core/effects';
import { ofType } from '@/store/core/streams';
import type { Epic } from '@/store/core/types';
import { displayToast } from '@/store/toast/actions';
import {
  brokersCountFetched,
  brokersFavorited,
  brokersHidden,
  brokersOnboarded,
  carriersTagged,
  favoriteBrokers,
  favoriteCarriers,
  fetchBrokersCount,
  getCompanyAuthority,
  getCompanyAuthorityLicensing,
  getCompanyDetails,
  getCompanyInsurance,
  getCreditInfo,
  hideBrokers,
  hideCarriers,
  onboardBrokers,
  onboardCarriers,
} from './actions';
import { allFilters, brokerLists, listQueries } from './lists';
import { BrokerActionType, type BrokersRequest } from './types';

/**
 * Looked up by the updateType of a successful outcome; a failure has one text for any tag.
 */
const toasts = {
  [BrokerActionType.Favorite]: T.loadDetails.toast.updateFavorited,
  [BrokerActionType.Unfavorite]: T.loadDetails.toast.updateUnfavorited,
  [BrokerActionType.Onboard]: T.loadDetails.toast.updateOnboarded,
  [BrokerActionType.Unonboarded]: T.loadDetails.toast.updateUnOnboarded,
  [BrokerActionType.Block]: T.loadDetails.toast.updateBlocked,
  [BrokerActionType.Unblock]: T.loadDetails.toast.updateUnblocked,
};

const tagsAnswered = [brokersFavorited, brokersOnboarded, brokersHidden];

export const companiesEffects = ({ clients: { company } }: Services): readonly Epic[] => {
  // Bound because the methods are stored and called apart from the client, where they would lose
  // their this.
  const setTags = {
    favoriteBroker: company.favoriteBrokers$.bind(company),
    onboarded: company.onboardedBrokers$.bind(company),
    hiddenBroker: company.hideBrokers$.bind(company),
  };
  // Each tag has its own answering action, though the three share one shape.
  const answered = {
    favoriteBroker: brokersFavorited,
    onboarded: brokersOnboarded,
    hiddenBroker: brokersHidden,
  };

  // The epics run side by side. Each filter has its own for paging, so a slow list does not hold
  // up another.
  return [
    // In order: the last tap decides what the service keeps.
    answer(
      [favoriteBrokers, onboardBrokers, hideBrokers],
      ({ tag, updated, archivingFlowID }) => setTags[tag](updated, archivingFlowID),
      (response, asked) => answered[asked.tag](response, asked),
      concatMap,
    ),
    // The user may have left the screen before the answer came.
    follow(tagsAnswered, ({ outcome: { isSuccess, updateType, time } }) =>
      displayToast(t(isSuccess ? toasts[updateType] : T.companiesScreen.toast.updateError), time),
    ),
    follow(
      tagsAnswered,
      ({ outcome }) => outcome.isSuccess && allFilters.map(filter => fetchBrokersCount(filter)),
    ),

    ...allFilters.map((filter): Epic => (action$, state$) => {
      // Splits the name from the paging values: the name joins the fixed query of the list, the
      // rest says which part to bring.
      const fetchPage = ({ companyName, ...paging }: BrokersRequest) =>
        company.getCompanyUserData({ ...listQueries[filter], companyName }, 'companies', paging);
      /** Asked again when a tag changes meanwhile: the answer may be from before. */
      const fetchFirstPage = (request: BrokersRequest) =>
        action$.pipe(
          ofType(...tagsAnswered),
          startWith(undefined),
          switchMap(() => fetchPage(request)),
          take(1),
        );
      // Only the first page, offset 0, is asked again after a change of tags: startWith sends the
      // first call, switchMap drops it for a new one when a tag is answered, and take ends the
      // wait with the first answer. Later pages are asked for once, as the reducer moves their
      // offset when a company leaves.
      return brokerLists[filter].fetchPages(request =>
        request.offset === 0 ? fetchFirstPage(request) : fetchPage(request),
      )(action$, state$);
    }),
    answer(
      fetchBrokersCount,
      ({ filter }) => company.getCompanyUserData({ ...listQueries[filter], companyName: '' }, 'metadata'),
      (response, asked) =>
        brokersCountFetched(
          response.success
            ? { success: true, payload: response.payload?.metadata?.totalResultCount }
            : response,
          asked,
        ),
    ),

    answer(getCompanyDetails, ({ data }) => company.getCompanyDetails$(data), getCompanyDetails.done),
    answer(getCompanyAuthority, ({ data }) => company.getCompanyAuthority$(data), getCompanyAuthority.done),
    answer(
      getCompanyAuthorityLicensing,
      ({ data }) => company.getCompanyAuthorityLicensing$(data),
      getCompanyAuthorityLicensing.done,
    ),
    answer(getCompanyInsurance, ({ data }) => company.getCompanyInsurance$(data), getCompanyInsurance.done),
    answer(getCreditInfo, ({ data }) => company.getCompanyCredit$(data), getCreditInfo.done),

    answer(favoriteCarriers, ({ updated }) => company.favoriteCarriers$(updated), carriersTagged),
    answer(hideCarriers, ({ updated }) => company.hideCarriers$(updated), carriersTagged),
    answer(onboardCarriers, ({ updated }) => company.onboardCarrier$(updated), carriersTagged),
  ];
};

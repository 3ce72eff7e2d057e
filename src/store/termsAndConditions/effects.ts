import { merge } from 'rxjs';
import { TermsAndConditionsClient } from '@/network/clients/termsAndConditionsClient';
import type { ApiFacade } from '@/network/http/apiFacade';
import { simpleApiEpicToAction } from '@/store/core/effects';
import type { Epic } from '@/store/core/types';
import { privacyPolicyResponse, TermsAndConditionsAction as Action, termsofServiceResponse } from './actions';

export const createTermsAndConditionsEpic = (rawApiService: ApiFacade): Epic => {
  const client = new TermsAndConditionsClient(rawApiService);
  return action$ =>
    merge(
      simpleApiEpicToAction(
        action$,
        Action.FetchTermsOfService,
        () => client.fetchTermsOfService$(),
        termsofServiceResponse,
      ),
      simpleApiEpicToAction(
        action$,
        Action.FetchPrivacyPolicy,
        () => client.fetchPrivacyPolicy$(),
        privacyPolicyResponse,
      ),
    );
};

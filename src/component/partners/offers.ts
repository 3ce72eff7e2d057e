import { useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import {
  fuelAdvanceRequests,
  type FundingRequests,
  getPaidFasterRequests,
} from '@/store/partners/fundingRequests';
import { isClientOrHasQuotes } from '@/store/partners/knownRequests';
import type { FundingSteps } from '@/store/partners/types';
import { navigatePush } from '@/wiring/navigateUtil';
import type { Navigation } from '@/wiring/requests';
import { NavigationRoutes } from '@/wiring/routes';
import type { BuilderParams, OfferCode } from './params';

/** One way to money: its requests, what each needs, and where it is written. */
export type Offer = {
  code: OfferCode;
  requests: FundingRequests;
  /** In the order in which they are filled. */
  steps: readonly (keyof FundingSteps)[];
  builderRoute: NavigationRoutes.FuelAdvanceRequestBuilder | NavigationRoutes.GetPaidFasterRequestBuilder;
  submittedRoute:
    NavigationRoutes.FuelAdvanceRequestSubmitted | NavigationRoutes.GetPaidFasterRequestSubmitted;
};

export const fuelAdvance: Offer = {
  code: 'FA',
  requests: fuelAdvanceRequests,
  steps: ['desiredAmount', 'fundingType', 'folder', 'rateConfirmation', 'deliveryDocument'],
  builderRoute: NavigationRoutes.FuelAdvanceRequestBuilder,
  submittedRoute: NavigationRoutes.FuelAdvanceRequestSubmitted,
};

export const getPaidFaster: Offer = {
  code: 'GPF',
  requests: getPaidFasterRequests,
  steps: ['paymentSchedule', 'folder', 'invoiceType', 'rateConfirmation', 'billOfLading'],
  builderRoute: NavigationRoutes.GetPaidFasterRequestBuilder,
  submittedRoute: NavigationRoutes.GetPaidFasterRequestSubmitted,
};

export const offers: Record<OfferCode, Offer> = { FA: fuelAdvance, GPF: getPaidFaster };

/** The builder of another request may lie open below: each has a key of its own. */
export const openBuilder = (navigation: Navigation, { builderRoute }: Offer, params: BuilderParams = {}) =>
  navigatePush(
    navigation,
    builderRoute,
    params,
    [builderRoute, params.quote?.id, params.folder?.id].filter(Boolean).join('_'),
  );

/** The funding types or payment schedules; asked for while there are none. */
export const useFundingOptions = ({ requests: { slice, fetchOptions } }: Offer) => {
  const { options, isLoadingOptions } = useSelector(state => state[slice]);
  const isMissing = options.length === 0;
  useNeeds(() => [isMissing && fetchOptions()], []);
  return { options, isLoading: isMissing && isLoadingOptions };
};

/** Where "Fuel advance" and "Get paid faster" lead: to the user's requests, or to what is offered to newcomers. */
export const useVavoravfundingNavigation = (fromMore = true) => {
  const hasRequests = useSelector(isClientOrHasQuotes);
  if (hasRequests)
    return fromMore
      ? ({
          getPaidFasterRoute: NavigationRoutes.GetPaidFasterRequestsMore,
          fuelAdvanceRoute: NavigationRoutes.FuelAdvanceRequestsMore,
        } as const)
      : ({
          getPaidFasterRoute: NavigationRoutes.GetPaidFasterRequests,
          fuelAdvanceRoute: NavigationRoutes.FuelAdvanceRequests,
        } as const);
  return fromMore
    ? ({
        getPaidFasterRoute: NavigationRoutes.GetPaidFasterMore,
        fuelAdvanceRoute: NavigationRoutes.FuelAdvanceMore,
      } as const)
    : ({
        getPaidFasterRoute: NavigationRoutes.GetPaidFaster,
        fuelAdvanceRoute: NavigationRoutes.FuelAdvance,
      } as const);
};

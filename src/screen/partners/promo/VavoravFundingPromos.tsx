/*
 * Builds the funding partner's offer screens on one shared component, which reads the registration
 * state and the client flag from the store. It shows a loading page, an error page with a retry,
 * or the offer, whose main button leads to registration at first and to a phone call once the user
 * has asked or is a client. When the user becomes a client while an offer is open, the offer gives
 * way to the requests screen if it was given one. The factories further down bind that route, so
 * that one offer can be mounted in two places.
 */
import type { ReactNode } from 'react';
import { MessageBanner } from '@/component/ui/badge/banners';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { VavoravFundingLogo } from '@/component/ui/icon/illustration/logos';
import { FuelCardPicture } from '@/component/ui/icon/illustration/partners';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t, textsOf } from '@/i18n/t';
import { AnalyticsAction } from '@/reporting/analytics';
import { callNumber } from '@/store/appActions/callNumber';
import { isFundingClient } from '@/store/partners/knownRequests';
import {
  fetchVavoravFundingPreviousRegistration,
  fetchVavoravFundingStatus,
} from '@/store/partners/registration';
import { VavoravFundingRegistrationStatusError } from '@/store/partners/types';
import { isToday } from '@/util/date/fromNow';
import { VAVORAV_FUNDING_CONTACT_PHONE_NUMBER } from '@/util/domain/links';
import { navigatePush, navigateReplace } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { BenefitsList, PromoPage, SubmittedBanner } from './PromoPage';

/**
 * The image, title and subtitle are not read by the shared component; they travel on to the page
 * layout as they are.
 */
type Props = {
  /**
   * Goes into both the analytics event and the test ID, so 'FA' gives promo_FA.
   */
  feature: 'FA' | 'GPF' | 'SaP';
  image: ReactNode;
  title?: string;
  subtitle: string;
  benefits: readonly string[];
  /** For clients of the partner. */
  messageAlreadyRegistered?: string;
  /**
   * Opened by the main button and also by the resubmit button of the banner.
   */
  registrationRoute:
    | NavigationRoutes.FuelAdvanceRegistration
    | NavigationRoutes.GetPaidFasterRegistration
    | NavigationRoutes.SaveAtThePumpRegistration;
  /** Takes the place of the offer as soon as the user is a client. */
  requestsRoute?:
    | NavigationRoutes.FuelAdvanceRequests
    | NavigationRoutes.FuelAdvanceRequestsMore
    | NavigationRoutes.GetPaidFasterRequests
    | NavigationRoutes.GetPaidFasterRequestsMore;
};

/**
 * Created once for the module, since nothing in it depends on a render.
 */
const call = callNumber('QuoteScreen_vavorav_funding', { number: VAVORAV_FUNDING_CONTACT_PHONE_NUMBER });

/** One offer of the partner for money, until the user is its client. */
const VavoravFundingPromo = ({
  feature,
  benefits,
  messageAlreadyRegistered,
  registrationRoute,
  requestsRoute,
  ...offer
}: Props) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isClient = useSelector(isFundingClient);
  const { isLoadingStatus, status, previousRegistrationRequest } = useSelector(
    state => state.vavoravFundingRegistration,
  );
  const { isLoading, previousRequestDate } = previousRegistrationRequest;

  // Only a request made today counts as known. One stored from yesterday is asked for again, as
  // there may be a newer one.
  const isKnown = previousRequestDate && isToday(previousRequestDate);
  // The entry is false for a client or when today's request is already stored, and then nothing is
  // fetched. The empty dependency list means that later changes of these flags are not among the
  // inputs.
  useNeeds(() => [!isClient && !isKnown && fetchVavoravFundingPreviousRegistration()], []);
  // Replaces the offer instead of pushing on top of it, so that going back does not lead to an
  // offer the client no longer needs. Without a requests route the screen stays and shows the
  // client banner, if there is a message for it.
  useDidUpdate(() => {
    if (isClient && requestsRoute) navigateReplace(navigation, requestsRoute);
  }, [isClient]);

  // The early returns start only after the last hook, because React needs the same hooks in the
  // same order on every render. Loading also wins over a stored error.
  if (isLoadingStatus || isLoading) return <LoadingPage />;
  if (status.error) {
    // One error has a text of its own; any other status error gets the general message. Title and
    // retry are the same for both.
    const isPartnerSilent = status.error === VavoravFundingRegistrationStatusError.UNABLE_TO_RETRIEVE_STATUS;
    const { genericErrorTitle, genericErrorMessage } = T.general.apiErrors;
    return (
      <FullScreenMaintenanceMessage
        buttonLabel={t(T.common.tryAgain)}
        onButtonPress={() => dispatch(fetchVavoravFundingStatus())}
        subtitle={t(isPartnerSilent ? T.quotes.errorFetchingVavoravFundingStatus : genericErrorMessage)}
        title={t(genericErrorTitle)}
      />
    );
  }

  // Shared by the main button and the banner, so asking for the first time and asking again lead
  // to the same form.
  const getStarted = () => navigatePush(navigation, registrationRoute);
  const event = { feature, location: 'Home' };
  const callTitle = t(T.quotes.callVavoravFunding);
  // A request from any day switches the button to calling, not just one from today. Someone who
  // asked three days ago gets the call button here and can still ask again through the banner,
  // while someone who asked today can only call.
  const button =
    previousRequestDate || isClient
      ? {
          title: callTitle,
          accessibilityLabel: callTitle,
          onPress: call,
          eventData: { ...event, action: AnalyticsAction.Call },
          testID: 'call_partner',
        }
      : {
          title: t(T.common.getStarted),
          onPress: getStarted,
          eventData: { ...event, action: AnalyticsAction.Submit },
          testID: 'get_started',
        };
  // Without a message this is undefined, and the page then leaves out the banner together with its
  // border.
  const clientBanner = messageAlreadyRegistered && (
    <MessageBanner contentText={messageAlreadyRegistered} isCompact />
  );
  return (
    <ScrollableModalScreenView buttonProps={button} testID={`promo_${feature}`}>
      <PromoPage
        {...offer}
        banner={
          isClient ? (
            clientBanner
          ) : (
            <SubmittedBanner
              onResubmit={getStarted}
              previousSubmissionDate={previousRequestDate}
              resubmitText={t(T.quotes.advisoryMessage.submitted.content)}
            />
          )
        }
      >
        <BenefitsList benefits={benefits} />
      </PromoPage>
    </ScrollableModalScreenView>
  );
};

const LOGO_WIDTH = 250;

/**
 * Returns a component with the requests route fixed. Call it at module level only: a component
 * created during a render would be a new type each time, and React would unmount the old screen
 * and lose its state.
 */
const fuelAdvancePromo = (requestsRoute: Props['requestsRoute']) => {
  // The texts are looked up inside the component, at each render, instead of once when the module
  // loads.
  const FuelAdvancePromo = () => (
    <VavoravFundingPromo
      benefits={textsOf(T.quotes.fuelAdvance.benefits)}
      feature="FA"
      image={<VavoravFundingLogo width={LOGO_WIDTH} />}
      registrationRoute={NavigationRoutes.FuelAdvanceRegistration}
      requestsRoute={requestsRoute}
      subtitle={t(T.quotes.getPaidFaster.subheading)}
      title={t(T.quotes.fuelAdvance.heading)}
    />
  );
  return FuelAdvancePromo;
};

/**
 * Works like the factory above and has to be called at module level for the same reason.
 */
const getPaidFasterPromo = (requestsRoute: Props['requestsRoute']) => {
  const GetPaidFasterPromo = () => (
    <VavoravFundingPromo
      benefits={textsOf(T.quotes.getPaidFaster.benefits)}
      feature="GPF"
      image={<VavoravFundingLogo width={LOGO_WIDTH} />}
      registrationRoute={NavigationRoutes.GetPaidFasterRegistration}
      requestsRoute={requestsRoute}
      subtitle={t(T.quotes.getPaidFaster.subheading)}
      title={t(T.quotes.getPaidFaster.heading)}
    />
  );
  return GetPaidFasterPromo;
};

/**
 * Each offer exists twice, and the two differ only in the requests route that takes over once the
 * user is a client.
 */
export const FuelAdvancePromoScreen = fuelAdvancePromo(NavigationRoutes.FuelAdvanceRequests);
export const FuelAdvancePromoScreenMore = fuelAdvancePromo(NavigationRoutes.FuelAdvanceRequestsMore);
export const GetPaidFasterPromoScreen = getPaidFasterPromo(NavigationRoutes.GetPaidFasterRequests);
export const GetPaidFasterPromoScreenMore = getPaidFasterPromo(NavigationRoutes.GetPaidFasterRequestsMore);

/**
 * Has no requests route, so a client stays on this screen and sees the message about being
 * registered above a button that calls the partner. That is also why it needs no factory.
 */
export const SaveAtThePumpPromoScreen = () => (
  <VavoravFundingPromo
    benefits={textsOf(T.quotes.saveAtThePump.benefits)}
    feature="SaP"
    image={<FuelCardPicture />}
    messageAlreadyRegistered={t(T.quotes.advisoryMessage.registered)}
    registrationRoute={NavigationRoutes.SaveAtThePumpRegistration}
    subtitle={t(T.quotes.saveAtThePump.heading)}
  />
);

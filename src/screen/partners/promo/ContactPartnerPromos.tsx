/*
 * Presents partner offers where the user leaves contact details, and switches to a call button
 * once a request exists. Each exported screen supplies texts, picture, phone call, and the
 * partner's actions and state; the shared component loads earlier requests and the user's profile,
 * builds the request from that profile and posts it. The outcome is matched by this screen's key,
 * and success replaces the page with the partner's confirmation screen.
 */
import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { AuthorityPicture, RoadsidePicture } from '@/component/ui/icon/illustration/partners';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContent, TextTitle } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t, textsOf } from '@/i18n/t';
import {
  FEATURE_LOCATION_HOME,
  FEATURE_ROADSIDE_ASSISTANCE,
  FEATURE_TRUCKING_AUTHORITY,
} from '@/platform/config';
import { AnalyticsAction } from '@/reporting/analytics';
import { callNumber } from '@/store/appActions/callNumber';
import {
  type PartnerQuotes,
  quoteAlreadySubmitted,
  roadsideAssistQuote,
  truckingAuthorityQuote,
} from '@/store/partners/contactRequests';
import type { PartnerQuoteState } from '@/store/partners/types';
import { fetchUser } from '@/store/user/actions';
import { serverGMTRFCToLocalTZAndFormatISO } from '@/util/date/serverDates';
import { RIG_NATION_CONTACT_PHONE_NUMBER, VIZEVIZIV_CONTACT_PHONE_NUMBER } from '@/util/domain/links';
import { navigateReplace } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { BenefitsList, PromoPage, SubmittedBanner } from './PromoPage';

type Props = {
  feature: string;
  /**
   * Must belong to the same partner as state: requests are fetched and posted through these
   * actions, and their results are read from that state.
   */
  quotes: PartnerQuotes;
  state: PartnerQuoteState;
  image: ReactNode;
  title: string;
  subtitle: string;
  children: ReactNode;
  askTitle: string;
  callTitle: string;
  /**
   * Used as the press handler once the user has asked before.
   */
  call: () => Promise<void>;
  resubmitText: string;
  sentRoute:
    | NavigationRoutes.RoadsideAssistanceRegistrationSentScreen
    | NavigationRoutes.TruckingAuthorityRegistrationSentScreen;
};

/** An offer whose partner calls the user back. Who has asked already can call himself. */
const ContactPartnerPromo = ({
  feature,
  quotes,
  state,
  children,
  askTitle,
  callTitle,
  call,
  resubmitText,
  sentRoute,
  ...offer
}: Props) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const key = useRequestKey();
  const profile = useSelector(({ user }) => user.profile?.payload);
  const { isFetchLoading, fetched, posted } = state;
  // The state holds the latest post, so its id is checked: one sent under another key does not
  // count as this screen's.
  const isPosting = posted?.id === key && posted.isRunning;
  const isLoading = isFetchLoading || isPosting;

  // Earlier requests decide which button is shown, and the profile fills the request, so both are
  // asked for on opening.
  useNeeds(() => [quotes.fetchQuotes(), fetchUser(true, true)], [quotes]);
  // Only success leads away; after a failure the page stays and the user can press again.
  useOutcome(posted, key, ({ isSuccess }) => {
    if (isSuccess) navigateReplace(navigation, sentRoute);
  });

  // Serves the main button and the banner's resubmit. The button is disabled without a profile,
  // but the banner is not, so the check has to be here as well.
  const ask = () => {
    if (!profile) return;
    const { firstName, lastName, email, companyName, phone, phoneExt } = profile;
    // The profile keeps number and extension side by side, while the request wants them together
    // under phone.
    const request = {
      firstName,
      lastName,
      email,
      companyName,
      phone: { number: phone, extension: phoneExt },
    };
    // Goes out under the same key that isPosting and useOutcome compare with; another key would
    // leave both without effect.
    dispatch(quotes.postQuote(request, key));
  };

  const hasAsked = quoteAlreadySubmitted(fetched?.payload);
  // Taken from the first response. Each level may be absent, and without a date the banner is left
  // out even if the user has asked before.
  const date = fetched?.payload?.quoteResponses?.[0]?.date;
  const event = { feature, location: FEATURE_LOCATION_HOME };
  // With an earlier request the button calls the partner and needs no profile; without one it
  // posts a request and stays disabled until the profile is there. Both show loading during the
  // first fetch as well as during a post.
  const button = hasAsked
    ? {
        title: callTitle,
        onPress: call,
        isLoading,
        eventData: { ...event, action: AnalyticsAction.Call },
        testID: 'call_partner',
      }
    : {
        title: askTitle,
        onPress: ask,
        isLoading,
        disabled: isPosting || !profile,
        eventData: { ...event, action: AnalyticsAction.Submit },
        testID: 'get_started',
      };
  // The banner is hidden while a post is running, so a resubmit cannot be pressed twice in that
  // time.
  return (
    <ScrollableModalScreenView buttonProps={button} testID={`promo_${feature}`}>
      <PromoPage
        {...offer}
        banner={
          hasAsked && date && !isPosting ? (
            <SubmittedBanner
              onResubmit={ask}
              previousSubmissionDate={serverGMTRFCToLocalTZAndFormatISO(date)}
              resubmitText={resubmitText}
            />
          ) : undefined
        }
      >
        {children}
      </PromoPage>
    </ScrollableModalScreenView>
  );
};

/**
 * Made once at module level: callNumber returns the function that places the call, and nothing is
 * dialled until the button is pressed.
 */
const callRigNation = callNumber('quote_screen_rig_nation', { number: RIG_NATION_CONTACT_PHONE_NUMBER });

/**
 * Reads the partner's state inside a prop. The hook still runs on each render and in the same
 * order, as React requires, because nothing before it returns early.
 */
export const RoadsideAssistanceRegistrationScreen = () => {
  const texts = T.quotes.roadsideAssistance;
  return (
    <ContactPartnerPromo
      askTitle={t(T.common.getStarted)}
      call={callRigNation}
      callTitle={t(texts.callZevAzizez)}
      feature={FEATURE_ROADSIDE_ASSISTANCE}
      image={<RoadsidePicture />}
      quotes={roadsideAssistQuote}
      resubmitText={t(texts.resubmitMessage)}
      sentRoute={NavigationRoutes.RoadsideAssistanceRegistrationSentScreen}
      state={useSelector(state => state.roadsideAssistQuoteState)}
      subtitle={t(texts.subheading)}
      title={t(texts.heading)}
    >
      <BenefitsList benefits={textsOf(texts.benefits)} />
    </ContactPartnerPromo>
  );
};

const callVizeviziv = callNumber('QuoteScreen_vizeviziv', { number: VIZEVIZIV_CONTACT_PHONE_NUMBER });

/**
 * Differs from the roadside screen in its own request title and in a body of running text instead
 * of a list of benefits; asking, calling and resubmitting work the same way.
 */
export const TruckingAuthorityRegistrationScreen = () => {
  const texts = T.quotes.truckingAuthority;
  return (
    <ContactPartnerPromo
      askTitle={t(texts.buttonRequest)}
      call={callVizeviziv}
      callTitle={t(texts.callVizeviziv)}
      feature={FEATURE_TRUCKING_AUTHORITY}
      image={<AuthorityPicture />}
      quotes={truckingAuthorityQuote}
      resubmitText={t(texts.resubmitMessage)}
      sentRoute={NavigationRoutes.TruckingAuthorityRegistrationSentScreen}
      state={useSelector(state => state.truckingAuthorityQuoteState)}
      subtitle={t(texts.subheading)}
      title={t(texts.heading)}
    >
      <View style={styles.body}>
        <TextTitle>{t(texts.reliableDocumentManagement)}</TextTitle>
        <TextContent>{t(texts.messageBodyP1)}</TextContent>
        <TextContent>{t(texts.messageBodyP2)}</TextContent>
      </View>
    </ContactPartnerPromo>
  );
};

const styles = StyleSheet.create({
  body: {
    gap: Spacing.InterElementVertical,
    paddingHorizontal: Spacing.HorizontalBigDistance,
    paddingVertical: Spacing.InterSection,
  },
});

/*
 * Shows the broker behind a user id, and records a call made from there together with the
 * conversation it came from. `ContactInfo` fetches the contact into the store and reads it back by
 * user id, then `rowsOf` turns the broker into table rows. The phone row is a component of its
 * own, since it needs hooks to gather what the call log reports.
 */
import { StyleSheet } from 'react-native';
import { DetailsTable, renderText } from '@/component/companies/DetailsTable';
import { renderMcNumberLink, renderUSDOTNumberLink } from '@/component/companies/links';
import { ContactInfoNavParams } from '@/component/companies/params';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { useRouteParams } from '@/component/ui/navigation/useNavigation';
import { TappableBoldTextContentDetail } from '@/component/ui/text/tappableTexts';
import { TextContentDetail, TextTitle } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { AnalyticsEvent, logEvent } from '@/reporting/analytics';
import { createCallLoadTrackData, track } from '@/reporting/tracking';
import { callNumber } from '@/store/appActions/callNumber';
import { fetchBrokerInfo } from '@/store/contactInfo/actions';
import { getConversationStatusForTracking } from '@/store/messages/selectors';
import { CompanyCategory } from '@/util/domain/business';
import type { BrokerContactInfo } from '@/util/domain/companyFacts';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';
import { formatPhoneNumber } from '@/util/number/phone';
import type { NavigationRoutes } from '@/wiring/routes';

const texts = T.common.conversations.contactInfo;

/** Notes a call that was made from a conversation about a load. */
const useCallLog = () => {
  const params = useRouteParams<NavigationRoutes.ContactInfo>();
  const loadId = params[ContactInfoNavParams.sourceLoadID] ?? '';
  const conversationId = params[ContactInfoNavParams.sourceConversationID];
  const { currentScreen, previousScreen } = useSelector(state => state.navigation);
  // A visit without a conversation is allowed: the selector then gets undefined instead of a
  // lookup with a missing key.
  const status = useSelector(({ communication }) =>
    getConversationStatusForTracking(
      conversationId === undefined ? undefined : communication.conversationMessages[conversationId],
    ),
  );
  // Handed to `callNumber`, which reports through the flag whether the call went ahead. The values
  // are those of the last render, so the screens and the status are the ones from before the call.
  return (didPerfomAction: boolean) => {
    // A call that was not made leaves no trace, neither as an event nor in the tracking.
    if (!didPerfomAction) return;
    logEvent('ContactInfoCall', 'Called', AnalyticsEvent.ButtonClick, { didPerfomAction });
    track(createCallLoadTrackData(loadId, currentScreen, previousScreen, conversationId, status));
  };
};

/**
 * The hook comes before the early return, because React needs the same hooks in the same order
 * whether or not there is a number.
 */
const Phone = ({ phone, phoneExtension }: Pick<BrokerContactInfo, 'phone' | 'phoneExtension'>) => {
  const logCall = useCallLog();
  if (!phone) return renderText('contact_phone', NO_INFORMATION_SYMBOL)();
  // Extension 12 adds a space, the translated word and "12" to the formatted number; without an
  // extension nothing is added, not even a space. The call itself gets number and extension
  // separately.
  const extension = phoneExtension ? ` ${t(T.common.phone_ext)} ${phoneExtension}` : '';
  const text = formatPhoneNumber(phone) + extension;
  return (
    <TappableBoldTextContentDetail
      accessibilityLabel={`${t(texts.phoneNumber)} ${text}`}
      onPress={callNumber('LoadDetails_more_details', { number: phone, extension: phoneExtension }, logCall)}
      testID="contact_phone"
    >
      {text}
    </TappableBoldTextContentDetail>
  );
};

/**
 * A plain function that uses no hooks. The phone cell therefore returns an element, so that the
 * hooks of `Phone` run inside that component and not in the table.
 */
const rowsOf = (broker: BrokerContactInfo) => {
  const { firstName, lastName, brokerAuthority, companyCategory, docketNumber, usdotNumber } = broker;
  // Both names are needed: with a first name alone the row shows the symbol, not half a name.
  const agent = firstName && lastName ? `${firstName} ${lastName}` : NO_INFORMATION_SYMBOL;
  const isShipper = companyCategory === CompanyCategory.ShipperManufacturer;
  return [
    { title: t(texts.agent), render: renderText('agent', agent) },
    { title: t(texts.phoneNumber), render: () => <Phone {...broker} /> },
    {
      title: t(texts.broker.authority),
      render: renderText('authority', brokerAuthority?.status || NO_INFORMATION_SYMBOL),
    },
    { title: t(T.common.mc), render: renderMcNumberLink(isShipper, docketNumber) },
    { title: t(T.common.usDot), render: renderUSDOTNumberLink(usdotNumber) },
  ];
};

const ContactInfo = ({ userId }: { userId: string }) => {
  const dispatch = useDispatch();
  const contact = useSelector(state => state.contactInfo.contacts[userId]);
  // Used by the button after a failure; the first request goes through `useNeeds`.
  const load = () => dispatch(fetchBrokerInfo(userId));
  useNeeds(() => [fetchBrokerInfo(userId)], [userId]);

  const broker = contact?.broker;
  // The broker is tested first, so a contact that is fetched again stays on the screen meanwhile.
  if (!broker) {
    // No entry means that the request has not begun to show in the store, which counts as loading.
    // An entry that is not loading and has no broker counts as failed.
    const didFail = contact && !contact.isLoading;
    return didFail ? <FullScreenMaintenanceMessage onButtonPress={load} /> : <LoadingPage />;
  }
  // The title takes the broker's company name, then the carrier's, then the symbol. `??` passes
  // over null and undefined alone, so an empty name would be shown as it is.
  return (
    <ScrollableScreenView scrollProps={{ contentContainerStyle: styles.content }} testID="contact_info">
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>{t(texts.company)}</TextContentDetail>
      <TextTitle testID="contact_company">
        {broker.companyName ?? contact.carrier?.companyName ?? NO_INFORMATION_SYMBOL}
      </TextTitle>
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={styles.more}>
        {t(texts.moreDetails)}
      </TextContentDetail>
      <DetailsTable rows={rowsOf(broker)} />
    </ScrollableScreenView>
  );
};

/** The other side of a conversation about a load. */
export const ContactInfoScreen = () => {
  // The user id is the one parameter the page cannot do without; load and conversation serve the
  // call log.
  const userId = useRouteParams<NavigationRoutes.ContactInfo>()[ContactInfoNavParams.userGUID];
  return userId ? <ContactInfo key={userId} userId={userId} /> : <FullScreenMaintenanceMessage />;
};

const styles = StyleSheet.create({
  content: { padding: Spacing.ScreenSide },
  more: { marginTop: Spacing.InterSection },
});

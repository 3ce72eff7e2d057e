/*
 * Gathers what can be opened from a load's details, such as notes, messages, an email form, the
 * load status, documents, backhauls and bids. The details screens themselves are registered
 * elsewhere, so a stack needs both its own details route and this table. The dashboard, search,
 * messages and availability tables all spread it, which makes a route added here appear in each of
 * them.
 */
import { T, t } from '@/i18n/t';
import { later } from '@/navigation/later';
import {
  loadNoteScreen,
  loadStatusScreen,
  sendEmailToBrokerScreen,
  standaloneLoadStatusScreen,
} from '@/navigation/loadDetailsScreens';
import type { RouteTable } from '@/navigation/navigators';
import { themedScreen, themedScreenNoTitle } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';
import { BackhaulsNavigation } from './backhauls';
import { BidsNavigation } from './bids';
import { DocumentNavigation } from './documents';
import { VavoravFundingNavigation } from './partners';

const contactInfoScreen = later(() => import('@/screen/companies/ContactInfoScreen'), 'ContactInfoScreen');

const pcMiler = later(() => import('@/screen/route/PCMilerScreen'), 'PCMilerScreen');

const loadConversations = later(
  () => import('@/screen/messages/LoadConversationListScreen'),
  'LoadConversationListScreen',
);
const loadConversation = later(
  () => import('@/screen/messages/LoadDetailsConversationChatScreen'),
  'LoadDetailsConversationChatScreen',
);

/**
 * The two stepper routes share a title but open different screens, one of them for loads shown
 * standalone; company search registers a third under its own key. The document, backhaul and bid
 * tables are spread last, so an entry of theirs would replace one with the same key above.
 */
export const LoadDetailsNavigation = (): RouteTable => ({
  [NavigationRoutes.PCMiler]: themedScreen(pcMiler, t(T.common.pcMiler.title)),
  [NavigationRoutes.LoadNotesPage]: themedScreen(loadNoteScreen, t(T.routing.myNote)),
  [NavigationRoutes.LoadDetailsEmailContactForm]: themedScreen(
    sendEmailToBrokerScreen,
    t(T.loadDetails.emailFormPopup.header),
  ),
  [NavigationRoutes.LoadDetailsConversationList]: themedScreenNoTitle(loadConversations),
  [NavigationRoutes.LoadDetailsConversation]: themedScreenNoTitle(loadConversation),
  [NavigationRoutes.ContactInfo]: themedScreen(
    contactInfoScreen,
    t(T.common.conversations.contactInfo.title),
  ),
  ...VavoravFundingNavigation(),
  [NavigationRoutes.LoadDetailsDocumentStepper]: themedScreen(loadStatusScreen, t(T.routing.loadStatus)),
  [NavigationRoutes.StandaloneLoadDetailsDocumentStepper]: themedScreen(
    standaloneLoadStatusScreen,
    t(T.routing.loadStatus),
  ),
  ...DocumentNavigation(),
  ...BackhaulsNavigation(),
  ...BidsNavigation(),
});

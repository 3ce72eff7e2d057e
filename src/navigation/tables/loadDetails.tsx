import { t, T } from '@/i18n/t';
import { ContactInfoScreen } from '@/screen/companies/ContactInfoScreen';
import { later } from '@/navigation/later';
import type { RouteTable } from '@/navigation/navigators';
import { notThereYet } from '@/navigation/NotThereYet';
import { themedScreen, themedScreenNoTitle } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';
import { BackhaulsNavigation } from './backhauls';
import { BidsNavigation } from './bids';
import { DocumentNavigation } from './documents';
import { VavoravFundingNavigation } from './partnerServices';

const pcMiler = later(() => import('@/screen/route/PCMilerScreen'), 'PCMilerScreen');
export const LoadDetailsNavigation = (): RouteTable => ({
  [NavigationRoutes.PCMiler]: themedScreen(pcMiler, t(T.common.pcMiler.title)),
  [NavigationRoutes.LoadNotesPage]: themedScreen(notThereYet, t(T.routing.myNote)),
  [NavigationRoutes.LoadDetailsEmailContactForm]: themedScreen(
    notThereYet,
    t(T.loadDetails.emailFormPopup.header),
  ),
  [NavigationRoutes.LoadDetailsConversationList]: themedScreenNoTitle(notThereYet),
  [NavigationRoutes.LoadDetailsConversation]: themedScreenNoTitle(notThereYet),
  [NavigationRoutes.ContactInfo]: themedScreen(
    () => ContactInfoScreen,
    t(T.common.conversations.contactInfo.title),
  ),
  ...VavoravFundingNavigation(),
  [NavigationRoutes.LoadDetailsDocumentStepper]: themedScreen(notThereYet, t(T.routing.loadStatus)),
  [NavigationRoutes.StandaloneLoadDetailsDocumentStepper]: themedScreen(notThereYet, t(T.routing.loadStatus)),
  ...DocumentNavigation(),
  ...BackhaulsNavigation(),
  ...BidsNavigation(),
});

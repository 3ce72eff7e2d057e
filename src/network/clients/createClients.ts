/*
 * Builds the whole set of API clients over a single `ApiFacade`. Each constructor receives that
 * same facade, so whatever it holds is common to all of them. `isLiveOrBeta` reaches just two
 * clients, `appReview` and `loads`. Construction is eager, and another call of `createClients`
 * makes new instances, along with anything they derive while being built, such as the facades that
 * `DocumentsClient` and `FtpClient` get from `api.of`. No client is handed another one here, so
 * the order of the entries carries no dependency. A new client needs an import and an entry, and
 * the exported type follows by itself.
 */
import type { ApiFacade } from '@/network/http/apiFacade';
import { AppReviewClient } from './appReviewClient';
import { AuthenticationClient } from './authenticationClient';
import { AvatarClient } from './avatarClient';
import { BidsClient, ParadeBidsClient } from './bidsClient';
import { CommunicationClient } from './communicationClient';
import { CompanyAvatarClient } from './companyAvatarClient';
import { CompanyClient } from './companyClient';
import { ContactClient } from './contactClient';
import { DocumentsClient } from './documentsClient';
import { FeedbackClient } from './feedbackClient';
import { FtpClient } from './ftpClient';
import { GeocodingClient } from './geocodingClient';
import { InboxClient } from './inboxClient';
import { LatestUpdatesClient } from './latestUpdatesClient';
import { LoadFeedbackClient } from './loadFeedbackClient';
import { LoadsClient } from './loadsClient';
import { LocationMatchClient } from './locationMatchClient';
import { LocationsClient } from './locationsClient';
import { MileageCalculatorClient } from './mileageCalculatorClient';
import { MobileStateClient } from './mobileStateClient';
import { MyLoadsClient } from './myLoadsClient';
import { PendingActionApiClient } from './pendingActionApiClient';
import { PostTruckClient } from './postTruckClient';
import { QuoteClient } from './quoteClient';
import { RateCheckClient } from './rateCheckClient';
import { ReeferRatesClient } from './reeferRatesClient';
import { RegistrationClient } from './registrationClient';
import { RouteClient } from './routeClient';
import { SettingsClient } from './settingsClient';
import { SupportClient } from './supportClient';
import { TermsAndConditionsClient } from './termsAndConditionsClient';
import { TmsClient } from './tmsClient';
import { TrackingClient } from './trackingClient';
import { TruckAlertsClient } from './truckAlertsClient';
import { TrucksClient } from './trucksClient';
import { UserClient } from './userClient';
import { VavoravFundingClient } from './vavoravFundingClient';
import { VerifyPhoneClient } from './verifyPhoneClient';

/** Every client, one line each. */
export const createClients = (api: ApiFacade, isLiveOrBeta: boolean) => ({
  appReview: new AppReviewClient(api, isLiveOrBeta),
  authentication: new AuthenticationClient(api),
  avatar: new AvatarClient(api),
  bids: new BidsClient(api),
  communication: new CommunicationClient(api),
  company: new CompanyClient(api),
  companyAvatar: new CompanyAvatarClient(api),
  contact: new ContactClient(api),
  documents: new DocumentsClient(api),
  feedback: new FeedbackClient(api),
  ftp: new FtpClient(api),
  geocoding: new GeocodingClient(api),
  inbox: new InboxClient(api),
  latestUpdates: new LatestUpdatesClient(api),
  loadFeedback: new LoadFeedbackClient(api),
  loads: new LoadsClient(api, isLiveOrBeta),
  locationMatch: new LocationMatchClient(api),
  locations: new LocationsClient(api),
  mileageCalculator: new MileageCalculatorClient(api),
  mobileState: new MobileStateClient(api),
  myLoads: new MyLoadsClient(api),
  paradeBids: new ParadeBidsClient(api),
  pendingActionApi: new PendingActionApiClient(api),
  postTruck: new PostTruckClient(api),
  quote: new QuoteClient(api),
  rateCheck: new RateCheckClient(api),
  reeferRates: new ReeferRatesClient(api),
  registration: new RegistrationClient(api),
  route: new RouteClient(api),
  settings: new SettingsClient(api),
  support: new SupportClient(api),
  termsAndConditions: new TermsAndConditionsClient(api),
  tms: new TmsClient(api),
  tracking: new TrackingClient(api),
  truckAlerts: new TruckAlertsClient(api),
  trucks: new TrucksClient(api),
  user: new UserClient(api),
  vavoravFunding: new VavoravFundingClient(api),
  verifyPhone: new VerifyPhoneClient(api),
});

/**
 * Derived from the factory's return value, so there is no separate interface to keep in step. The
 * object's keys are the names callers use: adding an entry extends this type, and renaming or
 * removing one shows up as a type error wherever it was used. Each property keeps its concrete
 * class, so `Clients['bids']` is `BidsClient`. The flag has no effect on the type, since the same
 * keys exist for either value.
 */
export type Clients = ReturnType<typeof createClients>;

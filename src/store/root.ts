import { applicationSettings } from './applicationSettings';
import { appReview } from './appReview';
import { authentication } from './authentication';
import { avatar } from './avatar';
import { backhauls } from './backhauls';
import { backhaulsFilters } from './backhaulsFilters';
import { bids } from './bids';
import { companies } from './companies';
import { company } from './company';
import { companyAvatar } from './companyAvatar';
import { companySearch } from './companySearch';
import { contactInfo } from './contactInfo';
import type { Feature } from './core/feature';
import { missing } from './core/missing';
import { datePicker } from './datePicker';
import { deleteAccount } from './deleteAccount';
import { dialog } from './dialog';
import { documents } from './documents';
import { feedback } from './feedback';
import { hub } from './hub';
import { imageCache } from './imageCache';
import { inbox } from './inbox';
import { latestUpdates } from './latestUpdates';
import { loadAvailability } from './loadAvailability';
import { loadDetails } from './loadDetails';
import { loadSearch } from './loadSearch';
import { loadSearchSettings } from './loadSearchSettings';
import { location } from './location';
import { locations } from './locations';
import { mapSearch } from './mapSearch';
import { messages } from './messages';
import { myLoads } from './myLoads';
import { navigation } from './navigation';
import { partners } from './partners';
import { pendingAction } from './pendingAction';
import { profit } from './profit';
import { rateCheck } from './rateCheck';
import { registration } from './registration';
import { route } from './route';
import { screenSharing } from './screenSharing';
import { searchForm } from './searchForm';
import { serviceCode } from './serviceCode';
import { settings } from './settings';
import { statePicker } from './statePicker';
import { status } from './status';
import { sync } from './sync';
import { termsAndConditions } from './termsAndConditions';
import { toast } from './toast';
import { truckAlerts } from './truckAlerts';
import { truckPosts } from './truckPosts';
import { userTrucks } from './trucks';
import { underDevelopment } from './underDevelopment';
import { updatedFeatures } from './updatedFeatures';
import { user } from './user';
import { verificationPoints } from './verificationPoints';
import { verifyPhone } from './verifyPhone';

/** Every feature of the store, one line each. For one action, the effects of an earlier feature speak first. */
export const features: readonly Feature[] = [
  backhauls,
  loadSearch,
  appReview,
  applicationSettings,
  authentication,
  avatar,
  backhaulsFilters,
  bids,
  companies,
  company,
  companyAvatar,
  contactInfo,
  datePicker,
  dialog,
  documents,
  feedback,
  hub,
  imageCache,
  searchForm,
  inbox,
  latestUpdates,
  loadDetails,
  loadAvailability,
  loadSearchSettings,
  location,
  locations,
  mapSearch,
  messages,
  missing,
  myLoads,
  navigation,
  partners,
  pendingAction,
  profit,
  rateCheck,
  route,
  registration,
  screenSharing,
  serviceCode,
  settings,
  statePicker,
  status,
  termsAndConditions,
  toast,
  truckPosts,
  truckAlerts,
  underDevelopment,
  updatedFeatures,
  user,
  userTrucks,
  verificationPoints,
  verifyPhone,
  companySearch,
  deleteAccount,
  sync,
];

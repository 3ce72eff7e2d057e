import { later } from './later';

const screens = () => import('@/screen/loadDetails/LoadDetailsScreens');

// Many stacks can show a load.
export const loadDetailsScreen = later(screens, 'LoadDetailsScreen');
export const mapSearchLoadDetailsScreen = later(screens, 'MapSearchLoadDetailsScreen');
export const companySearchDetailsScreen = later(screens, 'CompanySearchDetailsScreen');
export const companyMapSearchDetailsScreen = later(screens, 'CompanyMapSearchDetailsScreen');
export const backhaulsLoadDetailsScreen = later(screens, 'BackhaulsLoadDetailsScreen');
export const standaloneLoadDetailsScreen = later(screens, 'StandaloneLoadDetailsScreen');
export const myLoadsLoadDetailScreen = later(screens, 'MyLoadsLoadDetailScreen');

export const loadNoteScreen = later(() => import('@/screen/loadDetails/LoadNoteScreen'), 'LoadNoteScreen');
export const sendEmailToBrokerScreen = later(
  () => import('@/screen/loadDetails/SendEmailToBrokerScreen'),
  'SendEmailToBrokerScreen',
);

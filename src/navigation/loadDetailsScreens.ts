/*
 * Names the screens around a load so that their code is fetched when first needed. Each constant
 * is a function from `later` that returns a component, which shows a loading page until its module
 * has arrived.
 */
import { later } from './later';

/**
 * Shared by several screens: once the module is loaded, further imports of it give the same module
 * without another fetch.
 */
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

/**
 * The strings below must be the module's export names, which differ from the constants. They also
 * key the loaders for `fetchLaterScreens`, so a repeated string would replace the earlier loader.
 */
const statusScreens = () => import('@/screen/loadDetails/LoadStatusScreens');

export const loadStatusScreen = later(statusScreens, 'LoadDetailsDocumentStepperScreen');
export const standaloneLoadStatusScreen = later(statusScreens, 'StandaloneLoadDetailsDocumentStepperScreen');
export const backhaulLoadStatusScreen = later(statusScreens, 'LoadDetailsBackhaulDocumentStepperScreen');
export const companyLoadStatusScreen = later(statusScreens, 'LoadDetailsCompanySearchDocumentStepperScreen');

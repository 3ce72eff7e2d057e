import type { Load } from '@/util/domain/load';
import type { NavigationRoutes } from '@/wiring/routes';

// Every key that a screen about one load is opened with. Imports no screen and no card, so that all may read it.

export const LOAD_ID_PARAM = 'loadID';
export const ON_DETAILS_LOAD_CALLBACK = 'ON_DETAILS_LOAD_CALLBACK';
export const LOAD_DETAILS_ORIGIN_UI_PARAM = 'LOAD_DETAILS_ORIGIN_UI_PARAM';
export const HIDE_MESSAGE_BUTTON_PARAM = 'HIDE_MESSAGE_BUTTON_PARAM';
export const HIDE_BID_BUTTON_PARAM = 'HIDE_BID_BUTTON_PARAM';
export const SHOULD_NOT_SHOW_HIDE_BUTTON_PARAM = 'SHOULD_NOT_SHOW_HIDE_BUTTON_PARAM';
/** Whose loads the company search is for. */
export const COMPANY_NAME = 'COMPANY_NAME';
export const LOAD_NOTE = 'LOAD_NOTE';
export const NOTE_CONTENT = 'NOTE_CONTENT';
export const PCMILER_LOAD = 'PCMILER_LOAD';
export const IS_BACKHAUL_DISPLAY = 'IS_BACKHAUL_DISPLAY';
export const LOAD_ID = 'LOAD_ID';
export const BROKER_NAME = 'BROKER_NAME';
export const SHOULD_SHOW_OPTIONS_AND_BID_SECTION = 'SHOULD_SHOW_OPTIONS_AND_BID_SECTION';

export const ORIGIN_MY_LOADS_DETAILS = 'MyLoadsDetails';

type LoadDetailsParams = {
  [LOAD_ID_PARAM]: string;
  /** Called once, when the screen first shows: until then a list opens no other load. */
  [ON_DETAILS_LOAD_CALLBACK]?: () => void;
};

type StandaloneLoadDetailsParams = LoadDetailsParams & {
  /** From where the user came, for tracking and the messages. */
  [LOAD_DETAILS_ORIGIN_UI_PARAM]?: string;
  [HIDE_MESSAGE_BUTTON_PARAM]?: boolean;
  [HIDE_BID_BUTTON_PARAM]?: boolean;
  [SHOULD_NOT_SHOW_HIDE_BUTTON_PARAM]?: boolean;
};

/** For `StandaloneLoadDetails`: a load that is known by its id. */
export const createStandaloneDetailsParams = (
  loadId: string,
  originUI?: string,
  hideMessageButton = false,
  shouldNotShowHideButton = false,
  hideBidButton = false,
  onDetailsLoadCallback?: () => void,
): StandaloneLoadDetailsParams => ({
  [LOAD_ID_PARAM]: loadId,
  [LOAD_DETAILS_ORIGIN_UI_PARAM]: originUI,
  [HIDE_MESSAGE_BUTTON_PARAM]: hideMessageButton,
  [HIDE_BID_BUTTON_PARAM]: hideBidButton,
  [ON_DETAILS_LOAD_CALLBACK]: onDetailsLoadCallback,
  [SHOULD_NOT_SHOW_HIDE_BUTTON_PARAM]: shouldNotShowHideButton,
});

declare module '@/wiring/params' {
  interface RouteParams {
    [NavigationRoutes.LoadSearchDetails]: LoadDetailsParams;
    [NavigationRoutes.BackhaulsLoadSearchDetails]: LoadDetailsParams;
    [NavigationRoutes.MapSearchDetails]: LoadDetailsParams;
    [NavigationRoutes.CompanySearchLoadDetails]: LoadDetailsParams;
    [NavigationRoutes.CompanyMapSearchDetails]: LoadDetailsParams;
    [NavigationRoutes.StandaloneLoadDetails]: StandaloneLoadDetailsParams;
    [NavigationRoutes.AvailabilityLoadDetails]: StandaloneLoadDetailsParams;
    [NavigationRoutes.MyLoadsLoadDetails]: LoadDetailsParams;
    [NavigationRoutes.CompanyLoadSearch]: { [COMPANY_NAME]?: string };
    [NavigationRoutes.LoadNotesPage]: { [LOAD_NOTE]: Load; [NOTE_CONTENT]: string };
    [NavigationRoutes.PCMiler]: { [PCMILER_LOAD]: Load; [IS_BACKHAUL_DISPLAY]: boolean };
    [NavigationRoutes.LoadDetailsEmailContactForm]: {
      [LOAD_ID]: string;
      [BROKER_NAME]: string;
      [SHOULD_SHOW_OPTIONS_AND_BID_SECTION]: boolean;
    };
  }
}

import type { NavigationRoutes } from '@/wiring/routes';

export const LOAD_ID_PARAM = 'loadID';
/** Whose loads the company search is for. */
export const COMPANY_NAME = 'COMPANY_NAME';
export const ON_DETAILS_LOAD_CALLBACK = 'ON_DETAILS_LOAD_CALLBACK';

export type LoadDetailsParams = {
  [LOAD_ID_PARAM]: string;
  /** Called once, when the screen first shows: until then a list opens no other load. */
  [ON_DETAILS_LOAD_CALLBACK]?: () => void;
};

declare module '@/wiring/params' {
  interface RouteParams {
    [NavigationRoutes.LoadSearchDetails]: LoadDetailsParams;
    [NavigationRoutes.BackhaulsLoadSearchDetails]: LoadDetailsParams;
    [NavigationRoutes.MapSearchDetails]: LoadDetailsParams;
    [NavigationRoutes.CompanySearchLoadDetails]: LoadDetailsParams;
    [NavigationRoutes.CompanyMapSearchDetails]: LoadDetailsParams;
    [NavigationRoutes.CompanyLoadSearch]: { [COMPANY_NAME]?: string };
  }
}

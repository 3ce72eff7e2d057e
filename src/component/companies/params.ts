/*
 * Names the parameters of the company and contact screens, gives each route its shape and builds
 * the objects to open them with. Keys, types and builders share the same constants, and the shapes
 * are merged into `RouteParams`.
 */
import type { CompaniesFilter } from '@/store/companies/types';
import type { NavigationRoutes } from '@/wiring/routes';

export const COMPANY_FILTER_PARAM = 'COMPANY_FILTER_PARAM';
export const COMPANY_ID_PARAM = 'COMPANY_ID_PARAM';

/**
 * `as const` keeps each value as its literal type. Without it they would widen to `string` and
 * could not be computed keys in the type below.
 */
export const ContactInfoNavParams = {
  userGUID: 'USER_GUID_PARAM',
  companyGUID: 'COMPANY_GUID_PARAM',
  sourceLoadID: 'SOURCE_LOAD_ID',
  sourceConversationID: 'SOURCE_CONVERSATION_ID',
} as const;

/**
 * The user's id alone is required; the other three may be missing.
 */
type ContactInfoParams = {
  [ContactInfoNavParams.userGUID]: string;
  [ContactInfoNavParams.companyGUID]?: string;
  [ContactInfoNavParams.sourceLoadID]?: string;
  [ContactInfoNavParams.sourceConversationID]?: string;
};

type CompanyInfoParams = {
  [COMPANY_ID_PARAM]: string;
  /** The list that the screen was opened from. */
  [COMPANY_FILTER_PARAM]?: CompaniesFilter;
};

declare module '@/wiring/params' {
  interface RouteParams {
    [NavigationRoutes.CompaniesList]: { [COMPANY_FILTER_PARAM]: CompaniesFilter };
    [NavigationRoutes.CompanyInfo]: CompanyInfoParams;
    [NavigationRoutes.ContactInfo]: ContactInfoParams;
  }
}

export const createCompaniesListNavigationParams = (filter: CompaniesFilter) => ({
  [COMPANY_FILTER_PARAM]: filter,
});

/**
 * Without a filter the key is still written, with `undefined` as its value, so a reader must test
 * the value and not whether the key exists.
 */
export const createCompanyInfoNavigationParams = (
  companyId: string,
  filter?: CompaniesFilter,
): CompanyInfoParams => ({ [COMPANY_ID_PARAM]: companyId, [COMPANY_FILTER_PARAM]: filter });

/** The person on the other side of a conversation about a load. */
export const createContactInfoNavigationParams = (
  userGUID: string,
  companyGUID?: string,
  sourceLoadID?: string,
  sourceConversationID?: string,
): ContactInfoParams => ({
  [ContactInfoNavParams.userGUID]: userGUID,
  [ContactInfoNavParams.companyGUID]: companyGUID,
  [ContactInfoNavParams.sourceLoadID]: sourceLoadID,
  [ContactInfoNavParams.sourceConversationID]: sourceConversationID,
});

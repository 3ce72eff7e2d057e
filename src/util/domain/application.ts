/** What the service allows a user; a profile may also hold roles that the app does not know. */
export enum Roles {
  Loadposter = 'loadposter',
  Truckposter = 'truckposter',
  Website = 'website',
  Controlcenter = 'controlcenter',
  Admin = 'admin',
  Quickvine = 'quickvine',
  Brambleowl = 'brambleowl',
  View_profiles = 'view_profiles',
  Internal = 'internal',
  Sysadmin = 'sysadmin',
  Apibrowser = 'apibrowser',
  Developer = 'developer',
  Signup = 'signup',
  Cms_public = 'cms_public',
  Cms = 'cms',
  Company_admin = 'company_admin',
  Sendloadalerts = 'sendloadalerts',
  Impersonator = 'impersonator',
  Tallyfern = 'tallyfern',
  Tester = 'tester',
  Messaging = 'messaging',
}

export enum PhoneTypes {
  None = 'None',
  Mobile = 'Mobile',
  Landline = 'Landline',
  Voip = 'Voip',
}

export type UserProfile = {
  id: string;
  roles?: string[];
  primaryPhone?: { id: string; lineType?: PhoneTypes };
  firstName?: string;
  lastName?: string;
  email?: string;
  phone?: string;
  phoneExt?: string;
  mobile?: string;
  companyId?: string;
  companyName?: string;
  companyCity?: string;
  companyState?: string;
  companyCountry?: string;
  appReviewPromptRequired?: boolean;
};

const userProfileFields: readonly (keyof UserProfile)[] = [
  'id',
  'roles',
  'primaryPhone',
  'firstName',
  'lastName',
  'email',
  'phone',
  'phoneExt',
  'mobile',
  'companyId',
  'companyName',
  'companyCity',
  'companyState',
  'companyCountry',
  'appReviewPromptRequired',
];

export const USERPROFILE_FIELDS = userProfileFields.join(',');

export enum ExternalGrantProvider {
  FACEBOOK = 'FACEBOOK',
  GOOGLE = 'GOOGLE',
  APPLE = 'APPLE',
}

/** What the token request sends as `external_provider`. */
export const externalGrantProviderNumber: Record<ExternalGrantProvider, number> = {
  FACEBOOK: 1,
  GOOGLE: 2,
  APPLE: 3,
};

/** A failure of the app itself, not an answer of the service. */
export class ApplicationError extends Error {
  override readonly name = 'ApplicationError';

  constructor(
    message: string,
    readonly code: number,
    readonly shouldReport = true,
  ) {
    super(`${message} [${code}]`);
  }

  override toString(): string {
    return `${this.code} - ${this.message}`;
  }
}

export enum AppTheme {
  Light = 'light',
  Dark = 'dark',
}

export enum AppThemeMethod {
  USER_LIGHT = 'light',
  USER_DARK = 'dark',
  /** Only a choice on screen: stored as one of the two below. */
  OS = 'OS',
  OS_LIGHT = 'OS_LIGHT',
  OS_DARK = 'OS_DARK',
}

export enum UIVersion {
  old = 1,
  new = 2,
  newNoSwitch = 3,
}

/** Systems that the service can switch off, by the name of the setting that does it. */
export enum ToggleableSystem {
  BiddingDisabled = 'client.biddingdisabled',
  ParadeBiddingDisabled = 'client.paradebiddingdisabled',
}

export enum StorageKey {
  /** A credential: kept in the secure store. */
  RefreshToken = 'RefreshToken',
  LoadAlertAction = 'LoadAlertAction',
  MembersReloadingFlag = 'MEMBERS_RELOADING_FLAG',
  ProfitCalculator = 'ProfitCalculator',
}

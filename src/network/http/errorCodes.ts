/** What the service calls a failure: HTTP status times 10,000 plus a number. */
export enum ApiErrorCode {
  PERMISSION_DENIED = 4030003,
  EMAIL_NOT_VERIFIED = 4030004,
  EMAIL_ALREADY_EXISTS = 4000007,
  LOAD_NOT_FOUND = 4040009,
  ACTION_PERMISSION_DENIED = 4030011,
  EMAIL_NOT_FOUND_NO_EMAIL = 4000047,
  EMAIL_NOT_FOUND_NO_USERNAME = 4000360,
  FOLDER_ALREADY_EXISTS = 4001508,
  PUSH_NOTIFICATION_TOKEN_NOT_FOUND = 4040022,
  INVALID_UPLOAD_FILE_TYPE = 4001513,
  INVALID_CHARACTERS_FILENAME_TYPE = 4001506,
  UNABLE_TO_RETRIEVE_TF_INTEGRATION_STATUS = 5000936,
  LOAD_SEARCH_SETTINGS_ALREADY_EXIST = 4090012,
  INVALID_VALIDATION_CODE = 4001294,
  EXPIRED_VALIDATION_CODE = 4000341,
  PHONE_IS_LANDLINE = 4006030,
  USER_DOES_NOT_HAVE_COMPANY = 4040110,
  PHONEVERIFICATION_TOO_MANY_ATTEMPTS = 4290001,
  PHONENUMBER_INVALID = 4040127,
  PHONENUMBER_BLACKLISTED = 4030041,
  RATE_CHECK_FAILED_TO_COMPUTE_MILEAGE = 4040111,
  RATE_CHECK_RATE_NOT_FOUND = 4040020,
  GEOLOCATION_DOES_NOT_CORRESPOND = 4040112,
  ZIP_CODE_DOES_NOT_CORRESPOND = 4040113,
  VERIFY_EMAIL_CODE_EXPIRED = 4000076,
  VERIFY_EMAIL_CODE_ALREADY_USED = 4040002,
}

/** Failures of the app's own side. Below -1000, so that none meets a code of the service. */
export enum AppErrorCode {
  FATAL_ERROR = -1001,
  TIMEOUT_ERROR = -1002,
  CONNECTION_ERROR = -1003,
  NETWORK_ERROR = -1004,
  UNKNOWN_ERROR = -1005,
  CANCEL_ERROR = -1006,
  CLIENT_ERROR = -1007,
  SERVER_ERROR = -1008,
  EMPTY_ANSWER = -1009,
}

/** Why the token endpoint refused a sign-in. */
export enum ErrorUri {
  InvalidUserNameOrPassword = '0',
  AccessForbidden = '1',
  EmailNotConfirmed = '3',
  UserDoesNotExist = '4',
  EmailDoesNotExist = '5',
  EmailNotValid = '6',
  InternalError = '7',
  EmailBounced = '8',
  EmailSoftBounced = '9',
  InvalidVersionHeader = '10',
  VersionNotSupported = '11',
  InvalidVersionFormat = '12',
  OtherQuorvaneException = '13',
  MissingUserNameOrPassword = '14',
  MissingGrantType = '15',
  OAuthClientNotFound = '16',
  InvalidClientSecret = '17',
  MissingClientIdOrSecret = '18',
  InactiveApi = '19',
  ExternalEmailMissing = '20',
  ExternalEmailNotConfirmed = '21',
  ExternalLoginNotFound = '22',
  ExternalEmailTooLong = '23',
  EmailDomainNotSupported = '24',
}

export enum PendingActionType {
  display = 'Display',
  logout = 'Logout',
  refreshToken = 'RefreshToken',
  linkAccount = 'LinkAccount',
}

export enum LinkType {
  None = 'None',
  Web = 'Web',
  API = 'API',
  OS = 'OS',
  App = 'App',
}

export type PendingActionLink = {
  title: string;
  type: LinkType;
  url?: string;
  displayAsDismiss?: boolean;
};

/** Something the service wants the app to do before the request can succeed. */
export type PendingAction = {
  name: PendingActionType;
  title: string;
  message: string;
  links: PendingActionLink[];
  /** Copied from the error that brought the action. */
  code?: number;
};

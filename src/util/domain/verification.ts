/** The tasks that complete a profile, by their key in the service's answer. */
export enum VerificationPointsTask {
  PRIMARY_PHONE = 'primaryPhone',
  PROFILE = 'profile',
  PROFILE_AVATAR = 'avatar',
  LOCATION = 'location',
  TRUCK = 'truck',
  COMPANY_TYPE = 'companyType',
  DOCUMENT_TOOL_REVIEW = 'documentToolReviewed',
  MPG = 'mpg',
}

export enum VerificationPointsTaskStatus {
  NONE = 'None',
  NOT_STARTED = 'NotStarted',
  NOT_COMPLETED = 'NotCompleted',
  COMPLETED = 'Completed',
}

export const VERIFICATION_POINTS_TOTAL_TASKS_NUMBER = Object.keys(VerificationPointsTask).length;

export const DEFAULT_VERIFICATION_TASKS_REQUEST = {
  fields: [VerificationPointsTask.PRIMARY_PHONE, VerificationPointsTask.PROFILE].join(','),
};

/** How a code reaches the phone. */
export enum PhoneVerificationMethod {
  TextMessage = 'Sms',
  VoiceMessage = 'Call',
}

export enum NumberCategory {
  Primary = 'Primary',
  Mobile = 'Mobile',
}

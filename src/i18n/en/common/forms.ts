/**
 * Holds validation messages together with the text for password reset, avatar removal and phone
 * verification, each export becoming its own group under common. Limits reach the user in two
 * ways: minLength, max, lessThanValue and similar take the number through a slot, so length 8
 * gives "at least 8 characters", while the weight, length and height messages have it written in.
 * Those fixed figures must be edited by hand whenever the matching check changes. The unit pairs
 * describe the same bounds after rounding: 132000 pounds is about 59874 kilos, and 8 feet is about
 * 2.44 m.
 */
export const errors = {
  required: 'This field is required',
  noSpaces: 'This field cannot contain any spaces',
  minLength: 'This field must be at least {{length}} characters',
  email: 'Please enter a valid email.',
  phone: 'Please enter a valid 10-digit phone number',
  state: 'Enter a valid value',
  requiredAsciiOnly: 'This field is required (Characters accepted: A-Z, 0-9)',
  requiredNumbersOnly: 'This field is required (Characters accepted: 0-9)',
  requiredPrice: 'Please enter a valid per mile rate',
  lessThanValue: 'Please enter a value under {{value}}',
  greaterThanValue: 'Please enter a value greater than {{value}}',
  unableToOpen: 'Unable to open {{appName}} app',
  notSupported: '{{appName}} app not supported',
  empty: 'This field cannot be empty. ',
  tooLow: 'Please enter a value greater than {{value}}',
  max: 'This field cannot be over {{max}} characters',
  mustBeNumber: 'Please enter a valid number',
  validDOT: 'Enter a valid DOT #',
  mapDataFailed: 'Map data failed to load',
  weightErrorLbs: 'Weight must be 132000 pounds or less',
  weightErrorKgs: 'Weight must be 59874 kilos or less',
  lengthErrorMetric: 'Length must be bigger than 2.44m and less than 21m',
  heightErrorMetric: 'Height must be bigger than 1.53m and less than 4.2m',
  lengthErrorFeet: 'Length must be between 8-69f',
  heightErrorFeet: 'Height must be between 5-14f',
  validMC: 'Enter a valid MC #',
  invalidPhoneShortError: 'Invalid phone number',
  streetNumberError: 'Invalid number',
  invalidCardError: 'Invalid card',
};

/**
 * Both content and toast.success expect a slot called email, so the same address has to be passed
 * before the request, for the prompt, and again after it, for the confirmation. Without the value
 * the user can't see which mailbox to look in.
 */
export const resetPassword = {
  title: 'Reset password',
  content: 'Instructions will be emailed to "{{email}}"',
  button_cancel: 'Cancel',
  button_reset: 'Reset',
  toast: {
    error: 'There was an error in resetting your password.',
    success: 'Instructions for resetting your password have been sent to {{email}}.',
  },
};

/**
 * The placeholder is stored in capitals, so it shows that way without any styling; the other two
 * strings form the title and question of the removal prompt.
 */
export const avatar = {
  avatarPopupTitle: 'Remove avatar',
  avatarPopupContent: 'Are you sure you want to remove your avatar?',
  companyAvatarPlaceholderText: 'COMPANY LOGO',
};

/**
 * Follows the flow in order: creation picks a delivery method, codeInput takes the code, success
 * confirms. The sendMessage slot type is worded to take one of the messageTypes values, which are
 * lower case because they land mid-sentence: voice gives "Send voice message". The landline error
 * is phrased as a question, so it needs a way to answer and switch to voice, unlike the other
 * errors, which only inform. The code length of 6 is fixed text, whereas countdown is supplied by
 * the caller and is followed by "min", so it should not carry its own unit.
 */
export const phoneVerification = {
  title: 'Phone verification',
  creation: {
    title: 'Verify your primary phone',
    content: 'The verification code will be sent to {{phone}}.',
    selectVerificationMethod: 'Select verification method',
    textMessage: 'Text message (SMS)',
    voiceMessage: 'Voice message',
    sendMessage: 'Send {{type}} message',
    success:
      'Your phone number has been verified. This will make your truck stand out when Brokers are looking for Carriers.',
    messageTypes: {
      voice: 'voice',
      text: 'text',
    },
    error: {
      landline: {
        title: 'Cannot verify landline phone by text',
        content:
          'This phone number is a landline and cannot be verified by text, would you like to send the verification by voice message?',
      },
      other: 'Something went wrong',
      wrongNumber: 'Cannot send verification message to invalid number.',
      tooManyAttempts: 'Too many attempts in a short period of time. Try again in a few minutes.',
    },
  },
  codeInput: {
    title: 'Verify your primary phone',
    content: 'Enter the 6-digit code sent to you at {{phone}}',
    expiresIn: 'Expires in {{countdown}} min',
    expired: 'Expired',
    resendCode: 'Resend code',
    verificationCode: 'Verification code',
    verify: 'Verify',
    invalidCode: {
      title: 'Verification failed',
      content: 'The code submitted was incorrect, please try again.',
    },
    toast: {
      expiredCode: 'Code you entered has expired. Press back and try again.',
    },
  },
  success: {
    header: 'Phone verification',
    title: 'Phone verified',
    subtitle: 'Your phone number has been verified.',
  },
};

/**
 * Supplies the English texts for getting into the app and out of it again: welcome, log in, sign
 * up, password reset, email check, first set-up, account deletion and legal pages. Several
 * sentences are cut into pieces so that a link, an address or a styled word can stand between
 * them. The blanks and punctuation at the edges of those pieces belong to the sentence and must
 * survive editing. Placeholders occur only in login.switchAccount.message and wizard.step; the
 * other texts are fixed.
 */
export const welcome = {
  getStarted: 'Get started',
  disclaimer: {
    title: 'Disclaimer',
    content:
      'Using this Application (App) while driving a truck or motor vehicle can cause serious injury, death, or property damage to you or others.\n\nDO NOT use this App unless your vehicle is stationary and parked. You assume all risks and responsibilities.',
    subtitle: 'Welcome to Trelvix',
    agree: 'I AGREE',
  },
  carousel: {
    one: {
      title: 'Find better loads with ease',
      description: 'Search truck loads anytime, anywhere updated in real-time.',
    },
    two: {
      title: 'Earn more money per mile',
      description: 'Haul better loads by comparing freight rates before you book.',
    },
    three: {
      title: 'Get paid faster than ever',
      description: 'Haul with confidence and receive same day funding on most loads.',
    },
  },
};

/**
 * The parts of applePreSignInMessage form one sentence in order: part1 ends with the opening
 * quotation mark and part3 starts with the closing one, so part2 stays bare and can be styled
 * alone. Joined without blanks they read: please select "Share My Email" on the upcoming prompt.
 * The agreement text breaks off after "our" and needs the names of the documents behind it. In
 * switchAccount, {{email}} is the account the link belongs to, not the one to be signed out.
 */
export const login = {
  logInWith: 'Log in with:',
  orEmail: 'or by email:',
  email: 'Email address',
  enterEmail: 'Enter your email address',
  password: 'Password',
  enterPassword: 'Enter your password',
  signIn: 'Log in',
  forgotPassword: 'Forgot password?',
  register: 'Create account',
  newToTvx: 'New to Trelvix?',
  loginFailedTitle: 'Sign in failed',
  loginFailed:
    'The email or password you entered is incorrect. Please verify your login details and try again.',
  loginUnexpectedError: 'An unexpected error has occurred, please try again later.',
  loginFacebookEmailError:
    'We could not retrieve your email address through Facebook. Please make sure to share your email address. You can also sign up using the standard form instead.',
  externalLoginFailed: 'Something went wrong, please re-enter your login details or try another account.',
  emailNotInDatabase: "Looks like we don't have a record of your email. Please register or try again.",
  emailNotFound: 'Email not found!',
  tryAgain: 'Try again',
  facebook: 'Sign in with Facebook',
  google: 'Sign in with Google',
  googleLoginInProcess: 'Your google login is processing, please wait.',
  googlePlayServicesOutOfDate: 'Google Play services not available or outdated',
  googleError: 'There was a problem signing in with Google. Please try again.',
  apple: 'Sign in with Apple',
  appleSignInFailedTryAgain: 'Sign in with Apple failed. Please try again.',
  applePreSignInTitle: 'Sign in with Apple ID',
  agreement: 'By logging in to the app, you agree to our',
  applePreSignInMessage: {
    part1: 'In order to sign in with your AppleID, please select "',
    part2: 'Share My Email',
    part3:
      '" on the upcoming prompt.\n\nWe use your email address as your username so we can link your AppleID with your Trelvix account.',
  },
  switchAccount: {
    title: 'Switch account?',
    message: 'This link is for {{email}}. To go on with it, you will be signed out first.',
    confirm: 'Sign out',
  },
  accessibility: {
    forgotPassword: 'Forgot password. Link',
    register: 'Create account. Link',
  },
};

/**
 * This is a group, whereas login.forgotPassword is a single string. TextKey admits only the keys
 * of leaves, so t takes the title or the button from here but not the group itself.
 */
export const forgotPassword = {
  title: 'Forgot your password?',
  subtitle: "Enter your email address and we'll send the password reset instructions.",
  inputLabel: 'Email address',
  button: 'Reset password',
};

/**
 * The address follows subtitle1, which already ends in a blank. A phone number fits between
 * subtitle2 and timePeriod: "call" has no blank after it, so one must be added before the number,
 * while timePeriod brings its own leading blank and the closing full stop.
 */
export const resetPasswordEmailInfo = {
  title: 'Check your email',
  subtitle1: 'Instructions for resetting your password have been sent to ',
  subtitle2:
    'If you do not receive an email within the next few minutes, be sure to check your spam folder or call',
  timePeriod: ' (9am-5pm M-F).',
  button: 'GO TO EMAIL',
  accessibility: {
    button: 'Go to email. Button',
  },
};

/**
 * The limits of 6 and 30 characters appear in both passwordPlaceholder and error.password, and the
 * 10 digits in error.phone. These are only words, so a change to the actual check has to be
 * repeated here. Under error, emailAlreadyUsed is a group with its own title and buttons while its
 * neighbours are strings, so code that picks an error by name must treat it apart.
 */
export const signUp = {
  facebook: 'Sign up with Facebook',
  google: 'Sign up with Google',
  apple: 'Sign up with Apple',
  createAccountWith: 'Create account with:',
  alreadyHaveAccount: 'Already have an account?',
  agreement: 'By signing up, you agree to our',
  registerButton: 'Create account',
  form: {
    firstName: 'First name',
    lastName: 'Last name',
    email: 'Email address',
    password: 'Password',
    passwordPlaceholder: 'Password (between 6-30 characters)',
    phone: 'Phone',
  },
  error: {
    firstName: 'Please enter your first name',
    lastName: 'Please enter your last name',
    email: 'Please enter a valid email.',
    password: 'Please enter a password between 6 and 30 characters',
    phone: 'Please enter a valid 10-digit phone number',
    generic: 'There was a problem with your registration',
    timeout: 'Your request timed out, please check your email then try again',
    emailAlreadyUsed: {
      title: 'Welcome Back!',
      text: "The email address you entered matches an account on file. There's no need to sign up again. Log into your account by using your email address and password. If you forgot your password, you may reset it below.",
      signIn: 'Sign in',
      resetPassword: 'Reset password',
    },
  },
  success: {
    title: 'Welcome to Trelvix!',
    message: 'Your account has been created.',
  },
  accessibility: {
    login: 'Use existing login. Button',
  },
};

/**
 * bottomMessage and workingTime enclose a phone number in the same way as the pair in
 * resetPasswordEmailInfo, but workingTime has no full stop at its end. resendMessage ends in a
 * blank so that resendMessageLink can follow directly: "or click here to Resend Email". The
 * wording of bottomMessage is a copy of subtitle2 there, so the two are edited together.
 */
export const emailVerification = {
  title: 'Email verification.',
  topMessage: 'We sent an email to activate your account, please check your email',
  bottomMessage:
    'If you do not receive an email within the next few minutes, be sure to check your spam folder or call',
  workingTime: ' (9am-5pm M-F)',
  resendMessage: 'or click here to ',
  resendMessageLink: 'Resend Email',
  verifiedButton: "I'm verified",
  emailSent: 'Email sent',
  emailSentError: 'Sorry, there was a problem sending the email. Please try again.',
  signIn: 'Sign in with another account',
  error: 'Sorry, this email address is not verified yet. Please check your email again.',
  accessibility: {
    button: 'Check if verified',
  },
};

/**
 * The numbers are shown as given, with nothing added: current 2 and total 5 read "2 of 5", so a
 * step counted from zero must be raised by one first. t.test.ts relies on this text and on its
 * key.
 */
export const wizard = {
  step: '{{current}} of {{total}}',
};

/**
 * save_error sits directly in the group, for a failure while saving; error.title is for a failure
 * while fetching. The underscore is part of the key.
 */
export const truckWizard = {
  title: 'Describe your truck.',
  subtitle: 'This helps us find better loads for you.',
  save_error: 'There was an error while saving your truck.',
  accessibility: {
    backButton: 'Back. Button',
  },
  error: {
    title: 'Unable to fetch truck status',
  },
};

/**
 * The title has the same words as signUp.success.title but is a text of its own, so changing one
 * leaves the other as it was.
 */
export const companyWizard = {
  title: 'Welcome to Trelvix!',
  subtitle: 'Almost done, please complete your profile.',
  error: {
    title: 'Unable to fetch company status',
  },
};

/**
 * Two sentences are assembled around something put between their pieces. The checkbox text ends in
 * "as per the ", the name of a document follows, and responsibilityLine1 starts with a comma that
 * must touch that name. In responseScreen, a contact goes between "please contact us at " and "
 * immediately.", whose blanks already separate it on both sides.
 */
export const deleteAccountScreen = {
  deleteAccount: 'Delete account',
  title: 'Are you sure you want to delete your account?',
  deleteWarning: 'Deleting your account will remove all personal information you have provided to Trelvix.',
  subscriptionWarning:
    'Please note that if you have a paid subscription to Trelvix, you must unsubscribe before deleting your account.',
  confirmationCheckbox:
    'By checking this box, I confirm that I do not have a paid subscription and as per the ',
  responsibilityLine1: ', Trelvix will not be ',
  responsibilityLine2: 'responsible for additional unintended charges.',
  responseScreen: {
    title: 'Request to delete your account has been sent',
    subtitle: 'We will proceed with deleting your account as soon as possible.',
    accidentallyDeletedLine1: 'If you chose to delete your account in error, ',
    accidentallyDeletedLine2: 'please contact us at ',
    accidentallyDeletedLine3: ' immediately.',
    confirmationEmail: 'Once the deletion is complete, you will receive a confirmation email.',
  },
};

/**
 * The accessibility labels repeat the visible titles and add the role, "Link", so a changed title
 * has to be changed there as well.
 */
export const termsAndConditions = {
  privacy: 'Privacy',
  privacyPolicyTitle: 'Privacy policy',
  termsOfServiceTitle: 'Terms of service',
  openSourceLicensesTitle: 'Open source licenses',
  privacyPolicyError: 'Sorry, there was a problem with loading privacy policy.',
  termsOfServiceError: 'Sorry, there was a problem with loading terms of service.',
  tryAgain: 'Try again?',
  accessibility: {
    termsOfServiceLink: 'Terms of service. Link',
    privacyPolicyLink: 'Privacy policy. Link',
  },
};

/**
 * Holds English text used across the app: button words, error and update messages, permission
 * prompts, navigation titles, notifications, rating, sharing and alerts. Strings with double
 * braces are templates; supportPhone, for example, is needed by both genericErrorMessage and the
 * genericErrorPage subtitle. Joining words differ in spacing: "A" + and + "B" gives "A and B", but
 * the same with to gives "AtoB", so the latter needs spaces from outside. In
 * ios13PermissionPrompt, settingsPromptContentAlwaysAllow starts with a space and follows
 * settingsPromptContent directly.
 */
export const general = {
  back: 'back',
  by: 'x',
  and: ' and ',
  recent: 'recent',
  multiple: 'Multiple',
  to: 'to',
  from: 'from',
  next: 'Next',
  previous: 'Previous',
  zoomIn: 'Zoom in',
  zoomOut: 'Zoom out',
  done: 'Done',
  reset: 'Reset',
  refresh: 'Refresh',
  send: 'Send',
  clear: 'Clear',
  close: 'Close',
  copy: 'Copy',
  cancel: 'Cancel',
  continue: 'Continue',
  delete: 'Delete',
  notNow: 'No',
  dismiss: 'Dismiss',
  submit: 'Submit',
  confirm: 'Confirm',
  complete: 'Complete',
  completeForm: 'Complete form',
  save: 'Save',
  saved: 'Saved',
  select: 'Select',
  attached: 'Attached',
  manageDocs: 'Manage documents',
  documents: 'Documents',
  getFuelCard: 'Get fuel card',
  share: 'Share',
  call: 'Call',
  submitRequest: 'Submit request',
  thankYou: 'Thank you',
  resubmit: 'Resubmit',
  signout: 'Sign out',
  downloadComplete: 'Download complete',
  new: 'NEW',
  updated: 'UPDATED',
  settings: 'Settings',
  openSettings: 'Open settings',
  asterisk: '*',
  errors: {
    unableToOpen: 'Unable to open {{appName}} app',
    unableToOpenWebsite: 'Unable to open {{website}} website',
    notSupported: '{{appName}} app not supported',
    settingsNotSupported: 'Cannot open settings, not supported.',
  },
  ios13PermissionPrompt: {
    alwaysAllow: 'Always allow',
    promptContent1: 'When you are prompted to change your location settings, choose',
    promptContent2: " so that Trelvix's advanced features tied to location sharing are not interrupted.",
    settingsPromptContent:
      "With this version of iOS, we just want to make sure that your location settings aren't affected. Many of Trelvix’s advanced features are tied to location sharing, so this is a quick but important check.\n\nPlease go to your Settings and select",
    settingsPromptContentAlwaysAllow: ' "Always Allow"',
    doNotPrompt: 'Do not prompt me again',
  },
  location: {
    title: 'Share your location',
    message: 'To find loads near you, allow Trelvix to use your location.',
  },
  apiErrors: {
    genericErrorTitle: 'Oops, something went wrong',
    genericErrorMessage:
      'Experiencing technical difficulties. If the problem persists, please contact support at {{supportPhone}}.',
    networkingError: 'Networking error',
    noInternetError: 'No internet connectivity',
  },
  genericErrorPage: {
    title: 'Unable to process your request',
    subtitle:
      'Our servers encountered a temporary error or your connection failed. Please try again later.\nIf the problem persists, contact support at {{supportPhone}}.',
    buttonLabel: 'Try again',
  },
  accessibility: {
    selected: 'Selected',
    unselected: 'Unselected',
    checked: 'Checked',
    unchecked: 'Unchecked',
    switchedOn: 'Switched on',
    switchedOff: 'Switched off',
    loading: 'Loading',
  },
  checkVersion: {
    softUpdate: {
      title: 'Update available',
      content:
        'You are using an older version of Trelvix.\nWe recommend that you update to the latest version.',
    },
    hardUpdate: {
      title: 'New version',
      content: 'Your current version of Trelvix is no longer supported. Please update to the latest version.',
    },
    updateNowButton: 'Update now',
    laterButton: 'Later',
  },
};

/**
 * The spoken labels include the word "Button" in the text itself. With labelPart set to "Sign in",
 * googleButton reads "Sign in with Google. Button", so labelPart has to be a phrase that runs on
 * into "with". A currentStep of 2 gives "Step 2".
 */
export const component = {
  documentStepper: {
    accessibility: 'Step {{currentStep}}',
    updateStatus: 'Update Status',
  },
  accessibility: {
    facebookButton: '{{labelPart}} with Facebook. Button',
    googleButton: '{{labelPart}} with Google. Button',
    radioList: {
      option: '{{displayValue}} option',
    },
    validatedPasswordInput: {
      button: 'Show/Hide password',
    },
  },
};

/**
 * The message gives the reason for the request along with the request itself, and that reason is
 * saving a file. Storage access wanted for another purpose would need its own entry.
 */
export const permissions = {
  file: {
    title: 'Storage permission',
    message: 'Trelvix needs access to your storage to save this file.',
  },
};

/**
 * These texts fit the case where access has been refused: notGranted states the outcome and
 * goToSettings offers the way to change it. Under message there is a separate reason for camera
 * and for storage, so another permission needs another entry there.
 */
export const osPermissions = {
  notGranted: 'Permission not granted',
  goToSettings: 'Open settings',
  message: {
    camera: 'We need camera permission for this feature',
    writeStorage: 'We need storage permission to save this document',
  },
};

/**
 * Keys and displayed text do not always match: truck reads "Post", myCompanies reads "Companies",
 * and both loadSearch and search read "Search". Look entries up by key and do not treat equal text
 * as a spare entry, since a caller may read either key. The text can be reworded freely, but
 * renaming a key breaks the code that reads it.
 */
export const routing = {
  loadSearch: 'Search',
  loadStatus: 'Load status',
  myLoads: 'My loads',
  truck: 'Post',
  messages: 'Messages',
  more: 'More',
  loadDetails: 'Load details',
  search: 'Search',
  backhauls: 'Backhauls',
  pickupLocationPicker: 'Pickup location',
  dropoffLocationPicker: 'Drop off location',
  about: 'About',
  trailerType: 'Trailer type',
  truckTrailerType: 'Truck/Trailer type',
  settings: 'Settings',
  profile: 'Profile',
  profileAvatar: 'Profile avatar',
  debug: 'Debug',
  editTruck: 'Edit truck',
  myTruck: 'My truck',
  myCompanies: 'Companies',
  truckPosts: 'Truck posts',
  myNote: 'My note',
  truckPostsDates: 'Select dates',
  help: 'Help',
  appTour: 'App tour',
  serviceCode: 'Service code',
  screenSharing: 'Screen sharing',
  faq: 'FAQs',
  latestUpdates: 'Latest updates',
  editName: 'Full name',
  editPhone: 'Phone',
  loadAvailability: 'Load availability',
  regions: 'Regions',
  phoneVerification: 'Phone verification',
  accessibility: {
    createViews: {
      closeButton: 'Close page',
    },
  },
};

/**
 * One sentence is built from three pieces, with 2a and 2b as alternatives for the verb. Turning
 * the feature on gives "In order to" + "enable" + "this feature, the app will be restarted...";
 * turning it off takes "disable" instead. The pieces have no edge spaces, so the joining side must
 * supply them.
 */
export const underDevelopment = {
  title: 'Under Development',
  warningMessage_1: 'In order to',
  warningMessage_2a: 'enable',
  warningMessage_2b: 'disable',
  warningMessage_3: 'this feature, the app will be restarted. Would you like to continue?',
  error: 'Could not flush store. Please restart the app manually.',
};

/**
 * The two NotRecognized entries share the title "Could not open", so the content alone tells the
 * reader whether a conversation or a load failed. The failedToGoToSettings text covers a failed
 * redirect to the device settings and therefore describes the manual route, set off by a blank
 * line from the doubled line break.
 */
export const notifications = {
  preferences: {
    title: 'Notifications',
    description: 'Manage real-time notifications.',
    deviceSetting: 'Device notifications settings',
    failedToGoToSettings: {
      title: 'Could not open device settings',
      content:
        "Sorry, notifications need to be disabled in your device's settings, and we encountered a problem redirecting you there.\n\nPlease go to your device settings to disable notifications.",
    },
  },
  conversationNotRecognized: {
    title: 'Could not open',
    content: 'Sorry, there was an error opening this conversation.',
  },
  loadNotRecognized: {
    title: 'Could not open',
    content: 'Sorry, there was a problem displaying this load.',
  },
};

/**
 * The ratings form three steps, from ratingMeh through ratingOkay to ratingLoveIt. The positive
 * feedback entries begin with a verb, as in "Is easy to use" or "Feels fast and responsive", so a
 * new one should do the same to read well beside them. The line break in reviewTitle is fixed in
 * the text and does not adapt to the screen width.
 */
export const appReview = {
  reviewTitle: 'Do you like the\nTrelvix App?',
  reviewSubtitle: 'Let us know about your experience.',
  ratingMeh: 'Meh',
  ratingOkay: "It's okay",
  ratingLoveIt: 'Love it',
  later: "I'll do it later",
  feedbackEasyToUse: 'Is easy to use',
  feedbackFeaturesINeed: 'Has the features I need',
  feedbackFastAndResponsive: 'Feels fast and responsive',
  feedbackReliable: 'Is reliable',
  feedbackQuestion: 'How can we improve Trelvix to better suit your needs?',
  feedbackComments: 'Comments',
  thankYou: 'Thank you!',
  thankyouSubtitle: 'Your feedback is greatly appreciated. Your suggestions help us improve our product.',
};

/**
 * Both url entries consist of a token alone, so without storeLinkIOS or storeLinkAndroid there is
 * no usable link in them. The strings message and messageShareLoad end in a space so that more
 * text can follow directly; messageSocialMedia is a finished sentence.
 */
export const shareOnSocialMedia = {
  titleShareApp: ' Great app to find Loads',
  titleShareLoad: "Great load on Trelvix's app ",
  message: "I thought you might be interested in using Trelvix's free mobile app to find loads. Download ",
  messageSocialMedia: "Find loads with Trelvix's free mobile app.",
  urlIOS: '{{storeLinkIOS}}',
  urlAndroid: '{{storeLinkAndroid}}',
  messageShareLoad: 'I found this load on Trelvix: ',
};

/**
 * An empty list is explained rather than shown as an error: noNotifications says that alerts
 * depend on posting a truck. The permissionsOff text names a different cause, device notifications
 * being off. The failure text under actions mentions no particular action, so it also fits changes
 * other than marking as unread.
 */
export const alerts = {
  title: 'Truck alerts',
  permissionsOff: 'Device notifications turned off',
  activate: 'Activate',
  message: 'Message',
  actions: {
    markUnread: 'Mark as unread',
    failure: 'The alert could not be changed. Please try again.',
  },
  noNotifications: {
    title: 'No load alerts',
    subtitle: 'To receive alerts, be sure to post your truck.',
  },
  alertTypes: {
    loadAlert: 'Load alert',
    loadMatch: 'Load match',
  },
};

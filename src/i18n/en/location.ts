/**
 * Holds the English texts around location: asking for permission, what to say when the device's
 * location is off, and the fields for picking places, states and a home. It is plain data without
 * logic, nested objects whose leaves are strings, which is the shape keysOf in t.ts walks to build
 * dotted keys. The place of a text is therefore its key, and renaming or moving a segment changes
 * the key. Lookup minds the case: under changeOption the segments are iOS and android, so a
 * platform name spelled "ios" finds nothing.
 */
export const shareLocation = {
  title: 'Share your location',
  message: 'Turning on location services allows us to provide features like:',
  shareButton: 'Share location',
  skipButton: 'Skip',
  continue: 'Continue',
  locationBasedSearch: {
    title: 'Location-based load searching',
    content: 'Find loads using your location as a starting point.',
  },
  nearbyLoads: {
    title: 'Nearby loads',
    content: 'Discover up-to-the-minute loads in your area.',
  },
  realTimePosting: {
    title: 'Real-time truck posting',
    content: 'Receive notifications from brokers and shippers with loads close by.',
  },
  changeOption: {
    iOS: 'You can change this option later in the Settings app.',
    android: 'You can change this option later in the Settings.',
  },
};

/**
 * The benefits carry their numbers inside the texts, "1)" to "3)", so a new order means editing
 * the strings as well as moving the segments. Keys such as item_1 keep the order in which they are
 * written; bare keys such as 1 and 2 would be sorted by number instead.
 */
export const shareYourLocation = {
  title: 'Share location',
  heading: 'Share your location',
  sharingYourLocationAlways:
    'Sharing your location “Always” is a convenient and efficient way to help you find the best loads to haul.',
  shareYourLocationWithConfidence:
    'Share your location with confidence. Your location details will be used for your benefit only to provide you with the best possible service.',
  buttonTitle: 'Share location',
  benefits: {
    item_1:
      '1) When you post your truck with a “Real-time” location, brokers and shippers will be able to match their loads with your truck capacity and send you load offers, even when the app is closed.',
    item_2:
      '2) Finding a load is easier and faster with our Nearby loads tool that gives you up-to-the-minute loads in your area based on your current location.',
    item_3:
      '3) Find loads using your current location as a starting point to find the nearest loads for you.',
  },
};

/**
 * The line that starts with "Or" reads on from pleaseTurnOn, so it makes sense only after that
 * request, not by itself.
 */
export const locationServicesTurnedOffPopUp = {
  title: 'Location services',
  message: 'Location services are turned off on your device.',
  pleaseTurnOn: 'Please turn on your location services to share your location with Trelvix.',
  learnHowButtonTitle: 'Learn how',
  orContinueWithoutSharing: 'Or continue without sharing your location.',
  buttonTitle: 'Continue without sharing',
};

export const locationShared = {
  title: 'Location shared',
  heading: 'Thank you for sharing your location',
  buttonTitle: 'Manage location',
};

/**
 * The texts under statePicker take values: with number 3 and maxCount 10, selectedStatesNumber
 * reads "Selected 3 of maximum 10 locations". The {{count}} in selectMaximumNStates is filled like
 * any other name and picks no plural form, so the wording has to suit each number, 1 included. The
 * two errors are separate cases: one asks for another try, the other asks the user to enable
 * location services first.
 */
export const locationPicker = {
  letters: {
    a: 'A',
    b: 'B',
  },
  header: {
    pickup: 'Pickup',
    dropoff: 'Drop off',
    pickupRadius: 'Pickup radius',
    dropoffRadius: 'Drop off radius',
    home: 'Choose your home',
  },
  placeholder: {
    cityStateZip: 'City, state or zip',
    cityZip: 'City or zip',
  },
  options: {
    currentLocation: 'Current location',
    homeLocation: 'Home location',
    states: 'States',
    regions: 'Regions',
    usaRegions: 'USA Regions',
    canadaRegions: 'Canada Regions',
    statesProvincesRegions: 'States, Provinces, Regions',
    anywhere: 'Anywhere',
    usa: 'USA',
    canada: 'Canada',
    recent: 'Recent',
  },
  title: 'Location',
  statesSelected: 'States selected',
  statePicker: {
    selectMaximumNStates: 'Select a maximum of {{count}} states',
    maxNumberOfStatesSelected: 'Maximum number of states selected',
    selectedStatesNumber: 'Selected {{number}} of maximum {{maxCount}} locations',
  },
  accessibility: {
    abFields: {
      swap: 'Swap',
    },
    locationInput: {
      clear: 'Clear field',
    },
  },
  error: {
    currentLocation: 'Error getting current location. Please try again',
    locationService:
      'Location unavailable. Please enable location services in order to use your current location.',
  },
};

/**
 * Separate from the statePicker group inside locationPicker. The enabled label ends with
 * {{selected}}, a word for the current state that the caller supplies: "Texas" and "Selected" give
 * "Texas. Button. Selected". The disabled label has no such place, and usage.test.ts reports a
 * literal that passes one to it.
 */
export const statePicker = {
  tabs: {
    us: 'USA',
    ca: 'Canada',
  },
  accessibility: {
    stateToggle: {
      disabled: '{{state}}. Button. Disabled',
      enabled: '{{state}}. Button. {{selected}}',
    },
  },
};

/**
 * The capital H is part of the name, unlike the other exports here, and imports must spell it that
 * way.
 */
export const HomePicker = {
  title: 'Home',
  clickToEdit: 'Click here to set your home location',
};

/**
 * Covers finding loads: trip length, column headings, filters, sorting, view modes, and saved
 * searches with their alerts. Every export becomes a separate top-level key of common, so names
 * must stay unique across the sibling modules as well as here. The trip ranges in the _option
 * strings meet without overlap in whole miles: 200 is Short, 201 is Medium, 700 is still Medium
 * and 701 is Long. They are display text only, so changing a boundary means editing both
 * neighbouring strings and whatever code applies the ranges.
 */
export const loadSearch = {
  seeCountLoads: 'See {{count}} loads',
  noLoadsAvailable: 'No loads available',
  findLoads: '(Find loads)',
  tripLength: {
    title: 'Trip length',
    short_option: 'Short: 0-200 mi',
    medium_option: 'Medium: 201-700 mi',
    long_option: 'Long: 701+ mi',
    short: 'Short',
    medium: 'Medium',
    long: 'Long',
    any: 'Any',
    custom: 'Custom',
    accessibility: {
      tripLength: 'Trip length is {{length}}. Press to change length.',
    },
  },
};

/**
 * Spreading the module puts this group at common.search, beside loadSearch and not inside it.
 * Labels are kept short, as with "Equip.", and the ft and lb units carry no leading space, so the
 * caller adds any gap between number and unit.
 */
export const search = {
  age: 'Age',
  pickUp: 'Pick up',
  pickUpLocation: 'Pick up location',
  dropOffLocation: 'Drop off location',
  trip: 'Trip',
  rate: 'Rate',
  equip: 'Equip.',
  size: 'Size',
  company: 'Company',
  status: 'Status',
  ft: 'ft',
  lb: 'lb',
};

/**
 * The ranges quoted to the user, 0 to 100 for credit score and 0 to 65+ for days-to-pay, are fixed
 * text. The plus sign marks the upper end as open, so 65 stands for 65 days or more. Changing the
 * selectable range requires changing these sentences too.
 */
export const creditRating = {
  selectCreditRating: 'Select credit rating range',
  pleaseSelect: 'Please select a range of credit scores from 0 to 100.',
  selectDaysToPay: 'Select Days-to-pay range',
  pleaseSelectDaysToPay: 'Please select your preferred range of days-to-pay from 0 to 65+.',
};

/**
 * Its pleaseSelect shares a name with the one in creditRating, which is harmless because each sits
 * under its own parent key. Moving either up to the module level would make them collide.
 */
export const postedAge = {
  selectPostedAge: 'Select posted age range',
  pleaseSelect: 'Please select the posted age of loads you want to see.',
};

/**
 * Some fields appear twice, once plain and once with the unit in the label: weight and weightLb,
 * length and lengthFt, trip with (mi) and tripRate with ($). Pick the unit version when the value
 * is shown as a bare number. pickupDateWithDate needs a date value, while pickupDate stands alone;
 * passing "today" gives "Pickup date: today". Here rate and pricePerMile are different sorts, the
 * total and the per-mile figure.
 */
export const sortByKeys = {
  deadheadMiles: 'Deadhead miles',
  origin: 'Origin',
  pickupDate: 'Pickup date',
  pickupDateWithDate: 'Pickup date: {{date}}',
  distance: 'Distance',
  rate: 'Rate',
  pricePerMile: 'Rate per mile',
  postedAge: 'Age',
  views: 'Views',
  weight: 'Weight',
  length: 'Length',
  mileage: 'Mileage',
  amount: 'Amount',
  company: 'Company name',
  creditScore: 'Credit score',
  daysToPay: 'Days-to-pay',
  trip: 'Trip (mi)',
  tripRate: 'Rate ($)',
  equipment: 'Equipment',
  size: 'Size',
  weightLb: 'Weight (lb)',
  lengthFt: 'Length (ft)',
};

/**
 * cards, list and map name the modes, and view wraps the current one: passing the list label as
 * value gives "View: List". The value is inserted as given, so pass the translated label and not
 * the key.
 */
export const viewKeys = {
  cards: 'Card',
  list: 'List',
  map: 'Map',
  view: 'View: {{value}}',
};

export const recentSearch = {
  title: 'Recent searches',
};

/**
 * Searches and alerts have separate messages for saving and removing. The failure pair works as
 * heading and explanation, and the explanation tells the user to move the map, so it only fits
 * failures caused by the map's location.
 */
export const savedSearches = {
  searchSaved: 'Search saved',
  savedSearchRemoved: 'Search removed',
  alertSaved: 'Alert saved',
  alertRemoved: 'Alert removed',
  unableToSave: 'Unable to save',
  unableToSaveReason:
    'Your search could not be saved. Please move the map to another location and try again.',
};

/**
 * The maximum of 10 is written into the sentence and is not a slot, so it has to be updated by
 * hand if the enforced limit changes.
 */
export const loadAlerts = {
  limitReached: 'Search alert limit reached',
  limitReachedContent:
    'There is a maximum of 10 search alerts. Please remove a previous alert to set this one.',
};

/**
 * The content ends in a colon and names no equipment itself, so the equipment types must be shown
 * directly after it or the sentence is left hanging.
 */
export const smallTruckLoadsDialog = {
  title: 'Small truck loads',
  content:
    'To find the best results for smaller trucks, we recommend that you select the following equipment types:',
};

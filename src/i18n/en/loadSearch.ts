/**
 * Holds English text for finding loads: filters, result and empty states, list rows, sort options,
 * field names and the map search. The type token fills both noSearches strings, so general.recent
 * yields "No recent searches" and "You have no recent searches"; a capitalised value would look
 * wrong mid-sentence. The loadSizes keys are Any, TL and LTL in exactly that case, separate from
 * the lower-case truckSpec.any. The sizeDescription text states a rule that spans fields: once
 * Length or Weight is set to something other than "Any", TL and LTL cannot be chosen.
 */
export const loadSearch = {
  header: {
    sortBy: 'Sort by',
    pickupDate: 'Pickup date',
    filters: 'Filters',
    tripLength: 'Trip length',
  },
  accessibility: {
    sortButton: 'Sort. Button',
    filterButton: 'Filter. Button',
    loadSearchResultItem:
      'Load from {{origin}} to {{destination}}, to be picked up on {{pickup}}. Click for more details',
    loadSizeChip: '{{text}}. Button. {{selected}}',
    pickupDate: 'Picked up {{dates}} dates. Press to change the dates.',
    trailerType: 'Trailer type is {{trailers}}. Press to change the trailer type.',
    excludeLoadsWithoutLength: 'Exclude loads without length. Press to change.',
    excludeLoadsWithoutWeight: 'Exclude loads without weight. Press to change.',
    favoriteCompaniesOnly: 'Favorite companies only. Press to change.',
    saveSearch: 'Save search. Button',
  },
  searchOptions: {
    saveSearch: 'Save search',
    savedSearch: 'Saved search',
  },
  filterTabLabels: {
    newSearch: 'New search',
    recentSearch: 'Recent',
    savedSearch: 'Saved',
  },
  deleteDialog: {
    title: 'Remove recent searches',
    content: 'Are you sure you want to remove your recent searches?',
  },
  noSearches: {
    title: 'No {{type}} searches',
    subTitle: 'You have no {{type}} searches',
  },
  errorFetchingResults: {
    title: 'Unable to process your request',
    subtitle: 'Our servers encountered a temporary error or your connection failed.',
    buttonLabel: 'Try again',
  },
  noResults: {
    title: 'No exact loads found',
    subtitle: 'Please refine your search criteria or see similar loads.',
    buttonLabel: 'Edit search',
  },
  similarLoads: {
    hideButton: 'Hide similar loads',
    showButton: 'Show similar loads',
    endReached: "You've reached the end",
    noLoads: 'No similar loads',
  },
  location: {
    title: 'Location',
  },
  radius: {
    label: 'Radius',
    itemText: '{{radius}} mi',
  },
  searchButton: {
    noCountlabel: 'See matching loads',
    noLocationLabel: 'Set location to search',
    loading: 'Loading...',
  },
  dates: {
    selectSearchDates: 'Select dates',
    title: 'Pickup date',
  },
  truckSpec: {
    title: 'Available capacity',
    loadSizeTitle: 'Load size',
    lengthTitle: 'Length',
    excludeLoadsWithoutLength: 'Exclude loads without length',
    weightTitle: 'Weight',
    excludeLoadsWithoutWeight: 'Exclude loads without weight',
    any: 'Any',
    loadSizes: {
      Any: 'Any',
      TL: 'TL',
      LTL: 'LTL',
    },
  },
  trailerType: {
    title: 'Trailer type',
    truckMessage: 'Truck filters applied.',
    truckPrefix: 'Truck: ',
    equipmentTitle: {
      types: 'Types',
      popular: 'Popular',
      other: 'Other',
    },
  },
  mapError: {
    title: 'Web viewer not found on your device',
    subtitle:
      'In order to see loads on a map, you need to install the web viewer. The web viewer is free to download on Google Play.',
    download: 'Download',
    noLoadsFound: 'No results found, try panning or zooming the map',
  },
  sizeDescription: '“TL” and “LTL” are only available when Length and Weight are set to “Any”.',
};

/**
 * The unit is part of the trip text, so miles takes the number alone: 120 gives "Trip 120 mi". The
 * capitals in "SAVED" or "CALLED" are in the strings themselves, not added by styling here. The
 * notAvailable text matches loadInfo.notAvailable in loadDetails.ts word for word, so reword both
 * together.
 */
export const loadListItem = {
  trip: 'Trip {{miles}} mi',
  new: 'NEW',
  saved: 'SAVED',
  note: 'NOTE',
  message: 'Message',
  called: 'CALLED',
  contacted: 'CONTACTED',
  notAvailable: 'Load no longer available',
  viewDetails: 'View details',
  newLoads: 'New loads',
  addNote: 'Add a note',
};

/**
 * Distance has one label per direction, shortest and longest, while the others name just the field
 * and leave the direction unsaid. Offering both directions for another field would take two
 * labels. The pickupDate, deadhead and postedRate texts repeat those in loadGeneric.
 */
export const loadSorting = {
  title: 'Sort by',
  deadhead: 'Deadhead',
  pickupDate: 'Pickup date',
  age: 'Age',
  shortestDistance: 'Shortest distance',
  longestDistance: 'Longest distance',
  postedRate: 'Posted rate',
  ratePerMile: 'Rate per mile',
};

/**
 * Some keys are near twins with different text: avgRate is the short form of averageRate, and qty
 * lacks the stops that qtyStops includes. Picking the wrong one changes the width or the meaning
 * of a label. The anywhereUsa and anywhereCanada texts hold the country name alone, so they do not
 * say "Anywhere" by themselves.
 */
export const loadGeneric = {
  pickupDate: 'Pickup date',
  distance: 'Distance',
  drivingTime: 'Driving time',
  deadhead: 'Deadhead',
  equipment: 'Equipment',
  loadSize: 'Load size',
  postedRate: 'Posted rate',
  posted: 'Posted',
  backhauls: 'Backhauls',
  rateCheck: 'Rate check',
  length: 'Length',
  weight: 'Weight',
  item: 'Item',
  qtyStops: 'Qty/Stops',
  qty: 'Qty',
  extraStops: 'Extra stops',
  dropOffDate: 'Drop off date',
  moreInfo: 'More details',
  postedAge: 'Posted age',
  company: 'Company',
  avgRate: 'Avg. rate',
  averageRate: 'Average rate',
  anywhere: 'Anywhere',
  anywhereUsa: 'USA',
  anywhereCanada: 'Canada',
  currentLocation: 'Current location',
  currentLocationUnknown: 'Current location unknown',
};

/**
 * The noResults advice is to search a different area, which suits a search tied to the visible
 * map; loadSearch.noResults advises refining the criteria instead, so the two are not
 * interchangeable. A count of 12 gives the header "12 Cluster loads".
 */
export const mapSearchScreen = {
  searchThisArea: 'Search this area',
  listHeader: '{{count}} Cluster loads',
  noResults: {
    title: 'No results',
    subtitle: 'Please search a different area to find more results',
  },
};

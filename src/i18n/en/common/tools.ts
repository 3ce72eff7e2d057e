/**
 * Covers rate feedback, load counts by region and the route map, as three groups that become
 * separate keys of common. Slots take ready-made display text: passing a month name to legendTitle
 * gives "Average rate check for May", so the caller has to localise the month first.
 */
export const rateCheck = {
  confirmation: {
    payAmount: 'How much do you expect this lane to pay?',
    isRateAccurate: 'Is this rate accurate?',
    thankYou: 'Thank you for your feedback!',
    errorSubmitting: 'Error submitting feedback',
    ratePerMile: 'Rate per mile',
  },
  postTruck: 'Post truck',
  legendTitle: 'Average rate check for {{month}}',
};

/**
 * The resultsMayVary sentence is split around a link: contentBeforeLink, then blockedCompanies,
 * then contentAfterLink. The first piece ends with a space and the last begins with a comma, so
 * they must be joined without extra spacing to read "if you blocked companies, their loads will be
 * hidden". In regionTypes the keys equal their labels, and USA and US are two distinct entries, so
 * a lookup must use the exact spelling and case.
 */
export const loadAvailability = {
  foundLoads: 'Found {{quantity}} loads',
  resultsMayVary: {
    title: 'Results may vary',
    blockedCompanies: 'blocked companies',
    contentBeforeLink:
      'We display loads that are specific to your current profile setup and saved criteria. For example if you ',
    contentAfterLink: ', their loads will be hidden from your results and may affect displayed load count.',
  },
  regionTypes: {
    USA: 'USA',
    Northeast: 'Northeast',
    Midwest: 'Midwest',
    South: 'South',
    West: 'West',
    Plains: 'Plains',
    Other: 'Other',
    Canada: 'Canada',
    US: 'US',
  },
};

/**
 * Start, end and totals exist in two forms that are not interchangeable. summary holds bare labels
 * ending in a space, ready for a value to be appended, while in summaryRoadInfo start, end and
 * totalDrivingTime take the value through a slot: location "Dallas" gives "Start: Dallas". Its
 * totalDistance and totalTollCost are labels without a trailing space, so the gap must come from
 * layout. stop works as a prefix, with value 2 giving "Stop 2: ".
 */
export const pcMiler = {
  title: 'PC*MILER map',
  toll: 'Toll:',
  routeInfo: 'Route info',
  iftaReport: 'IFTA report',
  stateByStateReport: 'State by state mileage report',
  downloadIftaReport: 'Download state mileage report (IFTA)',
  iftaReportDownloadWarning: '(An app supporting CSV is required)',
  stop: 'Stop {{value}}: ',
  extraStops: 'Extra stops: {{value}}',
  stops: 'Stops',
  arrivalTo: 'Arrival to: ',
  summaryRoadInfo: {
    title: 'Summary road info',
    start: 'Start: {{location}}',
    end: 'End: {{location}}',
    totalDistance: 'Total distance:',
    totalDrivingTime: 'Total driving time: {{time}}',
    totalTollCost: 'Total toll cost:',
  },
  routing: {
    title: 'PC*Miler routing',
    departureFrom: 'Departure from: ',
  },
  summary: {
    start: 'Start: ',
    end: 'End: ',
    totalDistance: 'Total distance: ',
    totalDrivingTime: 'Total driving time: ',
    totalTollCost: 'Total toll cost: ',
  },
};

/**
 * Supplies the English texts of the rate check: the lane form, the comparison with a posted rate,
 * the breakdown of revenue and costs, the explanation and the history. There are no placeholders,
 * so figures have to be drawn beside these labels rather than filled in by t. The two fuel
 * surcharge texts are alternatives, each written out whole, so neither is built by adding a "not".
 * Under details.accessibility the shortened "Est." is spelled out as "Estimated". The truck types
 * in errorNoResult are plain words and do not follow any list in code.
 */
export const rateCheck = {
  title: 'Rate check',
  origin: 'Origin - City or Zip',
  destination: 'Destination - City or Zip',
  inputPlaceholder: 'City or zip',
  truckSpecifications: 'Truck specifications',
  header: {
    title: 'Average rate by rate check',
    postedRate: 'Posted rate',
    difference: 'Difference',
    notProvided: 'Not provided',
    accessibility: {
      infoButton: 'What is rate check? Button',
    },
  },
  details: {
    low: 'Low',
    high: 'High',
    average: 'Average',
    linehaulRevenue: 'Linehaul revenue',
    tollCosts: 'Toll cost',
    estFuelCosts: 'Est. fuel cost',
    estRevenue: 'Est. revenue',
    fuelSurchargeIncl: 'Fuel surcharge included',
    fuelSurchargeNotIncl: 'Fuel surcharge not included',
    viewLoads: 'View loads',
    postTruck: 'Post truck',
    accessibility: {
      estimated: {
        fuel: 'Estimated fuel costs',
        revenue: 'Estimated revenue',
      },
    },
  },
  infoModal: {
    title: 'What is rate check?',
    subtitle:
      'Rate check provides the average market rate to help compare lane rates before accepting loads and better estimate your load revenues.',
  },
  errorNoResult: {
    title: 'No rate check data found',
    subtitle:
      'Rate check is currently available for Van, Reefer, and Flatbed loads where sufficient lane data is available.',
  },
  history: {
    noData: 'No rate history found',
    loading: 'Loading...',
  },
};

/**
 * Supplies English text for the dashboard and for a set of account tasks, such as verifying an
 * email, posting a truck or entering fuel mileage. The exports are plain data: a string is read by
 * key, its double-brace tokens still need a value, and sentences cut into parts still need
 * joining. Greetings run from message_1 to message_15 without gaps, so a key built from a number
 * must stay within 1 to 15; message_0 or message_16 would be undefined. With name set to Sam,
 * message_10 reads "Hi Sam, let's get rolling."
 */
export const dashboard = {
  tabIcon: 'Dash',
  searchLoads: 'Search loads',
  rightButton: 'View all',
  recentSearches: {
    title: 'Recently searched',
    emptyMessage: 'To see results, start searching for loads',
    emptyButton: 'Find loads',
  },
  avatar: {
    userAvatarIconButton: 'User avatar icon button',
  },
  userMessages: {
    message_1: 'Hi {{name}}, the highway is calling.',
    message_2: "Hi {{name}}, let's fill that truck.",
    message_3: "Hi {{name}}, mo' miles mo' money.",
    message_4: 'Hi {{name}}, get your load on!',
    message_5: 'Hi {{name}}, no highway is too long.',
    message_6: 'Hi {{name}}, drive like no one is watching.',
    message_7: "Hi {{name}}, these loads aren't gonna haul themselves.",
    message_8: "Hi {{name}}, let's get that truck on the road!",
    message_9: 'Hi {{name}}, up and haul’em!',
    message_10: "Hi {{name}}, let's get rolling.",
    message_11: 'Hi {{name}}, run a search, load up, hit the gas.',
    message_12: "Hi {{name}}, let's get those wheels on the ground.",
    message_13: "Hi {{name}}, let's get trucked up!",
    message_14: 'Hi {{name}}, one of these loads will be right up your alley.',
    message_15: 'Hi {{name}}, we’ve got loads for you.',
  },
  nearbyLoads: {
    title: 'Nearby loads',
    edit: 'Edit',
    noLocationMessage: 'To see nearby loads, turn on this device’s location',
    enableLocationButton: 'Activate',
    header: 'Nearby loads settings',
  },
  featured: {
    title: 'Featured',
    fuelAdvance: {
      title: 'Fuel advance',
      description: 'Keep rolling for as low as $10.00 - 7 days a week',
    },
    getPaid: {
      title: 'Get paid faster',
      description: 'Get immediate cash for your freight bills',
    },
    rateCheck: {
      title: 'Rate check',
      description: 'Calculate the average load rate per mile',
    },
    profitCalc: {
      title: 'Profit calculator',
      description: 'Quickly estimate your load revenues',
    },
  },
  stats: {
    title: 'Stats',
    savedLoads: 'Saved loads',
    postedTrucks: 'Posted trucks',
    companies: 'Companies',
  },
};

/**
 * Several sentences are cut into pieces, and spacing at the cuts differs by group. In
 * deviceLocation, detailedContent, allowAllTimes and option join directly to end in: by choosing
 * the "Allow all the time" option. The success pieces of profileAvatar, postTruck, satisfaction
 * and mpg also carry their own edge spaces, so trimming them would glue words together. Those of
 * profile.success have none, so whatever joins them must add the spaces. Middle pieces such as
 * "Settings" and "Post" repeat labels from routing in general.ts and should change along with
 * them.
 */
export const verificationPoints = {
  title: 'Tasks',
  completedTitle: 'Task completed',
  progressBarTitle: 'Complete tasks',
  tasks: {
    task: 'Task',
    notStarted: 'Not started',
    notCompleted: 'Not completed',
    completed: 'Completed',
  },
  email: {
    headerTitle: 'Email verification',
    title: 'Verify your email',
    content: 'Verify your email address so that emails sent by brokers go to the right place.',
    success:
      'Your email address has now been verified. This will ensure that emails sent by brokers go to the right place.',
  },
  phone: {
    content: 'Brokers and shippers prefer to contact members with verified primary phone numbers.',
  },
  profile: {
    headerTitle: 'Profile verification',
    title: 'Complete / Verify your details',
    content: 'In order to help with the onboarding process, please complete your profile.',
    success: {
      part1:
        'Thank you for updating your profile information. Should any of these details change, they can be updated in the',
      part2: 'Settings',
      part3: 'menu.',
    },
  },
  profileAvatar: {
    headerTitle: 'Profile avatar',
    title: 'Upload your avatar',
    content: 'Stand out from the crowd by adding an avatar to your profile.',
    detailContent:
      'Uploading your avatar will make your profile stand out to brokers and shippers looking for carriers to haul their freight.',
    button: 'Upload',
    success: {
      part1: 'Old photo? New truck? You can change your selected avatar at any time in the ',
      part2: 'Edit my profile',
      part3: ' section of the Settings menu.',
    },
  },
  deviceLocation: {
    title: 'Turn on device location',
    content: 'Share your device location to activate location-specific features and get more loads.',
    subTitle: 'Share your location all the time',
    detailedContent:
      'By completing this task, you will activate the “Nearby loads” feature as well as the ability to use your current location when searching for loads. Get load notifications and offers from brokers and shippers when your location is turned on. Share your device location by choosing the',
    allowAllTimes: ' "Allow all the time"',
    option: ' option.',
    button: 'Share now',
    success: {
      part1: 'Now that your location is being shared, you can view ',
      part2: 'Nearby Loads',
      part3: 'Post your truck',
      part4: 'or',
      part5: 'Search for loads',
      part6: 'from your current location.',
    },
  },
  postTruck: {
    title: 'Post your truck',
    headerTitle: 'Truck posting',
    content:
      'Posting your truck allows brokers and shippers to see that you are available to haul their loads.',
    subTitle: 'Post your truck',
    detailedContent:
      'Posting your truck allows brokers and shippers to see that you are available to haul their loads. Let the loads come to you.',
    button: 'Post',
    fillMandatoryFields: '*Please fill out all mandatory fields.',
    success: {
      part1: 'When you are in need of a load, you can always post your truck using the ',
      part2: 'Post',
      part3: ' section on the bar below.',
    },
    deleteTruckPostDialog: {
      dialogTitle: 'Delete truck post',
      dialogContent: 'Are you sure you want to delete this truck post ?',
    },
  },
  paradeBid: {
    bidInvalid: 'Please enter a valid bid',
  },
  describeYourSelf: {
    title: 'How would you describe yourself?',
    headerTitle: 'Business type',
    content: 'Completing this task will help us tailor your load board experience to meet your needs…',
    subTitle: 'How would you describe yourself?',
    detailedContent:
      'Completing this task will help us tailor your load board experience to meet your needs and get you connected with the right companies.',
    optionOwner: 'Owner operator',
    optionCompany: 'Company/Fleet driver',
    optionBroker: 'Broker',
    optionShipper: 'Shipper',
    optionCarrier: 'Carrier/Broker',
    optionBrokerShipper: 'Broker/Shipper',
    optionOther: 'Other',
    success:
      'Thank you for providing more information about your company. This data will be used to better serve your needs.',
  },
  satisfaction: {
    title: 'How satisfied are you with the “My documents” tool?',
    headerTitle: 'Tool Satisfaction',
    content: 'My Documents helps you store your documents for when you need them in the future…',
    subTitle: 'How satisfied are you with the “My documents” tool?',
    detailedContent:
      'My Documents helps you store your documents for when you need them in the future and can be easily accessed for factoring and accounting purposes.',
    optionPleased: 'Very pleased with this tool',
    optionSatisfier: 'Satisfied',
    optionNeutral: 'Neutral',
    optionDissatisfied: 'Dissatisfied',
    optionUnhappy: 'Unhappy with this tool',
    optionNotUsing: 'Not using this tool',
    success: {
      part1: 'Your feedback is greatly appreciated. ',
      part2: 'My Documents',
      part3:
        ' helps you manage your paperwork like a digital filing cabinet and allows you to easily send your files wherever you need to.',
    },
  },
  mpg: {
    title: 'Enter your MPG',
    headerTitle: 'Manage fuel mileage (MPG)',
    content:
      'Providing your mileage information will help increase the accuracy of your income estimates and routing details.',
    subTitle: 'Enter your MPG',
    detailedContent:
      'Providing your mileage consumption information will help increase the accuracy of your income estimates and routing details.',
    success: {
      part1:
        'Thank you for providing your mileage consumption information. This can be changed at any time in the ',
      part2: 'Manage fuel mileage (MPG) ',
      part3: 'section in Settings.',
    },
  },
};

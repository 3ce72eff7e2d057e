/**
 * Holds the text for viewing trucks, posting them and receiving alerts about them. Keys in the
 * first group mix capitals and underscores and must be matched exactly; the _Short and _Long
 * endings choose between a compact and a full label, so Deadhead_Short gives "DH" and
 * Deadhead_Long gives "Deadhead". Insurance and Issuance keys differ by a few letters but name
 * different facts, so check which one a field shows. The spec ranges take min and max without
 * units, since those are in the text: 24 and 48 give "24 ft - 48 ft".
 */
export const truck = {
  Company: 'Company',
  Deadhead_Short: 'DH',
  Deadhead_Long: 'Deadhead',
  MC_USDOT: 'MC#/USDOT#',
  Authority: 'Authority',
  Next_Available: 'Next available',
  Carrier: 'Carrier',
  Equipment: 'Equipment',
  Size: 'Size',
  Available_Capacity: 'Available capacity',
  Insurance: 'Insurance',
  Auth_Insurance_Short: 'Auth. insurance',
  Auth_Issuance_Short: 'Auth. issuance',
  Auth_Insurance_Long: 'Authority insurance',
  Auth_Issuance_Long: 'Authority issuance',
  Phone_Number: 'Phone number',
  Alert_Sent: 'Alert sent',
  desiredRate: 'Desired rate',
  Now: 'Now',
  spec: {
    length: '{{min}} ft - {{max}} ft',
    weight: '{{min}} lbs - {{max}} lbs',
  },
};

/**
 * In minRate.maxError the dollar sign is literal text before a {{max}} slot, so max 10 gives
 * "cannot be over $10". Keep it in ordinary quotes: inside backticks, the same characters would
 * become a JavaScript expression. Two popups cover deleting a truck: truckInUseDelete warns that
 * its postings go as well, while deleteTruck only asks for confirmation, so a posted truck needs
 * the first. truckInUseRealTime splits its body because body1 suggests a new post and body2
 * explains what the Post button does. In cardSpec, units are already included: 48 and 40000 give
 * "48 ft, 40000 lbs".
 */
export const postTruck = {
  title: 'Post truck',
  postTruckText: 'Post your truck and brokers/shippers will contact you with offers to haul their loads.',
  truckPost: {
    realTimePosts: 'Real-time truck post',
    scheduledPosts: 'Scheduled truck posts',
    expiredPosts: 'Expired truck posts',
    createNewPost: 'Create new post',
  },
  minRate: {
    title: 'Desired rate per mile',
    inputLabel: '/mile($)',
    info: 'If you have a preferred rate-per-mile, you may receive more relevant truck alerts sent by brokers and shippers by posting your truck with a desired rate.',
    maxError: 'This field cannot be over ${{max}}',
  },
  postForm: {
    myTuck: 'My truck',
    availableCapacity: 'Available capacity',
    post: 'Post truck',
  },
  AnonymousPost: {
    header: 'Anonymous',
    years: 'Years',
    lessThanOneYear: 'Less than one year',
    AnonymousPopup: {
      title: 'Post anonymously',
      paragraph:
        'Posting your truck anonymously reduces the amount of potentially unwanted calls and gives you the ability to act on the loads you want to haul.',
      listTitle: 'The following details will be hidden from brokers and shippers:',
      listItemOne: 'your name',
      listItemTwo: 'your company name',
      listItemThree: 'MC# & DOT#',
      listItemFour: 'your phone & email',
    },
  },
  noPostedTrucksScreen: {
    realTime: {
      title: 'Real-time truck post',
      subtitle: 'Create a real-time truck post so you can receive load offers wherever you are.',
      goToApp: 'Real-time truck posts are available in the app.',
    },
    scheduled: {
      title: 'Scheduled truck posts',
      subtitle:
        'Create a scheduled truck post when you know you’re going to be somewhere and would like to receive load offers ahead of time.',
    },
    expired: {
      title: 'Expired truck posts',
      subtitle:
        'Truck posts that are past their posted date will appear here until their dates are changed or they are deleted.',
    },
  },
  myTruck: {
    newTruck: 'New truck',
    addTruck: 'Add truck',
    editTruck: 'Edit truck',
    addNewTruck: 'Add new truck',
    noTrucksText:
      'You currently have no trucks on your account. To begin posting your truck, please add one.',
    truckSpecification: 'Truck specification',
    truckName: 'Truck name',
    spec: {
      cardSpec: '{{length}} ft, {{weight}} lbs',
      cardName: '{{type}} - {{name}}',
    },
    toast: {
      updateError: 'There was an error updating your truck specifications',
      updateSuccess: 'Truck specifications saved.',
      deleteError: 'There was an error deleting your truck',
      deleteSuccess: 'Truck deleted.',
      savedSuccess: 'Truck was added successfully',
      savedError: 'There was an error adding your truck',
      nameError:
        'Please choose a different name, the truck name you chose is already assigned to another truck.',
    },
  },
  snackBar: {
    updated: 'Post updated',
    failedToUpdate: 'Post failed to update',
    postDeleted: 'Post deleted',
    failedToDelete: 'Post failed to delete',
    saved: 'Post saved',
    failedToSave: 'Post failed to save',
    expiredPostsDeleted: 'All expired were deleted successfully',
    expiredPostsFailedToDelete: 'Failed to delete expired trucks',
  },
  popUps: {
    truckInUseRealTime: {
      title: 'Truck in use',
      body1:
        'This truck is already associated with another device. You can create a new truck post that will not affect other devices.',
      body2: 'If you post this truck, it will be associated to this device instead.',
      button: 'Post',
    },
    truckInUseDelete: {
      title: 'Truck in use',
      body: 'This truck has already been posted. Deleting this truck will also delete all postings it is associated with.',
      button: 'Delete',
    },
    deleteTruck: {
      title: 'Delete truck',
      body: 'Are you sure you want to delete this truck?',
      button: 'Delete',
    },
    duplicateName: {
      title: 'Truck name in use',
      body: 'The display name is already associated to one of your trucks. Please choose another name for your truck.',
      button: 'OK',
    },
    clearAll: {
      title: 'Clear all expired posts',
      content: 'Are you sure you want to delete all your expired posts?',
    },
  },
  loadDetails: {
    action: 'Post truck if you need a backhaul.',
  },
};

/**
 * emptySubtitle links this list to posting: it tells the user that alerts depend on having a
 * posted truck, so an empty list is presented as a step to take and not as an error. alertLoad
 * labels a single alert, while title names the whole list.
 */
export const truckAlerts = {
  title: 'Truck alerts',
  emptyTitle: 'No truck alerts',
  emptySubtitle: 'To receive alerts, be sure to post your truck.',
  alertLoad: 'Load alert',
  markUnread: 'Mark as unread',
};

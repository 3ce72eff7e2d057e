/**
 * Supplies the English texts for a driver's trucks and for the posts that offer them: editing a
 * truck, the list of posts, and the form for one post. Results come in pairs, a success and an
 * error for each action, so a new action needs both. In the toasts here, the saved pair speaks of
 * adding a truck and the update pair of changing one. Values are filled in at two places only, the
 * accessibility texts of the two posting screens; everything else is fixed.
 */
export const truckScreen = {
  editTruck: {
    trailerSelectionMenuTitle: 'Select trailer type',
    truckSpecifications: 'Truck specifications',
    truckName: 'Truck name',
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
  editTrucks: 'Edit truck(s)',
};

/**
 * The length and weight labels end in a blank so that something can follow on the same line: "Max
 * length " and "(ft)" give "Max length (ft)". Trimming them would run the two together. The
 * trailer label has no such blank.
 */
export const truckForm = {
  trailerTypeLabel: 'Trailer type',
  maxLengthLabel: 'Max length ',
  maxWeightLabel: 'Max weight ',
};

/**
 * content1 and content2 of the two cards are whole sentences, not pieces to be joined. The label
 * truckPost takes three values and reads as one sentence, so a missing pickup would leave "to be
 * picked up on ." with a gap. Each banner pairs its message with the wording of the action beside
 * it.
 */
export const truckPostingScreen = {
  headerTitle: 'Truck posts',
  scheduled: 'Scheduled',
  realTime: 'Real-time',
  expired: 'Expired',
  addRealTimeCard: {
    content1: 'Create a real-time truck post',
    content2: 'Receive load offers wherever you are.',
  },
  addScheduledCard: {
    content1: 'Create a scheduled truck post',
    content2: 'Receive load offers ahead of time.',
  },
  locationBanner: {
    content: 'Device location turned off',
    activate: 'Activate',
  },
  phoneVerificationBanner: {
    content: 'Make your truck stand out',
    verifyPhone: 'Verify phone',
  },
  appOnlyLocationWarning: {
    content:
      'For the best results with real-time truck posting, select "always" in the location permission settings',
  },
  notificationPopup: {
    title: 'Push notifications disabled',
    message:
      'Please allow for push notifications in your settings. Trelvix uses notifications to send real-time load alerts and communications.',
    okButton: 'Open settings',
  },
  toast: {
    enableAvailabilitySuccess: 'Your truck is now available',
    disableAvailabilitySuccess: 'Your truck is no longer available',
    error: 'There was an error updating your truck post',
  },
  accessibility: {
    truckPost:
      'Truck post from {{origin}} to {{destination}}, to be picked up on {{pickup}}. Click to change.',
  },
};

/**
 * post is for a new post and update for an existing one. Both have title, buttonTitle,
 * toast.success and toast.error, so code can choose a branch once and read the same segments from
 * it. The texts for deleting are split between them: the question to confirm is under post, the
 * outcome under update.toast. In pickupDate the value stands before the word "dates", so it should
 * read well there.
 */
export const truckPostingEditScreen = {
  post: {
    title: 'Post truck',
    buttonTitle: 'Post truck',
    dialogTitle: 'Delete truck',
    dialogContent: 'Are you sure you want to delete this truck ?',
    toast: {
      success: 'Post saved',
      error: 'Post failed to save',
    },
  },
  update: {
    title: 'Update truck post',
    buttonTitle: 'Update',
    toast: {
      success: 'Post updated',
      error: 'Post failed to update',
      successDelete: 'Post deleted',
      errorDelete: 'Post failed to delete',
    },
  },
  accessibility: {
    pickupDate: 'Picked up {{dates}} dates. Press to change the dates.',
  },
  location: 'Location',
  date: 'Date',
};

/**
 * Holds the English text around a single load: its details, company actions, contact form, booking
 * steps, booking feedback and the saved list. Tokens are filled by whoever reads the string;
 * selectedCount 3 and maxCount 5 give "Selected 3 of maximum 5 locations". The factorable label
 * expects a lead-in such as company.preApproved, "Pre-approved by". Fuel advance fees appear
 * twice, as running text in fuelAdvanceRequest.info and as separate fields in loadFeedback, so a
 * changed fee must be edited in both. The unbookThisLoad text quotes the "Unsorted" folder by name
 * and has to follow if that folder is renamed.
 */
export const loadDetails = {
  error: {
    title: 'Failed to load',
    message: 'Unfortunately, we were unable to retrieve information about this load.',
    button: 'Try again',
  },
  menu: {
    favorite: 'Favorite company',
    removeFavorite: 'Remove favorite',
    tagOnboarded: 'Onboarded company',
    removeOnboarded: 'Remove onboarded',
    block: 'Block company',
    unblock: 'Unblock company',
  },
  share: 'Share',
  message: 'Message',
  blockCompany: 'Block company',
  call: 'Call',
  callAgain: 'Call again',
  trailer: 'Trailer',
  email: 'Email',
  loading: 'Loading details...',
  missingDetails: 'Not available',
  moreInfo: {
    contact: 'Contact',
    teamDriven: 'Team driven',
    refNumber: 'Ref. #',
    item: 'Item',
    myNote: 'My note',
    note: 'Note',
    loadNote: 'Load note',
  },
  onBoardedPopUp: {
    header: 'Tag as onboarded',
    content:
      'If you are already onboarded with this company, all of their loads will be tagged for your own reference and filtering needs.',
    button: 'Yes, I’m onboarded',
  },
  creditRating: {
    title: 'Credit rating',
    score: 'Score',
    creditScore: 'Credit score',
    daysToPay: 'Days-To-Pay',
  },
  companySearch: {
    title: 'Company loads',
    loading: 'Loading...',
    content: 'Find currently available loads posted by this company only.',
    buttonTitle: 'View loads',
  },
  backhauls: {
    header: {
      possibleLoads: '{{num}} possible loads',
    },
    noneAvailable: 'No backhauls available',
  },
  mapTolls: {
    header: 'Mileage, maps, and tolls',
    subtitle: '{{toll}} toll cost',
    appleMap: 'Apple map',
    googleMap: 'Google map',
    pcmilerMap: 'PC*Miler',
  },
  blockDialog: {
    title: 'Block company',
    content: 'Blocking this company will hide all their loads from your results.',
    button: 'Block',
  },
  emailFormPopup: {
    header: 'Contact form',
    subtitle:
      'Fill out the form below and it will be sent to the broker/shipper. Brokers/shippers may not respond to an email in a timely manner, so we always recommend calling first.',
    placeholder: 'Add a comment',
    submitText: 'Send',
    bidAmount: 'Bid amount: {{bid}}$',
    comments: 'Comments',
    emailSent: 'Your email form has been sent to {{name}}. ',
    recommendCalling: 'Please note that calling is a more reliable way to contact brokers/shippers.',
    options: {
      title: 'Choose one of these options or place a bid:',
      option1: 'Is this load available?',
      option2: 'What is the rate for this load?',
      option3: 'What are the dimensions of this load?',
      option4: 'Can I get onboarded with your company?',
      placeholder: 'Place a bid ($)',
    },
  },
  toast: {
    updateBlocked: 'Company is now blocked',
    updateUnblocked: 'Company unblocked',
    updateFavorited: 'Company added to your favorites',
    updateUnfavorited: 'Company removed from your favorites',
    updateOnboarded: 'Company added to your onboarded',
    updateUnOnboarded: 'Company removed from your onboarded',
    updateError: 'Error updating company',
    updateSaved: 'Load is saved',
    updatedUnsaved: 'Load is unsaved',
    saveLoadError: 'Error saving load',
    noteEdited: 'Note updated',
    noteLoadError: 'Error saving note',
    warningMessage: 'Selected {{selectedCount}} of maximum {{maxCount}} locations',
  },
  loadStatusScreen: {
    callToVerifyAndConfirmDetails: 'Ready to book this load?',
    didYouBookThisLoad:
      'If you book this load, select this status and these Load details will be available to you for future reference.',
    didYouConfirmTheLoadDetails: 'Did you confirm the load details?',
    uploadYourRateConfirmation: 'Upload your Rate Confirmation',
    didYouPickupTheLoad: 'Did you pickup the load?',
    uploadYourBolLumpersEtc: 'Upload your BOL, lumpers, etc.',
    wouldYouLikeAFuelAdvance: 'Would you like a fuel advance?',
    areYouOnRoute: 'Are you en route?',
    didYouDeliverTheLoad: 'Did you deliver the load?',
    uploadYourProofOfDeliveryPod: 'Upload your Proof of Delivery (POD)',
    wouldYouLikeToGetPaidFaster: 'Would you like to get paid faster?',
    fuelAdvance: 'Fuel advance',
    getPaidFaster: 'Get paid faster',
    sendRequest: 'Send request',
    fuelAdvanceRequest: {
      title: 'Fuel advance request',
      info: 'Trelvix is partnered with Vavorav Funding to provide fuel advances 7 days a week.\n\n$10 - advances under $500\n$20 - advances $500 - $2000\n$25 - advances over $2000\n\nBy requesting a fuel advance, a representative from Vavorav Funding will be contacting you.',
      error: 'There was an error submitting your request. Please try again later.',
    },
    getPaidFasterRequest: {
      title: 'Get paid faster request',
      info: 'Trelvix is partnered with Vavorav Funding to provide you with immediate access to cash. Quick Pay always keeps you rolling and you no longer have to bear the burden of front-loading fixed costs over a lengthy duration.\n\nBy requesting to get paid faster, a representative from Vavorav Funding will be contacting you.',
      error: 'There was an error submitting your request. Please try again later.',
    },
    requestSent: {
      title: 'Request sent',
      info: 'A representative from Vavorav Funding will be contacting you shortly.',
    },
    unbookThisLoad: {
      title: 'Unbook this load?',
      info: 'Are you sure you want to unbook this load?\n\nAny documents attached to this load will be moved to the "Unsorted" folder.\n\nIf you remove the status from this load, you may not be able to view the load details.',
    },
  },
  rateCheck: {
    saveUpToGal: 'Save up to $0.40/gal',
  },
  accessibility: {
    companyAccordionCard: {
      factorable: '{{preApproved}} Vavorav Funding',
    },
    creditRatingAccordionCard: {
      logo: '{{creditor}} logo',
    },
    loadDetailsCompanyHeader: {
      age: 'Posting age is: {{age}}',
      overEight: 'over 8 hours',
    },
    footerDocumentBar: 'Attached {{documentsQuantity}} documents. Press to open My Documents page.',
  },
};

/**
 * Three outcomes are kept apart: error is for details that could not be loaded, notAvailable for a
 * load that is gone, and blocked for one hidden because of its company. Mixing them up would
 * mislead the reader about whether trying again can help. The blocked text needs companyName, and
 * its button offers the action that lifts the block.
 */
export const loadInfo = {
  error: 'Sorry, there was a problem with loading details for this load.',
  notAvailable: 'Load no longer available',
  blocked: {
    text: 'Load details not shown for blocked company: {{companyName}}',
    button: 'Unblock',
  },
};

/**
 * The cost tiers meet without overlapping: an advance of $499 costs $10, $500 and $2000 both cost
 * $20, and $2001 costs $25. An amount and its description belong together, so edit them as a pair.
 * The warning says that clicking yes leads to a call from the funding partner, which makes it part
 * of the yes choice. In loadNotBooked the title sits beside the answers, so code that lists the
 * reasons by walking the keys has to leave title out.
 */
export const loadFeedback = {
  howToTurnOff: 'If not, click no and let us know why. Your feedback is appreciated.',
  didBook: {
    title: 'Did you book this load?',
    description: "If so, click yes and we'll add it to your saved loads.",
    yes: 'Yes',
  },
  loadNotBooked: {
    title: "Why didn't you book this load?",
    nothing: "I'll try again later",
    notInterested: "I'm just not interested",
    noLongerAvailable: 'Load is no longer available',
    payTooLow: 'Rate was too low',
    detailsIncorrect: 'Load details were wrong',
  },
  wantFuelAdvance: {
    title: 'Want a fuel advance?',
    text: 'Fuel advances available 7 days a week',
    warning: 'By clicking yes, a representative from Vavorav Funding will be contacting you.',
    yes: 'Yes',
    no: 'No',
    costs: {
      cost1: {
        amount: '$10',
        description: 'advances under $500',
      },
      cost2: {
        amount: '$20',
        description: 'advances $500 - $2000',
      },
      cost3: {
        amount: '$25',
        description: 'advances over $2000',
      },
    },
  },
  needPhone: {
    title: 'Phone number required',
  },
  fuelAdvanceSubmitted: {
    title: 'Request submitted successfully',
    text: 'A representative from Vavorav Funding will be contacting you shortly.',
  },
};

/**
 * The dialog title says remove, but the content says unsave: the loads leave the user's saved
 * list, and the text does not claim that the postings themselves are deleted. The failure text
 * speaks of the loads as a group, so it cannot tell the user that some were removed and others
 * were not.
 */
export const myLoads = {
  title: 'My loads',
  deleteDialog: {
    title: 'Remove loads',
    content: 'Are you sure you want to unsave these loads?',
  },
  deleteFailedDialog: {
    title: 'Failed to remove',
    content: 'Your loads were unable to be removed.',
  },
};

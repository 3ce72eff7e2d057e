/**
 * Holds the English texts for bids with offers and counteroffers, for bids that are only sent to a
 * company, and for the notice before a booking on another website. Names in double braces, such as
 * {{amount}}, stand for values put in when a text is used, so they have to match the names the
 * caller passes. Some texts are pieces of a longer one: `introBothActive` ends with "Bids: " and
 * `interactiveBothActive` begins with two line breaks, so another text fits between them. Spaces
 * and line breaks at the ends therefore matter. Where carrier and broker read different words,
 * each has a branch.
 */
export const bids = {
  title: 'Bids',
  titleInteractive: 'Interactive bids',
  infoDialog: {
    title: 'About Bids',
    message: {
      parade:
        'The broker/shipper will respond to your bid via Call, Messaging, or Email. Your bidding history will be available for 2 weeks.',
      interactiveOnly:
        'The broker/shipper will respond to your interactive bid here. Load posters will have the option to Accept or Reject your bid offer and may send counteroffers.',
      introBothActive: 'Depending on the load, bidding on loads will either be interactive or not:\n\nBids: ',
      interactiveBothActive:
        '\n\nInteractive bids: The broker/shipper will respond to your Bid within the “Interactive bids” section of the Bids tool. Load posters will have the option to Accept or Reject your bid offer and may send counteroffers.',
    },
  },
  status: {
    actionRequired: 'Action required',
    confirmed: 'Confirmed',
    assigned: 'Assigned',
    pending: 'Pending',
    rejected: 'Rejected',
    withdrawn: 'Withdrawn',
    unknown: 'Unknown',
  },
  placeBid: {
    title: 'Place bid',
    message: 'Before you bid, please ensure that you meet these requirements.',
    enterBid: 'Enter your bid amount below.',
  },
  editBid: {
    title: 'Edit offer',
    message:
      'Previous offer was placed on {{date}} for {{amount}}.\n\nIn order to edit this offer, fill in the form below.',
  },
  placeCounterOffer: {
    title: 'Counteroffer',
    message:
      'The carrier placed a bid for {{amount}} on {{date}}.\n\nYou may submit your counteroffer by filling in the form below.',
    messageCarrier:
      'The load poster placed a bid for {{amount}} on {{date}}.\n\nYou may submit your counteroffer by filling in the form below.',
  },
  empty: {
    title: 'No bids placed',
    message: {
      broker: 'When carriers place bids on your loads, they will appear here.',
      carrier: 'When you place bids on loads with Interactive Bidding enabled, they will appear here.',
    },
  },
  validation: {
    tooLow: 'Flat rate is too low.',
    sameValue: 'New offer must be different value than previous offer.',
  },
  biddingSummary: {
    title: 'Bidding summary',
  },
  summary: {
    title: 'Bid summary',
    otherParty: 'other party',
    menu: {
      viewLoadDetails: 'View load details',
    },
    bannerMessage: {
      carrier: {
        placedBid: 'When your bid has gotten a response, you can accept and confirm your availability.',
        confirmed: 'Thank you for confirming your availability.',
        assigned: 'For personal reference, this load has been marked as “Assigned” by the load poster.',
      },
      broker: {
        message: 'When a carrier responds to your offer, it will appear here.',
      },
    },
    messages: {
      sentOffer: 'Waiting for {{broker}} to accept or reject your {{amount}} bid.',
      sentOfferAccepted: '{{broker}} has accepted your {{amount}} bid. Please confirm your availability.',
      sentOfferRejected: '{{broker}} has rejected your {{amount}} bid.',
      sentOfferWithdrawn: 'You have withdrawn your {{amount}} offer to {{broker}}',
      sentOfferWithdrawnByBroker: '{{broker}} has withdrawn the {{amount}} offer.',
      offerCanceled: 'The {{amount}} offer between you and {{broker}} was canceled.',
      receivedOfferAccepted: 'Waiting for {{broker}} to confirm.',
      receivedOfferRejected: 'You have rejected the {{amount}} offer by {{broker}}.',
      receivedCounterOffer: '{{broker}} has counteroffered {{amount}}. Please review and respond.',
      carrier: {
        confirmed: "You have confirmed your availability to haul {{broker}}'s load for {{amount}}.",
        assigned: '{{broker}} has assigned this load to you for {{amount}}',
      },
      broker: {
        sendConfirmation: 'Please confirm that the load is still available.',
      },
    },
  },
  bidItem: {
    titles: {
      offer: 'Your offer',
      counterOffer: "Load poster's counteroffer",
      available: 'Load available',
      yourOffer: 'Your offer',
      yourCounteroffer: 'Your counteroffer',
      carrierOffer: "Carrier's offer",
      loadPostCounteroffer: "Load poster's counteroffer",
    },
    failedToUpdate: 'Could not load',
    actions: {
      placeBid: 'Place bid',
      confirm: 'Confirm',
      accept: 'Accept',
      assign: 'Assign',
      counter: 'Counteroffer',
      reject: 'Reject',
      edit: 'Edit',
      cancel: 'Cancel',
    },
    messages: {
      sentOffer:
        'Waiting for load poster to respond to your offer.\n\nYou may edit your bid if necessary. Editing your bid will cause your previous bid to be withdrawn.\n\nIf for any reason you need to cancel this bid offer, please click “Cancel”.',
      receivedOffer: 'You may accept, submit a counteroffer, or reject.',
      carrier: {
        receivedOffer: '{{broker}} has offered {{amount}}. You may accept, submit a counteroffer, or reject.',
        available: 'This load is available for you to place a bid.',
        sentOfferAccepted:
          '{{broker}} has accepted your {{amount}} bid. Confirm your availability to haul this load.',
        receivedOfferAccepted:
          'Waiting for the load poster to confirm that the load is still available.\n\nIf for any reason you need to cancel this bid offer, please click “Cancel”.',
        assigned: 'Drive safely!',
        confirmed: {
          part1: 'You will be contacted by the load poster to complete the booking process.',
          part2:
            'Note: Loads are time-sensitive, so please respond as quickly as possible. Otherwise, you may not be able to haul this load.',
        },
      },
      broker: {
        sentOfferAccepted: 'The carrier has accepted your offer.',
        receivedOfferAccepted: 'Waiting for the carrier to confirm availability.',
        confirmed:
          'The carrier has confirmed availability. Please contact the carrier to complete the booking process.',
        assigned: 'You have assigned this load to the carrier.',
      },
    },
  },
  error: {
    failedToPlaceBid: 'Failed to place bid',
    statusUnknown: 'There was an error processing this bid. Updating the app may resolve this issue.',
    somethingWentWrong: 'Something went wrong',
  },
};

/**
 * A bid goes one way here: the company gets it and answers the bidder directly, so there are no
 * texts for accepting or countering as in `bids`. `previousBidPart2` writes the dollar sign
 * itself, so an amount of 1500 reads "$1500" and has to come without a sign, while
 * `bidItem.message` has none and shows the amount just as it comes. That text has to stay in plain
 * quotes, since in backticks the dollar sign and brace would begin an expression. Labels such as
 * "Company: " end with a space because a value follows. The 2 weeks are also named in
 * `bids.infoDialog.message.parade`, so both have to change together.
 */
export const parade = {
  bid: 'Bid',
  bidSent: 'Bid sent',
  placeBid: {
    bidHeader: 'Before you bid, please ensure that you meet these requirements.',
    title: 'Place bid',
    information: 'Your bid will be sent to the company that posted this load.',
    enter: 'Enter your total bid.',
    postedRate: 'Posted rate:',
    flatRate: 'Flat rate ($) *',
    submit: 'Place bid',
    reSubmitBid: 'Resubmit bid',
    previousBidPart1: 'In order to resubmit this bid, fill in the form below.',
    previousBidPart2: 'Your previous bid was placed on {{date}} for ${{amount}}.',
    companyName: 'Company: ',
    companyDOT: 'DOT#: ',
    equipmentTypes: 'Trailer type: ',
    equipmentSpecs: 'Trailer specs: ',
    commodity: 'Item: ',
    equipmentNotes: 'Notes: ',
    submitBidCallMessage:
      "Submit a bid to reveal this company's phone number. Please tell the broker that you found this load on Trelvix.",
  },
  bidPlaced: {
    title: 'Bid placed',
    part1: 'Your bid for this load has been sent to the company.',
    part2: 'You will be contacted directly if your bid is selected.',
    button: 'Ok',
  },
  failedToPlaceBid: {
    title: 'Failed to place bid',
    content: 'An error occurred while sending a bid to the company.',
  },
  dotPopUp: {
    title: 'Required',
    info: 'To finish placing your bid, please enter your DOT#.',
    textFieldLabel: 'DOT # *',
    button: 'Submit',
    updateStatus: {
      success: 'DOT # updated',
      failure: 'DOT # failed to update',
    },
  },
  bidItem: {
    placedOn: 'Bid placed',
    message: "A bid for {{amount}} was placed on {{broker}}'s load.",
  },
  empty: {
    title: 'No bids placed',
    message:
      'When you submit a bid on a load, those offers will appear here.\n\nBid offers will be available for 2 weeks after being placed.',
  },
};

/**
 * The header comes in two forms with the same words: `vHubPopupHeader` breaks the line before the
 * name, and `vHubMEMPopupHeader` leaves the break to the layout. A change of wording belongs in
 * both. The details promise a new tab, which holds only while the website is opened that way.
 * `vHubBookWithButtonLabel` is just the beginning of a phrase, and whatever completes it has to
 * bring its own space, as the text ends without one.
 */
export const vHub = {
  vHubMEMPopupHeader: "You're leaving Trelvix",
  vHubPopupHeader: "You're leaving \nTrelvix",
  vHubPopupDetails:
    'This Load will be booked through vHub. Please note that their terms and conditions may differ from Trelvix. The website will open in a new tab.',
  vHubPopupSubDetails: 'Trelvix is not responsible for any content on third party websites.',
  vHubPopupButtonLabel: 'Proceed',
  vHubBookWithButtonLabel: 'Book with',
};

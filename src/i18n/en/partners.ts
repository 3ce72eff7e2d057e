/**
 * Supplies the English texts for partner services: instant pay, roadside help, trucking authority,
 * fuel card and fuel advances, plus the request forms they share. T.quotes mirrors this tree.
 * Numbered content pieces carry their own blanks and line breaks: in fuelAdvance.requestSubmitted,
 * content1 ends in "within " and content2 goes on with "15-20 minutes." The {{time}} in
 * submittedToday follows "today" directly, so its value brings its own leading blank, and no value
 * leaves "You submitted a request today." The 50% limit is written out in three texts of
 * fuelAdvance, which must change together. Some paths also stand in LABELS in usage.test.ts.
 */
export const quotes = {
  submitNewRequest: 'Submit new request',
  requestSubmitted: 'Request submitted',
  requestSent: 'Request sent',
  requestCancelled: 'Load was unbooked',
  registrationHeader: 'What best describes you?',
  myDocuments: 'My documents ({{folder}})',
  keyBenefits: 'Key benefits',
  callVavoravFunding: 'Call Vavorav Funding',
  missingPhoneNumber:
    'Please enter your phone number, so an expert from Vavorav Funding will be able to contact you.',
  errorFetchingVavoravFundingStatus:
    'We were unable to fetch your Vavorav Funding status. If the problem persists, please contact support at {{supportPhone}}.',
  getPaidFaster: {
    title: 'Get paid faster',
    subTitle: 'Get paid faster available 7 days a week',
    heading: 'Get paid for your load instantly!',
    subheading: 'Exclusive factoring partner of Trelvix',
    noPreviousRequests: 'Submit your load documents to Vavorav Funding and get paid faster.',
    benefits: {
      item_1: 'Invoice factoring',
      item_2: 'Free fuel cards',
      item_3: 'Fuel lines of credit',
      item_4: 'Working capital loans',
      item_5: 'Fuel advances 7 days a week',
    },
    requestBuilder: {
      request: 'Request get paid faster',
      paymentSchedule: 'Select payment schedule',
      uploadInvoice: 'Upload invoice',
      tfCreatesInvoice: 'Vavorav Funding creates my invoices',
      uploadBillOfLading: 'Upload bill of lading (BOL)',
      fundingSchedule: 'Funding schedule: {{schedule}}',
      specialInstructions: 'Special instructions',
      note: 'Note',
      paymentScheduleSelector: {
        title: 'Select preferred payment schedule',
        dialog: {
          title: 'Preferred payment schedule',
          content:
            'Please select either same day or 24 hour turnaround service.\n\nFees for same day funding are: $25 per transaction',
        },
      },
    },
    requestSubmitted: {
      content1: 'Your documents have been sent to Vavorav Funding.\n\n',
      content2: 'Hours of operation:\n',
      content3: '7am - 9pm PST, 7 days a week',
    },
  },
  roadsideAssistance: {
    title: 'Roadside assistance',
    heading: 'Emergency roadside assistance',
    subheading: 'Available 24 hours a day / 365 days a year',
    alreadySubmitted: 'You previously submitted a request.',
    alreadyRegistered: 'You are already registered, for support and questions, please call.',
    resubmitMessage: 'If you haven’t been contacted yet, please re-submit, or call Rig Nation.',
    callZevAzizez: 'Call Rig Nation',
    resubmitLink: 'Resubmit',
    requestMessage:
      'Your details have been sent, a representative from Rig Nation will be contacting you and explaining their services.',
    benefits: {
      item_1: 'Towing assistance',
      item_2: 'Flat tire assistance',
      item_3: 'Tire replacement assistance',
      item_4: 'Oil, fluid and water delivery service',
      item_5: 'Extrication/winching assistance',
      item_6: 'Fuel delivery service',
      item_7: 'Lock-out/replacement key',
      item_8: 'Battery assistance',
      item_9: 'Extended heavy duty warranty',
    },
  },
  truckingAuthority: {
    title: 'Trucking authority',
    heading: 'Get help with trucking authority',
    subheading: 'Exclusive trucking authority partner',
    reliableDocumentManagement: 'Reliable document management to get you on the road',
    messageBodyP1:
      'Looking to file your own authority, request name changes, file BOCs and more… our trucking authority partner can help.',
    messageBodyP2:
      'Vizeviziv & Associates is a full-service authority company with over 30 years of experience specializing in all things paperwork when dealing with the FMCSA and USDOT.',
    alreadySubmitted: 'You previously submitted a request.',
    alreadyRegistered: 'You are already registered, for support and questions, please call.',
    resubmitMessage: 'If you haven’t been contacted yet, please re-submit, or call Vizeviziv & Associates.',
    bannerSubmit: 'Submit request',
    callVizeviziv: 'Call Vizeviziv',
    resubmitLink: 'Resubmit',
    requestMessage:
      'Your details have been sent, a representative from Vizeviziv & Associates will be contacting you and explaining their services.',
    buttonRequest: 'Request free consultation',
  },
  saveAtThePump: {
    title: 'Save at the pump',
    heading: 'Introducing the Trelvix Fuel Card',
    registrationSubmitted:
      'Your details have been sent, and a representative from Vavorav Funding will be contacting you to explain all features.\n\n',
    benefits: {
      item_1: 'Free to enroll, no set-up or monthly fees',
      item_2: 'Huge discounts of $0.10 - $0.40 per gallon',
      item_3: 'Fuel lines of credit',
      item_4: 'IFTA tax reporting',
      item_5: 'Accepted at over 14,000 locations nationwide',
    },
  },
  fuelAdvance: {
    title: 'Fuel advance',
    heading: 'Rates starting as low as $10.00!',
    noPreviousRequests: 'Submit your load documents to Vavorav Funding for a fuel advance.',
    subTitle: 'Fuel advances available 7 days a week',
    benefits: {
      item_1: 'Service within 15 minutes of loading',
      item_2: 'Haul more loads without waiting to get paid',
      item_3: 'Improve cash flow',
      item_4: 'Vavorav Funding can provide up to 50% of your freight rate',
      item_5: 'Available 7 days a week',
    },
    requestBuilder: {
      request: 'Request a fuel advance',
      enterAmount: 'Enter desired amount',
      howReceiveFunds: 'How would you like your funds?',
      uploadDeliveryDocument: 'Upload bill of lading or proof of delivery',
      amount: 'Amount: {{amount}}',
      receivedBy: 'Received by: {{receivedBy}}',
      funds: 'Funds',
      dialog: {
        title: 'Requested amounts',
        content1:
          'Receive up to 50% of the freight rate within minutes by money code, fuel card, or other method.',
        content2: 'Trelvix Fuel Advance Rates',
        content3: '$10 - advances under $500',
        content4: '$20 - advances $500 - $2000',
        content5: '$25 - advances over $2000',
      },
      amountInput: {
        title: 'Amount',
        subtitle: 'Enter desired amount (max. 50% of freight rate)',
        inputPlaceholder: 'Amount ($)',
      },
      fundingTypes: {
        title: 'How would you like your funds?',
      },
    },
    requestSubmitted: {
      content1: 'Your documents have been sent to Vavorav Funding.\n\nAdvances will be processed within ',
      content2: '15-20 minutes.\n\n',
      content3: '7am - 9pm PST, 7 days a week\n\nIf we have any questions, we will contact you right away.',
    },
  },
  quotesList: {
    requestSent: 'Request sent:',
  },
  requestBuilderCommon: {
    loadNumberSelector: {
      title: 'Select load folder',
      subtitle1: 'Create a new load folder to store your documents',
      subtitle2: 'Select existing load folder',
      inputPlaceholder: 'Enter load folder name',
      loadAlreadyExists: {
        title: 'Folder already exists',
        message: 'A folder with this name already exists. Please select it from the list below.',
      },
    },
    requestSent: 'Request sent: {{date}}',
    selectLoad: 'Select load folder',
    uploadRateConfirmation: 'Upload rate confirmation',
    submitRequest: 'Submit request',
    folder: 'Folder: {{loadNumber}}',
    document: 'Document: {{document}}',
  },
  advisoryMessage: {
    submitted: {
      header: 'You previously submitted a request.',
      content: "If you haven't been contacted yet, please resubmit, or call Vavorav Funding.",
    },
    submittedToday: 'You submitted a request today{{time}}.',
    registered: 'For fuel card support and questions, please call.',
  },
  confirmationDialog: {
    success: 'Your request has been submitted.',
    failure: 'There was an error submitting your request. Please try again later.',
  },
};

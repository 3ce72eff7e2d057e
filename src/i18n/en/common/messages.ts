/**
 * Provides the text for chat conversations and for the separate inbox of notices, which merge into
 * common as two independent groups. Several sentences are stored in pieces, so their edge spaces
 * and line breaks matter: deniedPopupContent joins to "go to your Settings and allow
 * notifications" only because part1 ends and part3 begins with a space. The mainMessage text ends
 * in a line break since the shared name, company, MC# & DOT# and contact entries are read as a
 * list after it. lastOnline starts with a spaced bullet, so it is meant to follow other text; "5
 * min" gives " • Last online 5 min ago".
 */
export const conversations = {
  titleTvxConnect: 'TvxConnect',
  title: 'Messages',
  typeHereBox: 'Type here',
  button: 'Message',
  errorSendingMessage: 'There was an error sending your message. Please try again.',
  userOfflineMessage:
    'Messages will be delivered via email if they are unread for more than 5 minutes. Please call if the issue is urgent.',
  newConversation: {
    mainMessage:
      'Start your conversation with this company by asking some questions about this load or about their onboarding procedures. \n\nWe will automatically share the following information with your message:\n',
    sharedName: 'your name',
    sharedCompany: 'your company name',
    sharedMC: 'MC# & DOT#',
    sharedPhoneEmail: 'your phone & email',
  },
  empty: {
    title: 'No messages',
    unreadTitle: 'No unread messages',
    viewAllMessages: 'View all messages',
    unreadSubtitle: 'Messages that you have not read appear here.',
    subtitleCarrier_part1:
      'TvxConnect helps you contact brokers faster and easier than ever - before you even need to pick up the phone!',
    subtitleCarrier_part2:
      'You can start a conversation through Load Details when the Message button is available next to the Call button.',
    subtitleCarrier_part3: 'After you start a conversation, new messages will appear here.',
    subtitleBroker: 'When a carrier sends you a message, it will appear here.',
  },
  unavailable: {
    title: 'Messaging unavailable',
    subtitle: 'Messages are not available right now. Please try again later.',
  },
  attachmentsDialog: {
    title: 'Attachments',
    options: {
      select: 'My documents',
      add: 'Add new document',
    },
  },
  viewAttachment: {
    error: 'Sorry, there was an error opening this attachment.',
  },
  sendAttachments: {
    pickerTitle: 'Select attachments',
    messageTitle: 'Message',
    messagePlaceholder: 'Add message',
    sendAttachmentsTitle: 'Send attachments',
    error: 'Sorry, there was an error sending your attachments.',
  },
  status: {
    lastOnline: ' • Last online {{offlineTime}} ago',
  },
  filter: {
    all: 'All',
    unread: 'Unread',
  },
  chip: {
    loadDetails: 'Load details',
    contactInfo: 'Contact info',
    online: 'Online',
    offline: 'Offline',
  },
  contactInfo: {
    title: 'Contact info',
    agent: 'Agent',
    carrier: 'Carrier',
    phoneNumber: 'Phone',
    authorityList: 'Authority',
    authorityBroker: 'Broker authority',
    authIssuance: 'Authority issuance',
    mc: 'MC#',
    usDot: 'USDOT#',
    moreDetails: 'More details',
    company: 'Company',
    cityState: 'City/State',
    broker: {
      authority: 'Authority',
    },
  },
  notificationBanner: {
    content: 'Turn on notifications so you never miss a message',
    activate: 'Activate',
    deniedPopupTitle: 'Notifications disabled',
    deniedPopupContent: {
      part1: 'To receive new messages, go to your ',
      part2: 'Settings',
      part3: ' and allow notifications for Trelvix.',
    },
  },
  disabled: {
    broker: {
      title: 'Messaging is disabled',
      intro: 'Messaging may be disabled for one of these reasons:',
      reason1: 'Your account is not verified',
      reason2: 'Your company profile is not complete',
      reason3: 'Your membership does not include messaging',
      subtitle: 'For more information, please contact us.',
      callText: 'Call {{number}}',
    },
    wholeFeature: {
      title: 'Messaging is disabled',
      subtitle: 'Messaging is temporarily unavailable. Please try again later.',
    },
  },
  markAllAsRead: {
    title: 'Mark all messages as read',
    success: 'All unread messages have been marked as read.',
    failure: 'Failed to mark all unread messages as read.',
  },
};

/**
 * Clearing and deleting have separate result messages because they differ in scope: the clear
 * strings speak of all inbox messages, the delete strings of a single one. Only clearing has a
 * confirmation question here. The category labels from serviceRelated to promotion are plain names
 * with no slots, and emptyList is the text for an inbox with nothing in it.
 */
export const inbox = {
  title: 'Inbox',
  clearConfirmation: 'Are you sure you want to clear the inbox?',
  serviceRelated: 'Service Related',
  notice: 'Notice',
  announcement: 'Announcement',
  newsletter: 'Newsletter',
  promotion: 'Promotion',
  clearSuccess: 'Inbox messages were cleared successfully',
  clearFailure: 'An error occurred when clearing inbox messages',
  deleteSuccess: 'Inbox message was deleted successfully',
  deleteFailure: 'An error occurred when deleting inbox message',
  emptyList: {
    title: 'Inbox is empty',
    content: 'We didn`t find anything to show here',
  },
};

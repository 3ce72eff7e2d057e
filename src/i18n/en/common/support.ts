/**
 * Supplies the help screen's text and the membership level names. Service codes and screen sharing
 * each have their own generateCode label, although the wording is the same, because they are
 * separate features whose codes serve different purposes: one helps support find an account, the
 * other starts a remote session. In endSession.title the line break is deliberate layout, so a
 * single-line header would need different text.
 */
export const help = {
  title: 'Help',
  faq: 'FAQs',
  videoTutorials: 'Video tutorials',
  serviceCode: {
    serviceCodeTitle: 'Service code',
    generateCode: 'Generate code',
    description:
      'Service codes are a helpful way for our Trelvix support team to locate and troubleshoot accounts quicker. If you need technical assistance, please ensure that you are speaking to a representative and have your service code ready.',
  },
  screenSharing: {
    title: 'Screen sharing',
    generateCode: 'Generate code',
    description:
      'Screen sharing will allow a Trelvix representative to better help you with troubleshooting. To activate the screen share, please call our Customer Support and provide them with your sharing code.',
    endSession: {
      title: 'End remote support\nsession',
      description: 'Do you want to stop this screen sharing session?',
    },
    startSession: {
      title: 'Support request',
      description: 'A Trelvix support agent wants to start a screen sharing session with you. Do you accept?',
      reject: 'Reject',
      accept: 'Accept',
    },
  },
};

/**
 * Keys are lower case and lookups are case-sensitive, so a role value such as "Premium" must be
 * lowered before it is used as a key. These are labels only and grant nothing.
 */
export const userRoles = {
  premium: 'Premium',
  standard: 'Standard',
  basic: 'Basic',
  member: 'Member',
};

/** Takes every notification of the app off the phone's list. */
export const clearPostedNotifications = async (): Promise<void> => {
  const { dismissAllNotificationsAsync } = await import('expo-notifications');
  await dismissAllNotificationsAsync();
};

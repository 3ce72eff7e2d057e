/** The page posts no notifications. */
export const clearPostedNotifications = async (): Promise<void> => undefined;

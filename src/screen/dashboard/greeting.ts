import { T, t } from '@/i18n/t';

const messages = Object.values(T.dashboard.userMessages);

/** One greeting for each day. */
export const getDashboardMessage = (name: string, date = new Date()): string => {
  const message = messages[(date.getDate() - 1) % messages.length];
  // A user without a name is greeted without a gap.
  return message ? t(message, { name }).replace(' ,', ',') : '';
};

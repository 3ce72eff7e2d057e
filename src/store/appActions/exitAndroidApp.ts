import { leaveApp } from '@/platform/systemBack';

/** For a back handler: the press is dealt with. */
export const exitAndroidApp = () => {
  leaveApp();
  return true;
};

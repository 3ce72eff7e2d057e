import { Share } from 'react-native';
import type { ShareContent } from './share.types';

export const share = async ({ title, message, url }: ShareContent) => {
  const result = await Share.share({ title, message: url ? `${message}\n${url}` : message });
  return result.action !== Share.dismissedAction;
};

/*
 * Opens the phone's share sheet with the address on a line of its own below the message, and tells
 * how it ended.
 */
import { Share } from 'react-native';
import type { ShareContent, ShareOutcome } from './share.types';

export const share = async ({ title, message, url }: ShareContent): Promise<ShareOutcome> => {
  const text = url ? `${message}\n${url}` : message;
  const result = await Share.share({ title, message: text }, { subject: title });
  // Android does not report a dismissal, so a closed sheet counts as shared there.
  return result.action === Share.dismissedAction ? 'dismissed' : 'shared';
};

/** The phone's sheet offers to copy, too. */
export const copyText = async (text: string) => void (await Share.share({ message: text }));

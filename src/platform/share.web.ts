/*
 * Offers the browser's share dialog and its clipboard; a browser without sharing, or any error
 * other than an AbortError, gives 'refused' instead of a rejection.
 */
import type { ShareContent, ShareOutcome } from './share.types';

export const share = async ({ title, message, url }: ShareContent): Promise<ShareOutcome> => {
  if (typeof navigator.share !== 'function') return 'refused';
  try {
    await navigator.share({ title, text: message, url });
    return 'shared';
  } catch (error) {
    return error instanceof DOMException && error.name === 'AbortError' ? 'dismissed' : 'refused';
  }
};

export const copyText = (text: string) => navigator.clipboard.writeText(text);

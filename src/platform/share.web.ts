import type { ShareContent } from './share.types';

/** The browser's own sheet where there is one, else the clipboard. Resolves to whether the text went anywhere. */
export const share = async ({ title, message, url }: ShareContent): Promise<boolean> => {
  if (typeof navigator.share !== 'function') {
    await navigator.clipboard.writeText(url ? `${message}\n${url}` : message);
    return true;
  }
  try {
    await navigator.share({ title, text: message, url });
    return true;
  } catch {
    return false;
  }
};

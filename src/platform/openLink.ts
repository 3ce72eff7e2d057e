import { links } from './links';

/**
 * Answers false when there is no app for the address, and rejects when there is one that fails. Opens before it asks:
 * phones deny knowing an app whose kind of address they were not told of when the app was built.
 */
export const openLink = async (url: string): Promise<boolean> => {
  try {
    await links.open(url);
    return true;
  } catch (error) {
    if (await links.canOpen(url)) throw error;
    return false;
  }
};

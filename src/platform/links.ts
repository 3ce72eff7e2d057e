/*
 * Hands addresses to the phone and receives those that reach the app. Both open and canOpen test
 * for refused schemes first, so a refused address never gets to Linking.
 */
import { Linking } from 'react-native';
import type { Links } from './links.types';
import { isRefusedLink } from './refusedLinks';

export const links: Links = {
  open: async url => {
    if (isRefusedLink(url)) throw new Error('This kind of link is not opened');
    await Linking.openURL(url);
  },
  canOpen: async url => !isRefusedLink(url) && Linking.canOpenURL(url),
  getInitial: () => Linking.getInitialURL(),
  subscribe: listener => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  openAppSettings: () => Linking.openSettings(),
};

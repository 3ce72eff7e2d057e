import { Linking } from 'react-native';
import type { Links } from './links.types';

export const links: Links = {
  open: async url => {
    await Linking.openURL(url);
  },
  canOpen: url => Linking.canOpenURL(url),
  getInitial: () => Linking.getInitialURL(),
  subscribe: listener => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  openAppSettings: () => Linking.openSettings(),
};

import type { Links } from './links.types';
import { isRefusedLink } from './refusedLinks';

const isWebPage = /^https?:/i;

export const links: Links = {
  open: async url => {
    if (isRefusedLink(url)) throw new Error('This kind of link is not opened');
    if (isWebPage.test(url)) window.open(url, '_blank', 'noopener,noreferrer');
    else window.location.assign(url);
  },
  canOpen: async url => !isRefusedLink(url),
  getInitial: async () => {
    const { href, pathname } = window.location;
    // Read once, as on a phone: after a reload the same link would ask again.
    window.history.replaceState(window.history.state, '', pathname);
    return href;
  },
  subscribe: () => () => undefined,
  /** A page cannot open the browser's settings; whoever asks says where they are. */
  openAppSettings: async () => {
    throw new Error('The browser keeps its settings to itself');
  },
};

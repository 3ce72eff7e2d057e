/*
 * Gives markdown texts one handler for pressed links. An address is first matched against the
 * app's own names for settings and support; what matches none of them is opened as it stands, as a
 * browser link.
 */
import { useCallback } from 'react';
import { T, t, type TextKey } from '@/i18n/t';
import { useUrlLink } from '@/component/ui/hooks/urlLinks';
import { openAppSettings } from '@/store/appActions/appSettings';
import { GENERAL_CONTACT_PHONE_NUMBER, SUPPORT_EMAIL } from '@/util/domain/links';

/** Texts name the support by these, so that its addresses stay settings. */
const supportLinks: Partial<Record<string, { url: string; appName: TextKey }>> = {
  'tvxhelp://email': {
    url: `mailto:${SUPPORT_EMAIL}?Subject=Privacy%20Policy`,
    appName: T.common.email,
  },
  'tvxhelp://mail': { url: `mailto:${SUPPORT_EMAIL}`, appName: T.common.email },
  'tvxhelp://tel': { url: `tel://${GENERAL_CONTACT_PHONE_NUMBER}`, appName: T.common.phone },
};

export const useMarkdownLink = () => {
  const openUrl = useUrlLink();
  return useCallback(
    (address: string) => {
      // The match is exact, so an address with anything added to it is opened as an ordinary link.
      // `openUrl` returns a function, hence the second pair of brackets.
      const support = supportLinks[address];
      if (address === 'tvxhelp://locationsettings') openAppSettings();
      else if (support) openUrl(support.url, t(support.appName))();
      else openUrl(address, 'browser')();
    },
    [openUrl],
  );
};

import { useCallback } from 'react';
import { T, t, type TextKey, type TextValues } from '@/i18n/t';
import { openLink } from '@/platform/openLink';
import { ErrorReportSeverity, reportError } from '@/reporting/reportError';
import { displayToast } from '@/store/toast/actions';
import { websiteAddress } from '@/util/domain/links';
import { useDispatch } from './store';

const { notSupported, unableToOpen, unableToOpenWebsite } = T.general.errors;

const useOpenLink = () => {
  const dispatch = useDispatch();
  return useCallback(
    async (url: string | undefined, failure: TextKey, names: TextValues) => {
      const tell = (key: TextKey) => dispatch(displayToast(t(key, names), Date.now()));
      try {
        if (!url || !(await openLink(url))) tell(notSupported);
      } catch (error) {
        tell(failure);
        reportError(error, undefined, ErrorReportSeverity.Warning);
      }
    },
    [dispatch],
  );
};

/** Makes press handlers that hand an address to another app and say so when that app is missing. */
export const useUrlLink = () => {
  const open = useOpenLink();
  return useCallback(
    (url: string, appName: string) => () => void open(url, unableToOpen, { appName }),
    [open],
  );
};

/** The same for a website, written with or without its scheme. */
export const useWebsiteUrlLink = () => {
  const open = useOpenLink();
  return useCallback(
    (host: string, website: string) => () =>
      void open(websiteAddress(host), unableToOpenWebsite, { website, appName: website }),
    [open],
  );
};

/*
 * Gives a callback that turns an address found in a help text into an action. The app's own
 * addresses are compared as whole strings and lead to mail, phone, feedback, a screen or the
 * settings; the rest go to the browser branch, where isOpened checks their scheme.
 */
import { useCallback } from 'react';
import { useVavoravfundingNavigation } from '@/component/partners/offers';
import { useSelector } from '@/component/ui/hooks/store';
import { useUrlLink } from '@/component/ui/hooks/urlLinks';
import { T, t } from '@/i18n/t';
import { presentFeedbackUI } from '@/reporting/feedback';
import { openAppSettings } from '@/store/appActions/appSettings';
import { GENERAL_CONTACT_PHONE_NUMBER, SUPPORT_EMAIL } from '@/util/domain/links';
import { NavigateUtil } from '@/wiring/navigateUtil';

/** The service's texts may name any address; only these are a reader's business. */
const isOpened = (address: string) => /^(https?|mailto|tel):/i.test(address);

/** Texts name the support and places in the app by addresses of their own, so that the real ones stay settings. */
export const useMarkdownLink = () => {
  // What openUrl returns is a function that still has to be called, hence the second pair of
  // brackets below. The feedback form gets openUrl itself.
  const openUrl = useUrlLink();
  const { getPaidFasterRoute } = useVavoravfundingNavigation();
  const isSignedIn = useSelector(({ authentication }) => authentication.isLoggedIn);
  const email = useSelector(({ user }) => user.profile?.payload?.email) ?? '';
  return useCallback(
    (address: string) => {
      switch (address) {
        case 'tvxhelp://email':
          return openUrl(`mailto:${SUPPORT_EMAIL}?Subject=Privacy%20Policy`, t(T.common.email))();
        case 'tvxhelp://mail':
          return openUrl(`mailto:${SUPPORT_EMAIL}`, t(T.common.email))();
        case 'tvxhelp://tel':
          return openUrl(`tel://${GENERAL_CONTACT_PHONE_NUMBER}`, t(T.common.phone))();
        case 'tvxhelp://reportbug':
          return presentFeedbackUI(email, openUrl);
        case 'tvxhelp://getpaidfaster':
          // For a reader who is not signed in, the tap does nothing.
          return isSignedIn ? NavigateUtil.navigator.push(getPaidFasterRoute) : undefined;
        case 'tvxhelp://locationsettings':
          return openAppSettings();
        default:
          // An unknown tvxhelp address ends here as well, fails the check and is not passed on as
          // written.
          return openUrl(isOpened(address) ? address : '', 'browser')();
      }
    },
    [email, getPaidFasterRoute, isSignedIn, openUrl],
  );
};

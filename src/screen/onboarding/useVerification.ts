/*
 * Offers two requests, a check of the user settings and a resend of the e-mail, and derives the
 * one error text that fits the last of them. The results come back through the store: a change to
 * verified loads the user and the trucks and pushes the post-login loader, while a sent e-mail
 * shows a toast.
 */
import { useCallback, useState } from 'react';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { T, t } from '@/i18n/t';
import { resendConfirmationEmail } from '@/store/authentication/actions';
import { fetchUserSettings } from '@/store/settings/actions';
import { saysEmailIsUnverified } from '@/store/settings/reducer';
import { displayToast } from '@/store/toast/actions';
import { fetchTrucks } from '@/store/trucks/actions';
import { fetchUser } from '@/store/user/actions';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

enum VerificationRequestType {
  CHECK_IF_VERIFIED,
  RESEND_VERIFICATION_EMAIL,
}

/** Asks whether the e-mail is verified by now, or for another e-mail, and goes on as soon as it is. */
export const useVerification = () => {
  const dispatch = useDispatch();
  const settings = useSelector(state => state.settings);
  const confirmationEmail = useSelector(state => state.authentication.confirmationEmail);
  // Undefined until the first request, so an error that was in the store before does not show.
  const [lastRequest, setLastRequest] = useState<VerificationRequestType>();
  const isChecking = settings.isLoadingUserSettings;

  useOutcome(confirmationEmail, undefined, ({ isSuccess, time }) => {
    if (isSuccess) dispatch(displayToast(t(T.emailVerification.emailSent), time));
  });

  useDidUpdate(() => {
    // The effect follows any change of the flag, and a change away from verified must not lead on.
    if (!settings.isEmailVerified) return;
    dispatch(fetchUser(true, true));
    // Refused as long as the e-mail was not verified.
    dispatch(fetchTrucks());
    NavigateUtil.navigator.push(NavigationRoutes.PostLoginLoader);
  }, [settings.isEmailVerified]);

  // The link in the e-mail checks too.
  useDidUpdate(() => {
    if (isChecking) setLastRequest(VerificationRequestType.CHECK_IF_VERIFIED);
  }, [isChecking]);

  const errorText = () => {
    if (isChecking || confirmationEmail?.isRunning || lastRequest === undefined) return '';
    // Only the last request counts: after a resend, the error of an earlier check may still be in
    // the settings but is not shown.
    if (lastRequest === VerificationRequestType.RESEND_VERIFICATION_EMAIL)
      return confirmationEmail?.isSuccess ? '' : t(T.emailVerification.emailSentError);
    if (!settings.userSettingsError) return '';
    // A refusal because of the unverified e-mail gets its own text, any other error the general
    // title.
    return t(
      saysEmailIsUnverified(settings.userSettingsError)
        ? T.emailVerification.error
        : T.general.genericErrorPage.title,
    );
  };

  return {
    error: errorText(),
    isChecking,
    check: useCallback(() => {
      dispatch(fetchUserSettings(true));
    }, [dispatch]),
    resend: useCallback(() => {
      dispatch(resendConfirmationEmail());
      setLastRequest(VerificationRequestType.RESEND_VERIFICATION_EMAIL);
    }, [dispatch]),
  };
};

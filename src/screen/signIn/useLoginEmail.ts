/*
 * Supplies the text of the sign-in's e-mail field and its setter. Local state holds a linked,
 * passed or typed address; as long as it is undefined, the stored one shows through.
 */
import { useEffect, useState } from 'react';
import { useOnOpen } from '@/component/ui/hooks/rendering';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useRouteParams } from '@/component/ui/navigation/useNavigation';
import { retrieveUserLogin } from '@/store/registration/actions';
import { clearVerifiedLoginEmail } from '@/store/status/actions';
import type { NavigationRoutes } from '@/wiring/routes';
import { EMAIL_PARAM } from './params';

/** The e-mail field's text: what the user typed or a link named, before that the e-mail of the last sign-in. */
export const useLoginEmail = (): [email: string, setEmail: (email: string) => void] => {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const linkedEmail = useSelector(({ status }) => status.verifiedLoginEmail);
  const storedEmail = useSelector(({ registration }) => registration.userEmail);
  const { [EMAIL_PARAM]: typedBefore } = useRouteParams<NavigationRoutes.Login>();
  const [email, setEmail] = useState(linkedEmail ?? typedBefore);

  // With a linked address at hand the stored login is not needed, so the lookup is skipped.
  useOnOpen(() => {
    if (linkedEmail === undefined) dispatch(retrieveUserLogin());
  });

  useEffect(() => {
    // The address is copied before it is cleared. Clearing runs the effect once more, and this
    // guard then ends it while the copy stays.
    if (!isFocused || linkedEmail === undefined) return;
    setEmail(linkedEmail);
    dispatch(clearVerifiedLoginEmail());
  }, [dispatch, isFocused, linkedEmail]);

  // With ?? a field the user has emptied stays empty; || would bring the stored address back.
  return [email ?? storedEmail.trim(), setEmail];
};

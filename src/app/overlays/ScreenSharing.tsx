/*
 * Connects the co-browsing kit with the store and the user. The kit's events keep the session in
 * the store and raise a request, which becomes a consent dialog once no other dialog is open.
 * While a session is active, a round button at the right edge lets the user end it after a
 * confirmation. Signing out ends it too.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { CloseIcon } from '@/component/ui/icon/basic';
import { Color } from '@/component/ui/theme/colors';
import { ElementSize } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import { coBrowsing } from '@/platform/coBrowsing';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { ActionType, createNoButton, createYesButton } from '@/store/dialog/buttons';
import {
  clearScreenSharingSession,
  saveScreenSharingCode,
  updateScreenSharingSession,
} from '@/store/screenSharing';

const { startSession, endSession } = T.common.help.screenSharing;

/** Passwords and the codes that prove who the user is. */
const SECRET_VIEWS = ['password_input', 'code'];

/** Keeps the store informed about the kit's session; gives whether an agent waits for the user's consent. */
const useSession = () => {
  const dispatch = useDispatch();
  const [isAsked, setIsAsked] = useState(false);
  useEffect(() => {
    // The kit is started and the secret views are masked before the handlers are registered, and
    // so before a request can be accepted here.
    coBrowsing.start();
    coBrowsing.maskViews(SECRET_VIEWS);
    const subscriptions = [
      coBrowsing.onRequest(() => setIsAsked(true)),
      coBrowsing.onUpdate(session => {
        dispatch(updateScreenSharingSession(session));
        // An update without a code leaves the saved one as it is.
        if (session.code) dispatch(saveScreenSharingCode(session.code));
      }),
      coBrowsing.onEnd(() => {
        // A request that ends while it still waits for a free dialog must not be put to the user
        // any more.
        setIsAsked(false);
        dispatch(clearScreenSharingSession());
      }),
    ];
    return () => subscriptions.forEach(unsubscribe => unsubscribe());
  }, [dispatch]);
  // The second item is a new function on each render, so an effect that listed it would run each
  // time.
  return [isAsked, () => setIsAsked(false)] as const;
};

/** Tells the agent with whom he speaks, and nobody after the sign-out. */
const useUserData = () => {
  const { email, firstName = '', lastName = '' } = useSelector(({ user }) => user.profile?.payload) ?? {};
  const isSignedIn = useSelector(({ authentication }) => authentication.isLoggedIn);
  useEffect(() => {
    // Without an address the whole record is left out, and the kit is given undefined. The names
    // default to empty texts, so a missing one does not show up as "undefined" in the ID.
    const user = email && { device_name: email, user_email: email, user_id: `${firstName} ${lastName}` };
    coBrowsing.setUserData(user || undefined);
  }, [email, firstName, lastName]);
  useDidUpdate(() => {
    if (!isSignedIn) coBrowsing.end();
  }, [isSignedIn]);
};

/** Lets a support agent see the screen, with the user's consent and for as long as he likes. */
export const ScreenSharing = () => {
  const dispatch = useDispatch();
  const { height } = useWindowDimensions();
  const isDialogShown = useSelector(({ dialog }) => dialog.show);
  // Without a session this is false, just as with one in another state.
  const isActive = useSelector(({ screenSharing }) => screenSharing.session?.state === 'active');
  const [isAsked, setAnswered] = useSession();
  useUserData();

  // The app has one dialog: the agent waits until it is free.
  const canAsk = isAsked && !isDialogShown;
  // Runs when canAsk changes, and acts only when it turns true.
  useEffect(() => {
    if (!canAsk) return;
    // The request is used up before the dialog opens. If it stayed set, closing the dialog would
    // make canAsk true again and the same question would come back.
    setAnswered();
    const button = (testID: string, label: string, answer: () => void) => ({
      testID,
      label,
      accessibilityLabel: label,
      actionType: ActionType.primary,
      action: () => {
        // The question is closed before the answer is passed on, for both buttons alike.
        dispatch(dismissDialog());
        answer();
      },
    });
    dispatch(
      showDialog({
        title: t(startSession.title),
        content: t(startSession.description),
        dismissable: false,
        hasCloseButton: true,
        buttons: [
          button('reject_button', t(startSession.reject), coBrowsing.end),
          button('accept_button', t(startSession.accept), coBrowsing.activate),
        ],
      }),
    );
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each request
  }, [canAsk]);

  // The end button gives way to an open dialog, its own confirmation included. This return has to
  // stay below the hooks, which must run on each render.
  if (!isActive || isDialogShown) return null;
  const close = () => dispatch(dismissDialog());
  // A tap only asks; the session goes on until the user says yes.
  const askToEnd = () =>
    dispatch(
      showDialog({
        title: t(endSession.title),
        content: t(endSession.description),
        dismissable: true,
        hasCloseButton: true,
        buttons: [
          createYesButton(() => {
            coBrowsing.end();
            close();
          }),
          createNoButton(close),
        ],
      }),
    );
  // The button's upper edge lies at half the window's height, at 400 for a height of 800, and
  // moves when the window's size changes.
  return (
    <View style={[styles.place, { top: height / 2 }]}>
      <Touchable
        accessibilityLabel={t(endSession.title)}
        borderless
        onPress={askToEnd}
        style={styles.button}
        testID="screensharing_end_wrapper"
      >
        <CloseIcon stroke={Color.WHITE} />
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 8 },
  button: {
    width: ElementSize.ButtonHeight,
    height: ElementSize.ButtonHeight,
    borderRadius: ElementSize.ButtonHeight / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ea5b50',
  },
});

/*
 * Greets a signed-out user and leads on to sign-up or sign-in. Two hooks work beside the visible
 * part, both driven by the store: one opens the disclaimer until it is accepted, the other moves
 * on to the sign-in when a link has brought an e-mail. Both hold back until the login check has
 * ended with nobody signed in. The screen keeps no state of its own, and the service code line is
 * drawn from the store as well.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ServiceCodeDisposer } from '@/component/signIn/serviceCode/ServiceCodeDisposer';
import { Button, OutlinedButton } from '@/component/ui/button/Button';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { SmallBodyBold, TextContentBold } from '@/component/ui/text/texts';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { ThemedStatusBar } from '@/component/ui/theme/ThemedStatusBar';
import { Spacing } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import { Device } from '@/platform/device';
import { disclaimerAccepted } from '@/store/applicationSettings/actions';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { ActionType } from '@/store/dialog/buttons';
import { shouldRequestServiceCode } from '@/store/serviceCode/actions';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { WelcomeCarousel } from './WelcomeCarousel';

const { disclaimer, getStarted } = T.welcome;

/**
 * Only builds the action, which the caller has to dispatch. The dialog has a single button and
 * cannot be dismissed, so agreeing is the one way on that it offers.
 */
const showDisclaimer = (onAgree: () => void) =>
  showDialog({
    title: t(disclaimer.title),
    subtitle: t(disclaimer.subtitle),
    content: t(disclaimer.content),
    buttons: [
      {
        testID: 'agree_button',
        label: t(disclaimer.agree),
        accessibilityLabel: t(disclaimer.agree),
        actionType: ActionType.primary,
        action: onAgree,
      },
    ],
    dismissable: false,
  });

/** The navigator stands here while the start still finds out who is signed in; that user is not to be greeted. */
const useIsSignedOut = () =>
  useSelector(({ authentication }) => authentication.isLoginChecked && !authentication.isLoggedIn);

const useDisclaimer = () => {
  const dispatch = useDispatch();
  const isSignedOut = useIsSignedOut();
  const isAccepted = useSelector(({ applicationSettings }) => applicationSettings.didAcceptDisclaimer);
  // During the start isLoginChecked is still false and nothing happens. When the check ends
  // without a user, the effect runs again and opens the dialog, unless the disclaimer was accepted
  // earlier.
  useEffect(() => {
    if (!isSignedOut || isAccepted) return;
    // Two separate steps: the first records the acceptance, the second takes the dialog away. The
    // guard above reads didAcceptDisclaimer, so closing the dialog alone would not keep it from
    // opening on a later visit.
    const agree = () => {
      dispatch(disclaimerAccepted());
      dispatch(dismissDialog());
    };
    dispatch(showDisclaimer(agree));
  }, [dispatch, isAccepted, isSignedOut]);
};

/** A link that names an account leads on to the sign-in, which takes the address from the store. */
const useLinkedEmail = () => {
  const navigation = useNavigation();
  const isSignedOut = useIsSignedOut();
  // This screen can stay mounted beneath others. Without the focus check, a link that arrives
  // while another screen is on top would push the sign-in from here as well.
  const isFocused = useIsFocused();
  // Selecting a boolean instead of the address means that one address replacing another does not
  // run the effect again; only the change between none and some does.
  const hasLinkedEmail = useSelector(({ status }) => status.verifiedLoginEmail !== undefined);
  // The address is left in the store on purpose: useLoginEmail copies and then clears it once the
  // sign-in has focus. Clearing it here would leave the sign-in nothing to read, while leaving it
  // there for good would push the sign-in again on each return.
  useEffect(() => {
    if (isSignedOut && isFocused && hasLinkedEmail) navigatePush(navigation, NavigationRoutes.Login);
  }, [hasLinkedEmail, isFocused, isSignedOut, navigation]);
};

/**
 * Loading wins over a code that is already there, and with neither the box is empty. Its height is
 * fixed at 30, so a code that arrives does not change the size of the line.
 */
const ServiceCodeLine = () => {
  const { serviceCode, isLoadingServiceCode } = useSelector(state => state.serviceCode);
  const content = serviceCode ? (
    <TextContentBold selectable testID="service_code">
      {`${t(T.common.help.serviceCode.serviceCodeTitle)} ${serviceCode}`}
    </TextContentBold>
  ) : null;
  return (
    <View style={styles.serviceCode}>
      {isLoadingServiceCode ? <ActivityIndicator testID="service_code_loading" /> : content}
    </View>
  );
};

export const WelcomeScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // The bottom inset is added to the normal padding to keep the lower button clear of the system's
  // gesture area: an inset of 34 gives 34 more than InterSection.
  const { bottom } = useSafeAreaInsets();
  const background = getColor(useTheme(), ColorGroup.BACKGROUND);
  useDisclaimer();
  useLinkedEmail();

  return (
    <ScreenView testID="welcome_screen">
      <ThemedStatusBar backgroundColor={background} />
      <Touchable
        accessibilityLabel={`v${Device.visibleAppVersion}`}
        onPress={() => dispatch(shouldRequestServiceCode(false))}
        style={styles.version}
        testID="version"
      >
        <SmallBodyBold>{`v${Device.visibleAppVersion}`}</SmallBodyBold>
      </Touchable>
      <ServiceCodeDisposer>
        <ServiceCodeLine />
      </ServiceCodeDisposer>
      <WelcomeCarousel />
      <View style={[styles.buttons, { paddingBottom: bottom + Spacing.InterSection }]}>
        <Button
          accessibilityLabel={t(getStarted)}
          containerStyle={styles.button}
          onPress={() => navigatePush(navigation, NavigationRoutes.SignUp)}
          testID="get_started_button"
          title={t(getStarted)}
        />
        <OutlinedButton
          accessibilityLabel={t(T.login.signIn)}
          containerStyle={styles.button}
          onPress={() => navigatePush(navigation, NavigationRoutes.Login)}
          testID="log_in_button"
          title={t(T.login.signIn)}
        />
      </View>
    </ScreenView>
  );
};

/**
 * The button block fills a screen 390 wide, but on one 800 wide it stops at 560 and is centred by
 * alignSelf. The buttons take the width that its side padding leaves.
 */
const styles = StyleSheet.create({
  version: {
    alignSelf: 'flex-end',
    paddingHorizontal: Spacing.ScreenSide,
    paddingVertical: Spacing.ElementPaddingVertical,
  },
  serviceCode: { height: 30, alignItems: 'center', justifyContent: 'center' },
  buttons: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 560,
    gap: Spacing.InterElementVertical,
    paddingHorizontal: Spacing.ScreenSide,
    paddingTop: Spacing.InterSection,
  },
  button: { width: '100%' },
});

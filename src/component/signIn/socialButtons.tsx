/*
 * Renders a sign-in button for each available provider and starts the external login when one is
 * pressed. The provider buttons set colors, label and logo on a common base. Facebook and Google
 * dispatch the login at once; Apple first opens a dialog and dispatches it only if the user
 * chooses to continue. The result of the login is not handled here.
 */
import { type ComponentProps, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedButton } from '@/component/ui/button/AnimatedButton';
import { useDispatch } from '@/component/ui/hooks/store';
import { type MaterialIconName, MaterialIconWrapper } from '@/component/ui/icon/MaterialIconWrapper';
import { TextContent } from '@/component/ui/text/texts';
import { Color, ColorGroup, getColor } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { T, t } from '@/i18n/t';
import { socialSignIn } from '@/platform/socialSignIn/socialSignIn';
import { externalLogin } from '@/store/authentication/actions';
import { dismissDialog } from '@/store/dialog/actions';
import { ExternalGrantProvider } from '@/util/domain/application';
import { showSignInWithAppleIDDialog } from './dialogs';

/**
 * `isSignUp` changes only the label; the login that is dispatched stays the same.
 */
type Props = { isSignUp?: boolean; disabled?: boolean };

type BaseProps = Pick<ComponentProps<typeof AnimatedButton>, 'color' | 'highlightColor' | 'onPress'> &
  Pick<Props, 'disabled'> & {
    logo: MaterialIconName;
    label: string;
    testID: string;
  };

const BaseSocialButton = ({ logo, label, disabled, ...rest }: BaseProps) => {
  const theme = useTheme();
  // Logo and label share this color, so both turn gray together when the button is disabled.
  const writing = disabled ? getColor(theme, ColorGroup.SUBTEXT_GRAY) : Color.WHITE;
  return (
    <AnimatedButton {...rest} accessibilityLabel={label} disabled={disabled} style={styles.button}>
      <View style={styles.content}>
        <MaterialIconWrapper name={logo} size={ElementSize.Icon} style={[styles.logo, { color: writing }]} />
        <TextContent numberOfLines={1} style={[styles.label, { color: writing }]}>
          {label}
        </TextContent>
      </View>
    </AnimatedButton>
  );
};

/**
 * The callback stays the same as long as the provider does, which in turn keeps `explain` of the
 * Apple button stable. `void` drops whatever the dispatch returns, so `onPress` gets no result.
 */
const useExternalLogin = (provider: ExternalGrantProvider) => {
  const dispatch = useDispatch();
  return useCallback(() => void dispatch(externalLogin(provider)), [dispatch, provider]);
};

const FacebookButton = ({ isSignUp, disabled }: Props) => (
  <BaseSocialButton
    color="#4063A9"
    disabled={disabled}
    highlightColor="#2e369d"
    label={t(isSignUp ? T.signUp.facebook : T.login.facebook)}
    logo="facebook"
    onPress={useExternalLogin(ExternalGrantProvider.FACEBOOK)}
    testID="facebook_button"
  />
);

const GoogleButton = ({ isSignUp, disabled }: Props) => (
  <BaseSocialButton
    color="#4589e8"
    disabled={disabled}
    highlightColor="#346fc0"
    label={t(isSignUp ? T.signUp.google : T.login.google)}
    logo="google"
    onPress={useExternalLogin(ExternalGrantProvider.GOOGLE)}
    testID="google_button"
  />
);

const AppleSignInButton = ({ isSignUp, disabled }: Props) => {
  const dispatch = useDispatch();
  const signIn = useExternalLogin(ExternalGrantProvider.APPLE);
  const explain = useCallback(() => {
    // Both ways out of the dialog go through this, so neither leaves it open.
    const close = () => dispatch(dismissDialog());
    // Dismisses the dialog before the login starts, so that it is not still up when the provider's
    // own sign-in begins.
    const goOn = () => {
      close();
      signIn();
    };
    dispatch(showSignInWithAppleIDDialog({ onContinue: goOn, onCancel: close }));
  }, [dispatch, signIn]);
  return (
    <BaseSocialButton
      color={Color.BLACK}
      disabled={disabled}
      highlightColor={Color.WHITE}
      label={t(isSignUp ? T.signUp.apple : T.login.apple)}
      logo="apple"
      onPress={explain}
      testID="apple_button"
    />
  );
};

const { FACEBOOK, GOOGLE, APPLE } = socialSignIn;

/**
 * Computed once, when the module loads. It repeats the conditions of the buttons below, so a new
 * provider has to be added in both places.
 */
export const hasSocialSignIn = FACEBOOK.isAvailable || GOOGLE.isAvailable || APPLE.isAvailable;

export const SocialMediaSignInButtons = (props: Props) => (
  <View>
    {FACEBOOK.isAvailable && <FacebookButton {...props} />}
    {GOOGLE.isAvailable && <GoogleButton {...props} />}
    {APPLE.isAvailable && <AppleSignInButton {...props} />}
  </View>
);

/**
 * The logo is positioned absolutely and takes no room in the row, so the label is centered on the
 * whole button and not on the space beside the logo.
 */
const styles = StyleSheet.create({
  button: { marginBottom: Spacing.ElementPaddingVertical },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  logo: { position: 'absolute', left: Spacing.ScreenSide },
  label: { fontSize: 19, marginHorizontal: Spacing.ImageElement },
});

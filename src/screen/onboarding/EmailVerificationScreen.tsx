/*
 * Asks the user to confirm his email address before he goes on. The upper part shows the address
 * from his profile, the lower one offers a support phone link, sending the message again, checking
 * the verification and signing out. The checking and resending are left to useVerification, whose
 * error goes to the container to be shown between the two parts.
 */
import { StyleSheet, View } from 'react-native';
import { LinkLine } from '@/component/signIn/LinkLine';
import { SupportPhoneLink } from '@/component/signIn/SupportPhoneLink';
import { Button } from '@/component/ui/button/Button';
import { useSelector } from '@/component/ui/hooks/store';
import { TappableTextContent } from '@/component/ui/text/tappableTexts';
import { LargeBoldText, TextContent, TextContentBold } from '@/component/ui/text/texts';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { userLogout } from '@/store/appActions/signOut';
import { SplitContentContainer } from './SplitContentContainer';
import { useVerification } from './useVerification';

/**
 * Holds text keys, not finished texts; t turns them into words on each render.
 */
const texts = T.emailVerification;

export const EmailVerificationScreen = () => {
  // The profile, its payload or the address may still be absent. The fallback keeps the selected
  // value a string, and the screen renders without waiting for the profile.
  const email = useSelector(({ user }) => user.profile?.payload?.email ?? '');
  // One hook serves both actions, so an error from either can reach the same banner. Only
  // isChecking shows on the button; the resend link has no loading state of its own here.
  const { error, isChecking, check, resend } = useVerification();
  const verified = t(texts.verifiedButton);
  // The link for another account takes userLogout as its press handler directly, since the user
  // can't change the address on this screen and has to sign in anew to use a different one.
  return (
    <SplitContentContainer
      bottomContent={
        <View style={styles.column}>
          <TextContent style={styles.paragraph}>
            {`${t(texts.bottomMessage)}\n`}
            <SupportPhoneLink source="Email_verification" />
            {t(texts.workingTime)}
          </TextContent>
          <View style={styles.resend}>
            <LinkLine
              accessibilityLabel={t(texts.resendMessageLink)}
              isCentered
              link={t(texts.resendMessageLink)}
              onPress={resend}
              testID="resend_email"
              text={t(texts.resendMessage)}
            />
          </View>
          <Button
            accessibilityLabel={t(texts.accessibility.button)}
            containerStyle={styles.button}
            isLoading={isChecking}
            onPress={check}
            testID="verified_button"
            title={verified}
          />
          <TappableTextContent
            accessibilityLabel={t(texts.signIn)}
            onPress={userLogout}
            style={styles.link}
            testID="another_account"
          >
            {t(texts.signIn)}
          </TappableTextContent>
        </View>
      }
      error={error}
      topContent={
        <View style={styles.column} testID="email_verification">
          <LargeBoldText accessibilityRole="header" style={styles.centered}>
            {t(texts.title)}
          </LargeBoldText>
          <TextContent style={styles.message}>{t(texts.topMessage)}</TextContent>
          <TextContentBold style={styles.centered} testID="email">
            {email}
          </TextContentBold>
        </View>
      }
    />
  );
};

/**
 * The column has the width of a button but never more than its parent, so it shrinks on narrow
 * screens. The button fills the column with its 100% and follows it.
 */
const styles = StyleSheet.create({
  column: { width: ElementSize.ButtonWidth, maxWidth: '100%' },
  centered: { textAlign: 'center' },
  message: { textAlign: 'center', marginVertical: Spacing.InterSection },
  paragraph: { textAlign: 'center', marginTop: Spacing.InterSection },
  resend: { marginTop: Spacing.InterSection },
  button: { width: '100%', marginVertical: Spacing.InterSection },
  link: { textAlign: 'center', paddingVertical: Spacing.ElementPaddingVertical },
});

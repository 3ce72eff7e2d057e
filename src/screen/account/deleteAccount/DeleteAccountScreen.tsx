/*
 * Asks for a deliberate confirmation before the account is deleted, and follows the request
 * through the store. Ticking the checkbox enables the button, the button dispatches the deletion,
 * and the `requested` state then drives the spinner, the error view or the move to the result
 * screen. The deletion state is reset on mount, so the screen starts without the outcome of an
 * earlier attempt.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextLink } from '@/component/signIn/TextLink';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { FullScreenErrorMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { SimpleCheckbox } from '@/component/ui/selection/Checkbox';
import { LargeBoldText, TextContent } from '@/component/ui/text/texts';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { deleteAccount, resetAccountDeletion } from '@/store/deleteAccount/actions';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

const texts = T.deleteAccountScreen;

export const DeleteAccountScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const requested = useSelector(state => state.deleteAccount.requested);
  // No request in the store counts as not loading, so the button shows no spinner before the first
  // press.
  const isLoading = requested?.isRunning ?? false;
  // Kept locally and false at first, so each newly mounted screen needs a fresh tick.
  const [isConfirmed, setIsConfirmed] = useState(false);

  // Runs after the first render, so a leftover error or success from an earlier visit is dropped
  // before the user acts.
  useEffect(() => {
    dispatch(resetAccountDeletion());
  }, [dispatch]);

  // Success alone is handled here; a failure is picked up by the render below through
  // `requested.error`.
  useOutcome(requested, undefined, ({ isSuccess }) => {
    if (isSuccess) navigatePush(navigation, NavigationRoutes.DeleteAccountResult);
  });

  // Shared by the form button and the retry button of the error view. The check on `isLoading`
  // keeps a second press from dispatching another deletion while one is running.
  const send = () => {
    if (!isLoading) dispatch(deleteAccount());
  };

  // This early return has to stay below the hooks, since React needs the same hooks in the same
  // order on each render. The component stays mounted meanwhile, so the tick survives and a retry
  // needs no new confirmation.
  if (requested?.error)
    return (
      <FullScreenErrorMessage
        buttonLabel={t(T.login.tryAgain)}
        onButtonPress={send}
        title={t(T.general.apiErrors.genericErrorTitle)}
      />
    );
  const title = t(texts.deleteAccount);
  // One plain string for the checkbox, made of the same four texts in the same order as the
  // visible sentence with its link. They are joined without a separator, so any spaces must come
  // from the translations; change both places together.
  const confirmation = [
    texts.confirmationCheckbox,
    T.termsAndConditions.termsOfServiceTitle,
    texts.responsibilityLine1,
    texts.responsibilityLine2,
  ]
    .map(key => t(key))
    .join('');
  return (
    <ScrollableModalScreenView
      buttonProps={{
        accessibilityLabel: title,
        disabled: !isConfirmed,
        isLoading,
        onPress: send,
        testID: 'delete_account_button',
        title,
      }}
      scrollProps={{ contentContainerStyle: styles.page }}
    >
      <View style={styles.content}>
        <LargeBoldText accessibilityRole="header">{t(texts.title)}</LargeBoldText>
        <TextContent style={styles.paragraph}>{t(texts.deleteWarning)}</TextContent>
        <TextContent style={styles.paragraph}>{t(texts.subscriptionWarning)}</TextContent>
        <View style={styles.confirmation}>
          <SimpleCheckbox
            isChecked={isConfirmed}
            onSelect={() => setIsConfirmed(!isConfirmed)}
            testID="confirm_deletion"
            title={confirmation}
          />
          <TextContent style={styles.sentence}>
            {t(texts.confirmationCheckbox)}
            <TextLink
              accessibilityLabel={t(T.termsAndConditions.accessibility.termsOfServiceLink)}
              onPress={() => navigatePush(navigation, NavigationRoutes.TermsOfService)}
              testID="terms_of_service_link"
            >
              {t(T.termsAndConditions.termsOfServiceTitle)}
            </TextLink>
            {t(texts.responsibilityLine1)}
            {t(texts.responsibilityLine2)}
          </TextContent>
        </View>
      </View>
    </ScrollableModalScreenView>
  );
};

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  content: { width: '100%', maxWidth: ElementSize.ReadableWidth, padding: Spacing.ScreenSide },
  paragraph: { marginTop: Spacing.InterSection },
  confirmation: { flexDirection: 'row', marginTop: Spacing.HorizontalBigDistance },
  sentence: { flex: 1, marginLeft: Spacing.InterElementHorizontal, marginTop: 6 },
});

/*
 * Confirms a finished account deletion, offers a support phone link to someone who deleted by
 * accident, and leads on to the dashboard with its single button. The deletion state in the store
 * is cleared when the screen goes away, so a finished request does not linger there for a later
 * visit.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SupportPhoneLink } from '@/component/signIn/SupportPhoneLink';
import { useDispatch } from '@/component/ui/hooks/store';
import { OkIcon } from '@/component/ui/icon/illustration/badges';
import { FullScreenMessage } from '@/component/ui/message/FullScreenMessage';
import { TextContent } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { resetAccountDeletion } from '@/store/deleteAccount/actions';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

const texts = T.deleteAccountScreen.responseScreen;

/**
 * The dashboard is both the target and the sole entry of the route list, so that list holds no
 * deletion screen to go back to.
 */
const openDashboard = () =>
  NavigateUtil.navigator.resetAndNavigate(NavigationRoutes.AppDashboard, [
    { route: NavigationRoutes.AppDashboard },
  ]);

export const DeleteAccountResultScreen = () => {
  const dispatch = useDispatch();
  // Nothing happens on mount: the effect only returns a cleanup, which dispatches the reset on
  // unmount. `void` drops the dispatch result, as a cleanup should return nothing.
  useEffect(() => () => void dispatch(resetAccountDeletion()), [dispatch]);
  return (
    <FullScreenMessage
      buttonLabel={t(T.common.continue)}
      customSubtitle={
        <View>
          <TextContent style={styles.paragraph}>{t(texts.subtitle)}</TextContent>
          <TextContent style={styles.paragraph}>
            {t(texts.accidentallyDeletedLine1)}
            {t(texts.accidentallyDeletedLine2)}
            <SupportPhoneLink source="Delete account" />
            {t(texts.accidentallyDeletedLine3)}
          </TextContent>
          <TextContent style={styles.paragraph}>{t(texts.confirmationEmail)}</TextContent>
        </View>
      }
      image={<OkIcon />}
      onButtonPress={openDashboard}
      title={t(texts.title)}
    />
  );
};

const styles = StyleSheet.create({ paragraph: { textAlign: 'center', marginBottom: Spacing.InterSection } });

/*
 * Tells the user which address the reset mail went to and how to reach support by phone. It sends
 * nothing itself: ForgotPasswordScreen opens it after a successful request and hands over the
 * address as a route parameter.
 */
import { StyleSheet } from 'react-native';
import { Title } from '@/component/signIn/headings';
import { SupportPhoneLink } from '@/component/signIn/SupportPhoneLink';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { useRouteParams } from '@/component/ui/navigation/useNavigation';
import { TextContent, TextContentBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ThemedStatusBar } from '@/component/ui/theme/ThemedStatusBar';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { NavigationRoutes } from '@/wiring/routes';
import { FormColumn } from './FormColumn';
import { EMAIL_PARAM } from './params';

const { subtitle1, subtitle2, timePeriod, title } = T.resetPasswordEmailInfo;

export const ResetPasswordEmailInfoScreen = () => {
  const { [EMAIL_PARAM]: email } = useRouteParams<NavigationRoutes.ResetPasswordEmailInfo>();
  // The address and the phone link are nested in the surrounding text, so they flow with the
  // sentence. JSX drops the line breaks between these pieces, so a space has to come from the
  // translated strings. The \n starts a new line before the phone link.
  return (
    <ScrollableScreenView testID="reset_password_info_screen">
      <ThemedStatusBar />
      <FormColumn>
        <Title>{t(title)}</Title>
        <TextContent color={ColorGroup.SUBTEXT_GRAY} style={styles.paragraph} testID="sent_to">
          {t(subtitle1)}
          <TextContentBold>{email}</TextContentBold>
          {t(T.common.period)}
        </TextContent>
        <TextContent color={ColorGroup.SUBTEXT_GRAY}>
          {`${t(subtitle2)}\n`}
          <SupportPhoneLink source="ResetPassword_EmailInfo" />
          {t(timePeriod)}
        </TextContent>
      </FormColumn>
    </ScrollableScreenView>
  );
};

const styles = StyleSheet.create({ paragraph: { marginBottom: Spacing.InterSection } });

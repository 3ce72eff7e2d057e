/*
 * Renders the headings of the sign-in screens: a title that screen readers announce as a header,
 * and a quieter line over the e-mail form.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { LargeBoldText, TextContent } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';

export const Title = ({ children }: { children: ReactNode }) => (
  <LargeBoldText accessible accessibilityRole="header" style={styles.title} testID="title">
    {children}
  </LargeBoldText>
);

/** Stands between the social buttons and the form. */
export const EmailTitle = () => (
  <TextContent color={ColorGroup.SUBTEXT_GRAY} style={styles.emailTitle} testID="email_title">
    {t(T.login.orEmail)}
  </TextContent>
);

/**
 * Each heading sets a margin on one side only: the title below itself, the e-mail line above.
 */
const styles = StyleSheet.create({
  title: { textAlign: 'left', marginBottom: Spacing.InterSection },
  emailTitle: { marginTop: Spacing.InterSection },
});

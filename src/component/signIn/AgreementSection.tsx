/*
 * Renders one sentence with links to the terms of service and the privacy policy. Both links are
 * nested in the same text, and `disabled` acts on both at once.
 */
import { StyleSheet } from 'react-native';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { TextLink } from './TextLink';

type Props = {
  /**
   * Needs no space at its end, as one is added after it.
   */
  prefix: string;
  disabled?: boolean;
  onTermsOfServicePress: () => void;
  onPrivacyPolicyPress: () => void;
};

const { termsOfServiceTitle, privacyPolicyTitle, accessibility } = T.termsAndConditions;

/**
 * JSX drops the line breaks between these children, so any spaces around the word between the
 * links must come with its translated text.
 */
export const AgreementSection = ({
  prefix,
  disabled,
  onTermsOfServicePress,
  onPrivacyPolicyPress,
}: Props) => (
  <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={styles.line} testID="agreement">
    {`${prefix} `}
    <TextLink
      accessibilityLabel={t(accessibility.termsOfServiceLink)}
      disabled={disabled}
      onPress={onTermsOfServicePress}
      testID="terms_of_service_link"
    >
      {t(termsOfServiceTitle)}
    </TextLink>
    {t(T.general.and)}
    <TextLink
      accessibilityLabel={t(accessibility.privacyPolicyLink)}
      disabled={disabled}
      onPress={onPrivacyPolicyPress}
      testID="privacy_policy_link"
    >
      {t(privacyPolicyTitle)}
    </TextLink>
    {t(T.common.period)}
  </TextContentDetail>
);

const styles = StyleSheet.create({ line: { marginVertical: Spacing.InterSection } });

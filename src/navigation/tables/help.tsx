import { t, T } from '@/i18n/t';
import { PrivacyPolicyScreen } from '@/screen/help/PrivacyPolicyScreen';
import { TermsOfServiceScreen } from '@/screen/help/TermsOfServiceScreen';
import type { RouteTable } from '@/navigation/navigators';
import { themedScreen } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';

export const LegalNavigation = (): RouteTable => ({
  [NavigationRoutes.TermsOfService]: themedScreen(
    () => TermsOfServiceScreen,
    t(T.termsAndConditions.termsOfServiceTitle),
  ),
  [NavigationRoutes.PrivacyPolicy]: themedScreen(
    () => PrivacyPolicyScreen,
    t(T.termsAndConditions.privacyPolicyTitle),
  ),
});

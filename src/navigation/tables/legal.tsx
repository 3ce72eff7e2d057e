/*
 * Builds the route table for the terms of service and the privacy policy from components imported
 * directly, so both are loaded with this module; the small arrow functions merely hand them to the
 * preset.
 */
import { t, T } from '@/i18n/t';
import { PrivacyPolicyScreen } from '@/screen/legal/PrivacyPolicyScreen';
import { TermsOfServiceScreen } from '@/screen/legal/TermsOfServiceScreen';
import type { RouteTable } from '../navigators';
import { themedScreen } from '../presets';
import { NavigationRoutes } from '../routes';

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

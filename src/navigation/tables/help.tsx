/*
 * Provides two route tables, one for the legal texts and one for the help pages, each screen
 * loaded through a deferred import. They are kept apart so that a stack can take the legal texts
 * without the help pages; the More stack spreads both at different places in its table. Titles are
 * translated each time a table is built.
 */
import { T, t } from '@/i18n/t';
import { later } from '@/navigation/later';
import type { RouteTable } from '@/navigation/navigators';
import { themedScreen, themedScreenNoTitle } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';

const privacyPolicyScreen = later(() => import('@/screen/help/PrivacyPolicyScreen'), 'PrivacyPolicyScreen');
const termsOfServiceScreen = later(
  () => import('@/screen/help/TermsOfServiceScreen'),
  'TermsOfServiceScreen',
);

/**
 * The terms and the privacy policy are full texts with fixed titles. The Privacy route in
 * HelpNavigation is a different key with a different screen, so the two do not replace each other
 * when merged.
 */
export const LegalNavigation = (): RouteTable => ({
  [NavigationRoutes.TermsOfService]: themedScreen(
    termsOfServiceScreen,
    t(T.termsAndConditions.termsOfServiceTitle),
  ),
  [NavigationRoutes.PrivacyPolicy]: themedScreen(
    privacyPolicyScreen,
    t(T.termsAndConditions.privacyPolicyTitle),
  ),
});

/**
 * Wrapped at module level, so building HelpNavigation again reuses the same wrappers. FAQAnswer is
 * the one help route given no title here, while the list that goes with it has a fixed one.
 */
const helpScreen = later(() => import('@/screen/help/HelpScreen'), 'HelpScreen');
const faqScreen = later(() => import('@/screen/help/FAQScreen'), 'FAQScreen');
const faqAnswerScreen = later(() => import('@/screen/help/FAQAnswerScreen'), 'FAQAnswerScreen');
const serviceCodeScreen = later(() => import('@/screen/help/ServiceCodeScreen'), 'ServiceCodeScreen');
const screenSharingScreen = later(() => import('@/screen/help/ScreenSharingScreen'), 'ScreenSharingScreen');
const latestUpdatesScreen = later(() => import('@/screen/help/LatestUpdatesScreen'), 'LatestUpdatesScreen');
const privacyScreen = later(() => import('@/screen/help/PrivacyScreen'), 'PrivacyScreen');
const openSourceLicensesScreen = later(
  () => import('@/screen/help/OpenSourceLicensesScreen'),
  'OpenSourceLicensesScreen',
);

/** Answers, and the ways to the support. */
export const HelpNavigation = (): RouteTable => ({
  [NavigationRoutes.Help]: themedScreen(helpScreen, t(T.routing.help)),
  [NavigationRoutes.ServiceCode]: themedScreen(serviceCodeScreen, t(T.routing.serviceCode)),
  [NavigationRoutes.ScreenSharing]: themedScreen(screenSharingScreen, t(T.routing.screenSharing)),
  [NavigationRoutes.LatestUpdates]: themedScreen(latestUpdatesScreen, t(T.routing.latestUpdates)),
  [NavigationRoutes.FrequentlyAskedQuestions]: themedScreen(faqScreen, t(T.routing.faq)),
  [NavigationRoutes.FAQAnswer]: themedScreenNoTitle(faqAnswerScreen),
  [NavigationRoutes.Privacy]: themedScreen(privacyScreen, t(T.termsAndConditions.privacy)),
  [NavigationRoutes.OpenSourceLicenses]: themedScreen(
    openSourceLicensesScreen,
    t(T.termsAndConditions.openSourceLicensesTitle),
  ),
});

/*
 * Bundles the hooks that link the phone's events with the app: the back button, the app's state,
 * notifications, deep links, the theme and refreshes. They run for as long as the component is
 * mounted and share no local state.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { routeDeepLink } from '@/app/deepLinks/routeDeepLink';
import { addBackHandler } from '@/platform/backHandlers';
import { links } from '@/platform/links';
import { ErrorReportSeverity, reportError } from '@/reporting/reportError';
import { exitAndroidApp } from '@/store/appActions/exitAndroidApp';
import type { AppAction, RootState } from '@/store/core/types';
import { NavigationRoutes } from '@/wiring/routes';
import { useAppState } from './useAppState';
import { useNotifications } from './useNotifications';
import { usePhoneTheme } from './usePhoneTheme';
import { useRefreshes } from './useRefreshes';

/** Nothing lies behind these. */
const firstScreens: readonly NavigationRoutes[] = [
  NavigationRoutes.Welcome,
  NavigationRoutes.EmailVerification,
  NavigationRoutes.CompanyWizard,
];

const useExit = () => {
  const { getState } = useStore<RootState, AppAction>();
  // The screen is read at the moment of the press, so the handler need not be registered again
  // after each navigation. On screens outside the list it gives false.
  useEffect(
    () =>
      addBackHandler(
        () => firstScreens.includes(getState().navigation.currentScreen) && exitAndroidApp(),
        'controller',
      ),
    [getState],
  );
};

const useDeepLinks = () => {
  useEffect(() => {
    // The link that opened the app is routed with true, later ones without it. A failure to read
    // it is reported as a warning only, and the subscription below is made regardless.
    links.getInitial().then(
      link => routeDeepLink(link, true),
      error => reportError(error, {}, ErrorReportSeverity.Warning),
    );
    return links.subscribe(link => routeDeepLink(link));
  }, []);
};

/** Stands between the phone and the app for as long as the app runs. Draws nothing. */
export const RootController = () => {
  useExit();
  useAppState();
  useNotifications();
  useDeepLinks();
  usePhoneTheme();
  useRefreshes();
  return null;
};

import type { NavigationRoutes } from '@/wiring/routes';

/** An e-mail that the next screen starts from. */
export const EMAIL_PARAM = 'EMAIL';
/** The same, typed for an account that turned out to exist. */
export const EMAIL_SIGNUP = 'EMAIL_SIGNUP';

declare module '@/wiring/params' {
  interface RouteParams {
    [NavigationRoutes.Login]: { [EMAIL_PARAM]?: string } | undefined;
    [NavigationRoutes.ForgotPassword]: { [EMAIL_PARAM]?: string; [EMAIL_SIGNUP]?: string };
    [NavigationRoutes.ResetPasswordEmailInfo]: { [EMAIL_PARAM]: string };
  }
}

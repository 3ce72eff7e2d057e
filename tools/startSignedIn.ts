import type { Page } from '@playwright/test';
import type { User } from '../service/data/accounts';
import { signIn } from '../service/signIn';

/** What the page opens next finds an account signed in. */
export const startSignedIn = async (
  page: Page,
  serviceUrl: string,
  account: Pick<User, 'email' | 'password'>,
  hasEnteredInitialLocation = true,
) => {
  const { refresh_token: token } = await signIn(serviceUrl, account);
  // Only once: a reload after signing out must stay signed out.
  await page.addInitScript(
    ({ token, hasEnteredInitialLocation }) => {
      if (sessionStorage.getItem('e2e')) return;
      sessionStorage.setItem('e2e', 'started');
      sessionStorage.setItem('RefreshToken', token);
      const settings = { version: 0, fields: { hasEnteredInitialLocation } };
      localStorage.setItem('applicationSettings', JSON.stringify(settings));
    },
    { token, hasEnteredInitialLocation },
  );
};

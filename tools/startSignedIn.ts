import type { Page } from '@playwright/test';
import { clientCredentials, type User } from '../service/data/accounts';

const refreshTokenOf = async (serviceUrl: string, { email, password }: Pick<User, 'email' | 'password'>) => {
  const response = await fetch(`${serviceUrl}/token`, {
    method: 'POST',
    headers: { Authorization: `Basic ${btoa(clientCredentials)}` },
    body: new URLSearchParams({ grant_type: 'password', username: email, password }),
  });
  return ((await response.json()) as { refresh_token: string }).refresh_token;
};

/** What the page opens next finds an account signed in. */
export const startSignedIn = async (
  page: Page,
  serviceUrl: string,
  account: Pick<User, 'email' | 'password'>,
  hasEnteredInitialLocation = true,
) => {
  const token = await refreshTokenOf(serviceUrl, account);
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

/*
 * Checks the help side of the app for a signed-in user: answers, legal texts, release notes,
 * service codes and screen sharing. Tests start at the dashboard and jump to a route from there.
 * Where a special reply is needed, it is handed to the service before the route that shows it is
 * opened.
 */
import type { Page } from '@playwright/test';
import { NavigationRoutes } from '../src/wiring/routes';
import { expect, test } from './fixtures';
import { openRoute } from './openRoute';

test.use({ signedIn: true });

const start = async (page: Page, route: NavigationRoutes) => {
  // The dashboard must be visible before a route is opened, as it shows that the app has started
  // and signed in.
  await page.goto('/');
  await expect(page.getByTestId('dashboard')).toBeVisible();
  await openRoute(page, route);
};

test('answers lead on into the app, and a text of the service to no script', async ({ page, service }) => {
  await start(page, NavigationRoutes.Help);
  await page.getByText('FAQs').click();
  await page.getByText('How do I get paid faster?').click();
  await page.getByRole('link', { name: 'Get paid faster' }).click();
  await expect(page.getByRole('heading', { name: 'Get paid faster' }).first()).toBeInViewport();

  // If the link's target were run as a script, the page title would become "caught". The message
  // awaited below shows that the click has been handled before the title is read.
  const text = '[Press me](javascript:document.title="caught")';
  await service.control('POST', '/answers', {
    path: '/legal/termsofservice/current',
    status: 200,
    body: { text },
  });
  await openRoute(page, NavigationRoutes.TermsOfService);
  await page.getByRole('link', { name: 'Press me' }).click();
  await expect(page.getByText('browser app not supported')).toBeVisible();
  await expect(page).not.toHaveTitle('caught');
});

test('a release note without text takes nothing from the others', async ({ page, service }) => {
  // The note with null content comes first, so a failure while drawing it would also take away the
  // one after it.
  const updates = [
    { version: '2', content: null },
    { version: '1', content: '# First of all' },
  ];
  await service.control('POST', '/answers', { path: '/clients/updates', status: 200, body: { updates } });
  await start(page, NavigationRoutes.LatestUpdates);
  await expect(page.getByRole('heading', { name: 'First of all' })).toBeVisible();
});

test('a service code is gone once the user has looked away', async ({ page }) => {
  await start(page, NavigationRoutes.ServiceCode);
  const button = page.getByTestId('generate_code_button');
  await button.click();
  await expect(button).toHaveText(/^\d{6}$/);
  await openRoute(page, NavigationRoutes.AppDashboard);
  // Leaving and returning has to bring back the button's first text, not the six digits.
  await openRoute(page, NavigationRoutes.ServiceCode);
  await expect(button).toHaveText('Generate code');
});

test('an agent sees the screen with consent only, until the user ends it or signs out', async ({ page }) => {
  await start(page, NavigationRoutes.ScreenSharing);
  const code = page.getByTestId('generate_code_button');
  const end = page.getByTestId('screensharing_end_wrapper');
  await code.click();
  await expect(code).toHaveText(/^\d{6}$/);
  await expect(end).toBeHidden();
  await page.getByTestId('accept_button').click();
  await end.click();
  await page.getByTestId('yes_button').click();
  await expect(end).toBeHidden();
  await expect(code).toHaveText('Generate code');

  await code.click();
  await page.getByTestId('accept_button').click();
  // Sharing must be seen running before the user signs out; otherwise the hidden button at the end
  // would prove nothing.
  await expect(end).toBeVisible();
  await openRoute(page, NavigationRoutes.Settings);
  await page.getByTestId('settings_item_Sign out').click();
  await page.getByTestId('signout_button').click();
  await expect(page.getByTestId('log_in_button')).toBeVisible();
  await expect(end).toBeHidden();
});

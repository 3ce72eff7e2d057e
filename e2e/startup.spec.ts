/*
 * Checks the way from opening the app to its first usable screen, when all goes well and when the
 * service or the connection fails. The first test is a visitor's; the group below it starts signed
 * in and mostly ends at the dashboard. A test that needs a fault sets it up before it loads or
 * reloads the page, because the requests in question are sent during the start.
 */
import type { Page } from '@playwright/test';
import { demoAccount, expect, test } from './fixtures';

const dashboard = (page: Page) => page.getByTestId('bottom_bar_AppDashboard');
const tryAgain = (page: Page) => page.getByRole('button', { name: 'Try again' });

test('whoever is not signed in is welcomed, also when the service says nothing', async ({
  page,
  service,
}) => {
  // Leaves every path without an answer, and often enough to outlast repeated attempts. The app
  // must stop waiting by itself.
  await service.control('POST', '/answers', { path: '*', silent: true, times: 99 });
  await page.goto('/');
  await expect(page.getByTestId('agree_button')).toBeVisible();
  await expect(page.getByTestId('startup')).toBeHidden();
  // Matches a text like v1.2.3 (45). The number in brackets may not start with a zero, so a build
  // number of 0 fails.
  await expect(page.getByText(/^v[\d.]+ \([1-9]\d*\)$/)).toBeVisible();
});

test.describe('signed in', () => {
  test.use({ signedIn: true });

  test('the dashboard comes first, after a reload too', async ({ page }) => {
    await page.goto('/');
    await expect(dashboard(page)).toBeVisible();
    await expect(page.getByTestId('load_search_alerts')).toBeVisible();
    await page.reload();
    await expect(dashboard(page)).toBeVisible();
  });

  test('a version that is no longer served can only be updated', async ({ page, service }) => {
    await service.control('PATCH', '/switches', { versionStatus: 'Unsupported' });
    await page.goto('/');
    await expect(page.getByText('New version')).toBeVisible();
    // Browsers only let a page answer the back button once it was touched.
    await page.getByText('New version').click();
    // Going back must not lead past the demand to update.
    await page.evaluate(() => history.back());
    await expect(page.getByRole('button', { name: 'Update now' })).toBeVisible();
    await expect(dashboard(page)).toBeHidden();
  });

  test('a newer version is offered once on the way in', async ({ page, service }) => {
    await service.control('PATCH', '/switches', { versionStatus: 'Warning' });
    await page.goto('/');
    // Unlike "Unsupported", "Warning" leaves a way on, and one press must be enough to reach the
    // dashboard.
    await page.getByTestId('later').click();
    await expect(dashboard(page)).toBeVisible();
  });

  test('a service that knows nothing of versions, profile and theme keeps nobody out', async ({
    page,
    service,
  }) => {
    // Two kinds of failure are mixed: the version check never answers, while profile and theme
    // answer with an error. The start must get over both, and the count of 9 leaves room for
    // repeated requests.
    await service.control('POST', '/answers', {
      path: '/mobilecontrol/checkversion',
      silent: true,
      times: 9,
    });
    for (const path of ['/profile', '/settings/theme'])
      await service.control('POST', '/answers', { path, status: 500, times: 9 });
    await page.goto('/');
    await expect(dashboard(page)).toBeVisible();
  });

  test('without a connection the sign-in waits until it can be checked', async ({ page, service }) => {
    await page.route(`${service.url}/**`, route => route.abort());
    await page.goto('/');
    await expect(tryAgain(page)).toBeVisible();
    // The block has to go before the press, or the new attempt would be aborted as well.
    await page.unroute(`${service.url}/**`);
    await tryAgain(page).click();
    await expect(dashboard(page)).toBeVisible();
  });

  test('a start without a connection goes on by itself when it is back', async ({ context, page }) => {
    await page.goto('/');
    await expect(dashboard(page)).toBeVisible();
    // Only the token request fails, so the reload still gets the page itself.
    await page.route('**/token', route => route.abort('internetdisconnected'));
    await page.reload();
    await expect(tryAgain(page)).toBeVisible();
    // Going offline and back makes the browser tell the page that the connection has returned. The
    // block is lifted in between, so that an attempt set off by that event can succeed; nobody
    // presses "Try again" here.
    await context.setOffline(true);
    await page.unroute('**/token');
    await context.setOffline(false);
    await expect(dashboard(page)).toBeVisible();
  });

  test('settings that cannot be read send nobody back into the onboarding', async ({ page, service }) => {
    // With neither settings nor trucks to read, the app must offer another try and not treat the
    // user as a newcomer.
    await service.control('POST', '/answers', { path: '/settings', status: 500, times: 2 });
    await service.control('POST', '/answers', { path: '/trucks', status: 500, times: 2 });
    await page.goto('/');
    await tryAgain(page).click();
    await expect(dashboard(page)).toBeVisible();
  });

  test('a link for another account asks before it signs out', async ({ page }) => {
    await page.goto('/verifiedLogin?email_address=someone@else.example');
    await expect(page.getByText('Switch account?')).toBeVisible();
    await page.getByTestId('cancel_button').click();
    await expect(dashboard(page)).toBeVisible();
    // A link for the account that is already signed in has nothing to ask. The dashboard is
    // awaited first, so that the missing question is not just a page still loading.
    await page.goto(`/verifiedLogin?email_address=${demoAccount.email}`);
    await expect(dashboard(page)).toBeVisible();
    await expect(page.getByText('Switch account?')).toBeHidden();
  });

  test('a duplicated tab leaves the first one signed in', async ({ page }) => {
    await page.goto('/');
    await expect(dashboard(page)).toBeVisible();
    // The wait starts before the window is opened, or the event could be missed.
    const copy = page.waitForEvent('popup');
    // A tab opened by script begins with a copy of the session storage of its opener. The void
    // keeps evaluate from having to hand back the window object.
    await page.evaluate(() => void window.open(window.location.href));
    await expect(dashboard(await copy)).toBeVisible();
    // The first tab has to start again after the copy did, which fails if the copy has made its
    // sign-in useless.
    await page.reload();
    await expect(dashboard(page)).toBeVisible();
  });

  test('the app follows the look of the phone, and tells the service once', async ({ page, service }) => {
    // Reading and changing the theme share a path, so the requests are told apart by method.
    const themeRequests = async (method: string) =>
      (await service.requests('/settings/theme')).filter(request => request.method === method);
    // Playwright shows pages in the light scheme by default, so the stored theme already agrees
    // and no change may be sent at the start.
    await service.control('POST', '/answers', {
      path: '/settings/theme',
      method: 'GET',
      status: 200,
      body: { mainTheme: 'OS_LIGHT' },
    });
    await page.goto('/');
    await expect(dashboard(page)).toBeVisible();
    expect(await themeRequests('PATCH')).toHaveLength(0);

    // The background belongs to the parent of the button, not to the button itself.
    const bar = page.getByTestId('more').locator('..');
    await expect(bar).toHaveCSS('background-color', 'rgb(255, 255, 255)');
    await page.emulateMedia({ colorScheme: 'dark' });
    await expect(bar).toHaveCSS('background-color', 'rgb(26, 26, 26)');
    // The colour may change before the request is recorded, hence the poll. The list must hold
    // exactly one change.
    await expect
      .poll(async () => (await themeRequests('PATCH')).map(({ body }) => body))
      .toEqual([{ mainTheme: 'OS_DARK' }]);
  });
});

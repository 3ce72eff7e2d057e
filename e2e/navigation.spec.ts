/*
 * Checks what lies over what in the app, and where the way back leads: between tabs, over a flow
 * such as the inbox, and under the notice of an outage. Routes are opened without taps, while the
 * browser's history does the going back. The outage tests also steer the service and the page's
 * clock, so that waits of half a minute pass at once.
 */
import type { Page } from '@playwright/test';
import { NavigationRoutes } from '../src/wiring/routes';
import { expect, test } from './fixtures';
import { openRoute } from './openRoute';

test.use({ signedIn: true });

/**
 * The pattern spans the whole title, so that "More" does not match a longer one. The name goes
 * into it unescaped and must hold no special signs of a pattern.
 */
const title = (page: Page, name: string) =>
  page.getByTestId('header-title').filter({ hasText: new RegExp(`^${name}$`) });

const openDashboard = async (page: Page) => {
  await page.goto('/');
  // Opening a route throws until the app is drawn, so the attempt is repeated until the dashboard
  // shows.
  await expect(async () => {
    await openRoute(page, NavigationRoutes.AppDashboard);
    await expect(page.getByTestId('dashboard')).toBeVisible({ timeout: 500 });
  }).toPass();
};

test('tabs, flows over them and the way back', async ({ page }) => {
  await openDashboard(page);
  await page.getByTestId('more').click();
  await expect(title(page, 'More')).toBeVisible();

  await openRoute(page, NavigationRoutes.Settings);
  await expect(title(page, 'Settings')).toBeVisible();
  await page.getByTestId('load_search').click();
  await expect(title(page, 'Search')).toBeVisible();
  // Coming back to the tab by its button shows its first screen; the settings opened there before
  // are gone.
  await page.getByTestId('more').click();
  await expect(title(page, 'More')).toBeVisible();
  await expect(title(page, 'Settings')).toBeHidden();

  await openRoute(page, NavigationRoutes.Settings);
  await openRoute(page, NavigationRoutes.Inbox);
  await expect(title(page, 'Inbox')).toBeVisible();
  await page.getByTestId('close_modal_button').click();
  await expect(title(page, 'Inbox')).toBeHidden();
  await expect(title(page, 'Settings')).toBeVisible();

  await page.evaluate(() => history.back());
  await expect(title(page, 'More')).toBeVisible();
  await expect(title(page, 'Settings')).toBeHidden();
});

test('two quick presses of the back button go back twice and stay in the app', async ({ page }) => {
  await openDashboard(page);
  await page.getByTestId('load_search').click();
  await page.getByTestId('more').click();
  await openRoute(page, NavigationRoutes.Settings);
  await expect(title(page, 'Settings')).toBeVisible();
  // From the settings the first step leads to "More" and the second to the dashboard; the search
  // tab visited in between is no stop on the way.
  await page.goBack();
  await page.goBack();
  await expect(page.getByTestId('dashboard')).toBeVisible();
});

test('the maintenance page lies over the app until the service answers', async ({ page, service }) => {
  // Installed before the page loads, so that the timers of the app are set on this clock from the
  // start.
  await page.clock.install();
  await openDashboard(page);
  await page.getByTestId('more').click();
  await openRoute(page, NavigationRoutes.Settings);

  await service.control('PATCH', '/switches', { unavailable: true });
  await openRoute(page, NavigationRoutes.ServerUnavailableStack);
  const notice = page.frameLocator('iframe').getByRole('heading', { name: 'We are changing the oil' });
  await expect(notice).toBeVisible();
  // Going back must not lift the notice, and neither must the time that passes next, as the
  // service is still unavailable.
  await page.evaluate(() => history.back());
  await page.clock.runFor(31_000);
  await expect(notice).toBeVisible();

  await service.control('PATCH', '/switches', { unavailable: false });
  await page.clock.runFor(31_000);
  await expect(page.getByTestId('server_unavailable')).toBeHidden();
  await expect(title(page, 'Settings')).toBeVisible();
});

test('an outage of one part covers the app once, and not again whenever the line is back', async ({
  page,
  service,
}) => {
  // Also asked for after each check of the version, which the notice makes itself.
  const down = '/conversations/status';
  // With 99 refusals this part stays down for the whole test, so the notice has to go although the
  // part has not recovered.
  await service.control('POST', '/answers', { path: down, status: 503, times: 99 });
  await page.clock.install();
  await page.goto('/');
  const notice = page.getByTestId('server_unavailable');
  await expect(notice).toBeVisible();
  await page.clock.runFor(31_000);
  await expect(notice).toBeHidden();
  await page.clock.runFor(3_000);
  await expect(notice).toBeHidden();
  // Taken once the notice has gone for good. The same number at the end proves that the new
  // connection did not ask for this status again.
  const { length } = await service.requests(down);

  const negotiations = await service.requests('/hub/negotiate');
  await service.control('POST', '/hub/drop');
  await expect(async () => {
    // The app's wait before it connects again runs on the page's clock, so each try has to move
    // that clock on.
    await page.clock.runFor(3_000);
    expect((await service.requests('/hub/negotiate')).length).toBeGreaterThan(negotiations.length);
  }).toPass();
  // The line counts as back when the service has its one listener; a check before that could pass
  // too early.
  await expect.poll(() => service.control('GET', '/hub/listeners')).toHaveLength(1);
  await page.clock.runFor(3_000);
  await expect(notice).toBeHidden();
  expect(await service.requests(down)).toHaveLength(length);
});

/*
 * Checks the dashboard at phone size: its counts, the loads near the truck, the search bar that
 * comes along on scrolling, and the recovery from a missing profile. The tests set the browser's
 * position or the service's answers first, load the page, and then compare what it shows with the
 * lists behind its buttons or with the requests sent. The position is set before loading, because
 * the search nearby starts from it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

test.use({ signedIn: true, viewport: { width: 390, height: 844 }, permissions: ['geolocation'] });

const dallas = { latitude: 32.78, longitude: -96.8 };
const waco = { latitude: 31.55, longitude: -97.15 };

/**
 * The full name comes with the profile, so seeing it means that the profile has arrived.
 */
const open = async (page: Page) => {
  await page.goto('/');
  await expect(page.getByTestId('full_name')).toHaveText('Rosa Calder');
};

test('counts what there is, and its doors lead there', async ({ page, service }) => {
  // Answers up to nine requests alike, so that asking again does not bring back other counts.
  await service.control('POST', '/answers', {
    path: '/truckavailability/counts',
    status: 200,
    times: 9,
    body: { realTimeCount: 3, scheduledCount: 4, expiredCount: 9 },
  });
  await open(page);
  const posts = page.getByTestId('posted_trucks_button_count');
  await posts.scrollIntoViewIfNeeded();
  // Real-time and scheduled posts make 3 + 4 = 7; the nine expired ones are left out.
  await expect(posts).toHaveText('7');
  await expect(page.getByTestId('companies_button_count')).toHaveText('5');
  await page.getByTestId('companies_button').click();
  await expect(page.getByTestId('companies_favorites_count')).toBeVisible();

  await page.getByTestId('dashboard').click();
  const saved = page.getByTestId('saved_loads_button');
  await saved.scrollIntoViewIfNeeded();
  // Waits for a count above zero before it is read once below; read too early, it could be empty
  // or 0 and the comparison would mean little.
  await expect(page.getByTestId('saved_loads_button_count')).toHaveText(/^[1-9]/);
  const count = Number(await page.getByTestId('saved_loads_button_count').textContent());
  await saved.click();
  await expect(page.getByTestId('load_item')).toHaveCount(count);
});

test('looks for loads around the truck again once it has moved', async ({ page, context, service }) => {
  await context.setGeolocation(dallas);
  await open(page);
  const nearby = page.getByTestId('nearby_loads');
  await expect(nearby).toContainText('Dallas, TX');
  await expect(page.getByTestId('nearby_loads_count')).toHaveText(/^\d+$/);

  // At this latitude 0.02 degrees of longitude is a little under two kilometres, too short a move
  // for a new search. Waco, some 140 kilometres off, is far enough.
  await context.setGeolocation({ ...dallas, longitude: dallas.longitude + 0.02 });
  await context.setGeolocation(waco);
  await expect(nearby).toContainText('Waco, TX');
  // One search for Dallas and one for Waco; a third would mean that the short move had counted.
  expect(await service.requests('/loads/search/nearby')).toHaveLength(2);
  await nearby.click();
  await expect(page.getByTestId('load_list')).toBeVisible();
  const [search] = await service.requests('/loads/search');
  // Opening the nearby loads must search from the new place, not from where the app started.
  expect(search?.body).toMatchObject({ origin: { city: 'Waco' } });
});

test('brings the search bar along, and the last search back', async ({ page }) => {
  await open(page);
  const sticky = page.getByTestId('sticky_search');
  await expect(sticky).toHaveCount(0);
  // The wheel scrolls what is under the pointer, so the pointer goes over the page first.
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 500);
  await expect(sticky).toBeInViewport({ ratio: 1 });
  await page.mouse.wheel(0, -500);
  await expect(sticky).toHaveCount(0);
  await page.getByTestId('search_info').click();
  await expect(page.getByTestId('load_list')).toBeVisible();
});

test('a profile that did not come is asked for again', async ({ page, service }) => {
  // The dashboard itself asks once more when the first answer was there before it.
  await service.control('POST', '/answers', { path: '/profile', status: 404, times: 2 });
  await page.goto('/');
  const tryAgain = page.getByTestId('header_try_again');
  await tryAgain.click();
  // How many of the two failures are used up by the first press depends on timing. The block is
  // repeated until the name shows, pressing again only while the button is there; the short inner
  // timeout leaves room for more rounds.
  await expect(async () => {
    if (await tryAgain.isVisible()) await tryAgain.click();
    await expect(page.getByTestId('full_name')).toHaveText('Rosa Calder', { timeout: 1000 });
  }).toPass();
});

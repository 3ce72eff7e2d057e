/*
 * Follows a user from the counts per state to the list of loads of one state, including filters,
 * sorting, an empty list and a refused request. Replies are delayed or replaced through the
 * service, and what the app sent is read back from it. Both tests steer the same search path.
 */
import type { Page } from '@playwright/test';
import { NavigationRoutes } from '../src/wiring/routes';
import { expect, test } from './fixtures';
import { nameless } from './nameless';
import { openRoute } from './openRoute';

test.use({ signedIn: true });

const path = '/loads/availability/search';
const open = async (page: Page) => {
  await page.goto('/');
  await expect(page.getByTestId('dashboard')).toBeVisible();
  await openRoute(page, NavigationRoutes.LoadAvailabilityScreen);
};

test('from a region to the loads of one state', async ({ page, service }) => {
  // The whole country answers after the region that the user turns to meanwhile.
  await service.control('POST', '/answers', { path, delay: 1500 });
  await open(page);
  // Only a request whose body names "TX" counts, which tells the country's search from that of the
  // West. The wait begins before the region changes, while the reply is still held back.
  const late = page.waitForResponse(response => response.request().postData()?.includes('"TX"') === true);
  await page.getByTestId('region_chip').click();
  await page.getByTestId('region_West').click();
  await expect(page.getByTestId('state_CA')).toBeVisible();
  await late;
  // Checked after the late reply has arrived: the West's seven states must not give way to the
  // whole country's.
  await expect(page.getByTestId(/^state_/)).toHaveCount(7);

  await page.getByTestId('state_CA').click();
  // The text of the two parts is read without a gap, hence CA and Anywhere in one word.
  await expect(page.getByTestId('availability_title')).toHaveText('CAAnywhere');
  const count = page.getByTestId('filter_count').first();
  await expect(count).toHaveText(/^Found \d+ matches$/);
  // Kept to show that removing the filter restores the very same count.
  const all = await count.innerText();

  await page.getByTestId('load_item').first().click();
  await expect(page.getByTestId('load_page')).toContainText(', CA');
  await page.goBack();

  await page.getByTestId('filter_button').click();
  await page.getByTestId('availability_filters').getByText('Posted rate').click();
  await page.getByTestId('result').click();
  await expect(count).toHaveText(/^\d+ matches after filtering$/);
  await page.getByRole('button', { name: 'Remove Posted rate' }).click();
  await expect(count).toHaveText(all);

  await expect(nameless(page)).toHaveCount(0);
  await page.getByTestId('sort_direction').click();
  // Reads the sort order from the latest search the service received. It needs at least one search
  // on record, and is polled since the request follows the click.
  const sortOf = async () => {
    const searches = await service.requests('/loads/search');
    return (searches.at(-1)?.body as { metadata: { sortBy: object } }).metadata.sortBy;
  };
  await expect.poll(sortOf).toEqual({ field: 'PostedDate', direction: 'Descending' });
});

test('a state without loads, and no figures at all', async ({ page, service }) => {
  // The figures promise three loads, but the list behind them is empty, so the screen must cope
  // with the two disagreeing.
  const alaska = { state: 'AK', availabilities: [{ type: 'Inbound', count: 3 }] };
  await service.control('POST', '/answers', { path, status: 200, body: { stateAvailabilities: [alaska] } });
  await open(page);
  await page.getByTestId('state_AK').click();
  await expect(page.getByText('No loads found')).toBeVisible();
  await page.goBack();

  // The refusal is used up by the refresh, so the next try gets the service's own figures again,
  // with Texas among them.
  await service.control('POST', '/answers', { path, status: 400 });
  await page.getByTestId('refresh_availability').click();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId('state_TX')).toBeVisible();
});

/*
 * Fills in the form for a new search and checks the number on its button, the values it keeps and
 * the request it sends. `openForm` starts from a form that already holds the user's last search;
 * `startFrom` and `chooseTrailer` change one part of it through its own screen. The button doubles
 * as a sign of progress: it shows a number once the count is known, so `seeLoads` also serves as
 * the wait for it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

test.use({ signedIn: true });

const COUNT = '/loads/search/metadata';

const searchButton = (page: Page, name: string | RegExp) =>
  page.getByTestId('new_search').getByRole('button', { name });
/**
 * Matches just the label with a number, not 'Loading...' and not the one used when counting
 * failed.
 */
const seeLoads = (page: Page) => searchButton(page, /^See \d+ loads$/);

const openForm = async (page: Page) => {
  await page.goto('/');
  await page.getByTestId('load_search').click();
  // This browser has never searched; the user has.
  await expect(page.getByTestId('pickup')).toContainText('Dallas, TX');
};

const startFrom = async (page: Page, city: string) => {
  await page.getByTestId('pickup').click();
  const picker = page.getByTestId('location_picker');
  await picker.getByLabel('Pickup').fill(city);
  await picker.getByRole('button', { name: city, exact: true }).press('Enter');
  // The form lies behind the picker, so callers go on only when that has closed.
  await expect(picker).toBeHidden();
};

const chooseTrailer = async (page: Page, id: string) => {
  await page.getByTestId('trailer_type').click();
  await page.getByTestId(`checkbox_item_${id}`).click();
  await page.getByTestId('apply').click();
};

/**
 * Gives the local day as year-month-day, the form used in the test ids and in requests. `setDate`
 * carries over the end of a month: 30 January plus 2 is 1 February, '02-01'. Months count from 0,
 * hence the 1 added.
 */
const dayFromNow = (days: number) => {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map(part => String(part).padStart(2, '0'))
    .join('-');
};

test('says how many loads match, with one question for a burst of changes', async ({ page, service }) => {
  await openForm(page);
  await startFrom(page, 'Dallas, TX');
  // The count for the new pickup has to be finished first, or its request could be counted among
  // those of the slider.
  await expect(seeLoads(page)).toBeEnabled();

  await page.getByTestId('more_filters').click();
  const before = (await service.requests(COUNT)).length;
  const shortest = page.getByRole('slider', { name: 'Length from' });
  // Each press moves the shortest length by one foot, so four of them end at 4 ft.
  for (let step = 0; step < 4; step += 1) await shortest.press('ArrowRight');
  await expect(page.getByTestId('length_text')).toHaveText('4 ft - 53 ft+');
  await expect(searchButton(page, 'Loading...')).toBeVisible();
  await expect(seeLoads(page)).toBeVisible();
  const counts = (await service.requests(COUNT)).slice(before);
  // One request carrying 4: the lengths 1, 2 and 3 passed on the way were not asked about.
  expect(counts.map(({ body }) => (body as { minLength: number }).minLength)).toEqual([4]);

  // With the count failing for good, the button drops the number but stays enabled, so the user
  // can search all the same.
  await service.control('POST', '/answers', { path: COUNT, times: 9, status: 500 });
  await page.getByRole('button', { name: 'Reset' }).click();
  await expect(searchButton(page, 'See matching loads')).toBeEnabled();
});

test('keeps what was changed while the user looks at another tab, and searches with it', async ({
  page,
  service,
}) => {
  await openForm(page);
  await startFrom(page, 'Dallas, TX');
  await page.getByTestId('pickup_radius_dropdown').click();
  await page.getByText('250 mi').click();
  await page.getByTestId('pickup_date').click();
  // The later day is tapped first; the request below has to list them in order of time.
  for (const days of [9, 2]) await page.getByTestId(`day_${dayFromNow(days)}`).click();
  await page.getByTestId('apply').click();

  // Leaves for another tab and comes back, which must not cost the pickup, the radius or the
  // dates.
  await page.getByTestId('more').click();
  await page.getByTestId('load_search').click();
  await expect(page.getByTestId('pickup')).toContainText('Dallas, TX');
  await expect(page.getByTestId('pickup_radius_dropdown')).toContainText('250 mi');
  await seeLoads(page).click();
  await expect(page.getByTestId('new_search')).toBeHidden();
  const [search] = await service.requests('/loads/search');
  expect(search?.body).toMatchObject({
    origin: { city: 'Dallas', radius: 250 },
    pickupDates: [dayFromNow(2), dayFromNow(9)],
  });

  // The date is cleared after the search has been sent, so the body checked above still had both
  // days.
  await page.goBack();
  await page.getByTestId('pickup_date').getByTestId('clear').click();
  await expect(page.getByTestId('any_date')).toBeVisible();
});

test('a truck without trailer has no sizes; one small truck brings the offer of others', async ({ page }) => {
  await openForm(page);
  await page.getByTestId('more_filters').click();
  const longest = page.getByRole('slider', { name: 'Length to' });
  // One press takes four feet off the longest length, from 53 to 49.
  await longest.press('PageDown');
  await expect(page.getByTestId('length_text')).toHaveText('0 ft - 49 ft');
  await chooseTrailer(page, 'power_only');
  // The 49 ft set before gives way to 'Any', and the slider is locked while there is no trailer to
  // measure.
  await expect(page.getByTestId('length_text')).toHaveText('Any');
  await expect(longest).toBeDisabled();

  await chooseTrailer(page, 'cargo_van');
  await expect(longest).toBeEnabled();
  // Looked up inside the offer, because the full list of trailers uses test ids of the same kind.
  await page.getByTestId('small_truck_types').getByTestId('checkbox_item_moving_van').click();
  await page.getByTestId('small_truck_apply').click();
  await expect(page.getByTestId('trailer_types').getByTestId('trailer_MovingVan').first()).toBeVisible();
});

test('a stored search fills the form', async ({ page }) => {
  await openForm(page);
  await page.getByTestId('saved_search_tab').click();
  await page.getByText('Memphis, TN').last().click();
  await expect(page.getByTestId('new_search')).toBeHidden();
  // The stored search was run straight from its tab; going back and opening the form shows that
  // running it also filled the form.
  await page.goBack();
  await page.getByTestId('new_search_tab').click();
  await expect(page.getByTestId('pickup')).toContainText('Memphis, TN');
  await expect(page.getByTestId('dropoff').getByTestId('chip_GA').first()).toBeVisible();
  // Swapping has to carry the city from the pickup over to the drop-off.
  await page.getByTestId('swap_locations').click();
  await expect(page.getByTestId('dropoff')).toContainText('Memphis, TN');
});

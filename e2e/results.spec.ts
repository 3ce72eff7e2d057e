/*
 * Runs a search and checks the list of results against the service: its order, its pages, its
 * filters and what happens when an answer fails. `searchLoads` brings each test to the results,
 * and `foundIn` reads the loads out of an answer so that the cards can be compared with what was
 * sent. Expected counts such as 47 come from the service's sample loads, so changing those changes
 * the tests. Where the screen cannot tell what was asked, the tests read the logged requests,
 * whose number and order then matter.
 */
import type { Page } from '@playwright/test';
import { LocationType } from '../src/util/domain/region';
import { NavigationRoutes } from '../src/wiring/routes';
import { expect, test } from './fixtures';
import { dispatch } from './openRoute';
import { openRoute } from './openRoute';
import { foundIn, searchLoads } from './searchLoads';

test.use({ signedIn: true });

const cards = (page: Page) => page.getByTestId('load_item');
const names = (page: Page) => page.getByTestId('company_name');
const count = (page: Page) => page.getByTestId('filter_count');
const list = (page: Page) => page.getByTestId('load_list');

/**
 * `option` is the number in the test id of the choice; 6 shows as 'Rate ($)' and 7 as 'Rate per
 * mile'. The last line holds as well when the old cards stay, so a caller that needs the new order
 * has to check for it.
 */
const sortBy = async (page: Page, option: number) => {
  await page.getByTestId('sort_chip').click();
  await page.getByTestId(`radio_item_${option}`).click();
  await expect(cards(page).first()).toBeVisible();
};

/**
 * Strips whatever is not a digit, so '$1,250' becomes 1250. That suits whole amounts; cents would
 * be read as further digits.
 */
const amounts = async (page: Page) =>
  (await page.getByTestId('flat_amount').allTextContents()).map(text => Number(text.replace(/\D/g, '')));

test('a load posted meanwhile appears by itself, marked as new, where the order puts it', async ({
  page,
  service,
}) => {
  // Installed before the app loads, so that its timers run on the controlled clock.
  await page.clock.install();
  await searchLoads(page);
  await sortBy(page, 6);
  await expect(count(page)).toHaveText('Found 47 matches');
  const [first = 0, second = 0] = await amounts(page);
  // Halfway between the two best, which puts the new load in second place: 5,000 and 4,000 would
  // give 4,500. The two have to lie at least 2 apart for that.
  const amount = Math.round((first + second) / 2);
  await service.control('POST', '/loads', {
    from: 'Dallas, TX',
    to: 'Boise, ID',
    rate: { amount, type: 'Flat' },
  });
  // Lets 31 seconds of timers pass without waiting for them. Nothing is tapped, so the new load
  // can only come from the app asking by itself.
  await page.clock.runFor(31_000);
  await expect(count(page)).toHaveText('Found 48 matches');
  expect((await amounts(page)).slice(0, 3)).toEqual([first, amount, second]);
  await expect(cards(page).nth(1).getByTestId('tag_NEW')).toBeVisible();
});

test('scrolling brings every load once, in the order of the service', async ({ page }) => {
  const found: string[] = [];
  // Attached before the search, so that the first page is collected too.
  page.on('response', async response => {
    // The ending leaves out longer paths such as the one for counts, and the method leaves out
    // preflight requests to the same address.
    if (!response.url().endsWith('/loads/search') || response.request().method() !== 'POST') return;
    // `||` and not `??`, so that an empty name too is replaced by the text expected on a card
    // without one.
    found.push(...(await foundIn(response)).map(({ poster }) => poster?.name || 'View details'));
  });
  await searchLoads(page);
  const views: string[][] = [];
  // One pass notes the names drawn, sees whether the list was at its end and scrolls on by 500
  // pixels. The expectations fail until the end is reached, and `toPass` then runs the block again
  // after 50 ms.
  await expect(async () => {
    views.push(await names(page).allTextContents());
    const isAtEnd = await list(page).evaluate(element => {
      const { scrollTop, clientHeight, scrollHeight } = element;
      element.scrollBy(0, 500);
      // The one pixel allows for fractional scroll positions, which may stop just short of the
      // full height.
      return scrollTop + clientHeight >= scrollHeight - 1;
    });
    expect([found.length, isAtEnd]).toEqual([47, true]);
    // Being at the end is not enough, as the last page may have arrived without being drawn yet.
    expect(views.at(-1)?.at(-1)).toBe(found.at(-1));
  }).toPass({ intervals: [50] });

  // Whatever is drawn at a time is a stretch of what was found, and joins on to what was drawn before.
  let reached = 0;
  for (const view of views) {
    // Names can repeat, so a view may fit at several places. Each index from which all its rows
    // agree with `found` is kept.
    const starts = found.map((_, at) => at).filter(at => view.every((name, row) => found[at + row] === name));
    // Takes the furthest start that leaves no gap: with 12 rows reached and fits at 3, 11 and 30
    // it is 11, and 30 would skip rows. No such start means that rows were missed, repeated or out
    // of order.
    const start = starts.filter(at => at <= reached).at(-1);
    expect(start, `${view.join(', ')} after ${reached} rows`).toBeDefined();
    // From 11, a view of 8 rows reaches 19. The maximum keeps a view further up from moving the
    // mark back. The 0 is there for the type, since the line above has already failed without a
    // start.
    reached = Math.max(reached, (start ?? 0) + view.length);
  }
  expect(reached).toBe(47);
});

test('a page that fails leaves the loads alone and can be asked for again', async ({ page, service }) => {
  await searchLoads(page);
  // Ordered after the first page has been shown, so the refusal meets the request for the next
  // one.
  await service.control('POST', '/answers', { path: '/loads/search', status: 400 });
  const scrollToEnd = () =>
    list(page).evaluate(element => {
      element.scrollTop = element.scrollHeight;
    });
  await scrollToEnd();
  const retry = page.getByTestId('next_page_retry');
  await expect(retry).toBeVisible();
  await expect(cards(page).first()).toBeVisible();
  // The list draws just a part of its rows at a time, so their number says little; a growing
  // scroll height shows that loads were added.
  const heightBefore = await list(page).evaluate(element => element.scrollHeight);
  await retry.click();
  await expect(retry).toBeHidden();
  await expect.poll(() => list(page).evaluate(element => element.scrollHeight)).toBeGreaterThan(heightBefore);
});

test('filters narrow the search, and a chip takes its filter off again', async ({ page, service }) => {
  await searchLoads(page);
  await page.getByTestId('filter_button').click();
  await page.getByTestId('filter_posted_rate').click();
  await page.getByTestId('filter_ltl').click();
  const button = page.getByTestId('filter_results');
  // The button may still show the unfiltered 47 or no number at all, so both waits are needed
  // before its number is read.
  await expect(button).not.toHaveText('47 results');
  await expect(button).toHaveText(/^\d+ results$/);
  const promised = parseInt(await button.innerText(), 10);
  await button.click();
  await expect(count(page)).toHaveText(`${promised} matches after filtering`);

  await page.getByTestId('filter_chip_ltl').getByTestId('delete').click();
  await expect(page.getByTestId('filter_chip_ltl')).toBeHidden();
  await expect(page.getByTestId('filter_chip_posted_rate')).toBeVisible();
  await expect(count(page)).not.toHaveText(`${promised} matches after filtering`);
  // The last request is the one sent after the chip was removed: the rate filter is still in it
  // and the load size is not.
  const last = (await service.requests('/loads/search')).at(-1)?.body as Record<string, unknown>;
  expect(last.hasRate).toBe(true);
  expect(last.loadSize).toBeUndefined();
});

test('the order can be chosen and turned round', async ({ page, service }) => {
  await searchLoads(page);
  await sortBy(page, 6);
  const [most = 0, less = 0] = await amounts(page);
  expect(most).toBeGreaterThanOrEqual(less);
  await page.getByTestId('sort_direction').click();
  // Turned round, the list starts with the lowest amount, so its first has to fall below the
  // second highest.
  await expect.poll(async () => (await amounts(page))[0]).toBeLessThan(less);
  await expect(page.getByTestId('sort_chip')).toHaveText('Sort by: Rate ($)');
  // The search, the order and the direction: one request for each.
  expect(await service.requests('/loads/search')).toHaveLength(3);
});

test('a search is saved with the filters that it shows', async ({ page }) => {
  await searchLoads(page);
  await page.getByTestId('filter_button').click();
  await page.getByTestId('filter_posted_rate').click();
  await page.getByTestId('filter_results').click();
  await expect(count(page)).toHaveText(/^\d+ matches after filtering$/);
  // Read before saving, so that the stored search can be held to the same number when it is run
  // again.
  const shown = parseInt(await count(page).innerText(), 10);
  await page.getByTestId('save_search').click();
  await expect(page.getByText('Search saved')).toBeVisible();
  await expect(page.getByTestId('saved_search')).toBeVisible();

  await page.goBack();
  await page.getByTestId('saved_search_tab').click();
  await page.getByTestId('search_info').filter({ visible: true }).first().click();
  await expect(count(page)).toHaveText(`${shown} matches after filtering`);
  await expect(page.getByTestId('filter_chip_posted_rate')).toBeVisible();
});

test('without a connection another order is refused, and the loads stay', async ({ page, context }) => {
  // The sorting screen's code has to be loaded before the network goes, or the list of orders
  // could not even open.
  const pageOfOrders = page.waitForResponse(/FilterLoadSorting/);
  await searchLoads(page);
  await pageOfOrders;
  const first = await names(page).first().innerText();
  await context.setOffline(true);
  await sortBy(page, 6);
  // The refused order must not show on the chip, which would then contradict the loads below it.
  await expect(page.getByTestId('sort_chip')).not.toHaveText('Sort by: Rate ($)');
  await expect(names(page).first()).toHaveText(first);
});

test('a refresh of a filtered search drops the loads that are gone', async ({ page, service }) => {
  await searchLoads(page);
  await page.getByTestId('filter_button').click();
  await page.getByTestId('filter_posted_rate').click();
  // The wait begins before the tap that sends the search; `foundIn` takes the promise as it is.
  const answer = page.waitForResponse(response => response.url().endsWith('/loads/search'));
  await page.getByTestId('filter_results').click();
  const [gone, next] = await foundIn(answer);
  await expect(names(page).first()).toHaveText(gone?.poster?.name ?? '');
  // Deletes the top load at the service, behind the app's back. The second load has to move up
  // once the list is refreshed.
  await service.control('PATCH', `/loads/${gone?.id}`, { status: 'Deleted' });
  await page.getByTestId('refresh_button').click();
  await expect(names(page).first()).toHaveText(next?.poster?.name ?? '');
});

test('backhauls have an order and days of their own', async ({ page, service }) => {
  await searchLoads(page);
  await sortBy(page, 1);
  // Puts the query straight into the store instead of filling in a form. It names no radius, yet
  // 150 is expected in the request.
  await dispatch(page, {
    type: 'backhauls_BACKHAULS_SET_QUERY',
    query: {
      origin: { type: LocationType.CITY, city: 'Atlanta', states: ['GA'] },
      destination: { type: LocationType.STATE, states: ['TX'] },
    },
  });
  // Requests of the main search are already in the log; cutting them off lets the backhaul ones be
  // counted from zero.
  const before = (await service.requests('/loads/search')).length;
  await openRoute(page, NavigationRoutes.BackhaulsLoadSearchResult);
  const backhauls = page.getByTestId('backhaul_results');
  await expect(backhauls.getByTestId('load_item').first()).toBeVisible();
  await expect(backhauls.getByTestId('sort_chip')).toHaveText('Sort by: Pickup date');
  const requests = (await service.requests('/loads/search')).slice(before);
  expect(requests).toHaveLength(1);
  expect(requests[0]?.body).toMatchObject({ origin: { city: 'Atlanta', radius: 150 } });

  await backhauls.getByTestId('sort_chip').click();
  await page.getByTestId('radio_item_7').click();
  await expect(backhauls.getByTestId('sort_chip')).toHaveText('Sort by: Rate per mile');

  await page.getByTestId('dates_chip').click();
  // Takes the first day that can be chosen, so the test does not depend on the day it runs.
  await page.locator('[data-testid^=day_]:not([aria-disabled=true])').first().click();
  await page.getByTestId('apply').click();
  await expect(page.getByTestId('dates_chip')).toHaveText(/^Pickup date: /);
  const searches = (await service.requests('/loads/search')).slice(before);
  // Opening, order and dates make three. The third still carries the chosen order, so setting
  // dates does not undo it.
  expect(searches).toHaveLength(3);
  expect(searches[2]?.body).toMatchObject({
    origin: { city: 'Atlanta', radius: 150 },
    pickupDates: [expect.any(String)],
    metadata: { sortBy: { field: 'PricePerMile' } },
  });

  await page.goBack();
  // The main list still has the order picked at the start, although the backhauls were changed to
  // 'Rate per mile'.
  await expect(page.getByTestId('sort_chip')).toHaveText('Sort by: Pickup date');
});

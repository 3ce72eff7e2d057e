/*
 * Drives the map of the load search in a browser and compares what it shows with the search bodies
 * that the service has recorded. Each test begins with a search from Dallas and then turns the
 * results into a map, whose pins live in an iframe. From there the tests open pins, drag the map
 * or fly to the user, and read the latest recorded request to see which area, company or page was
 * asked for. Answers set up at the service make a single search fail where a test needs that.
 */
import type { Page } from '@playwright/test';
import { NavigationRoutes } from '../src/wiring/routes';
import { expect, test } from './fixtures';
import { dispatch, openRoute } from './openRoute';
import { foundIn } from './searchLoads';

test.use({ signedIn: true });

/**
 * The parts of a recorded search body that the tests read. Bodies are cast to it without a check,
 * so a field that was not sent is simply undefined.
 */
type Sent = {
  company?: { companyIds?: string[] };
  origin?: { type: string; latitude: number; longitude: number; radius: number };
  saveAsRecentSearch?: boolean;
  metadata: { type: string; limit?: number; nextToken?: string };
};

const searchFromDallas = async (page: Page) => {
  await page.goto('/');
  await page.getByTestId('load_search').click();
  await page.getByTestId('pickup').click();
  await page.getByTestId('location_picker').getByLabel('Pickup').fill('Dallas, TX');
  await page.getByRole('button', { name: 'Dallas, TX', exact: true }).press('Enter');
  // Begun before the click so that a quick answer is not missed. Matching the end of the address
  // leaves out '/loads/search/metadata', which counts loads but does not list them.
  const answer = page.waitForResponse(response => response.url().endsWith('/loads/search'));
  await page.getByTestId('search_button').click();
  return foundIn(answer);
};

/**
 * Returns only once a pin is visible, so callers may count pins at once. It cannot serve a test
 * whose first map search is meant to fail.
 */
const showMap = async (page: Page, results = 'load_search_results') => {
  await page.getByTestId(results).getByTestId('view_chip').click();
  await page.getByTestId('radio_item_Map').click();
  await expect(pins(page).first()).toBeVisible();
};

const pins = (page: Page) => page.frameLocator('iframe').locator('.circle-small');

/**
 * A positive distance pulls the ground to the left, so the middle of the map moves east. On a map
 * 400 wide, 120 takes the mouse from 200 to 80.
 */
const drag = async (page: Page, by: number) => {
  // Nobody moves the map while it still flies to what was found.
  await page.waitForTimeout(1000);
  const { x = 0, y = 0, width = 0, height = 0 } = (await page.getByTestId('search_map').boundingBox()) ?? {};
  await page.mouse.move(x + width / 2, y + height * 0.8);
  await page.mouse.down();
  // The intermediate moves let the map see a drag rather than one jump.
  await page.mouse.move(x + width / 2 - by, y + height * 0.8, { steps: 5 });
  await page.mouse.up();
};

test('counts the loads on pins, also without a picture of the ground, and opens those of one', async ({
  page,
  service,
}) => {
  await page.route('**/tiles/**', route => route.abort());
  await searchFromDallas(page);
  await showMap(page);
  const counts = (await pins(page).allInnerTexts()).map(Number);
  // Every load must be counted on exactly one pin: pins of 3, 5 and 1 have to agree with 'Found 9
  // matches'.
  const total = counts.reduce((sum, count) => sum + count, 0);
  await expect(page.getByTestId('filter_count')).toHaveText(`Found ${total} matches`);

  const largest = Math.max(...counts);
  // If several pins share the largest count, the first is opened; the text and the request fit any
  // of them.
  await pins(page).nth(counts.indexOf(largest)).click();
  await expect(page.getByText(`${largest} Cluster loads`)).toBeVisible();
  const [search] = (await service.requests('/loads/search')).slice(-1);
  expect((search?.body as Sent).metadata).toMatchObject({ type: 'MapSelect', limit: 20 });
  // No token means that the first page of the pin's loads was asked for.
  expect((search?.body as Sent).metadata.nextToken).toBeUndefined();

  await page.getByTestId('cluster_list').getByTestId('load_item').first().click();
  await expect(page.getByTestId('load_details')).toBeVisible();
});

test('offers to search where the user has moved the map, not where it moved by itself', async ({
  page,
  service,
}) => {
  // Has to come before the page loads, so that the app's timers run on the clock that the test can
  // push forward.
  await page.clock.install();
  await searchFromDallas(page);
  await showMap(page);
  const button = page.getByTestId('search_this_area');
  // Plays the timers due while the map settles. Checked sooner, the button would be hidden simply
  // because nothing had happened yet.
  await page.clock.runFor(1500);
  await expect(button).toBeHidden();

  await drag(page, 120);
  await button.click();
  await expect(button).toBeHidden();
  const [search] = (await service.requests('/loads/geosearch')).slice(-1);
  const { origin } = search?.body as Sent;
  expect(origin).toMatchObject({ type: 'Geolocation', radius: expect.any(Number) });
  // Dallas lies near -96.8, so a value above -96.5 shows that the search used the middle of the
  // dragged map and not the place first searched for.
  expect(origin?.longitude).toBeGreaterThan(-96.5);
  await expect(page.getByTestId('header_origin')).not.toHaveText('Dallas, TX');
  await page.getByTestId('save_search').click();
  await expect(page.getByTestId('saved_search')).toBeVisible();
});

test('flies to the user, and says when the area could not be searched', async ({
  page,
  service,
  context,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 41.878, longitude: -87.63 });
  await searchFromDallas(page);
  await showMap(page);
  await page.getByTestId('fly_to_user').click();

  // Set only after the map has opened, because opening it sends a geosearch too, which would use
  // up the one failure. The first press now fails and the second succeeds.
  await service.control('POST', '/answers', { path: '/loads/geosearch', times: 1, status: 400 });
  await page.getByTestId('search_this_area').click();
  await expect(page.getByText('Our servers encountered a temporary error')).toBeVisible();
  await page.getByTestId('search_this_area').click();
  await expect(page.getByTestId('header_origin')).toHaveText('Chicago, IL');
  const [search] = (await service.requests('/loads/geosearch')).slice(-1);
  // The position goes out rounded to two decimals: 41.878 becomes 41.88, and -87.63 stays as it
  // is.
  expect((search?.body as Sent).origin).toMatchObject({ latitude: 41.88, longitude: -87.63 });
});

test('a search on the map that fails says so until it has worked; the form shows the radius of the map', async ({
  page,
  service,
}) => {
  await searchFromDallas(page);
  // Set before the map is opened, so that its very first search fails. That is why the steps of
  // showMap are done by hand here: it would wait for pins in vain.
  await service.control('POST', '/answers', { path: '/loads/geosearch', times: 1, status: 400 });
  await page.getByTestId('load_search_results').getByTestId('view_chip').click();
  await page.getByTestId('radio_item_Map').click();
  await expect(page.getByTestId('filter_count')).toHaveText('Unable to process your request');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(pins(page).first()).toBeVisible();

  await drag(page, 120);
  await page.getByTestId('search_this_area').click();
  await expect(page.getByTestId('header_origin')).not.toHaveText('Dallas, TX');
  const [search] = (await service.requests('/loads/geosearch')).slice(-1);
  const { radius = 0 } = (search?.body as Sent).origin ?? {};
  await page.goBack();
  await expect(page.getByTestId('pickup_radius_dropdown')).toContainText(`${radius} mi`);
});

test('a company search finds that company alone, also right after one for another', async ({
  page,
  service,
}) => {
  const loads = await searchFromDallas(page);
  const named = loads.flatMap(({ poster }) => (poster?.id && poster.name ? [[poster.id, poster.name]] : []));
  // Pairs of id and name pass through a Map, which keeps one entry per id, so first and second are
  // different companies. Loads whose poster lacks an id or a name were dropped before.
  const [first, second] = [...new Map(named as [string, string][])];
  if (!first || !second) throw new Error('The seed has loads of one company only.');

  const openCompany = async ([id, name]: [string, string]) => {
    const data = {
      origin: { type: 'Anywhere' },
      destination: { type: 'Anywhere' },
      company: { types: 'All', name, companyIds: [id] },
      pickupDates: [],
      metadata: { limit: 20, fields: 'all', type: 'Regular' },
      saveAsRecentSearch: false,
    };
    // Forgets the requests so far, so that expectOnly judges only what this company's search has
    // sent.
    await service.control('DELETE', '/requests');
    // The search is put into the app's state before the screen opens, which is then given only the
    // name.
    await dispatch(page, { type: 'UPDATE_LAST_COMPANY_SEARCH', data });
    await openRoute(page, NavigationRoutes.CompanyLoadSearch, {
      type: 'push',
      params: { COMPANY_NAME: name },
    });
    await expect(page.getByTestId('header-title').getByText(name)).toBeVisible();
    await page
      .getByTestId('company_search_form')
      .getByRole('button', { name: /^See \d+ loads$/ })
      .click();
  };
  // Needs the map to have been shown, as it expects a geosearch too. Each address must have been
  // asked at least once; otherwise the loop over its requests would pass on nothing.
  const expectOnly = async ([id]: [string, string]) => {
    for (const path of ['/loads/search', '/loads/search/metadata', '/loads/geosearch']) {
      const sent = (await service.requests(path)).map(({ body }) => body as Sent);
      expect(sent, path).not.toHaveLength(0);
      for (const { company } of sent) expect(company?.companyIds, path).toEqual([id]);
    }
    const [search] = await service.requests('/loads/search');
    expect((search?.body as Sent).saveAsRecentSearch).toBe(false);
  };

  await openCompany(first);
  const results = page.getByTestId('company_search_results');
  await expect(results.getByTestId('load_item').first()).toContainText(first[1]);
  await showMap(page, 'company_search_results');
  await expectOnly(first);
  // Going back to the form counts the loads anew. The test waits for that answer, since a late
  // count for the first company could otherwise land among the requests of the second.
  const counted = page.waitForResponse(/loads\/search\/metadata/);
  await page.goBack();
  await counted;
  await page.goBack();
  await expect(results).toBeHidden();

  await openCompany(second);
  // Nobody chooses the map this time: the results must open on it again, and with the second
  // company's pins.
  await expect(pins(page).first()).toBeVisible();
  await expectOnly(second);
  await pins(page).first().click();
  await expect(page.getByTestId('cluster_list').getByTestId('load_item').first()).toContainText(second[1]);
});

/*
 * Drives the location pickers, the trailer specifications and the stored searches in a signed-in
 * browser. The picker tests mostly go through `start`, which loads the app, waits for the
 * dashboard, opens the load search and then routes to a picker. A choice is checked by closing the
 * picker and opening it again with `openPicker`, so that what is read is what the app kept, not
 * what the field still happened to show. Slow or refused answers are ordered from `service` before
 * the action that meets them; a lost network is staged with `page.route` or `context.setOffline`.
 */
import type { Page } from '@playwright/test';
import { NavigationRoutes } from '../src/wiring/routes';
import { expect, test } from './fixtures';
import { openRoute } from './openRoute';

test.use({ signedIn: true });

/**
 * Resolves once the picker is visible, so callers can use its fields at once. It does not load the
 * page anew, which lets the tests call it a second time to see what was kept.
 */
const openPicker = async (page: Page, route: NavigationRoutes) => {
  await openRoute(page, route);
  await expect(page.getByTestId('location_picker')).toBeVisible();
};

const start = async (page: Page, route = NavigationRoutes.PickupLocationPicker) => {
  await page.goto('/');
  await expect(page.getByTestId('dashboard')).toBeVisible();
  await page.getByTestId('load_search').click();
  await openPicker(page, route);
};

/**
 * Hands back the promise of the assertion, so it has to be awaited; otherwise the next step would
 * run while the picker is still closing.
 */
const closed = (page: Page) => expect(page.getByTestId('location_picker')).toBeHidden();
const field = (page: Page, label: string) => page.getByTestId('location_picker').getByLabel(label);
/**
 * Exact, because a name given as a string otherwise matches any button that contains it. The
 * accessible name can carry the state too, as in 'New York. Button. Selected'.
 */
const row = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const item = (page: Page, name: string) =>
  page.getByTestId('item').filter({ has: page.getByText(name, { exact: true }) });
const states = (page: Page) => row(page, 'States, Provinces, Regions');
const region = (page: Page, id: string) => page.getByTestId(`region_checkbox_${id}`);
const count = (page: Page) => page.getByTestId('selected_states_count');

test('shows what fits the last typed letters, and keeps the place that is tapped', async ({
  page,
  service,
}) => {
  await start(page);
  // Holds one answer for 1500 ms. The request for "Dall" takes it, so the answer for "Chicago",
  // asked later, overtakes it.
  await service.control('POST', '/answers', { path: '/suggestions/loc', times: 1, delay: 1500 });
  // Both waits are set up before the typing, since Playwright reports only what happens after the
  // wait has begun.
  const asked = page.waitForRequest(/q=Dall/);
  const late = page.waitForResponse(/q=Dall/);
  await field(page, 'Pickup').fill('Dall');
  // Typing goes on only when "Dall" has really been asked; otherwise the delay could fall on the
  // request for "Chicago".
  await asked;
  await field(page, 'Pickup').fill('Chicago');
  await expect(item(page, 'Chicago, IL')).toBeVisible();
  // That Dallas is not listed proves something only once its answer has come in, so this wait
  // stands before the check.
  await late;
  await expect(item(page, 'Dallas, TX')).toBeHidden();

  await item(page, 'Chicago, IL').click();
  await closed(page);
  await openPicker(page, NavigationRoutes.PickupLocationPicker);
  await expect(field(page, 'Pickup')).toHaveValue('Chicago, IL');
});

test('without a connection says so in place of searches and suggestions, and tries again', async ({
  page,
  context,
}) => {
  const searches = /loads\/searches\?/;
  await page.route(searches, route => route.abort());
  await page.goto('/');
  await expect(page.getByTestId('dashboard')).toBeVisible();
  // The filter leaves out matches that are in the page but not shown; with more than one match the
  // assertion would fail for ambiguity.
  const failure = page.getByText('Unable to process your request').filter({ visible: true });
  await page.getByTestId('load_search').click();
  await page.getByTestId('recent_search_tab').click();
  await expect(failure).toBeVisible();
  // The block has to be lifted before the tap, or the second attempt would be aborted like the
  // first.
  await page.unroute(searches);
  await row(page, 'Try again').click();
  await expect(page.getByTestId('search_info').filter({ hasText: 'OK, TX' })).toBeVisible();

  await openPicker(page, NavigationRoutes.PickupLocationPicker);
  // The network goes after the picker has opened, so that it is the suggestions that fail and not
  // the way there.
  await context.setOffline(true);
  await field(page, 'Pickup').fill('Tulsa');
  await expect(failure).toBeVisible();
  // Nothing is typed or tapped after the connection returns: the click below waits for a
  // suggestion that the picker has to fetch by itself.
  await context.setOffline(false);
  await item(page, 'Tulsa, OK').click();
  await closed(page);
});

test('an origin takes 25 states, not 26, and only when they are applied', async ({ page }) => {
  await start(page);
  await states(page).click();
  // The four regions hold 22 states together, so TX and OK bring the count to 24.
  for (const id of ['R0', 'R3', 'R4', 'R5']) await region(page, id).click();
  await page.getByTestId('state_TX').click();
  await page.getByTestId('state_OK').click();
  await expect(count(page)).toHaveText('Selected 24 of maximum 25 locations');
  // Leaving by the back button instead of `apply` drops the choice, which is why the count is 0 on
  // the next opening.
  await page.goBack();
  await closed(page);

  await openPicker(page, NavigationRoutes.PickupLocationPicker);
  await expect(count(page)).toHaveText('Selected 0 of maximum 25 locations');
  for (const id of ['R0', 'R3', 'R4', 'R5']) await region(page, id).click();
  // 22 from the regions and these four make 26, one above the limit. The list of states is already
  // open here, without another tap on its row.
  for (const code of ['TX', 'OK', 'CA', 'OR']) await page.getByTestId(`state_${code}`).click();
  await page.getByTestId('apply').click();
  // The counter reads the same as the message, so the text can match twice and the last match is
  // taken. The counter still being visible afterwards shows that the picker did not close.
  await expect(page.getByText('Selected 26 of maximum 25 locations').last()).toBeVisible();
  await expect(count(page)).toBeVisible();

  // A second tap takes OR out again: 26 - 1 = 25, which is accepted, so the limit itself is
  // allowed.
  await page.getByTestId('state_OR').click();
  await page.getByTestId('apply').click();
  await closed(page);
  await openPicker(page, NavigationRoutes.PickupLocationPicker);
  await expect(count(page)).toHaveText('Selected 25 of maximum 25 locations');
});

test('a region is completed, then given up', async ({ page }) => {
  await start(page, NavigationRoutes.DropoffLocationPicker);
  await states(page).click();
  // One state of the region is picked by hand first, so the first tap on the region has to add the
  // rest and the second has to remove them all, Pennsylvania included.
  await page.getByTestId('state_PA').click();
  await region(page, 'R1').click();
  await expect(row(page, 'New York. Button. Selected')).toBeVisible();
  await region(page, 'R1').click();
  await expect(row(page, 'Pennsylvania. Button. Unselected')).toBeVisible();
  // With nothing selected there is nothing to apply, and the button is gone.
  await expect(page.getByTestId('apply')).toBeHidden();
});

test('the home is set on the way and picked then; a refused one is said', async ({ page, service }) => {
  await start(page);
  await page.getByTestId('edit_home').click();
  // Refuses one request, so the same steps succeed when they are repeated below.
  await service.control('POST', '/answers', { path: '/settings/loadsearch', times: 1, status: 400 });
  await field(page, 'Home location').last().fill('Tulsa');
  await item(page, 'Tulsa, OK').click();
  await expect(page.getByText('Unable to save')).toBeVisible();

  await page.getByTestId('edit_home').click();
  await field(page, 'Home location').last().fill('Tulsa');
  await item(page, 'Tulsa, OK').click();
  await expect(page.getByText('Tulsa, OK')).toBeVisible();
  // Saving the home does not choose it as the pickup; that takes this tap on its own row.
  await item(page, 'Home').click();
  await closed(page);
  await openPicker(page, NavigationRoutes.PickupLocationPicker);
  await expect(field(page, 'Pickup')).toHaveValue('Tulsa, OK');
});

test('picks where the phone is', async ({ page, context }) => {
  // Permission and position are set before the app loads, so no prompt can get in the way. The
  // coordinates have to come back as 'Chicago, IL'.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 41.8781, longitude: -87.6298 });
  await start(page, NavigationRoutes.DropoffLocationPicker);
  await item(page, 'Current location').click();
  await closed(page);
  await openPicker(page, NavigationRoutes.DropoffLocationPicker);
  await expect(field(page, 'Drop off')).toHaveValue('Chicago, IL');
});

test('trailer specifications count once they are applied', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('load_search').click();
  const open = () => openRoute(page, NavigationRoutes.TrailerSpecification);
  // Gives a locator, not a boolean: the tick is an element that exists inside the item while it is
  // chosen.
  const isTicked = (id: string) => page.getByTestId(`checkbox_item_${id}`).getByTestId('checked');
  await open();
  await expect(isTicked('all')).toBeVisible();
  await expect(page.getByTestId('clear')).toBeHidden();
  await page.getByRole('checkbox', { name: 'Air ride (A)' }).click();
  await page.getByRole('checkbox', { name: 'Tarps (T)' }).click();
  await page.getByTestId('apply').click();
  await open();
  await expect(isTicked('tarps')).toBeVisible();
  // Clearing ticks 'all' on the screen, but the screen is then left without `apply`, so the air
  // ride chosen before has to be there on the next opening.
  await page.getByTestId('clear').click();
  await expect(isTicked('all')).toBeVisible();
  await page.goBack();
  await open();
  await expect(isTicked('air_ride')).toBeVisible();
});

test('a saved search runs as it was stored; recent ones go only when that is confirmed', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('load_search').click();
  const search = (place: string) => page.getByTestId('search_info').filter({ hasText: place });
  await page.getByTestId('recent_search_tab').click();
  await page.getByTestId('clear_button').click();
  // Cancelling comes first, to show that the list outlasts the question; the second round confirms
  // it and empties the list.
  await page.getByTestId('remove_dialog_cancel_button').click();
  await expect(search('OK, TX')).toBeVisible();
  await page.getByTestId('clear_button').click();
  await page.getByTestId('remove_dialog_remove_all_button').click();
  await expect(page.getByText('No recent searches', { exact: true })).toBeVisible();

  await page.getByTestId(/^saved_search_tab/).click();
  await expect(page.getByTestId('alert_count')).toHaveText('3');
  // The stored search is run by its id, 302, in the path. The wait begins before the tap so that a
  // quick request is not missed.
  const run = page.waitForRequest(/\/loads\/searches\/302/);
  await search('Chicago, IL').click();
  await run;
});

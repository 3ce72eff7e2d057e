/*
 * Checks how a user's trucks are picked, added, renamed and deleted. The first test comes in
 * through the load search, where a chosen or newly saved truck sets the trailer type, length and
 * weight filters. The second opens the truck screen by its route and has the service refuse a
 * change and a deletion, to see what the app keeps and what it asks. Both rely on the Blue Van
 * that the account starts with.
 */
import type { Page } from '@playwright/test';
import { NavigationRoutes } from '../src/wiring/routes';
import { expect, test } from './fixtures';
import { openRoute } from './openRoute';

test.use({ signedIn: true });

const openTrucks = async (page: Page) => {
  await page.goto('/');
  await page.getByTestId('load_search').click();
  await page.getByRole('button', { name: 'My truck' }).click();
};

/**
 * The text is looked up inside the selector screen, as the form behind it may show the same words.
 */
const chooseType = async (page: Page, name: string) => {
  await page.getByTestId('selector').click();
  await page.getByTestId('selector_screen').getByText(name).click();
};

/**
 * Serves the add form and the edit form alike: a locator searches the page anew at each use.
 */
const nameField = (page: Page) => page.getByLabel('Truck name');

test('a truck fills the search form; a new one must have a name of its own', async ({ page }) => {
  await openTrucks(page);
  await page.getByRole('button', { name: /^My truck is Van \(Blue Van\) 53 ft, 44,000 lbs/ }).press('Enter');
  await expect(page.getByTestId('trailer_types').getByTestId('trailer_Van').first()).toBeVisible();
  await page.getByTestId('more_filters').click();
  // The truck's own size becomes the upper end of the range, with 0 as the lower: a 53 ft van
  // gives "0 ft - 53 ft".
  await expect(page.getByTestId('length_text')).toHaveText('0 ft - 53 ft');
  await expect(page.getByTestId('weight_text')).toHaveText('0 lbs - 44,000 lbs');

  await page.getByRole('button', { name: 'My truck' }).click();
  await page.getByTestId('create_new_truck').click();
  const save = page.getByTestId('add_truck').getByTestId('save');
  // A name that is already taken. It still leaves the save button disabled, because a type has to
  // be chosen too.
  await nameField(page).fill('Blue Van');
  await expect(save).toBeDisabled();
  await chooseType(page, 'Flatbed (F)');
  // Four presses bring the maximum length down to the 50 ft that the search form must show at the
  // end.
  for (let step = 0; step < 4; step += 1) {
    await page.getByRole('slider', { name: 'Max length' }).press('ArrowLeft');
  }
  await save.click();
  await expect(page.getByText('Truck name in use')).toBeVisible();
  await page.getByTestId('ok_button').click();

  // Only the name changes after the refusal, so the Flatbed and 50 ft checked below also prove
  // that the form kept the rest.
  await nameField(page).fill('Old Bessie');
  await save.click();
  await expect(page.getByTestId('add_truck')).toBeHidden();
  await expect(page.getByTestId('trailer_types').getByTestId('trailer_Flatbed').first()).toBeVisible();
  await expect(page.getByTestId('length_text')).toHaveText('0 ft - 50 ft');
});

test('a truck is renamed, kept when the service fails, and deleted with its posts', async ({
  page,
  service,
}) => {
  await page.goto('/');
  // The app has to be up before a route is opened in it.
  await expect(page.getByTestId('load_search')).toBeVisible();
  await openRoute(page, NavigationRoutes.MyTruck);
  await page.getByTestId('truck_801').click();
  const form = page.getByTestId('edit_truck');
  await expect(form.getByTestId('save')).toBeDisabled();
  // His only truck stays.
  await expect(page.getByTestId('delete_truck')).toBeHidden();

  await nameField(page).fill('White Van');
  await service.control('POST', '/answers', { path: '/trucks/801', status: 400 });
  await form.getByTestId('save').click();
  await expect(page.getByText('There was an error updating your truck specifications')).toBeVisible();
  await expect(nameField(page)).toHaveValue('White Van');
  // Going back to "Blue Van" shows that the failed save did not replace the stored name.
  await page.getByTestId('reset_truck').click();
  await expect(nameField(page)).toHaveValue('Blue Van');
  await nameField(page).fill('White Van');
  await form.getByTestId('save').click();
  await expect(page.getByText('Van (White Van)')).toBeVisible();

  await page.getByTestId('create_new_truck').click();
  await nameField(page).fill('Tractor');
  await chooseType(page, 'Power only (PO)');
  // A power only truck has no trailer to measure, so the list shows it as "Any ft, Any lbs".
  await expect(page.getByRole('slider', { name: 'Max length' })).toBeDisabled();
  await page.getByTestId('add_truck').getByTestId('save').click();
  await expect(page.getByText('Any ft, Any lbs')).toBeVisible();

  await page.getByTestId('truck_801').click();
  await page.getByTestId('delete_truck').click();
  // Later than the first dialog needs to fade out.
  await service.control('POST', '/answers', { path: '/trucks/801', status: 409, delay: 500 });
  await page.getByTestId('delete_button').click();
  await expect(page.getByText('Truck in use')).toBeVisible();
  // Both dialogs use the same test id for their button; waiting for "Truck in use" makes sure that
  // this click answers the second one.
  await page.getByTestId('delete_button').click();
  await expect(page.getByTestId('truck_801')).toBeHidden();
  await expect(page.getByText('Any ft, Any lbs')).toBeVisible();
});

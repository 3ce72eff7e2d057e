/*
 * Loads the start page and expects something visible and no uncaught error.
 */
import { expect, test } from './fixtures';

test('the app opens and draws something', async ({ page }) => {
  const failures: Error[] = [];
  // Listens before the page loads, so early errors count.
  page.on('pageerror', error => failures.push(error));
  await page.goto('/');
  await expect(page.locator('#root > *').first()).toBeVisible();
  expect(failures).toEqual([]);
});

/*
 * Checks that controls answer to a thumb, to the keyboard and to a screen reader. The touch tests
 * measure an element with boxOf, then either ask pressedAt which button the browser finds at a
 * point or click there. The later tests walk the focus through the tabs and shrink the viewport as
 * an on-screen keyboard would. All start signed in except the one in the nested group.
 */
import type { Locator, Page } from '@playwright/test';
import { NavigationRoutes } from '../src/wiring/routes';
import { expect, test } from './fixtures';
import { openRoute } from './openRoute';
import { searchLoads } from './searchLoads';

test.use({ signedIn: true });

/**
 * An element that is not visible has no box, and throwing spares the callers that case. The
 * numbers are relative to the viewport, so they are out of date after scrolling.
 */
const boxOf = async (element: Locator) => {
  const box = await element.boundingBox();
  if (!box) throw new Error('It is not drawn.');
  return box;
};

/** The test id of what would answer a press. */
const pressedAt = (page: Page, x: number, y: number) =>
  page.evaluate(
    ([left, top]) =>
      document.elementFromPoint(left, top)?.closest('button')?.getAttribute('data-testid') ?? undefined,
    [x, y] as const,
  );

test('a thumb may miss a small button, and of links below each other hits the one it is on', async ({
  page,
}) => {
  await searchLoads(page);
  const filter = await boxOf(page.getByTestId('filter_button').first());
  expect(filter.height).toBeLessThan(40);
  // The point lies outside the drawn button: at a height of 38 it ends 19 pixels below its middle,
  // and this is 21 below. The press must count all the same.
  expect(await pressedAt(page, filter.x + 20, filter.y + filter.height / 2 + 21)).toBe('filter_button');

  await page.getByTestId('load_item').first().click();
  const shown = page.getByTestId('shown_page');
  // The browser finds no element at a point outside the viewport, so the links are brought into
  // view before they are measured.
  await shown.getByTestId('message_link').first().scrollIntoViewIfNeeded();
  for (const link of ['call_link', 'message_link', 'email_link']) {
    const { x, y, height, width } = await boxOf(shown.getByTestId(link).first());
    // Makes sure that the point 140 pixels from the left edge is still on the link.
    expect(width).toBeGreaterThan(150);
    // One pixel inside the upper and lower edges is where the enlarged area of a neighbour would
    // take the press.
    for (const place of [y + 1, y + height - 1]) expect(await pressedAt(page, x + 140, place)).toBe(link);
  }
});

test.describe('before the sign-in', () => {
  test.use({ signedIn: false });

  test('a link with a line of its own has room around its words', async ({ page }) => {
    await page.goto('/');
    await page.getByTestId('agree_button').click();
    await page.getByTestId('log_in_button').click();
    const { x, y } = await boxOf(page.getByTestId('forgot_password_link'));
    // Six pixels above the top of the link must still open the reset form.
    await page.mouse.click(x + 20, y - 6);
    await expect(page.getByTestId('reset_password_button')).toBeVisible();
  });
});

test('the keys reach every tab, and a screen reader hears what waits there', async ({ page }) => {
  await page.goto('/');
  // The name includes the count, as in "Messages, 3", so that it is read out with the tab.
  await expect(page.getByRole('tab', { name: /^Messages, \d+$/ })).toBeVisible();
  await page.getByRole('tab').first().focus();
  for (const tab of await page.getByRole('tab').all()) {
    await expect(tab).toBeFocused();
    await page.keyboard.press('Tab');
  }
  // The loop has moved the focus past the last tab, so one step back is needed before Enter can
  // open it.
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('more_screen')).toBeInViewport();
});

test('the tab bar makes room while the keyboard is open', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByTestId('dashboard')).toBeVisible();
  await openRoute(page, NavigationRoutes.ProfitCalculatorMore);
  const bar = page.getByRole('tablist').last();
  // Without a focused field a lower window is only a lower window, and the bar stays. The same
  // height with a focus, further down, must hide it.
  await page.setViewportSize({ width: 390, height: 500 });
  await expect(bar).toBeVisible();
  await page.setViewportSize({ width: 390, height: 844 });
  await page.getByRole('textbox').first().focus();
  await page.setViewportSize({ width: 390, height: 500 });
  await expect(bar).toBeHidden();
  await page.setViewportSize({ width: 390, height: 844 });
  await expect(bar).toBeVisible();

  // Another app takes half of the screen while a field has the focus.
  await page.getByRole('textbox').first().focus();
  await page.setViewportSize({ width: 390, height: 420 });
  await expect(bar).toBeHidden();
  // The height stays at 420; losing the focus alone must bring the bar back.
  await page.getByRole('textbox').first().blur();
  await expect(bar).toBeVisible();
});

/*
 * Drives a gallery of components in a real browser, drawing its pages in two themes and then
 * working single controls by mouse, keyboard and the back button. A server for the web bundle
 * starts for a test and stops after it. Tests load the root, press the button of a gallery page
 * and look up elements by role or test id. Assertions on locators retry until they hold, but
 * bounding boxes are read once, so what could still move the element has to be waited for first.
 */
import { expect, type Page, test as base } from '@playwright/test';
import { serveBundle } from '../tools/staticServer';
import { nameless } from './nameless';

const test = base.extend({
  baseURL: async ({}, provide) => {
    // Replacing baseURL lets the tests write goto('/') without knowing the address. WEB_BUNDLE
    // names another build to serve than dist/web.
    const app = await serveBundle(process.env.WEB_BUNDLE ?? 'dist/web', () => ({
      buildSuffix: '.storybook',
    }));
    await provide(app.url);
    // Runs once the test is over, because provide resolves only then; the page can load from the
    // server until its last step.
    await app.close();
  },
});

const pages = [
  'Test Component name',
  'Basics',
  'Inputs',
  'Choices',
  'Pickers',
  'Lists',
  'Chat',
  'Pages',
  'Files',
  'Extras',
  'Messages',
];
/**
 * Without exact, a name also matches as part of a longer one and in any case, and a click that
 * finds two buttons fails.
 */
const open = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

for (const theme of ['light', 'dark']) {
  test(`every component draws itself without complaint, ${theme}`, async ({ page }, testInfo) => {
    // The listeners are attached before goto, or errors thrown during the first load would go
    // unheard.
    const complaints: string[] = [];
    page.on('console', message => {
      if (message.type() === 'error') complaints.push(message.text());
    });
    page.on('pageerror', error => complaints.push(String(error)));
    await page.goto('/');
    await open(page, theme);
    for (const name of pages) {
      await open(page, name);
      await expect(page.getByTestId('story').locator('> *').first()).toBeVisible();
      // Labels and tabs glide to their places.
      await page.waitForTimeout(500);
      await page.screenshot({ path: testInfo.outputPath(`${name}.png`) });
      await expect(nameless(page), name).toHaveCount(0);
    }
    // Compared after the last page, so a failure lists the complaints of the whole tour and not
    // just the first.
    expect(complaints).toEqual([]);
  });
}

test('row and box of an option each act once', async ({ page }) => {
  await page.goto('/');
  await open(page, 'Choices');
  const row = page.getByTestId('checkbox_item_0');
  await row.getByTestId('title').click();
  await expect(row.getByTestId('checked')).toBeVisible();
  // The title has just checked the option. If this click reached both the box and its row, it
  // would toggle twice and leave the option checked.
  await row.getByTestId('checkbox').click();
  await expect(row.getByTestId('unchecked')).toBeVisible();
  await page.getByTestId('radio_item_1').getByTestId('svg_radioButton').click();
  await expect(page.getByTestId('radio_item_1').getByTestId('selected')).toBeVisible();
});

test('each choice is one stop of the keyboard, with its role and state', async ({ page }) => {
  await page.goto('/');
  await open(page, 'Choices');
  const several = page.getByTestId('several').getByRole('checkbox');
  const one = page.getByTestId('one').getByRole('radio');
  await several.first().focus();
  // Focus starts on the first checkbox, so the stops are checkboxes two and three, then radios one
  // and two. Each radio is a stop of its own, unlike native radios of one group, which share a
  // stop.
  for (const next of [several.nth(1), several.nth(2), one.nth(0), one.nth(1)]) {
    await page.keyboard.press('Tab');
    await expect(next).toBeFocused();
  }
  // Focus is on the second radio by now, yet the first is still chosen: moving focus does not
  // choose, Space does.
  await expect(one.nth(0)).toBeChecked();
  await page.keyboard.press('Space');
  await expect(one.nth(1)).toBeChecked();
  await expect(one.nth(0)).not.toBeChecked();
});

test('a range is set by mouse and by keys, always to allowed values', async ({ page }) => {
  await page.goto('/');
  await open(page, 'Pickers');
  const story = page.getByTestId('range').first();
  const handle = (name: string) => page.getByRole('slider', { name }).first();
  await expect(story).toHaveText('10 to 48');

  const place = await handle('Length to').boundingBox();
  if (!place) throw new Error('The handle is not on the page');
  // The drag starts from the middle of the handle. These coordinates are kept, since later moves
  // are measured from the start and not from where the handle has gone.
  const [x, y] = [place.x + place.width / 2, place.y + place.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  // 100 pixels to the left take the upper end from 48 to 28. The 5 pixels of vertical drift must
  // not break the drag.
  await page.mouse.move(x - 100, y + 5, { steps: 5 });
  await expect(story).toHaveText('10 to 28');
  // The button is still down, so this continues the same drag, far past the lower handle. The
  // upper end has to stop at 20 while the lower stands at 10.
  await page.mouse.move(0, y, { steps: 5 });
  await page.mouse.up();
  await expect(story).toHaveText('10 to 20');

  await handle('Length from').focus();
  // With the range at 10 to 20, a step up of the lower end is refused; Home then takes it down to
  // 5, where there is room.
  await page.keyboard.press('ArrowRight');
  await expect(story).toHaveText('10 to 20');
  await page.keyboard.press('Home');
  await expect(story).toHaveText('5 to 20');
});

test('a list opens under its field, and the back button closes only the list', async ({ page }) => {
  await page.goto('/');
  await open(page, 'Pickers');
  const field = page.getByTestId('fee_dropdown').first();
  await field.click();
  await expect(page.getByTestId('dropdown_list_item_2')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('dropdown_list_item_2')).toBeHidden();
  // Clicking the same field again works only if going back has left the gallery page in place.
  await field.click();
  await page.getByTestId('dropdown_list_item_1').click();
  await expect(field.getByTestId('value')).toHaveText('Percentage of the rate');

  const date = page.getByTestId('date').first();
  await date.getByTestId('clear').click();
  await expect(date.getByTestId('text')).toHaveText('');
});

test('a list is refreshed and a dialog answered', async ({ page }, testInfo) => {
  await page.goto('/');
  await open(page, 'Lists');
  await page.getByTestId('refresh_button').click();
  await expect(page.getByTestId('refreshes')).toHaveText('Refreshed 1 times');

  await open(page, 'Messages');
  await page.getByTestId('button').click();
  await expect(page.getByTestId('content')).toBeVisible();
  await page.screenshot({ path: testInfo.outputPath('Dialog with two buttons.png') });
  // The first dialog's answer leads straight to a second one, recognised by its group of buttons,
  // so nothing is opened in between.
  await page.getByTestId('yes_button').click();
  await expect(page.getByTestId('buttons')).toBeVisible();
  await page.screenshot({ path: testInfo.outputPath('Dialog with three buttons.png') });
  await page.getByTestId('close_button').click();
  await expect(page.getByTestId('content')).toBeHidden();
});

test('the back button closes an open menu first', async ({ page }) => {
  await page.goto('/');
  await open(page, 'Messages');
  await page.getByTestId('menu').getByTestId('icon').click();
  const row = page.getByTestId('menu_item_Block this company');
  await expect(row).toBeVisible();
  await page.goBack();
  await expect(row).toBeHidden();
});

test('a dialog keeps the keyboard to itself, and hands it and the taps back as it leaves', async ({
  page,
}) => {
  await page.goto('/');
  await open(page, 'Messages');
  const opener = page.getByTestId('button').first();
  // Gives the label of the dialog around the focused element, and nothing when focus lies outside
  // any dialog.
  const focused = () =>
    page.evaluate(() => document.activeElement?.closest('[role=dialog]')?.getAttribute('aria-label'));
  await opener.focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog', { name: 'Take your truck off the board?' })).toBeVisible();
  for (let tab = 0; tab < 6; tab++) {
    await page.keyboard.press('Tab');
    // Past its last control the browser's own bar has its turn.
    const name = await focused();
    const isOnPage = await page.evaluate(() => document.activeElement !== document.body);
    if (isOnPage) expect(name).toBe('Take your truck off the board?');
  }
  // Clicks and looks within the page itself, as a round trip to the test could outlast the
  // closing. Two frames after the click the button must still be in the document, so the dialog is
  // still leaving, while the point where it stood already belongs to something outside the modal.
  // The place is measured before the click, ahead of any movement.
  const below = await page.getByTestId('close_button').evaluate(button => {
    const { x, y, width, height } = button.getBoundingClientRect();
    (button as HTMLElement).click();
    return new Promise<boolean>(resolve =>
      requestAnimationFrame(() =>
        requestAnimationFrame(() =>
          resolve(
            button.isConnected &&
              !document.elementFromPoint(x + width / 2, y + height / 2)?.closest('[data-testid=modal]'),
          ),
        ),
      ),
    );
  });
  expect(below).toBe(true);
  await expect(opener).toBeFocused();
});

test.describe('with a mouse', () => {
  test.use({ hasTouch: false });

  test('a conversation keeps the place of whoever reads, and follows whoever writes', async ({ page }) => {
    await page.goto('/');
    await open(page, 'Chat');
    const messages = page.getByTestId('messages');
    const old = page.getByText(/^-12\. /);
    await old.scrollIntoViewIfNeeded();
    // Message -28 must be in the document before the place of -12 is measured; if it were added
    // later, it could move -12 and blur what the new message does.
    await expect(page.getByText(/^-28\. /)).toBeAttached();
    const before = await old.boundingBox();
    await page.getByTestId('receive').click();
    await expect(messages.getByText('Are you still there?')).toBeAttached();
    // Position and size must both be equal, so even a shift of one pixel counts as losing the
    // reader's place.
    expect(await old.boundingBox()).toEqual(before);

    await page.getByTestId('composer_text').fill(' On my way ');
    await page.keyboard.press('Enter');
    await expect(messages.getByText('On my way', { exact: true })).toBeInViewport();
    await expect(page.getByTestId('composer_text')).toHaveValue('');
  });

  test('pages turn by key, click and swipe, one at a time', async ({ page }) => {
    await page.goto('/');
    await open(page, 'Pages');
    const title = page.getByTestId('page_title');
    await expect(title).toHaveText('Load 120');
    await page.keyboard.press('ArrowRight');
    await expect(title).toHaveText('Load 121');
    await page.getByTestId('previous_page').click();
    await expect(title).toHaveText('Load 120');
    // Wheel events go to whatever lies under the pointer, so it has to be over the pager first.
    // The 350 pixels must turn one page, from 120 to 121.
    await page.getByTestId('pager').hover();
    await page.mouse.wheel(350, 0);
    await expect(title).toHaveText('Load 121');
    await expect(title).toBeInViewport();
  });
});

/** What became of the next page. Now and then a swipe of the mouse ends without speed, and brings nothing. */
const swipeToNext = async (page: Page) => {
  // Left without await on purpose: the watcher has to run in the page while the mouse moves below.
  // Awaiting it here would use up its five seconds before the swipe began.
  const outcome = page
    .getByTestId('date')
    .nth(1)
    .evaluate(
      next =>
        new Promise<'always in sight' | 'hidden again' | 'not swiped'>(resolve => {
          let hasCome = false;
          let isHiddenAgain = false;
          const end = performance.now() + 5_000;
          const look = () => {
            const isShown = getComputedStyle(next).visibility === 'visible';
            // This line comes before hasCome is updated, so being hidden at first does not count.
            // Hidden, visible, hidden gives false, false, true, and ||= keeps the true even if the
            // page shows again.
            isHiddenAgain ||= hasCome && !isShown;
            hasCome ||= isShown;
            // The selected tab marks the end of the swipe; until then the page is looked at once
            // per frame, so a flicker of a single drawn frame is noticed.
            if (document.querySelector('[data-testid=tab_new_selected]')) {
              resolve(isHiddenAgain ? 'hidden again' : 'always in sight');
            } else if (performance.now() > end) resolve('not swiped');
            else requestAnimationFrame(look);
          };
          look();
        }),
    );
  await page.mouse.move(350, 600);
  await page.mouse.down();
  // Runs from 320 down to 80 in nine moves, so the pointer is let go 270 pixels left of where it
  // was pressed.
  for (let x = 320; x > 60; x -= 30) {
    await page.mouse.move(x, 600);
    // A swipe without a duration has no speed.
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  await page.mouse.up();
  return outcome;
};

test('the page that a swipe brings stays in sight while it comes to rest', async ({ page }) => {
  await page.goto('/');
  await open(page, 'Pickers');
  // The swipe does not wait for its watcher to find the next page, so that page has to exist
  // beforehand.
  await expect(page.getByTestId('date').nth(1)).toBeAttached();
  let outcome = await swipeToNext(page);
  // A swipe that brought nothing says nothing about visibility and is repeated; the time limit of
  // the test ends the loop if none succeeds.
  while (outcome === 'not swiped') outcome = await swipeToNext(page);
  expect(outcome).toBe('always in sight');
});

test('photos become one PDF file, which can be read, enlarged and downloaded', async ({ page }) => {
  await page.goto('/');
  await open(page, 'Files');
  const photo = { name: 'page.png', mimeType: 'image/png', buffer: await page.screenshot() };
  for (const count of [1, 2]) {
    // The wait is set up before the click and awaited after it, or a chooser that opens at once
    // would be missed. The download below follows the same order.
    const chooser = page.waitForEvent('filechooser');
    await page.getByTestId('Choose a photo').click();
    await (await chooser).setFiles(photo);
    await expect(page.getByTestId('photos')).toHaveText(`${count}`);
  }
  await page.getByTestId('Join to one PDF').click();
  await expect(page.getByTestId('told')).toHaveText('2 pages, application/pdf');
  const download = page.waitForEvent('download');
  await page.getByTestId('Hand over the PDF').click();
  expect((await download).suggestedFilename()).toBe('papers.pdf');

  await page.getByTestId('View').click();
  await expect(page.getByTestId('pdf_page')).toHaveCount(2);
  const canvas = page.locator('canvas').first();
  const width = (await canvas.boundingBox())?.width ?? 0;
  await page.getByTestId('zoom_in').click();
  // Polled because the canvas may grow some time after the click. A canvas 300 wide has to become
  // wider than 420.
  await expect.poll(async () => (await canvas.boundingBox())?.width).toBeGreaterThan(width * 1.4);
});

test('a code is pasted, a point of the chart picked, and a sheet chooses or goes away', async ({ page }) => {
  await page.goto('/');
  await open(page, 'Extras');
  const code = page.getByTestId('code');
  await expect(code).toBeFocused();
  // The dash and the space are dropped and the rest is cut to six digits: 1234567 becomes 123456.
  await code.fill('12-34 567');
  await expect(code).toHaveValue('123456');

  await page.getByTestId('chart_touch').click({ position: { x: 200, y: 100 } });
  await expect(page.getByTestId('month')).toHaveText('Jun: $2.55');
  await page.keyboard.press('ArrowRight');
  await expect(page.getByTestId('month')).toHaveText('Jul: $2.30');

  const sheet = page.getByTestId('bottom_sheet');
  await page.getByTestId('open_sheet').click();
  await sheet.getByTestId('item').nth(1).click();
  await expect(page.getByTestId('chosen')).toHaveText('Upload photo');
  await expect(sheet).toBeHidden();
  await page.getByTestId('open_sheet').click();
  // Waits until nine tenths of the sheet are in view, so that going back meets an open sheet and
  // not one still sliding in.
  await expect(sheet).toBeInViewport({ ratio: 0.9 });
  await page.goBack();
  await expect(sheet).toBeHidden();
});

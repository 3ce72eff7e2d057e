/*
 * Drives the app in a browser as a signed-in user and checks the pages about the account: profile,
 * picture, company, settings, password and review. A test first shapes the service through
 * service.control, either by patching the user or by lining up an answer for a path, then works
 * the page by test ids, and often reads back with service.requests what the app sent. User patches
 * come before the page loads, and an answer is lined up before the press that is to meet it. The
 * photo is built in memory, so no image file is needed.
 */
import type { Page } from '@playwright/test';
import { deflateSync } from 'node:zlib';
import { NavigationRoutes } from '../src/wiring/routes';
import { demoAccount, expect, test } from './fixtures';
import { openRoute } from './openRoute';

// The tests load the root page and go straight on without filling in a sign-in form, so they rest
// on this.
test.use({ signedIn: true });

/**
 * Waits for the dashboard before changing the route, so that the app is up and signed in when
 * openRoute acts.
 */
const start = async (page: Page, route: NavigationRoutes) => {
  await page.goto('/');
  await expect(page.getByTestId('dashboard')).toBeVisible();
  await openRoute(page, route);
};

/**
 * The key goes into the test id as it is, so its case counts: the profile forms use 'first' and
 * 'phone', the company form 'NAME' and 'STATE'.
 */
const field = (page: Page, key: string) => page.getByTestId(`form_field_${key}_input`);

test('a name is changed, and a new phone number is verified at once', async ({ page, service }) => {
  await start(page, NavigationRoutes.Settings);
  await page.getByTestId('settings_item_Edit my profile').click();
  await page.getByTestId('profile_name').click();
  const save = page.getByTestId('save_name');
  await expect(save).toBeDisabled();
  // Three spaces differ from the saved name but count as empty, so saving stays off.
  await field(page, 'first').fill('   ');
  await expect(save).toBeDisabled();
  await field(page, 'first').fill(' Rosalind ');

  // Meets the first PUT only; the second press sends the same name again and gets through.
  await service.control('POST', '/answers', { path: '/contacts/*', method: 'PUT', status: 400 });
  await save.click();
  await expect(page.getByText('There was an error updating your name')).toBeVisible();
  // A pattern, because the field may still hold the spaces typed around the name.
  await expect(field(page, 'first')).toHaveValue(/Rosalind/);
  await save.click();
  await expect(page.getByTestId('profile_name')).toContainText('Rosalind Calder');

  await page.getByTestId('profile_phone').click();
  const update = page.getByTestId('save_phone');
  await expect(update).toHaveText('Verify');
  // Six digits are too few for a phone number, so the button stays off until the reset or a full
  // number.
  await field(page, 'phone').fill('972555');
  await expect(update).toBeDisabled();
  await page.getByTestId('reset_phone').click();
  await expect(field(page, 'phone')).toHaveValue('(972) 555-0143');
  // The country code and the spaces are dropped: the verification page shows (972) 555-0188.
  await field(page, 'phone').fill('+1 972 555 0188');
  await update.click();
  await expect(page.getByTestId('phone_verification')).toContainText('(972) 555-0188');
  await page.getByTestId('send_button').click();
  await page.getByTestId('code').fill('246810');
  await page.getByTestId('verify_button').click();
  await expect(page.getByTestId('phone_completed')).toBeVisible();
});

/** A red square of 300 pixels. */
const photo = () => {
  const side = 300;
  // A PNG chunk is the data length, the type, the data and a checksum. The length counts the data
  // alone, while the checksum covers type and data. For the header, 13 bytes of data make a body
  // of 17 and a frame of 25, with the checksum at offset 21. It calls crc, declared below, which
  // works because no chunk is made before that line has run.
  const chunk = (type: string, data: Buffer) => {
    const body = Buffer.concat([Buffer.from(type), data]);
    const frame = Buffer.alloc(8 + body.length);
    frame.writeUInt32BE(data.length, 0);
    body.copy(frame, 4);
    frame.writeUInt32BE(crc(body), 4 + body.length);
    return frame;
  };
  // The CRC-32 that PNG asks for, worked out bit by bit without a table, which is quick enough for
  // one small picture.
  const crc = (bytes: Buffer) => {
    let rest = 0xffffffff;
    for (const byte of bytes) {
      rest ^= byte;
      for (let bit = 0; bit < 8; bit++) rest = rest & 1 ? (rest >>> 1) ^ 0xedb88320 : rest >>> 1;
    }
    // Bitwise operators give signed numbers; the shift by zero makes the result unsigned, since
    // writeUInt32BE throws on a negative one.
    return (rest ^ 0xffffffff) >>> 0;
  };
  // Width and height take four bytes each, then come 8 bits per channel and colour type 2, plain
  // RGB. The last three bytes stay zero: standard compression and filtering, no interlacing.
  const header = Buffer.alloc(13);
  header.writeUInt32BE(side, 0);
  header.writeUInt32BE(side, 4);
  header.set([8, 2], 8);
  // Each row starts with a filter byte, 0 for none, followed by three bytes per pixel: 1 + 300 × 3
  // = 901 bytes.
  const row = Buffer.from([0, ...Array.from({ length: side }, () => [220, 30, 30]).flat()]);
  const pixels = deflateSync(Buffer.concat(Array.from({ length: side }, () => row)));
  const buffer = Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk('IHDR', header),
    chunk('IDAT', pixels),
    chunk('IEND', Buffer.alloc(0)),
  ]);
  return { name: 'me.png', mimeType: 'image/png', buffer };
};

test('a picture shows everywhere as soon as it is there, and can be taken away', async ({ page }) => {
  await start(page, NavigationRoutes.Profile);
  const choose = async (file: { name: string; mimeType: string; buffer: Buffer }) => {
    // Waiting starts before the click and is awaited after it; otherwise the chooser could open
    // before anyone listens.
    const chooser = page.waitForEvent('filechooser');
    await page.getByTestId('edit_picture').click();
    await (await chooser).setFiles(file);
  };
  // Name and type claim a PNG but the bytes are text, so the content must be what is judged.
  await choose({ name: 'me.png', mimeType: 'image/png', buffer: Buffer.from('no picture') });
  await expect(page.getByTestId('picture_error')).toBeVisible();
  await choose(photo());
  await expect(page.getByLabel('userAvatar')).toBeVisible();
  await expect(page.getByTestId('picture_error')).toBeHidden();
  await page.getByTestId('close_modal_button').click();
  await expect(page.getByTestId('userAvatar')).toBeVisible();

  await page.getByTestId('userAvatar').click();
  await page.getByTestId('delete_picture').click();
  await expect(page.getByTestId('edit_picture')).toBeVisible();
  await page.getByTestId('close_modal_button').click();
  await expect(page.getByTestId('initials_button')).toBeVisible();
});

test('the company form sends what was changed and keeps the rest', async ({ page, service }) => {
  const phone = { number: '9725550142', extension: '7' };
  // Gives the phone an extension before the page loads, so that the request can show whether an
  // untouched part survives.
  await service.control('PATCH', `/users/${demoAccount.email}`, { company: { phone } });
  await start(page, NavigationRoutes.EditCompany);
  await expect(page.getByTestId('save_company')).toBeDisabled();
  // Walking through fields without typing is no change, so no reset is offered.
  await field(page, 'NAME').focus();
  await field(page, 'CITY').focus();
  await expect(page.getByTestId('reset_company')).toBeHidden();

  await page.getByTestId('form_field_STATE_touchable').click();
  await page.getByTestId('state_OK').click();
  await expect(field(page, 'STATE')).toHaveValue('OK');
  await page.getByTestId('reset_company').click();
  await expect(field(page, 'STATE')).toHaveValue('TX');
  await field(page, 'PHONE').fill('4055550199');
  await page.getByTestId('save_company').click();
  await expect(page.getByText('Business profile updated.')).toBeVisible();
  const [sent] = (await service.requests('/companies/90210')).filter(({ method }) => method === 'PUT');
  // Only the number was changed for good: the extension stays 7, and the state is TX again because
  // the choice of OK was reset.
  expect(sent?.body).toMatchObject({
    name: 'Lone Mesa Hauling',
    phone: { number: '4055550199', extension: '7' },
    address: { state: 'TX', addressLine1: '410 Freight Street' },
  });
});

test('only an administrator changes the logo of the company', async ({ page, service }) => {
  // Replaces the roles before the page loads; the press on the picture then ends in a message
  // instead of an upload.
  await service.control('PATCH', `/users/${demoAccount.email}`, { roles: ['truckposter'] });
  await start(page, NavigationRoutes.EditCompany);
  await page.getByTestId('edit_picture').click();
  await expect(page.getByText('Please contact your company administrator')).toBeVisible();
});

test('settings hold: the theme over a reload, a switch for one press, the mileage on the service', async ({
  page,
  service,
}) => {
  await start(page, NavigationRoutes.Settings);
  const settings = page.getByTestId('settings_screen');
  const ground = () =>
    page.getByTestId('more_screen').evaluate(view => getComputedStyle(view).backgroundColor);

  await settings.getByTestId('settings_item_Dark mode').click();
  await page.getByTestId('radio_item_dark').click();
  await page.reload();
  await page.getByTestId('more').click();
  // This is #232323, the dark ground, read after the reload so that it must come from what was
  // stored.
  expect(await ground()).toBe('rgb(35, 35, 35)');

  await openRoute(page, NavigationRoutes.ManagePrompts);
  const prompts = page.getByTestId('manage_prompts');
  const afterCall = prompts.getByRole('switch', { name: 'After call prompt' });
  const advance = prompts.getByRole('switch', { name: 'Fuel advance' });
  // A press on the words must flip the switch once; were it handled twice, the switch would end
  // where it began. Fuel advance depends on it and goes off and disabled along with it.
  await prompts.getByTestId('text').first().click();
  await expect(afterCall).not.toBeChecked();
  await expect(advance).not.toBeChecked();
  await expect(advance).toBeDisabled();
  // On the drawn switch itself.
  await prompts.getByTestId('toggle').first().click({ force: true });
  await expect(afterCall).toBeChecked();
  await expect(advance).toBeChecked();

  await openRoute(page, NavigationRoutes.ManageMPG);
  const mpg = page.getByTestId('mpg_input');
  await expect(mpg).toHaveValue('6.5');
  await mpg.fill('99.99');
  await expect(page.getByTestId('mpg_save_button')).toBeDisabled();
  await mpg.fill('7.25');
  await page.getByTestId('mpg_save_button').click();
  await expect(page.getByText('MPG value updated')).toBeVisible();
  const saved = (await service.requests('/settings/routes')).filter(({ method }) => method === 'PATCH');
  // The whole list is compared, so it also proves that 99.99 was not sent.
  expect(saved.map(({ body }) => body)).toEqual([{ mpg: 7.25 }]);
});

test('a new password is mailed; signing out ends on the welcome screen', async ({ page }) => {
  await start(page, NavigationRoutes.Settings);
  await page.getByTestId('settings_item_Reset password').click();
  await page.getByTestId('reset_button').click();
  await expect(page.getByText(`have been sent to ${demoAccount.email}`)).toBeVisible();
  await page.getByTestId('settings_item_Sign out').click();
  await page.getByTestId('signout_button').click();
  await expect(page.getByTestId('log_in_button')).toBeVisible();
});

test('a rating on its way is the answer, also to who leaves before it has arrived', async ({
  page,
  service,
}) => {
  await service.control('PATCH', `/users/${demoAccount.email}`, { appReviewPromptRequired: true });
  await page.goto('/');
  // Holds the answer back for a second, so that "later" is pressed while the rating is still on
  // its way.
  await service.control('POST', '/answers', { path: '/feedback/appReview', delay: 1000 });
  await page.getByTestId('rating_meh_button').click();
  await page.getByTestId('later_button').click();
  await expect(page.getByTestId('dashboard')).toBeInViewport();
  const sent = await service.requests('/feedback/appReview');
  expect(sent.map(({ body }) => body)).toEqual([{ rating: 'Meh' }]);
});

test('a refused review keeps what was typed; the user is thanked once it has arrived', async ({
  page,
  service,
}) => {
  await service.control('PATCH', `/users/${demoAccount.email}`, { appReviewPromptRequired: true });
  await page.goto('/');
  await page.getByTestId('rating_meh_button').click();
  // Stars count from zero: star_4 is the fifth and sends 5, while the questions left alone send 3.
  await page.getByTestId('reliable').getByTestId('star_4').click();
  const comments = page.getByTestId('appreview_comments');
  await comments.fill('More loads to Tulsa');
  await service.control('POST', '/answers', { path: '/feedback/appReview/*', status: 400 });
  await page.getByTestId('appreview_submit').click();
  // Enabled again means that the refusal has arrived, so the text is checked after it and not
  // before.
  await expect(page.getByTestId('appreview_submit')).toBeEnabled();
  await expect(comments).toHaveValue('More loads to Tulsa');
  await page.getByTestId('appreview_submit').click();
  await page.getByTestId('appreview_done').click();
  await expect(page.getByTestId('dashboard')).toBeInViewport();
  // Takes the last request, the one of the second press.
  expect((await service.requests('/feedback/appReview/*')).at(-1)?.body).toEqual({
    easyToUse: 3,
    featuresINeed: 3,
    fastAndResponsive: 3,
    reliable: 5,
    comments: 'More loads to Tulsa',
  });
});

/*
 * Follows one user through a whole working day at phone size: search, bid, message, call, booking,
 * papers and sign-out, and then a colleague signing in on the same phone. It is a single long test
 * because each step builds on the one before, from the load found first to the counts that must be
 * gone at the end. Lost answers and broken requests are put in along the way, and the app has to
 * recover without doing anything twice.
 */
import type { Page } from '@playwright/test';
import { colleagueAccount, demoAccount } from '../service/data/accounts';
import { sampleLoadIds } from '../service/data/sampleLoads';
import { expect, test } from './fixtures';
import { withoutDialler } from './withoutDialler';

test.use({ signedIn: true, viewport: { width: 390, height: 844 } });

const { email } = demoAccount;
const loadId = sampleLoadIds.openForBids;

const tab = (page: Page, name: string) => page.getByTestId(name).first();
/**
 * Screens beneath the current one can stay in the page with the same test ids, so this keeps only
 * what can be seen.
 */
const shown = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true });
const badge = (page: Page, name: string) => tab(page, name).getByTestId('badge_text');

test('a day of work on a bad line, and nothing of it left for the next user of the phone', async ({
  page,
  service,
}) => {
  // Lines up a lost answer for the next POST to the path; as a rule the answer is what goes
  // missing.
  const lose = (path: string, lost = 'answer') =>
    service.control('POST', '/answers', { path, method: 'POST', lost });
  // Comes before the page loads, so that it is in place before the call button is pressed.
  await withoutDialler(page);
  await page.goto('/');
  await tab(page, 'load_search').click();
  await expect(page.getByTestId('pickup')).toContainText('Dallas, TX');
  await page.getByTestId('search_button').click();
  const cards = page.getByTestId('load_item');
  const card = cards.filter({ hasText: 'Kansas City, MO' }).first();
  // The card may lie far down the list, so each round scrolls 400 pixels and looks for 300
  // milliseconds.
  await expect(async () => {
    await page.getByTestId('load_list').evaluate(list => list.scrollBy(0, 400));
    await expect(card).toBeVisible({ timeout: 300 });
  }).toPass();
  await card.click();
  const load = page.getByTestId('shown_page');

  await lose(`/loads/${loadId}/bids`);
  await load.getByTestId('bid_button').click();
  await page.getByTestId('bid_amount').fill('1450');
  await page.getByTestId('submit_bid').click();
  // The answer to the bid was lost, yet the offer must appear.
  await expect(page.getByTestId('load_bids')).toContainText('$1,450');
  await service.control('POST', `/bids/${loadId}`, { email, action: 'Counter', price: 1350 });
  await page.getByTestId('bid_Accept').click();
  await expect(page.getByTestId('bid_WithdrawAcceptance')).toBeVisible();
  await page.goBack();

  await load.getByTestId('message_button').click();
  await page.getByTestId('composer_text').fill('At the dock by 8');
  await page.getByTestId('send_button').click();
  // Counts to exactly one, so a message shown twice fails here.
  await expect(page.getByTestId('chat_messages').getByText('At the dock by 8')).toHaveCount(1);
  await page.goBack();

  const call = load.getByTestId('call_button');
  await call.click();
  await page.getByTestId('booked').waitFor();
  // Breaks the request in the browser, before it reaches the service. The booking must then be
  // reported as not saved, and the question about an advance, which follows a booking, must not
  // come up.
  await page.route(`**/loads/${loadId}/userdata*`, route => route.abort());
  await page.getByTestId('booked').click();
  await expect(page.getByText('Status is not updated')).toBeVisible();
  await expect(page.getByTestId('no_advance')).toBeHidden();
  // Lifts the block, so that the same two presses now succeed.
  await page.unrouteAll();
  await call.click();
  await page.getByTestId('booked').click();
  await page.getByTestId('no_advance').click();
  await expect(load.getByTestId('load_status')).toHaveText('Booked');
  await page.goBack();
  // Going back must keep the place in the list as well as show the new status on the card.
  await expect(card).toBeInViewport();
  await expect(card).toContainText(/booked/i);

  await tab(page, 'more').click();
  await expect(badge(page, 'messages')).toHaveText('5');
  await service.control('POST', '/truckalerts', { email });
  await service.control('POST', '/conversations/900004', { email, text: 'Are you near Dallas?' });
  // One truck alert and one message on top of 5 make 7, so the badge counts both kinds.
  await expect(badge(page, 'messages')).toHaveText('7');

  await tab(page, 'my_loads').click();
  await shown(page, 'my_loads_booked').click();
  await shown(page, 'load_item').filter({ hasText: 'Kansas City, MO' }).click();
  await shown(page, 'update_status_button').click();
  await shown(page, 'step_booked')
    .getByTestId(/^documents_/)
    .getByRole('button')
    .click();
  await shown(page, 'add_to_folder').click();
  // Waiting begins before the click, so that the chooser cannot open unheard.
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('upload_photo').click();
  // A screenshot of the page serves as the photo, which makes it a real JPEG without a file on
  // disk.
  const photo = { name: 'rate.jpg', mimeType: 'image/jpeg', buffer: await page.screenshot({ type: 'jpeg' }) };
  await (await chooser).setFiles(photo);
  await page.getByTestId('save_pages').click();
  await page.getByTestId('document_name_input').fill('Rate confirmation');
  await page.getByTestId('create_document_button').click();
  await expect(shown(page, 'document_name')).toHaveText('Rate confirmation');

  await tab(page, 'more').click();
  await page.getByTestId('more_screen').getByText('Settings').click();
  await page.getByTestId('settings_item_Sign out').click();
  await page.getByTestId('signout_button').click();
  await page.getByTestId('agree_button').click();
  await page.getByTestId('log_in_button').click();
  // First trace to look for: the email of the user who left must not be filled in for the next.
  await expect(page.getByTestId('email_input')).toHaveValue('');
  await service.control('POST', '/answers', {
    path: '/trucks',
    times: 9,
    status: 200,
    body: [{ id: '1', displayName: 'Betsy', equipmentType: 'Van' }],
  });
  await page.getByTestId('email_input').fill(colleagueAccount.email);
  await page.getByTestId('password_input').fill(colleagueAccount.password);
  await page.getByTestId('login_button').click();
  await expect(page.getByTestId('text_message')).toContainText('Hi Walt');
  // The 7 unread belonged to the first user, so no badge may show for the colleague.
  await expect(badge(page, 'messages')).toBeHidden();
  await tab(page, 'load_search').click();
  // The pickup place of the first user's search must be gone too.
  await expect(page.getByTestId('pickup')).not.toContainText('Dallas');
  await tab(page, 'my_loads').click();
  // The load booked above belongs to the other account, so this one starts from zero.
  await expect(shown(page, 'my_loads_booked')).toContainText('0');
});

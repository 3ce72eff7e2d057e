/*
 * Plays a carrier's bids on loads in the browser while the test itself acts as the broker through
 * the service. Each test opens a load or the list of bids, sends prices or answers through the
 * forms, and compares the offers on the page with the requests that the service received. Broker
 * moves reach the page live, so the app has to be listening before the first one. Answers that are
 * late, refused or lost are lined up just before the press that meets them.
 */
import type { Page } from '@playwright/test';
import { sampleLoadIds } from '../service/data/sampleLoads';
import { createStandaloneDetailsParams } from '../src/component/loadDetails/params';
import { NavigationRoutes } from '../src/wiring/routes';
import { demoAccount, expect, test } from './fixtures';
import { nameless } from './nameless';
import { openRoute } from './openRoute';

test.use({ signedIn: true, viewport: { width: 390, height: 844 } });

const { email } = demoAccount;
const start = async (page: Page) => {
  await page.goto('/');
  await expect(page.getByTestId('messages').first()).toBeVisible();
};
/**
 * The cast turns off the type check of the route's params, so their shape rests on
 * createStandaloneDetailsParams alone.
 */
const openLoad = (page: Page, loadId: string) =>
  openRoute(page, NavigationRoutes.StandaloneLoadDetails, {
    params: createStandaloneDetailsParams(loadId, 'Test'),
  } as never);
/**
 * Negotiated bids are behind the interactive tab; the one-price bid further down is found without
 * pressing it.
 */
const openList = async (page: Page) => {
  await openRoute(page, NavigationRoutes.Bids);
  await page.getByTestId('interactive_tab').click();
};
/** The offers about the load in view, the newest first. */
const offers = (page: Page) => page.getByTestId('load_bids').getByTestId(/^bid_[0-9a-f]+-/);
const row = (page: Page, loadId: string) => page.getByTestId(`bid_summary_${loadId}`);

test('a negotiation from the first price to the load, each step live', async ({ page, service }) => {
  const loadId = sampleLoadIds.openForBids;
  // Acts as the broker towards the demo user, who is named by email. Counter takes a price; Accept
  // and Assign go without.
  const broker = (action: string, price?: number) =>
    service.control('POST', `/bids/${loadId}`, { email, action, price });
  await start(page);
  // Waits until the app listens for live updates, as a counter offer sent earlier could pass it
  // by.
  await expect.poll(() => service.control('GET', '/hub/listeners')).toHaveLength(1);
  await openLoad(page, loadId);
  await page.getByTestId('bid_button').click();
  await expect(page.getByTestId('bid_lane')).toHaveText('Dallas, TX to Kansas City, MO');
  // JavaScript reads 1e3 as 1000, but the form must refuse it. A thousands comma is fine: 1,450.5
  // is sent as 1450.5 and shown as $1,450.50.
  await page.getByTestId('bid_amount').fill('1e3');
  await page.getByTestId('submit_bid').click();
  await expect(page.getByText('Please enter a valid number')).toBeVisible();
  await page.getByTestId('bid_amount').fill('1,450.5');
  await page.getByTestId('submit_bid').click();
  await expect(offers(page).first()).toContainText('$1,450.50');

  await broker('Counter', 1350);
  await expect(offers(page).first()).toContainText('$1,350');
  await expect(nameless(page)).toHaveCount(0);
  await page.getByTestId('bid_edit').click();
  await expect(page.getByTestId('edit_bid_form')).toBeVisible();
  await expect(nameless(page)).toHaveCount(0);
  // Pressed without typing a new price, so the form asks for a different one and sends nothing.
  await page.getByTestId('submit_bid').click();
  await expect(page.getByText('must be different')).toBeVisible();
  await page.getByTestId('bid_amount').fill('1400');
  await page.getByTestId('submit_bid').click();
  await expect(offers(page)).toHaveCount(3);
  await expect(offers(page)).toContainText(['$1,400', '$1,350', '$1,450.50']);
  const sent = (await service.requests(`/loads/${loadId}/bids`)).map(({ body }) => body);
  // Two requests and no more: the refused tries stayed in the form. The second names the bid that
  // it answers, the first has none to name.
  expect(sent).toEqual([{ price: 1450.5 }, { price: 1400, previousBidId: expect.any(String) }]);

  await broker('Accept');
  await page.getByTestId('bid_Confirm').click();
  await expect(page.getByText('Thank you for confirming')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('bid_button')).toContainText('Bid sent');
  await openList(page);
  await expect(row(page, loadId)).toContainText('You have confirmed');
  await expect(nameless(page)).toHaveCount(0);
  // Sent while the list is open, so the row must change without a reload.
  await broker('Assign');
  await expect(row(page, loadId)).toContainText('has assigned this load to you for $1,400');
});

test('a history that does not come shows no offers of the load before; a lost answer is not given twice', async ({
  page,
  service,
}) => {
  await start(page);
  await openList(page);
  await row(page, '48200062').click();
  const path = '/bids/48200062-2/updates';
  await expect(page.getByTestId('bid_Accept')).toBeVisible();
  // The answer to the acceptance gets lost on its way. The page must still end up showing it as
  // given, with a way to withdraw it, rather than offer Accept again.
  await service.control('POST', '/answers', { path, method: 'POST', lost: 'answer' });
  await page.getByTestId('bid_Accept').click();
  await expect(offers(page).first()).toContainText('Pending');
  await expect(page.getByTestId('bid_WithdrawAcceptance')).toBeVisible();
  await page.goBack();

  await service.control('POST', '/answers', {
    path: '/loads/48200038/bids/history/self',
    status: 400,
  });
  await row(page, '48200038').click();
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  // The load opened just before had offers; none of them may stand here under another load while
  // its history is missing.
  await expect(offers(page)).toHaveCount(0);
  await retry.click();
  await expect(offers(page)).toContainText(['$950']);
});

test('one price for a load: asks for the DOT number first, then opens the phone number', async ({
  page,
  service,
}) => {
  const loadId = sampleLoadIds.parade;
  // Takes the DOT number away before the app loads, which is what makes the bid button ask for it
  // first.
  await service.control('PATCH', `/users/${email}`, { company: { usdotNumber: null } });
  await start(page);
  await openLoad(page, loadId);
  await page.getByTestId('parade_bid_button').click();
  // The point does not hold the user up: the price field comes next.
  await page.getByTestId('dot_number').fill('3182446.5');
  await page.getByTestId('submit_dot').click();
  await page.getByTestId('bid_amount').fill('800');
  // Keeps the quote on its way for 1.5 seconds, so that the press on close falls into that time
  // and must leave the form open until the answer is there.
  await service.control('POST', '/answers', { path: `/loads/${loadId}/parade-quote`, delay: 1500 });
  await page.getByTestId('submit_parade_bid').click();
  await page.getByTestId('close_button').click();
  await expect(page.getByTestId('parade_bid_form')).toBeVisible();
  await expect(page.getByText('Your bid for this load has been sent')).toBeVisible();
  await page.getByTestId('ok_button').click();
  await expect(page.getByTestId('parade_bid_button')).toContainText('Bid sent');
  await expect(page.getByTestId('call_button')).toBeVisible();
  // One entry shows that the press on close led to no second quote.
  expect((await service.requests(`/loads/${loadId}/parade-quote`)).map(({ body }) => body)).toEqual([
    { amount: 800 },
  ]);
  await openRoute(page, NavigationRoutes.Bids);
  await expect(page.getByTestId(`parade_bid_${loadId}`)).toContainText('$800');
});

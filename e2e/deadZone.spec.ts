/*
 * Checks how screens recover from a lost connection. A test first lets the app start normally,
 * then has the browser abort requests to the service while a screen is open. Recovery comes from
 * pressing the retry button or from taking the browser context offline and online again. Each test
 * empties the service's request log at some point before it counts, so that the final numbers
 * cover only what was asked afterwards.
 */
import type { Page } from '@playwright/test';
import { sampleLoadIds } from '../service/data/sampleLoads';
import { createRestartBidScreenNavigationParams } from '../src/component/bids/params';
import { createStandaloneDetailsParams } from '../src/component/loadDetails/params';
import { NavigationRoutes } from '../src/wiring/routes';
import { expect, test } from './fixtures';
import { openRoute } from './openRoute';

test.use({ signedIn: true });

/**
 * A locator is looked up anew at each use, so this means the last such button in the page at that
 * moment. With `toHaveCount(0)` it passes only when no screen shows one.
 */
const tryAgain = (page: Page) => page.getByRole('button', { name: 'Try again' }).last();

const start = async (
  page: Page,
  service: { control: (method: string, path: string) => Promise<unknown> },
) => {
  await page.goto('/');
  await expect(page.getByTestId('dashboard')).toBeVisible();
  // A visible dashboard does not prove that the app is listening to the hub, so the service is
  // asked until it counts one listener. The line is cut only after that.
  await expect.poll(() => service.control('GET', '/hub/listeners')).toHaveLength(1);
};

/** Screens that need several answers, and what shows that each has come. */
const screens = {
  'a chat from a notification': {
    open: (page: Page) =>
      openRoute(page, NavigationRoutes.Conversation, { params: { CONVERSATION_ID: '900001' } }),
    parts: ['/conversations/900001/messages', '/conversations/900001/user-statuses'],
    isWhole: async (page: Page) => {
      await expect(page.getByTestId('chat_messages')).toContainText('150 more');
      await expect(page.getByTestId('partner_name')).not.toBeEmpty();
      await expect(page.getByTestId('contact_info')).toBeVisible();
      // The chat must also work, not just show: the way to the capture screen has to open from it.
      await page.getByTestId('attach_button').click();
      await page.getByTestId('add_document').click();
      await expect(page.getByTestId('document_capture')).toBeVisible();
    },
  },
  'the documents by type': {
    open: (page: Page) => openRoute(page, NavigationRoutes.MyDocumentsFolders),
    parts: ['/documents/types', '/documents/folders/default', '/documents/folders/custom'],
    isWhole: async (page: Page) => {
      await expect(page.getByTestId('folder_f-4_row')).toBeVisible();
      await page.getByTestId('view_type').click();
      await page.getByTestId('document_views').getByText('Types').click();
      await expect(page.getByTestId(/^type_.*_row$/)).not.toHaveCount(1);
      await expect(page.getByTestId('type_All').getByTestId('folder_count')).not.toHaveText('0');
    },
  },
};

// Two screens times two ways make four tests, and the title holds both names because Playwright
// wants titles unique within a file.
for (const [name, { open, parts, isWhole }] of Object.entries(screens))
  for (const way of ['"Try again"', 'the line that is back'])
    test(`${name}, opened in a dead zone: ${way} brings all of it, and asks once`, async ({
      context,
      page,
      service,
    }) => {
      await start(page, service);
      const all = `${service.url}/**`;
      // Set up only after `start`, so the dashboard loads undisturbed. The app's own files come
      // from another address and still load.
      await page.route(all, route => route.abort());
      await open(page);
      await expect(tryAgain(page)).toBeVisible();
      await service.control('DELETE', '/requests');
      if (way === '"Try again"') {
        await page.unroute(all);
        await tryAgain(page).click();
      } else {
        // The order matters: the context goes offline before the route is lifted, so no request
        // can succeed in between and the return of the line is what brings the answers.
        await context.setOffline(true);
        await page.unroute(all);
        await context.setOffline(false);
      }
      await expect(tryAgain(page)).toHaveCount(0);
      await isWhole(page);
      // The log is read once, without polling, so it comes after `isWhole` has waited for the
      // content. A second request for a path would make its count 2 and fail.
      for (const path of parts) expect(await service.requests(path), path).toHaveLength(1);
    });

// The form is opened once with the line up and closed again, so the second opening, with its
// requests aborted, can still show the amount field.
test('a price that is being written stays when the line is back', async ({ context, page, service }) => {
  const loadId = sampleLoadIds.openForBids;
  const open = () =>
    openRoute(page, NavigationRoutes.RestartBidStack, {
      params: createRestartBidScreenNavigationParams('old', loadId),
    } as never);
  const amount = page.getByTestId('bid_amount');
  await start(page, service);
  await open();
  await expect(amount).toBeVisible();
  await page.getByTestId('close_modal_button').click();
  await expect(amount).toBeHidden();

  const all = `${service.url}/**`;
  await page.route(all, route => route.abort());
  await open();
  await amount.fill('1,234');
  await service.control('DELETE', '/requests');
  await context.setOffline(true);
  await page.unroute(all);
  await context.setOffline(false);
  await expect.poll(() => service.requests(`/loads/${loadId}`)).toHaveLength(1);
  // Only when the new answer has come and nothing is loading any more does the check of the amount
  // mean something: an overwrite would come with that answer.
  await expect(page.getByTestId('loading')).toHaveCount(0);
  await expect(amount).toHaveValue('1,234');
});

test('of two loads that failed to open, each comes when it is in view', async ({ page, service }) => {
  await start(page, service);
  const all = `${service.url}/**`;
  await page.route(all, route => route.abort());
  for (const id of [sampleLoadIds.openForBids, sampleLoadIds.flatRate]) {
    await openRoute(page, NavigationRoutes.StandaloneLoadDetails, {
      params: createStandaloneDetailsParams(id, 'Test'),
      key: id,
    } as never);
    await expect(tryAgain(page)).toBeVisible();
  }
  await page.unroute(all);
  await tryAgain(page).click();
  const shown = page.getByTestId('load_page').last();
  await expect(shown).toBeVisible();
  // Emptied while the second load is on top. Had the first one fetched its route map unseen by
  // then, that request would be wiped here and the last count would be 0 instead of 1.
  await service.control('DELETE', '/requests');
  await page.goBack();
  await expect(tryAgain(page)).toHaveCount(0);
  await expect(page.getByTestId('load_page')).toHaveCount(1);
  expect(await service.requests(`/loads/${sampleLoadIds.openForBids}/routemap`)).toHaveLength(1);
});

test('the calculator of a load stays open under who is typing when the line is back', async ({
  context,
  page,
  service,
}) => {
  const loadID = sampleLoadIds.flatRate;
  const rateCheck = `${service.url}/loads/${loadID}/ratecheck`;
  await start(page, service);
  // Only the rate check fails, so the load itself opens and its calculator can be filled in.
  await page.route(rateCheck, route => route.abort());
  await openRoute(page, NavigationRoutes.StandaloneLoadDetails, { params: { loadID } });
  await page.getByTestId('profit_calculator_card_header').click();
  await page.getByTestId('additional_section').click();
  const toll = page.getByTestId('toll_cost_input');
  await toll.fill('21');
  await service.control('DELETE', '/requests');
  await context.setOffline(true);
  await page.unroute(rateCheck);
  await context.setOffline(false);
  await expect.poll(() => service.requests(`/loads/${loadID}/ratecheck`)).toHaveLength(1);
  await expect(page.getByTestId('rate_check_subtitle')).toBeVisible();
  await expect(toll).toHaveValue('21');
  // An input that was built anew would lose the focus even if its value were restored, so both are
  // checked.
  await expect(toll).toBeFocused();
});

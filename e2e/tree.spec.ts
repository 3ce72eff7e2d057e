/*
 * Opens the routes of the app one by one and expects them to draw something without an uncaught
 * error. The list comes from NavigationRoutes itself, so a new route is visited without a change
 * here; needRecord only excuses routes from having content, and comeLast puts routes into a test
 * of their own. start returns a list of errors that keeps growing while the test runs, and
 * countDrawn samples the screen. The last test takes the way through the More menu instead.
 */
import type { Page } from '@playwright/test';
import { NavigationRoutes as R } from '../src/wiring/routes';
import { expect, test } from './fixtures';
import { openRoute } from './openRoute';

test.use({ signedIn: true });

/** Opened without the load, truck, search or conversation that they are about, these have nothing to show. */
const needRecord: readonly R[] = [
  R.AvailabilityLoadDetails,
  R.BackhaulsLoadSearchDetails,
  R.CompanyLoadSearchResult,
  R.CompanyMapSearchDetails,
  R.CompanySearchLoadDetails,
  R.Conversation,
  R.ConversationCreateAttachment,
  R.EditTruck,
  R.EditTruckStack,
  R.FAQAnswer,
  R.LoadDetailsConversation,
  R.LoadSearchDetails,
  R.LoadSearchResult,
  R.MapSearchDetails,
  R.MyLoadsLoadDetails,
  R.StandaloneLoadDetails,
  R.ViewDocument,
  // Lists what only a developer's build has.
  R.UnderDevelopment,
];

/** Outside of the main screens, or above them for good. */
const comeLast: readonly R[] = [
  R.Welcome,
  R.Login,
  R.SignUp,
  R.ForgotPassword,
  R.ResetPasswordEmailInfo,
  R.WizardFlow,
  R.EmailVerification,
  R.CompanyWizard,
  R.TruckDetailsWizard,
  R.ShareLocation,
  R.OptionalUpgradeVersionWizard,
  R.PostLoginLoader,
  R.UpgradeVersionScreen,
  R.ServerUnavailableStack,
  R.ServerUnavailable,
];

/** Words, pictures and fields between the header and the tab bar; a turning wheel is none of them. */
const countDrawn = (page: Page) =>
  page.evaluate(() => {
    let drawn = 0;
    // Looks at points 24 pixels apart across and 8 down, leaving out 74 pixels at the top and 80
    // at the bottom. It counts points, not elements, so a large picture counts many times; only
    // zero or more than zero has a meaning.
    for (let y = 74; y < innerHeight - 80; y += 8) {
      for (let x = 12; x < innerWidth; x += 24) {
        const element = document.elementFromPoint(x, y);
        // Only text directly inside the topmost element counts. Otherwise an empty container would
        // count for words that lie elsewhere in it.
        const hasText = Array.from(element?.childNodes ?? []).some(({ nodeType, textContent }) =>
          Boolean(nodeType === Node.TEXT_NODE && textContent?.trim()),
        );
        // A point may hit a shape inside an svg, so the ancestors are searched too. The same
        // search leaves out a progress indicator.
        const isPicture =
          element?.closest('svg, img, canvas, input, textarea, iframe') &&
          !element.closest('[role=progressbar]');
        if (hasText || isPicture) drawn++;
      }
    }
    return drawn;
  });

/**
 * Listens before the page loads. The returned array is the one the listener fills, so callers see
 * later errors in it as well.
 */
const start = async (page: Page) => {
  const crashes: string[] = [];
  page.on('pageerror', ({ message }) => crashes.push(message));
  await page.goto('/');
  await expect(page.getByTestId('dashboard')).toBeVisible();
  return crashes;
};

const inner = Object.values(R).filter(route => !comeLast.includes(route));
/**
 * Rounds up, so that of 7 routes the first half gets 4 and the second 3. Both slices cut at this
 * index, and no route is lost or taken twice.
 */
const half = Math.ceil(inner.length / 2);

test.describe('every route opens a page', () => {
  for (const [part, routes] of Object.entries({
    'first half': inner.slice(0, half),
    'second half': inner.slice(half),
    'around the main screens': comeLast,
  }))
    test(part, async ({ page }) => {
      // One test visits many pages, which needs more than Playwright's usual 30 seconds.
      test.setTimeout(180_000);
      const crashes = await start(page);
      for (const route of routes) {
        await test.step(route, async () => {
          // Fails when the app has given up on drawing.
          await openRoute(page, route);
          // A page may still be loading when it opens, so the count is repeated until something is
          // there.
          if (!needRecord.includes(route))
            await expect.poll(() => countDrawn(page), { message: `${route} is empty` }).toBeGreaterThan(0);
          // Checked after each route, so that the failure names the route at which the first error
          // was seen.
          expect(crashes, route).toEqual([]);
        });
      }
      // The last page, too, has left an app that goes on.
      await openRoute(page, R.AppDashboard);
    });
});

test('every row of the More menu opens its page above the tab bar', async ({ page, service }) => {
  const crashes = await start(page);
  await service.control('PATCH', '/switches', { named: { 'client.biddingdisabled': false } });
  await page.getByTestId('more').click();
  const menu = page.getByTestId('more_screen');
  // The keys are test ids of rows and the values the headings they lead to. The two may differ:
  // tagged_companies opens "Companies".
  for (const [row, title] of Object.entries({
    bids: 'Bids',
    rate_check: 'Rate check',
    profit_calculator: 'Profit calculator',
    load_availability: 'Load availability',
    my_documents: 'My documents',
    tagged_companies: 'Companies',
    fuel_advance: 'Fuel advance',
    get_paid_faster: 'Get paid faster',
    save_pump: 'Save at the pump',
    roadside_assistance: 'Roadside assistance',
    trucking_authority: 'Trucking authority',
    settings: 'Settings',
    help: 'Help',
  })) {
    await menu.getByTestId(row).click();
    await expect(menu).not.toBeInViewport();
    await expect(page.getByRole('heading', { name: title }).first()).toBeInViewport();
    await expect(page.getByTestId('more')).toBeInViewport();
    await expect.poll(() => countDrawn(page), { message: `${row} is empty` }).toBeGreaterThan(0);
    // Goes back to the menu, where the next round has to begin.
    await page.getByTestId('more').click();
    await expect(menu).toBeInViewport();
  }
  // This row is not in the list above because it shows a text to share and is not checked for a
  // page of its own.
  await menu.getByTestId('share_app').click();
  await expect(page.getByText(/free mobile app to find loads/)).toBeVisible();
  expect(crashes).toEqual([]);
});

/*
 * Types trips into the profit calculator and compares each formula and total with figures worked
 * out by hand. The first test uses the free-standing calculator in steps that build on each other:
 * the rate and miles of one step feed the fuel, fees and profit of the next, so their order
 * matters. The second opens the calculator inside two loads, where miles and toll are filled in
 * for the user, and checks that typed values win over late ones. `type` enters text in both.
 */
import type { Page } from '@playwright/test';
import { sampleLoadIds } from '../service/data/sampleLoads';
import { NavigationRoutes } from '../src/wiring/routes';
import { expect, test } from './fixtures';
import { nameless } from './nameless';
import { openRoute } from './openRoute';

test.use({ signedIn: true });

const openCalculator = async (page: Page) => {
  await page.goto('/');
  await expect(page.getByTestId('dashboard')).toBeVisible();
  await openRoute(page, NavigationRoutes.ProfitCalculatorMore);
  // The starting value has to be in the field before a test types, or it could arrive later and
  // replace what was typed.
  await expect(page.getByTestId('mpg_input')).toHaveValue('6.5');
};

/** Key by key, over whatever stood there. */
const type = async (page: Page, field: string, text: string) => {
  const input = page.getByTestId(`${field}_input`);
  await input.press('ControlOrMeta+a');
  // Typing an empty text presses no key and would leave the selected value in place, so it is
  // deleted instead.
  if (text === '') await input.press('Backspace');
  else await input.pressSequentially(text);
};

test('a trip is worked out while it is typed', async ({ page, service }) => {
  await openCalculator(page);
  await expect(page.getByTestId('reset_calculator')).toBeHidden();

  await test.step('the rate stays when the miles come after it', async () => {
    // The rate comes first, while there are no miles to divide it by. Once 400 is typed the rate
    // per mile follows as 1,000 / 400 = 2.50, and the total stays as entered.
    await type(page, 'rate', '1000');
    await type(page, 'miles', '400');
    await expect(page.getByTestId('linehaul_calculation')).toHaveText('400 * 2.50 = 1,000');
    await expect(page.getByTestId('cost_per_mile_input')).toHaveValue('2.50');
    await expect(page.getByTestId('rate_input')).toHaveValue('1,000');
  });

  await test.step('fuel with a discount, toll and fee', async () => {
    await type(page, 'mpg', '5');
    await type(page, 'cost_per_gallon', '4.40');
    await page.getByTestId('fuel_discount_checkbox').click();
    // 400 miles at 5 MPG are 80 gallons; at 4.40 - 0.40 = 4.00 each they cost 320.00.
    await expect(page.getByTestId('fuel_calculation')).toHaveText('400 / 5 * (4.4 - 0.40) = 320.00');
    await type(page, 'toll_cost', '20');
    await type(page, 'dispatch_fee', '10');
    // The fee is a percentage of the rate: 10% of 1,000 is 100, and with the toll of 20 that makes
    // 120.00.
    await expect(page.getByTestId('additional_calculation')).toHaveText('20.00 + (1,000.00 * 10%) = 120.00');
    await expect(page.getByTestId('profit_calculation')).toHaveText('1,000 - 320.00 - 120.00 =');
    // 1,000 - 320 - 120 = 560, and 560 / 400 miles = 1.40 per mile.
    await expect(page.getByTestId('total_profit')).toHaveText('$560.00');
    await expect(page.getByTestId('profit_per_mile')).toHaveText('$1.40/mi');
  });

  await test.step('what is too much or no number', async () => {
    // Six digits are typed, and 10000 is what the field keeps.
    await type(page, 'miles', '100000');
    await expect(page.getByTestId('miles_input')).toHaveValue('10000');
    await type(page, 'toll_cost', '1.2.3');
    await expect(page.getByTestId('additional_calculation')).toHaveText('Please enter a valid number');
    await type(page, 'toll_cost', '');
    await expect(page.getByTestId('toll_cost_input')).toHaveValue('');
  });

  await test.step('the MPG is kept as the setting, once', async () => {
    // The log is narrowed to PATCH because other requests may share the path.
    const kept = async () =>
      (await service.requests('/settings/routes')).filter(({ method }) => method === 'PATCH');
    // Polled, since saving may lag behind the typing. Comparing the whole list also fails when the
    // setting is sent twice.
    await expect.poll(async () => (await kept()).map(({ body }) => body)).toEqual([{ mpg: 5 }]);
  });

  await expect(nameless(page)).toHaveCount(0);
  await test.step('Reset empties the trip; the fee outlives the app', async () => {
    await page.getByTestId('reset_calculator').click();
    await expect(page.getByTestId('total_profit')).toHaveText('$0');
    await expect(page.getByTestId('reset_calculator')).toBeHidden();
    // The reload drops what lived in memory, so the fee and the MPG found afterwards must have
    // been stored, while the miles stay empty.
    await page.reload();
    await expect(page.getByTestId('dashboard')).toBeVisible();
    // `openCalculator` would not do here: it waits for an MPG of 6.5, and the kept value is now 5.
    await openRoute(page, NavigationRoutes.ProfitCalculatorMore);
    await expect(page.getByTestId('dispatch_fee_input')).toHaveValue('10.00');
    await expect(page.getByTestId('mpg_input')).toHaveValue('5');
    await expect(page.getByTestId('miles_input')).toHaveValue('');
  });
});

test('a load fills its own calculator; what comes late leaves alone what was typed', async ({
  page,
  service,
}) => {
  const { flatRate, withoutRate } = sampleLoadIds;
  const open = async (loadID: string) => {
    await openRoute(page, NavigationRoutes.StandaloneLoadDetails, { params: { loadID } });
    await page.getByTestId('profit_calculator_card_header').click();
  };
  // Ordered before the load is opened, so that the route information is still on its way while the
  // miles are being typed.
  await service.control('POST', '/answers', { path: `/loads/${withoutRate}/routeinfo`, delay: 6000 });
  await page.goto('/');
  await expect(page.getByTestId('dashboard')).toBeVisible();

  await open(flatRate);
  // The product of the figures shown is 1,252.35, yet the total is 1,250: the total is the load's
  // flat rate, and 2.53 is 1,250 / 495 rounded for display.
  await expect(page.getByTestId('linehaul_calculation')).toHaveText('495 * 2.53 = 1,250');
  await expect(page.getByTestId('profit_subtitle')).toHaveText(/^Profit \$\d+\.\d\d \(\$\d\.\d\d\/mi\)$/);
  await page.getByTestId('additional_section').click();
  await type(page, 'dispatch_fee', '12');
  await page.goBack();
  // The first load's card has to be gone before the next one opens, or the locators could find the
  // old calculator.
  await expect(page.getByTestId('profit_calculator_card')).toHaveCount(0);

  await open(withoutRate);
  await type(page, 'miles', '100');
  await page.getByTestId('additional_section').click();
  // The fee of 12 was typed in the other load: it belongs to the user and not to the load, so it
  // is carried over.
  await expect(page.getByTestId('dispatch_fee_input')).toHaveValue('12.00');
  // No toll was typed, so a figure here comes from the load. Waiting for it first gives the check
  // of the miles its meaning: filling in has happened and 100 still stands.
  await expect(page.getByTestId('toll_cost_input')).toHaveValue(/^\d+\.\d\d$/);
  await expect(page.getByTestId('miles_input')).toHaveValue('100');

  await page.getByRole('button', { name: 'Reset' }).click();
  // Inside a load, Reset returns to the load's own 767 miles instead of emptying the field.
  await expect(page.getByTestId('miles_input')).toHaveValue('767');
});

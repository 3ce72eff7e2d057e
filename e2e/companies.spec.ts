/*
 * Checks in the browser that favorite, blocked and onboarded tags, and a company's own figures,
 * stay right across screens. The tests open the list of companies, go into single ones by id, and
 * have the service refuse or withhold chosen answers to see what the app shows meanwhile. The
 * counts build on each other within a test, so a step added in between can change the numbers
 * expected later.
 */
import type { Page } from '@playwright/test';
import { COMPANY_ID_PARAM } from '../src/component/companies/params';
import { NavigationRoutes } from '../src/wiring/routes';
import { expect, test } from './fixtures';
import { openRoute } from './openRoute';

test.use({ signedIn: true });

const openCompanies = async (page: Page) => {
  await page.goto('/');
  await expect(page.getByTestId('load_search')).toBeVisible();
  await openRoute(page, NavigationRoutes.Companies);
};

/**
 * The id is also the key, so another company gets a screen of its own. The former one may remain
 * beneath it, which is why later checks filter for what is visible.
 */
const openCompany = (page: Page, id: string) =>
  openRoute(page, NavigationRoutes.CompanyInfo, {
    params: { [COMPANY_ID_PARAM]: id },
    key: id,
  } as Parameters<typeof openRoute>[2]);

test('tags follow the company everywhere, and the user hears of them wherever he is', async ({
  page,
  service,
}) => {
  await openCompanies(page);
  await expect(page.getByTestId('companies_favorites_count')).toHaveText('2');
  await page.getByTestId('companies_favorites').click();
  await page.getByLabel('Filter by name').fill('iron');
  await expect(page.getByTestId('company_71003')).toBeHidden();
  await page.getByTestId('company_71008').click();

  // Refused: the company stays on the list that the screen goes back to.
  await service.control('POST', '/answers', { path: '/companies/71008/userdata', status: 400, delay: 500 });
  // The refusal takes half a second, so the app is back on the list before it comes; the company
  // must be there again and the error be told on that screen.
  await page.getByTestId('favorite_button').click();
  await expect(page.getByTestId('company_71008')).toBeVisible();
  await expect(page.getByText('Error updating company preferences')).toBeVisible();
  await page.getByTestId('company_71008').click();
  await page.getByTestId('favorite_button').click();
  await expect(page.getByText('Company removed from your favorites')).toBeVisible();
  // One favorite is left, as the count of 1 below shows, but it does not match the filter "iron"
  // typed above.
  await expect(page.getByText('No favorites saved')).toBeVisible();

  await openCompany(page, '71040');
  await page.getByTestId('unblock_button').click();
  await expect(page.getByTestId('unblock_button')).toBeHidden();
  await page.getByTestId('onboarded_button').last().click();
  await page.getByRole('button', { name: 'Yes, I’m onboarded' }).click();
  await expect(page.getByRole('button', { name: 'Unmark onboarded' })).toBeVisible();
  await openRoute(page, NavigationRoutes.Companies);
  await expect(page.getByTestId('companies_onboarded_count')).toHaveText('3');
  await expect(page.getByTestId('companies_favorites_count')).toHaveText('1');
  // From one to none: 71040, unblocked above, was the last blocked company.
  await expect(page.getByTestId('companies_blocked_count')).toHaveText('0');
});

test('a company shows its own figures only, and a failed one can be tried again', async ({
  page,
  service,
}) => {
  await openCompanies(page);
  await openCompany(page, '71003');
  await expect(page.getByTestId('credit_scores')).toHaveText('70 / 66');

  await service.control('POST', '/answers', { path: '/companies/71008', status: 400 });
  // Credit requests get no answer at all, twice, so the header must stay at "Loading details" and
  // not borrow the 70 / 66 of the company before.
  await service.control('POST', '/answers', { path: '/companies/71008/credit', times: 2, silent: true });
  await openCompany(page, '71008');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId('company_name').filter({ visible: true })).toHaveText('Ironbark Logistics');
  await expect(page.getByTestId('credit_rating_header').filter({ visible: true })).toContainText(
    'Loading details',
  );
});

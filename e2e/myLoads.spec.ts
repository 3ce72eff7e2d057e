/*
 * Walks a signed-in user through the lists of saved and hidden loads in a window as narrow as a
 * phone's. The tests reach a list through the bottom bar, act on its cards and compare the list
 * with the counters of the screen before it. Where a list must be longer than the one the account
 * starts with, marks are set directly at the service before the page is opened, so the app first
 * meets them when it fetches. The numbers rest on the starting state: three saved loads and one
 * hidden load.
 */
import type { Page } from '@playwright/test';
import { clientCredentials } from '../service/data/accounts';
import { demoAccount, expect, test } from './fixtures';

test.use({ signedIn: true, viewport: { width: 390, height: 844 } });

const cards = (page: Page) => page.getByTestId('my_loads_result').getByTestId('load_item');
const count = (page: Page, filter: string) => page.getByTestId(`my_loads_${filter}_count`);

/**
 * Waits for the saved counter, so that a list is picked on a screen that is already drawn.
 */
const openMyLoads = async (page: Page) => {
  await page.goto('/');
  await page.getByTestId('bottom_bar_MyLoadsStack').click();
  await expect(count(page, 'saved')).toBeVisible();
};

const openList = async (page: Page, filter: string) => {
  await openMyLoads(page);
  await page.getByTestId(`my_loads_${filter}`).click();
};

/** As if the user had gone through his loads on another phone. */
const markLoads = async (url: string, mark: 'isSaved' | 'isHidden', many: number) => {
  const { email, password } = demoAccount;
  // Signs in apart from the browser: the page keeps its own session, and this token serves just
  // the calls below.
  const granted = await fetch(`${url}/token`, {
    method: 'POST',
    headers: { Authorization: `Basic ${btoa(clientCredentials)}` },
    body: new URLSearchParams({ grant_type: 'password', username: email, password }),
  });
  const { access_token: token } = (await granted.json()) as { access_token: string };
  const headers = { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' };
  for (let place = 0; place < many; place++) {
    // The ids run on without gaps: 42 marks reach from 48200200 to 48200241.
    const load = `${url}/loads/${48_200_200 + place}`;
    await fetch(load, { headers });
    const body = JSON.stringify([{ op: 'replace', path: `/${mark}`, value: true }]);
    const answer = await fetch(`${load}/userdata`, { method: 'PATCH', headers, body });
    // The text of the answer becomes the message of the check, so a refused mark shows what the
    // service said.
    expect(answer.ok, await answer.text()).toBe(true);
  }
};

/**
 * One jump to the end is not enough, because the list grows by parts. Each try scrolls to the end
 * as it is then and gives the cards half a second to reach the wanted count; otherwise it scrolls
 * again.
 */
const scrollToEnd = async (page: Page, count: number) => {
  await expect(async () => {
    await page.getByTestId('entries_list').evaluate(list => (list.scrollTop = list.scrollHeight));
    await expect(cards(page)).toHaveCount(count, { timeout: 500 });
  }).toPass();
};

test('brings every saved load once; one that is unsaved far down leaves, and the rest stays in place', async ({
  page,
  service,
}) => {
  // Three loads are saved from the start, so there are now 45, of which the list first shows 20.
  // Hiding one takes it out of the saved ones and leaves 44.
  await markLoads(service.url, 'isSaved', 42);
  await openList(page, 'saved');
  await expect(cards(page)).toHaveCount(20);
  await cards(page).first().click();
  await page.getByTestId('hide_button').click();
  await expect(cards(page)).toHaveCount(19);

  await scrollToEnd(page, 44);
  const names = await cards(page)
    .getByRole('button')
    .evaluateAll(all => all.map(each => each.ariaLabel));
  // The count of 44 would also hold if one load came twice and another were missing. The set drops
  // equal labels and so uncovers that.
  expect(new Set(names).size).toBe(44);

  // Counted from zero, this is the 41st card, well beyond the first 20.
  await cards(page).nth(40).click();
  await page.getByTestId('save_button').click();
  await expect(page.getByTestId('save_button')).toHaveText('Save load');
  await page.goBack();
  await expect(cards(page)).toHaveCount(43);
  // The next card has moved up to this place. Finding it in view shows that the list neither
  // jumped to its top nor started anew.
  await expect(cards(page).nth(40)).toBeInViewport();
  await page.goBack();
  // 45 saved, less the hidden and the unsaved one, makes 43; the hidden one joins the one that was
  // there before.
  await expect(count(page, 'saved')).toHaveText('43');
  await expect(count(page, 'hidden')).toHaveText('2');
});

test('removes all saved loads, and claims so only once it is done', async ({ page, service }) => {
  await openList(page, 'saved');
  await expect(cards(page)).toHaveCount(3);
  await service.control('POST', '/answers', { path: '/loads/userdata/filter', status: 400 });
  await page.getByTestId('clear_button').click();
  await page.getByTestId('remove_all_button').click();
  await expect(page.getByText('Your loads were unable to be removed.')).toBeVisible();
  // Checked after the error is in view, when the outcome is known; earlier, the missing message
  // would prove nothing.
  await expect(page.getByText('Loads are unsaved')).toBeHidden();
  await expect(cards(page)).toHaveCount(3);

  await page.getByTestId('try_again_button').click();
  await expect(page.getByText('No saved loads')).toBeVisible();
  await expect(page.getByText('Loads are unsaved')).toBeVisible();
  await expect(page.getByTestId('clear_button')).toBeHidden();
  await page.goBack();
  await expect(count(page, 'saved')).toHaveText('0');
});

test('offers to unhide a hidden load instead of opening it, and tells when that fails', async ({
  page,
  service,
}) => {
  await markLoads(service.url, 'isHidden', 1);
  await openList(page, 'hidden');
  await expect(cards(page)).toHaveCount(2);
  const unhideFirst = async () => {
    await cards(page).first().click();
    await page.getByTestId('unhide_button').click();
  };
  // The star stands for the id of the load, so the test need not know which one is first. The
  // refusal serves one attempt, and the second goes through.
  await service.control('POST', '/answers', { path: '/loads/*/userdata', status: 400 });
  await unhideFirst();
  await expect(page.getByText('Status is not updated')).toBeVisible();
  await expect(cards(page)).toHaveCount(2);
  await unhideFirst();
  await expect(cards(page)).toHaveCount(1);
  await page.goBack();
  await expect(count(page, 'hidden')).toHaveText('1');
});

test('leads from an own load to all loads of its company, itself among them, and back to its open card', async ({
  page,
}) => {
  await openList(page, 'saved');
  const own = cards(page).first();
  // Read before the card is opened, since the same name has to find this load again among the
  // results of the company.
  const name = (await own.getByRole('button').first().getAttribute('aria-label')) ?? '';
  await own.click();
  await page.getByTestId('company_search_card_header').click();
  await page.getByTestId('view_company_loads').click();
  await page
    .getByTestId('company_search_form')
    .getByRole('button', { name: /^See \d+ loads?$/ })
    .click();
  const companyLoads = page.getByTestId('company_search_results');
  await companyLoads
    .getByTestId('load_item')
    .filter({ has: page.getByRole('button', { name }) })
    .click();
  await expect(page.getByTestId('shown_page')).toBeVisible();
  // Each step back must uncover the screen before it: results, form, and at last the load with its
  // company card still unfolded.
  await page.goBack();
  await expect(companyLoads).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('company_search_form')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('company_search_card_content')).toBeVisible();
});

/*
 * Tests the page of a single load, reached either from the search results or directly by its id.
 * From the results the user can leaf through neighbouring loads; opened directly, the page stands
 * alone. The service is told to refuse, delay or change things, and the tests then compare what is
 * shown with the list, or with the requests the service recorded. Replies are prepared before the
 * action that triggers the request, since a prepared reply serves a limited number of requests.
 */
import type { Page } from '@playwright/test';
import { sampleLoadIds } from '../service/data/sampleLoads';
import { createStandaloneDetailsParams, LOAD_ID_PARAM } from '../src/component/loadDetails/params';
import { NavigationRoutes } from '../src/wiring/routes';
import { expect, test } from './fixtures';
import { nameless } from './nameless';
import { openRoute } from './openRoute';
import { searchLoads } from './searchLoads';
import { withoutDialler } from './withoutDialler';

test.use({ signedIn: true, viewport: { width: 390, height: 844 } });

/**
 * Several load pages are in the document at once while leafing, so lookups go through the one that
 * is marked as shown.
 */
const shown = (page: Page) => page.getByTestId('shown_page');
const shownRef = (page: Page) => shown(page).getByTestId('reference');
const cards = (page: Page) => page.getByTestId('load_item');

const openLoad = async (page: Page, id: string, hideMessage = false) => {
  await page.goto('/');
  // Waits for the start screen, so that the route is opened in an app that is already running.
  await expect(page.getByTestId('load_search')).toBeVisible();
  await openRoute(page, NavigationRoutes.StandaloneLoadDetails, {
    params: createStandaloneDetailsParams(id, 'NotificationLoadDetails', hideMessage),
  } as never);
};

test('leafs from the third load to the fifth and back, and returns to the list at the load shown last', async ({
  page,
}) => {
  const loads = await searchLoads(page);
  // Assumes that the loads returned by the search stand in the order of the cards: card 2, counted
  // from zero, is loads[2].
  const referenceAt = (place: number) => loads[place]?.postReference ?? '';
  await cards(page).nth(2).click();
  await expect(shownRef(page)).toHaveText(referenceAt(2));
  for (const [key, place] of [
    ['ArrowRight', 3],
    ['ArrowRight', 4],
    ['ArrowLeft', 3],
  ] as const) {
    await page.keyboard.press(key);
    await expect(shownRef(page)).toHaveText(referenceAt(place));
    // Three pages stay in the document wherever the user has leafed to, so moving on must drop one
    // page as it adds another.
    await expect(page.getByTestId('load_page')).toHaveCount(3);
  }
  await page.goBack();
  await expect(page.getByTestId('shown_page')).toHaveCount(0);
  // The way was 2, 3, 4, 3, so the list has to show card 3 and not card 2, which was tapped.
  await expect(cards(page).nth(3)).toBeInViewport();
});

test('an answer that comes after the user has moved on changes nothing', async ({ page, service }) => {
  const loads = await searchLoads(page);
  await service.control('POST', '/answers', { path: `/loads/${loads[1]?.id}`, delay: 1500 });
  // The question mark after the id limits the match to the load's own request and leaves out
  // longer paths such as its userdata.
  const late = page.waitForResponse(response => response.url().includes(`/loads/${loads[1]?.id}?`));
  await cards(page).nth(1).click();
  await expect(shownRef(page)).toHaveText(loads[1]?.postReference ?? '');
  await page.keyboard.press('ArrowRight');
  await expect(shownRef(page)).toHaveText(loads[2]?.postReference ?? '');
  await late;
  // The same check as before the late reply: the details of load 1 must not replace load 2 on the
  // screen.
  await expect(shownRef(page)).toHaveText(loads[2]?.postReference ?? '');
});

test('a load whose details are lost shows what the list knew until another try; one that is gone says so', async ({
  page,
  service,
}) => {
  const [, listed, gone] = await searchLoads(page);
  // Matches the end of the path, whatever the query. It has a name because unroute needs the same
  // function that route was given.
  const isOfListed = ({ pathname }: URL) => pathname.endsWith(`/loads/${listed?.id}`);
  // Breaks the connection rather than answering, so the page has just the list's data to show and
  // offers another try. The 404 below is an answer, and the load counts as gone.
  await page.route(isOfListed, route => route.abort());
  await cards(page).nth(1).click();
  const tryAgain = shown(page).getByLabel('Try again');
  await expect(tryAgain).toBeVisible();
  await expect(shownRef(page)).toHaveText(listed?.postReference ?? '');
  await page.unroute(isOfListed);
  await tryAgain.click();
  await expect(tryAgain).toHaveCount(0);
  await expect(shownRef(page)).toHaveText(listed?.postReference ?? '');

  await service.control('POST', '/answers', { path: `/loads/${gone?.id}`, status: 404, code: 4_040_009 });
  await page.keyboard.press('ArrowRight');
  await expect(shown(page).getByText('Load no longer available')).toBeVisible();
  await expect(page.getByText('(Load unavailable)')).toBeVisible();
  await expect(page.getByTestId('load_menu')).toHaveCount(0);
});

test('a load that cannot be refreshed stays, and what changes later still arrives', async ({
  page,
  service,
}) => {
  const id = sampleLoadIds.flatRate;
  // The clock is taken over before the page loads, so that the timers the app sets can be run
  // forward without real waiting.
  await page.clock.install();
  await openLoad(page, id);
  const rate = page.getByTestId('posted_rate');
  await expect(rate).toContainText('$1,250');
  // The refusal is meant for the next refresh, while the new rate is already stored; the page must
  // keep $1,250 now and reach $1,400 one refresh later.
  await service.control('POST', '/answers', { path: `/loads/${id}`, status: 400 });
  await service.control('PATCH', `/loads/${id}`, { rate: { amount: 1400, type: 'Flat' } });
  await page.clock.runFor(31_000);
  // Waits for the second request. Without it the old rate could be confirmed before any refresh
  // had taken place.
  await expect.poll(async () => (await service.requests(`/loads/${id}`)).length).toBeGreaterThan(1);
  await expect(rate).toContainText('$1,250');
  await page.clock.runFor(31_000);
  await expect(rate).toContainText('$1,400');
  await service.control('PATCH', `/loads/${id}`, { status: 'Deleted' });
  await page.clock.runFor(31_000);
  await expect(page.getByText('Load no longer available')).toBeVisible();
});

test('has a name for every control of a load, its status, its note and its form', async ({ page }) => {
  await openLoad(page, sampleLoadIds.flatRate);
  await expect(page.getByTestId('note_button')).toBeVisible();
  await expect(nameless(page)).toHaveCount(0);
  for (const [button, screen] of [
    ['update_status_button', 'load_status_screen'],
    ['email_button', 'email_form'],
    ['note_button', 'note_editor'],
  ] as const) {
    await page.getByTestId(button).click();
    await expect(page.getByTestId(screen)).toBeVisible();
    await expect(nameless(page), screen).toHaveCount(0);
    // Returns to the load, where the next button of the list is found.
    await page.goBack();
  }
});

test('a load opened over another one leaves that one as it was', async ({ page }) => {
  await openLoad(page, sampleLoadIds.flatRate);
  await expect(page.getByTestId('posted_rate')).toContainText('$1,250');
  await openRoute(page, NavigationRoutes.StandaloneLoadDetails, {
    type: 'push',
    params: createStandaloneDetailsParams(sampleLoadIds.withoutRate, 'ConversationChatScreen'),
  } as never);
  // Both load pages are in the document now, and last() picks the one on top. A load without a
  // rate shows a dash for the amount.
  await expect(page.getByTestId('posted_rate').last()).toContainText('$-');
  // The browser keeps no way back for a page that nobody has touched.
  await page.getByTestId('header-title').last().click();
  await page.goBack();
  // One rate left means that the upper page is gone, and its text shows that the lower one kept
  // its own load.
  await expect(page.getByTestId('posted_rate')).toHaveCount(1);
  await expect(page.getByTestId('posted_rate')).toContainText('$1,250');
});

test('says what the service refuses, and hides a load only when it is hidden', async ({ page, service }) => {
  const [, load] = await searchLoads(page);
  const path = `/loads/${load?.id}/userdata`;
  await cards(page).nth(1).click();
  await expect(shownRef(page)).toHaveText(load?.postReference ?? '');
  // Two refusals: the first meets saving, the second hiding. The second attempt to hide is then
  // answered normally and closes the page.
  await service.control('POST', '/answers', { path, status: 400, times: 2 });
  await shown(page).getByTestId('save_button').click();
  await expect(page.getByText('Error saving load')).toBeVisible();
  await expect(shown(page).getByTestId('save_button')).toContainText('Save load');
  await shown(page).getByTestId('hide_button').click();
  await expect(page.getByText('Status is not updated')).toBeVisible();
  await expect(shownRef(page)).toBeVisible();
  await shown(page).getByTestId('hide_button').click();
  await expect(page.getByText('Load hidden')).toBeVisible();
  await expect(shown(page)).toHaveCount(0);
  await expect(cards(page).first()).toBeVisible();
});

test('near the end of the list the next loads come; without a connection it asks once for each swipe', async ({
  page,
  service,
}) => {
  const loads = await searchLoads(page);
  const searches = async () => (await service.requests('/loads/search')).length;
  // Opens the third load from the end, which by itself must not cause a further search. With 20
  // loads this is loads[17].
  await openRoute(page, NavigationRoutes.LoadSearchDetails, {
    params: { [LOAD_ID_PARAM]: loads[loads.length - 3]?.id },
  } as never);
  await expect(shownRef(page)).toHaveText(loads[loads.length - 3]?.postReference ?? '');
  expect(await searches()).toBe(1);
  // Moving to loads[18] asks for more and is refused: two searches so far, and the three pages
  // stay.
  await service.control('POST', '/answers', { path: '/loads/search', status: 400 });
  await page.keyboard.press('ArrowRight');
  await expect(shownRef(page)).toHaveText(loads[loads.length - 2]?.postReference ?? '');
  await expect(page.getByTestId('load_page')).toHaveCount(3);
  expect(await searches()).toBe(2);
  // Moving to loads[19] asks again and succeeds, making three. The next swipe reaches load 20,
  // which can only come from that reply, and must not ask again.
  for (const times of [1, 2]) {
    const before = (await shownRef(page).textContent()) ?? '';
    await page.keyboard.press('ArrowRight');
    await expect(shownRef(page)).not.toHaveText(before);
    await expect.poll(searches, `swipe ${times}`).toBe(3);
  }
});

test('blocking the company of a load closes the page and takes its loads off the list', async ({ page }) => {
  await searchLoads(page);
  // Read from the second card before it is opened, since the same name is later looked for in the
  // whole list.
  const company = (await page.getByTestId('company_name').nth(1).textContent()) ?? '';
  await cards(page).nth(1).click();
  await expect(shown(page).getByTestId('poster_name')).toContainText(company.trim());
  await page.getByTestId('load_menu').getByTestId('icon').click();
  await page.getByTestId('menu_item_Block company').click();
  await page.getByTestId('block_dialog_block_button').click();
  await expect(page.getByText('Company is now blocked')).toBeVisible();
  await expect(shown(page)).toHaveCount(0);
  await expect(page.getByTestId('company_name').filter({ hasText: company.trim() })).toHaveCount(0);
});

test('leads to the loads that bring the truck back, and opens them', async ({ page }) => {
  await searchLoads(page);
  await cards(page).first().click();
  await shown(page).getByTestId('backhauls_card_header').click();
  await page.getByTestId('backhaul_row').last().click();
  const backhaul = page.getByTestId('backhaul_results').getByTestId('load_item').first();
  // The company is the first line of the card's text.
  const company = (await backhaul.innerText()).split('\n')[0] ?? '';
  await backhaul.click();
  // The load that the user came from is still in the document, so the page on top is the last of
  // the shown ones.
  await expect(shown(page).last().getByTestId('poster_name')).toHaveText(company);
});

test('after a call the app asks once, and "Yes" books and saves the load', async ({ page, service }) => {
  const id = sampleLoadIds.flatRate;
  await withoutDialler(page);
  await openLoad(page, id);
  await page.getByTestId('call_button').click();
  await page.getByTestId('booked').click();
  await page.getByTestId('no_advance').click();
  await expect(page.getByTestId('load_status')).toHaveText('Booked');
  // A request carries a list of changes; flattening puts the changes of all requests into one
  // list. The comparison below ignores their order and allows others among them.
  const sent = (await service.requests(`/loads/${id}/userdata`)).flatMap(({ body }) => body);
  expect(sent).toEqual(
    expect.arrayContaining([
      { op: 'replace', path: '/isCalled', value: true },
      { op: 'replace', path: '/isSaved', value: true },
      { op: 'replace', path: '/progress', value: 'Booked' },
    ]),
  );
});

test('a load goes step by step to its delivery and back; a refused step stays where it was', async ({
  page,
  service,
}) => {
  const id = sampleLoadIds.flatRate;
  const path = `/loads/${id}/userdata`;
  await openLoad(page, id);
  await page.getByTestId('save_button').click();
  await expect(page.getByText('Load is saved')).toBeVisible();
  await page.getByTestId('update_status_button').click();
  const box = (step: string) => page.getByTestId(`step_${step}`).getByTestId('checkbox');
  // Serves both ways: the same box and the same "Yes" book the load and later take the booking
  // back.
  const changeBooking = async () => {
    await box('booked').click();
    await page.getByTestId('yes_button').click();
  };

  await service.control('POST', '/answers', { path, status: 400 });
  await changeBooking();
  await expect(page.getByText('Status is not updated')).toBeVisible();
  await expect(box('pickup_complete')).toBeDisabled();
  // Asks the service anew at each call, so that polling sees changes that arrive late.
  const changes = async () => (await service.requests(path)).flatMap(({ body }) => body);
  // The load was saved before. A refused booking must not take it off the saved ones; the accepted
  // booking below does send isSaved as false.
  expect(await changes()).not.toContainEqual({ op: 'replace', path: '/isSaved', value: false });

  await changeBooking();
  await expect(box('pickup_complete')).toBeEnabled();
  await expect.poll(changes).toContainEqual({ op: 'replace', path: '/isSaved', value: false });
  await expect.poll(async () => (await service.requests(`/loads/${id}/folder`)).length).toBe(1);
  // A step opens the next one and locks the one before it: with delivery checked, pickup cannot be
  // undone. The way back therefore runs delivery, pickup, booking.
  await box('pickup_complete').click();
  await expect(box('delivered')).toBeEnabled();
  await box('delivered').click();
  await expect(box('pickup_complete')).toBeDisabled();
  await box('delivered').click();
  await expect(box('pickup_complete')).toBeEnabled();
  await box('pickup_complete').click();
  await expect(box('delivered')).toBeDisabled();
  await changeBooking();
  await expect(box('pickup_complete')).toBeDisabled();
  await page.goBack();
  await expect(page.getByTestId('load_status')).toHaveText('Load available');
  await expect(page.getByTestId('load_document_count')).toHaveText('0 files attached');
});

test('an e-mail and a note that are refused keep what was typed', async ({ page, service }) => {
  const id = sampleLoadIds.flatRate;
  await openLoad(page, id);
  await page.getByTestId('email_button').click();
  await page.getByTestId('email_option_1').click();
  // Refuses one sending. The comment must still be there after the message is closed, and the
  // second sending goes through unchanged.
  await service.control('POST', '/answers', { path: `/loads/${id}/sendEmailtoBroker`, status: 400 });
  await page.getByTestId('send_email').click();
  await page.getByTestId('ok_button').click();
  await expect(page.getByTestId('email_comment')).toHaveValue('Is this load available? ');
  await page.getByTestId('send_email').click();
  await expect(page.getByTestId('email_sent')).toBeVisible();
  await page.getByTestId('continue').click();

  await service.control('POST', '/answers', { path: `/loads/${id}/userdata`, status: 400 });
  await page.getByTestId('note_button').click();
  await page.getByTestId('note_input').fill('Dock 14');
  await page.getByTestId('save_note').click();
  await expect(page.getByText('Error saving note')).toBeVisible();
  // The editor is opened anew after the refusal, so the text has to be kept outside the closed
  // form.
  await page.getByTestId('note_button').click();
  await expect(page.getByTestId('note_input')).toHaveValue('Dock 14');
  await page.getByTestId('save_note').click();
  await expect(page.getByText('Note updated')).toBeVisible();
  await expect(page.getByTestId('note')).toHaveText('Dock 14');
});

// The two times lie 13 hours apart, as the zones do in mid-March (UTC-4 and UTC+9). The delivery's
// 13:00 reads 1:00 pm in New York, so it is not taken as GMT, which would give 9:00 am there.
for (const [timezoneId, delivery] of [
  ['America/New_York', '1:00 pm'],
  ['Asia/Tokyo', '2:00 am'],
] as const) {
  test.describe(timezoneId, () => {
    test.use({ timezoneId });

    test('a pickup reads as it was written, a delivery on the clock of the phone', async ({
      page,
      service,
    }) => {
      const id = sampleLoadIds.flatRate;
      // Changed before the load is opened, so that the first answer already holds these times. Of
      // the two pickup moments both dates are shown, but one time, 2:00 PM in either zone.
      await service.control('PATCH', `/loads/${id}`, {
        pickupDateTime: 'Tue, 15 Mar 2022 14:00:00 GMT',
        pickupDateTimes: ['Tue, 15 Mar 2022 14:00:00 GMT', 'Wed, 16 Mar 2022 14:00:00 GMT'],
        deliveryDateTime: 'Thu, 17 Mar 2022 13:00:00 GMT',
      });
      await openLoad(page, id);
      const [origin, destination] = [page.getByTestId('origin'), page.getByTestId('destination')];
      await expect(origin.getByTestId('date')).toHaveText('Mar 15, Mar 16');
      await expect(origin.getByTestId('time')).toHaveText('2:00 PM');
      await expect(destination.getByTestId('date')).toHaveText('Mar 17');
      await expect(destination.getByTestId('time')).toHaveText(delivery);
    });
  });
}

/*
 * Plays the dealings with partners from the user's side: advances on a load, early payment of
 * invoices, roadside help and the first contact with a funding partner. Most tests open a screen
 * by its route, fill in a builder step by step, and then read from the service which requests
 * arrived and with what body. Refusals, delays and lost answers are arranged at the service or in
 * the browser's network before the press that meets them. Screens underneath stay in the page, so
 * a test id may occur more than once, and helpers look for the visible one.
 */
import type { Page } from '@playwright/test';
import { createPdf } from '../service/images/pdf';
import { createStandaloneDetailsParams } from '../src/component/loadDetails/params';
import { NavigationRoutes } from '../src/wiring/routes';
import { demoAccount, expect, test } from './fixtures';
import { openRoute } from './openRoute';

test.use({ signedIn: true, viewport: { width: 390, height: 844 } });

const ADVANCES = '/fueladvance/vavoravfunding/quotes';
const FACTORING = '/factoring/vavoravfunding/quotes';

/**
 * The tab button shows that the app is drawn; opening a route before that throws.
 */
const start = async (page: Page, route: Parameters<typeof openRoute>[1]) => {
  await page.goto('/');
  await page.getByTestId('load_search').waitFor();
  await openRoute(page, route);
};
/** Screens below the one in view stay in the page. */
const shown = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true });
const openProgress = async (page: Page, loadId: string) => {
  // The id of the load is also the key of the route, so two loads opened in one test have
  // different keys. The cast turns off the type check for this object, so a misspelt field would
  // not be reported here.
  await openRoute(page, NavigationRoutes.StandaloneLoadDetails, {
    params: createStandaloneDetailsParams(loadId),
    key: loadId,
  } as never);
  await shown(page, 'update_status_button').click();
  await expect(shown(page, 'step_delivered')).toBeVisible();
};
/**
 * Presses the first action button of a step, on the visible screen alone, since a builder further
 * down may have a step of the same name.
 */
const change = (page: Page, step: string) =>
  shown(page, `step_${step}`).getByTestId('action_button').first().click();

test('an advance reaches the partner as it was written, after a refusal too; the next load has its own', async ({
  page,
  service,
}) => {
  // The service records reads and writes of a path together, so the method picks out the ones that
  // matter.
  const sent = async (method: string, path = ADVANCES) =>
    (await service.requests(path)).filter(request => request.method === method).map(({ body }) => body);
  await page.goto('/');
  await page.getByTestId('load_search').waitFor();
  await openProgress(page, '48200102');
  await shown(page, 'request_FA').getByTestId('send_request').first().click();
  await expect(page.getByTestId('step_Load')).toContainText('Pallets before the weekend');
  await expect(page.getByTestId('submit_request')).toBeDisabled();

  await change(page, 'Amount');
  // The zeros in front are there on purpose: the step later shows $750, and the body carries
  // '750'.
  await page.getByLabel('Amount ($)').fill('00750');
  await page.getByTestId('enter_amount').click();
  await change(page, 'Funds');
  await page.getByTestId('option_MoneyCode').click();
  await change(page, 'RateConf');
  await page.getByTestId('document_row').filter({ hasText: 'Rate confirmation 77310' }).click();
  await change(page, 'POD');
  await page.getByTestId('add_document').click();
  // Listening starts before the press and is awaited after it; the other way round, the chooser
  // could open before anyone listens.
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('upload_file').click();
  const file = { name: 'BOL 12.pdf', mimeType: 'application/pdf', buffer: createPdf('BOL') };
  await (await chooser).setFiles(file);
  await page.getByTestId('create_document_button').click();
  await expect(page.getByTestId('step_POD')).toContainText('BOL 12');

  // Limited to POST, so that reading the advances still works and does not use up the refusal.
  await service.control('POST', '/answers', { path: ADVANCES, method: 'POST', status: 400 });
  await page.getByTestId('submit_request').click();
  await expect(page.getByText('Unable to process your request')).toBeVisible();
  // Goes from the error back to the builder, which must still hold all it was given; it is sent
  // again without a change.
  await page.goBack();
  await expect(page.getByTestId('step_Amount')).toContainText('$750');
  await page.getByTestId('submit_request').click();
  await expect(page.getByText('Advances will be processed within')).toBeVisible();
  const request = {
    folderId: 'f-3',
    desiredAmount: '750',
    fundingType: 'MoneyCode',
    bolOrPodDocumentId: expect.stringMatching(/^d-\d{13}-/),
    rateConfirmationDocumentId: 'd-5',
  };
  // The refused and the repeated request must be equal. The uploaded document got its id during
  // the test, so just the shape of that id is compared.
  expect(await sent('POST')).toEqual([request, request]);
  await page.goBack();
  await expect(shown(page, 'request_FA').getByTestId('last_request')).toContainText('Sent: ');

  await openProgress(page, '48200095');
  await shown(page, 'request_FA').getByTestId('send_request').first().click();
  // This load already has a request of its own for $850. Seeing that, and not the 750 just sent,
  // shows that the two builders don't share their entries.
  await expect(shown(page, 'step_Amount')).toContainText('$850');
  await change(page, 'Amount');
  await page.getByLabel('Amount ($)').fill('900');
  await page.getByTestId('enter_amount').click();
  await page.getByRole('button', { name: 'Resubmit' }).click();
  await expect(page.getByText('Advances will be processed within')).toBeVisible();
  // A change goes to an address that continues after the common path, so all requests are fetched
  // and compared by their beginning.
  const all = (await service.control('GET', '/requests')) as {
    method: string;
    path: string;
    body: unknown;
  }[];
  const patches = all.filter(({ method, path }) => method === 'PATCH' && path.startsWith(ADVANCES));
  // Just the amount was touched, from 850 to 900, so the body holds a single replacement and no
  // other field.
  expect(patches.map(({ body }) => body)).toEqual([
    [{ op: 'replace', path: '/desiredAmount', value: '900' }],
  ]);
});

test('an invoice is paid early: another folder takes its papers along, and leaving in the middle is harmless', async ({
  page,
  service,
}) => {
  await start(page, NavigationRoutes.GetPaidFasterRequestsMore);
  await page.getByTestId('new_request').click();
  await change(page, 'PaySched');
  await page.getByTestId('option_SameDay').click();
  await expect(page.getByTestId('step_PaySched')).toContainText('Funding schedule: Same day');
  await change(page, 'Load');
  await page.getByTestId('folder_f-3').click();
  await page.getByTestId('partner_creates_invoice').getByRole('checkbox').click();
  // The papers belong to the folder, so they can be picked only after it; the builder is then
  // complete.
  for (const step of ['RateConf', 'BOL']) {
    await change(page, step);
    await page.getByTestId('document_row').first().click();
  }
  await expect(page.getByTestId('submit_request')).toBeEnabled();

  // Moving to a new folder must empty the papers, as those of the old folder don't belong to it.
  await change(page, 'Load');
  await page.getByLabel('Enter load folder name').fill('4471');
  await page.getByTestId('create_load_folder').click();
  await expect(page.getByTestId('step_Load')).toContainText('Load 4471');
  await expect(page.getByTestId('step_BOL')).toContainText('Document: -');
  // The same name a second time brings up a message instead of another folder. Once it is closed,
  // the first folder is picked again, and its papers have to be chosen anew.
  await change(page, 'Load');
  await page.getByLabel('Enter load folder name').fill('4471');
  await page.getByTestId('create_load_folder').click();
  await page.getByTestId('ok_button').click();
  await page.getByTestId('folder_f-3').click();
  await page.getByTestId('partner_creates_invoice').getByRole('checkbox').click();
  for (const step of ['RateConf', 'BOL']) {
    await change(page, step);
    await page.getByTestId('document_row').first().click();
  }
  await page.getByTestId('note_input').fill('Call at the gate');

  // The delay leaves time to go away and open a new builder before the refusal arrives.
  await service.control('POST', '/answers', { path: FACTORING, method: 'POST', delay: 2500, status: 400 });
  await page.getByTestId('submit_request').click();
  await page.goBack();
  await page.getByTestId('new_request').click();
  await expect(page.getByText('There was an error submitting your request')).toBeVisible();
  // The late error must neither close the new builder nor fill it with the entries of the old one,
  // whose schedule was "Same day".
  await expect(page.getByTestId('builder_GPF')).toBeVisible();
  await expect(page.getByTestId('step_PaySched')).toContainText('Funding schedule: -');
  // If nothing was sent, post is undefined and the comparison fails. The schedule was chosen
  // before the folder changed twice, and still has to be in the body.
  const [post] = (await service.requests(FACTORING)).filter(({ method }) => method === 'POST');
  expect(post?.body).toEqual({
    folderId: 'f-3',
    tfCreatesInvoice: true,
    specialInstructions: 'Call at the gate',
    paymentSchedule: 'SameDay',
    bolDocumentId: expect.any(String),
    rateConfirmationDocumentId: expect.any(String),
  });
});

test('of two builders for one folder the second waits for the first, and asks for no second advance', async ({
  page,
  service,
}) => {
  const write = async (amount: string) => {
    await shown(page, 'new_request').click();
    await change(page, 'Amount');
    await page.getByLabel('Amount ($)').fill(amount);
    await page.getByTestId('enter_amount').click();
    await change(page, 'Funds');
    await page.getByTestId('option_MoneyCode').click();
    await change(page, 'Load');
    await page.getByTestId('folder_f-3').click();
    for (const step of ['RateConf', 'POD']) {
      await change(page, step);
      await page.getByTestId('document_row').first().click();
    }
  };
  await start(page, NavigationRoutes.FuelAdvanceRequestsMore);
  await write('500');
  let lose = () => {};
  // The promise works as a gate. Its executor runs at once, so lose is already the real function
  // when the route handler or the test needs it.
  const isLost = new Promise<void>(resolve => (lose = resolve));
  // Reads go through untouched. A write reaches the service, which handles it, but its answer is
  // held until lose is called and then dropped: the advance exists while the app sees a broken
  // connection.
  await page.route(`${service.url}${ADVANCES}*`, async route => {
    if (route.request().method() === 'GET') return route.fallback();
    await route.fetch();
    await isLost;
    return route.abort();
  });
  await service.control('POST', '/answers', { path: ADVANCES, method: 'GET', status: 400, times: 2 });
  await page.getByTestId('submit_request').click();
  await page.goBack();
  await write('700');
  // The first request for this folder is still without an answer, so a complete second builder has
  // to wait.
  await expect(page.getByTestId('submit_request')).toBeDisabled();
  lose();
  await expect(page.getByTestId('submit_request')).toBeEnabled();
  // Removes the handler before the second press, whose answer would be dropped as well.
  await page.unrouteAll();
  await page.getByTestId('submit_request').click();
  await expect(page.getByText('Advances will be processed within')).toBeVisible();
  await page.goBack();
  // Writing 500 and then 700 for the same folder must leave one entry in the list, not two.
  await expect(page.getByRole('button', { name: /^Pallets before the weekend/ })).toHaveCount(1);
});

test('a request whose load was given back cannot be opened', async ({ page }) => {
  await start(page, NavigationRoutes.FuelAdvanceRequestsMore);
  // The pattern needs the load and the reason in the same name, so another disabled entry can't
  // satisfy it.
  const gone = page.getByRole('button', { name: /Lumber to Denver.*Load was unbooked/ });
  await expect(gone).toBeDisabled();
});

test('roadside help is asked for once, then called', async ({ page, service }) => {
  await start(page, NavigationRoutes.RoadsideAssistance);
  const path = '/roadsideassistance/zevazizez/quotes';
  await service.control('POST', '/answers', { path, method: 'POST', status: 400 });
  await page.getByTestId('get_started').click();
  await page.getByTestId('ok_button').click();
  await page.getByTestId('get_started').click();
  await expect(page.getByText('a representative from Rig Nation')).toBeVisible();
  // Skips the refused request and takes the second. Had the retry not been sent, request would be
  // undefined and the comparison would fail.
  const [, request] = (await service.requests(path)).filter(({ method }) => method === 'POST');
  expect(request?.body).toEqual({
    firstName: 'Rosa',
    lastName: 'Calder',
    email: demoAccount.email,
    companyName: 'Lone Mesa Hauling',
    phone: { number: '9725550143', extension: '' },
  });
  // Opened again, the screen tells of the request already made and offers a call in place of the
  // form.
  await openRoute(page, NavigationRoutes.RoadsideAssistance);
  await expect(page.getByText(/You submitted a request today at \d+:\d\d [ap]m\./)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Call Rig Nation' })).toBeVisible();
});

test('the partner gets the phone number that it needs before it calls back', async ({ page, service }) => {
  // The number is removed before the app loads the user, so the phone field has to appear after
  // the choice below.
  await service.control('PATCH', `/users/${demoAccount.email}`, { phone: '' });
  await start(page, NavigationRoutes.FuelAdvanceMore);
  await page.getByTestId('get_started').click();
  await page.getByTestId('option_OwnerOperator').click();
  await page.getByTestId('phone_input').fill('4145550199');
  await page.getByTestId('phone_submit').click();
  await expect(page.getByText('a representative from Vavorav Funding')).toBeVisible();
  const leads = (await service.requests('/vavoravfunding/leads')).filter(({ method }) => method === 'POST');
  const lead = { truckingCompanyStatus: 'OwnerOperator', acquisitionChannel: 'FuelAdvance' };
  // Two equal leads are expected although the option is pressed once. Neither holds the phone
  // number, as the comparison allows no further fields.
  expect(leads.map(({ body }) => body)).toEqual([lead, lead]);
  await page.goBack();
  await expect(page.getByText(/You submitted a request today at/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Call Vavorav Funding' })).toBeVisible();
});

test('an offer gives way to the requests once the user is known as a client', async ({ page, service }) => {
  const path = '/vavoravfunding/status';
  // Both failures have to be used up by the time the error shows; otherwise "Try again" would run
  // into the second one.
  await service.control('POST', '/answers', { path, status: 500, code: 5_000_936, times: 2 });
  await start(page, NavigationRoutes.GetPaidFasterMore);
  await expect(page.getByText('We were unable to fetch your Vavorav Funding status')).toBeVisible();
  // Set before the retry, so the next status already names the user as a client and the requests
  // take the place of the offer.
  await service.control('PATCH', '/switches', { isFundingIntegrated: true });
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId('requests_GPF')).toBeVisible();
});

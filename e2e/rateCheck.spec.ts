/*
 * Checks what the app says a lane pays, both on the rate check screen and in the card of a single
 * load. A lane is asked about once equipment, origin and destination stand, so the tests prepare
 * the service's answer before `pick` sets the second end. What the user sends back is read from
 * the service's log of requests, since the screen shows just a thank-you.
 */
import type { Page } from '@playwright/test';
import { sampleLoadIds } from '../service/data/sampleLoads';
import { NavigationRoutes } from '../src/wiring/routes';
import { expect, test } from './fixtures';
import { nameless } from './nameless';
import { openRoute } from './openRoute';

test.use({ signedIn: true });

const open = async (page: Page) => {
  await page.goto('/');
  await expect(page.getByTestId('dashboard')).toBeVisible();
  await openRoute(page, NavigationRoutes.RateCheckMore);
};

/**
 * Fills the one text box of the picker and confirms the suggestion whose name is exactly the same,
 * so `name` has to be spelled as the suggestion is.
 */
const pick = async (page: Page, end: 'origin' | 'destination', name: string) => {
  await page.getByTestId(`rate_check_${end}_button`).click();
  await page.getByTestId('location_picker').getByRole('textbox').fill(name);
  await page.getByRole('button', { name, exact: true }).press('Enter');
};

test('what a lane pays, what the user thinks of it, and the loads on it', async ({ page, service }) => {
  await open(page);
  await page.getByTestId('equipment_Van').click();
  await pick(page, 'origin', 'Dallas, TX');
  // Half a lane must not be asked about: with the origin alone the log is still empty.
  expect(await service.requests('/ratechecks')).toHaveLength(0);
  await pick(page, 'destination', 'Denver, CO');
  await expect(page.getByTestId('average_rate')).toHaveText(/^\$\d\.\d\d\/mi$/);
  await expect(page.getByTestId('lane_load_count')).not.toHaveText('0');
  // Kept as text, to be compared with what is shown after the equipment has been switched back and
  // forth.
  const van = await page.getByTestId('average_rate').innerText();

  await test.step('another month is a key or a touch away', async () => {
    await expect(page.getByTestId('legend')).toContainText('Average rate check for');
    // The month shown at first depends on the data, so the legend is compared with its own earlier
    // text and not with a fixed one.
    const before = await page.getByTestId('legend').innerText();
    await page.getByTestId('rate_chart_touch').press('ArrowLeft');
    await page.getByTestId('rate_chart_touch').press('ArrowLeft');
    await expect(page.getByTestId('legend')).not.toHaveText(before);
    await expect(page.getByTestId('legend_low')).toHaveText(/^\$\d\.\d\d\/mi$/);
    await expect(nameless(page)).toHaveCount(0);
  });

  await test.step('the newest lane counts', async () => {
    await service.control('POST', '/answers', { path: '/ratechecks', delay: 1200 });
    // Waits for the answer to the Reefer question by looking into the body sent. A request without
    // a body gives undefined, which the comparison turns into false.
    const late = page.waitForResponse(response => response.request().postData()?.includes('Reefer') === true);
    await page.getByTestId('equipment_Reefer').click();
    // Van is chosen again while the Reefer answer is held back for 1200 ms, so that answer arrives
    // for a lane no longer on the screen.
    await page.getByTestId('equipment_Van').click();
    await expect(page.getByTestId('average_rate')).toHaveText(van);
    await late;
    // The same check as before the wait: only now could the late Reefer rate have replaced the one
    // for Van.
    await expect(page.getByTestId('average_rate')).toHaveText(van);
  });

  await test.step('"No" asks for a rate', async () => {
    await page.getByTestId('rate_is_not_accurate').click();
    const rate = page.getByLabel('Rate per mile');
    // The limit is exclusive: 100 itself is refused and keeps the button disabled.
    await rate.fill('100');
    await expect(page.getByText('Please enter a value under 100')).toBeVisible();
    await expect(page.getByTestId('submit_expected_rate')).toBeDisabled();
    await rate.fill('3.10');
    await page.getByTestId('submit_expected_rate').click();
    await expect(page.getByTestId('feedback_answer')).toHaveText('Thank you for your feedback!');
    const [sent] = await service.requests('/ratechecks/feedbacks');
    // 3.10 is sent as the number 3.1. Fields not listed here may be present as well.
    expect(sent?.body).toMatchObject({ amountType: 'PerMile', expectedRate: 3.1, userAccurate: false });
  });

  await page.getByTestId('view_lane_loads').click();
  await expect(page.getByTestId('header_origin')).toHaveText('Dallas, TX');
  await expect(page.getByTestId('header_destination')).toHaveText('Denver, CO');
});

test('says whether nothing is known or nothing was heard', async ({ page, service }) => {
  await open(page);
  await pick(page, 'origin', 'Dallas, TX');
  // Set between the two ends, because picking the destination completes the lane and sends the
  // question.
  await service.control('POST', '/answers', { path: '/ratechecks', status: 404, code: 4040020 });
  await pick(page, 'destination', 'Denver, CO');
  await expect(page.getByText('No rate check data found')).toBeVisible();
  await expect(page.getByTestId('clear_rate_check')).toBeHidden();

  // Nine failures leave room for repeated attempts, so that none of them gets through. Swapping
  // the ends makes a new lane and so a new question.
  await service.control('POST', '/answers', { path: '/ratechecks', status: 500, times: 9 });
  await page.getByTestId('swap_locations').click();
  await expect(page.getByText('Unable to process your request')).toBeVisible();
});

test('a load shows its market rate; a "No" that was not sent still asks for the rate', async ({
  page,
  service,
}) => {
  const loadID = sampleLoadIds.flatRate;
  await page.goto('/');
  await expect(page.getByTestId('dashboard')).toBeVisible();
  await openRoute(page, NavigationRoutes.StandaloneLoadDetails, { params: { loadID } });
  const header = page.getByTestId('rate_check_card_header');
  await header.click();
  await expect(page.getByTestId('rate_check_card_content').getByTestId('posted_rate')).toHaveText('$2.53/mi');
  await page.getByTestId('rate_is_not_accurate').click();
  // Folding the card removes the form without sending anything. Unfolding it must bring the form
  // back with "No" still chosen, as the submit button is used without answering again.
  await header.click();
  await expect(page.getByTestId('expected_rate')).toHaveCount(0);
  await header.click();
  // No rate is typed, so the form has to open with a value that it accepts.
  await page.getByTestId('submit_expected_rate').click();
  await expect(page.getByTestId('feedback_answer')).toHaveText('Thank you for your feedback!');
  // A single feedback in the log shows that tapping "No" alone had sent nothing.
  expect(await service.requests(`/loads/${loadID}/ratechecks/feedbacks`)).toHaveLength(1);
});

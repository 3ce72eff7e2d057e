/*
 * Works through the verification tasks of a signed-in user on a screen of phone size. Most tests
 * enter by openTasks, which waits for a progress of 2/8; a finished task shows its own completed
 * element and, back in the list, makes it 3/8. Refusals are set with service.control before the
 * press they answer, and the bodies recorded by the service show what was really saved.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

test.use({ signedIn: true, viewport: { width: 390, height: 844 } });

/**
 * Waiting for 2/8 fixes the starting point, so that 3/8 later means exactly one more task. A
 * change to the account's prepared progress has to be followed here.
 */
const openTasks = async (page: Page) => {
  await page.goto('/');
  await page.getByTestId('verification_points_progress_bar').click();
  await expect(page.getByTestId('verification_points_tasks')).toContainText('2/8');
};

test('verifies a phone: a wrong code, then the right one pasted with hyphens', async ({ page }) => {
  await openTasks(page);
  await page.getByTestId('task_1').click();
  await page.getByTestId('send_button').click();
  const code = page.getByTestId('code');
  await expect(page.getByTestId('expiry')).toHaveText('Expires in 9 min');
  await expect(page.getByTestId('verify_button')).toBeDisabled();
  // Five digits are one too few and keep the button off. Six turn it on whether or not they are
  // right: 111111 can be sent, and is then refused.
  await code.fill('11111');
  await expect(page.getByTestId('verify_button')).toBeDisabled();
  await code.fill('111111');
  await page.getByTestId('verify_button').click();
  await page.getByTestId('ok_button').click();
  // The hyphens must not count: 24-68-10 becomes the six digits 246810. A fill sets the whole
  // value at once, as pasting does.
  await code.fill('24-68-10');
  await page.getByTestId('verify_button').click();
  await expect(page.getByTestId('phone_completed')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('verification_points_tasks')).toContainText('3/8');
});

test('calls a landline', async ({ page, service }) => {
  await openTasks(page);
  // This refusal turns the sending into a question. Answering it with yes leads to phone_code,
  // where the code is shown instead of being asked for.
  const refusal = { path: '/phones/*/requestVerificationCode', status: 400, code: 4_006_030 };
  await service.control('POST', '/answers', refusal);
  await page.getByTestId('task_1').click();
  await page.getByTestId('send_button').click();
  await page.getByTestId('yes_button').click();
  await expect(page.getByTestId('phone_code')).toBeVisible();
});

test('what the service refuses is not done, and stays as it was entered', async ({ page, service }) => {
  await openTasks(page);
  // Only the change is refused, and only once; reading from the same path still works.
  await service.control('POST', '/answers', {
    path: '/contacts/verifications',
    method: 'PATCH',
    status: 400,
  });
  await page.getByTestId('task_5').click();
  await page.getByTestId('radio_item_owner').click();
  await page.getByTestId('submit_button').click();
  await expect(page.getByText('Oops, something went wrong')).toBeVisible();
  // Sent again without choosing anew, so this succeeds only if the choice has survived the
  // refusal.
  await page.getByTestId('submit_button').click();
  await expect(page.getByTestId('business_type_completed')).toBeVisible();

  await page.goBack();
  await expect(page.getByTestId('verification_points_tasks')).toContainText('3/8');
});

test('two records are saved together, and only the refused one is sent again', async ({ page, service }) => {
  // A task that is done would show so.
  await service.control('POST', '/answers', {
    path: '/contacts/verifications',
    times: 9,
    status: 200,
    body: {
      ...Object.fromEntries(
        ['primaryPhone', 'avatar', 'location', 'truck', 'companyType', 'documentToolReviewed', 'mpg'].map(
          task => [task, 'NotStarted'],
        ),
      ),
      profile: 'NotStarted',
    },
  });
  // Does not use openTasks, because the answer set above alters the progress that it waits for.
  await page.goto('/');
  await page.getByTestId('verification_points_progress_bar').click();
  await page.getByTestId('task_2').click();
  await page.getByTestId('form_field_firstName_input').fill('Rosalind');
  await page.getByTestId('form_field_MC_input').fill('999111');
  await page.getByTestId('complete_button').click();
  await expect(page.getByText(/MC/).last()).toBeVisible();
  // The refused number keeps the form open, although the name was saved.
  await expect(page.getByTestId('verify_profile')).toBeVisible();

  await page.getByTestId('form_field_MC_input').fill('902115');
  await page.getByTestId('complete_button').click();
  await expect(page.getByTestId('profile_completed')).toBeVisible();
  // The name was accepted at the first press and has not changed since, so the second press must
  // leave the contact alone. The company is sent again with the corrected number.
  expect(await service.requests('/contacts/6001')).toHaveLength(1);
  // The number typed as text goes out as a number. The phone was not touched in the form but must
  // be sent along; further fields are allowed.
  expect((await service.requests('/companies/90210')).at(-1)?.body).toMatchObject({
    mcNumber: 902_115,
    phone: { number: '9725550142' },
  });
});

test('takes the mileage of the truck', async ({ page, service }) => {
  await openTasks(page);
  await page.getByTestId('task_7').click();
  const input = page.getByTestId('mpg_input');
  const submit = page.getByTestId('submit_button');
  // 0 and 100 lie just outside what is accepted, and an empty field is no mileage either.
  for (const wrong of ['0', '100', '']) {
    await input.fill(wrong);
    await expect(submit).toBeDisabled();
  }
  // The unit may be typed but is dropped: "6.5 mpg" is sent as the number 6.5.
  await input.fill('6.5 mpg');
  await submit.click();
  await expect(page.getByTestId('mpg_completed')).toBeVisible();
  expect((await service.requests('/settings/routes')).at(-1)?.body).toEqual({ mpg: 6.5 });
});

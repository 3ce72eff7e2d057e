/*
 * Drives what a visitor meets before signing in: the disclaimer, the welcome pages, the log-in and
 * registration forms, the password reset, the legal texts and links that name an account. Most
 * tests reach a form through open and type into it through fill, which both work by test ids.
 * Where the service has to refuse something, the answer is set with service.control before the
 * press that asks for it, and service.requests then tells what was sent. No test here is signed in
 * at the start, so each has to accept the disclaimer first.
 */
import type { Page } from '@playwright/test';
import { demoAccount, expect, test } from './fixtures';
import { loseAnswers } from './loseAnswers';

/**
 * The disclaimer stands before the welcome page on a first visit, so it is accepted before either
 * button is pressed. A second call on the same page would wait in vain for agree_button, because
 * the acceptance outlives a reload.
 */
const open = async (page: Page, button: 'log_in_button' | 'get_started_button') => {
  await page.goto('/');
  await page.getByTestId('agree_button').click();
  await page.getByTestId(button).click();
};

/**
 * The keys are test ids without their ending: first_name goes into first_name_input. Each fill
 * replaces what the field held.
 */
const fill = async (page: Page, fields: Record<string, string>) => {
  for (const [name, value] of Object.entries(fields)) await page.getByTestId(`${name}_input`).fill(value);
};

/**
 * The last name has spaces around it and the phone a country code and punctuation, which must be
 * gone when they are sent. The plus sign and the hyphens of the address must stay.
 */
const newcomer = {
  first_name: 'Otis',
  last_name: ' Vance ',
  email: 'otis.vance+loads@my-firm.example',
  password: 'long-haul-9',
  phone: '+1 (972) 555-0181',
};

test('the disclaimer is accepted once', async ({ page }) => {
  await page.goto('/');
  const agree = page.getByTestId('agree_button');
  await expect(agree).toBeVisible();
  // A click in the corner must not count as acceptance. If it closed the disclaimer, the click on
  // the button below would find nothing.
  await page.mouse.click(5, 5);
  await agree.click();
  await expect(agree).toBeHidden();
  await page.reload();
  // Waiting for the welcome page comes first, because a page that is still blank would also pass
  // the check for a hidden button.
  await expect(page.getByTestId('get_started_button')).toBeVisible();
  await expect(agree).toBeHidden();
});

test('the welcome pages turn, and the version gives a service code until the screen is left', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByTestId('agree_button').click();
  await expect(page.getByTestId('carousel_one')).toBeInViewport();
  // A swipe of 290 pixels to the left, from 330 to 40. The eight steps send moves in between, so
  // that it is a drag and not a single jump.
  await page.mouse.move(330, 400);
  await page.mouse.down();
  await page.mouse.move(40, 400, { steps: 8 });
  await page.mouse.up();
  // A ratio of 1 asks for the whole second page, so a carousel that stops halfway fails.
  await expect(page.getByTestId('carousel_two')).toBeInViewport({ ratio: 1 });

  await page.getByTestId('version').click();
  await expect(page.getByTestId('service_code')).toHaveText(/^Service code \d{6}$/);
  await page.getByTestId('log_in_button').click();
  await page.getByTestId('close_modal_button').click();
  await expect(page.getByTestId('log_in_button')).toBeInViewport();
  // Opening and closing the log-in counts as leaving the screen, and the code must then be gone
  // from the page, not merely out of sight.
  await expect(page.getByTestId('service_code')).toHaveCount(0);
});

test('the first tap below an empty field counts, though the field complains', async ({ page }) => {
  await open(page, 'log_in_button');
  await page.getByTestId('password_input').focus();
  await page.getByTestId('email_input').click();
  await expect(page.getByTestId('password_input_error_0')).toBeVisible();
  // This press takes the focus from the empty email field, just as the press before it did from
  // the password field. It is made only once, so the link must react to it even if another error
  // appears meanwhile.
  await page.getByTestId('create_account_link').click();
  await expect(page.getByTestId('first_name_input')).toBeVisible();
});

test('a wrong password is told each time, and the right one opens the app', async ({ page }) => {
  await open(page, 'log_in_button');
  await fill(page, { email: demoAccount.email, password: 'wrong' });
  // The second round shows that the same failure brings the message up again after it has been
  // closed.
  for (const _ of ['once', 'twice']) {
    await page.getByTestId('login_button').click();
    await expect(page.getByText('The e-mail address or password is incorrect.')).toBeVisible();
    await page.getByTestId('ok_button').click();
  }
  await expect(page.getByTestId('email_input')).toHaveValue(demoAccount.email);
  await page.getByTestId('password_input').fill(demoAccount.password);
  // Enter in the password field must send the form without the button.
  await page.getByTestId('password_input').press('Enter');
  await expect(page.getByTestId('login_screen')).toHaveCount(0);
});

test('a social sign-in tells of a hidden address, and nothing of a change of mind', async ({
  page,
  service,
}) => {
  await open(page, 'log_in_button');
  // The handler has to be there before the press that opens the dialog. Using once keeps each
  // reply to a single dialog, so the three attempts can end differently.
  page.once('dialog', dialog => dialog.dismiss());
  await page.getByTestId('apple_button').click();
  await page.getByTestId('continue_button').click();
  // A usable button marks the end of the dropped attempt. Only then does it mean something that no
  // failure is shown.
  await expect(page.getByTestId('facebook_button')).toBeEnabled();
  await expect(page.getByText('Sign in failed')).toBeHidden();

  // An empty reply stands for a user who goes on but keeps the address hidden, which must be
  // explained.
  page.once('dialog', dialog => dialog.accept(''));
  await page.getByTestId('facebook_button').click();
  await expect(page.getByText(/make sure to share your email address/)).toBeVisible();
  await page.getByTestId('ok_button').click();

  page.once('dialog', dialog => dialog.accept(demoAccount.email));
  await page.getByTestId('google_button').click();
  await expect(page.getByTestId('login_screen')).toHaveCount(0);
  // Three attempts but two token requests: the one that was dismissed must not be sent.
  expect(await service.requests('/token')).toHaveLength(2);
});

test('a new user is registered and signed in', async ({ page, service }) => {
  await open(page, 'get_started_button');
  await fill(page, newcomer);
  // Refuses one registration. The second press below goes through without any further preparation.
  await service.control('POST', '/answers', { path: '/account/register', status: 400, message: 'Not now' });
  await page.getByTestId('register_button').click();
  await expect(page.getByText('Not now')).toBeVisible();
  // The number was entered as +1 (972) 555-0181. The field shows it without the country code and
  // keeps it after the refusal.
  await expect(page.getByTestId('phone_input')).toHaveValue('(972) 555-0181');

  await page.getByTestId('register_button').click();
  await expect(page.getByTestId('sign_up_screen')).toHaveCount(0);
  // The last request is taken because the refused one may be in the list too.
  const sent = (await service.requests('/account/register')).at(-1)?.body;
  expect(sent).toEqual({
    firstName: 'Otis',
    lastName: 'Vance',
    email: newcomer.email,
    password: newcomer.password,
    phone: '9725550181',
  });
});

test('a registration whose answer is lost counts when it is sent again', async ({ page, service }) => {
  await open(page, 'get_started_button');
  await fill(page, newcomer);
  await loseAnswers(page, `${service.url}/account/register`);
  await page.getByTestId('register_button').click();
  await expect(page.getByText('There was a problem with your registration')).toBeVisible();
  // Lets answers through again; otherwise the second press would fail like the first.
  await page.unrouteAll();

  await page.getByTestId('register_button').click();
  // The same data sent twice leads on to the verification, not to the "Welcome Back!" that an
  // address in use gets in the next test.
  await expect(page.getByText('Email verification')).toBeVisible();
  await expect(page.getByText(newcomer.email)).toBeVisible();
});

test('an address in use leads to a new password, an unknown one to a new account', async ({ page }) => {
  await open(page, 'get_started_button');
  await fill(page, { ...newcomer, email: demoAccount.email });
  await page.getByTestId('register_button').click();
  await expect(page.getByText('Welcome Back!')).toBeVisible();
  await page.getByRole('button', { name: 'Reset password' }).click();

  // Other screens have an email_input too and may still be mounted beneath, so the fields are
  // looked up inside this one.
  const form = page.getByTestId('forgot_password_screen');
  const email = form.getByTestId('email_input');
  await expect(email).toHaveValue(demoAccount.email);
  await email.fill('nobody@trelvix.example');
  await form.getByTestId('reset_password_button').click();
  await page.getByTestId('create_account_button').click();
  // The address typed into the reset form is carried over, so it need not be entered again.
  await expect(page.getByTestId('sign_up_screen').getByTestId('email_input')).toHaveValue(
    'nobody@trelvix.example',
  );

  await page.getByTestId('login_link').press('Enter');
  await page.getByTestId('email_input').fill(` ${demoAccount.email} `);
  await page.getByTestId('forgot_password_link').click();
  await form.getByTestId('reset_password_button').click();
  // The address was typed with a space on either side. The full stop right after it shows that
  // they were removed.
  await expect(page.getByTestId('sent_to')).toContainText(`sent to ${demoAccount.email}.`);
  await page.goBack();
  await expect(page.getByTestId('login_screen')).toBeInViewport();
});

test('the legal texts open before anybody signs in, and can be tried again', async ({ page, service }) => {
  await open(page, 'log_in_button');
  // Only the first request for the text fails, so trying again is enough to show it.
  await service.control('POST', '/answers', { path: '/legal/termsofservice/current', status: 400 });
  await page.getByTestId('terms_of_service_link').click();
  await page.getByTestId('try_again').first().click();
  await expect(page.getByText('The road comes first')).toBeVisible();
});

test('a link that names an account opens the sign-in with its address', async ({ page }) => {
  // The plus sign is written as %2B, since a bare plus in a query is commonly read as a space.
  await page.goto('/verifiedLogin?email_address=otis%2Bloads@my-firm.example');
  await page.getByTestId('agree_button').click();
  await expect(page.getByTestId('email_input')).toHaveValue('otis+loads@my-firm.example');
  await page.getByTestId('close_modal_button').click();
  await expect(page.getByTestId('login_screen')).toHaveCount(0);
  // The link has done its work once the log-in is closed, so a reload must not open it again.
  await page.reload();
  await expect(page.getByTestId('log_in_button')).toBeVisible();
  await expect(page.getByTestId('login_screen')).toHaveCount(0);
});

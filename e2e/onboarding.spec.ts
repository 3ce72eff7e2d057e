/*
 * Takes a new user from the unverified e-mail through the company and truck forms to the
 * dashboard, and a known user through the request to delete the account. On the way the service
 * refuses or an answer gets lost, and the tests check that the entries survive and a second try
 * succeeds. What a user can't do in the page, such as following the link in the e-mail, is done by
 * changing the user at the service.
 */
import { NavigationRoutes } from '../src/wiring/routes';
import { expect, newcomerAccount, test } from './fixtures';
import { loseAnswers } from './loseAnswers';
import { openRoute } from './openRoute';

test.describe('a new user', () => {
  test.use({ seed: 'newcomer', signedIn: true });

  test('gets from the e-mail to the dashboard, and loses nothing to a refusal', async ({ page, service }) => {
    await page.goto('/');
    await expect(page.getByTestId('email')).toHaveText(newcomerAccount.email);
    await page.getByTestId('resend_email').click();
    await expect(page.getByText('Email sent')).toBeVisible();
    await page.getByTestId('verified_button').click();
    await expect(page.getByText('not verified yet')).toBeVisible();

    // The first press of the button found the address unverified; now the same press leads on to
    // the company form.
    await service.control('PATCH', `/users/${newcomerAccount.email}`, { isEmailVerified: true });
    await page.getByTestId('verified_button').click();

    const company = page.getByTestId('company_wizard');
    // Looked up inside its own form, because the truck form has a button with the same test id.
    const next = company.getByTestId('next_button');
    await company.getByRole('textbox', { name: 'Company name' }).fill('Red River Transport');
    await expect(next).toBeDisabled();
    await company.getByRole('textbox', { name: 'Company phone' }).fill('+1 405 555 0199');
    await company.getByRole('textbox', { name: 'DOT #' }).fill('9991234');
    await next.click();
    await expect(page.getByText('your DOT number was not recognized')).toBeVisible();
    // The refusal concerns the DOT number alone, so the phone number must still be there. It was
    // typed as +1 405 555 0199 and is shown without the country code, in the form of the field.
    await expect(company.getByRole('textbox', { name: 'Company phone' })).toHaveValue('(405) 555-0199');
    await page.getByText('OK', { exact: true }).click();
    await company.getByRole('textbox', { name: 'DOT #' }).fill('1234567');
    await next.click();

    const truck = page.getByTestId('truck_wizard');
    const finish = truck.getByTestId('next_button');
    await truck.getByRole('textbox', { name: 'Truck name' }).fill('Betsy');
    await truck.getByTestId('selector').click();
    await page.getByTestId('radio_item_Reefer').click();
    await expect(truck.getByTestId('selector')).toContainText('Reefer (R)');
    // The keys move the sliders without a drag: End goes to the upper limit. The button stays
    // disabled until the weight has been set as well.
    await truck.getByRole('slider', { name: 'Max length' }).press('End');
    await expect(finish).toBeDisabled();
    await truck.getByRole('slider', { name: 'Max weight' }).press('PageUp');
    await loseAnswers(page, `${service.url}/trucks`);
    await finish.click();
    await expect(page.getByText('There was an error while saving your truck')).toBeVisible();
    // Must come before the second press, which would otherwise meet the same handler and fail
    // again. Nothing is filled in anew, so the form has to have kept its entries.
    await page.unrouteAll();
    await finish.click();

    await page.getByTestId('continue_button').click();
    await expect(page.getByTestId('text_message')).toContainText('Hi Nell');
    await page.getByTestId('search_bar_button').click();
    await expect(page.getByRole('heading', { name: 'Search', exact: true })).toBeVisible();
  });

  test('can leave the onboarding and sign in as somebody else', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('button', { name: 'Sign in with another account' }).click();
    await expect(page.getByTestId('email')).toBeHidden();
    // The reload shows that the session was really left: a session that had merely vanished from
    // view would bring the onboarding back.
    await page.reload();
    await expect(page.getByText('Get started')).toBeVisible();
  });

  test('who already shares the location is not asked for it', async ({ page, context, service }) => {
    // With the address verified, a company set and a truck in the answers below, the location is
    // the one step left.
    await service.control('PATCH', `/users/${newcomerAccount.email}`, {
      isEmailVerified: true,
      company: { id: '1', name: 'Red River Transport' },
    });
    const truck = { id: '1', displayName: 'Betsy', equipmentType: 'Van' };
    await service.control('POST', '/answers', { path: '/trucks', times: 9, status: 200, body: [truck] });
    // Granted before the page opens, so the app finds the permission at its start and goes
    // straight to the dashboard.
    await context.grantPermissions(['geolocation']);
    await context.setGeolocation({ latitude: 32.78, longitude: -96.8 });
    await page.goto('/');
    await expect(page.getByTestId('text_message')).toContainText('Hi Nell');
  });
});

test.describe('a known user', () => {
  test.use({ signedIn: true });

  test('asks for the end of his account only after a clear yes, and stays signed in', async ({
    page,
    service,
  }) => {
    await page.goto('/');
    await expect(page.getByTestId('text_message')).toBeVisible();
    await openRoute(page, NavigationRoutes.DeleteAccount);
    const send = page.getByTestId('delete_account_button');
    await expect(send).toBeDisabled();
    await page.getByTestId('confirm_deletion').click();
    // Refuses the first request; the one sent by "Try again" gets through.
    await service.control('POST', '/answers', { path: '/account/requestDeletion', status: 400 });
    await send.click();
    await expect(page.getByText('Oops, something went wrong')).toBeVisible();
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByText('Request to delete your account has been sent')).toBeVisible();
    // One refused and one accepted request make two. A third would mean that something was sent
    // without a press.
    expect(await service.requests('/account/requestDeletion')).toHaveLength(2);
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(page.getByTestId('text_message')).toContainText('Hi Rosa');
  });
});

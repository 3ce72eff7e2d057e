/*
 * Walks through truck posts in a real browser, from the list of one kind of post to the form and
 * back. Each test first brings the service into a state with `service.control`, such as one
 * refusal or a batch of old posts, and then works the screens as a user would. What the app sent
 * is read back through `service.requests`, so a test can judge both the screen and the traffic.
 */
import type { Page } from '@playwright/test';
import { demoAccount, expect, test } from './fixtures';

test.use({ signedIn: true });

/**
 * The kind becomes part of a test id: "expired" opens `posts_expired`. Starting from "/" gives
 * each test the same way back through the history.
 */
const openPosts = async (page: Page, kind: string) => {
  await page.goto('/');
  await page.getByTestId('truck_posts').click();
  await page.getByTestId(`posts_${kind}`).click();
};

/**
 * The pattern is tied to the start of the button's name only, because the truck's measures may
 * follow it. Pressing Enter also shows that the row works from the keyboard.
 */
const chooseTruck = async (page: Page) => {
  await page.getByTestId('post_truck_type').click();
  await page.getByRole('button', { name: /^My truck is Van \(Blue Van\)/ }).press('Enter');
  await expect(page.getByTestId('post_truck_type')).toContainText('Van (Blue Van)');
};

test('a scheduled post asks for what is missing, and a refused one keeps what was typed', async ({
  page,
  service,
}) => {
  await openPosts(page, 'scheduled');
  await page.getByTestId('create_new_post').click();
  const submit = page.getByTestId('submit_post');
  await submit.click();
  await expect(page.getByTestId('mandatory_fields')).toBeVisible();

  await page.getByTestId('dropoff').click();
  await page.getByPlaceholder('City, state or zip').fill('Denver');
  await page.getByTestId('item').filter({ hasText: 'Denver, CO' }).click();
  await chooseTruck(page);
  await page.getByTestId('post_dates').click();
  // Takes the first day that is still open, so the test holds on whatever date it runs.
  await page.locator('[data-testid^=day_]:not([aria-disabled=true])').first().click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await page.getByLabel('/mile($)').fill('-5');
  await submit.click();
  await expect(page.getByText('Please enter a valid per mile rate')).toBeVisible();
  await page.getByLabel('/mile($)').fill('2.5');
  await expect(page.getByTestId('mandatory_fields')).toBeHidden();

  // Ordered only once the form is valid; an earlier submit stops at the form's own checks and is
  // not what this refusal is for.
  await service.control('POST', '/answers', { path: '/trucks/801/availability', status: 400 });
  await submit.click();
  await expect(page.getByText('Post failed to save')).toBeVisible();
  await expect(page.getByLabel('/mile($)')).toHaveValue('2.5');
  // Nothing is typed between the two submits, so this one succeeds only if the form survived the
  // refusal whole.
  await submit.click();
  await expect(page.getByText('Post saved')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Truck post from Dallas, TX to Denver, CO/ })).toBeVisible();
  await expect(page.getByText('$2.5/mi')).toBeVisible();
});

test('a truck that follows another phone is taken over once the user says so', async ({
  page,
  context,
  service,
}) => {
  // Permission and position are set before the page opens, so the app finds both whenever it first
  // asks where the phone is.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 32.78, longitude: -96.8 });
  await openPosts(page, 'real-time');
  await page.getByTestId('create_new_post').click();
  await chooseTruck(page);
  await service.control('POST', '/answers', {
    path: '/trucks/801/availability',
    status: 409,
    message: 'Posted from another device.',
  });
  await page.getByTestId('submit_post').click();
  await expect(page.getByText('Posted from another device.')).toBeVisible();
  await page.getByTestId('post_anyway_button').click();
  await expect(page.getByText('Post saved')).toBeVisible();
  // `toMatchObject` also compares the length of the list: one refused request and one override, in
  // that order, and no third.
  const sent = (await service.requests('/trucks/801/availability')).map(({ body }) => body);
  expect(sent).toMatchObject([{ override: false }, { override: true, type: 'Dynamic' }]);
  await expect(page.getByTestId('create_new_post')).toBeHidden();
});

test('an expired post needs a new day; clearing takes all expired ones and no other', async ({
  page,
  service,
}) => {
  await service.control('POST', '/truckposts', { email: demoAccount.email, times: 42, daysAgo: 20 });
  await openPosts(page, 'expired');
  await page.getByTestId('truck_post_8997').click();
  await expect(page.getByTestId('pickup')).toContainText('Dallas, TX');
  await page.getByTestId('submit_post').click();
  await expect(page.getByTestId('mandatory_fields')).toBeVisible();
  // The missing day is caught in the app, so the service must not have heard of post 8997.
  expect(await service.requests('/truckavailability/8997')).toEqual([]);
  await page.goBack();

  await page.getByTestId('clear_expired').click();
  await page.getByTestId('delete_button').click();
  await expect(page.getByText('All expired were deleted successfully')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('posts_expired_count')).toHaveText('0');
  // The test adds nothing but old posts, so these two were there before and must outlive the
  // clearing.
  await expect(page.getByTestId('posts_scheduled_count')).toHaveText('2');
});

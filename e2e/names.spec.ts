/*
 * Opens one screen after another by its route and expects no control without a name on it, first
 * as a guest and then signed in. A new screen is covered once its route is added to one of the
 * lists.
 */
import { NavigationRoutes } from '../src/wiring/routes';
import { expect, test } from './fixtures';
import { nameless } from './nameless';
import { openRoute } from './openRoute';

test.describe('a screen reader finds a name on every control', () => {
  test('before the sign-in', async ({ page }) => {
    await page.goto('/');
    for (const route of [NavigationRoutes.Welcome, NavigationRoutes.Login, NavigationRoutes.SignUp]) {
      // Opening a route throws while the app is not drawn, so a first button has to be there.
      await expect(page.getByRole('button').first()).toBeVisible();
      await openRoute(page, route);
      // The route serves as the message, so a failure tells which screen has the nameless control.
      await expect(nameless(page), route).toHaveCount(0);
    }
  });

  test.describe('after it', () => {
    test.use({ signedIn: true });

    test('in the main screens', async ({ page }) => {
      await page.goto('/');
      await expect(page.getByTestId('dashboard')).toBeVisible();
      for (const route of [
        NavigationRoutes.AppDashboard,
        NavigationRoutes.LoadSearch,
        NavigationRoutes.DatePicker,
        NavigationRoutes.TripLength,
        NavigationRoutes.TrailerType,
        NavigationRoutes.PickupLocationPicker,
        NavigationRoutes.LoadSearchFilters,
        NavigationRoutes.LoadSearchResult,
        NavigationRoutes.MyLoads,
        NavigationRoutes.TruckPostsList,
        NavigationRoutes.Messages,
        NavigationRoutes.More,
      ]) {
        await openRoute(page, route);
        // The screen slides in and fetches what it shows.
        await page.waitForTimeout(500);
        await expect(nameless(page), route).toHaveCount(0);
      }
    });
  });
});

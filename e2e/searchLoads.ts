import type { Page } from '@playwright/test';
import { expect } from './fixtures';

export type FoundLoad = { id: string; postReference: string; poster?: { name?: string } };

/** Searches from a city by the form; answers with the found loads in their order. */
export const searchLoads = async (page: Page, city = 'Dallas, TX') => {
  await page.goto('/');
  await page.getByTestId('load_search').click();
  await page.getByTestId('pickup').click();
  const picker = page.getByTestId('location_picker');
  await picker.getByLabel('Pickup').fill(city.split(',')[0] ?? '');
  await picker.getByTestId('item').filter({ hasText: city }).click();
  const answer = page.waitForResponse(response => response.url().endsWith('/loads/search'));
  await page.getByTestId('search_button').click();
  const { loads } = (await (await answer).json()) as { loads: FoundLoad[] };
  await expect(page.getByTestId('load_item').first()).toBeVisible();
  return loads;
};

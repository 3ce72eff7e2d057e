import type { Page, Response } from '@playwright/test';
import { expect } from './fixtures';

export type FoundLoad = { id: string; postReference: string; poster?: { id?: string; name?: string } };

/** The loads of an answer, without the empty entries that a list may have. */
export const foundIn = async (answer: Response | Promise<Response>): Promise<FoundLoad[]> => {
  const { loads = [] } = (await (await answer).json()) as { loads?: (FoundLoad | null)[] };
  return loads.filter(load => load !== null);
};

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
  const loads = await foundIn(answer);
  await expect(page.getByTestId('load_item').first()).toBeVisible();
  return loads;
};

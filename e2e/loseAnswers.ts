import type { Page } from '@playwright/test';

/** The service does what it is asked at this address, and the app never hears of it, however often it asks again. */
export const loseAnswers = (page: Page, url: string) =>
  page.route(url, async route => {
    await route.fetch();
    await route.abort();
  });

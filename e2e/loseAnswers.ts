import type { Page } from '@playwright/test';

/** The service does what it is asked to do at this address, and the app never hears of it, however often it asks again. */
export const loseAnswers = (page: Page, url: string) =>
  page.route(url, async route => {
    if (route.request().method() === 'GET') return route.fallback();
    await route.fetch();
    return route.abort();
  });

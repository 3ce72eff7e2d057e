import type { Page } from '@playwright/test';

/** A browser that hands a number to another program takes no more clicks. */
export const withoutDialler = (page: Page) =>
  page.addInitScript(() => {
    type Event = { destination: { url: string }; preventDefault: () => void };
    const { navigation } = window as unknown as {
      navigation: { addEventListener: (name: 'navigate', listener: (event: Event) => void) => void };
    };
    navigation.addEventListener('navigate', event => {
      if (event.destination.url.startsWith('tel:')) event.preventDefault();
    });
  });

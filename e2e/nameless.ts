import type { Page } from '@playwright/test';

const roles = ['button', 'checkbox', 'link', 'menuitem', 'slider', 'switch', 'tab', 'textbox'] as const;

/** Whatever can be pressed or filled in, but has nothing that a screen reader could say. */
export const nameless = (page: Page) =>
  roles
    .map(role => page.getByRole(role, { name: /^\s*$/ }))
    .reduce((all, some) => all.or(some), page.locator('div[tabindex="0"]:not([role])'));

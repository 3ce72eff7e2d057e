import { expect, test as base } from '@playwright/test';
import { serveBundle } from '../tools/staticServer';

const test = base.extend({
  // The fixture pattern of Playwright wants a destructured first argument.
  // eslint-disable-next-line no-empty-pattern
  baseURL: async ({}, provide) => {
    const app = await serveBundle(process.env.WEB_BUNDLE ?? 'dist/web', () => ({
      buildSuffix: '.storybook',
    }));
    await provide(app.url);
    await app.close();
  },
});

const pages = ['Test Component name', 'Basics', 'Inputs', 'Choices', 'Pickers', 'Lists', 'Messages'];

for (const theme of ['light', 'dark']) {
  test(`every component draws itself without complaint, ${theme}`, async ({ page }, testInfo) => {
    const complaints: string[] = [];
    page.on('console', message => {
      if (message.type() === 'error') complaints.push(message.text());
    });
    page.on('pageerror', error => complaints.push(String(error)));
    await page.goto('/');
    await page.getByRole('button', { name: theme }).click();
    for (const name of pages) {
      await page.getByRole('button', { name, exact: true }).click();
      await expect(page.getByTestId('story').locator('> *').first()).toBeVisible();
      await page.waitForTimeout(500);
      await page.screenshot({ path: testInfo.outputPath(`${name}.png`) });
    }
    expect(complaints).toEqual([]);
  });
}

/*
 * Compares how soon the welcome screen can be used with how soon an almost empty app on the same
 * libraries shows its screen. It exports that empty app, serves both and opens them in turn, round
 * after round. The result is the quotient of the medians, so 900 ms against 600 ms gives 1.50.
 */
import { type Browser, chromium } from '@playwright/test';
import { resolve } from 'node:path';
import { createService } from '../service/createService';
import { findBrowser } from './browser';
import { localSettings } from './localSettings';
import { run } from './run';
import { serveBundle } from './staticServer';

const ROUNDS = 15;
const EMPTY_APP = 'dist/empty';

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/** Milliseconds from opening the page until the element can be used. A new visitor each time: nothing is cached. */
const timeUntil = async (browser: Browser, url: string, testID: string) => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  // Waiting only for the commit lets the polling begin before the page has finished loading.
  await page.goto(url, { waitUntil: 'commit' });
  const time = await page.waitForFunction(
    id => {
      const isThere = document.querySelector(`[data-testid="${id}"]`) !== null;
      const isCovered = document.querySelector('[data-testid="startup"]') !== null;
      // performance.now() counts from the start of the page's navigation, so its value is the
      // result itself; false lets the polling go on with the next frame.
      return isThere && !isCovered && performance.now();
    },
    testID,
    { polling: 'raf' },
  );
  const milliseconds = Number(await time.jsonValue());
  await context.close();
  return milliseconds;
};

/** How much longer the app takes to its first usable screen than its libraries take to any screen at all. */
export const measureStart = async (bundle: string) => {
  // The export runs inside tools/emptyApp, so the output folder is made absolute; a relative one
  // would land in there.
  await run(
    'npx',
    ['expo', 'export', '--platform', 'web', '--output-dir', resolve(EMPTY_APP)],
    { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    'tools/emptyApp',
  );

  const service = await createService();
  const app = await serveBundle(bundle, url => localSettings(service.url, url));
  const empty = await serveBundle(EMPTY_APP, () => ({}));
  const browser = await chromium.launch({ executablePath: await findBrowser(), args: ['--no-sandbox'] });
  const times = { app: [] as number[], empty: [] as number[] };
  for (let round = 0; round < ROUNDS; round++) {
    times.empty.push(await timeUntil(browser, empty.url, 'ready'));
    times.app.push(await timeUntil(browser, app.url, 'get_started_button'));
  }
  await browser.close();
  await Promise.all([app, empty, service].map(server => server.close()));

  const ratio = median(times.app) / median(times.empty);
  console.log(`From opening the page to the first usable screen (an empty app with the same libraries = 1):`);
  console.log(`  welcome: ${ratio.toFixed(2)}`);
};

import { chromium } from '@playwright/test';
import { createService } from '../service/createService';
import { demoAccount } from '../service/data/accounts';
import { findBrowser } from './browser';
import { localSettings } from './localSettings';
import { startSignedIn } from './startSignedIn';
import { serveBundle } from './staticServer';

const LOADS = 1000;
const SLOWDOWN = 4;
const WHEEL_TURNS = 150;
/** What the user begins to feel. */
const LONG_TASK_MS = 50;

/** Whether a long list of loads keeps up with a finger on a slow phone. */
export const measureScrolling = async (bundle: string) => {
  const service = await createService({ seed: 'large' });
  const app = await serveBundle(bundle, url => localSettings(service.url, url));
  const browser = await chromium.launch({ executablePath: await findBrowser(), args: ['--no-sandbox'] });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await startSignedIn(page, service.url, demoAccount);
  // The whole board, in fewer pages than a user would need.
  await page.route('**/loads/search', async route => {
    const { metadata, ...request } = route.request().postDataJSON();
    const postData = { ...request, origin: { type: 'Anywhere' }, metadata: { ...metadata, limit: 200 } };
    await route.continue({ postData });
  });

  await page.goto(app.url);
  await page.getByTestId('load_search').click();
  await page.getByTestId('pickup').click();
  await page.getByTestId('location_picker').getByLabel('Pickup').fill('Dallas');
  await page.getByTestId('item').filter({ hasText: 'Dallas, TX' }).click();
  await page.getByTestId('search_button').click();
  const card = page.getByTestId('load_item').first();
  const { height: cardHeight = 0 } = (await card.boundingBox()) ?? {};
  await page.waitForFunction(
    height => {
      const list = document.querySelector('[data-testid=load_list]');
      if (!list || list.scrollHeight >= height) return Boolean(list);
      list.scrollTop = list.scrollHeight;
      return false;
    },
    LOADS * cardHeight,
    { polling: 100 },
  );

  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  const times: number[] = [];
  devTools.on('Tracing.dataCollected', ({ value }) => {
    // What the thread has worked, in microseconds, whatever else the machine did meanwhile.
    for (const { name, tdur } of value) if (name?.endsWith('RunTask')) times.push(Number(tdur ?? 0) / 1000);
  });
  const traced = new Promise(resolve => devTools.once('Tracing.tracingComplete', resolve));
  await devTools.send('Tracing.start', {
    traceConfig: { includedCategories: ['disabled-by-default-devtools.timeline'] },
  });
  await page.getByTestId('load_list').hover();
  for (let turn = 0; turn < WHEEL_TURNS; turn++) {
    await page.mouse.wheel(0, turn < WHEEL_TURNS / 2 ? -250 : 250);
    await page.waitForTimeout(16);
  }
  await devTools.send('Tracing.end');
  await traced;
  await browser.close();
  await Promise.all([app, service].map(server => server.close()));

  console.log(
    `Scrolling through ${LOADS} loads, the processor ${SLOWDOWN} times slower (a task of 50 ms = 1):`,
  );
  console.log(`  longest task: ${(Math.max(...times) / LONG_TASK_MS).toFixed(2)}`);
};

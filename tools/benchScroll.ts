/*
 * Scrolls through found loads in a throttled browser and prints how long the page's main thread is
 * held up. Each round signs in within a new browser context, runs a search, and turns the wheel
 * while Chromium records a trace. The trace is then boiled down to one list of task times per
 * round, and the medians over the rounds are printed.
 */
import { chromium, type Page } from '@playwright/test';
import { createService } from '../service/createService';
import { demoAccount } from '../service/data/accounts';
import { findBrowser } from './browser';
import { localSettings } from './localSettings';
import { startSignedIn } from './startSignedIn';
import { serveBundle } from './staticServer';

const ROUNDS = 3;
const SLOWDOWN = 4;
const WHEEL_TURNS = 150;
/** What the user begins to feel. */
const LONG_TASK_MS = 50;

type TraceEvent = { name?: string; tid: number; pid: number; tdur?: number; args?: { name?: string } };

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/** Milliseconds that the page itself has worked on each of its tasks, whatever else the machine did meanwhile. */
const tasksDuring = async (page: Page, work: () => Promise<void>) => {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  const events: TraceEvent[] = [];
  // Listeners are set before the trace starts. Ending only asks for the data, which comes in
  // pieces, and the completion event tells that the last piece is there; reading the events sooner
  // would miss tasks.
  devTools.on('Tracing.dataCollected', ({ value }) => events.push(...(value as unknown as TraceEvent[])));
  const traced = new Promise(resolve => devTools.once('Tracing.tracingComplete', resolve));
  await devTools.send('Tracing.start', {
    traceConfig: { includedCategories: ['disabled-by-default-devtools.timeline'] },
  });
  await work();
  await devTools.send('Tracing.end');
  await traced;
  // A thread id is taken together with its process, as a trace spans several processes.
  const threadOf = ({ pid, tid }: TraceEvent) => `${pid}:${tid}`;
  const pages = new Set(
    events
      .filter(({ name, args }) => name === 'thread_name' && args?.name === 'CrRendererMain')
      .map(threadOf),
  );
  // tdur is processor time of the thread in microseconds, so 62000 becomes 62 ms; a task without
  // it counts as 0.
  return events
    .filter(event => event.name?.endsWith('RunTask') && pages.has(threadOf(event)))
    .map(({ tdur = 0 }) => tdur / 1000);
};

const search = async (page: Page, url: string) => {
  // The whole board, in pages as the user gets them.
  await page.route('**/loads/search', async route => {
    // The screen searches from Dallas, but the request that leaves the page asks for any origin,
    // so the list is not limited to one city.
    const postData = { ...route.request().postDataJSON(), origin: { type: 'Anywhere' } };
    await route.continue({ postData });
  });
  await page.goto(url);
  await page.getByTestId('load_search').click();
  await page.getByTestId('pickup').click();
  await page.getByTestId('location_picker').getByLabel('Pickup').fill('Dallas');
  await page.getByTestId('item').filter({ hasText: 'Dallas, TX' }).click();
  await page.getByTestId('search_button').click();
  await page.getByTestId('load_item').first().waitFor();
};

/** Whether the found loads keep up with a finger on a slow phone while page after page comes in. */
export const measureScrolling = async (bundle: string) => {
  const service = await createService({ seed: 'large' });
  const app = await serveBundle(bundle, url => localSettings(service.url, url));
  const browser = await chromium.launch({ executablePath: await findBrowser(), args: ['--no-sandbox'] });
  const rounds: number[][] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    await startSignedIn(page, service.url, demoAccount);
    await search(page, app.url);
    await page.getByTestId('load_list').hover();
    rounds.push(
      await tasksDuring(page, async () => {
        for (let turn = 0; turn < WHEEL_TURNS; turn++) {
          await page.mouse.wheel(0, 250);
          await page.waitForTimeout(16);
        }
      }),
    );
    await context.close();
  }
  await browser.close();
  await Promise.all([app, service].map(server => server.close()));

  console.log(
    `Scrolling on through found loads, the processor ${SLOWDOWN} times slower (a task of 50 ms = 1):`,
  );
  // The worst task of each round in units of 50 ms: rounds of 90, 120 and 200 ms print 2.40.
  const longest = median(rounds.map(times => Math.max(...times) / LONG_TASK_MS));
  console.log(`  longest task: ${longest.toFixed(2)}`);
  // Only tasks above 50 ms count, not those of exactly 50. The two medians are taken separately
  // and may stem from different rounds.
  const long = median(rounds.map(times => times.filter(time => time > LONG_TASK_MS).length));
  console.log(`  longer ones: ${long} of ${median(rounds.map(({ length }) => length))}`);
};

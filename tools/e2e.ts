/*
 * Looks for the bundle, then runs the Playwright tests with the browser that findBrowser picks.
 */
import { findBrowser } from './browser';
import { main, run } from './run';
import { findBundle } from './staticServer';

main(async () => {
  findBundle();
  await run('npx', ['playwright', 'test', ...process.argv.slice(2)], { CHROMIUM: await findBrowser() });
});

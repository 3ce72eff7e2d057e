/*
 * Exports the app for each platform named on the command line, or for web and android if none is,
 * clearing each dist folder first.
 */
import { rm } from 'node:fs/promises';
import { main, run } from './run';

const quiet = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

const wanted = process.argv.slice(2);

main(async () => {
  for (const platform of wanted.length > 0 ? wanted : ['web', 'android']) {
    const folder = `dist/${platform}`;
    await rm(folder, { recursive: true, force: true });
    await run('npx', ['expo', 'export', '--platform', platform, '--output-dir', folder], quiet);
  }
});

import { existsSync } from 'node:fs';
import { findBrowser } from './browser';
import { main, run } from './run';

main(async () => {
  const bundle = process.env.WEB_BUNDLE ?? 'dist/web';
  if (!existsSync(`${bundle}/index.html`))
    throw new Error(`There is no bundle in ${bundle}: run "npm run build" first.`);
  await run('npx', ['playwright', 'test', ...process.argv.slice(2)], { CHROMIUM: await findBrowser() });
});

/*
 * Finds a Chromium or Chrome to drive, going from the cheapest source to the dearest. An explicit
 * setting ends the search at once, even if it is wrong; otherwise the PATH and Playwright's own
 * download are looked at before anything is fetched. After fetching, the same two places are
 * looked at again, and if they are still empty the advice is thrown.
 */
import { chromium } from '@playwright/test';
import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const installed = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder: string) => names.map(name => join(folder, name)))
    .find(existsSync);

/**
 * Playwright names the path whether or not the file is there, hence the check.
 */
const downloaded = () => (existsSync(chromium.executablePath()) ? chromium.executablePath() : undefined);

const isDebianRoot = () => process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');

const advice =
  'The browser tests need Chromium or Chrome. Install one, or name it in the setting CHROMIUM, then run this again.';

/** The browser of the setting CHROMIUM, else an installed one, else one that is fetched now. */
export const findBrowser = async (): Promise<string> => {
  const { CHROMIUM } = process.env;
  if (CHROMIUM) {
    if (!existsSync(CHROMIUM))
      throw new Error(`There is no browser at ${CHROMIUM}, which the setting CHROMIUM names.`);
    return CHROMIUM;
  }
  const known = installed() ?? downloaded();
  if (known) return known;

  console.log('No browser found: fetching one for the tests.');
  // A failed download is not the end: as root, where apt-get exists, the system's package is tried
  // next.
  await run('npx', ['playwright', 'install', 'chromium']).catch(() => undefined);
  if (!downloaded() && isDebianRoot()) {
    try {
      execFileSync('apt-get', ['update'], { stdio: 'ignore' });
      execFileSync('apt-get', ['install', '--yes', '--no-install-recommends', 'chromium'], {
        stdio: 'inherit',
      });
    } catch {
      // The advice below says what is left to do.
    }
  }
  const fetched = downloaded() ?? installed();
  if (!fetched) throw new Error(advice);
  return fetched;
};

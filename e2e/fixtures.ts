import { test as base } from '@playwright/test';
import type { LoggedRequest } from '../service/control/script';
import { createService } from '../service/createService';
import { demoAccount, newcomerAccount } from '../service/data/accounts';
import type { SeedName } from '../service/world';
import { localSettings } from '../tools/localSettings';
import { startSignedIn } from '../tools/startSignedIn';
import { serveBundle } from '../tools/staticServer';
import { keepPace } from './pace';

export { expect } from '@playwright/test';
export { demoAccount, newcomerAccount };

export type Seeded = {
  /** What the service knows at first: `test.use({ seed: 'newcomer' })`. */
  seed: SeedName;
  /** Start as the seed's user instead of signed out; the demo user has said before where he is. */
  signedIn: boolean;
};

type ServiceHandle = {
  url: string;
  /** `control('POST', '/answers', {...})`; service/control/routes.ts lists the calls. */
  control: (method: string, path: string, body?: unknown) => Promise<unknown>;
  /** What the app has sent to a path. */
  requests: (path: string) => Promise<LoggedRequest[]>;
};

/** Each test has a service and an address of its own: none sees what another one did. */
export const test = base.extend<Seeded & { service: ServiceHandle }>({
  seed: ['demo', { option: true }],
  signedIn: [false, { option: true }],

  service: async ({ seed }, provide) => {
    const { url, close } = await createService({ seed });
    const control: ServiceHandle['control'] = async (method, path, body) => {
      const response = await fetch(`${url}/_control${path}`, {
        method,
        headers: { 'Content-Type': 'application/json' },
        body: body === undefined ? undefined : JSON.stringify(body),
      });
      const text = await response.text();
      if (!response.ok) throw new Error(text);
      return text ? JSON.parse(text) : undefined;
    };
    const requests = async (path: string) =>
      (await control('GET', `/requests?path=${encodeURIComponent(path)}`)) as LoggedRequest[];
    await provide({ url, control, requests });
    await close();
  },

  baseURL: async ({ service }, provide) => {
    const app = await serveBundle(process.env.WEB_BUNDLE ?? 'dist/web', url =>
      localSettings(service.url, url),
    );
    await provide(app.url);
    await app.close();
  },

  page: async ({ page, service, seed, signedIn }, provide, testInfo) => {
    const lines: string[] = [];
    page.on('console', message => lines.push(`${message.type()}: ${message.text()}`));
    page.on('pageerror', error => lines.push(`uncaught: ${error.stack ?? error.message}`));
    if (signedIn) {
      const account = seed === 'newcomer' ? newcomerAccount : demoAccount;
      await startSignedIn(page, service.url, account, seed !== 'newcomer');
    }
    const stopPacing = keepPace(page);
    await provide(page);
    stopPacing();
    if (testInfo.status !== testInfo.expectedStatus) {
      await testInfo.attach('browser console', { body: lines.join('\n'), contentType: 'text/plain' });
      console.log(lines.slice(-40).join('\n'));
    }
  },
});

import { clientCredentials } from '../service/data/accounts';

/** What a build needs to talk to a local service. */
export const localSettings = (serviceUrl: string, appUrl: string) => ({
  buildSuffix: '.debug',
  apiRoot: serviceUrl,
  // Links into the app are compared by their secure address.
  membersRoot: appUrl.replace(/^http:/, 'https:'),
  clientCredentials,
  maintenanceUrl: `${serviceUrl}/maintenance`,
  mapTiles: `${serviceUrl}/tiles/{z}/{x}/{y}.png`,
  mapSite: 'https://www.naturalearthdata.com',
});

/** The same for app.config.ts, which reads TRELVIX_API_ROOT and the like. */
export const settingsAsEnvironment = (settings: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(settings).map(([name, value]) => [
      `TRELVIX_${name.replace(/[A-Z]/g, letter => `_${letter}`).toUpperCase()}`,
      value,
    ]),
  );

import { hideAsync } from 'expo-splash-screen';
import { lazy, Suspense } from 'react';
import { AppEnvironment, Environment } from '@/platform/config';
import { prepareDeviceId } from '@/platform/deviceId';
import { loadFonts } from './fonts';

const loadCatalogue = async () => {
  const { Catalogue } = await import('@/component/ui/gallery/Catalogue');
  await hideAsync();
  return Catalogue;
};

const loadApp = async () => {
  await prepareDeviceId();
  // The app's modules read the device as they load. An import() would wait for, but also fetch them, only now.
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  const { AppRoot } = require('./AppRoot') as typeof import('./AppRoot');
  return AppRoot;
};

const App = lazy(async () => {
  const isCatalogue = AppEnvironment === Environment.Storybook;
  const [Root] = await Promise.all([isCatalogue ? loadCatalogue() : loadApp(), loadFonts()]);
  return { default: Root };
});

export const Bootstrap = () => (
  <Suspense fallback={null}>
    <App />
  </Suspense>
);

import { lazy, Suspense } from 'react';
import { AppEnvironment, Environment } from '@/platform/config';
import { prepareDeviceId } from '@/platform/deviceId';

const loadRoot = async () =>
  AppEnvironment === Environment.Storybook
    ? (await import('@/component/ui/gallery/Catalogue')).Catalogue
    : (await import('./AppRoot')).AppRoot;

/** The app's modules read the device as they load, so they load after it is known. */
const App = lazy(async () => {
  await prepareDeviceId();
  const [Root] = await Promise.all([loadRoot(), import('./fonts').then(fonts => fonts.loadFonts())]);
  return { default: Root };
});

export const Bootstrap = () => (
  <Suspense fallback={null}>
    <App />
  </Suspense>
);

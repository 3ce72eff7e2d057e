import { hideAsync } from 'expo-splash-screen';
import { lazy, Suspense } from 'react';
import { AppEnvironment, Environment } from '@/platform/config';
import { prepareDeviceId } from '@/platform/deviceId';

const loadRoot = async () => {
  if (AppEnvironment !== Environment.Storybook) return (await import('./AppRoot')).AppRoot;
  const { Catalogue } = await import('@/component/ui/gallery/Catalogue');
  await hideAsync();
  return Catalogue;
};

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

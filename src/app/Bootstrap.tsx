import { lazy, Suspense } from 'react';
import { prepareDeviceId } from '@/platform/deviceId';

/** The app's modules read the device as they load, so they load after it is known. */
const App = lazy(async () => {
  await prepareDeviceId();
  const [{ AppRoot }] = await Promise.all([
    import('./AppRoot'),
    import('./fonts').then(fonts => fonts.loadFonts()),
  ]);
  return { default: AppRoot };
});

export const Bootstrap = () => (
  <Suspense fallback={null}>
    <App />
  </Suspense>
);

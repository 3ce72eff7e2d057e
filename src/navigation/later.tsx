import { useCallback, useEffect, useState } from 'react';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import type { Screen } from './navigators';

type Module<Name extends string> = Record<Name, Screen>;

const loaders = new Map<string, () => Promise<unknown>>();

/**
 * A screen whose code the browser fetches when it is first opened:
 * `later(() => import('@/screen/bids/BidsScreen'), 'BidsScreen')`. A fetch that fails can be tried again.
 */
export const later = <Name extends string>(
  fetchModule: () => Promise<Module<Name>>,
  name: Name,
): (() => Screen) => {
  let Loaded: Screen | undefined;
  const load = async () => {
    Loaded ??= (await fetchModule())[name];
  };
  loaders.set(name, load);

  const LaterScreen: Screen = props => {
    const [state, setState] = useState<'loading' | 'failed' | 'there'>(Loaded ? 'there' : 'loading');
    const start = useCallback(() => {
      load().then(
        () => setState('there'),
        () => setState('failed'),
      );
    }, []);
    useEffect(() => {
      if (!Loaded) start();
    }, [start]);

    if (Loaded) return <Loaded {...props} />;
    if (state === 'loading') return <LoadingPage />;
    const tryAgain = () => {
      setState('loading');
      start();
    };
    return <FullScreenMaintenanceMessage onButtonPress={tryAgain} />;
  };
  return () => LaterScreen;
};

/** Fetches these screens, or all, one after another; one that fails is fetched when it is opened. */
export const fetchLaterScreens = async (names: Iterable<string> = loaders.keys()) => {
  for (const name of names)
    await loaders
      .get(name)?.()
      .catch(() => undefined);
};

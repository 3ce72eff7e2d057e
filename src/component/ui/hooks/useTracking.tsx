import type { ComponentType } from 'react';
import { track } from '@/reporting/tracking';
import { useSelector } from './store';

/** Where the user is and where he came from, as tracking records name it. */
export const useScreenLocation = () =>
  useSelector(({ navigation }) => `${navigation.previousScreen}_${navigation.currentScreen}`);

export const useTracking = () => ({ trackAction: track, screenLocation: useScreenLocation() });

type Tracking = ReturnType<typeof useTracking>;

/** The same for a component that takes them as properties. */
export const withTracker = <Props extends Tracking>(Component: ComponentType<Props>) => {
  const Tracked = (props: Omit<Props, keyof Tracking>) => (
    <Component {...({ ...props, ...useTracking() } as Props)} />
  );
  return Tracked;
};

import { useEffect } from 'react';
import { Platform } from 'react-native';
import { fetchLaterScreens } from '@/navigation/later';
import type { StartStep } from './startStep';

const READING_TIME = 1_500;

/** The likely next screens come first, the others while the user reads. A phone has them all. */
export const useLaterScreens = (step: StartStep) => {
  useEffect(() => {
    if (Platform.OS !== 'web' || (step !== 'signedIn' && step !== 'signedOut')) return undefined;
    if (step === 'signedIn') void fetchLaterScreens(['DashboardScreen']);
    const timer = setTimeout(
      () => void fetchLaterScreens(step === 'signedOut' ? ['LoginScreen', 'SignUpScreen'] : undefined),
      READING_TIME,
    );
    return () => clearTimeout(timer);
  }, [step]);
};

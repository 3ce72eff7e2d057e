/*
 * Sends reports about the phone from two independent effects that run once per mount. One listens
 * for memory warnings outside iOS. The other reports bad window dimensions at launch and looks
 * again after a while to see whether they have changed.
 */
import * as ExpoDevice from 'expo-device';
import { useEffect } from 'react';
import { AppState, Dimensions } from 'react-native';
import { Device, problematicReceivedWindowDimensions } from '@/platform/device';
import { ErrorReportSeverity, reportError } from '@/reporting/reportError';

const TIME_TO_RECOVER = 20_000;

/**
 * Both window reports carry the same base figures, read at the time of the call; what is passed as
 * more is added and wins over an equal key.
 */
const reportWindow = (text: string, more?: object) => {
  const metadata = {
    receivedDimensions: problematicReceivedWindowDimensions,
    iPhoneModel: ExpoDevice.modelId ?? '',
    setDimensions: { width: Device.width, height: Device.height },
    receivedScreenDimensions: Dimensions.get('screen'),
    ...more,
  };
  reportError(new RangeError(text), metadata, ErrorReportSeverity.Error);
};

/** Tells of phones that run out of memory, or that start the app with a window of no size. */
export const usePhoneReports = () => {
  useEffect(() => {
    // iOS warns often and without a figure.
    if (Device.isiOS) return undefined;
    const subscription = AppState.addEventListener('memoryWarning', () =>
      reportError(new Error('Memory Warning'), {}, ErrorReportSeverity.Info),
    );
    return () => subscription?.remove();
  }, []);

  useEffect(() => {
    const received = problematicReceivedWindowDimensions;
    // Without problematic dimensions there is neither a report nor a timer.
    if (!received) return undefined;
    reportWindow('App launched with bad device dimensions');
    const timer = setTimeout(() => {
      const { width, height } = Dimensions.get('window');
      // A window received as 0 by 0 that now measures 390 by 844 gives a second report; one that
      // is unchanged gives none.
      if (width !== received.width || height !== received.height)
        reportWindow('Bad device dimensions modified after launch', {
          newReceivedDimensions: { width, height },
        });
    }, TIME_TO_RECOVER);
    return () => clearTimeout(timer);
  }, []);
};

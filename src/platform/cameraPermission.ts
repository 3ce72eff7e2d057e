/*
 * Asks the image picker library about the camera and turns its reply into the app's own answers. A
 * call that fails counts as refused but askable, so it gives 'denied', not 'never_ask_again'.
 */
import type { CameraPermission } from './cameraPermission.types';

/**
 * Loaded on first use.
 */
const library = () => import('expo-image-picker');
const unanswered = { granted: false, canAskAgain: true };

export const cameraPermission: CameraPermission = {
  isGranted: async () => {
    const { getCameraPermissionsAsync } = await library();
    return (await getCameraPermissionsAsync().catch(() => unanswered)).granted;
  },
  request: async () => {
    const { requestCameraPermissionsAsync } = await library();
    const { granted, canAskAgain } = await requestCameraPermissionsAsync().catch(() => unanswered);
    if (granted) return 'granted';
    return canAskAgain ? 'denied' : 'never_ask_again';
  },
};

import type { CameraPermission } from './cameraPermission.types';

/** The browser's file chooser opens the camera by itself, and asks for itself. */
export const cameraPermission: CameraPermission = {
  isGranted: async () => true,
  request: async () => 'granted',
};

import type { PermissionAnswer } from './position.types';

export type CameraPermission = {
  /** Without asking the user. */
  isGranted: () => Promise<boolean>;
  /** Asks him, unless he has decided already. Never rejects. */
  request: () => Promise<PermissionAnswer>;
};

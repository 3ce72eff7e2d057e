import type { LocalFile } from './localFile';

export type Photo = LocalFile & { width: number; height: number };

export type Photos = {
  /** One photo of the user's; none when he has left without choosing. Rejects when it cannot be had. */
  choose: () => Promise<Photo | undefined>;
  /** The same from the camera, which the user must have allowed (`cameraPermission`). */
  take: () => Promise<Photo | undefined>;
};

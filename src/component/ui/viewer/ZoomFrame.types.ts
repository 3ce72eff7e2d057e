import type { ReactNode } from 'react';

export type ZoomFrameProps = {
  title: string;
  /** Height of the content by its width; it begins as wide as the frame. Pages in a browser know theirs themselves. */
  aspect?: number;
  /** Draws the content. The zoom tells how sharp it has to be. */
  children: (zoom: number) => ReactNode;
};

export const MOST_ZOOM = 5;

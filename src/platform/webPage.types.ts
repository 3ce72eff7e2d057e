import type { ReactElement } from 'react';

export type WebPageProps = {
  url: string;
  /** Names the page for screen readers. */
  title: string;
  /** Stands in for a page that cannot be reached, where the platform tells. */
  fallback: ReactElement;
};

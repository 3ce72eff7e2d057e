import type { ReactNode } from 'react';

export type PagerButtonsProps = {
  children: ReactNode;
  hasPrevious: boolean;
  hasNext: boolean;
  /** -1 to the previous page, 1 to the next one. */
  onStep: (by: number) => void;
};

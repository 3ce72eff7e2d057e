import type { PagerButtonsProps } from './PagerButtons.types';

/** On a phone a swipe is enough. */
export const PagerButtons = ({ children }: PagerButtonsProps) => children;

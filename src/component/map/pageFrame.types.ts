import type { Ref } from 'react';
import type { MapPageCall } from './messages';

export type PageHandle = {
  /** Only once the page has loaded. Calls run in their order. */
  call: (...call: MapPageCall) => void;
};

export type PageFrameProps = {
  html: string;
  ref: Ref<PageHandle>;
  onLoadEnd: () => void;
  /** Whatever the page tells, unchecked. */
  onText: (text: unknown) => void;
};

import type { KeyboardState } from './keyboard.types';

/** Lower than any keyboard, higher than the address bar that comes and goes. */
const LEAST_HEIGHT = 120;
/** Longer than any keyboard takes to leave. */
const LEAVING_MS = 1000;

const listeners = new Set<() => void>();
const full = { width: 0, height: 0 };
let isOpen = false;

const isTyping = () =>
  document.activeElement?.matches('textarea, input:not([type=checkbox], [type=radio], [type=range])') ??
  false;

/**
 * Browsers tell nothing of their keyboard, but the window is clearly lower while a field has the focus. Until it is high
 * again the keyboard counts as open: the focus goes first, and a tap would miss what moves then.
 */
const look = (view: VisualViewport) => {
  const [width, height] = [Math.round(view.width * view.scale), view.height * view.scale];
  full.height = width === full.width ? Math.max(full.height, height) : height;
  full.width = width;
  const wasOpen = isOpen;
  isOpen = full.height - height > LEAST_HEIGHT && (wasOpen || isTyping());
  if (isOpen !== wasOpen) listeners.forEach(tell => tell());
};

// From the start, since only then is it known how high the window is without a keyboard.
if (typeof window !== 'undefined' && window.visualViewport && navigator.maxTouchPoints > 0) {
  const view = window.visualViewport;
  look(view);
  view.addEventListener('resize', () => look(view));
  // A window that stays low without a field is a smaller window: split with another app, or made so by its user.
  document.addEventListener('focusout', () =>
    setTimeout(() => {
      if (isTyping()) return;
      full.width = 0;
      look(view);
    }, LEAVING_MS),
  );
}

export const keyboard: KeyboardState = {
  isOpen: () => isOpen,
  subscribe: onChange => {
    listeners.add(onChange);
    return () => void listeners.delete(onChange);
  },
};

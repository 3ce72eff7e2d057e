const GUARD = { trelvixGuard: true };

/**
 * The browser's back button asks the app instead of leaving the page: one extra entry in the history is gone
 * back from and gone forward to again. It is made at the first touch, since browsers skip entries made without one.
 */
export const subscribeToSystemBack = (onBack: () => void): (() => void) => {
  if (typeof window === 'undefined') return () => undefined;
  const isGuarded = () => (window.history.state as typeof GUARD | null)?.trelvixGuard === true;
  const guard = () => {
    if (!isGuarded()) window.history.pushState(GUARD, '');
  };
  const onPop = () => {
    if (isGuarded()) return;
    window.history.forward();
    onBack();
  };
  window.addEventListener('pointerdown', guard);
  window.addEventListener('keydown', guard);
  window.addEventListener('popstate', onPop);
  return () => {
    window.removeEventListener('pointerdown', guard);
    window.removeEventListener('keydown', guard);
    window.removeEventListener('popstate', onPop);
  };
};

/** Leaves the page for whatever was open before it. */
export const leaveApp = () => window.history.go(-2);

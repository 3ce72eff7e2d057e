const GUARD = { trelvixGuard: true };

const isGuarded = () => (window.history.state as typeof GUARD | null)?.trelvixGuard === true;

let isLeaving = false;

/**
 * The browser's back button asks the app instead of leaving the page: one extra entry in the history is gone
 * back from and gone forward to again. It is made at the first touch, since browsers skip entries made without one.
 */
export const subscribeToSystemBack = (onBack: () => boolean): (() => void) => {
  if (typeof window === 'undefined') return () => undefined;
  const guard = () => {
    if (!isGuarded()) window.history.pushState(GUARD, '');
  };
  const onPop = () => {
    if (isGuarded()) return;
    isLeaving = false;
    // A page that has nothing to go back to must not hold the user.
    if (onBack() && !isLeaving) window.history.forward();
    else window.history.back();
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

/** Said while a back press is answered: the page gives way to whatever was open before it. */
export const leaveApp = () => {
  isLeaving = true;
};

/** Spare entries in the history: as many presses in a row cannot outrun the way forward again. */
const MOST_GUARDS = 3;

type GuardState = { trelvixGuard: number };

/** How many of our entries lie between here and what was open before the app. */
const depth = () => (window.history.state as GuardState | null)?.trelvixGuard ?? 0;

let isLeaving = false;

/**
 * The browser's back button asks the app instead of leaving the page: it goes back over an entry of ours, and the
 * page goes forward again. Each touch adds one such entry, since browsers skip those made without a touch.
 */
export const subscribeToSystemBack = (onBack: () => boolean): (() => void) => {
  if (typeof window === 'undefined') return () => undefined;
  let last = depth();
  const guard = () => {
    if (depth() >= MOST_GUARDS) return;
    last = depth() + 1;
    window.history.pushState({ trelvixGuard: last } satisfies GuardState, '');
  };
  const onPop = () => {
    const isBack = depth() < last;
    last = depth();
    if (!isBack) return;
    isLeaving = false;
    // A page that has nothing to go back to must not hold the user.
    if (onBack() && !isLeaving) window.history.forward();
    else window.history.go(-last - 1);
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

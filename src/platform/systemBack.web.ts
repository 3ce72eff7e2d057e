/** Spare entries in the history, for as many presses in a row. */
const MOST_GUARDS = 3;
/** A press that meets the way forward is lost, and a slow phone takes its time for that. */
const CALM_MS = 800;

type GuardState = { trelvixGuard: number };

/** How many of our entries lie between here and what was open before the app. */
const depth = () => (window.history.state as GuardState | null)?.trelvixGuard ?? 0;

let isLeaving = false;

/**
 * The browser's back button asks the app instead of leaving the page: it goes back over an entry of ours, and the
 * page goes forward again once the presses pause. Each touch adds one such entry, since browsers skip those made
 * without a touch.
 */
export const subscribeToSystemBack = (onBack: () => boolean): (() => void) => {
  if (typeof window === 'undefined') return () => undefined;
  let last = depth();
  let furthest = last;
  let calm: ReturnType<typeof setTimeout>;
  const guard = () => {
    if (depth() >= MOST_GUARDS) return;
    last = furthest = depth() + 1;
    window.history.pushState({ trelvixGuard: last } satisfies GuardState, '');
  };
  const goForward = () => {
    // Going by zero would load the page anew.
    if (depth() < furthest) window.history.go(furthest - depth());
  };
  const onPop = () => {
    const isBack = depth() < last;
    last = depth();
    if (!isBack) return;
    isLeaving = false;
    clearTimeout(calm);
    // A page that has nothing to go back to must not hold the user.
    if (onBack() && !isLeaving) calm = setTimeout(goForward, last ? CALM_MS : 0);
    else window.history.go(-last - 1);
  };
  window.addEventListener('pointerdown', guard);
  window.addEventListener('keydown', guard);
  window.addEventListener('popstate', onPop);
  return () => {
    clearTimeout(calm);
    window.removeEventListener('pointerdown', guard);
    window.removeEventListener('keydown', guard);
    window.removeEventListener('popstate', onPop);
  };
};

/** Said while a back press is answered: the page gives way to whatever was open before it. */
export const leaveApp = () => {
  isLeaving = true;
};

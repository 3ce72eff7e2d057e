const KEPT_ACTIONS = 10;

/** The last actions and whether the app is in the background: context for reports and requests. */
export const AppStateLogger = {
  previousActions: [] as { type: string }[],
  isInBackground: false,
  logAction(action: { type: string }) {
    if (this.previousActions.length === KEPT_ACTIONS) this.previousActions.shift();
    this.previousActions.push(action);
  },
};

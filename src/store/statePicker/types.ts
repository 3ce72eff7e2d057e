export type StatePickerState = {
  /** Codes of the chosen states and provinces, by the screen that asked for them. */
  statesMap: Record<string, readonly string[]>;
  /** Of the location pickers. */
  isRegionsPickerOpened: boolean;
  isStatesPickerOpened: boolean;
};

declare module '@/store/core/types' {
  interface RootState {
    statePicker: StatePickerState;
  }
}

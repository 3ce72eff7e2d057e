import type { NavigationRoutes } from '@/wiring/routes';

export type DatePickerState = {
  /** Chosen days, "YYYY-MM-DD", by the screen that they were chosen for. */
  datesMap: Partial<Record<NavigationRoutes, readonly string[]>>;
};

declare module '@/store/core/types' {
  interface RootState {
    datePicker: DatePickerState;
  }
}

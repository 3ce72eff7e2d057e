/*
 * Builds the parameters for opening the date picker and adds their type to the route table. The
 * selected days pass through `filterPastDates` first, so the picker need not start with days that
 * are over.
 */
import { filterPastDates } from '@/util/date/fromNow';
import type { NavigationRoutes } from '@/wiring/routes';

export const ORIGIN_SCREEN_NAME = 'ORIGIN_SCREEN_NAME';
export const INITIAL_SELECTED_DATES = 'INITIAL_SELECTED_DATES';

type DatePickerParams = {
  /** Whoever asks finds the days under this name in the date picker's slice. */
  [ORIGIN_SCREEN_NAME]: NavigationRoutes;
  /** "YYYY-MM-DD". */
  [INITIAL_SELECTED_DATES]?: readonly string[];
};

/**
 * Declaration merging: the entry joins the shared `RouteParams` without that module having to
 * import this one.
 */
declare module '@/wiring/params' {
  interface RouteParams {
    [NavigationRoutes.DatePicker]: DatePickerParams;
  }
}

export const createDatePickerNavigationParameters = (
  originScreenName: NavigationRoutes,
  selectedDates: readonly string[],
): DatePickerParams => ({
  [ORIGIN_SCREEN_NAME]: originScreenName,
  [INITIAL_SELECTED_DATES]: filterPastDates(selectedDates),
});

/*
 * Builds the parameters for the screen that picks states and provinces, and adds their type to the
 * app's route parameters.
 */
import { CA_PROVINCES, STATES } from '@/util/domain/region';
import type { NavigationRoutes } from '@/wiring/routes';

/** Under which key the chosen codes are stored. */
export const ORIGIN_SCREEN_NAME = 'ORIGIN_SCREEN_NAME';
export const INITIAL_SELECTED_STATES = 'INITIAL_SELECTED_STATES';
export const MAX_SELECTION_PARAMETER_NAME = 'MAX_STATE_SELECTION';

type StatePickerParams = {
  [ORIGIN_SCREEN_NAME]: string;
  [INITIAL_SELECTED_STATES]: readonly string[];
  [MAX_SELECTION_PARAMETER_NAME]: number;
};

declare module '@/wiring/params' {
  interface RouteParams {
    [NavigationRoutes.StatePicker]: StatePickerParams;
  }
}

/**
 * Called without arguments it gives an empty key, nothing chosen yet, and a maximum equal to the
 * length of both lists together, so every entry may be chosen.
 */
export const createStatePickerNavigationParameters = (
  pickerKey = '',
  initialCodes: readonly string[] = [],
  maximum = STATES.length + CA_PROVINCES.length,
): StatePickerParams => ({
  [ORIGIN_SCREEN_NAME]: pickerKey,
  [INITIAL_SELECTED_STATES]: initialCodes,
  [MAX_SELECTION_PARAMETER_NAME]: maximum,
});

/*
 * Names, types and builds the parameters of the `FilterLoadSort` route. The module augmentation
 * adds them to the shared `RouteParams`, so code typed by that interface knows them for this
 * route.
 */
import type { KeysSortByOption } from '@/util/search/sortOptions';
import type { NavigationRoutes } from '@/wiring/routes';

export const SORTSELECTION = 'sortSelection';
export const ONSORTCHANGE = 'onSortChange';
export const CUSTOMSORTINGOPTIONS = 'customSortingOptions';

type SortingParams = {
  /** The option now in force. */
  [SORTSELECTION]: KeysSortByOption;
  [ONSORTCHANGE]: (option: KeysSortByOption) => void;
  /** Offered instead of all of them. */
  [CUSTOMSORTINGOPTIONS]?: readonly KeysSortByOption[];
};

declare module '@/wiring/params' {
  interface RouteParams {
    [NavigationRoutes.FilterLoadSort]: SortingParams;
  }
}

/**
 * Copies the three known fields and nothing else, so extra properties of the argument do not reach
 * the route.
 */
export const createFilterLoadSortingNavigationParams = (params: SortingParams): SortingParams => ({
  [SORTSELECTION]: params.sortSelection,
  [ONSORTCHANGE]: params.onSortChange,
  [CUSTOMSORTINGOPTIONS]: params.customSortingOptions,
});

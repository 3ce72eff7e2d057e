/*
 * Shows the sorting options with the selection from the route parameters and closes as soon as one
 * is chosen. It stores nothing itself.
 */
import { BaseLoadSorting } from '@/component/loadSearch/sorting/LoadSorting';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';

/** Whoever opened it hears of the choice. */
export const FilterLoadSorting = () => {
  const navigation = useNavigation();
  const { sortSelection, onSortChange, customSortingOptions } =
    useRouteParams<NavigationRoutes.FilterLoadSort>();
  return (
    <BaseLoadSorting
      customSortingOptions={customSortingOptions}
      onSelectionChange={option => {
        // Runs before the screen is popped. Without a callback in the parameters a choice just
        // closes the screen.
        onSortChange?.(option);
        navigatePop(navigation);
      }}
      selectedSort={sortSelection}
    />
  );
};

/*
 * Gives a truck form the function that pushes the selector screen with the trailer types as a
 * single group, and passes the choice to onTypeChange.
 */
import { useCallback } from 'react';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import type { EquipmentType } from '@/util/domain/equipment';
import { type PickListOption, SearchEquipmentList } from '@/util/search/pickLists';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/** Opens the list of trailer types over the form of a truck. */
export const useTrailerTypeMenu = (onTypeChange: (type: EquipmentType) => void) => {
  const navigation = useNavigation();
  // Keeps its identity while navigation and onTypeChange do; an inline onTypeChange makes a new
  // function on each render.
  return useCallback(
    (selectedItem: PickListOption<EquipmentType>) =>
      navigatePush(navigation, NavigationRoutes.Selector, {
        selectedItem,
        items: [SearchEquipmentList],
        onItemSelect: onTypeChange,
        menuTitle: t(T.truckScreen.editTruck.trailerSelectionMenuTitle),
      }),
    [navigation, onTypeChange],
  );
};

/*
 * Draws a list of equipment specifications in which several can be chosen, and offers a header
 * button that clears it. The selection belongs to the caller: a tap goes through
 * toggleSpecification together with the current selection, and the result leaves by
 * onSelectionChange to come back as a prop. The header hook is separate from the list, so a screen
 * has to call it with the same selection for both to agree.
 */
import { useMemo } from 'react';
import { HeaderButton } from '@/component/ui/button/Button';
import { useLatest } from '@/component/ui/hooks/rendering';
import { NavigationHeaderRightContainer } from '@/component/ui/navigation/HeaderButtons';
import { useNavigationOptions } from '@/component/ui/navigation/useNavigation';
import { MultiSelectList } from '@/component/ui/selection/selectLists';
import { T, t } from '@/i18n/t';
import { EquipmentSpecification } from '@/util/domain/equipment';
import { SearchEquipmentSpecificationListWithAll } from '@/util/search/pickLists';
import { toggleSpecification } from './specificationSelection';
import { ValueScreen } from './ValueScreen';

type Specifications = readonly EquipmentSpecification[];

type Props = {
  selectedSpecifications: Specifications;
  onSelectionChange: (selected: Specifications) => void;
  applySpecifications: () => void;
};

export const TrailerSpecification = ({
  selectedSpecifications,
  onSelectionChange,
  applySpecifications,
}: Props) => (
  <ValueScreen onApply={applySpecifications} scrollTestID="trailer_specifications_list">
    <MultiSelectList
      onSelectionChange={tapped => onSelectionChange(toggleSpecification(selectedSpecifications, tapped))}
      options={SearchEquipmentSpecificationListWithAll}
      selectedKeys={selectedSpecifications}
    />
  </ValueScreen>
);

/** Offers to clear the list while it asks for anything. */
export const useTrailerSpecificationNavigationOptions = (selected: Specifications, onClear: () => void) => {
  const clear = useLatest(onClear);
  // Only the first entry decides, so the button goes away when All stands first. An empty
  // selection has no first entry and still shows it.
  const canClear = selected[0] !== EquipmentSpecification.All;
  // The options are built anew only when canClear or clear changes; swapping one specification for
  // another is no reason by itself.
  useNavigationOptions(
    useMemo(
      () => ({
        headerRight: () =>
          canClear ? (
            <NavigationHeaderRightContainer>
              <HeaderButton compact onPress={clear} testID="clear" title={t(T.common.clear)} />
            </NavigationHeaderRightContainer>
          ) : null,
      }),
      [canClear, clear],
    ),
  );
};

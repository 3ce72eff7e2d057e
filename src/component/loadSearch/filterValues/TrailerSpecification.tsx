/*
 * Lets the user pick trailer specifications from a list. The selection belongs to the caller: a
 * tap is turned into a whole new selection by `toggleSpecification` and handed back, and applying
 * is a separate callback. The clear button looks only at the first entry, which is enough because
 * `toggleSpecification` leaves `All` in a selection only as its sole entry.
 */
import { useClearButton } from '@/component/loadSearch/filters/useClearButton';
import { MultiSelectList } from '@/component/ui/selection/selectLists';
import { EquipmentSpecification } from '@/util/domain/equipment';
import { SearchEquipmentSpecificationListWithAll } from '@/util/search/pickLists';
import { toggleSpecification } from './specificationSelection';
import { ValueScreen } from './ValueScreen';

type Specifications = readonly EquipmentSpecification[];

type Props = {
  selectedSpecifications: Specifications;
  /**
   * Gets the complete new selection, not the tapped entry.
   */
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
export const useTrailerSpecificationNavigationOptions = (selected: Specifications, onClear: () => void) =>
  useClearButton(selected[0] !== EquipmentSpecification.All, onClear);

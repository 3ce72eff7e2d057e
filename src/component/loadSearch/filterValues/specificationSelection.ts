/*
 * Reads the selected trailer specifications out of a filter draft and works out the selection
 * after a tap. `All` stands for no restriction and is kept apart from the specific entries.
 */
import { EquipmentSpecification } from '@/util/domain/equipment';
import { codeStringsToEquipmentSpecifications } from '@/util/equipment/specifications';
import { FilterType, type SearchFilterDraft } from '@/util/search/filterModel';
import { filterSpecificValuesByType, sectionsFromSearchFilter } from '@/util/search/filterSections';

export const ANY_SPECIFICATION: readonly EquipmentSpecification[] = [EquipmentSpecification.All];

export const getSelectedSpecifications = (draft: SearchFilterDraft): readonly EquipmentSpecification[] => {
  const codes = filterSpecificValuesByType(sectionsFromSearchFilter(draft), FilterType.TrailerSpecifications);
  // A draft without codes reads as `All`, so the list has an entry to mark.
  return codes.length > 0 ? codeStringsToEquipmentSpecifications(codes) : ANY_SPECIFICATION;
};

export const toggleSpecification = (
  selected: readonly EquipmentSpecification[],
  tapped: EquipmentSpecification,
): readonly EquipmentSpecification[] => {
  if (tapped === EquipmentSpecification.All) return ANY_SPECIFICATION;
  // Dropping `All` here means a first specific choice replaces it: `[All]` with a tap on `HazMat`
  // becomes `[HazMat]`.
  const others = selected.filter(each => each !== tapped && each !== EquipmentSpecification.All);
  return selected.includes(tapped) ? others : [...others, tapped];
};

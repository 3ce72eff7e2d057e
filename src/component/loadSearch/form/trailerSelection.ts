import { EquipmentType } from '@/util/domain/equipment';
import { SearchEquipmentList } from '@/util/search/pickLists';

const ANY_TRAILER = [EquipmentType.All];

/** The selection after a tap. It never is empty and never has other types beside "any". */
export const onTrailerTypeSelected = (
  selection: readonly EquipmentType[],
  tapped: EquipmentType,
): EquipmentType[] => {
  if (selection.includes(tapped)) {
    return selection.length === 1 ? ANY_TRAILER : selection.filter(type => type !== tapped);
  }
  const next = [...selection, tapped];
  if (tapped === EquipmentType.All || next.length === SearchEquipmentList.length) return ANY_TRAILER;
  return selection[0] === EquipmentType.All ? [tapped] : next;
};

/** A truck without a trailer hauls any trailer: length and weight say nothing about it. */
export const isPowerOnlySelected = ([first, ...others]: readonly EquipmentType[]): boolean =>
  first === EquipmentType.PowerOnly && others.length === 0;

import { ElementSize, Spacing } from '@/component/ui/theme/tokens';

export type FieldPlace = { x: number; y: number; width: number; height: number };

const GAP = Spacing.InterSection;
const PADDING = Spacing.InterElementVertical;
/** With less room than this below, the list opens upwards if there is more. */
const LEAST_ROOM = 2 * ElementSize.DropdownListItemHeight;

/** Where the open list stands: right under its field, as high as its rows or as the room allows. */
export const placeDropdown = (
  field: FieldPlace,
  windowHeight: number,
  itemCount: number,
  expandedListHeight?: number,
) => {
  const content = expandedListHeight ?? itemCount * ElementSize.DropdownListItemHeight + 2 * PADDING;
  const below = windowHeight - field.y - field.height - GAP - Spacing.DoubleInterSection;
  const above = field.y - GAP - Spacing.DoubleInterSection;
  const horizontal = { left: field.x, width: field.width };

  if (below < Math.min(content, LEAST_ROOM) && above > below) {
    const height = Math.min(content, above);
    return { ...horizontal, height, top: field.y - GAP - height };
  }
  const height = expandedListHeight ?? Math.min(content, below);
  return { ...horizontal, height, top: field.y + field.height + GAP };
};

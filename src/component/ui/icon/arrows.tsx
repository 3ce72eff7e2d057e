/*
 * Draws arrows and carets on the 24 unit square that `drawing` sets up. Opposite directions mirror
 * each other about 12: the back chevron runs through x 15, 8, 15 and the right caret through 9,
 * 16, 9.
 */
import { Color } from '@/component/ui/theme/colors';
import { drawing } from './drawing';
import { open } from './open';

export const BackChevronIcon = drawing('BackChevronIcon', open('M15 5l-7 7 7 7'));
export const RightCaretIcon = drawing('RightCaretIcon', open('M9 5l7 7-7 7'));
/**
 * The green is a default; a caller's `stroke` still replaces it.
 */
export const GreenChevronIcon = drawing('GreenChevronIcon', open('M9 5l7 7-7 7'), {
  stroke: Color.GREEN_MAIN,
});
export const DownCaretIcon = drawing('DownCaretIcon', open('M5 9l7 7 7-7'));
export const UpCaretIcon = drawing('UpCaretIcon', open('M5 15l7-7 7 7'));

export const RightArrowIcon = drawing('RightArrowIcon', open('M4 12h16M14 6l6 6-6 6'));
export const UpArrowIcon = drawing('UpArrowIcon', open('M12 20V4M6 10l6-6 6 6'));
export const DownArrowIcon = drawing('DownArrowIcon', open('M12 4v16M6 14l6 6 6-6'));

export const SwapLocationsIcon = drawing(
  'SwapLocationsIcon',
  open('M8 20V4M4 8l4-4 4 4M16 4v16M12 16l4 4 4-4'),
);
/**
 * The arrow points to the shortest bar: from the top they measure 3, 5 and 7. In `SortLowHighIcon`
 * both are turned over.
 */
export const SortHighLowIcon = drawing(
  'SortHighLowIcon',
  open('M6.5 20V4M3 7.5 6.5 4 10 7.5M14 6.5h3M14 12h5M14 17.5h7'),
  {
    strokeWidth: 1.3,
  },
);
export const SortLowHighIcon = drawing(
  'SortLowHighIcon',
  open('M6.5 4v16M3 16.5 6.5 20l3.5-3.5M14 6.5h7M14 12h5M14 17.5h3'),
  {
    strokeWidth: 1.3,
  },
);
export const RefreshIcon = drawing(
  'RefreshIcon',
  open('M19.6 9.5A8 8 0 0 0 5.2 7.8L3.5 10M3.5 5v5h5M4.4 14.5a8 8 0 0 0 14.4 1.7l1.7-2.2M20.5 19v-5h-5'),
);

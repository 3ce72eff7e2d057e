/*
 * Defines the icons for saving a search and for clearing or removing an entry. The colours given
 * as third argument to drawing make one bookmark filled and one hollow from the same path.
 */
import { Circle, Path } from 'react-native-svg';
import { Color } from '@/component/ui/theme/colors';
import { drawing } from './drawing';
import { open } from './open';

/**
 * One outline for both states, so the icon does not shift when a search is saved.
 */
const bookmark = 'M7 3.5h10A1.5 1.5 0 0 1 18.5 5v15.5L12 16l-6.5 4.5V5A1.5 1.5 0 0 1 7 3.5Z';
export const SaveSearchOutlineIcon = drawing('SaveSearchOutlineIcon', <Path d={bookmark} fill="none" />);
export const SaveSearchFilledIcon = drawing('SaveSearchFilledIcon', <Path d={bookmark} />, {
  fill: Color.MAIN_ORANGE,
  stroke: Color.MAIN_ORANGE,
});
export const ClearIcon = drawing('ClearIcon', open('M7.5 7.5l9 9M16.5 7.5l-9 9'));
/** On a chip: the round ground takes the fill, the cross the stroke. */
export const RemoveChipIcon = drawing(
  'RemoveChipIcon',
  <>
    <Circle cx={10} cy={10} r={9} stroke="none" />
    {open('M7 7l6 6M13 7l-6 6')}
  </>,
  { width: 20, height: 20, viewBox: '0 0 20 20', fill: Color.GRAY_PAPER, strokeWidth: 1.3 },
);

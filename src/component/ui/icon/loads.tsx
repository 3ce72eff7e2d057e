/*
 * Defines line icons for loads and the actions on them. Each one is a name and a fixed element
 * handed to drawing when the module loads, so nothing here can react to props or theme; colours
 * reach the shapes by SVG inheritance. A closed shape without a fill of its own takes the icon's
 * fill, while strokes made with open stay unfilled. That split decides what changes when a caller
 * fills an icon.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { drawing } from './drawing';
import { open } from './open';

/**
 * Shared by SaveIcon and SavedLoadIcon, so that the two line up when one replaces the other.
 */
const folder =
  'M3 6.8A1.8 1.8 0 0 1 4.8 5h4.3l2.2 2.5h7.9A1.8 1.8 0 0 1 21 9.3v8.4a1.8 1.8 0 0 1-1.8 1.8H4.8A1.8 1.8 0 0 1 3 17.7Z';
/**
 * Drawn to sit inside the folder. Whether it is filled is the only difference between the two save
 * icons.
 */
const heart =
  'M12 16.8c-2.3-1.5-3.5-2.7-3.5-4.2a1.85 1.85 0 0 1 3.5-.9 1.85 1.85 0 0 1 3.5.9c0 1.5-1.2 2.7-3.5 4.2Z';

/**
 * The wheels come after the body, so that with a fill they cover its lower edge instead of being
 * crossed by it.
 */
export const TruckIcon = drawing(
  'TruckIcon',
  <>
    <Path d="M2.5 7A1.2 1.2 0 0 1 3.7 5.8h9.6A1.2 1.2 0 0 1 14.5 7v10.2h-12Z" />
    <Path d="M14.5 9.5h3.3a1.2 1.2 0 0 1 1 .5l2.4 3.3a1.2 1.2 0 0 1 .3.8v3.1h-7Z" />
    <Circle cx={7} cy={17.4} r={2} />
    <Circle cx={17.4} cy={17.4} r={2} />
  </>,
);
export const ParcelIcon = drawing(
  'ParcelIcon',
  <>
    <Path d="M12 3 20 7.3v9.4L12 21l-8-4.3V7.3Z" />
    {open('M4 7.3l8 4.3 8-4.3M12 11.6V21M8 5.2l8 4.2')}
  </>,
);
/**
 * The upper box is centred on x 12, and the lower two leave a gap of 0.6 around it: 3.2 + 8.5 =
 * 11.7, and the next starts at 12.3.
 */
export const ShipmentPackagesIcon = drawing(
  'ShipmentPackagesIcon',
  <>
    <Rect height={8} rx={1} width={8.5} x={7.75} y={3.5} />
    <Rect height={8} rx={1} width={8.5} x={3.2} y={12.2} />
    <Rect height={8} rx={1} width={8.5} x={12.3} y={12.2} />
    {open('M12 3.5v3M7.5 12.2v3M16.5 12.2v3')}
  </>,
);
/**
 * The box outline stops at 11, 20.1 and 19.2, 10.8 to leave its corner free for the circle. No
 * part takes a fill.
 */
export const UpdateStatusIcon = drawing(
  'UpdateStatusIcon',
  <>
    {open('M11 20.1 3.8 16.2V7.4L11.5 3.2l7.7 4.2v3.4M3.8 7.4l7.7 4.2 7.7-4.2M11.5 11.6v3.2')}
    <Circle cx={16.7} cy={17} fill="none" r={4.3} />
    {open('M14.8 17.1l1.4 1.4 2.5-2.7')}
  </>,
);
export const SaveIcon = drawing(
  'SaveIcon',
  <>
    <Path d={folder} fill="none" />
    <Path d={heart} fill="none" />
  </>,
);
/**
 * The heart has no fill of its own, so it shows solid only when the icon is given one.
 */
export const SavedLoadIcon = drawing(
  'SavedLoadIcon',
  <>
    <Path d={folder} fill="none" />
    <Path d={heart} />
  </>,
);
export const ShareIcon = drawing(
  'ShareIcon',
  <>
    {open('M8.5 10.8l7-4M8.5 13.2l7 4')}
    <Circle cx={6.2} cy={12} r={2.7} />
    <Circle cx={17.8} cy={5.6} r={2.7} />
    <Circle cx={17.8} cy={18.4} r={2.7} />
  </>,
);
export const BackhaulsIcon = drawing(
  'BackhaulsIcon',
  open('M4 8h11.5a4.5 4.5 0 0 1 0 9H7M7.8 4.2 4 8l3.8 3.8M10.5 20.5 7 17l3.5-3.5'),
);
/**
 * The lines break off at the knobs: the upper knob spans 14.2 - 2.5 = 11.7 to 16.7, just where the
 * strokes end and resume. Move a knob and its line together.
 */
export const FilterIcon = drawing(
  'FilterIcon',
  <>
    {open('M3.5 7h8.2M16.7 7h3.8M3.5 17h3.8M12.3 17h8.2')}
    <Circle cx={14.2} cy={7} r={2.5} />
    <Circle cx={9.8} cy={17} r={2.5} />
  </>,
);
/**
 * The days are strokes 0.1 long, which need round line caps to appear as dots.
 */
export const CalendarIcon = drawing(
  'CalendarIcon',
  <>
    <Rect height={15} rx={1.8} width={17} x={3.5} y={5.5} />
    {open('M3.5 10h17M8 3.2v4M16 3.2v4')}
    {open('M8 14h.1M12 14h.1M16 14h.1M8 17h.1M12 17h.1')}
  </>,
);
export const ClockIcon = drawing(
  'ClockIcon',
  <>
    <Circle cx={12} cy={12} r={8.8} />
    {open('M12 7v5.2l3.4 2')}
  </>,
);
export const TrashCanIcon = drawing(
  'TrashCanIcon',
  <>
    <Path d="M5.8 6.5h12.4l-.8 12.6a1.6 1.6 0 0 1-1.6 1.5H8.2a1.6 1.6 0 0 1-1.6-1.5Z" />
    {open('M3.8 6.5h16.4M9 6.3V4.6A1.2 1.2 0 0 1 10.2 3.4h3.6A1.2 1.2 0 0 1 15 4.6v1.7M10 10.5v6M14 10.5v6')}
  </>,
);
/**
 * The fold starts and ends at 20, 14.5 and 14, 20.5, the two ends of the cut corner in the sheet.
 */
export const NoteIcon = drawing(
  'NoteIcon',
  <>
    <Path d="M5.5 3.5h13A1.5 1.5 0 0 1 20 5v9.5l-6 6H5.5A1.5 1.5 0 0 1 4 19V5a1.5 1.5 0 0 1 1.5-1.5Z" />
    {open('M20 14.5h-4.5a1.5 1.5 0 0 0-1.5 1.5v4.5M8 8.5h8M8 12h4.5')}
  </>,
);
/**
 * The meridian is a closed curve, yet it goes through open so that a fill colours the globe only
 * once, beneath the lines.
 */
export const AvailabilityIcon = drawing(
  'AvailabilityIcon',
  <>
    <Circle cx={12} cy={12} r={8.8} />
    {open(
      'M3.2 12h17.6M12 3.2c2.6 2.4 3.8 5.3 3.8 8.8s-1.2 6.4-3.8 8.8c-2.6-2.4-3.8-5.3-3.8-8.8S9.4 5.6 12 3.2Z',
    )}
  </>,
);

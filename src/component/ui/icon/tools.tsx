/*
 * Line icons built from SVG shapes, each handed to `drawing` together with its own name. Strokes
 * that do not close go through `open`, while closed outlines are plain `Path` or `Circle`
 * elements. Icons of several shapes wrap them in a fragment, so that they reach `drawing` as one
 * argument.
 */
import { Circle, Path } from 'react-native-svg';
import { drawing } from './drawing';
import { open } from './open';

export const SignOutIcon = drawing(
  'SignOutIcon',
  open(
    'M14 7.5V5a1.5 1.5 0 0 0-1.5-1.5H5.5A1.5 1.5 0 0 0 4 5v14a1.5 1.5 0 0 0 1.5 1.5h7A1.5 1.5 0 0 0 14 19v-2.5M9 12h12M17.5 8.5 21 12l-3.5 3.5',
  ),
);
/**
 * The closing `h.01` is a line of almost no length: it shows as the dot of the question mark only
 * through the width and the caps of the stroke.
 */
export const HelpIcon = drawing(
  'HelpIcon',
  <>
    <Circle cx={12} cy={12} r={8.8} />
    {open('M9.4 9.6a2.7 2.7 0 1 1 4.1 2.3c-.9.6-1.5 1.1-1.5 2.1M12 16.9h.01')}
  </>,
);
/**
 * The outline runs from y 3.3 to 19.7, so its middle is 11.5, and the hub sits there instead of at
 * 12.
 */
export const SettingsIcon = drawing(
  'SettingsIcon',
  <>
    <Path d="M10.3 3.3h3.4l.5 2.5 1.7 1 2.4-.9 1.7 3-1.9 1.6v2l1.9 1.6-1.7 3-2.4-.9-1.7 1-.5 2.5h-3.4l-.5-2.5-1.7-1-2.4.9-1.7-3 1.9-1.6v-2L4 8.9l1.7-3 2.4.9 1.7-1Z" />
    <Circle cx={12} cy={11.5} r={2.8} />
  </>,
);
export const RoadsideAssistanceIcon = drawing(
  'RoadsideAssistanceIcon',
  <Path d="M14.8 4A5.3 5.3 0 0 0 8.6 11l-5 5a2.1 2.1 0 0 0 0 3 2.1 2.1 0 0 0 3 0l5.2-5.1A5.3 5.3 0 0 0 18.7 7.7l-3 3-2.8-.8-.8-2.8Z" />,
);
export const TruckingAuthorityIcon = drawing(
  'TruckingAuthorityIcon',
  <>
    <Path d="M12 3l7.5 2.7v5.6c0 4.4-3 7.9-7.5 9.7-4.5-1.8-7.5-5.3-7.5-9.7V5.7Z" />
    {open('M8.5 11.8l2.5 2.5 4.5-4.7')}
  </>,
);

import { Circle, Path, Rect } from 'react-native-svg';
import { drawing } from './drawing';
import { open } from './open';

export const SignOutIcon = drawing(
  'SignOutIcon',
  open(
    'M14 7.5V5a1.5 1.5 0 0 0-1.5-1.5H5.5A1.5 1.5 0 0 0 4 5v14a1.5 1.5 0 0 0 1.5 1.5h7A1.5 1.5 0 0 0 14 19v-2.5M9 12h12M17.5 8.5 21 12l-3.5 3.5',
  ),
);
export const HelpIcon = drawing(
  'HelpIcon',
  <>
    <Circle cx={12} cy={12} r={8.8} />
    {open('M9.4 9.6a2.7 2.7 0 1 1 4.1 2.3c-.9.6-1.5 1.1-1.5 2.1M12 16.9h.01')}
  </>,
);
export const SupportIcon = drawing(
  'SupportIcon',
  <>
    <Rect height={6} rx={1.5} width={3.7} x={3.3} y={12} />
    <Rect height={6} rx={1.5} width={3.7} x={17} y={12} />
    {open('M5 12v-.8a7 7 0 0 1 14 0v.8M18.8 18v.6a2.2 2.2 0 0 1-2.2 2.2H13')}
  </>,
);
export const SettingsIcon = drawing(
  'SettingsIcon',
  <>
    <Path d="M10.3 3.3h3.4l.5 2.5 1.7 1 2.4-.9 1.7 3-1.9 1.6v2l1.9 1.6-1.7 3-2.4-.9-1.7 1-.5 2.5h-3.4l-.5-2.5-1.7-1-2.4.9-1.7-3 1.9-1.6v-2L4 8.9l1.7-3 2.4.9 1.7-1Z" />
    <Circle cx={12} cy={11.5} r={2.8} />
  </>,
);
export const DarkModeIcon = drawing(
  'DarkModeIcon',
  <Path d="M20.3 14.3A8.7 8.7 0 0 1 9.7 3.7a8.7 8.7 0 1 0 10.6 10.6Z" />,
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
export const ScreenSharingIcon = drawing(
  'ScreenSharingIcon',
  <>
    <Rect height={18} rx={2} width={11} x={6.5} y={3} />
    {open('M10.7 18h2.6M12 14V8M9.5 10.5 12 8l2.5 2.5')}
  </>,
);

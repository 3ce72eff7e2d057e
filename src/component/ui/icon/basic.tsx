/*
 * Draws the general signs of the screens: eyes, dots, crosses and warnings. Shapes needed twice
 * are kept as constants, which several drawings can share because React elements are immutable.
 * Colours set on a drawing are inherited by its shapes and can be replaced by the caller; those
 * set on a shape itself, such as the white mark of the solid badge, stay.
 */
import { Circle, Line, Path } from 'react-native-svg';
import { Color } from '@/component/ui/theme/colors';
import { drawing } from './drawing';
import { open } from './open';

const eye = (
  <Path d="M2.5 12C4.4 8.2 7.9 5.8 12 5.8s7.6 2.4 9.5 6.2c-1.9 3.8-5.4 6.2-9.5 6.2S4.4 15.8 2.5 12Z" />
);
const dots = (
  <>
    <Circle cx={12} cy={5} r={2} />
    <Circle cx={12} cy={12} r={2} />
    <Circle cx={12} cy={19} r={2} />
  </>
);
const cross = <Path d="M6 6l12 12M18 6 6 18" />;

export const EyeIcon = drawing(
  'EyeIcon',
  <>
    {eye}
    <Circle cx={12} cy={12} r={2.8} />
  </>,
);
export const EyeSlashIcon = drawing(
  'EyeSlashIcon',
  <>
    {eye}
    <Circle cx={12} cy={12} r={2.8} />
    <Line x1={4.5} x2={19.5} y1={19.5} y2={4.5} />
  </>,
);

/**
 * The dots are filled, not outlined, so a caller recolours them with `fill`; a `stroke` would add
 * a ring around each.
 */
export const MoreVerticalIcon = drawing('MoreVerticalIcon', dots, { fill: Color.GRAY_STORM, stroke: 'none' });
export const MoreVerticalWhiteIcon = drawing('MoreVerticalWhiteIcon', dots, {
  fill: Color.WHITE,
  stroke: 'none',
});

export const ModalCloseIcon = drawing('ModalCloseIcon', cross);
export const CloseIcon = drawing('CloseIcon', cross);

/**
 * The slash ends on the circle: at 45 degrees a radius of 8 reaches about 5.65 each way, so it
 * runs from 6.35 to 17.65.
 */
export const ErrorBannerIcon = drawing(
  'ErrorBannerIcon',
  <>
    <Circle cx={12} cy={12} r={8} />
    <Line x1={6.35} x2={17.65} y1={17.65} y2={6.35} />
  </>,
  { stroke: Color.RED_APPLE, strokeWidth: 1.2 },
);
/**
 * A line of .01 with round ends shows as a dot as wide as the stroke.
 */
export const InfoIcon = drawing(
  'InfoIcon',
  <>
    <Circle cx={12} cy={12} r={9} />
    {open('M12 11.2v5.3M12 7.7h.01')}
  </>,
);
export const WarningIcon = drawing(
  'WarningIcon',
  <>
    <Path d="M10.5 4.4 3 17.6A1.75 1.75 0 0 0 4.5 20.2h15a1.75 1.75 0 0 0 1.5-2.6L13.5 4.4a1.75 1.75 0 0 0-3 0Z" />
    {open('M12 9.4v4.4M12 17h.01')}
  </>,
  { stroke: Color.ORANGE_PUMPKIN },
);

/** Solid, for places too small for an outline. */
export const WarningBadgeIcon = drawing(
  'WarningBadgeIcon',
  <>
    <Path d="M10.5 4.4 3 17.6A1.75 1.75 0 0 0 4.5 20.2h15a1.75 1.75 0 0 0 1.5-2.6L13.5 4.4a1.75 1.75 0 0 0-3 0Z" />
    <Path d="M12 9.2v4.6M12 17h.01" fill="none" stroke={Color.WHITE} strokeWidth={2} />
  </>,
  { fill: Color.MAIN_ORANGE, stroke: Color.MAIN_ORANGE },
);

/*
 * Defines line icons for rates, payments and fuel, built once at load from fixed elements passed
 * to drawing. Bodies such as a card or a gauge inherit the icon's fill, and the markings on them
 * go through open so that they remain lines.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { drawing } from './drawing';
import { open } from './open';

/**
 * Draws a dollar sign around the given point. Only the two M commands use x and y and the rest is
 * relative, so the sign moves as one. For 12, 12 the curve starts at 14.3, 10 and the bar runs
 * from y 7.4 to 16.8.
 */
const dollar = (x: number, y: number) =>
  open(
    `M${x + 2.3} ${y - 2}c-.4-.9-1.3-1.3-2.3-1.3-1.4 0-2.4.7-2.4 1.8 0 2.4 4.8.8 4.8 3.2 0 1.1-1 1.8-2.4 1.8-1.1 0-2.1-.5-2.5-1.5M${x} ${y - 4.6}v9.4`,
  );

export const DollarIcon = drawing(
  'DollarIcon',
  <>
    <Circle cx={12} cy={12} r={8.8} />
    {dollar(12, 12)}
  </>,
);
/**
 * A lower-case m at the start of a path counts as absolute, so the hammer's head begins at 12.2,
 * 3.6.
 */
export const BidIcon = drawing(
  'BidIcon',
  <>
    <Path d="m12.2 3.6 4.7 4.7-3.7 3.7-4.7-4.7Z" />
    {open('M11.3 2.7l6.5 6.5M7.6 6.4l6.5 6.5M10.8 9.7 3.9 16.6a1.5 1.5 0 0 0 2.1 2.1l6.9-6.9M12.5 20.5h8')}
  </>,
);
export const CreditRatingIcon = drawing(
  'CreditRatingIcon',
  <>
    {open(
      'M8.8 3.8A8.8 8.8 0 0 0 7.5 19.6M15.2 20.2A8.8 8.8 0 0 0 16.5 4.4M5.3 20.3l2.4-.5-.5-2.5M18.7 3.7l-2.4.5.5 2.5',
    )}
    <Path d="M12.6 7.3 8.8 12.8h2.9l-.4 3.9 3.9-5.5h-2.9Z" />
  </>,
);
export const RateCheckIcon = drawing(
  'RateCheckIcon',
  <>
    <Path d="M3.3 17.8a8.9 8.9 0 1 1 17.4 0Z" />
    {open('M12 15.3l3.3-5M6.7 14.5h.1M8.3 10.7h.1M12 9h.1M17.3 14.5h.1')}
  </>,
);
/**
 * The display is a closed rectangle but is drawn with open, which keeps it from being filled like
 * the case.
 */
export const ProfitCalculatorIcon = drawing(
  'ProfitCalculatorIcon',
  <>
    <Rect height={17.5} rx={1.8} width={13.5} x={5.25} y={3.25} />
    {open('M8.5 6.7h7v3h-7ZM8.6 13.2h.1M12 13.2h.1M15.4 13.2h.1M8.6 17h.1M12 17h.1M15.4 17h.1')}
  </>,
);
/**
 * The hose begins at x 14, the right side of the pump body, and has to move with it.
 */
export const FuelAdvanceIcon = drawing(
  'FuelAdvanceIcon',
  <>
    <Path d="M4.5 20.5V5A1.5 1.5 0 0 1 6 3.5h6.5A1.5 1.5 0 0 1 14 5v15.5Z" />
    {open(
      'M3 20.5h12.5M7 6.8h4.5v3.7H7ZM14 12h1.5a1.5 1.5 0 0 1 1.5 1.5v3a1.65 1.65 0 0 0 3.3 0V9.3L17.2 6.2',
    )}
  </>,
);
/**
 * The circle marks the middle of the note: 7 + 14.5 / 2 = 14.25 and 6.5 + 11 / 2 = 12.
 */
export const GetPaidFasterIcon = drawing(
  'GetPaidFasterIcon',
  <>
    <Rect height={11} rx={1.5} width={14.5} x={7} y={6.5} />
    <Circle cx={14.25} cy={12} r={2.4} />
    {open('M4.5 8.5H2.5M4.5 12H3.2M4.5 15.5H2.5')}
  </>,
);
export const FuelCardIcon = drawing(
  'FuelCardIcon',
  <>
    <Rect height={13.5} rx={1.8} width={18.5} x={2.75} y={5.25} />
    {open('M2.75 9.5h18.5M6 14.8h4M15.5 14.8h2.5')}
  </>,
);
/**
 * Made of lines alone, so a fill changes nothing. The dashes lengthen from 2.5 to 3 towards the
 * bottom, which gives the road its depth.
 */
export const MileageIcon = drawing(
  'MileageIcon',
  <>{open('M8.8 3.8 5 20.5M15.2 3.8 19 20.5M12 4.5v2.5M12 10.7v2.8M12 17.2v3')}</>,
);

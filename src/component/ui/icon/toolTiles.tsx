/*
 * Builds the icons for tool tiles, whose colours depend on the theme. The tile function splits a
 * drawing into a body, which inherits fill and stroke, and optional lines outside it, which use
 * currentColor. At render time the wrapper picks the value behind currentColor from the caller's
 * own props, so the elements themselves can be created once at load.
 */
import type { ReactNode } from 'react';
import { Circle, Path, Rect } from 'react-native-svg';
import { useDarkMode } from '@/component/ui/theme/useTheme';
import { type Drawing, drawing } from './drawing';

/**
 * Tiles paint their drawings as dark shapes with white lines by day, and as light lines at night.
 * Lines outside the shape must therefore change sides with the theme.
 */
const tile = (displayName: string, body: ReactNode, outside?: string): Drawing => {
  // The outside lines are painted first, so the body covers them wherever the two overlap. Without
  // an outside path only the body is drawn.
  const Day = drawing(
    displayName,
    <>
      {outside && <Path d={outside} fill="none" stroke="currentColor" />}
      {body}
    </>,
  );
  // Dark mode takes the stroke colour and light mode the fill. Both are read from the caller's
  // props, so leaving one out makes color undefined in that theme. The hook has to run here,
  // inside a component, and color follows the spread so that it wins over one passed in.
  const Tile: Drawing = props => <Day {...props} color={useDarkMode() ? props.stroke : props.fill} />;
  Tile.displayName = displayName;
  return Tile;
};

/**
 * For lines on top of the body: they keep the icon's stroke and must not be filled, even when the
 * path is closed.
 */
const details = (d: string) => <Path d={d} fill="none" />;

/**
 * The hose starts at 15.5, just past the body's edge at 15, because it belongs to the outside
 * lines and changes colour with the theme.
 */
export const FuelAdvanceTile = tile(
  'FuelAdvanceTile',
  <>
    <Path d="M3.5 21.3V4.5A1.8 1.8 0 0 1 5.3 2.7h7.9A1.8 1.8 0 0 1 15 4.5v16.8Z" />
    {details('M6.8 6.8h4.9v3.7H6.8Z')}
  </>,
  'M15.5 12h.5a1.5 1.5 0 0 1 1.5 1.5v3a1.65 1.65 0 0 0 3.3 0V9.3l-3.1-3.1',
);
/**
 * The rings's centre 14.3, 12 is the middle of the note: 6.3 + 16 / 2 and 5.5 + 13 / 2.
 */
export const GetPaidFasterTile = tile(
  'GetPaidFasterTile',
  <>
    <Rect height={13} rx={2} width={16} x={6.3} y={5.5} />
    <Circle cx={14.3} cy={12} fill="none" r={2.6} />
  </>,
  'M4.5 8.5h-2M4.5 12H3.2M4.5 15.5h-2',
);
/**
 * Has no outside path, since the needle and dots lie within the gauge and keep the stroke colour
 * in both themes.
 */
export const RateCheckTile = tile(
  'RateCheckTile',
  <>
    <Path d="M2.5 18.5a9.7 9.7 0 1 1 19 0Z" />
    {details('M12 15.5l3.3-5M6.7 14.7h.1M8.3 10.7h.1M12 9h.1M17.3 14.7h.1')}
  </>,
);
export const DarkModeTile = tile(
  'DarkModeTile',
  <Path d="M20.8 14.5A9.3 9.3 0 0 1 9.5 3.2a9.3 9.3 0 1 0 11.3 11.3Z" />,
  'M17 3.5v4M15 5.5h4',
);
export const LoadAvailabilityTile = tile(
  'LoadAvailabilityTile',
  <>
    <Circle cx={12} cy={12} r={9.5} />
    {details('M3 12h18M12 3c2.6 2.4 3.8 5.5 3.8 9s-1.2 6.6-3.8 9c-2.6-2.4-3.8-5.5-3.8-9S9.4 5.4 12 3Z')}
  </>,
);
export const ProfitCalculatorTile = tile(
  'ProfitCalculatorTile',
  <>
    <Rect height={19} rx={2.5} width={15} x={4.5} y={2.5} />
    {details('M8.2 6.5h7.6v3H8.2ZM8.6 13.2h.1M12 13.2h.1M15.4 13.2h.1M8.6 17.2h.1M12 17.2h.1M15.4 17.2h.1')}
  </>,
);
/** Beside the tools that a partner runs. */
export const PartnerTile = tile(
  'PartnerTile',
  <>
    <Circle cx={12} cy={12} r={9.5} />
    {details('M8 8.5l4 7.5 4-7.5')}
  </>,
);
/**
 * The plus is centred on 18.5, 20.5, clear of the pin, and reaches down to y 23.5, so little room
 * is left below it.
 */
export const LocationSearchTile = tile(
  'LocationSearchTile',
  <>
    <Path d="M10.5 20c4.3-4.2 6.8-7.5 6.8-10.8a6.8 6.8 0 0 0-13.6 0c0 3.3 2.5 6.6 6.8 10.8Z" />
    <Circle cx={10.5} cy={9.2} fill="none" r={2.5} />
  </>,
  'M15.5 20.5h6M18.5 17.5v6',
);
/**
 * The four corner brackets surround the parcel without touching it, so they have to be outside
 * lines.
 */
export const NearbyLoadsTile = tile(
  'NearbyLoadsTile',
  <>
    <Path d="M12 4.5 19 8.3v7.9L12 20l-7-3.8V8.3Z" />
    {details('M5.3 8.6 12 12.2l6.7-3.6M12 12.2v7.3')}
  </>,
  'M2.5 6V3.5H5M21.5 6V3.5H19M2.5 18v2.5H5M21.5 18v2.5H19',
);
/**
 * The wheels inherit fill and stroke like the body and come last, to cover its lower edge at y
 * 18.5.
 */
export const TruckPostingTile = tile(
  'TruckPostingTile',
  <>
    <Path d="M1.8 8.5A1.5 1.5 0 0 1 3.3 7H14v11.5H1.8Z" />
    <Path d="M14 10.5h4a1.5 1.5 0 0 1 1.2.6l2.7 3.5a1.5 1.5 0 0 1 .3.9v3H14Z" />
    <Circle cx={6.8} cy={18.7} r={2.3} />
    <Circle cx={17.5} cy={18.7} r={2.3} />
  </>,
  'M4.5 4a7 7 0 0 1 7 0',
);

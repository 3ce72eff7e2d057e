/*
 * Defines line icons for places, maps and routes, made once at load by passing fixed elements to
 * drawing. Most rely on what drawing sets by itself; the third argument changes that where an icon
 * needs a thinner line, or a smaller canvas with its own colour, as the two lane markers do.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { Color } from '@/component/ui/theme/colors';
import { drawing } from './drawing';
import { open } from './open';

export const LocationPinIcon = drawing(
  'LocationPinIcon',
  <>
    <Path d="M12 21.3c4.4-4.3 6.8-7.8 6.8-11.3a6.8 6.8 0 0 0-13.6 0c0 3.5 2.4 7 6.8 11.3Z" />
    <Circle cx={12} cy={10} r={2.5} />
  </>,
);
/**
 * The four ticks touch the ring, since 12 - 6.7 = 5.3 is where the upper one ends.
 */
export const CurrentLocationIcon = drawing(
  'CurrentLocationIcon',
  <>
    <Circle cx={12} cy={12} r={6.7} />
    <Circle cx={12} cy={12} r={2.4} />
    {open('M12 2.5v2.8M12 18.7v2.8M2.5 12h2.8M18.7 12h2.8')}
  </>,
);
export const HomeLocationIcon = drawing(
  'HomeLocationIcon',
  <>
    <Path d="M3.8 10.3 12 3.5l8.2 6.8v8.7a1.5 1.5 0 0 1-1.5 1.5H5.3A1.5 1.5 0 0 1 3.8 19Z" />
    {open('M9.3 20.5v-6.3h5.4v6.3')}
  </>,
);
/**
 * The map outline is left open at the lower right for the hand, and the thinner line keeps the
 * small shapes apart.
 */
export const StatesRegionsIcon = drawing(
  'StatesRegionsIcon',
  <>
    {open('M9.4 17.2 8.2 16.8 2.8 18.8V6.4l5.4-2 5.6 2 5.4-2v5.2M8.2 4.4v12.4M13.8 6.4v3')}
    <Path d="M14.1 17.6v-5.2a1.25 1.25 0 0 1 2.5 0v3.2l3.3.7a1.7 1.7 0 0 1 1.3 1.9l-.3 1.9a1.7 1.7 0 0 1-1.7 1.4h-2.9a1.9 1.9 0 0 1-1.5-.7l-2.6-3.2a1.1 1.1 0 0 1 1.6-1.5Z" />
  </>,
  { strokeWidth: 1.3 },
);
/**
 * The road starts at 5.7 + 2.5 = 8.2 and ends at 18.3 - 2.5 = 15.8, on the edges of the two
 * circles. Its bends have radius 3.25, half the 6.5 between the rows.
 */
export const RouteIcon = drawing(
  'RouteIcon',
  <>
    {open('M8.2 18.5h8.3a3.25 3.25 0 0 0 0-6.5h-9a3.25 3.25 0 0 1 0-6.5h8.3')}
    <Circle cx={5.7} cy={18.5} r={2.5} />
    <Circle cx={18.3} cy={5.5} r={2.5} />
  </>,
);
export const ExpandMapIcon = drawing('ExpandMapIcon', open('M14 4h6v6M20 4l-7 7M10 20H4v-6M4 20l7-7'));

/** Beside the first and the last place of a lane. */
export const OriginMarkerIcon = drawing('OriginMarkerIcon', <Circle cx={8} cy={8} fill="none" r={4.75} />, {
  width: 16,
  height: 16,
  viewBox: '0 0 16 16',
  stroke: Color.GRAY_STONE,
});
/**
 * The square is centred on 8, 8, like the origin circle, so the two markers align when stacked.
 */
export const DestinationMarkerIcon = drawing(
  'DestinationMarkerIcon',
  <Rect fill="none" height={9} rx={1.2} width={9} x={3.5} y={3.5} />,
  { width: 16, height: 16, viewBox: '0 0 16 16', stroke: Color.MAIN_ORANGE },
);

/*
 * Turns a colour palette into small pictures of states and offers, such as a failed upload, a
 * waiting update or a finished task. Each export hands illustration a name and a function from
 * palette to SVG elements, so no colour is fixed here. Elements paint in source order, and a later
 * one covers what lies under it. Except in the last picture, Disc comes first, and its centre at
 * 68, 68 is the point the rest is laid out around.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { illustration } from './illustration';
import { Disc, Phone, Pin, Seal, Sheet } from './shapes';

export const ErrorIcon = illustration('ErrorIcon', palette => (
  <>
    <Disc palette={palette} />
    <Path d="M68 82v34M50 116h36" stroke={palette.line} />
    <Path
      d="M63.8 19.7a6 6 0 0 1 8.4 0l28 28a6 6 0 0 1 0 8.5l-28 28a6 6 0 0 1-8.4 0l-28-28a6 6 0 0 1 0-8.5Z"
      fill={palette.orange}
      stroke={palette.line}
    />
    <Path d="M68 36v19M68 66h.1" stroke={palette.line} strokeWidth={5} />
  </>
));

/**
 * The board is drawn twice: once filled, then as an outline over the orange stripes so that its
 * edge stays whole. The second Rect needs an inherited fill of none, since the SVG default of
 * black would hide the stripes.
 */
export const MaintenanceIcon = illustration('MaintenanceIcon', palette => (
  <>
    <Disc palette={palette} />
    <Path d="M34 58v52M84 58v52M26 110h16M76 110h16" stroke={palette.line} />
    <Rect fill={palette.paper} height={20} rx={3} stroke={palette.line} width={78} x={20} y={46} />
    <Path d="M30 47.3h12L32 64.8H21.2ZM54 47.3h12L56 64.8H44ZM78 47.3h12L80 64.8H68Z" fill={palette.orange} />
    <Rect height={20} rx={3} stroke={palette.line} width={78} x={20} y={46} />
    <Circle cx={34} cy={39} fill={palette.red} r={6} stroke={palette.line} />
    <Circle cx={84} cy={39} fill={palette.red} r={6} stroke={palette.line} />
    <Path d="M99 66h7l9 40H90Z" fill={palette.orange} stroke={palette.line} />
    <Path d="M96.5 80h12l2.2 10H94.3Z" fill={palette.mark} stroke={palette.line} />
    <Path d="M84 110h37" stroke={palette.line} />
  </>
));

/**
 * The three faces of the plane meet at 112, 30 and share the edges to 58, 79 and 62, 106. Move a
 * shared corner in both faces, or a gap opens between them.
 */
export const SentIcon = illustration('SentIcon', palette => (
  <>
    <Disc palette={palette} />
    <Path d="M112 30 26 62l32 17Z" fill={palette.paper} stroke={palette.line} />
    <Path d="M112 30 58 79l4 27Z" fill={palette.shade} stroke={palette.line} />
    <Path d="M112 30 62 106l14-18 15 9Z" fill={palette.orange} stroke={palette.line} />
    <Path d="M45 92 33 103M38 82l-14 7M52 102l-7 8" stroke={palette.green} strokeWidth={3} />
  </>
));

/**
 * The triangle mirrors around x 68: its lower corners at 24.6 and 111.4 add up to twice 68.
 */
export const UploadFailedIllustration = illustration('UploadFailedIllustration', palette => (
  <>
    <Disc palette={palette} />
    <Path
      d="M61 31.5 24.6 95A8 8 0 0 0 31.5 107h73a8 8 0 0 0 6.9-12L75 31.5a8 8 0 0 0-14 0Z"
      fill={palette.orange}
      stroke={palette.line}
    />
    <Path d="M68 54v24M68 92h.1" stroke={palette.line} strokeWidth={5.5} />
  </>
));

/**
 * Phone fills x 45 to 91. The green route runs from 46 to 90 with butt caps, because round ones at
 * width 4 would add 2 at both ends and run over the phone's outline.
 */
export const ShareLocationIcon = illustration('ShareLocationIcon', palette => (
  <>
    <Disc palette={palette} />
    <Phone palette={palette} x={44} y={34} />
    <Path
      d="M46 88c14-3 10-13 22-15s12 11 22 8"
      stroke={palette.green}
      strokeWidth={4}
      strokeLinecap="butt"
    />
    <Pin palette={palette} x={68} y={76} />
    <Path
      d="M32 40a44 44 0 0 0 0 30M22 34a56 56 0 0 0 0 42M104 40a44 44 0 0 1 0 30M114 34a56 56 0 0 1 0 42"
      stroke={palette.green}
      strokeWidth={3}
    />
  </>
));

/**
 * Phone is 46 wide with its edge 1 inside the given x, so x 44 puts its middle at 44 + 1 + 23 =
 * 68, in line with the arrow.
 */
export const UpdateAvailableIllustration = illustration('UpdateAvailableIllustration', palette => (
  <>
    <Disc palette={palette} />
    <Phone palette={palette} x={44} y={26} />
    <Path d="M68 48v26M57 64l11 11 11-11M56 86h24" stroke={palette.green} strokeWidth={4} />
  </>
));

/**
 * Repeats the phone and arrow of UpdateAvailableIllustration, so a change there has to be copied
 * here. Seal comes last to cover the phone's upper right corner, and its d is measured from the
 * seal's own centre.
 */
export const UpdateRequiredIllustration = illustration('UpdateRequiredIllustration', palette => (
  <>
    <Disc palette={palette} />
    <Phone palette={palette} x={44} y={26} />
    <Path d="M68 48v26M57 64l11 11 11-11M56 86h24" stroke={palette.green} strokeWidth={4} />
    <Seal color={palette.red} d="M0-7v8M0 7h.1" palette={palette} x={96} y={36} />
  </>
));

/**
 * The hose leaves at x 81, exactly the right side of the pump, and the drop hangs from x 59, the
 * middle between 37 and 81.
 */
export const FuelAdvanceIllustration = illustration('FuelAdvanceIllustration', palette => (
  <>
    <Disc palette={palette} />
    <Path d="M37 106V36a6 6 0 0 1 6-6h32a6 6 0 0 1 6 6v70Z" fill={palette.orange} stroke={palette.line} />
    <Rect fill={palette.paper} height={20} rx={2} stroke={palette.line} width={28} x={45} y={39} />
    <Path d="M81 66h6a6 6 0 0 1 6 6v16a7 7 0 0 0 14 0V57L94 44M28 106h62" stroke={palette.line} />
    <Path d="M59 70c5 6 8 10 8 14a8 8 0 0 1-16 0c0-4 3-8 8-14Z" fill={palette.mark} stroke={palette.line} />
  </>
));

/**
 * The note hides the foot of the sheet, so it has to follow it. Its children take their outline
 * from the group, and the two dots lie at equal distances from the centre 81, 88.
 */
export const GetPaidFasterIllustration = illustration('GetPaidFasterIllustration', palette => (
  <>
    <Disc palette={palette} />
    <Sheet palette={palette} x={33} y={24} />
    <Path d="M42 46h24M42 55h30M42 64h16" stroke={palette.shade} />
    <G stroke={palette.line}>
      <Rect fill={palette.green} height={36} rx={4} width={66} x={48} y={70} />
      <Circle cx={81} cy={88} fill={palette.paper} r={10} />
      <Path d="M57 79h.1M105 97h.1" strokeWidth={4} />
    </G>
    <Path d="M40 78H26M40 88H20M40 98H28" stroke={palette.orange} strokeWidth={3} />
  </>
));

/**
 * Draws its own ground, because Disc reaches to 68 + 60 = 128 and would run off this canvas of
 * 101. The centre 50.5 is half of that size.
 */
export const TaskDoneIllustration = illustration(
  'TaskDoneIllustration',
  palette => (
    <>
      <Circle cx={50.5} cy={50.5} fill={palette.ground} r={48} />
      <Circle cx={50.5} cy={50.5} fill={palette.green} r={34} />
      <Path d="M35 51.5l11 11 21-23" stroke={palette.mark} strokeWidth={6} />
    </>
  ),
  { width: 101, height: 101 },
);

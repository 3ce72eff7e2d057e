/*
 * Draws the pictures for empty lists and blocked loads on the standard square of 136, each
 * starting with a disc as background. Later shapes cover earlier ones, so the order of the
 * elements is part of the picture. The palette is handed on to the shared shapes, which keeps them
 * in the colours of the same theme.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { illustration } from './illustration';
import { Disc, Parcel, Seal, Sheet, Truck } from './shapes';

/**
 * Runs from 12 to 124, centred on 68. The truck pictures place their truck at the same spot, (14,
 * 49), so road and truck have to be moved together.
 */
const road = 'M12 101h112';

/**
 * Painted from back to front: the rear of the folder, the sheet with its lines, then the orange
 * front, which hides the lower part of the sheet.
 */
export const EmptyFolderIcon = illustration('EmptyFolderIcon', palette => (
  <>
    <Disc palette={palette} />
    <Path
      d="M26 44a4 4 0 0 1 4-4h23l9 9h43a4 4 0 0 1 4 4v45H26Z"
      fill={palette.shade}
      stroke={palette.line}
    />
    <Sheet palette={palette} scale={0.9} x={45} y={27} />
    <Path d="M54 52h20M54 60h26" stroke={palette.shade} />
    <Path
      d="M21.5 68.5h93a3 3 0 0 1 2.9 3.7l-6.6 26.6a4 4 0 0 1-3.9 3.2H29.1a4 4 0 0 1-3.9-3.2l-6.6-26.6a3 3 0 0 1 2.9-3.7Z"
      fill={palette.orange}
      stroke={palette.line}
    />
    <Path d="M58 86h20" stroke={palette.mark} strokeWidth={3} />
  </>
));

export const NoLoadsIcon = illustration('NoLoadsIcon', palette => (
  <>
    <Disc palette={palette} />
    <Path d="M36 62h58v38a3 3 0 0 1-3 3H39a3 3 0 0 1-3-3Z" fill={palette.paper} stroke={palette.line} />
    <Path d="M36 62 22 76l18 7 14-13ZM94 62l14 14-18 7-14-13Z" fill={palette.orange} stroke={palette.line} />
    <Path d="M36 62l14-12h30l14 12-18 8H54Z" fill={palette.shade} stroke={palette.line} />
    <Path d="M65 40V28M49 41l-6-9M81 41l6-9" stroke={palette.green} strokeWidth={3} />
    <Path d="M58 92h14" stroke={palette.shade} />
  </>
));

/**
 * The upper parcel stands at 50, midway between the lower two at 31 and 69.
 */
export const BlockedLoadIllustration = illustration('BlockedLoadIllustration', palette => (
  <>
    <Disc palette={palette} />
    <Parcel palette={palette} x={50} y={28} />
    <Parcel palette={palette} x={31} y={64} />
    <Parcel palette={palette} x={69} y={64} />
    <Path d="M22 100.5h92" stroke={palette.line} />
  </>
));

/**
 * The plus is written around its own zero point, 6 units each way; `x` and `y` give its place
 * apart from that.
 */
export const EmptyMyTruck = illustration('EmptyMyTruck', palette => (
  <>
    <Disc palette={palette} />
    <Truck palette={palette} x={14} y={49} />
    <Path d={road} stroke={palette.line} />
    <Seal color={palette.green} d="M0-6v12M-6 0h12" palette={palette} x={104} y={38} />
  </>
));

/**
 * The post stands at 51, the middle of a board that reaches from 28 to 74, and starts at its lower
 * edge, 38.
 */
export const EmptyTruckPosts = illustration('EmptyTruckPosts', palette => (
  <>
    <Disc palette={palette} />
    <Rect fill={palette.paper} height={22} rx={4} stroke={palette.line} width={46} x={28} y={16} />
    <Path d="M51 38v14M37 24h28M37 30h18" stroke={palette.line} />
    <Truck palette={palette} x={14} y={49} />
    <Path d={road} stroke={palette.line} />
  </>
));

export const EmptyExpiredTruckPosts = illustration('EmptyExpiredTruckPosts', palette => (
  <>
    <Disc palette={palette} />
    <Truck palette={palette} x={14} y={49} />
    <Path d={road} stroke={palette.line} />
    <Circle cx={50} cy={32} fill={palette.paper} r={17} stroke={palette.line} />
    <Path d="M50 22v10l7 4" stroke={palette.red} strokeWidth={3} />
  </>
));

/**
 * The green head is painted over the top of the sheet, and the rings over both. The days are
 * strokes of .1 which the round line ends turn into dots 3.5 wide.
 */
export const EmptyScheduledTruckPosts = illustration('EmptyScheduledTruckPosts', palette => (
  <>
    <Disc palette={palette} />
    <Truck palette={palette} x={14} y={49} />
    <Path d={road} stroke={palette.line} />
    <Rect fill={palette.paper} height={30} rx={3} stroke={palette.line} width={34} x={33} y={17} />
    <Path d="M33 20a3 3 0 0 1 3-3h28a3 3 0 0 1 3 3v6H33Z" fill={palette.green} stroke={palette.line} />
    <Path d="M41 13v7M59 13v7" stroke={palette.line} />
    <Path d="M41 33h.1M50 33h.1M59 33h.1M41 40h.1M50 40h.1" stroke={palette.line} strokeWidth={3.5} />
  </>
));

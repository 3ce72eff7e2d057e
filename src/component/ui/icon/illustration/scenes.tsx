/*
 * Draws the large scenes: trucks on a country road, a pointer on a round ground, and a small dark
 * backdrop. The road scenes paint Country first and then stand trees, trucks and coins on its
 * upper road edge at y 216, so that number ties their positions together. Country and Tree get
 * their colours as a prop, since they are plain components and only the function given to
 * illustration receives the palette. DashboardScene differs in taking its ground straight from
 * Color.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Color } from '@/component/ui/theme/colors';
import { illustration, type Palette } from './illustration';
import { Phone, Pin, Truck } from './shapes';

/**
 * The canvas of the road scenes. Country is drawn to fit it exactly: the road is 390 wide and ends
 * at 216 + 44 = 260.
 */
const wide = { width: 390, height: 260 };

/** Hills, the road in front of them and its markings. */
const Country = ({ palette }: { palette: Palette }) => (
  <>
    <Path d="M0 176c50-46 104-52 158-22 40-44 120-62 232-8v114H0Z" fill={palette.ground} />
    <Rect fill={palette.shade} height={44} width={390} x={0} y={216} />
    <Path d="M0 216h390" stroke={palette.line} />
    <Path
      d="M14 238h36M82 238h36M150 238h36M218 238h36M286 238h36M354 238h36"
      stroke={palette.mark}
      strokeWidth={4}
    />
  </>
);

/**
 * The given point is the foot of the trunk, and the tree rises 46 above it, so y 216 plants it on
 * the road edge.
 */
const Tree = ({ palette, x, y }: { palette: Palette; x: number; y: number }) => (
  <G transform={`translate(${x} ${y})`}>
    <Path d="M0 0v-14" stroke={palette.line} />
    <Path d="M0-46 13-14H-13Z" fill={palette.green} stroke={palette.line} />
  </G>
);

/**
 * The dash pattern 1 9 gives a mark every 10 units, which round caps turn into dots. The pins come
 * after the route and cover its ends, as their tips lie within a few units of them. The truck's
 * wheels reach 139 + 50.5 * 1.55, about 217, so it stands on the road.
 */
export const FindBetterLoadsIcon = illustration(
  'FindBetterLoadsIcon',
  palette => (
    <>
      <Country palette={palette} />
      <Tree palette={palette} x={36} y={216} />
      <Tree palette={palette} x={62} y={216} />
      <Path
        d="M96 128c32-34 70-8 96-32s66-36 104-12"
        stroke={palette.green}
        strokeDasharray="1 9"
        strokeWidth={4}
      />
      <Pin palette={palette} scale={0.8} x={96} y={126} />
      <Pin palette={palette} x={300} y={80} />
      <Truck palette={palette} scale={1.55} x={112} y={139} />
      <Tree palette={palette} x={346} y={216} />
    </>
  ),
  wide,
);

/**
 * Stacks coins upwards from the road. Level 0 fills y 203 to 215, just above the road edge at 216,
 * and a step of 12 equals the coin height, so neighbours touch. With count 10 the top coin starts
 * at 203 - 9 * 12 = 95; a count of 0 draws nothing. The index serves as key because coins never
 * change places.
 */
const Coins = ({ palette, x, count }: { palette: Palette; x: number; count: number }) => (
  <>
    {Array.from({ length: count }, (_, level) => (
      <Rect
        key={level}
        fill={palette.orange}
        height={12}
        rx={4}
        stroke={palette.line}
        width={44}
        x={x}
        y={203 - level * 12}
      />
    ))}
  </>
);

/**
 * The stacks are 44 wide and 54 apart, which leaves gaps of 10. The rising line clears the tallest
 * one, whose top is at y 95, so a higher count would run into it.
 */
export const MoreMoneyIcon = illustration(
  'MoreMoneyIcon',
  palette => (
    <>
      <Country palette={palette} />
      <Truck palette={palette} scale={1.25} x={22} y={154} />
      <Coins count={3} palette={palette} x={180} />
      <Coins count={6} palette={palette} x={234} />
      <Coins count={10} palette={palette} x={288} />
      <Path d="M186 138l50-34 26 12 52-50M292 62l24-2 3 24" stroke={palette.green} strokeWidth={5} />
      <Tree palette={palette} x={360} y={216} />
    </>
  ),
  wide,
);

/**
 * Phone at scale 2 spans x 264 to 356. The note and the tick are centred on its middle at 310 and
 * must follow it, because its paper fill would cover them.
 */
export const FasterPaidIcon = illustration(
  'FasterPaidIcon',
  palette => (
    <>
      <Country palette={palette} />
      <Path d="M14 176h34M4 190h38M18 204h26" stroke={palette.orange} strokeWidth={4} />
      <Truck palette={palette} scale={1.4} x={56} y={146} />
      <Phone palette={palette} scale={2} x={262} y={46} />
      <G stroke={palette.line}>
        <Rect fill={palette.green} height={38} rx={4} width={66} x={277} y={92} />
        <Circle cx={310} cy={111} fill={palette.paper} r={10} />
      </G>
      <Path d="M292 154l12 12 24-26" stroke={palette.green} strokeWidth={6} />
      <Path d="M222 118h30M232 104h20M232 132h20" stroke={palette.green} strokeWidth={4} />
    </>
  ),
  wide,
);

/**
 * The dotted quarter circles share the centre 195, 112 with the ground. The extra line runs from
 * the pointer's tip to its inner corner at 184, 123 and makes the fold, so it moves with both
 * points.
 */
export const PointerIcon = illustration(
  'PointerIcon',
  palette => (
    <>
      <Circle cx={195} cy={112} fill={palette.ground} r={104} />
      <Path
        d="M195 34a78 78 0 0 1 78 78M195 190a78 78 0 0 1-78-78"
        stroke={palette.green}
        strokeDasharray="1 9"
        strokeWidth={4}
      />
      <Path d="M252 58 134 106l50 17 17 51Z" fill={palette.orange} stroke={palette.line} strokeWidth={3.5} />
      <Path d="M252 58l-68 65" stroke={palette.line} strokeWidth={3.5} />
    </>
  ),
  { width: 390, height: 224 },
);

/** Calm and dark, because the name and the contact lines of the user stand on it in white. */
export const DashboardScene = illustration(
  'DashboardScene',
  palette => (
    <>
      <Rect fill={Color.GRAY_DARK} height={53} width={90} x={0} y={0} />
      <Circle cx={72} cy={15} fill={palette.orange} opacity={0.35} r={6} />
      <Path d="M0 31c12-9 24-10 36-4 12-11 32-13 54-3v29H0Z" fill={palette.green} opacity={0.25} />
      <Path d="M0 39c16-6 30-5 44 0 14-6 30-7 46-3v17H0Z" fill={palette.green} opacity={0.35} />
    </>
  ),
  { width: 90, height: 53 },
);

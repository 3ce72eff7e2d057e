/*
 * Supplies the shapes that the pictures share. Apart from Disc and Wheel, they take a palette and
 * a position, keep the palette for their colours and pass the rest on to At, which moves and
 * scales them. They are drawn in their own coordinates around or from 0, 0, so one drawing serves
 * at different sizes.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import type { Palette } from './illustration';

/**
 * Shares its name with the component below, which TypeScript allows because types and values live
 * in separate namespaces.
 */
type At = { x: number; y: number; scale?: number; children: ReactNode };

/**
 * Dividing the line width by the scale cancels the scaling, so outlines stay 2.5 wide: at scale 2
 * the group sets 1.25, which is drawn as 2.5. A child with its own strokeWidth does grow, as the
 * truck's stripe does from 5 to 7.5 at scale 1.5. A scale of 0 would divide by zero.
 */
const At = ({ x, y, scale = 1, children }: At) => (
  <G strokeWidth={2.5 / scale} transform={`translate(${x} ${y}) scale(${scale})`}>
    {children}
  </G>
);

/**
 * What x and y mean depends on the shape: the upper left corner for Truck, Parcel, Phone and
 * Sheet, but the tip for Pin.
 */
type Props = { palette: Palette; x: number; y: number; scale?: number };

/**
 * Takes no position, so a picture that uses it has to be laid out around 68, 68.
 */
export const Disc = ({ palette }: { palette: Palette }) => (
  <Circle cx={68} cy={68} fill={palette.ground} r={60} />
);

const Wheel = ({ palette, cx, cy }: { palette: Palette; cx: number; cy: number }) => (
  <>
    <Circle cx={cx} cy={cy} fill={palette.line} r={6.5} />
    <Circle cx={cx} cy={cy} fill={palette.shade} r={2.5} />
  </>
);

/** Truck and trailer from the side, 108 wide and 52 high, heading right. */
export const Truck = ({ palette, ...at }: Props) => (
  <At {...at}>
    <G stroke={palette.line}>
      <Rect fill={palette.paper} height={34} rx={3} width={72} x={1} y={3} />
      <Path d="M1 26h72" stroke={palette.orange} strokeWidth={5} strokeLinecap="butt" />
      <Rect height={34} rx={3} width={72} x={1} y={3} />
      <Path d="M1 42h76" />
      <Path d="M77 10h13a4 4 0 0 1 3.5 2.1L100 24l5.3 2.6A3 3 0 0 1 107 29.3V42H77Z" fill={palette.green} />
      <Path d="M83 16h6.3l4.2 8H83Z" fill={palette.paper} />
    </G>
    <Wheel cx={14} cy={44} palette={palette} />
    <Wheel cx={30} cy={44} palette={palette} />
    <Wheel cx={92} cy={44} palette={palette} />
  </At>
);

/** A closed parcel, 36 square. */
export const Parcel = ({ palette, ...at }: Props) => (
  <At {...at}>
    <Rect fill={palette.paper} height={34} rx={3} stroke={palette.line} width={34} x={1} y={1} />
    <Path d="M13 1h10v12l-5-3.5L13 13Z" fill={palette.orange} stroke={palette.line} />
    <Path d="M7 28h8" stroke={palette.line} />
  </At>
);

/** A map pin whose tip is the point given. */
export const Pin = ({ palette, ...at }: Props) => (
  <At {...at}>
    <Path
      d="M0 0C-13-13.5-19-22-19-32a19 19 0 0 1 38 0C19-22 13-13.5 0 0Z"
      fill={palette.orange}
      stroke={palette.line}
    />
    <Circle cx={0} cy={-32} fill={palette.mark} r={7} stroke={palette.line} />
  </At>
);

/** A phone, 46 by 84; its screen is drawn by whoever uses it. */
export const Phone = ({ palette, ...at }: Props) => (
  <At {...at}>
    <Rect fill={palette.paper} height={82} rx={7} stroke={palette.line} width={46} x={1} y={1} />
    <Path d="M19 7.5h10M20 77h8" stroke={palette.line} />
  </At>
);

/** A sheet of paper with a folded corner, 50 by 62. */
export const Sheet = ({ palette, ...at }: Props) => (
  <At {...at}>
    <Path
      d="M4 1h30l15 15v42a3 3 0 0 1-3 3H4a3 3 0 0 1-3-3V4a3 3 0 0 1 3-3Z"
      fill={palette.paper}
      stroke={palette.line}
    />
    <Path d="M34 1v12a3 3 0 0 0 3 3h12Z" fill={palette.shade} stroke={palette.line} />
  </At>
);

/**
 * Here x and y give the centre of the mark. The path d is drawn from that centre too, with
 * negative y upwards, and has to stay within the radius of 15.
 */
type SealProps = Props & { color: string; d: string };

/** A round mark that says how the thing beside it stands. */
export const Seal = ({ palette, color, d, ...at }: SealProps) => (
  <At {...at}>
    <Circle cx={0} cy={0} fill={color} r={15} stroke={palette.line} />
    <Path d={d} stroke={palette.mark} strokeWidth={3} />
  </At>
);

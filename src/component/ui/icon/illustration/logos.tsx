/*
 * Draws logos and map tiles as vector pictures, with lettering set as SVG text. The sign of the
 * main logo has fixed colours and looks the same by day and by night; the other parts take theirs
 * from the palette. Words stand at fixed positions and are not measured, so a longer text or a
 * larger size also needs a wider view box.
 */
import { Circle, G, Path, Rect, Text } from 'react-native-svg';
import { Color } from '@/component/ui/theme/colors';
import { FontFamily } from '@/component/ui/theme/tokens';
import { illustration, type Palette } from './illustration';

/**
 * The dashes need flat ends: round ones would add 1 unit at each end and shrink the first gap from
 * 3.5 to 1.5.
 */
const Mark = () => (
  <>
    <Rect fill={Color.GREEN_MAIN} height={48} rx={11} width={48} x={0} y={0} />
    <Path d="M10 10h28v8H10Z" fill={Color.WHITE} />
    <Path d="M20.5 18h7L33 40H15Z" fill={Color.WHITE} />
    <Path d="M24 21v3M24 27.5v3.5M24 35v3.5" stroke={Color.GREEN_MAIN} strokeLinecap="butt" strokeWidth={2} />
  </>
);

type WordProps = { palette: Palette; x: number; y: number; size: number; children: string; color?: string };

/**
 * `y` is the baseline of the text. `palette` has to stand before `color` in the parameters,
 * because the default for `color` reads it.
 */
const Word = ({ palette, x, y, size, children, color = palette.line }: WordProps) => (
  <Text fill={color} fontFamily={FontFamily.Bold} fontSize={size} stroke="none" x={x} y={y}>
    {children}
  </Text>
);

/**
 * The word starts at 60, 12 after the sign. A caller's width of 90 gives a height of 24.
 */
export const Logo = illustration(
  'Logo',
  palette => (
    <>
      <Mark />
      <Word palette={palette} size={34} x={60} y={36}>
        Trelvix
      </Word>
    </>
  ),
  { width: 180, height: 48 },
);

export const VavoravFundingLogo = illustration(
  'VavoravFundingLogo',
  palette => (
    <>
      <Path d="M4 5l8.5 19L21 5" stroke={palette.orange} strokeWidth={5} />
      <Word palette={palette} size={13} x={28} y={14}>
        Vavorav
      </Word>
      <Word color={palette.orange} palette={palette} size={11} x={28} y={26}>
        Funding
      </Word>
    </>
  ),
  { width: 100, height: 29 },
);

export const TransCreditLogo = illustration(
  'TransCreditLogo',
  palette => (
    <>
      <Circle cx={13} cy={14.5} r={9.5} stroke={palette.green} strokeWidth={4} />
      <Path d="M9 14.5l3.5 3.5L25 4" stroke={palette.green} strokeWidth={4} />
      <Word palette={palette} size={13} x={30} y={20}>
        TransCredit
      </Word>
    </>
  ),
  { width: 106, height: 29 },
);

/**
 * The thinner line of 1.5 keeps the frame inside the view box: its outer edge runs from 0.25 to
 * 35.75 across.
 */
export const TiaLogo = illustration(
  'TiaLogo',
  palette => (
    <>
      <Rect height={17} rx={3} stroke={palette.green} strokeWidth={1.5} width={34} x={1} y={1.5} />
      <Word color={palette.green} palette={palette} size={11} x={8.5} y={14}>
        TIA
      </Word>
    </>
  ),
  { width: 36, height: 20 },
);

/** A tile of a map, for the rows that open one in another app. */
const mapTile = (displayName: string, pin: (palette: Palette) => string) =>
  illustration(
    displayName,
    palette => (
      <G strokeWidth={1.3}>
        <Rect fill={palette.ground} height={20} rx={4.5} width={20} x={2} y={2} />
        <Path d="M2 15.5 22 9M8.5 2.5 11 21.5" stroke={palette.paper} strokeWidth={2.2} />
        <Rect height={20} rx={4.5} stroke={palette.line} width={20} x={2} y={2} />
        <Path
          d="M14 16.5c3-3.3 4.5-5.3 4.5-7.3a4.5 4.5 0 0 0-9 0c0 2 1.5 4 4.5 7.3Z"
          fill={pin(palette)}
          stroke={palette.line}
        />
      </G>
    ),
    { width: 24, height: 24 },
  );

/**
 * The pin colour is given as a function because the palette is known only while drawing. In each
 * tile the frame is painted again after the roads, so that it covers their ends, and the pin comes
 * last.
 */
export const PcMilerLogo = mapTile('PcMilerLogo', palette => palette.green);
export const AppleMapLogo = mapTile('AppleMapLogo', palette => palette.red);
export const GoogleMapLogo = mapTile('GoogleMapLogo', palette => palette.orange);

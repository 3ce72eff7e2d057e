/*
 * Draws wide pictures of a fuel card, a truck with a warning beside the road, and a document with
 * a shield. They share one canvas size and the same rounded ground, which is painted first and
 * leaves a margin of 25 at the sides and 18 above and below. The palette supplies the colours, and
 * the shared shapes are placed and scaled on top.
 */
import { Circle, G, Path, Rect, Text } from 'react-native-svg';
import { FontFamily } from '@/component/ui/theme/tokens';
import { illustration } from './illustration';
import { Seal, Sheet, Truck } from './shapes';

/**
 * The ground is centred in this size: 25 + 260 / 2 = 155 and 18 + 164 / 2 = 100. Its numbers are
 * written out in the pictures, so a new size means moving them too.
 */
const wide = { width: 310, height: 200 };

/**
 * The card is laid out level and then turned 5 degrees anticlockwise as one group. The pivot 155,
 * 100 is the centre of both card and canvas, so the card stays in the middle. Anything that
 * belongs to the card must stay inside the group.
 */
export const FuelCardPicture = illustration(
  'FuelCardPicture',
  palette => (
    <>
      <Rect fill={palette.ground} height={164} rx={16} width={260} x={25} y={18} />
      <G transform="rotate(-5 155 100)">
        <Rect fill={palette.green} height={128} rx={12} stroke={palette.line} width={204} x={53} y={36} />
        <Path d="M53 62h204v18H53Z" fill={palette.line} />
        <Rect fill={palette.orange} height={22} rx={4} stroke={palette.line} width={30} x={70} y={94} />
        <Path d="M70 105h30M85 94v22" stroke={palette.line} strokeWidth={1.5} />
        <Path d="M70 134h28M108 134h28M146 134h28" stroke={palette.mark} strokeWidth={4} />
        <Text fill={palette.mark} fontFamily={FontFamily.Bold} fontSize={17} x={70} y={156}>
          Trelvix Fuel Card
        </Text>
        <Path
          d="M226 96c8 10 12 16 12 22a12 12 0 0 1-24 0c0-6 4-12 12-22Z"
          fill={palette.mark}
          stroke={palette.line}
        />
      </G>
    </>
  ),
  wide,
);

/**
 * At scale 1.5 the wheels end at 75 + 50.5 * 1.5 = 150.75, which sets them on the road line at y
 * 150. Change scale and y together.
 */
export const RoadsidePicture = illustration(
  'RoadsidePicture',
  palette => (
    <>
      <Rect fill={palette.ground} height={164} rx={16} width={260} x={25} y={18} />
      <Path d="M25 150h260" stroke={palette.line} />
      <Path d="M60 166h26M112 166h26M164 166h26M216 166h26" stroke={palette.paper} strokeWidth={5} />
      <Truck palette={palette} scale={1.5} x={42} y={75} />
      <Path d="M236 148l13-36 13 36Z" fill={palette.orange} stroke={palette.line} />
      <Path d="M242 134h14" stroke={palette.mark} strokeWidth={5} />
      <Path d="M230 149h38" stroke={palette.line} />
      <Circle cx={238} cy={62} fill={palette.red} r={23} stroke={palette.line} />
      <Path d="M238 50v14M238 73v.2" stroke={palette.mark} strokeWidth={5} />
    </>
  ),
  wide,
);

/**
 * Seal is scaled by 1.4, so its radius grows from 15 to 21 and its tick from 3 to 4.2, while its
 * outline keeps the usual width.
 */
export const AuthorityPicture = illustration(
  'AuthorityPicture',
  palette => (
    <>
      <Rect fill={palette.ground} height={164} rx={16} width={260} x={25} y={18} />
      <Sheet palette={palette} scale={2} x={66} y={38} />
      <Path d="M84 74h40M84 90h62M84 106h62M84 122h34" stroke={palette.shade} strokeWidth={4} />
      <Path
        d="M212 48l40 14v30c0 24-16 43-40 53-24-10-40-29-40-53V62Z"
        fill={palette.green}
        stroke={palette.line}
      />
      <Seal color={palette.orange} d="M-7 0l5 5 9-10" palette={palette} scale={1.4} x={212} y={94} />
    </>
  ),
  wide,
);

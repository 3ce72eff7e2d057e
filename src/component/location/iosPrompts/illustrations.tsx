/*
 * Draws the pictures of the first two location prompts as SVG shapes on a shared disc. The colours
 * come from the palette that `illustration` passes in. Later shapes cover earlier ones, so the
 * disc must come first and the marks last.
 */
import { Path, Rect } from 'react-native-svg';
import { illustration } from '@/component/ui/icon/illustration/illustration';
import { Disc, Pin } from '@/component/ui/icon/illustration/shapes';

/** The system's question, with the answer to choose. */
export const AlwaysAllowIllustration = illustration('AlwaysAllowIllustration', palette => (
  <>
    <Disc palette={palette} />
    <Rect fill={palette.paper} height={80} rx={8} stroke={palette.line} width={84} x={26} y={28} />
    <Path d="M42 42h52M42 51h36" stroke={palette.line} />
    <Rect fill={palette.green} height={14} rx={4} stroke={palette.line} width={64} x={36} y={62} />
    <Path d="M50 69h36" stroke={palette.mark} />
    <Path d="M50 85h36M50 97h36" stroke={palette.line} />
  </>
));

/**
 * The fold lines at x 53 and 83 join corners of the sheet's outline, so they must move with it.
 */
export const MapIllustration = illustration('MapIllustration', palette => (
  <>
    <Disc palette={palette} />
    <Path d="M24 44l29-10 30 10 29-10v58l-29 10-30-10-29 10Z" fill={palette.paper} stroke={palette.line} />
    <Path d="M53 34v58M83 44v58" stroke={palette.line} />
    <Path d="M32 88c18-4 22-22 36-20" stroke={palette.green} strokeWidth={4} />
    <Pin palette={palette} x={70} y={68} />
  </>
));

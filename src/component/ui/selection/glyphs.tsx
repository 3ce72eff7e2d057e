/*
 * Defines the pictures that checkboxes and radio buttons switch between. The view boxes cut off
 * the margin in the paths' coordinates, so each outline touches the edges of its drawing.
 */
import { Path } from 'react-native-svg';
import { drawing } from '@/component/ui/icon/drawing';

const box = { width: 18, height: 18, viewBox: '3 3 18 18', stroke: 'none' };
const ring = { width: 20, height: 20, viewBox: '2 2 20 20', stroke: 'none' };
/**
 * The outer circle has a radius of 10 and the inner one, drawn the other way round, 8, which
 * leaves a ring 2 wide.
 */
const RING = 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20Zm0 18a8 8 0 1 1 0-16 8 8 0 0 1 0 16Z';

export const CheckedBoxGlyph = drawing(
  'CheckedBoxGlyph',
  <Path d="M19 3H5a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2V5a2 2 0 0 0-2-2Zm-9 14-5-5 1.41-1.41L10 14.17l7.59-7.59L19 8l-9 9Z" />,
  box,
);
export const EmptyBoxGlyph = drawing(
  'EmptyBoxGlyph',
  <Path d="M19 5v14H5V5h14m0-2H5a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2V5a2 2 0 0 0-2-2Z" />,
  box,
);
export const CheckedRadioGlyph = drawing(
  'CheckedRadioGlyph',
  <Path d={`${RING}M12 7a5 5 0 1 0 0 10 5 5 0 0 0 0-10Z`} />,
  ring,
);
export const EmptyRadioGlyph = drawing('EmptyRadioGlyph', <Path d={RING} />, ring);
